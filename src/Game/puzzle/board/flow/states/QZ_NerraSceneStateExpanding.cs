/*
 * Spreading happens on entry, and only if the board's check allows it; the next Reason leads to
 * Idle without waiting for the board to rest.
 */
using MarloFramework;
using StateUniqueId = QZ_NerraSceneFSM.StateUniqueId;

/// <summary>Lets what spreads grow once.</summary>
public sealed class QZ_NerraSceneStateExpanding(QZ_NerraSceneInstance owner) : PuzzleSceneState(owner)
{
    public override StateUniqueId Id => StateUniqueId.Expanding;

    public override void DoBeforeEntering(IFSMHost host)
    {
        if (mOwner.CheckExpanding())
            mOwner.UpdateExpanding();
    }

    public override void Reason(IFSMHost host) => TransitionTo(StateUniqueId.Idle);
}
