namespace StandIns;

/// <summary>All that the stand-in for the cash-out remembers. The stock of a prize follows from its orders.</summary>
public sealed class CouponOrders
{
    public List<Order> Orders { get; init; } = [];

    /// <param name="Placed">In universal time.</param>
    public sealed record Order(int PrizeId, string Wallet, int Price, int Worth, string Address, DateTime Placed);
}
