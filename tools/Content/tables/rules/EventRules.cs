/*
 * Puts rules to the tables of level rush, turntable, lottery and treasures. Many rules span
 * several rows or tables: shares are worked out again from the weights, and spin types are matched
 * with slots and fragments. Rules that look at the row before rely on TableChecker going through
 * the rows in file order. Each group can run without the others.
 */
using static VZ_UserItem;

namespace Content;

/// <summary>Level rush, turntable and lottery.</summary>
internal static class EventRules
{
    private const int FreeWheel = 1;
    private const int AdWheel = 2;
    /// <summary>
    /// Row ids below this belong to the free wheel, the rest to the ad wheel.
    /// </summary>
    private const int FirstOfAdWheel = 16;
    private const int SlotsOfTheRing = 8;

    /// <summary>The one fragment that can be exchanged.</summary>
    private const int Wildcard = frag5;

    public static void Check(TableChecker check)
    {
        LevelRush(check);
        Turntable(check);
        Lottery(check);
        Treasures(check);
    }

    private static void LevelRush(TableChecker check)
    {
        check.Ids<GDELevelRushData>(row => row.id, 0);
        check.Whole<GDELevelRushData>("there is a row", rows => rows.Count > 0);
        check.Each<GDELevelRushData>("reward_num has a first entry, as it is always read", row => row.reward_num.Count > 0);
        // Row 0 has no boosters but one count of 0, so its lists differ in length on purpose. The
        // rule on equal lengths below leaves it out for that reason.
        check.Each<GDELevelRushData>("row 0 gives nothing: level_down 0, reward_num 0",
            row => row.id != 0 || row is { level_down: 0, reward_content_id: [], reward_num: [0] });
        check.Each<GDELevelRushData>("boosters and counts are lists of one length", row => row.id == 0 || row.reward_content_id.Count == row.reward_num.Count);
        // These numbers aren't item ids, so KnownItems and Rewards don't fit this table.
        check.Each<GDELevelRushData>("reward_content_id holds kinds of boosters, 0 to 5, not items",
            row => row.reward_content_id.All(kind => kind is >= 0 and <= 5));
        // Row 3, for instance, may have a level_down of 0 to 3.
        check.Each<GDELevelRushData>("level_down is no higher than the row", row => row.level_down >= 0 && row.level_down <= row.id);
    }

    private static void Turntable(TableChecker check)
    {
        check.Ids<GDETurntableData>(row => row.id, 0);
        check.KnownItems<GDETurntableData>(row => [row.reward_content_id]);
        // The id alone decides which wheel a row must belong to. Several rows may share a place,
        // which the rule on neighbouring rows below allows for.
        check.Each<GDETurntableData>("rows 0 to 15 are the free wheel with places 1 to 16, the others the ad wheel with places 1 to 8",
            row => row.id < FirstOfAdWheel
                ? row is { spin_type: FreeWheel, position: >= 1 and <= 16 }
                : row is { spin_type: AdWheel, position: >= 1 and <= 8 });
        check.Each<GDETurntableData>("cash and coins come in tens",
            row => row.reward_content_id is not (dollarId or diamondId) || (row.reward_num > 0 && row.reward_num % 10 == 0));

        // Groups come from the rows themselves, so each wheel is held to its own counts and its
        // own total weight.
        foreach (var wheel in check.Rows<GDETurntableData>().GroupBy(row => row.spin_type).ToList())
        {
            // These are lower limits: more rows of cash or coins pass too. The lambda ignores the
            // rows it is given and counts in the wheel; Whole serves to report at the table's last
            // row.
            check.Whole<GDETurntableData>($"wheel {wheel.Key} has two rows of cash and one of coins", _ =>
                wheel.Count(row => row.reward_content_id == dollarId) >= 2 && wheel.Any(row => row.reward_content_id == diamondId));
            check.Whole<GDETurntableData>($"wheel {wheel.Key} has weight on rows without cash",
                _ => wheel.Any(row => row.reward_content_id != dollarId && row.table_weight > 0));
            var total = wheel.Sum(row => row.table_weight);
            // Rows of the other wheel pass here, as their share is measured against another total.
            check.Each<GDETurntableData>("probability is the percentage that the weight gives", row =>
                row.spin_type != wheel.Key || IsShare(row.probability, row.table_weight, total));
        }

        // Add succeeds when a place is first seen; after that the row before must have the same
        // place. Places 1, 1, 2 pass, while 1, 2, 1 breaks the rule at the third row.
        var places = new HashSet<(int, int)>();
        check.Each<GDETurntableData>("rows of one place lie next to each other", (row, previous) =>
            places.Add((row.spin_type, row.position)) || (previous?.spin_type, previous?.position) == (row.spin_type, row.position));
        // Compares only neighbours that are both on the ad wheel, so its first row is free. Orders
        // 0, 0, 1, 2 pass; 1, 0 doesn't.
        check.Each<GDETurntableData>("the ad wheel lists cash, then coins, then the rest", (row, previous) =>
            row.spin_type != AdWheel || previous?.spin_type != AdWheel || Order(row) >= Order(previous));
    }

    /// <summary>
    /// The tolerance allows for rounding in the table: weight 1 of 3 gives 33.333, so 33.33 passes
    /// and 33.3 doesn't. The 100f keeps the division from being one of whole numbers. A total of 0
    /// gives no finite share and fails.
    /// </summary>
    private static bool IsShare(float percent, int weight, int total) => MathF.Abs(percent - 100f * weight / total) < 0.01f;

