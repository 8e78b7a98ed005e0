/// <summary>
/// How the cash-out service reaches the player's balances. Its wallets are <see cref="CashWallet"/>; amounts are coins, or whole
/// units of what the player sees: dollars, or rupiah in Indonesia.
/// </summary>
public interface ISdkHandler
{
    string getBalance(string walletName);

    void onInitialized(bool success);

    /// <returns>False when nothing was taken.</returns>
    bool handlerPay(string order, string currency, double amount);

    /// <returns>False when nothing was given back.</returns>
    bool handlerReturn(string order, string currency, double amount);

    void onEvent(string text);
}
