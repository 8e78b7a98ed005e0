/*
 * Fills one row of the order history from the JSON of an order. SetUp looks the order's product up
 * in the catalogue, because the product's type and kind decide how the address, the currency and
 * the payee read. Fields that the JSON lacks leave their part of the cell as it was.
 */
using System.Globalization;
using System.Text.Json.Nodes;

/// <summary>One order: what it was, where it went, when, what it cost and how far it has come.</summary>
public sealed partial class VZ_TransactionCell : Component
{
    private const string LogTag = "[VZ_TransactionCell] ";
    /// <summary>
    /// Counts from 1 like the statuses, so it stands for the last child of Status.
    /// </summary>
    private const int BeingChecked = 4;

    public required Text Title { get; init; }
    public required Text Email { get; init; }
    public required Text DateTimeText { get; init; }

    /// <summary>A mark for each status from 1: waiting, done, refused, being checked. Status 0 is being checked too.</summary>
    public required SceneObject Status { get; init; }
    public required SceneObject CoinGroup { get; init; }
    public required SceneObject CashGroup { get; init; }
    public required Text CoinAmount { get; init; }
    public required Text CashAmount { get; init; }

    /// <summary>
    /// Without a wallet it stops after the address, time and status, since the amounts and the
    /// title depend on it.
    /// </summary>
    public void SetUp(JsonObject entry)
    {
        var (log, wallet, id) = (Host.Current.Log, entry.Words("type"), entry.Whole("cash_id") ?? 0);
        var product = Find(id, wallet);
        var isToWallet = product.Type == CashProduct.REDEEM_IDA_TYPE;
        log.Info(LogTag + WithoutAddress(entry));
        log.Info($"{LogTag}id : {id} kind : {product.Kind}  type : {product.Type}");

        // For a wallet only the part before the first underscore is shown: "123_abc" becomes
        // "ID:123".
        if (entry.Words("address") is { } address)
            Email.Value = isToWallet ? "ID:" + address.Split('_')[0] : "Email:" + address;
        // The invariant culture keeps the slashes and AM/PM the same on devices of all languages:
        // 14:05 reads 02:05PM.
        if (entry.Time("created_at") is { } time)
            DateTimeText.Value = Host.Current.DeviceClock.ToLocal(time).ToString("MM/dd/yyyy hh:mmtt", CultureInfo.InvariantCulture);
        // Status 2 shows child 1, and status 0 counts as 4 and shows child 3. A status above 4
        // hides all four marks.
        if (entry.Whole("status") is { } status)
            for (var i = 0; i < Status.ChildCount; i++)
                Status.Child(i).Active = i + 1 == (status == 0 ? BeingChecked : status);
        if (wallet == null)
            return;

        (CoinGroup.Active, CashGroup.Active) = (wallet == CashWallet.Tokens, wallet == CashWallet.Money);
        // Relies on the groups having just been switched, as the active one decides which text
        // gets the price.
        if (entry.Whole("price") is { } price)
            (CashGroup.Active ? CashAmount : CoinAmount).Value = $"{price}";
        log.Info($"{LogTag}type : {wallet}");
        if (entry.Whole("worth") is { } worth)
            Title.Value = $"{(isToWallet ? "Rp" : "$")}{worth} {new TextId("UI_Redeem_Payment").Translate(Payee(product, wallet))}";
    }

    /// <summary>A row without fields when the catalogue no longer has it.</summary>
    private static CashProduct Find(long id, string? wallet)
    {
        // A wallet other than money, null included, is looked up among the token rows.
        var manager = QZ_OrvikCouponManager.Instance;
        var rows = wallet == CashWallet.Money ? manager?.CashMoneyList : manager?.CashTokenList;
        return new CashProduct(rows?.Find(row => row.Whole("id") == id) ?? []);
    }

    /// <summary>
    /// The order of the arms counts: the e-wallet type wins over the wallet, and money wins over
    /// the kinds. Kinds outside 1 to 3 fall to the last arm.
    /// </summary>
    private static string Payee(CashProduct product, string wallet) => (product.Type, product.Kind) switch
    {
        (CashProduct.REDEEM_IDA_TYPE, _) => "OVO/DANA",
        _ when wallet == CashWallet.Money => "Paypal",
        (CashProduct.REDEEM_BAXI_TYPE, 1) => "Tinder",
        (CashProduct.REDEEM_BAXI_TYPE, 2) => "Uber",
        (CashProduct.REDEEM_BAXI_TYPE, 3) => "Spotify",
        _ => "Amazon",
    };

    /// <summary>E-mail addresses and account numbers stay out of the log.</summary>
    private static string WithoutAddress(JsonObject entry)
    {
        // Works on a copy, because SetUp still reads the address from the entry after it has been
        // logged.
        var copy = entry.DeepClone().AsObject();
        copy.Remove("address");
        return copy.ToJsonString();
    }
}
