using System.Text.Json.Nodes;

/// <summary>The player's record as the cloud keeps it: it goes up as "Misc_TB" and comes back as "Misc".</summary>
internal static partial class CloudRecord
{
    private static readonly PerHost<CloudKey[]> keys = new(static () => Table(Status, Levels));

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    private static VZ_UserLevelData Levels => VZ_UserDataManager.Instance.LevelDataSave;

    private static VZ_UserItemManager Items => VZ_UserItemManager.Instance;

    public static JsonObject Write() => new(keys.Value.Select(static key => KeyValuePair.Create(key.Name, (JsonNode?)key.Write())));

    /// <summary>Why the record can't be used, or none. Once it has passed, neither the choice nor the restore can stop halfway.</summary>
    public static string? FindFault(JsonObject misc)
    {
        foreach (var key in keys.Value)
        {
            if (misc.TryGetPropertyValue(key.Name, out var value) && !key.Fits(value))
                return $"\"{key.Name}\" can't be read";
            if (key.IsRequired && value is null)
                return $"\"{key.Name}\" is missing";
        }
        return null;
    }

    /// <summary>The first of level, coins, unlimited lives and hammers that differs decides. A tie goes to the local record.</summary>
    public static bool IsAheadOfLocal(JsonObject misc)
    {
        var remote = (VZ_NetworkHost.TryGetJsonInt(misc, Level), CountIn(misc[ItemCounts], VZ_UserItem.diamondId) ?? 0,
            VZ_NetworkHost.TryGetJsonLong(misc, UnlimitedLives), CountIn(misc[ItemCounts], VZ_UserItem.hammerId) ?? 0);
        var local = (Status.GetClearedLevel(), Items.GetCount(VZ_UserItem.diamondId), Status.GetUnlimitedStaminaTicks(), Items.GetCount(VZ_UserItem.hammerId));
        return remote.CompareTo(local) > 0;
    }

    public static void Restore(JsonObject misc)
    {
        foreach (var key in keys.Value)
            key.Restore(misc);
        Status.SetTotalChallengeTime(0);
        if (Status.GetNoAdsNonConsume() > 0)
            Status.SetNoAdsPurchase(1);

        var now = UnbiasedTime.Instance.Now;
        if (new DateTime(Math.Abs(Status.GetLastPackSaleTick())).Date != now.Date)
        {
            Status.SetLastPackSaleId(-1);
            Status.SetLastPackSaleTick(0);
        }

        Status.FixIAPSyncBug();
        Status.CheckLogin();
        Status.SaveData();
        VZ_UserSocialManager.Instance.SaveData();
        Levels.Save();
        Status.UpdateEvent(now);
    }

    /// <summary>Ids and counts are decimal texts.</summary>
    private static JsonNode WriteItems() =>
        new JsonObject(Items.GetCurrentUserItems().Select(static item => KeyValuePair.Create($"{item.Key}", (JsonNode?)$"{item.Value}")));

    /// <summary>The choice needs the coins and the hammers. No count may be negative and no id stand twice, not even as "1" and "01".</summary>
    private static bool AreItems(JsonNode? value) =>
        value is JsonObject items
        && CountIn(items, VZ_UserItem.diamondId) != null
        && CountIn(items, VZ_UserItem.hammerId) != null
        && items.All(static item => JsonReading.ParseInt(item.Value.Text()) >= 0)
        && items.Select(static item => JsonReading.ParseInt(item.Key)).OfType<int>().Distinct().Count() == items.Count;

    /// <summary>A count of lives means nothing without the clock that refills them.</summary>
    private static void RestoreItems(JsonObject misc) => Items.SetCurrentUserItems(
        misc[ItemCounts]!.AsObject().ToDictionary(static item => item.Key, static item => item.Value.Text()!), bSyncStamina: misc.ContainsKey(LivesClock));

    private static void RestoreLivesClock(JsonObject misc)
    {
        if (misc[LivesClock].Long() is { } ticks)
            Status.SetStaminaTicks(ticks);
    }

    private static int? CountIn(JsonNode? items, int id) => JsonReading.ParseInt(items.At($"{id}").Text());
}
