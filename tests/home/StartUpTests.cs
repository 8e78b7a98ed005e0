/*
 * Runs the game headless from the first frame of a start until the map stands, and checks what the
 * player meets on the way: level 1 or the map, the loading screen, a change of day, the shape of
 * the screen and the map's repeated checks. A test starts a game itself or through Quiet, moves it
 * on with Step, Pass, Until or UntilMap, and then reads the game's static singletons through
 * helpers such as Map, Items and Status. Time is simulated in steps of Frame, so those reads hold
 * for the frame in which the last step ended.
 */
using StandIns;
using static Tests.Home.MapGame;
using StatusType = VZ_UserStatus.StatusType;

namespace Tests.Home;

public sealed class StartUpTests
{
    [Fact]
    public void A_new_player_goes_straight_into_level_1_and_from_then_on_to_the_map()
    {
        using var game = new PlayedLevel(new HeadlessOptions());
        TutorialManager.Instance.Destroy();
        // No map scene exists yet, which shows that the start has put the new player into the
        // level.
        Assert.Null(VZ_GameInitLoading.Instance);
        Assert.True(game.TryPlay());
        // The condition also acts: each poll quits the spin panel if it is open, as no player is
        // there to do it.
        game.Until(() =>
        {
            VZ_UIManager.Instance.Find<VZ_UISpinGame>()?.OnUserQuit();
            return HeadlessGame.IsOnMap;
        });

        var coins = Items.GetCount(VZ_UserItem.diamondId);
        Assert.True(coins > 0);
        Assert.Equal(("LEVEL 2", false), (Map.StarGameMeshLevel.Value, Map.IsFirstTime));
        Assert.Equal([$"{coins}"], TextsOf(Map.IOSHideCoin));
        Assert.Equal(["Full", "5"], TextsOf(Map.IOSHideHeart));
        Assert.Equal("music-map", VZ_GameSoundManager.Instance.BGMSource!.Clip!.Name);
        Assert.Single(game.World.Ads.Calls, call => call.Name == "Init");

        game.Restart();
        // A tuple is evaluated from left to right, so UntilMap has brought the new map before
        // Map.IsFirstTime is read. The flag is true after a start and was false after the return
        // from level 1.
        Assert.Equal(("LEVEL 2", true), (game.UntilMap().StarGameMeshLevel.Value, Map.IsFirstTime));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void A_new_player_who_leaves_level_1_sees_the_map()
    {
        using var game = new PlayedLevel(new HeadlessOptions());
        VZ_UILoadLevelManager.LoadLoading();
        Assert.Equal("LEVEL 1", game.UntilMap().StarGameMeshLevel.Value);
    }

    [Fact]
    public void Every_frame_of_the_start_shows_the_loading_screen_or_a_map_with_its_numbers()
    {
        using var game = new HeadlessGame(new() { Start = new() { Level = 7, OnMap = true } });
        var frames = 0;
        // Counting stops in the first frame without the loading screen. At 1/60 second a frame, 35
        // frames (0.583 s) would pass and 37 (0.617 s) fail. No step follows the loop, so the map
        // must be complete in that very frame.
        for (game.Step(); game.Host.Scenes.FindObject("LoadingScreen") != null; game.Step())
            Assert.True(++frames * game.Options.Frame < 0.6f);
        Assert.True(HeadlessGame.IsOnMap);
        Assert.DoesNotContain("", TextsOf(Map.TopProperty));
        Assert.Equal("LEVEL 7", Map.StarGameMeshLevel.Value);
    }

    [Theory]
    [InlineData(Manner.Silent)]
    [InlineData(Manner.Fails)]
    public void No_kit_and_no_server_keeps_the_map_away_for_long(Manner manner)
    {
        using var game = new HeadlessGame(new() { Start = new() { OnMap = true } });
        game.World.Server.Manner = manner;
        foreach (var standIn in game.World.All.OfType<StandIn>())
            standIn.Manner = manner;
        if (manner == Manner.Silent)
        {
            game.Pass(2.5f);
            Assert.Equal("Loading . . .", Map.LoadingText.Value);
        }
        game.UntilMap(seconds: 8.2f);
    }

    [Fact]
    public void The_game_can_be_closed_in_any_frame_of_its_start_and_of_a_switch()
    {
        using var game = Quiet(5);
        SetCount(VZ_UserItem.diamondId, 321);
        foreach (var frames in (int[])[0, 1, 2, 3, 4, 8, 20, 30, 45, 70])
        {
            // The Restart of the next round closes the game where these steps have left it, so the
            // counts pick the frame of closing, and 0 closes it before the test has made a step.
            game.Restart(options: new() { Start = new() { Level = 5 } });
            game.Step(frames);
        }
        game.Restart(options: new());
        Assert.Equal(["321"], TextsOf(game.UntilMap().IOSHideCoin));
        // The loop makes 183 steps in all, so a larger total would mean that an interrupted start
        // had booked time nobody played.
        Assert.InRange(Status.GetStatus(StatusType.UserPlayingTime), 0, 10);
        Assert.Empty(game.Faults);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 4)]
    [InlineData(3, 3.5f)]
    [InlineData(4, 3.3f)]
    public void The_engagement_weighs_the_videos_of_the_last_days(int activeDays, float engagement)
    {
        using var game = Quiet();
        Status.SetStatus(StatusType.ActiveDays, activeDays - 1);
        Status.SetStatus(StatusType.TodayRewardAdView, 4);
        Status.SetStatus(StatusType.LastDayRewardAdView, 2);
        // 25 hours are more than a day, so the date changes whatever the hour. The day count rises
        // by one and today's videos restart at 0. In the second row 1 becomes 2 active days, and
        // the result equals the 4 videos of the day just ended; from the third day on it is drawn
        // towards the earlier 2.
        game.Restart(() => game.Clock.Advance(TimeSpan.FromHours(25)));
        game.UntilMap();
        Assert.Equal(engagement, VZ_UserStatusManager.m, 0.001f);
        Assert.Equal((activeDays, 0), (Status.GetStatus(StatusType.ActiveDays), Status.GetStatus(StatusType.TodayRewardAdView)));
    }

