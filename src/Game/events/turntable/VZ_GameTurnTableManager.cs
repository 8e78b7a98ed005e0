using TamselFramework;
using Row = VZ_GameDataTurnTable;
using ValueID = VZ_GameValueManager.ValueID;

/// <summary>
/// The table of both wheels, and the draw that decides what a spin wins: by weight, within the cash cap, and now and then forced by
/// the pity counter. It grants nothing. An operation gives no row only when the wheel has no coins to fall back on.
/// </summary>
public sealed partial class VZ_GameTurnTableManager : SimpleSingleton<VZ_GameTurnTableManager>
{
    public const string SchemaTurnTable = "Turntable";
    public const string LogTag = "TurnTable";

    private Dictionary<int, TurnableData> m_TurnableList = [];
    private IReadOnlyList<int> m_FixTurnableList = [];

    public Table<GDETurntableData, Row> TurnTableDic { get; } = new(SchemaTurnTable);

    /// <summary>Of the last draw.</summary>
    public SpinResult? _SpinResult { get; private set; }

    private static VZ_UserDollarManager Cash => VZ_UserDollarManager.Instance;

    public override void Init()
    {
        m_TurnableList = TurnTableDic.OrderBy(static row => row.Id).GroupBy(static row => row.TableType)
            .ToDictionary(static wheel => wheel.Key, static wheel => new TurnableData(wheel.Key, wheel));
        m_FixTurnableList = VZ_GameArrayManager.Instance.GetItem((int)VZ_GameArrayManager.ValueID.TurnableFixList) ?? [];
    }

    public Row? GetItemInfo(int id) => TurnTableDic.FindOrLog(id, "error turnable Sheet null , key = {0} ");

    public int GetItemCount() => TurnTableDic.Count;

    public bool IsFixWin() => _SpinResult is { _bFixWin: true };

    public TurnableData? GetTurnableData(SpinMode mode)
    {
        if (!m_TurnableList.TryGetValue((int)mode, out var wheel))
            GameDebug.LogError($"current turnable is null, type is {mode}");
        return wheel;
    }

    /// <summary>The random pick by weight alone, without cap or pity. None when nothing has weight.</summary>
    public static Row? SpinReward(int totalWeight, IReadOnlyList<Row> rows)
    {
        var left = Host.Current.Random.Range(0, totalWeight);
        foreach (var row in rows)
            if ((left -= row.TableWeight) < 0)
                return row;
        return null;
    }

    /// <summary>The whole draw of one spin.</summary>
    public Row? findReward(SpinMode mode, SpinFilter filter)
    {
        _SpinResult = null;
        if (TryGetMaxReward(mode) && FindFixReward(mode) is { } forced)
        {
            Record(forced);
            _SpinResult!.SetFixWin(true);
            GameDebug.LogError($"SpinGame MaxReward mode = {mode}, rewardId = {forced.Id}, currentLevel = {Status.GetClearedLevel()} ");
            return forced;
        }

        var row = SpinReward(GetSpinData(mode, ref filter, out var rows), rows);
        if (row != null && IsLimited(row))
            row = FindNearReward(mode, filter);
        row ??= FindLastReward(mode);
        TryResetMaxCount(mode, row);
        return Record(row);
    }

    /// <summary>For the first free spin ever: the largest cash row.</summary>
    public Row? FindFirstReward(SpinMode mode, SpinFilter filter) => FindSureCash(mode, filter, 1, "turnable dollar count min 1");

    /// <summary>For the first ad spin after the fixed ones: the second largest cash row.</summary>
    public Row? FindNextReward(SpinMode mode, SpinFilter filter) => FindSureCash(mode, filter, 2, "turnable dollar count min 2");

    /// <summary>The smallest coin row.</summary>
    public Row? FindLastReward(SpinMode mode, SpinFilter filter = SpinFilter.Normal) => CoinRows(mode) is [var smallest, ..] ? smallest : null;

