using static VZ_UserStatus;

/// <summary>Where fragments come from, bubbles or spins. Each source counts for life what it has paid of each fragment.</summary>
public sealed class FragmentSource
{
    private readonly string trigger;
    private readonly Dictionary<int, StatusType> statusTypes;

    private FragmentSource(string trigger, StatusType firstCounter)
    {
        this.trigger = trigger;
        statusTypes = Enumerable.Range(0, VZ_UserItem.fragKindNum).ToDictionary(i => VZ_UserItem.frag1 + i, i => firstCounter + i);
    }

    public static FragmentSource Bubbles { get; } = new("LotteryBubble", StatusType.LotteryBubbleFrag1);
    public static FragmentSource Spins { get; } = new("LotterySpin", StatusType.LotterySpinFrag1);

    public long Paid(int fragment) => VZ_UserStatusManager.Instance.GetStatus(statusTypes[fragment]);

    /// <summary>This source has paid all it may of the fragment, or the player holds all that may be held.</summary>
    /// <param name="cap">Of this source; negative for none.</param>
    public bool IsCapped(int fragment, int cap) =>
        (cap >= 0 && Paid(fragment) >= cap)
        || (LotteryFragDataManager.Instance.GetDataById(fragment) is { limit: >= 0 } row && VZ_UserItemManager.Instance.GetCount(fragment) >= row.limit);

    /// <summary>Pays and saves. Fragments are counted in full, also when the player can't hold them all.</summary>
    public void Grant(int item, int count, bool isFragment)
    {
        if (isFragment)
        {
            VZ_UserItemManager.Instance.AddFrag(item, count, trigger);
            VZ_UserStatusManager.Instance.AddStatus(statusTypes[item], count);
        }
        else
            VZ_UserItemManager.Instance.AddItem(item, count, trigger);
    }
}
