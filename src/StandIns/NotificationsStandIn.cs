namespace StandIns;

/// <summary>Keeps the schedule of notifications in the data folder and writes each to the log. Nothing appears on the desktop.</summary>
public sealed class NotificationsStandIn(Storage storage) : StandIn, INotifications
{
    private readonly StateFile<List<LocalNotification>> schedule = new(storage, "notifications.json");

    public IReadOnlyList<LocalNotification> Pending => schedule.Value;

    public void RegisterChannel(NotificationChannel channel) => Note(nameof(RegisterChannel), channel);

    public void Send(LocalNotification notification)
    {
        Note(nameof(Send), notification);
        if (Manner != Manner.Answers)
            return;
        schedule.Value.RemoveAll(pending => pending?.Id == notification.Id);
        schedule.Value.Add(notification);
        schedule.Save();
        Host.Current.Log.Info($"[Notifications] {notification.FireTime:s}: {notification.Title} {notification.Text}");
    }

    public void Cancel(int id)
    {
        Note(nameof(Cancel), id);
        Remove(pending => pending?.Id == id);
    }

    public void Clear()
    {
        Note(nameof(Clear));
        Remove(_ => true);
    }

    /// <param name="which">A file that was edited by hand may hold empty entries.</param>
    private void Remove(Predicate<LocalNotification?> which)
    {
        if (schedule.Value.RemoveAll(which) > 0)
            schedule.Save();
    }
}
