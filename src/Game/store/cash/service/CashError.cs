/// <summary>The codes that the error texts of the cash-out service contain.</summary>
public static class CashError
{
    public const string CannotPay = "1102", SoldOut = "1105", WrongCode = "1107", TooOften = "1109";
}
