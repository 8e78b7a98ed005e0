/// <summary>
/// Holds the slots' weights and odds; GetData returns the first row matching both spin type and
/// slot, or null without one.
/// </summary>
public sealed class LotterySpinWeightDataManager : SimpleSingleton<LotterySpinWeightDataManager>
{
    public Table<GDELotterySpinWeightData, LotterySpinWeightData> ValueDic { get; } = new("LotterySpinWeight");

    public LotterySpinWeightData? GetDataById(int id) => ValueDic.Find(id);

    public LotterySpinWeightData? GetData(int spinType, int spinId) => ValueDic.FirstOrDefault(row => row.spinType == spinType && row.spinId == spinId);
}
