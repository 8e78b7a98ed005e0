/*
 * Lets a test strike single cells: the constructor fixes the popping method, and each call of On
 * deals one hit with it. StartPop does nothing, so no cell is hit on its own.
 */
namespace Tests.Puzzle;

/// <summary>A pop that a test deals by hand.</summary>
internal sealed class Hit : QZ_NerraPopGroup
{
    public Hit(EliminateType cause = EliminateType.Item, NodeValue colour = NodeValue.None,
        QZ_NerraPopGroupType type = QZ_NerraPopGroupType.Item, QZ_NerraBlockInstance? trigger = null) : base(trigger)
    {
        GroupType = type;
        // The method must know its group, because layers note the group's ID when they are hit.
        mPoppingMethod = new QZ_NerraPoppingMethod(1, colour, NodeType.None, cause) { PoppingGroup = this };
    }

    public override QZ_NerraPopGroupType GroupType { get; }

    public PopResult On(QZ_NerraBlockInstance cell) => PopOne(cell, cell.StayingNode).popResult;

    protected override QZ_NerraPoppingMethod CreatePoppingMethod() => new(1, NodeValue.None, NodeType.None, EliminateType.None);

    protected override void StartPop() { }
}
