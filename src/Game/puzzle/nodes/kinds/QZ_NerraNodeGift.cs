using Quarvel.LevelData;

/// <summary>A tile that turns into something else when it is hit.</summary>
public sealed class QZ_NerraNodeGift : QZ_NerraNodeNormal
{
    public const int GIFT_DROP_SET = 101;

    /// <summary>Never counts as destroyed. A merge into an item on its own cell uses it up as it is.</summary>
    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        var group = popMethod.PoppingGroup;
        if ((forcePop || CanPop(popMethod, false)) && !(group.IsMergeToItem() && group.TriggerBlock == StayingBlock))
            Open(StayingBlock!);
        return new PopedResult(PopResult.NotPop);
    }

    public override void UpdateExtra() { }

    private void Open(QZ_NerraBlockInstance block)
    {
        QZ_GameNerraEffect.PlayEffect("FX_balloon" + Value.ToString().ToLowerInvariant(), block.SceneBlock.Object.WorldPosition, 1, 1);
        VZ_GameSoundManager.Instance?.PlaySFX("SurpriseBox");

        var content = ParentBoard.DropProp.Drops.Find(set => set.Id == GIFT_DROP_SET) is { } gifts ? FindAGoodKey(gifts.DropList) : null;
        var key = new QZ_NodeKey(NodeType.Normal, Value);
        if (content != null)
        {
            key.Prop.Copy(content.Prop);
            if (key.Prop.Type == NodeType.All)
                key.Prop.Value = Value;
        }

        // A foam would otherwise creep in as if it had grown from somewhere.
        if (block.ExecuteKey(key, true) is QZ_NerraNodeFoam { Type: NodeType.Foam } foam)
            foam.InitWithoutAnim();
    }

    private static DropProp? FindAGoodKey(List<DropSetTypeData> list)
    {
        var draw = Host.Current.Random.Range(0f, list.Sum(entry => entry.ProbilityData.ForceWeight));
        return list.Find(entry => (draw -= entry.ProbilityData.ForceWeight) < 0)?.ProbilityData;
    }
}
