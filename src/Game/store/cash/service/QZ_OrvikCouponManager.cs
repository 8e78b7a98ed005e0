using System.Collections;
using System.Globalization;
using System.Text.Json.Nodes;
using Quarvel.Air.Analytics;
using Quarvel.Air.AppsFlyerSDK;
using TamselFramework;

/// <summary>The bridge to the cash-out service: it starts the service, sends the requests and keeps the lists that the views show.</summary>
public sealed partial class QZ_OrvikCouponManager : Component
{
    /// <summary>Seconds until a request that failed is sent again.</summary>
    public const float RESEND_DELAY = 20;

    /// <summary>Seconds for which the player is kept waiting. A later answer still counts.</summary>
    public const float LongestWait = 15;

    private static readonly PerHost<QZ_OrvikCouponManager?> instance = new();

    private SceneObject? blockPanel;
    private Routine? waitLimit;

    /// <summary>The one created last; none before the services exist.</summary>
    public static QZ_OrvikCouponManager? Instance => instance.Value;

    public static string SDK_KEY => BuildSettings.Find("COUPON_KEY") ?? "Vn2Ks7Dp4Mt9Qr6H";

    /// <summary>What cash buys, in the service's order. <see cref="CashProduct"/> reads a row.</summary>
    public List<JsonObject> CashMoneyList { get; private set; } = [];

    /// <summary>What coins buy.</summary>
    public List<JsonObject> CashTokenList { get; private set; } = [];

    /// <summary>The orders of both wallets, the oldest first. "type" names the wallet of each.</summary>
    public List<JsonObject> CashHistoryList { get; private set; } = [];

    private static IOrvikCoupon? Service => Host.Current.Outside<IOrvikCoupon>();

    /// <summary>Called after every change of an item count; the service has no use for it.</summary>
    public static void RefreshCoinAndSh() { }

    public void Init() => StartRoutine(crInit());

    public void InitOrvikCoupon() => Service?.Init(SDK_KEY, QZ_AnalyticsData.PlayerId, new SdkHandler());

    public void GetCashList() => Service?.GetCashList(new CashListApiResponseListener());

    public void GetCashHistory() => Service?.GetCashHistory(new GetHistoryApiResponseListener());

    public void SendPhoneCode(string phoneStr)
    {
        Block();
        Service?.SendPhoneCode(phoneStr, new SendPhoneApiResponseListener());
    }

    public void RedeemProduct(string phoneStr, string email, string code, string productId)
    {
        Block();
        Service?.CashCommit(phoneStr, email, code, productId, new CashCommitApiResponseListener());
    }

    public void CallRedeem(int id) => Service?.StartCouponToTarget(id.ToString(CultureInfo.InvariantCulture));

    public void SetDebug() => Service?.SetDebug(true);

    /// <summary>Keeps the device's number, as far as the service knows it, for the phone step.</summary>
    public void GetPhoneNumber()
    {
        if (Service is not { } service)
            return;
        var status = VZ_UserStatusManager.Instance;
        var code = service.GetCountryCode();
        if (code != "")
            status.SetPhoneArea(Digits(code));
        var phone = service.GetPhone();
        if (phone.Length > code.Length)
            status.SetPhoneNumber(Digits(phone[code.Length..]));

        static long Digits(string text) => long.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;
    }

    public bool IsBlocking() => blockPanel.IsAlive();

    public void RemoveBlockPanel()
    {
        StopRoutine(waitLimit);
        if (blockPanel.IsAlive())
            blockPanel.Destroy();
        blockPanel = null;
    }

    protected override void HandleCreated()
    {
        instance.Value = this;
        Host.Current.Scenes.Keep(Object);
    }

    private IEnumerator crInit()
    {
        while (!QZ_AppsFlyerInit.IsAFInited)
            yield return null;
        InitOrvikCoupon();
        yield return null;
    }

    /// <summary>Takes the input until the service answers. A second request shares the overlay and starts its time anew.</summary>
    private void Block()
    {
        if (!IsBlocking() && (blockPanel = VZ_UIManager.Instance.LoadPanel(BlockingOverlay.Panel)) != null)
            blockPanel.Active = true;
        StopRoutine(waitLimit);
        waitLimit = EngineTimer.Start(this, LongestWait, () =>
        {
            RemoveBlockPanel();
            VZ_UIVerifyFailView.OpenNoConnection();
        });
    }
}
