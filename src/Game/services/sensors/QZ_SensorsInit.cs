/*
 * Starts the profile tracker in a routine that waits for the downloaded assets and the game data.
 * The flag it sets at the end is what QZ_SensorsAnalyticsWrapper tests before its actions run.
 */
using System.Collections;
using Quarvel.Air.Analytics;

namespace Quarvel.Air.Sensors;

/// <summary>Starts the profile tracker once the game's data is there.</summary>
public sealed class QZ_SensorsInit : KeptService<QZ_SensorsInit>
{
    public const string LogTag = "[QZ_SensorsInit]";

    private static readonly PerHost<bool> inited = new();

    public string serverUrl { get; init; } = BuildSettings.Address("PROFILE_SERVER");
    public AutoTrackType autoTrackType { get; init; } = AutoTrackType.ALL;

    public static bool IsSensorsInited => inited.Value;

    protected override void StartService()
    {
        // Without a tracker no routine starts, and IsSensorsInited stays false.
        if (Host.Current.Outside<IProfileTracker>() is { } sdk)
            StartRoutine(crInit(sdk));
    }

    private IEnumerator crInit(IProfileTracker sdk)
    {
        while (!VZ_GameAssetManager.Instance.IsDownloadEnd() || !VZ_GDEDataManagerEx.GotData())
            yield return null;
        sdk.Init(serverUrl, writesLog: false, autoTrackType);
        sdk.Identify(QZ_AnalyticsData.PlayerId);
        // Set last, so that code which waits for the flag finds the SDK started and the device
        // named.
        inited.Value = true;
    }
}
