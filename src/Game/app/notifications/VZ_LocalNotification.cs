/// <summary>Sends notifications in the game's style on its one channel. On a device without the service it does nothing.</summary>
public static class VZ_LocalNotification
{
    private const string SmallIcon = "small_notif_icon", LargeIcon = "large_notif_icon";

    /// <summary>
    /// Every notification sent names this channel by its id, so RegisterChannel has to hand the
    /// same record to the service.
    /// </summary>
    private static readonly NotificationChannel channel = new("2020", "Default Channel", NotificationImportance.High, "Generic Notifications");

    /// <summary>
    /// Looked up afresh on each use. It is null on a device without the service, and the ?. of the
    /// callers then skips the call.
    /// </summary>
    private static INotifications? Service => Host.Current.Outside<INotifications>();

    public static void RegisterChannel() => Service?.RegisterChannel(channel);

    /// <returns>The id.</returns>
    public static int SendNotification(int id, long delayMs, string title, string message, string bigIcon = "") =>
        Send(id, delayMs, null, title, message, bigIcon);

    /// <summary>
    /// The cast drops fractions of a millisecond: a delay of 1.9 ms becomes 1.
    /// </summary>
    public static int SendNotification(int id, TimeSpan delay, string title, string message, string bigIcon = "") =>
        SendNotification(id, (long)delay.TotalMilliseconds, title, message, bigIcon);

    /// <summary>
    /// Draws the id itself, so the caller must keep the returned one to cancel this notification
    /// later.
    /// </summary>
    public static int SendNotification(TimeSpan delay, string title, string message, string bigIcon = "") =>
        SendNotification(RandomId(), delay, title, message, bigIcon);

    /// <param name="timeoutMs">The time between two of them.</param>
    /// <returns>The id.</returns>
    public static int SendRepeatingNotification(int id, long delayMs, long timeoutMs, string title, string message, string bigIcon = "") =>
        Send(id, delayMs, TimeSpan.FromMilliseconds(timeoutMs), title, message, bigIcon);

    public static int SendRepeatingNotification(int id, TimeSpan delay, TimeSpan timeout, string title, string message, string bigIcon = "") =>
        SendRepeatingNotification(id, (long)delay.TotalMilliseconds, (long)timeout.TotalMilliseconds, title, message, bigIcon);

    public static int SendRepeatingNotification(TimeSpan delay, TimeSpan timeout, string title, string message, string bigIcon = "") =>
        SendRepeatingNotification(RandomId(), delay, timeout, title, message, bigIcon);

    public static void CancelNotification(int id) => Service?.Cancel(id);

    /// <summary>
    /// Also reaches notifications with drawn ids, which CancelNotification can't remove unless
    /// their id was kept.
    /// </summary>
    public static void ClearNotifications() => Service?.Clear();

    private static int RandomId() => Host.Current.Random.Range(0, int.MaxValue);

    /// <summary>
    /// All the sending overloads end here; a null interval makes a notification that comes once.
    /// The id comes back even when there is no service and nothing was sent.
    /// </summary>
    private static int Send(int id, long delayMs, TimeSpan? interval, string title, string message, string bigIcon)
    {
        // Counted from the device's clock because FireTime is in local time: at 18:00:00 a delay
        // of 5000 gives 18:00:05.
        var fireTime = Host.Current.DeviceClock.Now.AddMilliseconds(delayMs);
        Service?.Send(new LocalNotification(
            id, channel.Id, title, message, fireTime, interval, SmallIcon, bigIcon == "" ? LargeIcon : bigIcon, NotificationStyle.BigText));
        return id;
    }
}
