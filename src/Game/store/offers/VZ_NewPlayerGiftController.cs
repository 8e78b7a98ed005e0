/// <summary>Which timed offer for new players is open, and until when. An offer that was bought never opens again.</summary>
public sealed class VZ_NewPlayerGiftController : SimpleSingleton<VZ_NewPlayerGiftController>
{
    private const int None = -1;

    public int giftCount { get; private set; }

    /// <summary>The row of the offer that was opened last, if there is one.</summary>
    public VZ_GameDataShopInfo? OpenGiftRow => GetOpenGift() > 0 ? VZ_GameShopInfoManager.Instance.GetShopInfo(GetOpenGift()) : null;

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    private static DateTime Now => UnbiasedTime.Instance.Now;

    public override void Init() => giftCount = VZ_GameShopInfoManager.Instance.GetShopCount();

    /// <summary>Opens the first offer that is due at a level.</summary>
    /// <returns>Its id, 0 when none is due.</returns>
    public int GetCanOpenGift(int clearedLevel)
    {
        // The controller may be older than the tables.
        Init();
        for (var id = 1; id <= giftCount; id++)
        {
            if (VZ_GameShopInfoManager.Instance.GetShopInfo(id)?.ShopInfo is not { } offer || IsBuyedByGiftID(offer.Id) || !offer.Level.Contains(clearedLevel))
                continue;
            Status.SetNewPlayerGiftID(offer.Id);
            Status.SetNewPlayerCountDownTick(Now.AddMinutes(offer.LastTime).Ticks);
            return offer.Id;
        }
        return 0;
    }

    /// <summary>When an offer opens at the cleared level, the views at the level's end go back to the map.</summary>
    public void TryOpenGift()
    {
        if (GetCanOpenGift(Status.GetClearedLevel()) > 0)
            VZ_UserStatusManager.bNewPlayerGiftNeedQuit = true;
    }

    public int GetOpenGift() => (int)Status.GetNewPlayerGiftID();

    /// <summary>When the open offer ends, in ticks of the local time.</summary>
    public long GetOpenGiftTick() => Status.GetNewPlayerCountDownTick();

    /// <summary>Begins the pause that follows a purchase.</summary>
    public void ResetCountDownTick()
    {
        if (OpenGiftRow is { } row)
            Status.SetNewPlayerCountDownTick(Now.AddMinutes(row.ShopInfo.CoolingTime).Ticks);
    }

    public bool IsBuyedByGiftID(int id) => Status.GetNewPlayerGift().Contains(id);

    // Offers are known by the ids of their rows: a product id finds none, and counts as not bought.

    public VZ_GameDataShopInfo? GetShopInfoByPurchaseID(string purchaseId) => null;

    public bool IsPurchased(string purchaseId) => false;

    /// <summary>Whether an offer can be bought right now.</summary>
    public bool CheckOpenCurrentGift() => GetOpenGift() > 0 && !IsBuyedByGiftID(GetOpenGift()) && GetOpenGiftTick() > Now.Ticks;

    /// <summary>True when no offer is running. It first opens one that is due, and clears one whose time is over.</summary>
    public bool CanOpenAnotherGift()
    {
        if (GetOpenGift() <= 0)
            return true;
        GetCanOpenGift(Status.GetClearedLevel());
        if (GetOpenGiftTick() > Now.Ticks)
            return false;
        Status.SetNewPlayerGiftID(None);
        Status.SetNewPlayerCountDownTick(None);
        return true;
    }
}
