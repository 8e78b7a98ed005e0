/// <summary>A row of the table "LotterySpin".</summary>
public sealed class GDELotterySpinData
{
    public int id { get; init; }
    public bool is_frag { get; init; }
    public bool is_big_win { get; init; }
    public int item_id { get; init; }
    public int count { get; init; }
    /// <summary>
    /// Stays empty unless the row sets it, whatever is_big_win says: the type does not link the
    /// two.
    /// </summary>
    public IReadOnlyList<int> big_win_items { get; init; } = [];
}
