/// <summary>A slot of the ring. Its id is the slot's number, from 1.</summary>
public sealed class LotterySpinData : VZ_GDEDataWrapper<GDELotterySpinData>
{
    public override int Id => mGDEData.id;
    public bool isFrag => mGDEData.is_frag;

    /// <summary>It pays the day's choice from <see cref="bigWinItems"/>, not <see cref="itemId"/>.</summary>
    public bool isBigWin => mGDEData.is_big_win;

    public int itemId => mGDEData.item_id;
    public int count => mGDEData.count;
    public IReadOnlyList<int> bigWinItems => mGDEData.big_win_items;
}
