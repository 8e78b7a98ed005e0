public static partial class VZ_GameUtility
{
    /// <summary>An amount of cash as the player sees it.</summary>
    /// <param name="fontSize">Of the currency sign.</param>
    public static string TransformDollar(int number, int fontSize = 40) => VZ_UserDollarManager.Instance.TransferDollarForUIWithSign(number, fontSize);

    /// <summary>Chooses the kind of weekly card that the player is offered, once.</summary>
    public static void UpdateWeeklyCardType()
    {
        var status = VZ_UserStatusManager.Instance;
        var type = status.GetWeeklyCardType();
        if (type == 0)
            type = status.GetABTestId() == 1 && status.GetSessionCount() < 2 ? 2 : 1;
        status.SetWeeklyCardType(type);
    }

    public static VZ_GameDataPackSale? GetPackageSale(string packageId) =>
        VZ_GamePackSaleManager.Instance.PackSaleDic.FirstOrDefault(sale => sale.PlayId == packageId);
}
