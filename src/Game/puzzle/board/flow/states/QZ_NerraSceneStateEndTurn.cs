/*
 * On entry it runs the scene's end-of-turn work and then moves straight on to Expanding, so the
 * turn is counted before anything spreads.
 */
using MarloFramework;
using StateUniqueId = QZ_NerraSceneFSM.StateUniqueId;

/// <summary>Closes a turn, and goes on at once.</summary>
public sealed class QZ_NerraSceneStateEndTurn(QZ_NerraSceneInstance owner) : PuzzleSceneState(owner)
{
    public override StateUniqueId Id => StateUniqueId.EndTurn;

    public override void DoBeforeEntering(IFSMHost host)
    {
        mOwner.OnEndTurn();
        TransitionTo(StateUniqueId.Expanding);
    }
}
