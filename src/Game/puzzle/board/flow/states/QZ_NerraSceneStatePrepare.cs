/*
 * Polls the game's state in Act and goes to Idle once it is Running; until then no hints,
 * reshuffles or end checks run.
 */
using MarloFramework;
using StateUniqueId = QZ_NerraSceneFSM.StateUniqueId;

/// <summary>Waits until play begins.</summary>
public sealed class QZ_NerraSceneStatePrepare(QZ_NerraSceneInstance owner) : PuzzleSceneState(owner)
{
    public override StateUniqueId Id => StateUniqueId.Prepare;

    public override void Act(IFSMHost host)
    {
        if (IsRunning)
            TransitionTo(StateUniqueId.Idle);
    }
}
