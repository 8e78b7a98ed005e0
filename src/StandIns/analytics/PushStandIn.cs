/*
 * Plays the SDK for push messages. StartInit keeps the three callbacks in public properties,
 * through which a test can call them as if a message had come. EndInit hands the outcome to Later,
 * and Manner decides there whether the device is subscribed.
 */
namespace StandIns;

/// <summary>Subscribes the device. No server sends it anything, but a test may.</summary>
public sealed class PushStandIn : StandIn, IPush
{
    public event Action<PushPermission, PushPermission>? PermissionChanged;
    public event Action<PushSubscription, PushSubscription>? SubscriptionChanged;

    public bool IsSubscribed { get; private set; }

    public Action<PushNotification, string?>? Open { get; private set; }
    public Action<PushNotification>? Receive { get; private set; }
    public Action<InAppMessageAction>? Click { get; private set; }

    public void SetLogLevel(PushLogLevel log, PushLogLevel alerts) => Note(nameof(SetLogLevel), log, alerts);

    public void StartInit(string appId, Action<PushNotification, string?> opened, Action<PushNotification> received, Action<InAppMessageAction> clicked)
    {
        Note(nameof(StartInit));
        (Open, Receive, Click) = (opened, received, clicked);
    }

    public void EndInit(IReadOnlyDictionary<string, bool> settings)
    {
        Note(nameof(EndInit), settings);
        Later(() =>
        {
            // Manner is read when this step runs, not when EndInit is called. IsSubscribed is set
            // before the events, so that a handler that reads it sees the new state.
            IsSubscribed = Manner != Manner.Fails;
            PermissionChanged?.Invoke(PushPermission.NotDetermined, IsSubscribed ? PushPermission.Authorized : PushPermission.Denied);
            // A refusal raises the permission event alone, from NotDetermined to Denied.
            if (IsSubscribed)
                SubscriptionChanged?.Invoke(new PushSubscription("", false), new PushSubscription("stand-in", true));
        });
    }

    public void SetInFocusDisplay(PushDisplay display) => Note(nameof(SetInFocusDisplay), display);

    public void SendTags(IReadOnlyDictionary<string, string> tags) => Note(nameof(SendTags), tags);
}
