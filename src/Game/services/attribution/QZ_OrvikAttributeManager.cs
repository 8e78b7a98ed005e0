using System.Collections;
using Quarvel.Air.Analytics;
using Quarvel.Air.AppsFlyerSDK;
using Quarvel.Air.IronSourceSDK;

/// <summary>
/// The client of the attribution service, which counts logins, values impressions and knows where consent must be asked for.
/// Reports go through the service's SDK where the host has one, else as signed posts; the consent question is always a post.
/// </summary>
public sealed partial class QZ_OrvikAttributeManager : KeptService<QZ_OrvikAttributeManager>
{
    public const string LogTag = "[QZ_OrvikAttributeManager]";
    public const string CompeteKey = "orvik_compete";

    private static readonly PerHost<ImpressionData?> impressionData = new();
    private static readonly PerHost<string> impressionType = new(static () => "");

    private static readonly PerHost<OrvikAttributionHost> host = new(static () =>
    {
        var made = new OrvikAttributionHost();
        Host.Current.Scenes.Keep(new SceneObject(nameof(OrvikAttributionHost)) { Components = { made } });
        return made;
    });

    public static QZ_OrvikAttributeManager? Instance => inst;

    public static OrvikAttributionHost hostComponent => host.Value;

    public static string DOMAIN => BuildSettings.Address("ATTRIBUTION_SERVER");
    public static string APP_KEY => BuildSettings.Find("ATTRIBUTION_KEY") ?? "";
    public static string SECRET_KEY => BuildSettings.Find("ATTRIBUTION_SECRET") ?? "";

    /// <summary>The last ad that was seen.</summary>
    public static ImpressionData? ImpressionData { get => impressionData.Value; set => impressionData.Value = value; }

    /// <summary>The placement of the last ad that was asked for.</summary>
    public static string ImpressionType { get => impressionType.Value; set => impressionType.Value = value; }

    /// <summary>The remote setting "orvik_compete".</summary>
    public int OrvikCompete { get; set; } = 1;

    private static IOrvikAttribution? Sdk => Host.Current.Outside<IOrvikAttribution>();

    private static Log Log => Host.Current.Log;

    private static DateTime Now => UnbiasedTime.Instance.Now;

    /// <summary>Once, when the tables are there.</summary>
    public void Init() => StartRoutine(crInit());

    public static void InitOrvikAttribution()
    {
        if (Sdk is not { } sdk)
        {
            ReportLogin();
            return;
        }
        Log.Info("初始化OrvikAttribution");
        sdk.SetApiResponseListener(new ApiResponseListener());
        sdk.Init(DOMAIN, APP_KEY, SECRET_KEY, new SdkInitializedListener());
    }

    public static void ReportLogin()
    {
        if (Sdk is { } sdk)
            sdk.ReportLogin();
        else
            hostComponent.StartRoutine(crLogin());
    }

    public static void ReportImpression()
    {
        if (ImpressionData is not { } impression)
            Log.Warning($"{LogTag} Impression data is null!");
        else if (Sdk is not { } sdk)
            hostComponent.StartRoutine(crReportImpression(impression));
        else
        {
            var json = ToJson(impression);
            sdk.ReportImpression(ImpressionType, json);
            Log.Warning($"{LogTag} {Now} reportImpression: ImpressionType {ImpressionType}, orvikImp is {json}");
        }
    }

    public static void GetConfig(string key) => Sdk?.GetConfiguration(key);

    /// <summary>Passes on to analytics what the service says that the last impression was worth.</summary>
    internal static void ReportWorth(float worth) =>
        QZ_AnalyticsUtility.AfPurchase(ImpressionData?.instanceId ?? "", ImpressionData?.adNetwork ?? "", ImpressionType, worth, "USD");

    protected override void StartService() => _ = hostComponent;

    private static IEnumerator crInit()
    {
        while (!QZ_AppsFlyerInit.IsAFInited)
            yield return null;
        InitOrvikAttribution();
    }

    private static string ToJson(ImpressionData impression) => JsonMap.Write(new Dictionary<string, object?>
    {
        ["auctionId"] = impression.auctionId,
        ["adUnit"] = impression.adUnit,
        ["adNetwork"] = impression.adNetwork,
        ["instanceName"] = impression.instanceName,
        ["instanceId"] = impression.instanceId,
        ["country"] = impression.country,
        ["placement"] = impression.placement,
        ["revenue"] = impression.revenue,
        ["precision"] = impression.precision,
        ["segmentName"] = impression.segmentName,
        ["lifetimeRevenue"] = impression.lifetimeRevenue,
        ["encryptedCPM"] = impression.encryptedCPM,
        ["ab"] = impression.ab,
    });
}
