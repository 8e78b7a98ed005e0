/*
 * Tests the draws, caps and daily limits of the lottery's ring and bubbles, and the exchange of
 * fragments for prizes. Each case gets a fresh player on the tables below. The tests script the
 * random source, either with whole numbers that serve as an index or with parts from 0 to 1 that
 * are laid over weights or chances, and then call the static rule classes. Counters in Status hold
 * what was paid out and Items what is held, and either can cap a fragment.
 */
using Tests.Data.Records;
using static VZ_UserStatus;

namespace Tests.Events;

/// <summary>The lottery's rules without a view, on small tables that have the caps which the shipped ones lack.</summary>
public sealed class LotteryDrawTests : IDisposable
{
    // Slots: the big win, 4 of fragment 2001, a hammer. A first draw takes them at 0.1, 0.3 and 0.7; later draws at 0.1, 0.7 and 0.9.
    private const string Tables = """
        {
          "value": [{"id": 0}, {"id": 136, "value": 3}, {"id": 137, "value": 1}],
          "Item": [{"id": 0}, {"id": 401}, {"id": 2001}, {"id": 2002}, {"id": 2003}, {"id": 2005}],
          "LotteryFrag": [{"id": 2001, "limit": 6}, {"id": 2002, "limit": -1}, {"id": 2003, "limit": -1}, {"id": 2005, "limit": -1}],
          "LotteryItem": [{"id": 1, "frag_id": 2005, "frag_count": 10}, {"id": 2, "frag_id": 2002, "frag_count": 3}],
          "LotterySpin": [
            {"id": 1, "is_frag": true, "is_big_win": true, "count": 30, "big_win_items": [2002, 2003]},
            {"id": 2, "is_frag": true, "item_id": 2001, "count": 4}, {"id": 3, "item_id": 401, "count": 1}
          ],
          "LotterySpinType": [
            {"id": 1, "spin_type": 1, "spin_times": 5}, {"id": 2, "spin_type": 3, "spin_times": -1},
            {"id": 3, "spin_type": 2, "spin_times": 20}, {"id": 4, "spin_type": 4, "spin_times": 20}
          ],
          "LotterySpinWeight": [
            {"id": 1, "spin_type": 1, "spin_id": 1, "table_weight": 20, "table_weight2": 60, "lucky_time": 100},
            {"id": 2, "spin_type": 1, "spin_id": 2, "table_weight": 30, "table_weight2": 20, "lucky_time": 50},
            {"id": 3, "spin_type": 1, "spin_id": 3, "table_weight": 50, "table_weight2": 20, "lucky_time": 100}
          ],
          "LotterySpinLimit": [
            {"id": 1, "spin_type": 1, "item_id": 2001, "num_limit": 20}, {"id": 2, "spin_type": 1, "item_id": 2002, "num_limit": 30},
            {"id": 3, "spin_type": 1, "item_id": 2003, "num_limit": -1}
          ],
          "LotteryBubble": [
            {"id": 1, "item_id": 2005, "is_frag": true, "num_base": 100, "num_limit": 50}, {"id": 2, "item_id": 2001, "is_frag": true, "num_limit": -1},
            {"id": 3, "item_id": 2002, "is_frag": true, "num_limit": -1}, {"id": 4, "item_id": 2002, "is_frag": true, "num_limit": -1},
            {"id": 5, "item_id": 2002, "is_frag": true, "num_limit": -1}, {"id": 6, "is_random": true}
          ],
          "LotteryRandomBubble": [
            {"id": 1, "is_frag": true, "item_id": 2005, "count": 3, "weight": 90, "limit": 50}, {"id": 2, "item_id": 401, "count": 1, "weight": 10}
          ]
        }
        """;

    private readonly Player player = new(Tables);

    private static RandomSource Random => Host.Current.Random;

    /// <summary>
    /// The bubble ids at positions 1 to 5, with -1 where none is left.
    /// </summary>
    private static int[] Board => [.. Enumerable.Range(1, 5).Select(position => LotteryBubbles.At(position)?.Id ?? -1)];

    public void Dispose() => player.Dispose();

