/// <summary>A rope. Unlike a chain it also breaks when a group is tapped beside it.</summary>
public sealed class QZ_Chain2(NodeState s, int l, QZ_NerraBlockInstance? owner) : QZ_Chain(s, l, owner)
{
    public override PopableElementType PopableType => PopableElementType.Chain2;

    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraBlockInstance block, bool bDelayRefreshPan)
    {
        base.InitGameState(gamePuzzleState, block, bDelayRefreshPan);
        gamePuzzleState.Object.SetParent(block.ParentBoard.BoardView.GetNodeLayerStateRow(block.Coord.y));
        // The tile's idle effect rests while it is tied; PopSelf starts it again.
        block.StayingNode?.SceneNode?.PauseNodeIdleEffect(true);
    }

    /// <summary>
    /// An exact match, not a flag test: PlayerClick together with SelfPop would be 3, not 1, and
    /// would leave the rope alone.
    /// </summary>
    public override bool CanPopByNeighbour(QZ_NerraPoppingMethod popMethod) => popMethod.PoppingType == EliminateType.PlayerClick;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        var result = base.PopSelf(popMethod, source, forcePop);
        // Only the hit that breaks the rope frees the effect. The cell may have no node by then.
        if (result.popResult == PopResult.Destroy)
            _Owner?.StayingNode?.SceneNode?.PlayNodeIdleEffect(true);
        return result;
    }
}