    /// <summary>
    /// The rows lie on both sides of two limits. At a width of 1080, a height of 2268 is a ratio of
    /// 2.1 and lowers nothing, while 2280 is 2.11 and takes 100 off the content and its top bar.
    /// 300 megabytes still count as enough, 299 as little.
    /// </summary>
    [Theory]
    [InlineData(2268, 300, 0, false)]
    [InlineData(2280, 299, 100, true)]
    public void The_scene_adapts_to_a_tall_screen_and_to_little_memory(int height, int megabytes, int lowered, bool isLowMemory)
    {
        using var game = Quiet(prepare: game => (game.Host.Screen.Size, game.Host.Device.MemoryMegabytes) = (new(1080, height), megabytes));
        Assert.Equal(height - lowered, Map.TopProperty.OnScreen().Y, 0.1f);
        Assert.Equal((height - lowered, isLowMemory), (Map.Content.Rect.Height, VZ_GameUtility.isLowMemory));
    }

    [Fact]
    public void Review_mode_hides_the_cash_and_moves_shop_and_settings_into_the_top_bar()
    {
        using var game = Quiet();
        Map.ArrangeForReview();
        Assert.Null(game.Host.Input.Reach("Cash"));
        game.Tap(Map.IOSHideCoin.OnScreen());
        Assert.Empty(OpenPanels);
        // Y grows upwards from the bottom of the screen, so a large value means the top bar.
        Assert.True(Map.SettingButton.OnScreen().Y > 1800);
        game.Tap("ReviewStore");
        Assert.Equal([VZ_UIDiamondView.Panel], OpenPanels);
        Assert.Equal(VZ_UserStatusManager.DiamondStatus.store, VZ_UserStatusManager.currentDiamondStatus);
    }

    [Fact]
    public void After_a_purchase_the_upload_opens_again_only_while_the_record_keeps_changing()
    {
        using var game = Quiet(options: new() { Frame = 0.25f });
        // The second call, at 60 seconds, sets the wait anew. The coin arrives at 160, nothing is
        // due at 175, and the upload is due at 185, so the wait ends between 115 and 125 seconds
        // after that call.
        VZ_GameUpdateMain.Instance.UploadDatasImmediately();
        game.Pass(60);
        VZ_GameUpdateMain.Instance.UploadDatasImmediately();
        game.Pass(100);
        Items.AddItem(VZ_UserItem.diamondId, 1);
        game.Pass(15);
        Assert.False(VZ_NetworkHost.Instance.IsNeedCallingCmd(CmdType.UploadData));
        game.Pass(10);
        Assert.True(VZ_NetworkHost.Instance.IsNeedCallingCmd(CmdType.UploadData));

        VZ_NetworkHost.Instance.EndNeedCallCmd(CmdType.UploadData);
        game.Pass(120);
        Assert.False(VZ_NetworkHost.Instance.IsNeedCallingCmd(CmdType.UploadData));
    }

    [Fact]
    public void The_check_for_friends_announces_them_every_ten_seconds()
    {
        using var game = Quiet(options: new() { Frame = 0.25f });
        var heard = 0;
        TamselFramework.MarloEventManager.Instance.AddListener<SetFriendInfoEvent>(_ => heard++);
        VZ_GameUpdateMain.Instance.StartRoutine(VZ_GameUpdateMain.Instance.CheckUpdateCmd());
        game.Pass(25);
        // The announcements fall at about 0, 10 and 20 seconds; a fourth would need 30.
        Assert.Equal(3, heard);
    }
}