    /// <summary>
    /// The weights 10, 0 and 30 add up to 40. A part of 0.24 reaches 9.6 and stays in the first,
    /// while 0.25 reaches 10, passes it and skips the zero. At 1 the walk runs past the end and the
    /// last entry is taken, even with weight 0.
    /// </summary>
    [Theory]
    [InlineData(new[] { 10, 0, 30 }, 0.24f, 0)]
    [InlineData(new[] { 10, 0, 30 }, 0.25f, 2)]
    [InlineData(new[] { 10, 30, 0 }, 1f, 2)]
    [InlineData(new[] { 0, 0, 0 }, 0f, 2)]
    public void A_pick_walks_the_weights_and_falls_back_to_the_last(int[] weights, float part, int picked)
    {
        Random.ScriptParts(part);
        Assert.Equal(picked, LotteryRandom.Pick(weights, out _));
    }

    /// <summary>
    /// Times are inclusive: 5 is still type 1, and 6 to 20 is type 2, which stands before type 4
    /// with the same end. The -1 has no end, so type 3 takes over from 21.
    /// </summary>
    [Fact]
    public void The_spin_type_is_the_first_of_those_that_end_soonest() =>
        Assert.Equal([1, 1, 2, 2, 3], new[] { 0, 5, 6, 20, 21 }.Select(LotterySpinTypeDataManager.Instance.GetSpinType));

    /// <summary>
    /// Parts alternate between a slot and the luck to go on. Slot 1 has a chance of 50, so 0.5 goes
    /// on and 0.51 stops. The third draw ends the series even at luck 0, and the big win ends it
    /// without asking. In the last case 0.3 means the big win, because later draws use
    /// table_weight2.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0.3f, 0.51f }, new[] { 1 })]
    [InlineData(new[] { 0.3f, 0.5f, 0.7f, 0.9f }, new[] { 1, 1 })]
    [InlineData(new[] { 0.7f, 1f, 0.9f, 1f, 0.9f, 0f }, new[] { 2, 2, 2 })]
    [InlineData(new[] { 0.1f }, new[] { 0 })]
    [InlineData(new[] { 0.7f, 0f, 0.3f }, new[] { 2, 0 })]
    public void A_series_goes_on_by_luck_until_its_third_draw_or_the_big_win(float[] parts, int[] targets)
    {
        // The big win is settled before the parts are scripted, so that its own random choice
        // cannot use one up.
        LotteryRing.ChooseBigWin(renew: false);
        Random.ScriptParts(parts);
        Assert.Equal(targets, LotteryRing.DrawSeries());
    }

    [Fact]
    public void A_series_pays_each_item_once_and_counts_fragments_beyond_what_can_be_held()
    {
        // Slot 1 comes twice, so its 4 fragments add up to 8. Only 6 can be held, but the counter
        // for the cap takes all 8, and the whole series counts as one spin.
        var rewards = LotteryRing.Pay([1, 2, 1]);

        Assert.Equal([new(2001, 8), new(401, 1)], rewards.ToList());
        Assert.Equal((6, 1), (Items.GetCount(2001), Items.GetCount(401)));
        Assert.Equal((8, 1), (Status.GetStatus(StatusType.LotterySpinFrag1), Status.GetStatus(StatusType.LotterySpinTimes)));
    }

    /// <summary>
    /// Either cap shuts the slot: 20 paid out by the ring or 6 held. At 19 it is still open,
    /// although a win of 4 would go past 20.
    /// </summary>
    [Theory]
    [InlineData(19, 5, true)]
    [InlineData(20, 0, false)]
    [InlineData(0, 6, false)]
    public void A_capped_slot_is_never_drawn(int paid, int held, bool isDrawn)
    {
        LotteryRing.ChooseBigWin(renew: false);
        Status.SetStatus(StatusType.LotterySpinFrag1, paid);
        Items.AddItem(2001, held);
        Assert.Equal(isDrawn, Enumerable.Range(0, 100).SelectMany(_ => LotteryRing.DrawSeries()).Contains(1));
    }

