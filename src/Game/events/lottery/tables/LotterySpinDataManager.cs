/// <summary>
/// Finds a slot of the ring by its number, or the first row marked as the big win.
/// </summary>
public sealed class LotterySpinDataManager : SimpleSingleton<LotterySpinDataManager>
{
    public Table<GDELotterySpinData, LotterySpinData> ValueDic { get; } = new("LotterySpin");

    public LotterySpinData? GetDataById(int id) => ValueDic.Find(id);

    public LotterySpinData? GetBigWinData() => ValueDic.FirstOrDefault(row => row.isBigWin);
}
