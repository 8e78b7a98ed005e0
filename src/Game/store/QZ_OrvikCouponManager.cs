/// <summary>The bridge to the cash-out service.</summary>
public static class QZ_OrvikCouponManager
{
    /// <summary>Called after every change of an item count; the service has no use for it.</summary>
    public static void RefreshCoinAndSh() { }
}
