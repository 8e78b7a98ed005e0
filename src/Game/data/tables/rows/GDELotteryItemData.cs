/// <summary>A row of the table "LotteryItem".</summary>
public sealed class GDELotteryItemData
{
    public int id { get; init; }
    public int frag_id { get; init; }
    public int frag_count { get; init; }
    public string name { get; init; } = "";
}
