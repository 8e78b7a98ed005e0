/// <summary>A box that throws what its drop set lists onto tiles, and breaks with that. Without room it waits.</summary>
public class QZ_NerraNodeSurpriseBox : QZ_NerraNodeInstance
{
    private const PopableElementType Thrown = PopableElementType.SurpriseBoxDrop;
    private const float LaunchDelay = 0.2f;

    private static readonly PopableElementType[] excluded = [PopableElementType.FoodBag, PopableElementType.PaintDrop];

    private readonly RoomWatch waiting;
    /// <summary>
    /// The hit points right after Init, to which a hard box is filled up again.
    /// </summary>
    private int _baseHp;

    /// <summary>
    /// The watch asks with the same kind, count and exclusions as the draw in PopSelf, so change
    /// both together.
    /// </summary>
    public QZ_NerraNodeSurpriseBox() =>
        waiting = new RoomWatch(() => this, () => ParentBoard.HasNodePuzzleStateTargets(Thrown, DropCount, SceneNode!, excluded));

    /// <summary>A hard one stays and fills up again.</summary>
    public virtual bool IsHard() => false;

    public override void Init(QZ_NodeKey key, QZ_NerraBlockInstance block)
    {
        base.Init(key, block);
        _baseHp = HitPoint;
    }

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        var isFinal = popMethod.PoppingType == EliminateType.FinalPop;
        // && binds before ||, so a hard box refuses the final pop even when forcePop is true.
        if (!forcePop && !CanPop(popMethod, false) || IsHard() && (isFinal || ParentBoard.IsInFinalPop()))
            return new PopedResult(PopResult.NotPop);
        waiting.Stop();
        // A hit that leaves hit points, such as 1 on 2, throws nothing; nor does the final pop.
        if (isFinal || HitPoint > popMethod.Damage)
            return base.PopSelf(popMethod, source, true);

        // Cells are sought before the damage, so a box without room keeps its hit points. A count
        // of 0 passes the check below.
        var targets = ParentBoard.FindNewNodePuzzleStateTargets(Thrown, DropCount, SceneNode!, excluded);
        if (targets.Count < DropCount)
        {
            waiting.Start();
            return new PopedResult(PopResult.NotPop);
        }

        var result = base.PopSelf(popMethod, source, true);
        var config = QZ_SwitchConfiguration.Instance;
        var (delay, gap) = IsHard() ? (config.JupiterPopDelay, config.JupiterPopGap) : (LaunchDelay, 0);
        ParentBoard.GenerateNodePuzzleState(Thrown, DropCount, SceneNode!, excluded, targets, delay, gap);
        if (!IsHard())
            return result;

        // The base has taken the hit points by now, so they are restored and NotPop is returned in
        // place of its result.
        HitPoint = _baseHp;
        PopScene(popMethod);
        FSM?.DoIdle();
        return new PopedResult(PopResult.NotPop);
    }

    /// <summary>None without a set: the box then breaks like any other.</summary>
    private int DropCount => StayingBlock?.NodeGenerator.DropConfig?.DropList.Count ?? 0;
}
