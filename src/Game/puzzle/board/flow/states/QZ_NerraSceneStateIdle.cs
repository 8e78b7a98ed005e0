/*
 * Rests between turns and polls the scene for what should happen next. Reason starts a turn once
 * something moves and someone is noted as its cause; otherwise it keeps the hints and the
 * reshuffle going. Act looks for a won or lost level, but only on a resting board in a running
 * game.
 */
using MarloFramework;
using TamselFramework;
using StateUniqueId = QZ_NerraSceneFSM.StateUniqueId;

/// <summary>Waits for the player, shows hints, and ends a level that can't go on.</summary>
public sealed class QZ_NerraSceneStateIdle(QZ_NerraSceneInstance owner) : PuzzleSceneState(owner)
{
    public override StateUniqueId Id => StateUniqueId.Idle;

    public override void DoBeforeEntering(IFSMHost host)
    {
        // An automatic fall noted earlier is dropped, but a player's swap is kept, so that Reason
        // can still open its turn.
        if (mOwner.PlayerClicked == QZ_NerraSceneInstance.PlayerClickType.AutoFall)
            mOwner.PlayerClicked = QZ_NerraSceneInstance.PlayerClickType.None;
        QZ_WindAlongDropPathEffect.SetWindEndTime();
        MarloEventManager.Instance.Raise(new GameIdleEvent());
        MarloEventManager.Instance.Raise<GameTutorialEvent>(GameTutorialIdleEvent.Instance);
    }

    public override void Reason(IFSMHost host)
    {
        if (!mOwner.IsSceneIdle() && mOwner.PlayerClicked != QZ_NerraSceneInstance.PlayerClickType.None)
            TransitionTo(StateUniqueId.Puzzling);
        else if (IsRunning)
        {
            mOwner.UpdateIndicates();
            if (!mOwner.CurrentBoard.HasPendingChange)
                mOwner.CheckReplace();
        }
    }

    public override void Act(IFSMHost host)
    {
        if (!IsRunning || !mOwner.IsSceneIdle())
            return;
        // What was counted while the scene was locked has not been looked at yet.
        mOwner.CheckTargetState();
        // Targets go before moves: TryEndGame does nothing in a locked scene, so a win that has
        // locked it is not turned into a loss.
        if (!mOwner.CurrentBoard.HasPendingChange)
            mOwner.TryEndGame();
        QZ_WindAlongDropPathEffect.PlayWindEffect(mOwner);
    }
}
