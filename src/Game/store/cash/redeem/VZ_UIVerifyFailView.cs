using System.Globalization;

/// <summary>Says why a cash-out did not go on.</summary>
public sealed partial class VZ_UIVerifyFailView : StorePopup
{
    public const string Panel = "XQ_VerifyFailView";

    public required Text WarningTitle { get; init; }
    public required Text WarningText { get; init; }

    /// <summary>Shows it with the texts for an unknown failure. A late answer of the service may find one open, and takes its place.</summary>
    public static VZ_UIVerifyFailView Open()
    {
        Host.Current.Scenes.FindAll<VZ_UIVerifyFailView>().ForEach(static earlier => earlier.Close());
        return VZ_UIManager.Instance.ShowPanel<VZ_UIVerifyFailView>(Panel)!;
    }

    public static void OpenNoConnection() => Open().SetUp(Info(Notice.ConnectFail), Info(Notice.ErrorCode1));

    public void SetUp(string title, string info) => (WarningTitle.Value, WarningText.Value) = (title, info);

    public void SetUp(string info) => SetUp(Info(Notice.VerifyFail), info);

    public void SetUp(Notice notice) => SetUp(Info(notice));

    /// <summary>Explains an error text of the service. One without a known code leaves the texts.</summary>
    public void SetCode(string code)
    {
        if (code.Contains(CashError.TooOften))
            SetUp(Notice.ErrorCode6);
        else if (code.Contains(CashError.WrongCode))
            SetUp(Notice.ErrorCode3);
        else if (code.Contains(CashError.CannotPay))
            SetUp(Info(Notice.CashoutFail), Info(Notice.ErrorCode5));
        else if (code.Contains(CashError.SoldOut))
            SetUp(Notice.ErrorCode5);
    }

    /// <summary>Says how much is missing.</summary>
    /// <param name="param1">The price: in coins, or in whole dollars or rupiah.</param>
    /// <param name="param2">What the player has: in coins, or in thousandths of dollars or rupiah.</param>
    public void SetCode(string code, long param1, long param2, int itemid, bool bInID)
    {
        if (!code.Contains(CashError.CannotPay))
            return;
        var (title, culture) = (Info(Notice.CashoutFail), CultureInfo.InvariantCulture);
        if (itemid == VZ_UserItem.diamondId)
            SetUp(title, string.Format(culture, Info(Notice.ErrorCode8), param1 - param2));
        else if (itemid == VZ_UserItem.dollarId)
        {
            var sign = bInID ? "Rp" : "$";
            var missing = param1 - (decimal)param2 / VZ_UserDollarManager.Dollar_Rate;
            SetUp(title, string.Format(culture, Info(Notice.ErrorCode7), sign + missing.ToString("#0.00", culture), $"{sign}{param1}"));
        }
    }

    private static string Info(Notice notice) => VZ_GameNoticeManager.Instance.GetInfo((int)notice, "");
}
