namespace Quarvel.Air.Firebase;

/// <summary>Makes the event log ready. If that fails it is not tried again, and its calls stay in the queue.</summary>
public sealed class QZ_FirebaseInit : KeptService<QZ_FirebaseInit>
{
    public const string LogTag = "[QZ_FirebaseInit]";

    private static readonly PerHost<IEventLog?> app = new();

    /// <summary>None until its dependencies are available.</summary>
    public static IEventLog? App => app.Value;

    public static bool IsFirebaseReady => App != null;

    protected override void StartService()
    {
        if (Host.Current.Outside<IEventLog>() is { } sdk)
            sdk.CheckAndFixDependencies(status => OnChecked(sdk, status));
    }

    private static void OnChecked(IEventLog sdk, DependencyStatus status)
    {
        if (status != DependencyStatus.Available)
        {
            Host.Current.Log.Error($"{LogTag} Could not resolve all Firebase dependencies: {status}");
            return;
        }
        app.Value = sdk;
        Host.Current.Log.Info($"{LogTag} Firebase must be READY here! ReadyStatus: {IsFirebaseReady}");
        QZ_CrashlyticsUtility.SetDeviceId();
        QZ_CrashlyticsUtility.SetGameMode();
    }
}
