/*
 * Plays the whole game by taps on its real buttons, from the map to the login and back. The first
 * test stays within one game. The second runs two devices in turn against one server on a real
 * socket, each with its own folder, which outlives the game so that a later start finds the
 * device's record again. OpenLives must come before Connect, because it brings up the view that
 * holds the button.
 */
using Engine.Desktop;
using Server;
using static Tests.Net.NetGame;

namespace Tests.Net;

/// <summary>The whole game, from its real start and by real taps.</summary>
public sealed class ConnectingTests
{
    private static readonly StartOptions OnMap = new() { OnMap = true };

    [Fact]
    public void The_lives_view_leads_to_the_login_and_an_account_brings_100_coins()
    {
        using var game = new HeadlessGame(new() { Start = OnMap });
        OpenLives(game);
        var coins = Coins;
        game.Tap("UI_Button_Connect");
        game.Tap("StandIn_Cancel");
        // Time for a reward to turn up wrongly: a cancelled login must bring neither coins nor an
        // account.
        game.Pass(10);
        Assert.Equal((coins, false), (Coins, Status.FBIdExsits()));

        game.Tap("UI_Button_Connect");
        game.Tap("Owl");
        game.Until<VZ_UICommonPopup>();
        game.Pass(3);
        Assert.Equal((coins + 100, "Owl"), (Coins, Status.GetName()));
        Assert.Null(game.Host.Input.Reach("UI_Button_Connect"));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Two_devices_share_their_progress_over_a_socket()
    {
        using var folders = Storage.Temporary();
        using var server = new LoopbackServer(folders.PathOf("server"));

        int coins;
        using (var first = Start("first"))
        {
            OpenLives(first);
            Reach(12, coins: 640);
            Connect(first);
            coins = Coins;
        }

        using (var second = Start("second"))
        {
            OpenLives(second);
            Connect(second);
            // The first device had 640 coins and got 100 for connecting. The second shows the same
            // 740, so the restored record is not rewarded again, and 12 levels with two stars each
            // make 24.
            Assert.Equal((740, 740, 24), (coins, Coins, Levels.GetLevelStarTotal()));
            Assert.Contains("13", second.Host.Scenes.Find<VZ_GameInitLoading>()!.StarGameMeshLevel.Value);
            Assert.Equal("740", second.Host.Scenes.FindAll<VZ_UILoadingCoin>().Single(counter => counter.coinType == VZ_UILoadingCoin.Coins).diamond.Value);
            Reach(13, coins: 800);
        }

        // The second device made the last progress, and the first must now take it over from the
        // server instead of its own older record.
        foreach (var device in new[] { "second", "first" })
        {
            using var game = Start(device);
            game.Until(() => game.Host.Scenes.Find<VZ_GameInitLoading>()?.StarGameMeshLevel.Value.Contains("14") == true && Network.bHaveFetchedData);
            Assert.Equal((13, 26, 800), (Status.GetClearedLevel(), Levels.GetLevelStarTotal(), Coins));
            Assert.DoesNotContain(game.World.Server.Requests, request => request.Path == OtherDevice.SavePath);
            Assert.Empty(game.Faults);
        }

        HeadlessGame Start(string device)
        {
            DesktopWebClient? web = null;
            var game = new HeadlessGame(new()
            {
                Folder = folders.PathOf(device),
                Start = OnMap with { Server = server.Address },
                Web = inside => web = new DesktopWebClient { Inside = inside },
            });
            // The web client is created while the game is constructed, so the component that needs
            // it can only be added afterwards.
            game.Host.Scenes.Keep(game.Host.Scenes.Add(new SceneObject("Patience").With(new WaitsForSocket(web!))));
            return game;
        }
    }

    /// <summary>With a life missing, and without the popups that greet a player.</summary>
    private static void OpenLives(HeadlessGame game)
    {
        // The bonus view has to appear before the panels are cleared, or it would open later and
        // cover the buttons.
        game.Until<VZ_UILoginBonusView>();
        game.Pass(1);
        VZ_UIManager.Instance.ClearPanel();
        Items.TryRemoveItem(VZ_UserItem.staminaId, 1);
        game.Tap("Lives");
    }

    private static void Connect(HeadlessGame game)
    {
        game.Tap("UI_Button_Connect");
        game.Tap("Fox");
        game.Until(Network.HaveFinishLogIn);
        game.Pass(3);
    }

    /// <summary>Without a window, ten seconds of game time pass before a request has left. With this, each takes one frame.</summary>
    private sealed class WaitsForSocket(DesktopWebClient web) : Component
    {
        /// <summary>
        /// Holds the frame until the workers are done. After twenty seconds of real time the test
        /// fails instead of hanging.
        /// </summary>
        protected override void HandleLateFrame() => Assert.True(web.Workers.Wait(TimeSpan.FromSeconds(20)));
    }
}
