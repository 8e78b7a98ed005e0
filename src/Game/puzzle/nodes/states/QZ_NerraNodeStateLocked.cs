/// <summary>Held by an effect that will hit or release it.</summary>
public sealed class QZ_NerraNodeStateLocked(QZ_NerraNodeFSM fsm) : PuzzleNodeState(fsm)
{
    public override QZ_NerraNodeFSM.StateUniqueId Id => QZ_NerraNodeFSM.StateUniqueId.Locked;
}
