using StatusType = VZ_UserStatus.StatusType;

/// <summary>What happens once a day, and the offers and tickets that run in days.</summary>
public sealed partial class VZ_UserStatusManager
{
    private const int ManyFails = 10;
    private const int HighestFailPackagePurchase = 200;
    private const int TicketsOfACycle = 3;

    private static readonly TimeSpan failPackageLasts = TimeSpan.FromHours(24);
    private static readonly TimeSpan chickTicketsRefillAfter = TimeSpan.FromHours(8);
    private static readonly TimeSpan subscriptionBonusPause = TimeSpan.FromMinutes(10);

    /// <summary>Whether a calendar day has begun since the last one that was counted. The 24-hour periods are <see cref="CheckNewDay"/>.</summary>
    public bool IsANewDay()
    {
        var now = Now;
        return UserSave is not null
            && now.Ticks >= GetCurrentTicks()
            && (GetCurrentDay(), GetCurrentMonth(), GetCurrentYear()) != (now.Day, now.Month, now.Year);
    }

    public void UpdateCurrentDay()
    {
        var now = Now;
        SetStatus(StatusType.CurrentDay, now.Day);
        SetStatus(StatusType.CurrentMonth, now.Month);
        SetStatus(StatusType.CurrentYear, now.Year);
        SetStatus(StatusType.CurrentTicks, now.Ticks);
    }

    /// <summary>The daily reset.</summary>
    public void UpdateStatusHistory()
    {
        FixIAPSyncBug();
        SetFailALotCount(GetFailTimeToday() >= ManyFails ? GetFailALotCount() + 1 : 0);
        SetFailTimeToday(0);
        ReopenIfUsed(StatusType.FailPackageTimer);

        SetAdFreeHammerTime(0);
        SetAdFreePackageTime(0);
        SetAdFreeStaminaTime(0);
        SetAdCoinShopTime(0);
        SetAdInterTime(0);
        SetRestoreLifeAdCount(0);
        SetStarterPackPopupStatus(0);
        SetFreeSkinAdCount(0);
        SetPlusFiveAdCount(0);
        SetMapAdCount(0);
        SetFeedbackDaily(0);
        SetFreeStaminaCount(0);
        SetSkinUses(0);
        SetFreeClawCount(0);
        SetClawMachinePopup(0);
        SetTotalSessionToday(0);

        SetChristmasTicket(2);
        SetQuenbrelTicket(TicketsOfACycle);
        SetChristmasAdTicket(1);
        SetChristmasPurchasedTicket(0);
        SetWeeklyCardStatus(0);
        SetWeeklyCardStatus2(0);
        SetDoubleCoinStatus(0);
        SetChristmasTreeStatus(0);
        SetPurchaseCountToday(0);
        SetLastPackSaleId(-1);
        SetLastPackSaleTick(0);
        SetAdShopCount(0);
        SetDailyBonusProgress(0);
        ReopenIfUsed(StatusType.HotPackTick);
        ReopenIfUsed(StatusType.CountDownTick);

        SetFacebookConnectTime(0);
        SetHeartNotificationTime(0);
        SetTotalCoinToday(0);
        SetTotalCashToday(0);
        CheckLogin();
    }

    /// <summary>An older version restored purchases without their total; half the largest for each is a fair guess.</summary>
    public void FixIAPSyncBug()
    {
        if (GetIAPMax() >= 1 && GetIAPValue() == 0)
            SetIAPValue((int)GetIAPMax() * GetIAPCount() / 2);
    }

    /// <summary>Moves the rewarded ads of the last three active days on by one day.</summary>
    public void UpdateLastThreeDays(long num)
    {
        SetStatus(StatusType.LastThirdDayRewardAdView, GetStatus(StatusType.LastSecondDayRewardAdView));
        SetStatus(StatusType.LastSecondDayRewardAdView, GetStatus(StatusType.LastDayRewardAdView));
        SetStatus(StatusType.LastDayRewardAdView, num);
    }

    /// <summary>Each start of the game begins a new cycle.</summary>
    public void UpdateEvent(DateTime currentTime) => UpdateEventCycle();

    public void UpdateEventCycle()
    {
        SetQuenbrelProgress(0);
        SetQuenbrelTicket(TicketsOfACycle);
        SetTotalQuenbrel(0);
        SetChickStatus(0);
        SetChickProgress(0);
        SetChickTicket(TicketsOfACycle);
        SetChickTick(0);
    }

    /// <summary>On the home map: spent tickets come back eight hours after it was seen that they are gone.</summary>
    public void CheckChickTicketRefresh()
    {
        if (VZ_SceneBase.GetCurrentScene()?.SceneType != ESceneType.GameLoading)
            return;

        var isWaiting = GetChickTick() > 0;
        if (GetChickTicket() > 0)
        {
            if (isWaiting)
                SetChickTick(0);
        }
        else if (!isWaiting)
        {
            SetChickProgress(0);
            SetChickTick(Now.Ticks);
        }
        else if (Now - ToTime(GetChickTick()) > chickTicketsRefillAfter)
        {
            SetChickTick(0);
            SetChickTicket(TicketsOfACycle);
        }
    }

    public bool UpdateSubscriptionInfo(long currentTick)
    {
        if (GetLastSubscriptionTick() + subscriptionBonusPause.Ticks >= currentTick)
            return false;
        SetLastSubscriptionTick(currentTick);
        SetSubscriptionInstantBonusTime(GetSubscriptionInstantBonusTime() + 1);
        SetWeeklyCardStatus(0);
        return true;
    }

    public void IncreaseFailTime()
    {
        if (GetFailPackageTimer() >= 0)
            SetFailTimeToday(GetFailTimeToday() + 1);
    }

    public void ResetPackageTimer()
    {
        SetFailPackageTimer(-1);
        SetFailALotCount(0);
        SetFailTimeToday(0);
    }

    /// <summary>Whether the package for players who fail a lot is on offer; opens the offer when it is due.</summary>
    public bool FailPackageValid()
    {
        var opened = GetFailPackageTimer();
        if (opened > 0)
        {
            if (Now - ToTime(opened) <= failPackageLasts)
                return true;
            ResetPackageTimer();
            return false;
        }

        var failsALot = GetFailALotCount() > 2 || GetFailALotCount() == 2 && GetFailTimeToday() >= ManyFails;
        if (opened < 0 || GetIAPMax() > HighestFailPackagePurchase || !failsALot)
            return false;
        SetFailPackageTimer(Now.Ticks);
        return true;
    }

    /// <summary>An offer that was used up, or missed, stands at a negative time until the next day.</summary>
    private void ReopenIfUsed(StatusType offer)
    {
        if (GetStatus(offer) < 0)
            SetStatus(offer, 0);
    }
}
