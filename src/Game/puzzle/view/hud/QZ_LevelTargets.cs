using Quarvel.LevelData;

namespace Quarvel.UI.Common;

/// <summary>A row with the targets of a level.</summary>
public sealed class QZ_LevelTargets : Component
{
    private const string ItemPath = "Prefabs/UI/TargetItem";
    private const string ItemWithCheckPath = "Prefabs/UI/PuzzleHUD/TargetItemWithCheck";

    /// <summary>For one, two, three and four targets.</summary>
    private static readonly int[] Spacing = [0, -130, -10, 0];

    private readonly List<QZ_TargetItem> targetItems = [];

    /// <summary>Carries a row that spreads its children.</summary>
    public required SceneObject targetNode { get; init; }

    /// <param name="withCheck">With the mark that a target gets when it is met.</param>
    /// <param name="addToMgr">Makes these icons the ones to which collected pieces fly.</param>
    public List<QZ_TargetItem> InitTargets(List<LevelTarget> levelTargets, bool withCheck, bool addToMgr)
    {
        var places = addToMgr ? QZ_LevelInspectorManager.Instance?.LevelTargetsPos : null;
        places?.Clear();
        var build = VZ_GameAssetManager.LoadPrefab(withCheck ? ItemWithCheckPath : ItemPath)!;
        foreach (var target in levelTargets)
        {
            var icon = build();
            targetNode.Children.Add(icon);
            var item = icon.Get<QZ_TargetItem>()!;
            item.InitTarget(target);
            targetItems.Add(item);
            places?.Add(icon);
        }
        targetNode.Get<RowLayout>()!.Spacing = Spacing[Math.Clamp(levelTargets.Count, 1, Spacing.Length) - 1];
        Layout.Rebuild(targetNode);
        return targetItems;
    }
}
