using System.Text.Json.Nodes;
using TamselFramework;

/// <summary>What follows from each answer of the service.</summary>
public sealed partial class QZ_OrvikCouponManager
{
    private const string Unreadable = "The answer is no JSON object.";

    private Routine? initRetry, listRetry, historyRetry;

    public void OnInitSuccess()
    {
        GetCashList();
        GetCashHistory();
        GetPhoneNumber();
    }

    public void OnInitFail() => Retry(ref initRetry, InitOrvikCoupon);

    public void OnGetCouponListSuccess(string data)
    {
        if (!SetCashList(data))
            OnGetCouponListFail(Unreadable);
    }

    public void OnGetCouponListFail(string error) => Retry(ref listRetry, GetCashList);

    public void OnGetCouponHistorySuccess(string data)
    {
        RemoveBlockPanel();
        if (!SetCashHistory(data))
            OnGetCouponHistoryFail(Unreadable);
    }

    public void OnGetCouponHistoryFail(string error)
    {
        RemoveBlockPanel();
        Retry(ref historyRetry, GetCashHistory);
    }

    public void OnSendPhoneSuccess(string data) => RemoveBlockPanel();

    public void OnSendPhoneFail(string error) => Refuse(error);

    /// <summary>The overlay stays until the history has the new order.</summary>
    public void OnRedeemSuccess(string data)
    {
        GetCashHistory();
        VZ_UIManager.Instance.ShowPanel(VZ_UITransactionListView.Panel);
        MarloEventManager.Instance.Raise(new HideRedeemPanel());
    }

    public void OnRedeemFail(string error) => Refuse(error);

    /// <returns>False for an amount that is not valid.</returns>
    public bool OnRefundCoin(double value) => CashAmount.IsValid(value) && Refund(VZ_UserItem.diamondId, (int)value);

    /// <summary>Gives back exactly what a payment of that amount takes.</summary>
    /// <returns>False for an amount that is not valid.</returns>
    public bool OnRefundSh(double value) => CashAmount.IsValid(value)
        && VZ_UserDollarManager.Instance.PriceInCash(CashAmount.InThousandths(value)) is { } cash
        && Refund(VZ_UserItem.dollarId, cash);

    public void OnCostCoin(double value) => MarloEventManager.Instance.Raise(new ResourceUpdateEvent());

    public void OnCostSh(double value) => MarloEventManager.Instance.Raise(new ResourceUpdateEvent());

    /// <returns>False, with the lists as they were, when the text can't be read.</returns>
    public bool SetCashList(string json)
    {
        if (JsonReading.ParseObject(json) is not { } document)
            return false;
        (CashMoneyList, CashTokenList) = (document.Rows(CashWallet.Money), document.Rows(CashWallet.Tokens));
        MarloEventManager.Instance.Raise(new RefreshCashGridEvent());
        return true;
    }

    /// <summary>Entries without a readable time come first.</summary>
    /// <returns>False, with the list as it was, when the text can't be read.</returns>
    public bool SetCashHistory(string str)
    {
        if (JsonReading.ParseObject(str) is not { } document)
            return false;
        CashHistoryList = [.. Entries(CashWallet.Money).Concat(Entries(CashWallet.Tokens)).OrderBy(static entry => entry.Time("created_at"))];
        MarloEventManager.Instance.Raise(new RefreshCashHistoryEvent());
        return true;

        List<JsonObject> Entries(string wallet)
        {
            var entries = document.Rows(wallet);
            entries.ForEach(entry => entry["type"] = wallet);
            return entries;
        }
    }

    /// <summary>Each kind of request has one retry waiting, however often it fails meanwhile.</summary>
    private void Retry(ref Routine? waiting, Callback request)
    {
        StopRoutine(waiting);
        waiting = EngineTimer.Start(this, RESEND_DELAY, request);
    }

    private void Refuse(string error)
    {
        RemoveBlockPanel();
        VZ_UIVerifyFailView.Open().SetCode(error);
    }

    private static bool Refund(int item, int count)
    {
        VZ_UserItemManager.Instance.AddItem(item, count);
        MarloEventManager.Instance.Raise(new ResourceUpdateEvent());
        return true;
    }
}
