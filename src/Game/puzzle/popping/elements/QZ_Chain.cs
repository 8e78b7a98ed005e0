/// <summary>Ties a tile to its cell. Only direct hits reach it.</summary>
public class QZ_Chain(NodeState s, int l, QZ_NerraBlockInstance? owner) : QZ_BlockNerraState(s, l, owner)
{
    /// <summary>The strength at the moment of the last hit: grass passes only what that hit could break.</summary>
    private int _lifeBeforePop = l;

    public override PopableElementType PopableType => PopableElementType.Chain;

    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraBlockInstance block, bool bDelayRefreshPan)
    {
        base.InitGameState(gamePuzzleState, block, bDelayRefreshPan);
        gamePuzzleState.Reset(Life);
    }

    public override bool CanDrop() => false;
    public override bool CanSwitch() => false;
    public override bool CanChangeKey() => false;
    public override bool CanSpreadGrass() => _lifeBeforePop < 2;
    public override bool CanPopNeighbour(QZ_NerraPoppingMethod popMethod) => false;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        var before = Life;
        if (!TakeHit(popMethod, forcePop))
            return new PopedResult(PopResult.NotPop);
        _lifeBeforePop = before;

        // The view counts the target, and never calls back.
        SceneState?.Pop(Life, null);
        return Answer();
    }

    public override InfluenceParam Influence(InfluenceParam influPara) => Swallow(influPara);
}
