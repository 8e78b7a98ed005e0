/// <summary>The keys of the data that the store hands out with a receipt.</summary>
public static class ReceiptTokens
{
    public const string Signature = "signature";
    public const string OriginalJson = "originalJson";
    public const string Token = "token";
    public const string TransactionId = "transactionId";
    public const string FullReceipt = "fullReceipt";
}
