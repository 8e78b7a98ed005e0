using static QZ_NerraPatternGroup;

/// <summary>A water gun. It bursts like a bomb; then a gun shoots from its cell.</summary>
public sealed class QZ_NerraItemNodeSuperGun() : QZ_NerraItemNodeInstance(Pattern.Area, new QZ_ItemKey(Offset5, RangeCross5))
{
    /// <summary>Goes off together with another item, without a burst.</summary>
    /// <param name="triggerBlock">From where it shoots.</param>
    public void TriggerSuperItem(NodeType other, QZ_NerraBlockInstance triggerBlock)
    {
        SceneNode?.Kill();
        triggerBlock.ParentBoard.SGManager.AddPendingGun(new GunPos(triggerBlock, other, true));
    }

    protected override void TriggerItemPop()
    {
        base.TriggerItemPop();
        ParentBoard.SGManager.AddPendingGun(new GunPos(FiredFrom, NodeType.HV1, false));
    }
}