    private static int Order(GDETurntableData row) => row.reward_content_id switch { dollarId => 0, diamondId => 1, _ => 2 };

    private static void Lottery(TableChecker check)
    {
        // Shared by the random bubbles and the ring, so both accept the same prizes.
        static bool IsPrize(bool isFragment, int item) => isFragment ? item == Wildcard : TableChecker.IsBooster(item);
        const string PrizeRule = "a fragment is 2005, any other prize a booster";

        check.Ids<GDELotteryFragData>(row => row.id, frag1, frag5);

        check.Ids<GDELotteryBubbleData>(row => row.id, 1, 6);
        check.Each<GDELotteryBubbleData>("bubbles 1 to 5 give fragments 2005, bubble 6 is the random one", row => row.id == 6
            ? row is { is_random: true, is_frag: false }
            : row is { is_random: false, is_frag: true, item_id: Wildcard });

        check.Ids<GDELotteryRandomBubbleData>(row => row.id, 1);
        check.Each<GDELotteryRandomBubbleData>(PrizeRule, row => IsPrize(row.is_frag, row.item_id));
        check.Whole<GDELotteryRandomBubbleData>("the last row is a booster with weight, as the draw falls back to it",
            rows => rows is [.., { is_frag: false, weight: > 0 }]);

        check.Whole<GDELotteryItemData>("there is one prize, for at least one fragment 2005", rows => rows is [{ frag_id: Wildcard, frag_count: >= 1 }]);

        check.Ids<GDELotterySpinData>(row => row.id, 1, SlotsOfTheRing);
        // The pattern asks for exactly one entry in big_win_items. The next rule skips the big
        // win, whose prize stands in that list instead of item_id.
        check.Each<GDELotterySpinData>("slot 1 is the big win with 2005, and no other slot is", row => row.id == 1
            ? row is { is_frag: true, is_big_win: true, big_win_items: [Wildcard] }
            : !row.is_big_win);
        check.Each<GDELotterySpinData>(PrizeRule, row => row.is_big_win || IsPrize(row.is_frag, row.item_id));
        check.Whole<GDELotterySpinData>("the last slot is a booster", rows => rows is [.., { is_frag: false }]);

        check.Unique<GDELotterySpinTypeData, int>("ids are unique", row => row.id);
        check.Whole<GDELotterySpinTypeData>("the last row has spin_times -1", rows => rows is [.., { spin_times: -1 }]);

        // Both the weights and the limits must cover these types, so a new spin type needs rows in
        // both tables.
        var types = check.Rows<GDELotterySpinTypeData>().Select(row => row.spin_type).Distinct().ToList();
        check.Unique<GDELotterySpinWeightData, int>("ids are unique", row => row.id);
        // With two spin types and eight slots, 16 pairs must be there. Further rows don't break
        // the rule.
        check.Whole<GDELotterySpinWeightData>("every spin type has every slot", rows =>
            Pairs(types, check.Rows<GDELotterySpinData>().Select(row => row.id)).IsSubsetOf(rows.Select(row => (row.spin_type, row.spin_id))));
        var weights = check.Rows<GDELotterySpinWeightData>().ToLookup(row => row.spin_type);
        // One probability has to fit two columns of weights, so both must have the same
        // proportions within each spin type. Weights 1 and 3 beside 10 and 30 work, as both give
        // 25 and 75.
        check.Each<GDELotterySpinWeightData>("probability is the percentage that both weights give", row =>
            IsShare(row.probability, row.table_weight, weights[row.spin_type].Sum(slot => slot.table_weight))
            && IsShare(row.probability, row.table_weight2, weights[row.spin_type].Sum(slot => slot.table_weight2)));
        check.Unique<GDELotterySpinLimitData, int>("ids are unique", row => row.id);
        check.Whole<GDELotterySpinLimitData>("every spin type has every fragment", rows =>
            Pairs(types, check.Rows<GDELotteryFragData>().Select(row => row.id)).IsSubsetOf(rows.Select(row => (row.spin_type, row.item_id))));

        check.Ids<GDELotteryRewardData>(row => row.id, 1);
        check.Rewards<GDELotteryRewardData>(row => row.reward_id, row => row.reward_num);
    }

    /// <summary>
    /// Pairs each type with each of the others; being a set, it can be compared without regard to
    /// row order.
    /// </summary>
    private static HashSet<(int, int)> Pairs(IEnumerable<int> types, IEnumerable<int> others) =>
        [.. types.SelectMany(_ => others, (type, other) => (type, other))];

    private static void Treasures(TableChecker check)
    {
        check.Unique<GDETreasuresData, int>("ids are unique", row => row.id);
        check.Rewards<GDETreasuresData>(row => row.reward_content_id, row => row.reward_num);
        check.Each<GDETreasuresData>("weights are above 0", row => row is { reward_type_point: > 0, reward_point: > 0 });
        // All ten pairs must occur and no eleventh may. Rows that repeat a pair are fine, because
        // the set drops the repeats.
        check.Whole<GDETreasuresData>("Paid and Free each have reward types 1 to 5, and nothing else", rows =>
            rows.Select(row => (row.lottery_type, row.reward_type)).ToHashSet()
                .SetEquals(from type in new[] { "Paid", "Free" } from reward in Enumerable.Range(1, 5) select (type, reward)));
    }
}
