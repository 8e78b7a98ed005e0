/*
 * Reports each change of currency, items or energy with its delta, the resulting count and a flag
 * for the direction. ItemChange and EnergyChange hold back zero counts until IsLoginInit is set,
 * as GuestLogin does, while CurrencyChange reports in every case and sends two events.
 */
using static Quarvel.Air.Analytics.EField;
using static Quarvel.Air.Analytics.QZ_AnalyticsData;

namespace Quarvel.Air.Analytics;

/// <summary>Currencies, items and lives that come and go.</summary>
public static partial class QZ_AnalyticsUtility
{
    /// <param name="money">The new balance.</param>
    public static void CurrencyChange(string? triggerEvent, ECoinType coinType, int moneyDelta, int money, bool isReduce)
    {
        var trigger = Or(triggerEvent, "Unknown");
        Track(
            EEvent.CurrencyChange, (str0, PlayerId), (int01, LevelMode), (int02, Level), (str1, trigger), (int4, (int)coinType), (int6, moneyDelta),
            (int7, money), (int8, Bit(isReduce)), (int9, Bit(IsInLevel)), (int11, AccumulateLogin), (dt00, Now));
        // The same change again as a virtual currency event. The event itself tells the direction,
        // so there is no flag.
        Track(
            isReduce ? EEvent.GFBSpendVirtualCurrency : EEvent.GFBEarnVirtualCurrency,
            (GFBItemName, trigger), (GFBVirtualCurrencyName, coinType.ToString()), (GFBValue, moneyDelta), (dt00, Now));
    }

    /// <summary>The empty entries that a start makes before the login are not reported.</summary>
    /// <param name="itemCount">The new count.</param>
    public static void ItemChange(string? triggerEvent, int itemID, int itemDelta, int itemCount, bool isReduce)
    {
        // Both conditions must hold: a count that falls to zero after the login is reported, and
        // so is a non-zero count before it.
        if (itemCount == 0 && !IsLoginInit)
            return;
        Track(
            EEvent.ItemChange, (str0, PlayerId), (int01, LevelMode), (int02, Level), (str1, triggerEvent ?? ""), (int5, itemID), (int6, itemDelta),
            (int7, itemCount), (int8, Bit(isReduce)), (dt00, Now));
    }

    public static void EnergyChange(string? triggerEvent, int lifeDelta, bool isReduce)
    {
        // The count is read from LifeCount at the time of the call, not passed in as for items.
        if (LifeCount == 0 && !IsLoginInit)
            return;
        Track(
            EEvent.EnergyChange, (str0, PlayerId), (int01, LevelMode), (int02, Level), (str1, triggerEvent ?? ""), (int6, lifeDelta),
            (int7, LifeCount), (int8, Bit(isReduce)), (dt00, Now));
    }
}
