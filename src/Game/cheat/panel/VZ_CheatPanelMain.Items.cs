/*
 * Gives and takes goods, lives and skins from the buttons of one page. ItemsPage builds the
 * controls and keeps the text fields that the handlers read later, so it has to run before them.
 * Add and Empty are the common path for coins, boosters and the like, and end with Refresh; lives,
 * skins and coupons go straight to Items or Status. For the choice of any item, the dropdown and
 * the count field write into itemData as they change, and OnAddItem hands over what it holds.
 */
using static Quarvel.Air.Analytics.QZ_AnalyticsData;
using static VZ_GameValueManager;

/// <summary>The page for goods, lives and skins.</summary>
public sealed partial class VZ_CheatPanelMain
{
    /// <summary>
    /// Cash is counted in thousandths, so 100,000 is the 100.00 on its button. Coins are whole.
    /// </summary>
    private const int ManyCoins = 1_000_000, MuchCash = 100_000, FewBoosters = 5, SomeSkinCoins = 300, UnlimitedMinutes = 30;
    private const int LoginsForSkin = 3, LevelsForSkin = 30, AllStars = 3;

    private static readonly int[] skins = [1010, 1020, 1030, 1040, 1050, 1060, 1070], coupons = [1019, 1029, 1039, 1049, 1059, 1069, 1079];

    /// <summary>
    /// A field and not a property, because the dropdown and the count field each set one member of
    /// the struct in place.
    /// </summary>
    private ItemStruct itemData;
    /// <summary>
    /// Runs parallel to the options of itemDropdown: the index of an option picks its id here, so
    /// both have to be filled in the same order.
    /// </summary>
    private List<int> itemIds = [];

    public DropDown itemDropdown { get; private set; } = null!;
    public TextField AddCoinInput { get; private set; } = null!;
    public TextField AddDollarInput { get; private set; } = null!;

    public void DropDownChangeItemID(int index) => itemData.id = itemIds[index];

    /// <summary>
    /// Text that is no valid amount leaves the last good count standing, and OnAddItem goes on
    /// using that.
    /// </summary>
    public void InputItemCount(string text) => itemData.count = Amount(text) ?? itemData.count;

    public void OnAddItem() => Items.AddItem(itemData.id, itemData.count);

    public void AddCoin() => Add(ManyCoins, VZ_UserItem.diamondId);

    public void AddCoinWithValue()
    {
        if (Amount(AddCoinInput.Value) is { } coins)
            Add(coins, VZ_UserItem.diamondId);
    }

    /// <summary>Ignores the daily cap.</summary>
    public void AddDollar() => Add(MuchCash, VZ_UserItem.dollarId);

    /// <summary>
    /// Does not go through Add, because it has to name a source and a trigger with the cash;
    /// AddDollar names neither and so passes the cap by. The input is in thousandths: 2500 adds
    /// 2.50.
    /// </summary>
    public void AddDollarWithValue()
    {
        if (Amount(AddDollarInput.Value) is not { } cash)
            return;
        Items.AddItem(VZ_UserItem.dollarId, cash, DollarSource.LevelPass, nameof(ETrigger.CheatPanel));
        Refresh();
    }

    public void EmptyDiamond() => Empty([VZ_UserItem.diamondId]);

    public void EmptyGold() => Empty([VZ_UserItem.goldId]);

    public void EmptyDollar() => Empty([VZ_UserItem.dollarId]);

    public void EmptyAllItems() => Empty([.. VZ_UserItem.BoostIds, .. VZ_UserItem.PowerIds]);

    /// <summary>
    /// Takes all lives, sets the stamina ticks to the present and ends unlimited lives too, since
    /// those would otherwise outlast the empty count. The notifications are reset because the state
    /// they were set for is gone.
    /// </summary>
    public void EmptyStamina()
    {
        Items.TryRemoveItem(VZ_UserItem.staminaId, Items.GetCount(VZ_UserItem.staminaId), nameof(ETrigger.SetEmpty));
        Status.SetStaminaTicks(UnbiasedTime.Instance.UtcNow.Ticks);
        RemoveUnlimited();
        VZ_NotificationUtility.ResetAllNotification();
    }

    public void AddPreBattleItems() => Add(FewBoosters, VZ_UserItem.BoostIds);

    public void AddBattleItems() => Add(FewBoosters, VZ_UserItem.PowerIds);

    public void AddStamina() => Items.AddItem(VZ_UserItem.staminaId, 1);

    public void RemoveStamina()
    {
        var values = VZ_GameValueManager.Instance;
        // Tested before the removal, while the count can still equal the limit. Only the step down
        // from full sets the ticks to now; below the limit the stored ticks stay, so waiting time
        // already under way is not lost.
        if (Items.GetCount(VZ_UserItem.staminaId) == values.GetValue(ValueID.StaminaLimit).Value)
            Status.SetStaminaTicks(UnbiasedTime.Instance.UtcNow.Ticks);
        // The amount is what a level costs according to the game values, not a fixed 1.
        Items.TryRemoveItem(VZ_UserItem.staminaId, values.GetValue(ValueID.StaminaCostPerLevel).Value);
    }

