/// <summary>
/// Finds a kind of bubble by its id, or the first row marked random, null if there is none.
/// </summary>
public sealed class LotteryBubbleDataManager : SimpleSingleton<LotteryBubbleDataManager>
{
    public Table<GDELotteryBubbleData, LotteryBubbleData> ValueDic { get; } = new("LotteryBubble");

    public LotteryBubbleData? GetDataById(int id) => ValueDic.Find(id);

    public LotteryBubbleData? GetRandomBubbleData() => ValueDic.FirstOrDefault(row => row.isRandom);
}
