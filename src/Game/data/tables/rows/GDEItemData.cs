/// <summary>A row of the table "Item".</summary>
public sealed class GDEItemData
{
    public int id { get; init; }
    public int hidden { get; init; }
    public int type { get; init; }
    public int rarity { get; init; }
    public int value { get; init; }
    /// <summary>
    /// Set on its own, not worked out from value or buy_value, so a change to one of the three
    /// leaves the others alone.
    /// </summary>
    public int sell_value { get; init; }
    public int buy_value { get; init; }
    public string icon { get; init; } = "";

    /// <summary>Text id.</summary>
    public string desc1 { get; init; } = "";
}
