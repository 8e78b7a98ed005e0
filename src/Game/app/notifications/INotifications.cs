/// <summary>The device's service for notifications that come while the game does not run.</summary>
public interface INotifications
{
    void RegisterChannel(NotificationChannel channel);

    /// <summary>Takes the place of a pending one with the same id.</summary>
    void Send(LocalNotification notification);

    void Cancel(int id);

    /// <summary>Removes all that are pending or shown.</summary>
    void Clear();
}

public enum NotificationImportance { Low, Default, High }

public enum NotificationStyle { Plain, BigText }

public sealed record NotificationChannel(string Id, string Name, NotificationImportance Importance, string Description);

/// <param name="FireTime">In the device's local time.</param>
/// <param name="RepeatInterval">None for one that comes once.</param>
public sealed record LocalNotification(
    int Id, string Channel, string Title, string Text, DateTime FireTime, TimeSpan? RepeatInterval,
    string SmallIcon, string LargeIcon, NotificationStyle Style);
