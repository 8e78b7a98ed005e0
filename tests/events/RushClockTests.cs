/*
 * Drives the level rush manager directly, without a view, on a table of three rungs. xUnit builds
 * the class anew for each case, so each starts with a fresh player, which Dispose ends.
 * StartOnRung opens a round; the tests then move the clock, with the game open or closed, and read
 * the rung and the time left.
 */
using TamselFramework;
using Tests.Data.Records;
using static Tests.Data.Records.Player;

namespace Tests.Events;

public sealed class RushClockTests : IDisposable
{
    private const int Round = 86400, Pause = 3600;

    private readonly Player player = new("""
        {
          "value": [{"id": 0}],
          "Array": [{"id": 13, "value": [86400, 3600]}],
          "LevelRush": [{"id": 0}, {"id": 1}, {"id": 2, "level_down": 1}]
        }
        """);

    private static QZ_LevelRushManager Rush => QZ_LevelRushManager.Instance;

    public void Dispose() => player.Dispose();

    [Fact]
    public void The_twentieth_win_unlocks_it_and_that_is_told_once()
    {
        Status.SetClearedLevel(19);
        Rush.Refresh();
        Rush.IncreaseLevel();
        Assert.Equal((true, false, 0, 0), (Rush.IsLocked, Rush.IsFirstUnlocked, Rush.GetLeftTime(), Rush.RushLevel));

        Status.SetClearedLevel(20);
        Rush.Refresh();
        // Reading IsFirstUnlocked uses it up: it is true here and false from the next read on,
        // even after a restart.
        Assert.Equal((false, true, Round), (Rush.IsLocked, Rush.IsFirstUnlocked, Rush.GetLeftTime()));
        Assert.False(Rush.IsFirstUnlocked);
        player.Restart();
        Assert.False(Rush.IsFirstUnlocked);
    }

    [Theory]
    [InlineData(-1, 0, 0, 0, 2)]
    [InlineData(Round - 1, 1, 1, 0, 2)]
    [InlineData(Round, 0, 0, Pause, 2)]
    [InlineData(Round + Pause - 1, 0, 0, 1, 2)]
    [InlineData(Round + Pause, 2, Round, 0, 0)]
    [InlineData(10 * Round, 2, Round, 0, 0)]
    public void Rounds_and_pauses_follow_the_clock_while_the_game_is_closed(int later, int round, long left, long pause, int level)
    {
        // After ten days a full round begins. 864000 s is not a multiple of the 90000 s of round
        // and pause, so the new round counts from the return and not in step with the old one.
        StartOnRung(2);
        player.Restart(() => player.Clock.Advance(TimeSpan.FromSeconds(later)));
        var activity = QZ_LevelRushActivity.Instance;
        activity.CheckIfInCD(out var pauseLeft);
        Assert.Equal((round, left, pause, level), (activity.CheckIfInRound(out _), Rush.GetLeftTime(), pauseLeft, Rush.RushLevel));
    }

    [Fact]
    public void The_rung_keeps_within_the_table_and_stands_still_outside_a_round()
    {
        StartOnRung(2);
        Rush.IncreaseLevel();
        Assert.Equal(2, Rush.RushLevel);
        Rush.DecreaseLevel();
        Assert.Equal(1, Rush.RushLevel);
        // A level that began outside the round writes this back.
        Rush.SetRushLevel(-1);
        // One step up from -1 gives 1, so -1 counts as rung 0: stored as it is it would give 0,
        // and ignored it would give 2.
        Rush.IncreaseLevel();
        Assert.Equal(1, Rush.RushLevel);

        // As after a table that has become shorter.
        Rush.SetRushLevel(7);
        player.Clock.Advance(TimeSpan.FromSeconds(Round));
        Rush.DecreaseLevel();
        Rush.SetRushLevel(1);
        Assert.Equal(7, Rush.RushLevel);
    }

    [Fact]
    public void The_tick_makes_no_garbage()
    {
        StartOnRung(1);
        var left = 0L;
        MarloEventManager.Instance.AddListener<QZ_LevelRushManager.OnLeftTimeTickEvent>(tick => left = tick.LeftTime);
        var garbage = Garbage.Of(static () =>
        {
            // The 100 frames make up 0.1 s, so a whole Round is still left. As left began at 0,
            // this also proves that the listener ran.
            for (var frame = 0; frame < 100; frame++)
                Host.Current.Step(0.001f);
        });
        Assert.Equal((0, Round), (garbage, left));
    }

    private static void StartOnRung(int level)
    {
        // The order matters: a rung can be set only within a round, and Refresh opens one only
        // after the twentieth win.
        Status.SetClearedLevel(20);
        Rush.Refresh();
        Rush.SetRushLevel(level);
    }
}
