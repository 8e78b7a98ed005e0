/// <summary>One layer of ice that grows onto a neighbour at the end of a turn.</summary>
public sealed class QZ_SpreadingIce(NodeState s, int l, QZ_NerraBlockInstance? owner) : QZ_BlockNerraState(s, l, owner)
{
    public override PopableElementType PopableType => PopableElementType.SpreadingIce;

    /// <param name="bDelayRefreshPan">It has just grown: the view shows that first.</param>
    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraBlockInstance block, bool bDelayRefreshPan)
    {
        base.InitGameState(gamePuzzleState, block, bDelayRefreshPan);
        gamePuzzleState.Object.SetParent(block.ParentBoard.BoardView.GetGridLayer("BlockUpperLayer"));
        gamePuzzleState.Object.SetAsFirst();
        gamePuzzleState.Reset(Life);
        var view = (QZ_GameStateSpreadingIce)gamePuzzleState;
        if (bDelayRefreshPan)
            view.ShowSpreadingEffect(block, () => RefreshPan(block));
        else
        {
            view.SetShowImage();
            RefreshPan(block);
        }
    }

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        var layers = Life;
        if (!TakeHit(popMethod, forcePop))
            return new PopedResult(PopResult.NotPop);
        layers -= Math.Max(Life, 0);
        Show(Life, () => QZ_NerraGameMain.QZ_NerraScene.NotifyTargetAdded(QZ_GameTargetType.SpreadingIce, -layers));
        return Answer();
    }

    public override void OnKill()
    {
        base.OnKill();
        RefreshPan(_Owner!);
    }

    public static void RefreshPan(QZ_NerraBlockInstance block) =>
        QZ_SpliceUtility.Refresh(block, "SpreadingIcePan", static cell => cell.IsSpreadingIceBlock(), -1);
}
