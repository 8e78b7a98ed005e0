using System.Text.Json.Nodes;

/// <summary>A row of the cash-out catalogue. What the row lacks is 0.</summary>
public readonly record struct CashProduct(JsonObject Row)
{
    /// <summary>A Brazilian gift card, which the service redeems on screens of its own.</summary>
    public const int REDEEM_BAXI_TYPE = 5;

    /// <summary>A payout to an Indonesian e-wallet.</summary>
    public const int REDEEM_IDA_TYPE = 6;

    public int Id => (int?)Row.Whole("id") ?? 0;

    /// <summary>0 for a product on the player's list of triggered cash.</summary>
    public int Stock => VZ_UserStatusManager.Instance.GetTriggeredCash().Contains(Id) ? 0 : (int?)Row.Whole("amount") ?? 0;

    /// <summary>In coins, or in whole dollars or rupiah.</summary>
    public long Price => Row.Whole("price") ?? 0;

    /// <summary>The face value.</summary>
    public long Worth => Row.Whole("worth") ?? 0;
    public int Type => (int?)Row.Whole("type") ?? 0;

    /// <summary>Which of the Brazilian cards it is, from 1.</summary>
    public int Kind => (int?)Row.Whole("kind") ?? 0;
}
