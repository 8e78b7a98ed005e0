using MarloFramework;
using StateUniqueId = QZ_NerraSceneFSM.StateUniqueId;

/// <summary>Waits until the board with which the level begins has come to rest.</summary>
public sealed class QZ_NerraSceneStateGameStart(QZ_NerraSceneInstance owner) : PuzzleSceneState(owner)
{
    public override StateUniqueId Id => StateUniqueId.GameStart;

    public override void Reason(IFSMHost host)
    {
        if (mOwner.IsSceneIdle())
            TransitionTo(StateUniqueId.Prepare);
    }
}
