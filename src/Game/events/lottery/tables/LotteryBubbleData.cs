/// <summary>A kind of bubble: one of the five that pay fragments, or the random one.</summary>
public sealed class LotteryBubbleData : VZ_GDEDataWrapper<GDELotteryBubbleData>
{
    public override int Id => mGDEData.id;
    public int itemId => mGDEData.item_id;
    public bool isRandom => mGDEData.is_random;
    public bool isFrag => mGDEData.is_frag;

    /// <summary>The bubble pays about a tenth of this, less what bubbles have paid so far.</summary>
    public int baseNumber => mGDEData.num_base;

    /// <summary>The most that bubbles pay of its fragment in a player's life; negative for no limit.</summary>
    public int limit => mGDEData.num_limit;
}
