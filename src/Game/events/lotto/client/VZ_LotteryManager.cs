using System.Collections;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Lottery.Real;
using Quarvel.Air.Analytics;
using Quarvel.Air.AppsFlyerSDK;

/// <summary>
/// The client of the lotto service: four signed requests, each a routine for the caller to run. Only the reply to the info
/// request is kept; the others are logged. A failed request costs one warning and changes nothing.
/// </summary>
public sealed class VZ_LotteryManager : SimpleSingleton<VZ_LotteryManager>
{
    public const string GET = "api/lotto/info", CHOOSE = "api/lotto/choose", CLAIM = "api/lotto/claim", HISTORY = "api/lotto/history";
    public const string ServerSetting = "LOTTO_SERVER", KeySetting = "LOTTO_KEY";
    public const string LogTag = "[VZ_LotteryManager]";

    private const string afIdStr = "af_id={0}", bundleIdStr = "bundle_id={0}", commonsStr = "commons={0}", dateStr = "date={0}", luckyStr = "lucky={0}";
    private const string timestampStr = "timestamp={0}", userIdStr = "user_id={0}", versionStr = "version={0}", weightStr = "weight={0}";
    private const string Weight = "1";

    private static readonly WebLimits limits = new(Seconds: 15, Bytes: 1 << 20);

    /// <summary>What is sent in place of a ticket of zeros.</summary>
    private static readonly LotteryBase sampleTicket = new([1, 2, 3, 4, 5], 1);

    /// <summary>The address of the service. It ends in "/".</summary>
    public string Domain
    {
        get => field ??= WithSlash(BuildSettings.Address(ServerSetting));
        set => field = WithSlash(value);
    }

    /// <summary>The key that the service shares. It is never logged, and neither is a text that ends in it.</summary>
    public string SIGNATURE { private get; set; } = BuildSettings.Find(KeySetting) ?? "";

    /// <summary>The day's lotto from the last good info reply.</summary>
    public VZ_LotteryData? LotteryData { get; private set; }

    public string BuildNumber => VZ_GameAssetManager.Instance.GetBuildNumber();

    private static Log Log => Host.Current.Log;

    public IEnumerator WWWRequireInfo()
    {
        var address = $"{Domain}{GET}?{GetCommonField()}";
        Log.Info($"{LogTag} RequireInfo url : {address}");
        return Await("RequireInfo", Host.Current.Web.Get(address, limits: limits), reply =>
        {
            Log.Info($"{LogTag} {UnbiasedTime.Instance.Now} RequireInfo {reply}");
            if (reply.Length > 0)
                ReadInfo(reply);
        });
    }

    public IEnumerator WWWChooseLottery(LotteryBase ticket)
    {
        if (ticket._luckNumber == 0 && ticket._numbers.All(number => number == 0))
            ticket = sampleTicket;
        var now = UnbiasedTime.Instance.UtcNow;
        var (sender, today) = (SenderAt(now), Host.Current.DeviceClock.ToLocal(now));
        var (date, commons, lucky) = ($"{today.Year}-{today.Month}-{today.Day}", $"[{string.Join(',', ticket._numbers)}]", $"{ticket._luckNumber}");
        var signature = GetSignature(
        [
            .. sender.Signed, string.Format(CultureInfo.InvariantCulture, commonsStr, commons),
            Escaped(dateStr, date), Escaped(luckyStr, lucky), Escaped(weightStr, Weight),
        ]);
        Log.Info($"{LogTag} ChooseLottery url : {Domain}{CHOOSE} signString : {signature}");
        return Post("ChooseLottery", CHOOSE,
            [.. sender.Fields, ("weight", Weight), ("date", date), ("commons", commons), ("lucky", lucky), ("signature", signature)]);
    }

    public IEnumerator WWWClaimLottery() => PostCommon("ClaimLottery", CLAIM);

    public IEnumerator WWWHistoryLottery() => PostCommon("HistoryLottery", HISTORY);

    /// <summary>The query of the info request.</summary>
    public string GetCommonField() => string.Join('&', PostCommonField().Select(field => $"{field.Name}={Uri.EscapeDataString(field.Value)}"));

    /// <summary>The form of the claim and history requests.</summary>
    public List<(string Name, string Value)> PostCommonField()
    {
        var sender = SenderAt(UnbiasedTime.Instance.UtcNow);
        return [.. sender.Fields, ("signature", GetSignature(sender.Signed))];
    }

    /// <param name="signList">Each signed field as "name=value", in any order.</param>
    public string GetSignature(IEnumerable<string> signList) =>
        Convert.ToHexStringLower(SHA1.HashData(Encoding.UTF8.GetBytes(string.Join('&', signList.Order(StringComparer.Ordinal)) + SIGNATURE)));

    private static string WithSlash(string address) => address.EndsWith('/') ? address : address + "/";

    private static string Escaped(string format, string value) => string.Format(CultureInfo.InvariantCulture, format, Uri.EscapeDataString(value));

    private static IEnumerator Await(string name, WebRequest request, Action<string> answered)
    {
        while (!request.IsDone)
            yield return null;
        if (request.Error == null)
            answered(request.Text);
        else
            Log.Warning($"{LogTag} {name} net error");
    }

    private IEnumerator PostCommon(string name, string path)
    {
        Log.Info($"{LogTag} {name} url : {Domain}{path}");
        return Post(name, path, PostCommonField());
    }

    private IEnumerator Post(string name, string path, List<(string, string)> form) =>
        Await(name, Host.Current.Web.Post(Domain + path, form, limits: limits), reply => Log.Info($"{LogTag} {name} {reply}"));

    private void ReadInfo(string text)
    {
        try
        {
            var reply = JsonNode.Parse(text);
            var code = (int?)reply?["code"];
            if (code != 0 || (string?)reply!["message"] != "success")
                Log.Warning($"{LogTag} RequireInfo code error : {code}");
            else if (reply["data"] is { } data)
                LotteryData = new VZ_LotteryData(data.AsObject());
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or FormatException or ArgumentException)
        {
            Log.Warning($"{LogTag} RequireInfo unreadable reply : {exception.Message}");
        }
    }

    // The service expects a timestamp that is off by the device's time zone.
    private Sender SenderAt(DateTime utcNow) => new(
        QZ_AnalyticsData.PlayerId, QZ_AppsFlyerInit.InstallId, Host.Current.Device.Identifier, BuildNumber,
        $"{QZ_TimeUtility.GetTimeStampFromDateTime(utcNow)}");

    /// <summary>What every request begins with.</summary>
    private sealed record Sender(string UserId, string AfId, string BundleId, string Version, string Timestamp)
    {
        public (string, string)[] Fields => [("user_id", UserId), ("af_id", AfId), ("bundle_id", BundleId), ("version", Version), ("timestamp", Timestamp)];

        public string[] Signed =>
        [
            Escaped(afIdStr, AfId), Escaped(bundleIdStr, BundleId), Escaped(timestampStr, Timestamp), Escaped(userIdStr, UserId), Escaped(versionStr, Version),
        ];
    }
}
