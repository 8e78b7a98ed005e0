/// <summary>The SDK that receives messages which a server sends to the device. It calls back on the main thread.</summary>
public interface IPush
{
    /// <summary>From the old permission to the new.</summary>
    event Action<PushPermission, PushPermission>? PermissionChanged;

    /// <summary>From the old subscription to the new.</summary>
    event Action<PushSubscription, PushSubscription>? SubscriptionChanged;

    bool IsSubscribed { get; }

    /// <param name="alerts">What it shows in dialogs of its own.</param>
    void SetLogLevel(PushLogLevel log, PushLogLevel alerts);

    /// <param name="opened">Also told the id of the button that was pressed, if any.</param>
    void StartInit(string appId, Action<PushNotification, string?> opened, Action<PushNotification> received, Action<InAppMessageAction> clicked);

    void EndInit(IReadOnlyDictionary<string, bool> settings);

    /// <summary>How a notification is shown while the game is in front.</summary>
    void SetInFocusDisplay(PushDisplay display);

    void SendTags(IReadOnlyDictionary<string, string> tags);
}

public enum PushLogLevel { None, Verbose }

public enum PushDisplay { None, InAppAlert, Notification }

public enum PushPermission { NotDetermined, Denied, Authorized }

public sealed record PushSubscription(string UserId, bool Subscribed);

public sealed record PushNotification(string Body, PushDisplay DisplayType, IReadOnlyDictionary<string, object>? AdditionalData = null);

public sealed record InAppMessageAction(string ClickName, string ClickUrl, bool FirstClick, bool ClosesMessage);
