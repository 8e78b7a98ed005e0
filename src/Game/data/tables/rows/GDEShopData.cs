/// <summary>A row of the table "Shop".</summary>
public sealed class GDEShopData
{
    public int id { get; init; }
    public int type { get; init; }
    public int add_on_count { get; init; }
    public int cost_id { get; init; }
    public int cost_count { get; init; }
    public int discount { get; init; }
    public int limite { get; init; }
    public string name { get; init; } = "";
    public string Icon { get; init; } = "";
    public string bg_pic { get; init; } = "";
    public string left_tip_pic { get; init; } = "";
    public string right_tip_pic { get; init; } = "";
    /// <summary>
    /// Unlike the single cost_id and cost_count, this and item_count are lists, so one row can hold
    /// several entries. Both start empty and are set independently, so compare their counts before
    /// indexing one by the other.
    /// </summary>
    public IReadOnlyList<int> item_id { get; init; } = [];
    public IReadOnlyList<int> item_count { get; init; } = [];
}
