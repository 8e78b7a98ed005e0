/// <summary>A row of the table "LotteryBubble".</summary>
public sealed class GDELotteryBubbleData
{
    public int id { get; init; }
    public int item_id { get; init; }
    public bool is_random { get; init; }
    public bool is_frag { get; init; }
    public int num_base { get; init; }

    /// <summary>Negative: no limit.</summary>
    public int num_limit { get; init; }
}
