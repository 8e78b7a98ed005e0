/// <summary>One layer of ice that grows onto a neighbour at the end of a turn.</summary>
public sealed class QZ_SpreadingIce(NodeState s, int l, QZ_NerraBlockInstance? owner) : QZ_FrozenState(s, l, owner)
{
    public override PopableElementType PopableType => PopableElementType.SpreadingIce;

    protected override QZ_GameTargetType Target => QZ_GameTargetType.SpreadingIce;

    /// <param name="bDelayRefreshPan">It has just grown: the view shows that first.</param>
    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraBlockInstance block, bool bDelayRefreshPan)
    {
        base.InitGameState(gamePuzzleState, block, bDelayRefreshPan);
        var view = (QZ_GameStateSpreadingIce)gamePuzzleState;
        if (bDelayRefreshPan)
            view.ShowSpreadingEffect(block, () => RefreshPan(block));
        else
        {
            view.SetShowImage();
            RefreshPan(block);
        }
    }

    protected override void RefreshJoints() => RefreshPan(_Owner!);

    public static void RefreshPan(QZ_NerraBlockInstance block) =>
        QZ_SpliceUtility.Refresh(block, "SpreadingIcePan", static cell => cell.IsSpreadingIceBlock(), -1);
}
