/// <summary>Released, and about to be hit or to rest again.</summary>
public sealed class QZ_NerraNodeStateUnlocked(QZ_NerraNodeFSM fsm) : PuzzleNodeState(fsm)
{
    public override QZ_NerraNodeFSM.StateUniqueId Id => QZ_NerraNodeFSM.StateUniqueId.Unlocked;
}
