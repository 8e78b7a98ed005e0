using System.Globalization;
using StatusType = VZ_UserStatus.StatusType;
using ValueID = VZ_GameValueManager.ValueID;

/// <summary>
/// The one way to the player's items and currencies. Every change saves; none raises an event: whoever changes a count
/// that is on screen raises <see cref="ResourceUpdateEvent"/>.
/// </summary>
public sealed class VZ_UserItemManager : LazyManager<VZ_UserItemManager>
{
    /// <summary>The order in which the main items are shown.</summary>
    public static readonly IReadOnlyList<int> ItemIdSeries =
    [
        VZ_UserItem.diamondId, VZ_UserItem.dollarId,
        VZ_UserItem.preItem1, VZ_UserItem.preItem2, VZ_UserItem.preItem3,
        VZ_UserItem.hammerId, VZ_UserItem.battleItem2, VZ_UserItem.battleItem3,
    ];

    /// <summary>Missing until the manager has started.</summary>
    public VZ_UserItem Items { get; private set; } = null!;

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    protected override void Init()
    {
        var storage = Host.Current.Storage;
        if (storage.Has(VZ_UserItem.SaveName))
        {
            if (new VZ_UserItem(Status.GetCurrentUser()).UserItems is { } items)
                Status.CopyUserItems(items);
            // Only now: the record that takes the items over has been saved.
            storage.Delete(VZ_UserItem.SaveName);
        }
        Items = new VZ_UserItem(Status.GetUserItems());
    }

    public int GetCount(int id) => Items?.GetUserItemNumber(id) ?? 0;

    public bool HasEnoughItem(int id, int count)
    {
        if (Items is not null)
            return Items.HasEnoughItem(id, count);
        TamselFramework.GameDebug.LogError($"HasEnoughItem id : {id} count : {count}, but Item is null");
        return false;
    }

    public bool HasAllItems(IEnumerable<int> ids)
    {
        if (Items is not null)
            return ids.All(id => GetCount(id) > 0);
        TamselFramework.GameDebug.LogError("HasAllItems func Item is null");
        return false;
    }

    /// <summary>Cash passes its caps, and what a spin pays is rounded.</summary>
    /// <returns>False when the cash was refused.</returns>
    public bool AddItem(int id, int count, DollarSource dollarSource, string? trigger = null)
    {
        if (Items is null)
            return false;
        if (id == VZ_UserItem.dollarId)
            return VZ_UserDollarManager.Instance.TryAddDollar(count, dollarSource, trigger);
        if (id == VZ_UserItem.diamondId && dollarSource is DollarSource.SpinGame or DollarSource.FreeSpinGame)
            count = VZ_UserDollarManager.Instance.GetDollar(count, false);
        AddItem(id, count, trigger);
        return true;
    }

    /// <summary>Adds as it is, cash too. Of <see cref="VZ_UserItem.infiniteId"/> the count is minutes.</summary>
    public void AddItem(int id, int count, string? trigger = null)
    {
        if (Items is null)
            return;
        if (id == VZ_UserItem.infiniteId)
            Status.AddUnlimited(count);
        else
            Items.AddItem(id, count, trigger);
        Changed();
    }

    public bool TryRemoveItem(int id, int count, string? triggerEvent = null)
    {
        if (Items is null || !Items.TryRemoveItem(id, count, triggerEvent))
            return false;
        if (id == VZ_UserItem.diamondId)
            Status.SetTotalCoins(Status.GetTotalCoins() + count);
        Changed();
        return true;
    }

    /// <summary>Pays a price in cash, given in thousandths of what the player sees: rupiah in Indonesia.</summary>
    public bool TryRemoveDollar(long count)
    {
        if (VZ_UserDollarManager.Instance.IsInIDA)
            Host.Current.Log.Info($"处理付款 TryRemoveDollar count is {count}");
        return VZ_UserDollarManager.Instance.PriceInCash(count) is { } price && TryRemoveItem(VZ_UserItem.dollarId, price);
    }

    public bool TryToAddStamina(int count)
    {
        AddItem(VZ_UserItem.staminaId, count);
        return Items is not null;
    }

    public bool TryToAddMagic(int count) => false;

