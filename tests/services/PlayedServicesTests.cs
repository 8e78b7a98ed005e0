using System.Text;
using Quarvel.Air.Monetization;
using Quarvel.UI;
using StandIns;
using TamselFramework;

namespace Tests.Services;

/// <summary>The services within the whole game.</summary>
public sealed class PlayedServicesTests
{
    /// <summary>
    /// Both level texts end with this grid of four R and four B cells. A single move can meet the
    /// goal of Red 4 in WonAtOnce, but not the Red 900 in LostAtOnce.
    /// </summary>
    private const string Grid = """
        colours Red 50, Blue 50
        grid
        . g g g g .
        . R R B B .
        . R R B B .
        . . . . . .
        """;

    private const string Everything = "all";
    private const string WonAtOnce = "# Won\nmoves 1\narea 1 1 4 2 : Red 4\n" + Grid;
    private const string LostAtOnce = "# Lost\nmoves 1\narea 1 1 4 2 : Red 900\n" + Grid;

    private static AudioSource Music => VZ_GameSoundManager.Instance.BGMSource!;

    [Fact]
    public void A_video_covers_the_game_for_five_seconds_and_pays_five_moves()
    {
        // The level runs out of its single move, which brings up the panel that offers moves for a
        // video. The first video is closed after one second and must leave LeftStep at 0. The
        // second runs to its end.
        using var game = Open(LostAtOnce);
        game.TryPlay();
        game.Tap($"{VZ_UIPlusStepView.Panel}/UI_Button_FreeMoves");
        game.Pass(1);
        game.Tap("Advert/Close");
        game.Pass(0.5f);
        Assert.Equal(0, PlayedLevel.Game.Level.LeftStep);

        game.Tap($"{VZ_UIPlusStepView.Panel}/UI_Button_FreeMoves");
        // Nineteen points down the middle of the screen, from y=20 to y=1820, must all hit the
        // advert. A gap would let a tap through to the game beneath.
        for (var y = 20; y < 1920; y += 100)
            Assert.Equal(Advert.ObjectName, game.Host.Input.FrontMost(new(540, y))?.Name);
        // The advert takes the back key for itself, so the game must not see it even while it is
        // held. The key is released before time goes on.
        game.Host.Input.PressBack();
        game.Step();
        Assert.False(game.Host.Input.BackPressed);
        game.Host.Input.ReleaseBack();
        // Just short of the five seconds nothing is paid and the music is still off. The payment
        // and the music at full volume must then both come within the next two seconds.
        game.Pass(4.7f);
        Assert.Equal((0, false), (PlayedLevel.Game.Level.LeftStep, Music.IsPlaying));
        game.Until(static () => PlayedLevel.Game.Level.LeftStep == 5 && Music is { IsPlaying: true, Volume: 1 }, 2);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void The_video_before_a_level_still_pays_when_its_popup_has_long_closed()
    {
        using var game = Open(LostAtOnce);
        // The click handler is called directly, which starts the video before the level is played.
        game.Until<VZ_UIGameTargeting>().OnAddStepClick();
        // At 4.5 seconds the video has not ended, but the popup that asked for it is gone. The
        // reward must therefore not depend on that popup. The level starts with 1 move, so 4 moves
        // left means that the video paid 3.
        game.Pass(4.5f);
        Assert.Null(game.Host.Scenes.Find<VZ_UIGameTargeting>());
        game.Until(static () => PlayedLevel.Game.Level.LeftStep == 4, 2);
    }

    /// <summary>
    /// Level 14 is the first with 13 levels behind the player, so 13 and 14 stand on either side of
    /// the limit.
    /// </summary>
    [Theory]
    [InlineData(13, false)]
    [InlineData(14, true)]
    public void With_13_levels_behind_the_player_an_interstitial_comes_before_the_prize(int level, bool comes)
    {
        using var game = Open(WonAtOnce, level);
        game.TryPlay();
        // This stops at whichever comes first, the interstitial or the prize view. The next line
        // then shows that only one of them is there: the advert at level 14, the prize at level
        // 13. Either way the prize must follow.
        game.Until(() => game.World.Ads.IsShowing || game.Host.Scenes.Find<VZ_UILevelPassView>() != null);
        Assert.Equal((comes, comes), (game.World.Ads.IsShowing, game.Host.Scenes.Find<VZ_UILevelPassView>() == null));
        game.Until<VZ_UILevelPassView>(4);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void The_interstitial_on_the_way_to_the_map_keeps_its_music_back()
    {
        using var game = Open(LostAtOnce, 14);
        game.Until(static () => PlayedLevel.CanTap);
        VZ_UILoadLevelManager.LoadLoading();
        game.Until<Advert>();
        game.Pass(0.7f);
        // The wait ends as soon as music plays or the advert goes. If the advert were still
        // showing here, the music would have come back underneath it.
        game.Until(() => Music.IsPlaying || !game.World.Ads.IsShowing, 1.5f);
        Assert.False(game.World.Ads.IsShowing);
        game.Until(static () => Music is { IsPlaying: true, Volume: 1 }, 1);
        // The scene changed while the advert was up, so the clip that returns must not be that of
        // the puzzle.
        Assert.NotEqual(VZ_GameSoundManager.Instance.puzzleBGM, Music.Clip);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Each_back_end_gets_what_its_filter_takes_and_a_late_one_the_same()
    {
        // The same session is played twice, once with the event log answering at once and once
        // with a delay of 10. The reports are tuples of strings, so one comparison covers names,
        // order and number in all three back ends.
        var prompt = Reports(delay: 0);
        Assert.Equal(prompt, Reports(delay: 10));
        Assert.StartsWith("OpenApp app_open ", prompt.EventLog);
        Assert.EndsWith(
            "LevelStart AdRewardEntryClick AdRevenue AdRewardedVideo LevelReach level_up EnergyChange "
            + "CurrencyChange earn_virtual_currency CurrencyChange earn_virtual_currency LevelEnd CurrencyChange earn_virtual_currency",
            prompt.EventLog);
        string[] standardNames = ["app_open", "level_up", "earn_virtual_currency"];
        // Without its standard names, the event log must hold the same names in the same order as
        // the profile tracker.
        Assert.Equal(prompt.EventLog.Split(' ').Where(name => !standardNames.Contains(name)), prompt.Profile.Split(' '));
        Assert.Equal("adview_1 af_purchase af_purchase level_3", prompt.Install);

        static (string EventLog, string Profile, string Install) Reports(float delay)
        {
            // Only the event log is late. The pauses of 6 and 4 below, with the win between them,
            // outlast its delay of 10, so calls held back until then are counted too.
            using var game = Open(WonAtOnce, 3, world => world.EventLog.Delay = delay);
            game.Until<VZ_UIGameTargeting>().OnAddStepClick();
            game.Pass(6);
            Win(game);
            game.Pass(4);
            Assert.DoesNotContain(game.World.Social.Calls, call => call.Name == "LogAppEvent");
            var logged = Encoding.UTF8.GetString(game.Host.Storage.Read(AnalyticsLog.File)!);
            Assert.Contains("""{"to":"EventLog","call":"LogEvent","with":["LevelEnd",{"str0":""", logged);
            return (Names(game.World.EventLog, "LogEvent"), Names(game.World.ProfileTracker, "Track"), Names(game.World.InstallTracker, "SendEvent"));
        }

        // Keeps only the calls of the given method, in order, and takes the first argument of
        // each, which is the name of the event.
        static string Names(StandIn backEnd, string send) =>
            string.Join(' ', backEnd.Calls.Where(call => call.Name == send).Select(call => call.Arguments[0]));
    }

    /// <summary>Each stand-in of the world alone, and all of them together.</summary>
    public static IEnumerable<object[]> Outages =>
        from broken in typeof(StandInWorld).GetProperties().Select(static property => property.PropertyType)
            .Where(typeof(IOutside).IsAssignableFrom).Select(static type => type.Name).Append(Everything)
        from manner in new[] { Manner.Fails, Manner.Silent }
        select new object[] { broken, manner };

    [Theory]
    [MemberData(nameof(Outages))]
    public void A_level_is_won_whatever_the_outside_does(string broken, Manner manner)
    {
        using var game = Open(WonAtOnce, 20, world =>
        {
            if (IsBroken(nameof(ServerStandIn)))
                world.Server.Manner = manner;
            foreach (var standIn in world.All.OfType<StandIn>().Where(standIn => IsBroken(standIn.GetType().Name)))
                standIn.Manner = manner;
        });
        Win(game);
        // Only these two tell of their trouble in the error log.
        Assert.All(game.Faults, fault => Assert.True(
            IsBroken(nameof(ServerStandIn)) && fault.Contains("GetGDPRMessage") || IsBroken(nameof(EventLogStandIn)) && fault.Contains("Could not resolve"),
            fault));

        bool IsBroken(string name) => broken == Everything || broken == name;
    }

    [Fact]
    public void The_gift_of_a_long_level_lands_also_when_it_is_tapped_on_its_way_and_shows_one_video()
    {
        // This level is not over after one move, so the gift button can be reached while the board
        // still takes taps.
        using var game = Open(Puzzle.Items.Rest.Open, 20);
        game.Until(static () => PlayedLevel.CanTap && QZ_NerraHUD.CanWatchAd());
        var button = QZ_NerraHUD.Instance.LastFiveBonusButton;
        // Raising the event sends the gift on its way. The tap 0.9 seconds later goes to the
        // button's place on the screen while the gift is still moving, and the button must become
        // usable all the same.
        MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnLastStepMoveGiftShow(Vector3.Zero));
        game.Pass(0.9f);
        game.Tap(button.Object.OnScreen());
        game.Until(() => button.CanUse, 1);
        game.Until(static () => PlayedLevel.CanTap);
        // The video is closed without a reward. The button stays for a while in case the reward
        // comes late, and a second tap in that time must not open another video.
        game.World.Ads.Script(AdEnding.Close);
        game.Tap(button.Object);
        game.Until<Advert>();

        // The gift is still there while a late reward may come.
        game.Until(() => !game.World.Ads.IsShowing);
        game.Tap(button.Object.OnScreen());
        Assert.False(game.World.Ads.IsShowing);
    }

    [Fact]
    public void Twenty_videos_leave_nothing_behind()
    {
        // Each video pays after 0.3 seconds, so the 1.2 seconds given to each round leave time for
        // its cleanup.
        using var game = Open(LostAtOnce, prepare: static world => world.Ads.Script(AdEnding.Reward, 0.3f));
        game.Until(static () => PlayedLevel.CanTap);
        var (paid, counts) = (0, new List<int>());
        for (var i = 0; i < 20; i++)
        {
            RewardedVideo.Show(EPlacement.AddStep, isRewarded => paid += isRewarded ? 1 : 0);
            game.Pass(1.2f);
            counts.Add(MarloEventManager.Instance.ListenerCount + StandInScreen.Canvas.ChildCount + game.Host.Routines.Count + game.Host.Audio.Sources.Count);
        }
        Assert.Equal(20, paid);
        // The first five rounds may fill pools or caches. A leak of one object per round would put
        // the twentieth count 15 above the highest of those five, and so fail.
        Assert.InRange(counts[^1], 0, counts[..5].Max());
    }

    [Fact]
    public void No_key_or_secret_is_logged_or_stored()
    {
        const string secret = "hush-hush";
        string[] settings = ["ATTRIBUTION_KEY", "ATTRIBUTION_SECRET", "MEDIATION_KEY", "ORVIK_ADS_KEY", "ORVIK_ADS_SECRET", "INSTALL_KEY", "PUSH_APP"];
        // Environment variables belong to the whole process, so the finally block removes them
        // again, or later tests would run with these keys.
        Array.ForEach(settings, static name => Environment.SetEnvironmentVariable("FAIRGROUND_" + name, secret));
        try
        {
            using var rig = new ServicesRig(new() { Country = "DE" });
            var said = new StringBuilder();
            // The listener is attached before Create, so that lines logged while the services are
            // being made are searched as well.
            rig.Host.Log.Written += line => said.Append(line.Text);
            rig.Create();
            // The question comes only if the service has found the signature good.
            rig.Tap("Agree");
            rig.Pass(1);
            QZ_MonetizationUtility.TryShowRewardedVideo(EPlacement.AddStep);
            rig.Pass(6);
            // The search covers three ways out: the log lines, the arguments of each recorded
            // call, and the contents of each stored file.
            said.AppendJoin(' ', rig.World.All.OfType<StandIn>().SelectMany(standIn => standIn.Calls.Select(ServicesRig.Line)));
            said.AppendJoin(' ', rig.Host.Storage.List().Select(file => Encoding.UTF8.GetString(rig.Host.Storage.Read(file)!)));
            Assert.DoesNotContain(secret, said.ToString());
        }
        finally
        {
            Array.ForEach(settings, static name => Environment.SetEnvironmentVariable("FAIRGROUND_" + name, null));
        }
    }

    [Fact]
    public void Idle_services_make_no_garbage()
    {
        using var rig = new ServicesRig();
        // A silent event log never answers, so the measurement also covers services that are still
        // waiting for a back end.
        rig.World.EventLog.Manner = Manner.Silent;
        // Allocations of the start are over after these seconds. Only the five idle seconds that
        // follow are measured, and they must allocate nothing.
        rig.Start().Pass(5);
        Assert.Equal(0, Garbage.Of(() => rig.Pass(5)));
    }

    /// <summary>Plays the text in place of that level.</summary>
    private static PlayedLevel Open(string text, int level = 12, Action<StandInWorld>? prepare = null)
    {
        // The text is added to the real content under its own name. The level number still sets
        // how far the player has come, which decides on adverts and milestones.
        var assets = new OneMoreLevel(ContentSource.BesideProgram(), text);
        var game = new PlayedLevel(new HeadlessOptions { Assets = assets, Start = new() { Level = level, NamedLevel = OneMoreLevel.Name } }, prepare);
        // A level outside the sequence would not count as won.
        QZ_GameLevelManager.ResetHiddenParam(retry: false);
        return game;
    }

    /// <summary>
    /// TryPlay must succeed, and on failure the message describes the board. The prize view is the
    /// sign that the win went all the way through.
    /// </summary>
    private static void Win(PlayedLevel game)
    {
        Assert.True(game.TryPlay(), game.Describe());
        game.Until<VZ_UILevelPassView>();
    }
}
