/// <summary>One of the prizes in the random bubble.</summary>
public sealed class LotteryRandomBubbleData : VZ_GDEDataWrapper<GDELotteryRandomBubbleData>
{
    public override int Id => mGDEData.id;
    public bool isFrag => mGDEData.is_frag;
    public int itemId => mGDEData.item_id;
    public int count => mGDEData.count;
    public int weight => mGDEData.weight;

    /// <summary>The most that bubbles pay of its fragment in a player's life; negative for no limit.</summary>
    public int limit => mGDEData.limit;
}
