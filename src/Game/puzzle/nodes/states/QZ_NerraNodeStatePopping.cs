/// <summary>Its view plays the pop.</summary>
public sealed class QZ_NerraNodeStatePopping(QZ_NerraNodeFSM fsm) : PuzzleNodeState(fsm)
{
    public override QZ_NerraNodeFSM.StateUniqueId Id => QZ_NerraNodeFSM.StateUniqueId.Popping;

    /// <summary>
    /// One shared instance serves these states, unlike dropping, so it must hold nothing of a
    /// single node.
    /// </summary>
    protected override QZ_GameNerraNodeFSMState CreateGameState() => QZ_GameNerraNodeFSMPopping.Instance;
}
