using ValueID = VZ_GameValueManager.ValueID;

/// <summary>The rules of the ad shop: five boxes in turn, one for each video, with a pause after each and a limit for the day.</summary>
public static class AdShop
{
    public const int BoxCount = 5;

    /// <summary>The videos watched today.</summary>
    public static int WatchCount => (int)Status.GetAdShopCount();

    /// <summary>When the last one ended, in ticks of the local time; 0 or less for never.</summary>
    public static long WatchTick => Status.GetAdShopCountDownTick();

    public static int NextBox => WatchCount % BoxCount;

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    /// <summary>The seconds from the last video to the next one. After the day's last they reach to midnight.</summary>
    public static long CoolDown()
    {
        var values = VZ_GameValueManager.Instance;
        if (WatchCount < values.GetValue(ValueID.AdShopMaxCount).Value)
            return values.GetValue(ValueID.AdShopTempCD).Value;
        var midnight = UnbiasedTime.Instance.Now.Date.AddDays(1);
        return (midnight.Ticks - WatchTick + TimeSpan.TicksPerSecond - 1) / TimeSpan.TicksPerSecond;
    }

    /// <summary>What lies in a box; nothing without its row. Unlimited lives count minutes.</summary>
    public static List<(int ItemId, int Count)> Goods(int box) =>
        VZ_GameAdShopManager.Instance.GetShopInfo(box)?.ShopInfo is { } row ? [.. row.ItemID.Zip(row.ItemCount)] : [];

    /// <summary>Grants the next box and counts its video.</summary>
    /// <returns>What was in it.</returns>
    public static List<(int ItemId, int Count)> OpenBox()
    {
        var goods = Goods(NextBox);
        foreach (var (itemId, count) in goods)
            VZ_UserItemManager.Instance.AddItem(itemId, count);
        Status.SetAdShopCountDownTick(UnbiasedTime.Instance.Now.Ticks);
        Status.SetAdShopCount(WatchCount + 1);
        return goods;
    }
}
