/// <summary>
/// Stays where it is, and spreads: a pop that starts on grass, or a line that crosses it, takes some along to every cell it
/// hits after that.
/// </summary>
public sealed class QZ_Grass(NodeState s, int l, QZ_NerraBlockInstance? owner) : QZ_BlockNerraState(s, l, owner)
{
    private const string PanName = "QZ_Grass";

    /// <summary>What these set off takes grass along from every cell, not only from its own.</summary>
    private static readonly IReadOnlySet<NodeType> CanGetGrass =
        new HashSet<NodeType> { NodeType.H1, NodeType.V1, NodeType.Merged_HV1, NodeType.Merged_HV3, NodeType.Cracker };

    public override PopableElementType PopableType => PopableElementType.Grass;

    public override bool CanPop(QZ_NerraPoppingMethod popMethod) => IsNewHit(popMethod);

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        if (!forcePop && !CanPop(popMethod))
            return new PopedResult(PopResult.NotPop);
        if (source == null || CanGetGrass.Contains(source.Type) || popMethod.PoppingGroup is QZ_NerraPopGroupLine)
            popMethod.AddStatus(new QZ_Grass(State, Life, null));
        return new PopedResult(PopResult.NotDestroy);
    }

    public override void PopTarget(QZ_NerraPoppingMethod popMethod, QZ_NerraBlockInstance target)
    {
        if (!CanPop(popMethod) || !target.IsActiveSceneBlock()
            || _Owner is { StayingNode: { } node } && !(node.CanAllStatusSpreadGrass() && _Owner.CanAllStatusSpreadGrass())
            || !target.PuzzleStatuses.Add(new QZ_Grass(State, Life, null)))
            return;
        QZ_NerraGameMain.QZ_NerraScene.ChangeBlockStatusForTarget(QZ_GameTargetType.ClearGrass, target, 1);
        LogicTimer.Instance.StartTimer(QZ_EliminateConfiguration.Instance.GrassAnimationTime, () => RefreshPan(target));
        QZ_GameNerraEffect.PlayGrassEffect(target);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.GrassPop);
    }

    /// <summary>Grass has no view of its own, only the joined turf.</summary>
    public static void RefreshPan(QZ_NerraBlockInstance block) =>
        QZ_SpliceUtility.Refresh(block, PanName, static cell => cell.PuzzleStatuses.Contains(PopableElementType.Grass), -1);
}
