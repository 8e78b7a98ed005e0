/// <summary>Idle, and still where the level began.</summary>
public sealed class QZ_NerraNodeStatePresetInScene(QZ_NerraNodeInstance owner) : QZ_NerraNodeStateIdle(owner)
{
    public override QZ_NerraNodeFSM.StateUniqueId Id => QZ_NerraNodeFSM.StateUniqueId.PreSetInScene;
}
