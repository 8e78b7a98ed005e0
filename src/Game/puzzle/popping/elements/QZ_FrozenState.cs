/// <summary>Ice of either kind. It lies under the tile of a cell, whose pops melt it, and each layer counts.</summary>
public abstract class QZ_FrozenState(NodeState s, int l, QZ_NerraBlockInstance? owner) : QZ_BlockNerraState(s, l, owner)
{
    protected abstract QZ_GameTargetType Target { get; }

    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraBlockInstance block, bool bDelayRefreshPan)
    {
        base.InitGameState(gamePuzzleState, block, bDelayRefreshPan);
        gamePuzzleState.Object.SetParent(block.ParentBoard.BoardView.GetGridLayer("BlockUpperLayer"));
        gamePuzzleState.Object.SetAsFirst();
        gamePuzzleState.Reset(Life);
    }

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        var layers = Life;
        if (!TakeHit(popMethod, forcePop))
            return new PopedResult(PopResult.NotPop);

        // A strong hit counts no more layers than there were.
        layers -= Math.Max(Life, 0);
        OnMelting(false);
        Show(Life, () =>
        {
            OnMelting(true);
            QZ_NerraGameMain.QZ_NerraScene.NotifyTargetAdded(Target, -layers);
        });
        return Answer();
    }

    public override void OnKill()
    {
        base.OnKill();
        RefreshJoints();
    }

    /// <summary>Runs when the view begins to show a hit, and when it is done.</summary>
    protected virtual void OnMelting(bool isOver) { }

    protected abstract void RefreshJoints();
}
