/// <summary>A row of the table "LotteryRandomBubble".</summary>
public sealed class GDELotteryRandomBubbleData
{
    public int id { get; init; }
    public bool is_frag { get; init; }
    public int item_id { get; init; }
    public int count { get; init; }
    public int weight { get; init; }

    /// <summary>Negative: no limit.</summary>
    public int limit { get; init; }
}
