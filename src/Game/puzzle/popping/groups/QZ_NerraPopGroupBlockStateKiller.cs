/// <summary>Pops one thing that lies on the cell of a dying node, and takes it away.</summary>
public sealed class QZ_NerraPopGroupBlockStateKiller(
    QZ_BlockNerraState state, QZ_NerraNodeInstance node, QZ_NerraBlockInstance? trigger) : QZ_NerraPopGroup(trigger)
{
    public override QZ_NerraPopGroupType GroupType => QZ_NerraPopGroupType.PopSelf;

    public override bool CanPop() => true;

    protected override QZ_NerraPoppingMethod CreatePoppingMethod() =>
        new(NORMAL_DAMAGE, NodeValue.None, NodeType.None, EliminateType.SelfPop) { PoppingGroup = this };

    protected override void StartPop()
    {
        if (state.PopSelf(mPoppingMethod, node, true).popResult != PopResult.Destroy)
            return;
        node.StayingBlock?.PuzzleStatuses.Remove(state);
        state.OnKill();
    }
}
