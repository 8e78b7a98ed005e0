/*
 * Checks which row the ad wheel draws, without a view, on a table small enough to work out by
 * hand. Start loads the table, the tests set what the player has earned, won or cleared, and Draw
 * scripts the random numbers and returns the id of the row. Cash is limited by a daily cap, and a
 * pity count forces a good cash prize after a number of spins. Tests about one rule set the others
 * so that they stay out of the way.
 */
using Tests.Data.Records;
using static Tests.Data.Records.Player;

namespace Tests.Events;

public sealed class WheelDrawTests
{
    /// <summary>
    /// These are row ids. Best is not the largest cash but row 1 with 100, the prize which the pity
    /// count forces.
    /// </summary>
    private const int Small = 0, Best = 1, Largest = 2, FewCoins = 3, ManyCoins = 5;

    // Draws of 0 to 9 give row 0, 10 to 19 row 1, 20 to 29 row 2, 30 to 39 row 3 and 40 to 69 row 5.
    private const string Rows = """
        {"id": 0, "spin_type": 2, "reward_content_id": 6, "position": 1, "reward_num": 50, "table_weight": 10},
        {"id": 1, "spin_type": 2, "reward_content_id": 6, "position": 2, "reward_num": 100, "table_weight": 10},
        {"id": 2, "spin_type": 2, "reward_content_id": 6, "position": 3, "reward_num": 500, "table_weight": 10},
        {"id": 3, "spin_type": 2, "reward_content_id": 1, "position": 4, "reward_num": 100, "table_weight": 10},
        {"id": 4, "spin_type": 2, "reward_content_id": 501, "position": 5, "reward_num": 1, "table_weight": 0},
        {"id": 5, "spin_type": 2, "reward_content_id": 1, "position": 6, "reward_num": 500, "table_weight": 30}
        """;

    private static VZ_GameTurnTableManager Wheel => VZ_GameTurnTableManager.Instance;

    /// <summary>
    /// With 1510 earned, 500 would make 2010 and break today's cap, so 100 is paid. 1970 and 50
    /// make 2020, just within tomorrow's. 1980 fits neither, so a second number is drawn on the
    /// rows without cash, where 0 to 9 is row 3 and 10 to 39 row 5.
    /// </summary>
    [Theory]
    // By weight
    [InlineData(0, new[] { 39 }, FewCoins)]
    [InlineData(0, new[] { 40 }, ManyCoins)]
    [InlineData(1500, new[] { 20 }, Largest)]
    // Today's cap is 2000 and tomorrow's 2020: the best cash that fits, then the smallest on tomorrow's, then a new draw without cash.
    [InlineData(1510, new[] { 20 }, Best)]
    [InlineData(1910, new[] { 20 }, Small)]
    [InlineData(1970, new[] { 20 }, Small)]
    [InlineData(1980, new[] { 20, 10 }, ManyCoins)]
    [InlineData(2010, new[] { 9 }, FewCoins)]
    public void A_draw_goes_by_weight_and_keeps_within_the_cash_cap(int earned, int[] draws, int expected)
    {
        using var player = Start();
        Status.SetPlayerMaxDollar(earned);
        // A pity count this far off keeps the forced prize out of the draw.
        Status.SetTurnableLowCount(SpinMode.Ads, 99);
        Assert.Equal(expected, Draw(draws));
        Assert.False(Wheel.IsFixWin());
    }

    [Fact]
    public void Each_pity_target_forces_the_best_cash_once_before_any_comes_again()
    {
        using var player = Start();
        Status.SetTurnableLowCount(SpinMode.Ads, 3);
        var forcedAt = new List<int>();
        for (var spin = 1; spin <= 25; spin++)
        {
            // A forced spin draws the last of the pending targets with this, any other wins coins.
            if (Draw(69) == Best && Wheel.IsFixWin())
                forcedAt.Add(spin);
        }
        // The first target is set by hand. Then 7, 5 and 3 are used up before 7 returns, which
        // makes 3 + 7 + 5 + 3 + 7 = 25 spins, the length of the loop.
        Assert.Equal([3, 3 + 7, 10 + 5, 15 + 3, 18 + 7], forcedAt);
    }

