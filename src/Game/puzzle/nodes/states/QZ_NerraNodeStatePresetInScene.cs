/// <summary>Idle, and still where the level began.</summary>
public sealed class QZ_NerraNodeStatePresetInScene(QZ_NerraNodeFSM fsm) : QZ_NerraNodeStateIdle(fsm)
{
    public override QZ_NerraNodeFSM.StateUniqueId Id => QZ_NerraNodeFSM.StateUniqueId.PreSetInScene;
}
