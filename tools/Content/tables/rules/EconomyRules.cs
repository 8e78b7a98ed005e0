/*
 * Puts rules to the tables of cash limits, level rewards and shops. Check runs three independent
 * groups, each of which hands its rules to the TableChecker, and that reports the rows that break
 * them. Item ids come from VZ_UserItem, and the two helpers at the end hold the rule that cash
 * comes in tens.
 */
using static VZ_UserItem;

namespace Content;

/// <summary>Cash, prizes, gifts and shops. Cash counts in thousandths and is granted in tens.</summary>
internal static class EconomyRules
{
    /// <summary>Item slots of the extra-moves offer.</summary>
    private const int OfferSlots = 3;

    public static void Check(TableChecker check)
    {
        CashLimits(check);
        LevelRewards(check);
        Shops(check);
    }

    private static void CashLimits(TableChecker check)
    {
        check.Ids<GDEDollarMaxData>(row => row.id, 0);
        // Needed besides Ids, which accepts an empty table when no last id is given.
        check.Whole<GDEDollarMaxData>("there is a row", rows => rows.Count > 0);
        // The first row is compared with 0, so its cap must be above 0. Caps of 500, 800, 800
        // break the rule at the third row.
        check.Each<GDEDollarMaxData>("the cap rises with each day", (row, previous) => row.dollar_day_max > (previous?.dollar_day_max ?? 0));

        check.Ids<GDEStandardData>(row => row.id, 0);
        // Together with the next rule this leaves no gap or overlap from -1 up to the largest int:
        // for example -1 to 100, then 100 to int.MaxValue. An empty table passes here but fails
        // the next rule.
        check.Each<GDEStandardData>("the first range begins at -1, each further one where the last ended", (row, previous) =>
            row.dollar_min == (previous?.dollar_max ?? -1) && row.dollar_max > row.dollar_min);
        check.Whole<GDEStandardData>($"the last range ends at {int.MaxValue}", rows => rows is [.., { dollar_max: int.MaxValue }]);
        check.Each<GDEStandardData>("standard is at least 0.1, or no cash falls in levels", row => row.standard >= 0.1f);
    }

    private static void LevelRewards(TableChecker check)
    {
        check.Ids<GDELevelPrizeData>(row => row.id, 0);
        check.Whole<GDELevelPrizeData>("there is a row", rows => rows.Count > 0);
        check.Each<GDELevelPrizeData>("default_reward is above 0", row => row.default_reward > 0);
        // A row with both dollar columns 0 has no cash and passes whatever its reward_max.
        // Otherwise reward_max 50 with dollar_min 20 needs dollar_max 21.
        check.Each<GDELevelPrizeData>("a cash row has reward_max and dollar_min in tens above 0, and dollar_max one above dollar_min", row =>
            row is { dollar_min: 0, dollar_max: 0 } || (IsTens(row.reward_max) && IsTens(row.dollar_min) && row.dollar_max == row.dollar_min + 1));

        // The table must have as many rows as the number behind OpenLevelType.end, so a new value
        // before end needs a new row.
        check.Ids<GDEOpenLevelData>(row => row.id, 0, (int)OpenLevelType.end - 1);
        check.Unique<GDEOpenLevelData, int>("each opens at a level of its own", row => row.openLevel);
        check.Each<GDEOpenLevelData>("param1 begins with the number of items that the tutorial tops up to", row => row.param1 is [> 0, ..]);

        check.Ids<GDEPlusStepData>(row => row.id, 0);
        check.Whole<GDEPlusStepData>("there are at least two rows", rows => rows.Count >= 2);
        // Rewards can't be used here: it asks for a row in tables/Item.csv, and the plane has none
        // because ItemCatalogue adds it.
        check.Each<GDEPlusStepData>("items and counts are lists of one length", row => row.reward_content_id.Count == row.reward_num.Count);
        check.Each<GDEPlusStepData>($"the items are 501, 502, 503 and {ItemCatalogue.Plane}",
            row => row.reward_content_id.All(item => item is preItem1 or preItem2 or preItem3 or ItemCatalogue.Plane));
        check.Each<GDEPlusStepData>($"the offer shows at most {OfferSlots} items", row => row.reward_content_id.Count <= OfferSlots);

        check.Ids<GDEBonusData>(row => row.id, 0, 13);
        check.Rewards<GDEBonusData>(row => row.reward_content_id, row => row.reward_num);
        check.Each<GDEBonusData>("the first item has a picture: coins, cash or a booster", row =>
            row.reward_content_id is [var first, ..] && (first is diamondId or dollarId || TableChecker.IsBooster(first)));
        check.Each<GDEBonusData>("cash comes in tens", row => CashIsTens(row.reward_content_id, row.reward_num));

        check.Unique<GDELevelGiftData, int>("ids are unique", row => row.id);
        check.Unique<GDELevelGiftData, int>("each gift has a level of its own", row => row.level);
        check.Rewards<GDELevelGiftData>(row => row.reward_content_id, row => row.reward_num);
        // The lower bound matters, since Rewards is content with two empty lists.
        check.Each<GDELevelGiftData>("a gift holds one to six items: coins, lives, cash, boosters, unlimited lives", row =>
            row.reward_content_id.Count is >= 1 and <= 6
            && row.reward_content_id.All(item => item is diamondId or staminaId or dollarId or infiniteId || TableChecker.IsBooster(item)));
        check.Each<GDELevelGiftData>("cash comes in tens", row => CashIsTens(row.reward_content_id, row.reward_num));
    }

