/// <summary>How a purchase ended in the store.</summary>
public abstract record StoreAnswer
{
    private StoreAnswer() { }

    public sealed record Cancelled : StoreAnswer;

    public sealed record Failed : StoreAnswer;

    /// <param name="Tokens">The store's data, under the keys of <see cref="ReceiptTokens"/>.</param>
    public sealed record Receipt(string Id, Dictionary<string, string> Tokens) : StoreAnswer;
}
