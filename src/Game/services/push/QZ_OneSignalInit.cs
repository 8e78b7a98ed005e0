/*
 * Sets up the push SDK once per host. HandleCreated keeps the object across scenes, then
 * HandleStarted configures the SDK, hooks up the handlers and sends the tags that describe the
 * player. A flag shared by all copies of the component within a host makes those that start later
 * do nothing.
 */
using Quarvel.Air.Analytics;

/// <summary>Starts the push service and tells it who plays. What it reports back is only logged.</summary>
public sealed class QZ_OneSignalInit : Component
{
    public const string LogTag = "[QZ_OneSignalInit]";

    /// <summary>
    /// Becomes true only after EndInit has returned. In a host without a push SDK it stays false,
    /// and each new component asks for the SDK again.
    /// </summary>
    private static readonly PerHost<bool> inited = new();

    public static string OneSignalAppID => BuildSettings.Find("PUSH_APP") ?? "";

    public static void PromptForPushNotificationResponse(bool accepted) => Log($"PromptForPushNotificationResponse {accepted}");

    // Kept from here on, since the first scene may be gone before a frame has started this.
    protected override void HandleCreated()
    {
        if (!inited.Value)
            Host.Current.Scenes.Keep(Object);
    }

    protected override void HandleStarted()
    {
        if (inited.Value || Host.Current.Outside<IPush>() is not { } sdk)
            return;
        sdk.SetLogLevel(PushLogLevel.Verbose, alerts: PushLogLevel.None);
        sdk.StartInit(OneSignalAppID, OnOpened, OnReceived, OnInAppMessageClicked);
        // With the automatic prompt off, starting the SDK does not by itself ask the player for
        // permission.
        sdk.EndInit(new Dictionary<string, bool> { ["kOSSettingsAutoPrompt"] = false, ["kOSSettingsInAppLaunchURL"] = false });
        // Set ahead of the subscriptions below. A second component stops at the check above;
        // otherwise it would subscribe again, and each change would be logged twice.
        inited.Value = true;
        sdk.SetInFocusDisplay(PushDisplay.Notification);
        // The handlers are static, so the events of the SDK hold no reference to this component.
        sdk.PermissionChanged += OnPermissionChanged;
        sdk.SubscriptionChanged += OnSubscriptionChanged;
        sdk.SendTags(new Dictionary<string, string> { ["PublishMode"] = "Release", ["PlayerID"] = QZ_AnalyticsData.PlayerId });
        Host.Current.Log.Warning($"{LogTag}  sub status {sdk.IsSubscribed}");
    }

    private static void OnPermissionChanged(PushPermission from, PushPermission to)
    {
        // Only the first decision gets one of these two lines. A later change, such as from Denied
        // to Authorized, is logged by the general line below alone.
        if (from == PushPermission.NotDetermined && to == PushPermission.Authorized)
            Log("Thanks for accepting notifications!");
        else if (from == PushPermission.NotDetermined && to == PushPermission.Denied)
            Log("Notifications not accepted. You can turn them on later under your device settings.");
        Log($"stateChanges.from.status: {from}  stateChanges.to.status: {to}");
    }

    private static void OnSubscriptionChanged(PushSubscription from, PushSubscription to)
    {
        Log($"subscriptionstateChanges stateChanges: {from} -> {to}");
        Log($"subscriptionstateChanges stateChanges  userid: {to.UserId}");
        Log($"subscriptionstateChanges stateChanges  to.subscribed: {to.Subscribed}");
    }

    private static void OnInAppMessageClicked(InAppMessageAction action) => Log(
        $"In-App Message Clicked: \nClick Name: {action.ClickName}\nClick Url: {action.ClickUrl}"
        + $"\nFirst Click: {action.FirstClick}\nCloses Message: {action.ClosesMessage}");

    private static void OnOpened(PushNotification notification, string? buttonId)
    {
        Log($"GameExample: handlenotification opened :{notification.Body}");
        // The button id comes first, then the value under "discount", then the body. Without a
        // button, a discount of 20 gives 20; if the data or the key is missing, the null falls
        // through to the body.
        var extraMessage = buttonId != null
            ? $"Pressed ButtonId : {buttonId}"
            : notification.AdditionalData?.GetValueOrDefault("discount") ?? notification.Body;
        Log($"GameExample Pressed ButtonId :{buttonId}");
        Log($"GameExample extraMessage :{extraMessage}");
    }

    private static void OnReceived(PushNotification notification)
    {
        Log($"GameExample: handlenotification received {notification.Body}");
        Log($"distplaytype :{notification.DisplayType}");
    }

    private static void Log(string text) => Host.Current.Log.Info($"{LogTag}  {text}");
}
