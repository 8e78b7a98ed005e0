/// <summary>Wraps a node, which keeps its place in its group but can't change its kind until the bag is torn.</summary>
public sealed class QZ_NerraStateFoodBag(NodeState s, int l, QZ_NerraNodeInstance owner) : QZ_NodeNerraState(s, l, owner)
{
    private const float HitPause = 0.5f;

    /// <summary>The strength at the moment of the last hit: grass passes only what that hit could break.</summary>
    private int _lifeBeforePop = l;

    public override PopableElementType PopableType => PopableElementType.FoodBag;

    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraNodeInstance node, float delay)
    {
        SceneState = gamePuzzleState;
        gamePuzzleState.Reset(Life);
        ((QZ_GameStateFoodBag)gamePuzzleState).Init(node, _launcherTransform);
    }

    public override bool CanChangeKey() => false;
    public override bool CanSwitch() => QZ_NerraGameMain.QZ_NerraScene.PuzzleItemMag.GloveStatus == ExchangeGloveStatus.InUse;
    public override bool CanSpreadGrass() => _lifeBeforePop < 2;
    public override bool CanPopNeighbour(QZ_NerraPoppingMethod popMethod) => false;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        if (!forcePop && !CanPop(popMethod))
            return new PopedResult(PopResult.NotPop);
        _lastPopGroupID = popMethod.PoppingGroup.ID;
        _Owner.StayingBlock?.LastPopInfo.RecordPopInfo(popMethod, this);
        _lifeBeforePop = Life;
        Life -= popMethod.Damage;
        SceneState?.Pop(Life, null);

        _Owner.forceWait = true;
        LogicTimer.Instance.StartTimer(HitPause, () =>
        {
            _lifeBeforePop = Life;
            _Owner.forceWait = false;
            if (_Owner.StayingBlock != null)
                _Owner.CheckPop();
        });
        return Answer();
    }

    public override InfluenceParam Influence(InfluenceParam influPara) => Swallow(influPara);
}
