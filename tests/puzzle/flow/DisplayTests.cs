/*
 * Drives the level's display and the views around a level, and checks what the player would read
 * there. The tests raise events or call the views' click handlers directly instead of touching the
 * screen, then step the rig until the animation has arrived. They share one level,
 * FlowTests.Stripes with two moves, in a rig that also has what lies outside the level.
 */
using Quarvel.LevelData;
using Quarvel.UI;
using Quarvel.UI.Common;
using StandIns;
using TamselFramework;

namespace Tests.Puzzle.Flow;

public sealed class DisplayTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test case, so each case starts with its own rig and
    /// Dispose ends it.
    /// </summary>
    private readonly LevelRig rig = new(text: FlowTests.Stripes, hasOutside: true);

    private static QZ_NerraHUD Display => QZ_NerraHUD.Instance;

    public void Dispose() => rig.Dispose();

    [Fact]
    public void A_banknote_from_the_board_raises_its_counter_when_it_arrives()
    {
        VZ_UserItemManager.Instance.AddItem(VZ_UserItem.dollarId, 10);
        MarloEventManager.Instance.Raise(new CashUpdateEvent());
        rig.Step(30);
        Assert.StartsWith("0.01", Display.CashAnchor.Parent!.Get<ItemCounter>()!.Number.Value);
    }

    /// <summary>
    /// The bar does not follow one straight scale: 500 of 3000 would be 0.167, which is outside the
    /// tolerance, while 0.165 is half of 0.33. The second star comes at 2000, where the bar stands
    /// at 0.67.
    /// </summary>
    [Theory]
    [InlineData(500, 0, 0.165f)]
    [InlineData(1500, 1, 0.5f)]
    [InlineData(2000, 2, 0.67f)]
    [InlineData(3000, 3, 1)]
    public void The_score_decides_the_stars_and_fills_the_bar(int score, int stars, float bar)
    {
        MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnScoreChangedEvent(score));
        Assert.Equal(stars, QZ_NerraGameMain.GameStatistics.GamePuzzleInfo.Star);
        Assert.Equal(stars, Display.stars.Count(star => star.Active));
        rig.Step(10);
        // The same range holds for all four scores, so the bar climbs at a pace that does not
        // depend on how far it has to go.
        Assert.InRange(Display.progressBar.Value, 0.09f, 0.11f);
        rig.Step(120);
        Assert.Equal(bar, Display.progressBar.Value, 0.001f);
    }

    /// <summary>
    /// For four and five targets the distance is the row's width of 400 divided by their count, 100
    /// and 80. Two and three stand closer than that, at 135 and 130.
    /// </summary>
    [Theory]
    [InlineData(2, 135)]
    [InlineData(3, 130)]
    [InlineData(4, 100)]
    [InlineData(5, 80)]
    public void Targets_stand_evenly(int count, float apart)
    {
        var row = new SceneObject { Size = new(400, 100), Components = { new RowLayout { Spreads = true } } };
        var targets = new QZ_LevelTargets { targetNode = row };
        row.Components.Add(targets);
        Display.Object.Children.Add(row);
        var icons = targets.InitTargets([.. Enumerable.Range(0, count).Select(i => new LevelTarget((QZ_GameTargetType)i, 5))], false, false);
        for (var i = 1; i < count; i++)
            Assert.Equal(apart, icons[i].Object.Position.X - icons[i - 1].Object.Position.X, 0.01f);
        // First and last lie mirrored around the middle; five targets, for example, run from -160
        // to 160.
        Assert.Equal(0, icons[0].Object.Position.X + icons[^1].Object.Position.X, 0.01f);
    }

    /// <summary>
    /// The level starts with two moves: a rewarded video makes them 2 + 3 = 5, a closed one leaves
    /// 2.
    /// </summary>
    [Theory]
    [InlineData(AdEnding.Reward, 5)]
    [InlineData(AdEnding.Close, 2)]
    public void A_video_before_the_level_pays_three_moves(AdEnding ending, int moves)
    {
        rig.Until(static () => VZ_UIManager.Instance.Find<VZ_UIGameTargeting>() != null);
        rig.World.Ads.Script(ending, 0.5f);
        VZ_UIManager.Instance.Find<VZ_UIGameTargeting>()!.OnAddStepClick();
        rig.UntilIdle();
        rig.Step(30);
        Assert.Equal(moves, LevelRig.Game.Level.LeftStep);
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void Leaving_from_the_settings_books_one_failure_and_leads_on()
    {
        rig.UntilIdle();
        var failures = VZ_UserStatusManager.Instance.GetTotalFailTime();
        Display.OnButtonSettingClicked();
        rig.Step(20);
        VZ_UIManager.Instance.Find<VZ_UISettingView>()!.OnBtnQuitClicked();
        rig.UntilMap();
        Assert.Equal(failures + 1, VZ_UserStatusManager.Instance.GetTotalFailTime());
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void A_lost_level_waits_for_lives_and_keeps_the_booster_of_a_video()
    {
        rig.UntilIdle();
        // With no life left, the event below has to open the view that restores lives instead of
        // starting a level.
        VZ_UserItemManager.Instance.TryRemoveItem(VZ_UserItem.staminaId, VZ_UserItemManager.Instance.GetCount(VZ_UserItem.staminaId));
        LevelRig.Game.ForceEndGame();
        rig.Step(20);
        var view = VZ_UIManager.Instance.Find<VZ_UIFailView>()!;
        // Switched off first, so that the check below shows that the buttons have been switched on
        // again.
        view.ToggleButtonActive(false);
        MarloEventManager.Instance.Raise(new FreePreItemEvent());
        Assert.NotNull(VZ_UIManager.Instance.Find<VZ_UIRestoreLifeView>());
        Assert.All(view.buttons!, button => Assert.True(button!.Enabled));

        // Kept to tell the next level's game from this one, which could otherwise satisfy the
        // wait.
        var game = LevelRig.Game;
        VZ_UserItemManager.Instance.TryToAddStamina(1);
        view.OnStartLevel();
        Assert.InRange(VZ_GameLevelManager.Instance.FreeGoLevelItem, 501, 503);
        rig.Until(() => QZ_NerraGameMain.IsGamePlaying && LevelRig.Game != game);
        Assert.Empty(rig.Faults);
    }
}
