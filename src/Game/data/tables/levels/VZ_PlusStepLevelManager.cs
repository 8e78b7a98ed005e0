/// <summary>
/// Moves the extra-moves offer up while a player keeps failing: at once when they take it, after some refusals when they don't.
/// The rows are in <see cref="VZ_GamePlusStepManager"/>.
/// </summary>
public sealed class VZ_PlusStepLevelManager : SimpleSingleton<VZ_PlusStepLevelManager>
{
    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    /// <param name="bClear">Also forgets the refusals.</param>
    public void AddPlusStepLevel(bool bClear)
    {
        var level = Math.Min(Status.GetPlusStepLevel(), VZ_GamePlusStepManager.Instance.GetCount() - 2);
        Status.SetPlusStepLevel(level + 1);
        if (bClear)
            Status.SetPlusStepLeaveTimes(0);
    }

    public void ClearPlusStepLevel() => Status.SetPlusStepLevel(0);

    /// <summary>Counts a refusal. They add up until an offer is taken, so once there are enough, each further one moves the offer up.</summary>
    public void AddPlusStepLeaveTimes()
    {
        var times = Status.GetPlusStepLeaveTimes() + 1;
        Status.SetPlusStepLeaveTimes(times);
        if (times >= VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.PlusStepLeaveTime).Value)
            AddPlusStepLevel(false);
    }

    /// <summary>Appends each item of the offer as often as it is granted.</summary>
    public void ConstuctItem(int level, ref List<int> itemList)
    {
        if (VZ_GamePlusStepManager.Instance.GetInfo(level)?.PlusStep is not { } offer)
            return;
        foreach (var (item, count) in offer.itemIds.Zip(offer.itemCounds))
            itemList.AddRange(Enumerable.Repeat(item, count));
    }
}
