using static QZ_BlockListHelper;

/// <summary>A jar that lays one drop onto a cell with each hit, for as long as the target wants some. It never breaks.</summary>
public sealed class QZ_NerraNodeLauncher2 : QZ_NerraNodeBasic
{
    private static readonly QZ_PopableElementConfig _waterDropConfig = new(PopableElementType.WaterDrop2, 1);

    public override bool CanSwitch() => false;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        if (!forcePop && !CanPop(popMethod, false))
            return new PopedResult(PopResult.NotPop);
        PopMethod = popMethod;
        StayingBlock?.LastPopInfo.RecordPopInfo(popMethod, this);
        DoDamage(popMethod.Damage);
        if (HitPoint <= 0)
        {
            HitPoint = 1;
            ParentBoard.GenerateBlockPuzzleState(_waterDropConfig, SceneNode!, GetTargets());
            WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.LaunchWaterDrop);
        }
        PopScene(popMethod);
        if (!IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle))
            FSM?.DoIdle();
        return new PopedResult(PopResult.NotDestroy);
    }

    public override void PopScene(QZ_NerraPoppingMethod popMethod) => SceneNode?.DoHurt(popMethod);

    /// <summary>The cell for the next drop, drawn by the engine's generator; none when the target wants no more or no cell is free.</summary>
    public List<QZ_NerraBlockInstance>? GetTargets()
    {
        if (!ParentBoard.CanGenerateTarget(QZ_GameTargetType.WaterDrop2))
            return null;
        var cells = GetBlocks(ParentBoard.Blocks, FilterActiveSceneBlock, FilterIdleNodeBlock, FilterBareBlock, FilterMovableNodeBlock, FilterNoWaterDropBlock);
        return cells.Count == 0 ? null : [cells[Host.Current.Random.Range(0, cells.Count)]];
    }
}
