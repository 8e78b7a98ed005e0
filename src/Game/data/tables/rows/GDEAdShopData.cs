/// <summary>A row of the table "AdShop".</summary>
public sealed class GDEAdShopData
{
    public int id { get; init; }
    public IReadOnlyList<int> reward_content_id { get; init; } = [];
    public IReadOnlyList<int> reward_num { get; init; } = [];
}
