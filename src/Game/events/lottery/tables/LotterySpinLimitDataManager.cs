/// <summary>
/// Holds the caps on what spins pay; GetData returns the first row matching both spin type and
/// item, or null without one.
/// </summary>
public sealed class LotterySpinLimitDataManager : SimpleSingleton<LotterySpinLimitDataManager>
{
    public Table<GDELotterySpinLimitData, LotterySpinLimitData> ValueDic { get; } = new("LotterySpinLimit");

    public LotterySpinLimitData? GetDataById(int id) => ValueDic.Find(id);

    public LotterySpinLimitData? GetData(int spinType, int itemId) => ValueDic.FirstOrDefault(row => row.spinType == spinType && row.itemId == itemId);
}
