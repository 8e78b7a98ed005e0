/// <summary>A rocket that wants a hit of each colour in its window.</summary>
public sealed class QZ_NerraNodeColorRocket : QZ_NerraNodeBasic
{
    /// <summary>A colour that has been hit is None.</summary>
    private List<NodeValue>? ColorList;

    public override void PostRefresh()
    {
        base.PostRefresh();
        ShowColors();
    }

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        if (!forcePop && !CanPop(popMethod, false))
            return new PopedResult(PopResult.NotPop);
        var colors = Colors;
        var wanted = colors.FindAll(static color => color != NodeValue.None);
        if (wanted.Count == 0)
            return base.PopSelf(popMethod, source, true);

        var hit = popMethod.Value == NodeValue.None ? wanted[Host.Current.Random.Range(0, wanted.Count)] : popMethod.Value;
        if (!wanted.Contains(hit))
            return new PopedResult(PopResult.NotPop);
        colors[colors.IndexOf(hit)] = NodeValue.None;
        QZ_NerraGameMain.QZ_NerraScene.NotifyTargetAdded(QZ_GameTargetType.ColorRocket, -1);
        ShowColors();
        return base.PopSelf(popMethod, source, true);
    }

    /// <summary>Read from the cell's drop set when they are first asked for.</summary>
    private List<NodeValue> Colors => ColorList ??= InitColors();

    private List<NodeValue> InitColors() =>
    [
        .. (StayingBlock?.NodeGenerator.DropConfig?.DropList ?? []).Select(entry => entry.ProbilityData.Prop.Value).Where(color => color != NodeValue.None),
    ];

    private void ShowColors() => (SceneNode as QZ_GameNerraNodeColorRocket)?.RefreshColors(Colors);
}