    private static void Shops(TableChecker check)
    {
        check.Ids<GDEAdShopData>(row => row.id, 0, 4);
        check.Rewards<GDEAdShopData>(row => row.reward_content_id, row => row.reward_num);
        // Unlike a level gift, an ad may not give cash.
        check.Each<GDEAdShopData>("an ad gives one to four items: coins, lives, boosters, unlimited lives", row =>
            row.reward_content_id.Count is >= 1 and <= 4
            && row.reward_content_id.All(item => item is diamondId or staminaId or infiniteId || TableChecker.IsBooster(item)));

        // The number of rows follows the constant, so changing one means changing the other.
        check.Ids<GDEDiamondData>(row => row.id, 0, VZ_GameDiamondManager.DiamondProductCount - 1);

        check.Ids<GDEShopInfoData>(row => row.id, 1);
        check.Each<GDEShopInfoData>("Reward has eight counts", row => row.Reward.Count == 8);

        check.Whole<GDELevelDropData>($"there is one row, {VZ_GameLevelDropManager.defaultDay}", rows => rows is [{ id: VZ_GameLevelDropManager.defaultDay }]);

        // From here on ids only have to differ; they may have gaps and come in any order.
        check.Unique<GDEShopData, int>("ids are unique", row => row.id);
        check.Rewards<GDEShopData>(row => row.item_id, row => row.item_count);
        check.Unique<GDEMapRewardData, int>("ids are unique", row => row.id);
        check.Rewards<GDEMapRewardData>(row => row.content, row => row.count);
        check.Unique<GDEGiftpackData, int>("ids are unique", row => row.id);
        check.Unique<GDEdeblockingData, int>("worlds are unique", row => row.world_id);
    }

    /// <summary>
    /// 10 and 250 pass; 0, 15 and -10 don't.
    /// </summary>
    private static bool IsTens(int amount) => amount > 0 && amount % 10 == 0;

    /// <summary>
    /// Zip stops at the shorter list, so lists of unequal length don't throw here; Rewards reports
    /// them. Items other than cash pass with any amount.
    /// </summary>
    private static bool CashIsTens(IReadOnlyList<int> items, IReadOnlyList<int> counts) =>
        items.Zip(counts).All(reward => reward.First != dollarId || IsTens(reward.Second));
}
