/*
 * On entry it clears the turn's statistics, raises the round counter and runs the board's work for
 * a new turn, then holds the scene until whatever that set moving has come to rest.
 */
using MarloFramework;
using StateUniqueId = QZ_NerraSceneFSM.StateUniqueId;

/// <summary>Opens a turn by itself.</summary>
public sealed class QZ_NerraSceneStateStartTurn(QZ_NerraSceneInstance owner) : PuzzleSceneState(owner)
{
    public override StateUniqueId Id => StateUniqueId.StartTurn;

    public override void DoBeforeEntering(IFSMHost host)
    {
        QZ_NerraGameMain.GameStatistics.ResetTurnInfo();
        QZ_NerraGameMain.Instance.Level.PlayerRoundCounter++;
        mOwner.UpdateNewTurn();
    }

    public override void Reason(IFSMHost host)
    {
        if (mOwner.IsSceneIdle())
            TransitionTo(StateUniqueId.Idle);
    }
}
