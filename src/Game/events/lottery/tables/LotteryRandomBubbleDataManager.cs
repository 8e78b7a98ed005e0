public sealed class LotteryRandomBubbleDataManager : SimpleSingleton<LotteryRandomBubbleDataManager>
{
    public Table<GDELotteryRandomBubbleData, LotteryRandomBubbleData> ValueDic { get; } = new("LotteryRandomBubble");

    public LotteryRandomBubbleData? GetDataById(int id) => ValueDic.Find(id);

    /// <summary>The rows from id 1 up; a missing id leaves an empty entry.</summary>
    public List<LotteryRandomBubbleData?> GetDataList() => [.. Enumerable.Range(1, ValueDic.Count).Select(GetDataById)];
}
