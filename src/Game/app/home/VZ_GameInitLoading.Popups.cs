using System.Collections;
using TamselFramework;
using IAPState = IAPData.IAPState;
using StatusType = VZ_UserStatus.StatusType;

/// <summary>
/// The chain of what is due when the map shows. Each step waits for the bare map, and only then asks whether its popup is due: so
/// none opens over another, or over what the player has opened. Once a switch is asked for, the map is never bare again.
/// </summary>
public sealed partial class VZ_GameInitLoading
{
    private const float RewardPause = 0.5f;

    /// <summary>The receipts that this run found stored and has not tried yet. One that stays without an answer waits for the next start.</summary>
    private static readonly PerHost<HashSet<string>> untriedReceipts = new(static () => []);

    /// <summary>A stored purchase is being checked or granted.</summary>
    private bool bDealingIAPs;

    /// <summary>Grants a welcome-back package and shows it.</summary>
    /// <param name="index">Its row in the table of arrays.</param>
    public IEnumerator crProcessClaimPackage(int index)
    {
        const string trigger = "WelcomeBackReward";
        if (VZ_GameArrayManager.Instance.GetWelcomeBackReward(index) is not [var coins, var hammers, var lives, var hours, ..] package)
            yield break;
        var items = VZ_UserItemManager.Instance;
        items.AddItem(VZ_UserItem.diamondId, coins, trigger);
        items.AddItem(VZ_UserItem.hammerId, hammers, trigger);
        items.AddItem(VZ_UserItem.staminaId, lives, trigger);
        if (hours > 0)
            VZ_UserStatusManager.Instance.AddUnlimited(hours * 60);
        MarloEventManager.Instance.Raise(new ResourceUpdateEvent());

        Panels.ShowPanel<VZ_UIWelcomebackView>(VZ_UIWelcomebackView.Panel)?.Setup(package);
        yield return BareMap();
        yield return StartRoutine(ShowHours(hours));
    }

    private IEnumerator crProcessPopups()
    {
        var status = VZ_UserStatusManager.Instance;
        status.CheckChickTicketRefresh();
        VZ_GameLevelManager.Instance.SpecialLevel = 0;
        status.SetLastPlayTick(UnbiasedTime.Instance.Now.Ticks);

        yield return StartRoutine(SettlePurchases());
        PayOwedCoins(StatusType.RatingReward);
        PayOwedCoins(StatusType.FBLikeReward);
        yield return StartRoutine(SyncWithCloud());

        // Of the login bonus, the level gift and the cash view, a visit shows only the first that is due.
        yield return BareMap();
        var hasShownOne = TryShowLoginBonus() || TryShowLevelGift();

        yield return StartRoutine(ShowQueuedRewards());

        yield return BareMap();
        if (VZ_UserStatusManager.bNeedShowDollar && !hasShownOne)
        {
            VZ_UserStatusManager.bNeedShowDollar = false;
            OpenDollarView();
        }

        yield return BareMap();
        if (QZ_LevelRushManager.Instance.IsFirstUnlocked)
            ShowLevelRushView(null, null);
    }

    /// <summary>Waits until nothing lies above the map. The caller goes on in that same frame, so nothing can open in between.</summary>
    private Routine BareMap()
    {
        return StartRoutine(Watch());

        IEnumerator Watch()
        {
            do
                yield return null;
            while (!IsMapBare());
        }
    }

    private IEnumerator SettlePurchases()
    {
        var social = VZ_UserSocialManager.Instance;
        foreach (var (key, record) in social.SocialSave.VerityIAPDic.ToList())
        {
            yield return BareMap();
            if (untriedReceipts.Value.Remove(key) && NeedsCheck(record))
                yield return StartRoutine(Check(record));
            if (!NeedsCheck(record) && social.SocialSave.VerityIAPDic.Remove(key))
                social.SaveData();
        }

        static bool NeedsCheck(IAPData record) => record is { State: IAPState.FinishPurchase or IAPState.BeginVerify, tokens.Count: > 0 };
    }

    private IEnumerator Check(IAPData record)
    {
        GameDebug.Log("I am dealing with one unfinished IAP");
        MarloEventManager.Instance.Raise(new BlockUserInput(true));
        bDealingIAPs = true;
        var check = StorePurchase.Instance.Verify(record);
        yield return StartRoutine(WaitForOutside(() => check.IsDone, "the check of a stored purchase"));
        bDealingIAPs = false;
        MarloEventManager.Instance.Raise(new BlockUserInput(false));
    }

