/// <summary>A drop that lies on a cell, from the start or thrown there. It can't be hit before it has landed.</summary>
public sealed class QZ_NerraStateWaterDrop2(NodeState s, int l, QZ_NerraBlockInstance? owner) : QZ_BlockNerraState(s, l, owner)
{
    public override PopableElementType PopableType => PopableElementType.WaterDrop2;

    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraBlockInstance block, bool bDelayRefreshPan)
    {
        base.InitGameState(gamePuzzleState, block, bDelayRefreshPan);
        gamePuzzleState.Reset(Life);
        ((QZ_GameStateWaterDrop2)gamePuzzleState).Init(block, _launcherTransform);
        // Counted as a target as soon as it is set up, even while it is still flying to the cell.
        block.ParentBoard.GenerateTarget(QZ_GameTargetType.WaterDrop2);
    }

    public override bool CanPopNeighbour(QZ_NerraPoppingMethod popMethod) => false;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        // A missing view, or one of another type, counts as not landed.
        var isThere = SceneState is QZ_GameStateWaterDrop2 view && !view.IsFlying();
        // The landing test comes before forcePop, so even a forced hit returns NotPop during the
        // flight. Afterwards a hit collects the drop if it is forced or passes CanPop.
        return isThere && (forcePop || CanPop(popMethod))
            ? Collect(popMethod, QZ_GameTargetType.WaterDrop2)
            : new PopedResult(PopResult.NotPop);
    }

    public override InfluenceParam Influence(InfluenceParam influPara) => Swallow(influPara);
}
