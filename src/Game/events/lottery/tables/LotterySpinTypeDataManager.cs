public sealed class LotterySpinTypeDataManager : SimpleSingleton<LotterySpinTypeDataManager>
{
    private const int FirstType = 1;

    public Table<GDELotterySpinTypeData, LotterySpinTypeData> ValueDic { get; } = new("LotterySpinType");

    public LotterySpinTypeData? GetDataById(int id) => ValueDic.Find(id);

    /// <summary>Of the types that still serve after so many series, the one that ends first.</summary>
    public int GetSpinType(int times)
    {
        var (type, best) = (FirstType, int.MaxValue);
        foreach (var row in ValueDic)
        {
            var last = row.spinTimes < 0 ? int.MaxValue - 1 : row.spinTimes;
            if (last >= times && last < best)
                (type, best) = (row.spinType, last);
        }
        return type;
    }
}
