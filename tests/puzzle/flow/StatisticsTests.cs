/*
 * Checks the bookkeeping of a level without playing one: how the chance of a coin changes from
 * turn to turn, and how the times of moves are written down.
 */
namespace Tests.Puzzle.Flow;

public sealed class StatisticsTests
{
    /// <summary>
    /// Without a coin the base is added, 0.3 + 0.2 = 0.5. A coin sets the chance back to the base
    /// of 0.2, unless the limit was reached in that turn, which leaves it at 0.3.
    /// </summary>
    [Theory]
    [InlineData(false, false, 0.5f)]
    [InlineData(true, false, 0.2f)]
    [InlineData(true, true, 0.3f)]
    public void A_turn_without_a_coin_makes_the_next_one_more_likely(bool hasDropped, bool isAtLimit, float next)
    {
        var info = new QZ_NerraGameStatistics.PuzzleInfo
        {
            CoinDropBase = 0.2f, CoinDropProp = 0.3f, HaveCoinDropThisTurn = hasDropped, CoinReachLimitThisTurn = isAtLimit,
        };
        info.ResetTurn();
        Assert.Equal(next, info.CoinDropProp, 0.001f);
        Assert.False(info.HaveCoinDropThisTurn || info.CoinReachLimitThisTurn);
    }

    [Fact]
    public void Moves_are_timed_in_whole_seconds()
    {
        var clock = new SetClock(new DateTime(2024, 5, 1));
        using var host = new Host(new HostOptions { DeviceClock = clock });
        var statistics = new QZ_NerraGameStatistics();
        statistics.RecordLevelBeginTime(clock.Now);
        // Each move is cut to whole seconds, giving 2, 4 and 10. The level's duration is not their
        // sum of 16 but the whole span of 17.4 seconds, cut to 17.
        foreach (var seconds in (double[])[2.9, 4, 10.5])
        {
            clock.Advance(TimeSpan.FromSeconds(seconds));
            statistics.RecordLatestStepTime();
        }
        Assert.Equal(("2,4,10", 17), (statistics.GetStepDurationSeries(), statistics.GetLevelDuration()));
    }
}
