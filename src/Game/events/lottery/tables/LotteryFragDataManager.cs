/// <summary>
/// Holds the fragments' names and limits, and finds a fragment by its id.
/// </summary>
public sealed class LotteryFragDataManager : SimpleSingleton<LotteryFragDataManager>
{
    public Table<GDELotteryFragData, LotteryFragData> ValueDic { get; } = new("LotteryFrag");

    public LotteryFragData? GetDataById(int id) => ValueDic.Find(id);
}
