/*
 * Checks the switches between map and level, which run through a loading scene behind a curtain:
 * their order and duration, a second request on the way, panels, adverts, and what stays in memory
 * after many rounds. Tests ask through VZ_UILoadLevelManager or a button and step the game until
 * the scene, the curtain or a time limit tells them to look. Finish and Held serve the long run,
 * one by ending a level and the other by counting what is alive.
 */
using Quarvel.Air.Monetization;
using Quarvel.UI;
using StandIns;
using TamselFramework;
using static Tests.Home.MapGame;

namespace Tests.Home;

public sealed class SwitchTests
{
    private static VZ_UILoadingProgress Curtain => VZ_UILoadingProgress.Instance;

    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void A_switch_stays_behind_the_curtain_and_takes_at_most_two_and_a_half_seconds(int rate)
    {
        using var game = Quiet(options: new() { Frame = 1f / rate });
        var targetsOpened = 0f;
        // Notes when the level's target panel opens. The later comparison allows 1.1 frames, about
        // 0.037 seconds at 30 a second, between that and the curtain's end.
        MarloEventManager.Instance.AddListener<QZ_NerraHUD.OnOpenLevelTargetPanelEvent>(_ => targetsOpened = Time.Now);

        Assert.Equal(["GameLoading", "GameSceneLoading", "PuzzleGameTransfer"], Switch(VZ_UILoadLevelManager.LoadLevel));
        game.Step();
        Assert.Equal(Time.Now, targetsOpened, 1.1f / rate);
        Assert.Equal(["PuzzleGameTransfer", "GameSceneLoading", "GameLoading"], Switch(VZ_UILoadLevelManager.LoadLoading));
        Assert.True(HeadlessGame.IsOnMap);
        Assert.Empty(game.Faults);

        List<string> Switch(Action ask)
        {
            var (scenes, asked) = (new List<string> { game.SceneName }, Time.Now);
            // The request is made as the loop starts, so the curtain must be up at once; otherwise
            // the loop would not run and the list would hold just the first scene.
            for (ask(); Curtain.root.Active; game.Step())
            {
                // A scene may change only while the radius is 0, that is, while the curtain is
                // fully closed.
                if (game.SceneName != scenes[^1])
                {
                    scenes.Add(game.SceneName);
                    Assert.Equal(0, Curtain.canvasRenderer.Radius);
                }

                // A second request on the way changes nothing.
                if (scenes.Count < 3)
                    VZ_UILoadLevelManager.ShowLoading("Start");
                // Whatever lies in front at the middle of the screen must belong to the curtain,
                // so no tap gets through to a scene that is going or coming.
                Assert.True(game.Host.Input.FrontMost(new(540, 960))!.IsBelow(Curtain.Object));
                Assert.True(Time.Now - asked < 2.5f);
            }
            return scenes;
        }
    }

    [Fact]
    public void A_request_behind_the_closed_curtain_drops_its_opening()
    {
        using var game = Quiet();
        VZ_UILoadLevelManager.LoadLevel();
        game.Until(() => !VZ_UILoadLevelManager.IsSwitching);
        game.Pass(0.3f);
        VZ_UILoadLevelManager.LoadLoading();
        // Stops at the first sign of an opening. Had the opening of the first switch survived, the
        // radius would grow before the map is there, and the next check would fail.
        game.Until(() => Curtain.canvasRenderer.Radius > 0);
        Assert.True(VZ_GameInitLoading.Instance is { GameMainScene.Active: true });
    }

    [Fact]
    public void A_panel_does_not_outlive_its_scene()
    {
        using var game = Quiet();
        game.Tap("Settings");
        VZ_UILoadLevelManager.LoadLevel();
        // Looks in the scene between map and level, so the panel must go with the map and not just
        // by the arrival of the level.
        game.Until(() => game.SceneName == VZ_GameSceneLoading.SceneName);
        Assert.Empty(OpenPanels);
    }

    [Fact]
    public void The_curtain_shows_each_of_its_figures_in_the_language_of_the_player()
    {
        using var game = Quiet(options: new() { Language = "id" });
        HashSet<string> shown = [];
        for (var time = 0; time < 15; time++)
        {
            Curtain.OpenProgress();
            game.Pass(0.5f);
            // Assert.Single demands exactly one active figure at each opening; the set keeps every
            // name once, and fifteen openings must have brought all three.
            var figure = Assert.Single(Curtain.Spains, figure => figure.Object.Active);
            Assert.Equal("curtain-word_ID", figure.Object.Find("Word")!.Image.Sprite!.Name);
            shown.Add(figure.Name);
        }
        Assert.Equal(3, shown.Count);
    }