    /// <summary>Adds what comes back with time, up to a limit of the value table.</summary>
    public bool TryToAddValue(int count, StatusType type, ValueID limiteID)
    {
        var id = Status.GetItemIDByType(type);
        if (id < 0)
            return false;
        AddItemWithLimit(id, count, VZ_GameValueManager.Instance.GetValue(limiteID).Value);
        return true;
    }

    public void AddItemWithLimit(int id, int count, int limit, string? trigger = null) =>
        AddItem(id, Math.Max(0, Math.Min(count, limit - GetCount(id))), trigger);

    public void AddFragWithLimit(int itemId, int count, int limit, string? trigger = null) => AddItemWithLimit(itemId, count, limit, trigger);

    /// <summary>Adds lottery fragments, as many as may be held. A fragment without a row has no limit.</summary>
    public void AddFrag(int itemId, int count, string? trigger = null)
    {
        if (LotteryFragDataManager.Instance.GetDataById(itemId) is { limit: >= 0 } fragment)
            AddFragWithLimit(itemId, count, fragment.limit, trigger);
        else
            AddItem(itemId, count, trigger);
    }

    /// <summary>Gives back the lives that a level took.</summary>
    public void AddPerCostStamina()
    {
        if (GetCount(VZ_UserItem.staminaId) < VZ_GameValueManager.Instance.GetValue(ValueID.StaminaLimit).Value && !Status.HaveUnlimitedStamina())
            TryToAddStamina(VZ_GameValueManager.Instance.GetValue(ValueID.StaminaCostPerLevel).Value);
    }

    public void AddReward(MyReward reward)
    {
        switch (reward.type)
        {
            case GiftType.Coins:
                AddItem(VZ_UserItem.diamondId, reward.value);
                break;
            case GiftType.Hammers:
                AddItem(VZ_UserItem.hammerId, reward.value);
                break;
            case GiftType.Lives:
                AddItem(VZ_UserItem.staminaId, reward.value);
                break;
            case GiftType.UnlimitedLive:
                Status.AddUnlimited(reward.value * 60);
                break;
        }
    }

    /// <summary>The kind of reward that an item id stands for.</summary>
    public int ChangeRewardIdToIndex(int rewardId) => (int)(rewardId switch
    {
        VZ_UserItem.hammerId => GiftType.Hammers,
        VZ_UserItem.staminaId => GiftType.Lives,
        VZ_UserItem.infiniteId => GiftType.UnlimitedLive,
        _ => GiftType.Coins,
    });

    /// <summary>The place in <see cref="ItemIdSeries"/>, -1 for other items.</summary>
    public int GetCommonIndex(int itemId)
    {
        for (var i = 0; i < ItemIdSeries.Count; i++)
            if (ItemIdSeries[i] == itemId)
                return i;
        return -1;
    }

    public Dictionary<int, int> GetCurrentUserItems() => Items?.UserObfuItems ?? [];

    /// <summary>
    /// Takes the counts of a cloud save; what it doesn't name is gone. Its lives count only when asked for.
    /// Nothing changes when one of the texts is no number. The caller saves.
    /// </summary>
    /// <exception cref="FormatException">A key or a count is no number.</exception>
    public void SetCurrentUserItems(Dictionary<string, string> dict, bool bSyncStamina)
    {
        var counts = dict.ToDictionary(static pair => Parse(pair.Key), static pair => Parse(pair.Value));
        foreach (var id in GetCurrentUserItems().Keys.Except(counts.Keys).ToList())
            Items.SetItem(id, 0);
        foreach (var (id, count) in counts)
            if (id != VZ_UserItem.staminaId || bSyncStamina)
                Items.SetItem(id, count);

        static int Parse(string text) => int.Parse(text, CultureInfo.InvariantCulture);
    }

    /// <summary>Takes the counts of a server reply. The caller saves.</summary>
    public void SetAllItems(IReadOnlyList<long> keys, IReadOnlyList<long> values)
    {
        if (Items is null || keys.Count != values.Count)
            return;
        for (var i = 0; i < keys.Count; i++)
            Items.SetItem((int)keys[i], (int)values[i]);
    }

    public void ForceRefresh() => Items.RefreshItems();

    public void SaveData() => Items.Save();

    private void Changed()
    {
        SaveData();
        QZ_OrvikCouponManager.RefreshCoinAndSh();
    }
}
