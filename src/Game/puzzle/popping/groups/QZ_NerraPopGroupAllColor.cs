using TamselFramework;

/// <summary>A colour ball that pops the tiles of its colour, alone or together with a tile beside it.</summary>
public sealed class QZ_NerraPopGroupAllColor(QZ_NerraItemNodeAll allNode, QZ_NerraBlockInstance? normalNodeBlock)
    : QZ_NerraPopGroupItemAll(allNode, normalNodeBlock, allNode.StayingBlock!)
{
    /// <summary>The item that the partner's own group leaves.</summary>
    private QZ_NerraPopGroupFakeMerge? _finalFakeMerge;

    public override QZ_NerraPopGroupType GroupType => QZ_NerraPopGroupType.ItemAllColor;

    protected override bool putOtherInPopList => true;

    public override bool CanPop() => _otherNode == null || _otherNode.IsNormalNode();

    protected override QZ_NerraPoppingMethod CreatePoppingMethod() =>
        new(NORMAL_DAMAGE, _allNode.Value, _allNode.Type, EliminateType.SelfPop) { PoppingGroup = this };

    protected override void StartPop()
    {
        if (_otherBlock != null && QZ_NerraPopGroupChanger.Instance.MakeGroup(_otherBlock, out var item, false) is { } group && item != NodeType.None)
        {
            _finalFakeMerge = new QZ_NerraPopGroupFakeMerge(_otherBlock, group, item);
            _finalFakeMerge.SetID(ID);
        }
        base.StartPop();
    }

    protected override void PopInternal(QZ_PopBlockList list, Callback done)
    {
        QZ_PopBlockList(list, true, true, null, false, false);
        // What has refused was lifted by its arc.
        foreach (var block in list.DirectPopList)
            if (block.StayingNode is { } node && node.IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle))
                node.PostRefresh();
        done();
    }

    protected override void OnPopFinish(Callback done)
    {
        QZ_NerraPopGroupColorManager.Instance.SetPoping(_allNode.Value, false);
        _finalFakeMerge?.Pop();
        base.OnPopFinish(done);
    }
}
