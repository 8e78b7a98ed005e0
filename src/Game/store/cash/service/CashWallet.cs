/// <summary>The service's names for the two balances. They also name the two arrays of its catalogue and of its history.</summary>
public static class CashWallet
{
    /// <summary>Cash.</summary>
    public const string Money = "money";

    /// <summary>Coins.</summary>
    public const string Tokens = "tokens";
}
