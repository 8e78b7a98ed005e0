using StateUniqueId = QZ_NerraSceneFSM.StateUniqueId;

/// <summary>Keeps out input and turns while a routine works on the scene.</summary>
public sealed class QZ_NerraSceneStateLocked(QZ_NerraSceneInstance owner) : PuzzleSceneState(owner)
{
    public override StateUniqueId Id => StateUniqueId.Locked;
}
