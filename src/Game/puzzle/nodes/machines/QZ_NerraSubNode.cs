/// <summary>The part of a larger thing on one cell. Its hit points are those of the whole.</summary>
public abstract class QZ_NerraSubNode : QZ_NerraNodeInstance
{
    protected QZ_NerraCombinedNode? _mOwner;

    /// <summary>Before the whole is there, its own.</summary>
    public override int HitPoint
    {
        get => _mOwner?.HitPoint ?? _HitPoint;
        set
        {
            if (_mOwner == null)
                _HitPoint = value;
            else
                _mOwner.HitPoint = value;
        }
    }

    /// <summary>What it has brought in, less what it has lost.</summary>
    public int GetSubHitPoint() => _HitPoint;

    public void SetOwner(QZ_NerraCombinedNode owner) => _mOwner = owner;

    public override bool IsSubNode() => true;

    public override IReadOnlyList<QZ_NerraNodeInstance>? GetSiblingNodes() => _mOwner?.GetSiblingNodes();

    public override InfluenceParam Influence(InfluenceParam influPara)
    {
        _mOwner?.SceneNode?.DoInfluenceAni(influPara);
        return new InfluenceParam { LastResult = InfluenceResult.Swallow };
    }

    public override bool CanPop(QZ_NerraPoppingMethod popMethod, bool bSkipInfoCheck) =>
        _mOwner is { HitPoint: > 0 } && CanPopAlone(popMethod, bSkipInfoCheck) && _mOwner.CanPop(popMethod, false);

    /// <summary>What holds for any node, without a look at the whole.</summary>
    protected bool CanPopAlone(QZ_NerraPoppingMethod popMethod, bool bSkipInfoCheck) => base.CanPop(popMethod, bSkipInfoCheck);

    /// <summary>The whole may be gone when this returns, and the cell empty.</summary>
    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        if (!forcePop && !CanPop(popMethod, false) || _mOwner is not { } owner)
            return new PopedResult(PopResult.NotPop);
        owner.NoteHit(popMethod);
        if (!owner.HasRoom(popMethod))
            return new PopedResult(PopResult.NotPop);

        var before = HitPoint;
        var result = base.PopSelf(popMethod, source, true);
        if (HitPoint < before)
        {
            _HitPoint -= before - HitPoint;
            owner.OnHpChange(popMethod);
        }
        return result;
    }

    /// <summary>The whole has the view.</summary>
    public override void PopScene(QZ_NerraPoppingMethod popMethod) { }
}
