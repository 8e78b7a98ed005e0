using TamselFramework;
using Rows = System.Collections.Generic.IReadOnlyList<VZ_GameDataTurnTable>;

/// <summary>The rows of one wheel, in the sets that the draw needs.</summary>
public sealed class TurnableData
{
    private readonly List<VZ_GameDataTurnTable> TurnableList, PartTable, SortingDollar, SortingCoin;

    /// <param name="rows">In the order of their ids.</param>
    public TurnableData(int type, IEnumerable<VZ_GameDataTurnTable> rows)
    {
        turnableType = type;
        TurnableList = [.. rows];
        PartTable = TurnableList.FindAll(static row => !row.IsCash);
        SortingDollar = [.. TurnableList.Where(static row => row.IsCash).OrderBy(static row => row.Number)];
        SortingCoin = [.. TurnableList.Where(static row => row.IsCoins).OrderBy(static row => row.Number)];
        totalWeight = TurnableList.Sum(static row => row.TableWeight);
        partWeight = PartTable.Sum(static row => row.TableWeight);
    }

    public int turnableType { get; }
    public int totalWeight { get; }

    /// <summary>Of the rows without cash.</summary>
    public int partWeight { get; }

    public Rows GetRewards() => TurnableList;

    public Rows GetNODollarRewards() => PartTable;

    /// <summary>The smallest first.</summary>
    public Rows GetDollarRewards() => SortingDollar;

    /// <summary>The smallest first.</summary>
    public Rows GetCoinRewards() => SortingCoin;

    /// <returns>The weight of the rows together.</returns>
    public int GetFileterSpinData(SpinFilter filter, ref Rows rows)
    {
        switch (filter)
        {
            case SpinFilter.Normal:
                rows = TurnableList;
                return totalWeight;
            case SpinFilter.NoDollar:
                rows = PartTable;
                return partWeight;
            default:
                GameDebug.LogError($"no meaningful spin filter {filter}");
                return 0;
        }
    }
}