    [Fact]
    public void A_return_to_the_map_brings_an_advert_unless_the_level_has_just_brought_one()
    {
        using var game = Quiet(15);
        game.World.Ads.Script(AdEnding.Close);
        Assert.Equal(0, AdvertsOf(VZ_UILoadLevelManager.LoadLevel));
        Assert.Equal(1, AdvertsOf(VZ_UILoadLevelManager.LoadLoading));
        // Clearing the flag holds back one advert. The return after that shows one again although
        // the test does not set the flag back, so the return itself restores it.
        VZ_UserStatusManager.bCacInterstitialBackToMap = false;
        Assert.Equal(0, AdvertsOf(VZ_UILoadLevelManager.LoadLoading));
        Assert.Equal(1, AdvertsOf(VZ_UILoadLevelManager.LoadLoading));

        int AdvertsOf(Action ask)
        {
            // Moving the clock and waiting until an advert is ready makes a count of 0 mean that
            // none was wanted, not that none was available.
            game.Clock.Advance(TimeSpan.FromMinutes(10));
            game.Until(() => QZ_MonetizationUtility.IsReadyForPlacement(EPlacement.BackToMap));
            var before = Shown();
            ask();
            game.Pass(5);
            return Shown() - before;
        }

        int Shown() => game.World.Ads.Calls.Count(call => call.Name == nameof(AdsStandIn.ShowInterstitial));
    }

    [Fact]
    public void Twenty_rounds_of_map_and_level_leave_nothing_behind()
    {
        using var game = new PlayedLevel(new HeadlessOptions { Start = new() { Level = 2 } });
        // The bonus and the gift flag are settled beforehand because each round must end on a map
        // without popups.
        TakeTodaysBonus();
        Status.SetStatus(VZ_UserStatus.StatusType.LevelGiftViewOpenFlag, 1);
        string? second = null;
        for (var round = 1; round <= 20; round++)
        {
            Finish(game, round);
            game.Pass(4);
            Assert.True(HeadlessGame.IsOnMap && Map.HaveNoPopups(), game.Describe());
            // The first round may still fill pools and create lasting objects, so the second sets
            // the measure. Its own comparison is trivially equal; rounds 3 to 20 are the real
            // test.
            if (round >= 2)
                Assert.Equal(second ??= Held(game.Host), Held(game.Host));

            // The same level each time, so that the map has the same icons.
            Status.SetClearedLevel(1);
            SetCount(VZ_UserItem.staminaId, 5);
            game.PressPlay();
        }
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void The_plain_overlay_closes_and_opens_and_Escape_leads_back_once_from_a_switch_by_index()
    {
        using var game = new HeadlessGame(new() { Scene = "overlay", Start = new() { OnMap = true } });
        game.Tap("overlay");
        var overlay = VZ_LoadingSceneProgress.Instance!;
        game.Pass(0.5f);
        Assert.Equal((true, false, "Loading.."), (overlay.InComplete, overlay.OutComplete, overlay.loading.Value));
        game.Tap("switch");
        Assert.Equal((false, true, "demo"), (overlay.InComplete, overlay.OutComplete, game.SceneName));

        // The key stays down until the map has come. After its release the same map instance must
        // remain, which proves that one press made one switch.
        game.PressEscape();
        var map = game.UntilMap();
        game.Host.Input.ReleaseBack();
        game.Step(3);
        Assert.Same(map, VZ_GameInitLoading.Instance);
        Assert.Empty(game.Faults);
    }

    /// <summary>Some levels are won, some lost, and some left while pieces are in the air.</summary>
    private static void Finish(PlayedLevel game, int round)
    {
        game.Until(() => PlayedLevel.CanTap);
        // Rounds 3, 6, 9 and so on tap once and leave at once; 1, 4, 7 play with 40 moves and 2,
        // 5, 8 with a single one.
        if (round % 3 == 0)
        {
            game.TapBest();
            VZ_UILoadLevelManager.LoadLoading();
        }
        else
        {
            PlayedLevel.Game.SetMoveStep(round % 3 == 1 ? 40 : 1);
            Assert.True(game.TryPlay());
        }
        // Each poll closes whichever panel holds up the way to the map. The offer of more moves is
        // looked for before the fail view, and with none open the poll presses nothing.
        game.Until(() =>
        {
            var panels = VZ_UIManager.Instance;
            panels.Find<VZ_UISpinGame>()?.OnUserQuit();
            (panels.Find<VZ_UIPlusStepView>()?.Object ?? panels.Find<VZ_UIFailView>()?.Object)?.GetAllInChildren<Button>()
                .Find(button => button.Name == "round-close")?.Press();
            return HeadlessGame.IsOnMap;
        }, 60);
    }

    /// <summary>
    /// Joins the counts into one text, so a failed comparison shows which of them has grown.
    /// </summary>
    private static string Held(Host host) =>
        $"{MarloEventManager.Instance.ListenerCount} handlers, {host.Scenes.Loaded.Last().Roots.Count} kept objects, "
        + $"{VZ_GameInitLoading.root.ChildCount} panels, "
        + $"{PoolManager.SpawnedCount} lent, {host.Routines.Count} routines, {MarloFramework.EngineTimer.PendingCount} timers, {host.Tweens.Count} tweens";
}
