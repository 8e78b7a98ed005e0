/// <summary>What must hold before a prize's first step opens. A check that fails tells the player why.</summary>
public static class RedeemChecks
{
    public static bool IsInStock(int stock)
    {
        if (stock <= 0)
            VZ_UIVerifyFailView.Open().SetUp(Notice.ErrorCode2);
        return stock > 0;
    }

    public static bool HasCoins(long price)
    {
        var coins = VZ_UserItemManager.Instance.GetCount(VZ_UserItem.diamondId);
        if (coins < price)
            VZ_UIVerifyFailView.Open().SetCode(CashError.CannotPay, price, coins, VZ_UserItem.diamondId, false);
        return coins >= price;
    }

    /// <param name="price">In whole dollars or rupiah.</param>
    public static bool HasCash(long price, bool inRupiah)
    {
        var held = (long)VZ_UserItemManager.Instance.GetCount(VZ_UserItem.dollarId) * (inRupiah ? VZ_UserDollarManager.Instance.IDARate : 1);
        var isCovered = held >= (decimal)price * VZ_UserDollarManager.Dollar_Rate;
        if (!isCovered)
            VZ_UIVerifyFailView.Open().SetCode(CashError.CannotPay, price, held, VZ_UserItem.dollarId, inRupiah);
        return isCovered;
    }
}
