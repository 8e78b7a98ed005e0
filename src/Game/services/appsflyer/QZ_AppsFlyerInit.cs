/*
 * Configures and starts the install tracker, then sets the flag on which QZ_AFAnalyticsWrapper's
 * queued actions depend. As the tracker's listener it parses the JSON it is told and keeps the
 * conversion and attribution data in separate maps, which GetConversionData and GetAttributionData
 * read. The conversion data is also handed on to QZ_AnalyticsData.
 */
using Quarvel.Air.Analytics;

namespace Quarvel.Air.AppsFlyerSDK;

/// <summary>Starts the install tracker, and hears from it where the install came from.</summary>
public sealed class QZ_AppsFlyerInit : KeptService<QZ_AppsFlyerInit>, IConversionListener
{
    public const string LogTag = "[QZ_AppsFlyerInit]";
    public const bool isDebug = false;

    private static readonly PerHost<bool> inited = new();
    private static readonly PerHost<Dictionary<string, object?>?> conversionDataDict = new(), attributionDataDict = new();

    public string devKeyAndroid { get; init; } = BuildSettings.Find("INSTALL_KEY") ?? "";
    public string devKeyIOS { get; init; } = "";
    public string appID { get; init; } = BuildSettings.Find("INSTALL_APP") ?? "";
    /// <summary>
    /// If false, Init gets no listener, and the conversion and attribution lookups keep answering
    /// null.
    /// </summary>
    public bool getConversionData { get; init; } = true;

    public string devKey => devKeyAndroid;

    /// <summary>The tracker has been started; it need not have answered. The Orvik services wait for this, in vain without a tracker.</summary>
    public static bool IsAFInited => inited.Value;

    /// <summary>Empty without a tracker.</summary>
    public static string InstallId => Sdk?.InstallId ?? "";

    private static IInstallTracker? Sdk => Host.Current.Outside<IInstallTracker>();

    /// <summary>
    /// Null can mean an empty key, a key that is not in the data, or data that has not come yet.
    /// </summary>
    public static object? GetConversionData(string? key) => Find(conversionDataDict.Value, key);

    public static object? GetAttributionData(string? key) => Find(attributionDataDict.Value, key);

    public void onConversionDataSuccess(string conversionData)
    {
        Sdk?.Log("didReceiveConversionData", conversionData);
        // Both places hold the same map object, so a change made through one shows in the other. A
        // new answer replaces the map as a whole.
        QZ_AnalyticsData.ConversionDataDict = conversionDataDict.Value = JsonMap.Read(conversionData);
    }

    public void onConversionDataFail(string error) => Sdk?.Log("didReceiveConversionDataWithError", error);

    public void onAppOpenAttribution(string attributionData)
    {
        Sdk?.Log("onAppOpenAttribution", attributionData);
        attributionDataDict.Value = JsonMap.Read(attributionData);
    }

    public void onAppOpenAttributionFailure(string error) => Sdk?.Log("onAppOpenAttributionFailure", error);

    protected override void StartService()
    {
        // Without a tracker the flag stays false.
        if (Sdk is not { } sdk)
            return;
        // Both switches are set before Init and Start, so they already apply when the tracker
        // begins its work.
        sdk.SetCollectImei(false);
        sdk.SetCollectAndroidId(false);
        // Subscribed before Start, so that the first answer is logged too.
        sdk.RequestResponded += statusCode => sdk.Log("AppsFlyerOnRequestResponse", $" status code {statusCode}");
        sdk.SetDebug(isDebug);
        sdk.Init(devKey, appID, getConversionData ? this : null);
        sdk.Start();
        // Must stay last: it opens the way for queued actions, which call the SDK and need it
        // started.
        inited.Value = true;
    }

    /// <summary>
    /// The key is checked first because a dictionary lookup throws on null.
    /// </summary>
    private static object? Find(Dictionary<string, object?>? data, string? key) => string.IsNullOrEmpty(key) ? null : data?.GetValueOrDefault(key);
}
