/*
 * Decides from the number of failures whether a rule applies, then draws an item type or shifts
 * the drop weights. GetControlItemType and GetControlInitSet both ask ReachedControl first, and
 * answer None or the unchanged set when it says no.
 */
using MarloFramework;
using Quarvel.LevelData;
using Control = Quarvel.LevelData.QZ_DifficultyControler;

/// <summary>Rules that make a level easier after so many failures.</summary>
public static class QZ_DifficultyControler
{
    public static List<NodeType> GetLevelControlItemTypes(ItemControl itemControl, bool useCommon, int limit) => [NodeType.None];

    public static List<NodeType> GetCommonControlItemTypes(ItemControl itemControl, bool useCommon, int limit) => [NodeType.None];

    public static bool ShouldUseItemControl(bool useCommon, int limit) => false;

    public static int GetPlaneDifficultID(PlaneControl planeControl) => -1;

    /// <summary>With 3 failures and then every 2: after 3, 5, 7 ...</summary>
    public static bool ReachedControl(Control difficultyControler, int failedTime) =>
        difficultyControler.On
        && failedTime >= difficultyControler.FailedTime
        && (difficultyControler.CDTime <= 0 || (failedTime - difficultyControler.FailedTime) % difficultyControler.CDTime == 0);

    public static NodeType GetControlItemType(ItemControl itemControl, int failedTime)
    {
        if (!ReachedControl(itemControl.Controler, failedTime))
            return NodeType.None;
        // The draw runs down the weights until it falls below zero. With weights 2 and 3, a draw
        // of 2.5 leaves 0.5 after the first item and -2.5 after the second, which is chosen.
        var r = DrumoRandom.Range(0f, itemControl.ItemControlList.Sum(item => item.Weight));
        foreach (var item in itemControl.ItemControlList)
            if ((r -= item.Weight) < 0)
                return item.ItemType;
        // Catches a draw that no item brought below zero, as when it equals the sum; an empty list
        // gives None.
        return itemControl.ItemControlList.FindLast(item => item.Weight > 0)?.ItemType ?? NodeType.None;
    }

    public static InitSet GetControlInitSet(InitSet initSet, DropControl dropControl, int failedTime)
    {
        if (!ReachedControl(dropControl.Controler, failedTime))
            return initSet;
        // ReSetDropProp reorders and overwrites the list it gets, so it is handed the clone's list
        // and not that of initSet.
        var controlled = initSet.DeepColone();
        ReSetDropProp(controlled.List, dropControl.DropControlList);
        return controlled;
    }

    /// <summary>Gives colours drawn at random the controlled shares; the others share the rest by their old weights.</summary>
    public static void ReSetDropProp(List<DropProp> DropList, List<float>? controlList)
    {
        const float Whole = 10000;
        if (controlList == null)
            return;

        // Shuffling in place decides which colours are controlled: the first ones, as many as
        // there are shares.
        SortAlgorithm.Shuffle(DropList);
        var rest = DropList.Skip(controlList.Count).ToList();
        var sum = rest.Sum(drop => drop.ForceWeight);
        // Skipped when the others weigh nothing, which would divide by zero. With one share of 0.5
        // and old weights 1 and 3, they get 1250 and 3750, and the controlled colour gets 5000.
        if (sum > 0)
            foreach (var drop in rest)
                drop.ForceWeight = drop.ForceWeight / sum * (1 - controlList.Sum()) * Whole;
        foreach (var (drop, share) in DropList.Zip(controlList))
            drop.ForceWeight = share * Whole;
    }
}