    [Fact]
    public void Winning_the_best_cash_or_being_rich_in_coins_starts_the_pity_count_anew()
    {
        using var player = Start();
        Status.SetTurnableLowCount(SpinMode.Ads, 3);
        // The third draw would have been forced, had the lucky win in the second not ended that
        // count. The smallest target is 3, so two more draws stay free.
        Assert.Equal([ManyCoins, Best, ManyCoins, ManyCoins], [Draw(69), Draw(10), Draw(69), Draw(69)]);
        Items.AddItem(VZ_UserItem.diamondId, 10000);
        Assert.Equal([ManyCoins, ManyCoins, ManyCoins], [Draw(69), Draw(69), Draw(69)]);
    }

    [Theory]
    [InlineData(0, 3, Best)]
    [InlineData(6000, 6, ManyCoins)]
    public void When_cash_has_shrunk_the_most_coins_are_the_marked_and_the_forced_prize(int cash, int markedSlot, int forced)
    {
        using var player = Start();
        Items.AddItem(VZ_UserItem.dollarId, cash);
        Status.SetTurnableLowCount(SpinMode.Ads, 1);
        // Cash of 6000 falls in the band with standard 0.3, so the 500 coins in slot 6 are both
        // marked and forced. Without cash, slot 3 with the 500 is marked, yet row 1 is forced.
        Assert.Equal([markedSlot, 0], Wheel.GetAdBestRewardIndex(SpinMode.Ads));
        Assert.Equal(forced, Draw());
    }

    /// <summary>
    /// Array entry 17 names rows 5 and 0 for one and two cleared levels, and these spins leave
    /// GetAdSpinCount at 0. 1960 and 50 make 2010, over 2000, so coins are paid instead. The first
    /// counted spin is Best as long as it stays within 2020: 1920 and 100 fit, 1930 and 100 do not,
    /// and then the scripted 69 decides.
    /// </summary>
    [Theory]
    [InlineData(1, 0, ManyCoins, 0)]
    [InlineData(2, 0, Small, 0)]
    [InlineData(2, 1960, FewCoins, 0)]
    [InlineData(3, 0, Best, 1)]
    [InlineData(0, 0, Best, 1)]
    [InlineData(3, 1920, Best, 1)]
    [InlineData(3, 1930, ManyCoins, 1)]
    public void The_first_ad_spins_are_sure_prizes_unless_their_cash_would_be_refused(int cleared, int earned, int expected, int counted)
    {
        using var player = Start();
        Status.SetClearedLevel(cleared);
        Status.SetPlayerMaxDollar(earned);
        Status.SetTurnableLowCount(SpinMode.Ads, 99);
        Host.Current.Random.Script(69);
        var row = WheelSpin.DrawAdSpin()!;
        Assert.Equal((expected, counted, 1), (row.Id, Status.GetAdSpinCount(), Status.GetTotalAdSpinCount()));

        // Read between the draw and Pay, so that Pay alone must account for the grant.
        var before = Items.GetCount(row.Reward);
        WheelSpin.Pay(row);
        Assert.Equal(before + row.Number, Items.GetCount(row.Reward));
    }

    [Fact]
    public void A_wheel_without_weight_pays_its_fewest_coins()
    {
        // The patterns must repeat the spacing of Rows exactly, as Replace changes nothing where
        // it finds no match.
        using var player = Start(Rows.Replace("\"table_weight\": 10", "\"table_weight\": 0").Replace("\"table_weight\": 30", "\"table_weight\": 0"));
        Status.SetTurnableLowCount(SpinMode.Ads, 99);
        Assert.Equal(FewCoins, Draw());
    }

    private static int Draw(params int[] draws)
    {
        Host.Current.Random.Script(draws);
        return Wheel.findReward(SpinMode.Ads, SpinFilter.Normal)!.Id;
    }

    private static Player Start(string rows = Rows) => new($$"""
        {
          "value": [{"id": 0}, {"id": 133, "value": 10000}, {"id": 134, "value": 200}],
          "Array": [{"id": 16, "value": [3, 5, 7]}, {"id": 17, "value": [5, 0]}],
          "Item": [{"id": 1}, {"id": 6}, {"id": 501}],
          "DollarMax": [{"id": 0, "dollar_day_max": 2000}, {"id": 1, "dollar_day_max": 2020}],
          "Standard": [{"id": 0, "dollar_min": -1, "dollar_max": 5000, "standard": 1}, {"id": 1, "dollar_min": 5000, "dollar_max": 9000, "standard": 0.3}],
          "Turntable": [{{rows}}]
        }
        """);
}
