/// <summary>
/// Finds a booth prize by id, or copies all rows into a new list on each call.
/// </summary>
public sealed class LotteryItemDataManager : SimpleSingleton<LotteryItemDataManager>
{
    public Table<GDELotteryItemData, LotteryItemData> ValueDic { get; } = new("LotteryItem");

    public LotteryItemData? GetDataById(int id) => ValueDic.Find(id);

    public List<LotteryItemData> GetDataList() => [.. ValueDic];
}
