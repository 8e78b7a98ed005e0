/*
 * Chooses the multiplier for cash rewards by comparing the player's cash with the ranges of the
 * Standard table, in the order of their ids from 0. The first range that fits decides.
 */
using TamselFramework;

public sealed class VZ_GameStandardManager : SimpleSingleton<VZ_GameStandardManager>
{
    public const string SchemaItem = "Standard";

    public Table<GDEStandardData, VZ_GameDataStandard> ItemDir { get; } = new(SchemaItem);

    public int giftCount => ItemDir.Count;

    public VZ_GameDataStandard? GetItemInfo(int i) => ItemDir.FindOrLog(i, "error Standard Sheet null , key = {0} ");

    public int GetItemCount() => ItemDir.Count;

    /// <summary>The multiplier for the cash that the player holds, or 0 when no range covers it.</summary>
    public float GetStandardNumber()
    {
        var cash = VZ_UserItemManager.Instance.GetCount(VZ_UserItem.dollarId);
        // A shared border belongs to the lower range: with 0 to 100 and 100 to 200, cash of 100
        // takes the first.
        for (var i = 0; i < ItemDir.Count; i++)
            if (GetItemInfo(i)?.ItemInfo is { } range && range.minDollar < cash && cash <= range.maxDollar)
                return range.standard;
        // Reached when no range fits, whether the cash lies above, below or between them.
        GameDebug.LogWarning($"Current Dollar is Max {cash}");
        return 0;
    }
}
