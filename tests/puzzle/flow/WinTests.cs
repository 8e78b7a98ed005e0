/*
 * Drives a level through its opening, its win and the views after it, and checks what taps do at
 * awkward moments. Several tests let Win end the level with items on its board, wait with
 * rig.Until for a view or a state, and then tap. Coins, cash, stars and the cleared level are read
 * from the managers afterwards, to show that a win is booked once.
 */
using static NodeType;

namespace Tests.Puzzle.Flow;

/// <summary>What taps do at the start of a level and during the show of a win.</summary>
public sealed class WinTests
{
    private const int Level = 1;

    private static readonly Vector2 anywhere = new(540, 1490);

    private static (int Coins, int Cash) Money => (VZ_UserItemManager.Instance.GetCount(1), VZ_UserItemManager.Instance.GetCount(VZ_UserItem.dollarId));

    [Fact]
    public void A_tap_beside_the_goals_begins_play_and_is_no_move()
    {
        using var rig = new LevelRig(text: Items.Rest.Open);
        rig.Until<VZ_UIGameTargeting>();
        rig.Tap(new Vector2(540, 1300));
        rig.Until(() => LevelRig.CanTap, 0.2f);
        Assert.Equal(99, LevelRig.Game.Level.LeftStep);
    }

    [Fact]
    public void The_tour_begins_before_the_goals_close()
    {
        using var rig = new LevelRig(18);
        rig.Until<VZ_UIGameTargeting>();
        Assert.True(LevelRig.Scene.SceneView.IsNavigating());
        rig.Until(() => LevelRig.CanTap, 3.25f);
    }

    /// <summary>The fireworks last 84 frames: the last taps meet their end.</summary>
    [Theory]
    [InlineData(10)]
    [InlineData(81)]
    [InlineData(82)]
    [InlineData(83)]
    [InlineData(84)]
    public void One_tap_on_the_fireworks_wins_one_level_and_one_prize(int frames)
    {
        using var rig = Win();
        rig.Until<VZ_UIGlimvalBlast>();
        var before = Money;
        rig.Step(frames);
        rig.Tap(anywhere);
        // Read right after the tap: whether it cut the show short or came just as the show ended,
        // the game must be over by now.
        Assert.Equal(GameState.GameOver, LevelRig.Game.State);
        rig.Until<VZ_UILevelPassView>();
        var paid = Money;
        Assert.NotEqual(before, paid);
        rig.Pass(10);
        // After a further wait the level is cleared once and the money has not moved, so a late
        // second payment would fail here.
        Assert.Equal((Level, paid), (VZ_UserStatusManager.Instance.GetClearedLevel(), Money));
        Assert.Empty(rig.Faults);
    }

    /// <summary>Some of these skips come between a plane's blast and its take-off.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(6)]
    [InlineData(10)]
    [InlineData(14)]
    [InlineData(20)]
    public void A_skip_while_items_fire_books_the_win_once_and_logs_no_error(int frames)
    {
        using var rig = Win(H1, Area3, Cross, Cross, Cross, All, SuperGun);
        rig.Until<VZ_UITapToSkip>();
        rig.Step(frames);
        // The predicate taps each time it is asked, so the skip is pressed again and again until
        // the spin game is up. A win booked by more than one of these taps would show in the
        // cleared level.
        rig.Until(() =>
        {
            rig.Host.Input.Tap(anywhere);
            return VZ_UIManager.Instance.Find<VZ_UISpinGame>() != null;
        }, 1.7f);
        rig.Pass(5);
        Assert.Equal(Level, VZ_UserStatusManager.Instance.GetClearedLevel());
        Assert.Empty(rig.Faults);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void A_win_books_the_stars_that_were_earned(int stars)
    {
        using var rig = new LevelRig(text: Items.Rest.Open);
        rig.UntilIdle();
        var level = LevelRig.Game.Level;
        QZ_NerraGameMain.GameStatistics.GamePuzzleInfo.AddScore(level.Data!.StarScore[stars - 1]);
        // With no moves left there is no bonus for them to lift the score above the threshold; two
        // stars use StarScore[1].
        LevelRig.Game.SetMoveStep(0);
        level.EndGame(true);
        rig.Until<VZ_UILevelPassView>();
        rig.Restart();
        Assert.Equal(stars, VZ_UserDataManager.Instance.LevelDataSave.GetLevelStarNum(Level));
    }

    [Fact]
    public void The_hint_to_tap_shows_only_while_a_tap_helps()
    {
        using var rig = Win();
        rig.Until(() => LevelRig.Game.State == GameState.LastBonus || HasHint());
        // The wait above ends on whichever comes first, so this proves that the bonus state begins
        // without the hint.
        Assert.False(HasHint());
        rig.Until(HasHint, 0.2f);
        var view = rig.Until<VZ_UILevelPassView>();
        rig.Pass(0.6f);
        rig.Tap(anywhere);
        // This tap comes too early and leaves the reward up; the one after a further 0.3 clears it
        // and brings the hint.
        Assert.Equal((false, true), (HasHint(), view.RewardObj.Active));
        rig.Pass(0.3f);
        rig.Tap(anywhere);
        Assert.Equal((true, false), (HasHint(), view.RewardObj.Active));

        static bool HasHint() =>
            Host.Current.Scenes.FindAll<Text>().Any(static text => text is { Value: "Tap to skip", Alpha: > 0.5f, Object.ActiveInTree: true });
    }

    /// <summary>A level that is won with these items on its board.</summary>
    private static LevelRig Win(params NodeType[] items)
    {
        var rig = new LevelRig(Level);
        rig.UntilIdle();
        var cells = LevelRig.Board.GetActiveNormalBlocks();
        // Spreads the items evenly over the tiles: with 63 cells and 7 items they land at indexes
        // 0, 9, 18 and so on. Without items the loop does nothing.
        for (var i = 0; i < items.Length; i++)
            Gallery.ItemsScene.Put(cells[i * cells.Count / items.Length], items[i]);
        LevelRig.Game.SetMoveStep(3);
        LevelRig.Game.Level.EndGame(true);
        return rig;
    }
}
