namespace StandIns;

/// <summary>What the stand-in for the cash-out offers. An id means one prize, whatever the list and the region.</summary>
public static class CouponCatalogue
{
    private const int Usual = 1, Card = CashProduct.REDEEM_BAXI_TYPE, Wallet = CashProduct.REDEEM_IDA_TYPE;

    // The cheapest cash prize comes last, because the cash popup offers the last. The dearest is sold out.
    private static readonly Prize[] dollars = [Cash(1, Usual, 20) with { Stock = 0 }, Cash(2, Usual, 10), Cash(3, Usual, 5), Cash(4, Usual, 1)];
    private static readonly Prize[] rupiah =
        [Cash(11, Wallet, 300000) with { Stock = 0 }, Cash(12, Wallet, 150000), Cash(13, Wallet, 75000), Cash(14, Wallet, 15000)];

    private static readonly Prize[] giftCards = [Coins(21, Usual, 1, 5000), Coins(22, Usual, 5, 20000), Coins(23, Usual, 25, 100000)];
    private static readonly Prize[] wallets = [Coins(31, Wallet, 15000, 5000), Coins(32, Wallet, 75000, 20000)];
    private static readonly Prize[] brazilianCards = [.. Enumerable.Range(1, 3).Select(static kind => Coins(40 + kind, Card, 10, 8000) with { Kind = kind })];

    /// <summary>Rupiah go by the region that the game shows its cash in, since prices are paid in that unit.</summary>
    public static IEnumerable<Prize> OfThisPlayer =>
        VZ_UserDollarManager.Instance.IsInIDA ? rupiah.Concat(wallets)
        : Host.Current.Device.Country.Equals("BR", StringComparison.OrdinalIgnoreCase) ? dollars.Concat(brazilianCards)
        : dollars.Concat(giftCards);

    private static Prize Cash(int id, int type, int price) => new(id, CashWallet.Money, type, price, price);

    private static Prize Coins(int id, int type, int worth, int price) => new(id, CashWallet.Tokens, type, worth, price);

    /// <param name="Stock">Before the first order.</param>
    public sealed record Prize(int Id, string Wallet, int Type, int Worth, int Price, int Kind = 0, int Stock = 20);
}
