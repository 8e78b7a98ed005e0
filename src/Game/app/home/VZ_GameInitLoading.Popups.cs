using System.Collections;
using TamselFramework;
using StatusType = VZ_UserStatus.StatusType;

/// <summary>
/// The chain of what is due when the map shows. Each step waits for the bare map, and only then asks whether its popup is due: so
/// none opens over another, or over what the player has opened. Once a switch is asked for, the map is never bare again.
/// </summary>
public sealed partial class VZ_GameInitLoading
{

    /// <summary>A stored purchase is being checked or granted.</summary>
    private bool bDealingIAPs;

    private IEnumerator crProcessPopups()
    {
        var status = VZ_UserStatusManager.Instance;
        status.CheckChickTicketRefresh();
        VZ_GameLevelManager.Instance.SpecialLevel = 0;
        status.SetLastPlayTick(UnbiasedTime.Instance.Now.Ticks);

        PayOwedCoins(StatusType.RatingReward);
        PayOwedCoins(StatusType.FBLikeReward);
        yield return StartRoutine(SyncWithCloud());

        yield return BareMap();
        if (QZ_LevelRushManager.Instance.IsFirstUnlocked)
            ShowLevelRushView(null, null);
    }

    /// <summary>Whoever yields it goes on in a frame in which the map is bare, before anything else can open.</summary>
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

    /// <param name="bUnlimited">Such a pack shows its own view as well, which changes nothing here.</param>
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
        if (VZ_UserStatusManager.Instance.FBIdExsits() && !network.bHaveFetchedData)
        {
            MarloEventManager.Instance.Raise(new BlockUserInput(true));
            GameDebug.Log("I am waiting for the data");
            yield return StartRoutine(WaitForOutside(() => network.bHaveFetchedData, "the cloud save"));
            MarloEventManager.Instance.Raise(new BlockUserInput(false));
        }
        if (!string.IsNullOrEmpty(network.remoteSaving))
            network.AutoChooseData();
    }
}
