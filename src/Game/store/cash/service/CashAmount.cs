/// <summary>An amount that the cash-out service asks to take or to give back.</summary>
public static class CashAmount
{
    /// <summary>Above 0, and small enough to be counted. A negative payment would add money.</summary>
    public static bool IsValid(double amount) => amount is > 0 and <= int.MaxValue;

    /// <summary>Through decimal: as a double, 2.01 times 1000 lies just below 2010.</summary>
    public static long InThousandths(double amount) => (long)((decimal)amount * VZ_UserDollarManager.Dollar_Rate);
}