    /// <summary>Shows the coins of a stored purchase that has been granted.</summary>
    /// <param name="bUnlimited">A pack with unlimited lives opens its own view for them, so nothing here depends on it.</param>
    private IEnumerator crProcessDelayDiamonds(bool bUnlimited, int purchasePrice)
    {
        MarloEventManager.Instance.Raise(new ShowRewardEvent(VZ_UserItem.diamondId, purchasePrice));
        while (HaveMessage())
            yield return null;
        bDealingIAPs = false;
    }

    /// <param name="slot">Its name is the trigger that the coins are booked under.</param>
    private static void PayOwedCoins(StatusType slot)
    {
        var coins = VZ_UserStatusManager.Instance.GetStatus(slot);
        if (coins <= 0)
            return;
        VZ_UserStatusManager.Instance.SetStatus(slot, 0);
        VZ_UserItemManager.Instance.AddItem(VZ_UserItem.diamondId, (int)coins, $"{slot}");
        MarloEventManager.Instance.Raise(new ResourceUpdateEvent());
    }

    private IEnumerator SyncWithCloud()
    {
        var network = VZ_NetworkHost.Instance;
        yield return BareMap();
        if (VZ_UserStatusManager.Instance.FBIdExsits())
        {
            MarloEventManager.Instance.Raise(new BlockUserInput(true));
            for (var wait = WaitForOutside(() => network.bHaveFetchedData, "the cloud save"); wait.MoveNext();)
            {
                GameDebug.Log("I am waiting for the data");
                yield return wait.Current;
            }
            MarloEventManager.Instance.Raise(new BlockUserInput(false));
        }
        if (!string.IsNullOrEmpty(network.remoteSaving))
            network.AutoChooseData();
    }

    private static bool TryShowLoginBonus()
    {
        if (!VZ_LoginBonusManager.Instance.TryLoginBonus())
            return false;
        VZ_LoginBonusManager.Instance.GetLoginRewrad();
        return true;
    }

    private static bool TryShowLevelGift()
    {
        if (LevelGiftManager.Instance.GetNearestUnclaimedBonus() is not ({ } gift, true)
            || VZ_UserStatusManager.Instance.GetStatus(StatusType.LevelGiftViewOpenFlag) != 0)
            return false;
        var view = Panels.LoadPanel<LevelGiftClaimView>(LevelGiftClaimView.Panel)!;
        view.InitView(gift.Level, gift.RewardIDList, gift.RewardCountList, gift.CanDouble, onClose: null);
        view.Show();
        return true;
    }

    /// <summary>These were granted when they were queued. One leaves the queue when it has been seen.</summary>
    private IEnumerator ShowQueuedRewards()
    {
        var status = VZ_UserStatusManager.Instance;
        while (true)
        {
            yield return BareMap();
            if (status.GetRewardList() is not [var record, ..] queue)
                yield break;
            Host.Current.Log.Warning("initloading rewardlist show money times " + queue.Count);
            MarloEventManager.Instance.Raise(new ResourceUpdateEvent());
            OnShowRewardView(new ShowRewardViewEvent(WithMinutes(record)));
            yield return BareMap();
            yield return StartRoutine(ShowHours(record.list.Where(static reward => reward.type == GiftType.UnlimitedLive).Sum(static reward => reward.value)));
            queue.Remove(record);
            status.SaveData();
        }
    }

    /// <summary>The queue counts unlimited lives in hours, the reward view in minutes.</summary>
    private static RewardList WithMinutes(RewardList record) => new(
        [.. record.list.Select(static reward => reward.type)],
        [.. record.list.Select(static reward => reward.type == GiftType.UnlimitedLive ? reward.value * 60 : reward.value)]);

    /// <summary>Shows a reward's unlimited lives, if it has any, and pauses before the next popup.</summary>
    private IEnumerator ShowHours(int hours)
    {
        if (hours > 0)
        {
            ShowUnlimitedView(hours);
            yield return BareMap();
        }
        yield return Wait.Seconds(RewardPause);
    }
}
