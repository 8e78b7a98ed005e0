using MarloFramework;
using Pattern = QZ_NerraPatternGroup.Pattern;

/// <summary>
/// A paper plane, alone or together with another item. It blasts around itself, and then planes fly to where they help most;
/// each brings along what the other item does.
/// </summary>
public sealed class QZ_NerraItemNodeWithCross(QZ_ItemKey key) : QZ_NerraItemNodeInstance(Pattern.Cross, key)
{
    public int GetPlaneCount() =>
        (Type == NodeType.Merged_Cross_Cross ? 2 : 1) * (QZ_NerraGameMain.QZ_NerraScene.PuzzleBoostMag.IsDoublePlane ? 2 : 1);

    /// <summary>The planes set off from the cell that the item has left by now.</summary>
    public override void OnSceneNodePoped()
    {
        base.OnSceneNodePoped();
        var targets = QZ_PlaneUtility.GetTargetBlock(FiredFrom.ParentBoard, FiredFrom, GetPlaneCount());
        for (var i = 0; i < targets.Count; i++)
        {
            if (targets[i].StayingNode is { Type: NodeType.Cross })
                QZ_NerraGameMain.GameStatistics.GamePuzzleInfo.TotalCrossTargetThisTurn++;
            var plane = new QZ_NerraPopGroupPlane(this, FiredFrom, targets[i], PopMethod!);
            SetCarryPopGroup(plane, targets[i]);
            plane.SetDirectionIndex(i, Type == NodeType.Merged_Cross_Cross ? 2 : 1);
            if (plane.CanPop())
                plane.Pop();
        }
        var target = QZ_GameMain.GetTargetPosition(QZ_GameTargetType.ItemAnyItem, out _) ? QZ_GameTargetType.ItemAnyItem : QZ_GameTargetType.ItemCross;
        QZ_NerraGameMain.QZ_NerraScene.NotifyTargetAdded(target, -targets.Count);
    }

    protected override void TriggerItemPop()
    {
        if (Type != NodeType.Merged_HV1_Cross)
        {
            base.TriggerItemPop();
            return;
        }
        var view = SceneNode as QZ_GameNerraNodeItem;
        new WideLines(FiredFrom, view).Fire();
        LogicTimer.Instance.StartTimer(QZ_EliminateConfiguration.Instance.LineEffectProperty.LineAreaHorizontalDelay, () =>
        {
            if (view != null)
                QZ_GameNerraEffect.PlayLineBomEffect(view.Object);
            VZ_GameSoundManager.Instance?.PlaySFX("Big_Rocket");
        });
    }

    private void SetCarryPopGroup(QZ_NerraPopGroupPlane plane, QZ_NerraBlockInstance target)
    {
        QZ_NerraPopGroup?[] cargo = Type switch
        {
            NodeType.Merged_HV1_Cross => QZ_NerraPopGroupLine.CreatPopGroupLine(IsVerticle(SourceNodes), target),
            NodeType.Merged_Area3_Cross or NodeType.Merged_Cross_Cross => [QZ_NerraPopGroupFactory.CreatPuzzlePopGroup(Pattern.Area, target)],
            _ => [],
        };
        foreach (var group in cargo)
        {
            group!.CopyPopMethodStatuses(PopMethod!);
            plane.AddCarryPopGroup(group);
        }
    }

    /// <summary>Which way the rocket flies that the plane brings along. One that was not merged has no rocket to ask.</summary>
    private static bool IsVerticle(List<QZ_NerraNodeInstance> sourceNodes) => sourceNodes.Count < 2
        ? DrumoRandom.Range(0, 2) == 0
        : sourceNodes[0].Type == NodeType.V1 || sourceNodes[1].Type == NodeType.V1;
}
