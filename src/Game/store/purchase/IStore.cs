/// <summary>The store that sells the game's products.</summary>
public interface IStore
{
    /// <summary>Whether the store stands in front of the player and waits for a choice. That time counts against no limit.</summary>
    bool IsAsking { get; }

    /// <param name="price">In dollars.</param>
    /// <param name="done">Called once, in a later frame.</param>
    void Buy(string productId, string title, decimal price, Action<StoreAnswer> done);
}
