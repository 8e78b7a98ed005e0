using System.Collections;
using StatusType = VZ_UserStatus.StatusType;
using ValueID = VZ_GameValueManager.ValueID;

/// <summary>
/// Reminds the player while the game is minimised or closed: once when the lives are full again, and every evening. Leaving
/// schedules both, and coming back clears them.
/// </summary>
public sealed class VZ_NotificationUtility : Component
{
    public const int FullStaminaId = 1, RemindId = 2;
    public const int TipCount = 3;

    /// <summary>The kinds of repetition that <see cref="SendNotificationWithId"/> knows.</summary>
    public const int Once = 0, EveryDay = 1, EveryMinute = 2, EveryWeek = 7;

    private const int ShortestDelay = 5, ReminderHour = 18, WeeklyHour = 9;

    private static readonly PerHost<VZ_NotificationUtility?> instance = new();

    public static VZ_NotificationUtility? Instance => instance.Value;

    /// <summary>Told of changes to the lives or the switch. They take effect when the game is next left, so there is nothing to do.</summary>
    public static void ResetAllNotification() { }

    public void ScheduleNotification()
    {
        var status = VZ_UserStatusManager.Instance;
        if (!status.GetNotificationToggle())
            return;

        var values = VZ_GameValueManager.Instance;
        var missing = values.GetValue(ValueID.StaminaLimit).Value - VZ_UserItemManager.Instance.GetCount(VZ_UserItem.staminaId);
        var elapsed = (UnbiasedTime.Instance.UtcNow.Ticks - status.GetStaminaTicks()) / TimeSpan.TicksPerSecond;
        var untilFull = values.GetValue(ValueID.StaminaRecover).Value * missing * 60L - elapsed;
        if (missing > 0 && untilFull > ShortestDelay)
            Send(FullStaminaId, untilFull, LanguageEnum.UI_Message_Notify1, LanguageEnum.UI_Message_NotifyTitle1, Once);

        // The first reminder comes tomorrow, also when today's hour is still ahead.
        var now = Host.Current.DeviceClock.Now;
        var untilReminder = now.Date.AddDays(1).AddHours(ReminderHour) - now;
        Send(RemindId, (long)untilReminder.TotalSeconds, LanguageEnum.UI_Message_Notify2, LanguageEnum.UI_Message_NotifyTitle2, EveryDay);

        void Send(int id, long seconds, LanguageEnum text, LanguageEnum title, int repeat) =>
            SendNotificationWithId(id, seconds, TranslateManager.Instance.Translate($"{text}"), TranslateManager.Instance.Translate($"{title}"), repeat);
    }

    public void CleanNotification()
    {
        VZ_LocalNotification.CancelNotification(FullStaminaId);
        VZ_LocalNotification.CancelNotification(RemindId);
        VZ_LocalNotification.ClearNotifications();
    }

    /// <summary>An unknown kind of repetition sends nothing.</summary>
    public void SendNotificationWithId(int id, long seconds, string content, string title, int repeat)
    {
        var delayMs = seconds * 1000;
        var intervalMs = repeat switch
        {
            EveryMinute => TimeSpan.MillisecondsPerMinute,
            EveryDay or EveryWeek => repeat * TimeSpan.MillisecondsPerDay,
            _ => 0,
        };
        if (repeat == Once)
            VZ_LocalNotification.SendNotification(id, delayMs, title, content);
        else if (intervalMs > 0)
            VZ_LocalNotification.SendRepeatingNotification(id, delayMs, intervalMs, title, content);
    }

    /// <summary>Schedules anew, as soon as the tables are there.</summary>
    public IEnumerator crResetAllNotification()
    {
        CleanNotification();
        while (!VZ_GDEDataManagerEx.GotData())
            yield return null;
        ScheduleNotification();
    }

    /// <summary>The ids of the tips that suit this player.</summary>
    public List<string> GetRandomTipsList()
    {
        var status = VZ_UserStatusManager.Instance;
        List<string> tips = [.. Enumerable.Range(1, TipCount).Select(number => $"Notice_random_tips_{number}")];
        if (status.GetStatus(StatusType.PurchaseBrenvik) != 1)
            tips.Add("Notice_NoStarterPack");
        if (status.GetStatus(StatusType.PurchaseHotDeal) != 1)
            tips.Add("Notice_NoHotSale");
        return tips;
    }

    /// <summary>A random one of the tips in the player's language; its two ids when either text is missing.</summary>
    public (string Text, string Title) GetRandomStringValue(IReadOnlyList<string> list)
    {
        var key = list[Host.Current.Random.Range(0, list.Count)];
        var titleKey = key + "_Title";
        var (text, title) = (TranslateManager.Instance.Translate(key), TranslateManager.Instance.Translate(titleKey));
        return text == key || title == titleKey ? (key, titleKey) : (text, title);
    }

    /// <summary>Until nine in the morning of that day; today counts while it is earlier.</summary>
    public static int SecondsTillNextDayOfWeek(DayOfWeek dayOfWeek, DateTime current)
    {
        var days = (dayOfWeek - current.DayOfWeek + 7) % 7;
        if (days == 0 && current.Hour >= WeeklyHour)
            days = 7;
        return (int)(current.Date.AddDays(days).AddHours(WeeklyHour) - current).TotalSeconds;
    }

    protected override void HandleCreated()
    {
        instance.Value = this;
        VZ_LocalNotification.RegisterChannel();
    }

    protected override void HandleStarted()
    {
        Host.Current.Scenes.Keep(Object);
        CleanNotification();
    }

    protected override void HandleAppPaused(bool paused)
    {
        if (!paused)
            CleanNotification();
        else if (VZ_GDEDataManagerEx.GotData())
            ScheduleNotification();
    }

    protected override void HandleAppQuit() => HandleAppPaused(true);
}