    public void AddUnlimited() => Status.AddUnlimited(UnlimitedMinutes);

    public void RemoveUnlimited() => Status.SetUnlimitedStaminaTicks(0);

    public void GetSkinCoins() => Add(SomeSkinCoins, VZ_UserItem.skinCoinId);

    public void EmptySkinCoins() => Empty([VZ_UserItem.skinCoinId], "EmptySkin");

    public void GetAllSkin()
    {
        foreach (var skin in skins)
            Items.AddItem(skin, 1, nameof(ETrigger.AllSkin));
        // Set once after the loop, as one mark serves the whole set.
        Status.SetHaveNewSkin(1);
    }

    public void RemoveAllSkin()
    {
        foreach (var skin in skins)
            Items.TryRemoveItem(skin, 1, nameof(ETrigger.AllSkin));
    }

    public void GrantAllCoupons()
    {
        foreach (var coupon in coupons)
            Items.AddItem(coupon, 1, nameof(ETrigger.AllCoupons));
    }

    /// <summary>
    /// Adds no skin itself: it only sets the login streak to 3, the condition for the skin.
    /// </summary>
    public void GetSkinThor() => Status.SetConsecutiveLogin(LoginsForSkin);

    /// <summary>
    /// Likewise only meets a condition, with three stars on each of levels 1 to 30.
    /// </summary>
    public void GetSkinMagician() => FillStars(1, LevelsForSkin);

    /// <summary>Only what can be given: a negative amount would take a count below zero.</summary>
    private static int? Amount(string text) => Number(text) is >= 0 and var amount ? amount : null;

    /// <summary>
    /// Both ends are included, so (1, 30) writes thirty levels. When last is below first, as in (0,
    /// -1), nothing is written.
    /// </summary>
    private static void FillStars(int first, int last)
    {
        for (var level = first; level <= last; level++)
            VZ_UserDataManager.Instance.LevelDataSave.SetLevelStarNum(level, AllStars);
    }

    /// <summary>
    /// Refresh comes once, after the last id, and not for each item.
    /// </summary>
    private static void Add(int count, params ReadOnlySpan<int> ids)
    {
        foreach (var id in ids)
            Items.AddItem(id, count);
        Refresh();
    }

    /// <summary>
    /// Removes exactly the count held at that moment, id by id, and refreshes once at the end.
    /// </summary>
    private static void Empty(ReadOnlySpan<int> ids, string trigger = nameof(ETrigger.SetEmpty))
    {
        foreach (var id in ids)
            Items.TryRemoveItem(id, Items.GetCount(id), trigger);
        Refresh();
    }

    /// <summary>
    /// The assignments inside the rows keep each control while the page is built. The dropdown
    /// starts without options, to match the empty itemIds.
    /// </summary>
    private CheatPage ItemsPage() => new CheatPage("Items")
        .Heading("Any item")
        .Row((itemDropdown = CheatPage.DropDown(nameof(itemDropdown), [], DropDownChangeItemID)).Object)
        .Row(CheatPage.Field("itemCount", "count", $"{FirstCount}", InputItemCount).Object, CheatPage.Button("Add item", OnAddItem))
        .Heading("Coins and cash")
        .Row((AddCoinInput = CheatPage.Field(nameof(AddCoinInput), "coins")).Object,
            CheatPage.Button("Add coins", AddCoinWithValue), CheatPage.Button("+1,000,000 coins", AddCoin))
        .Row((AddDollarInput = CheatPage.Field(nameof(AddDollarInput), "thousandths")).Object,
            CheatPage.Button("Add cash, capped", AddDollarWithValue), CheatPage.Button("+100.00 cash", AddDollar))
        .Buttons(("Empty coins", EmptyDiamond), ("Empty cash", EmptyDollar), ("Empty item 0", EmptyGold))
        .Heading("Boosters and lives")
        .Buttons(("+5 boosts", AddPreBattleItems), ("+5 powers", AddBattleItems), ("Empty both", EmptyAllItems))
        .Buttons(("+1 life", AddStamina), ("-1 life", RemoveStamina), ("Empty lives", EmptyStamina))
        .Buttons(("+30 min unlimited", AddUnlimited), ("End unlimited", RemoveUnlimited))
        .Heading("Skins")
        .Buttons(("+300 skin coins", GetSkinCoins), ("Empty skin coins", EmptySkinCoins), ("All coupons", GrantAllCoupons))
        .Buttons(("Add all skins", GetAllSkin), ("Remove all skins", RemoveAllSkin))
        .Buttons(("3 logins in a row", GetSkinThor), ("3 stars on 1 to 30", GetSkinMagician));

    private record struct ItemStruct(int id, int count);
}
