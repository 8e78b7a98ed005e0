using System.Collections;
using System.Globalization;
using System.Text;
using Quarvel.Air.Analytics;
using Quarvel.Air.AppsFlyerSDK;
using Quarvel.Air.IronSourceSDK;
using Quarvel.Air.Monetization;

/// <summary>The signed form posts. The order of their fields is that of the signed text, so the service relies on it.</summary>
public sealed partial class QZ_OrvikAttributeManager
{
    /// <summary>Seconds that the start of the game waits for the consent question.</summary>
    public const float ConsentTimeOut = 5;

    private const float ReportTimeOut = 30;

    private static readonly PerHost<bool> canGDPR = new();

    /// <summary>The service has answered that this device must be asked for consent.</summary>
    public static bool bCanGDPR => canGDPR.Value;

    private static (string, string) Nonce => ("nonce", BuildSettings.Find("ATTRIBUTION_NONCE") ?? "");

    /// <summary>Unix time less the offset of the device's zone, as the service expects it.</summary>
    private static (string, string) Timestamp => ("timestamp", $"{QZ_TimeUtility.GetTimeStampFromDateTime(UnbiasedTime.Instance.UtcNow)}");

    /// <summary>32 hex digits in upper case.</summary>
    /// <param name="items">Each a name, "=" and the escaped value.</param>
    /// <param name="secret">Empty for that of the settings.</param>
    public static string GetSignature(IEnumerable<string> items, string secret) =>
        DigestUtility.MD5(Encoding.UTF8.GetBytes(string.Join('&', items) + (secret == "" ? SECRET_KEY : secret))).ToUpperInvariant();

    /// <summary>Asks whether consent is needed. A service that fails, is silent or answers rubbish has said no.</summary>
    public static IEnumerator GetGDPRMessage()
    {
        const string path = "/api/gdpr";
        if (QZ_AnalyticsData.ReviewModeValue)
            yield break;
        Log.Info($"{LogTag} GetGDPRMessage request {DOMAIN}{path}");
        var request = Post(path, ConsentTimeOut, ("mcc", QZ_MonetizationPolicyControl.CountryCode), Nonce, Timestamp);
        while (!request.IsDone)
            yield return null;
        if (request.Error is { } error)
        {
            Log.Error($"{LogTag} GetGDPRMessage {error}");
            canGDPR.Value = false;
            yield break;
        }
        Log.Info($"{LogTag} GetGDPRMessage {request.Text}");
        canGDPR.Value = new AttributionReply(request.Text).AsksForConsent;
        if (bCanGDPR)
            Log.Info($"{LogTag} GetGDPRMessage  bGDPR: {bCanGDPR}");
    }

    private static IEnumerator crLogin()
    {
        if (QZ_AnalyticsData.ReviewModeValue || !int.TryParse(VZ_GameAssetManager.Instance.GetBuildNumber(), CultureInfo.InvariantCulture, out var build))
            yield break;
        var request = Post("/api/login", ReportTimeOut, ("idfa", ""), Nonce, Timestamp, ("version", $"{build}"));
        while (!request.IsDone)
            yield return null;
        if (request.Error == null && new AttributionReply(request.Text).IsAccepted)
            yield break;
        yield return Wait.Seconds(ApiResponseListener.RESEND_DELAY);
        ReportLogin();
    }

    private static IEnumerator crReportImpression(ImpressionData impression)
    {
        if (QZ_AnalyticsData.ReviewModeValue || !Enum.TryParse<EPlacement>(ImpressionType, out var placement))
            yield break;
        Log.Info($"{LogTag} {Now} Orvik AfPurchase crReportImpression");
        var request = Post(
            "/api/ad_worth", ReportTimeOut,
            ("impression_data", impression.allData), ("mediation", "ironsource"), Nonce, Timestamp, ("type", $"{(int)placement}"));
        while (!request.IsDone)
            yield return null;
        if (request.Error != null)
            yield break;
        Log.Info($"{LogTag} {Now} Orvik AfPurchase downloadHandler  text : {request.Text}");
        if (new AttributionReply(request.Text) is not { IsAccepted: true, Worth: { } worth })
            yield break;
        ReportWorth(worth);
        Log.Info($"{LogTag} {Now} Orvik AfPurchase  worth : {worth}");
    }

    /// <summary>Every post begins with who sends it, and ends with the key and the signature.</summary>
    /// <param name="timeOut">Seconds after which the request fails; a later answer is ignored.</param>
    private static WebRequest Post(string path, float timeOut, params ReadOnlySpan<(string Name, string Value)> own)
    {
        (string Name, string Value)[] fields = [("af_id", QZ_AppsFlyerInit.InstallId), ("bundle_id", QZ_AnalyticsData.AppId), .. own, ("app_key", APP_KEY)];
        var signature = GetSignature(fields.Select(static field => $"{field.Name}={Uri.EscapeDataString(field.Value)}"), "");
        return Host.Current.Web.Post(DOMAIN + path, [.. fields, ("signature", signature)], ServerCall.Limits with { Seconds = timeOut });
    }
}