    [Fact]
    public void The_big_win_stays_for_a_day_unless_it_is_won_and_avoids_what_is_capped()
    {
        // Select calls in order: the first choice takes the 0, the second keeps it without
        // drawing, and the third renews and takes the 1.
        Random.Script(0, 1);
        Assert.Equal([2002, 2002, 2003], new[] { false, false, true }.Select(LotteryRing.ChooseBigWin));

        player.Clock.Advance(TimeSpan.FromDays(1));
        Random.Script(0);
        Assert.Equal(2002, LotteryRing.ChooseBigWin(renew: false));

        Status.SetStatus(StatusType.LotterySpinFrag2, 30);
        // The zeros point at 2002, which has now reached its ring limit of 30, so the choice has
        // to end on 2003.
        Random.Script(0, 0, 1);
        Assert.Equal(2003, LotteryRing.ChooseBigWin(renew: true));
    }

    /// <summary>
    /// The amount shrinks as the paid total nears the base of 100: 8 to 11 at the start, 4 at 60,
    /// and 1 from 99 on, even beyond the base. The limit of 50 plays no part in DrawAmount; it
    /// takes the bubble off the board instead.
    /// </summary>
    [Theory]
    [InlineData(0, 0f, 8)]
    [InlineData(0, 1f, 11)]
    [InlineData(60, 0.5f, 4)]
    [InlineData(99, 0f, 1)]
    [InlineData(120, 1f, 1)]
    public void A_fixed_bubble_pays_less_and_less_but_always_something(int paid, float part, int amount)
    {
        Status.SetStatus(StatusType.LotteryBubbleFrag5, paid);
        Random.ScriptParts(part);
        Assert.Equal(amount, LotteryBubbles.DrawAmount(LotteryBubbleDataManager.Instance.GetDataById(1)!));
    }

    [Fact]
    public void Capped_fragments_leave_the_board_and_the_random_bubble()
    {
        // Fragment 2005 is capped by what the bubbles have paid and 2001 by what is held, so
        // bubble 6, the random one, takes the place of both.
        Status.SetStatus(StatusType.LotteryBubbleFrag5, 50);
        Items.AddItem(2001, 6);
        LotteryBubbles.StartVisit();
        // A part of 0 would pick the first random entry, 2005 with weight 90. As that is capped,
        // the hammer 401 is left.
        Random.ScriptParts(0);

        Assert.Equal([6, 6, 3, 4, 5], Board);
        Assert.Equal(401, LotteryBubbles.DrawPrize().itemId);
    }

    /// <summary>
    /// A clock set back by a day also brings a new board, so it is the change of day that counts
    /// and not its direction.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_day_has_two_boards_that_outlast_a_restart(int daysLater)
    {
        LotteryBubbles.StartVisit();
        Pop(1, 3, 4);
        player.Restart();
        LotteryBubbles.StartVisit();
        Assert.Equal([-1, 2, -1, -1, 5], Board);

        // Popping the last two empties the first board, and the next visit refills it with random
        // bubbles only. Once these are gone too, the day has nothing more to give.
        Pop(2, 5);
        LotteryBubbles.StartVisit();
        Assert.Equal([6, 6, 6, 6, 6], Board);

        Pop(1, 2, 3, 4, 5);
        LotteryBubbles.StartVisit();
        Assert.Equal([-1, -1, -1, -1, -1], Board);

        player.Clock.Advance(TimeSpan.FromDays(daysLater));
        LotteryBubbles.StartVisit();
        Assert.Equal([1, 2, 3, 4, 5], Board);
        Pop(1, 2, 3, 4, 5);
        // The new day has its own refill as well.
        Assert.True(LotteryBubbles.TryRefill());

        static void Pop(params int[] positions) => Array.ForEach(positions, LotteryBubbles.Remove);
    }

    [Fact]
    public void Only_the_wildcard_prize_is_exchanged()
    {
        // Three fragments are exactly what prize 2 costs, so the refusal is not for want of them,
        // and none may be spent.
        Items.AddItem(2002, 3);
        Assert.Empty(LotteryPrizes.Claim(LotteryItemDataManager.Instance.GetDataById(2)!));
        Assert.Equal(3, Items.GetCount(2002));
    }
}