    /// <summary>The best cash row that the player may still win. That is never the largest.</summary>
    public Row? FindBestReward(SpinMode mode, SpinFilter filter = SpinFilter.Normal)
    {
        var rows = CashRows(mode);
        for (var i = rows.Count - 2; i >= 0; i--)
            if (i > 0 ? !IsLimited(rows[i]) : !IsRefused(rows[i]))
                return rows[i];
        return null;
    }

    /// <summary>Whether the ad spin after that level has a fixed prize.</summary>
    public bool IsFixRewardLimited(int clearedLevel, ref Row? row)
    {
        if (clearedLevel < 1 || clearedLevel > m_FixTurnableList.Count)
            return false;
        row = Record(GetItemInfo(m_FixTurnableList[clearedLevel - 1]) is { } prize && !IsLimited(prize) ? prize : FindLastReward(SpinMode.Ads));
        return true;
    }

    /// <returns>The slot that is marked as the best, and a 0.</returns>
    public int[] GetAdBestRewardIndex(SpinMode mode) => [(IsCashWorthShowing(mode) ? CashRows(mode)[^1] : LargestCoinRow(mode))?.Position ?? 0, 0];

    /// <inheritdoc cref="GetAdBestRewardIndex"/>
    public int[] GetBestRewardIndex(SpinMode mode) => GetAdBestRewardIndex(mode);

    /// <summary>Cash that would pass today's cap.</summary>
    private static bool IsLimited(Row row) => row.IsCash && Cash.IsLimited(row.Number, DollarLimit.SpinAndLevel);

    /// <summary>Cash that would pass tomorrow's cap too, into which a spin may reach. It would not be paid.</summary>
    private static bool IsRefused(Row row) => IsLimited(row) && Cash.IsSpinLimitedNextDay(row.Number, withStandard: true);

    private IReadOnlyList<Row> CashRows(SpinMode mode) => GetTurnableData(mode)?.GetDollarRewards() ?? [];

    private IReadOnlyList<Row> CoinRows(SpinMode mode) => GetTurnableData(mode)?.GetCoinRewards() ?? [];

    private Row? LargestCoinRow(SpinMode mode) => CoinRows(mode) is [.., var largest] ? largest : null;

    /// <summary>For a rich player the cash has shrunk so far that coins are the better prize.</summary>
    private bool IsCashWorthShowing(SpinMode mode) =>
        CashRows(mode) is [.., var largest] && largest.PaidAmount >= VZ_GameValueManager.Instance.GetValue(ValueID.SpinSignLimit).Value;

    private Row? FindFixReward(SpinMode mode) => (IsCashWorthShowing(mode) ? FindBestReward(mode) : null) ?? LargestCoinRow(mode);

    private Row? FindSureCash(SpinMode mode, SpinFilter filter, int rank, string assertion)
    {
        var rows = CashRows(mode);
        GameDebug.Assert(rows.Count >= rank, assertion);
        return rows.Count >= rank && !IsRefused(rows[^rank]) ? Record(rows[^rank]) : findReward(mode, filter);
    }

    private Row? FindNearReward(SpinMode mode, SpinFilter filter)
    {
        if (FindBestReward(mode) is { } best)
            return best;
        if (filter == SpinFilter.Normal)
            return findReward(mode, SpinFilter.NoDollar);
        GameDebug.LogError($"Turnable false find reward ,current mode is {mode}, current filter is {filter}");
        return null;
    }

    /// <summary>Leaves the cash out once the cap is used up.</summary>
    private int GetSpinData(SpinMode mode, ref SpinFilter filter, out IReadOnlyList<Row> rows)
    {
        if (filter == SpinFilter.Normal && Cash.IsLimited(0, DollarLimit.SpinAndLevel))
            filter = SpinFilter.NoDollar;
        rows = [];
        return GetTurnableData(mode)?.GetFileterSpinData(filter, ref rows) ?? 0;
    }

    private Row? Record(Row? row)
    {
        _SpinResult = row == null ? null : new SpinResult(row);
        return row;
    }
}
