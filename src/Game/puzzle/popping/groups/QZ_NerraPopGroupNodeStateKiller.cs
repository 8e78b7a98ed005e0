/// <summary>Pops one thing that a dying node carries. The thing sees to its own removal.</summary>
public sealed class QZ_NerraPopGroupNodeStateKiller(
    QZ_NodeNerraState state, QZ_NerraNodeInstance node, QZ_NerraBlockInstance? trigger, bool silencely) : QZ_NerraPopGroup(trigger)
{
    public override QZ_NerraPopGroupType GroupType => QZ_NerraPopGroupType.PopSelf;

    /// <summary>The node died without leaving the board through an exit.</summary>
    public bool IsSilencely => silencely;

    public override bool CanPop() => true;

    // A silent end counts for the targets too: a tile that pops ends silently.
    protected override QZ_NerraPoppingMethod CreatePoppingMethod() =>
        new(NORMAL_DAMAGE, NodeValue.None, NodeType.None, EliminateType.SelfPop);

    protected override void StartPop() => state.PopSelf(mPoppingMethod, node, true);
}
