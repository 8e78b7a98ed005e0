using System.Globalization;

/// <summary>Pays from the player's balances and into them, as the cash-out service asks.</summary>
public sealed class SdkHandler : ISdkHandler
{
    private static QZ_OrvikCouponManager Manager => QZ_OrvikCouponManager.Instance!;

    private static VZ_UserItemManager Items => VZ_UserItemManager.Instance;

    public string getBalance(string walletName)
    {
        if (walletName == CashWallet.Tokens)
            return Items.GetCount(VZ_UserItem.diamondId).ToString(CultureInfo.InvariantCulture);
        var (dollars, cash) = (VZ_UserDollarManager.Instance, Items.GetCount(VZ_UserItem.dollarId));
        return dollars.IsInIDA
            ? ((long)cash * dollars.IDARate / VZ_UserDollarManager.Dollar_Rate).ToString("#0.00", CultureInfo.InvariantCulture)
            : dollars.TransferDollarForUI(cash);
    }

    public void onInitialized(bool success)
    {
        if (success)
            Manager.OnInitSuccess();
        else
            Manager.OnInitFail();
    }

    public bool handlerPay(string order, string currency, double amount)
    {
        if (!CashAmount.IsValid(amount))
            return false;
        if (currency == CashWallet.Tokens && Items.TryRemoveItem(VZ_UserItem.diamondId, (int)amount))
            Manager.OnCostCoin(amount);
        else if (currency == CashWallet.Money && Items.TryRemoveDollar(CashAmount.InThousandths(amount)))
            Manager.OnCostSh(amount);
        else
            return false;
        return true;
    }

    public bool handlerReturn(string order, string currency, double amount) => currency switch
    {
        CashWallet.Tokens => Manager.OnRefundCoin(amount),
        CashWallet.Money => Manager.OnRefundSh(amount),
        _ => false,
    };

    public void onEvent(string text) => Host.Current.Log.Info("SDKHandle onEvent " + text);
}
