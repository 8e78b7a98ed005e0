/*
 * Keeps the timed work of a run going on one object that outlasts scene changes. Instance creates
 * that object on first use, and HandleCreated records it and removes any later one. HandleStarted
 * then starts two endless routines, for lives and for the day. The upload routine begins only with
 * UploadDatasImmediately, and CheckUpdateCmd runs only where a caller starts it.
 */
using System.Collections;
using TamselFramework;

/// <summary>What goes on in every scene: lives come back, a new day begins, and after a purchase the record is kept uploaded.</summary>
public sealed class VZ_GameUpdateMain : Component
{
    /// <summary>
    /// All in seconds.
    /// </summary>
    private const float LivesInterval = 1, DayInterval = 5, FriendInterval = 10, UploadInterval = 120;

    private static readonly PerHost<VZ_GameUpdateMain?> sSelf = new();

    /// <summary>
    /// Kept so that a repeated call replaces the running loop instead of adding a second one.
    /// </summary>
    private Routine? uploadCheck;

    /// <summary>Made on first use; it survives all scene changes.</summary>
    public static VZ_GameUpdateMain Instance =>
        sSelf.Value ?? Host.Current.Scenes.Add(new SceneObject("[GameUpdateMain]") { Components = { new VZ_GameUpdateMain() } }).Get<VZ_GameUpdateMain>()!;

    /// <summary>Uploads the player's record now, and from now on whenever it has changed.</summary>
    public void UploadDatasImmediately()
    {
        StopRoutine(uploadCheck);
        var network = VZ_NetworkHost.Instance;
        network.StartNeedCallCmd(CmdType.UploadData);
        network.UploadData();
        network.EndNeedCallCmd(CmdType.UploadData);
        uploadCheck = StartRoutine(UploadAllDatasCmd());
    }

    /// <summary>Keeps asking for the friends who are not known yet.</summary>
    public IEnumerator CheckUpdateCmd()
    {
        while (true)
        {
            VZ_UserSocialManager.Instance.FetchWaitingFriendInfos();
            // Raised in every round, right after the request, whether or not any friend has become
            // known.
            MarloEventManager.Instance.Raise(new SetFriendInfoEvent());
            yield return Wait.Seconds(FriendInterval);
        }
    }

    protected override void HandleCreated()
    {
        // The first object stays the instance; a later one destroys itself before it can overwrite
        // the field.
        if (sSelf.Value != null)
        {
            Object.Destroy();
            return;
        }
        sSelf.Value = this;
        Host.Current.Scenes.Keep(Object);
    }

    protected override void HandleStarted()
    {
        StartRoutine(CheckUpdateStamina());
        StartRoutine(CheckUpdateData());
    }

    private static IEnumerator UploadAllDatasCmd()
    {
        while (true)
        {
            // Waits first, because the caller has just uploaded.
            yield return Wait.Seconds(UploadInterval);
            var unchangedFor = TimeSpan.FromTicks(Host.Current.DeviceClock.Now.Ticks - VZ_UserStatusManager.Instance.GetUpdateTicks());
            // Marks an upload only if the record changed within the last interval: a change 50
            // seconds ago counts, one 300 seconds ago belonged to an earlier round.
            if (unchangedFor.TotalSeconds <= UploadInterval)
                VZ_NetworkHost.Instance.StartNeedCallCmd(CmdType.UploadData);
        }
    }

    private static IEnumerator CheckUpdateStamina()
    {
        var pause = Wait.Seconds(LivesInterval);
        while (true)
        {
            // With lives exactly at the limit there is nothing to bring back, so the check is
            // skipped.
            if (VZ_UserItemManager.Instance.GetCount(VZ_UserItem.staminaId)
                != VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.StaminaLimit).Value)
                VZ_UserStatusManager.Instance.CheckUpdateStamina();
            yield return pause;
        }
    }

    private static IEnumerator CheckUpdateData()
    {
        var pause = Wait.Seconds(DayInterval);
        var status = VZ_UserStatusManager.Instance;
        while (true)
        {
            // Looked at before the first pause, so a day that began while the game was closed is
            // noticed at once.
            if (status.IsANewDay())
            {
                VZ_UserSocialManager.Instance.UpdatePerDay();
                status.UpdateCurrentDay();
                status.UpdateStatusHistory();
            }
            // Runs in every round, not only on a new day.
            status.CheckChickTicketRefresh();
            yield return pause;
        }
    }
}
