using StandIns;

namespace Tests.Outside;

public sealed class OutsideTests
{
    /// <summary>
    /// The frames column is the latest frame at which the request may be done, and -1 stands for a
    /// request that is still open when the wait of 5 ends.
    /// </summary>
    [Theory]
    [InlineData(Manner.Answers, "/echo", 0, 1, "a&b", null)]
    [InlineData(Manner.Answers, "/echo", 1, 32, "a&b", null)]
    [InlineData(Manner.Answers, "/other", 0, 1, "", "Status 404")]
    [InlineData(Manner.Fails, "/echo", 0, 1, "", "Status 500")]
    [InlineData(Manner.Silent, "/echo", 0, -1, "", null)]
    public void The_server_within_the_process_answers_in_its_manner(Manner manner, string path, float delay, int frames, string text, string? error)
    {
        using var game = new HeadlessGame(new() { Scene = "" });
        (game.World.Server.Manner, game.World.Server.Delay) = (manner, delay * 0.99f);
        game.World.Server.Map("/echo", request => ServerReply.Text(request.Form["say"]!));

        // The ampersand would split the form field if it were not escaped, so getting "a&b" back
        // shows that encoding and decoding match.
        var request = game.Host.Web.Post(BuildSettings.Address("GAME_SERVER") + path, [("say", "a&b")]);

        // Without a delay the range is exactly 1 frame. A delay of 1 is set as 0.99 and may take
        // 31 or 32 frames. For the silent server both bounds are -1.
        Assert.InRange(game.Wait(() => request.IsDone, 5), Math.Min(frames, frames - (int)delay), frames);
        Assert.Equal((text, error), (request.Text, request.Error));
    }

    /// <summary>
    /// A null in the last column means that the start must be refused. Plain http passes only for
    /// this machine, and a slash at the end is dropped.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/", "https://example.org")]
    [InlineData("http://127.0.0.1:8443", "http://127.0.0.1:8443")]
    [InlineData("http://example.org", null)]
    [InlineData("example", null)]
    public void An_address_is_https_or_on_this_machine(string given, string? taken)
    {
        using var game = new HeadlessGame(new() { Scene = "", Start = new() { Server = given } });
        if (taken == null)
            Assert.Contains("--server", Assert.Throws<StartException>(BuildSettings.CheckAddresses).Message);
        else
            Assert.Equal(taken, BuildSettings.Address("GAME_SERVER"));
    }

    [Theory]
    [InlineData("https://example.org/", "https://example.org")]
    [InlineData("http://example.org", null)]
    [InlineData(null, "")]
    public void The_content_server_keeps_that_rule_and_is_never_that_of_the_command_line(string? given, string? taken)
    {
        const string setting = "FAIRGROUND_CONTENT_SERVER";
        // The command line names a valid server of its own. If the content address fell back on
        // it, the unset case would give that address and not the empty text.
        using var game = new HeadlessGame(new() { Scene = "", Start = new() { Server = "http://127.0.0.1:8443" } });
        Environment.SetEnvironmentVariable(setting, given);
        try
        {
            if (taken == null)
                Assert.Contains(setting, Assert.Throws<StartException>(BuildSettings.CheckAddresses).Message);
            else
                Assert.Equal(taken, VZ_GameAssetManager.Instance.Url);
        }
        finally
        {
            // The variable belongs to the whole process, so it is removed even when an assertion
            // fails.
            Environment.SetEnvironmentVariable(setting, null);
        }
    }

    [Fact]
    public void A_sheet_keeps_taps_and_escape_from_the_game_until_it_is_answered()
    {
        using var game = new HeadlessGame(new() { Scene = "stand-in" });
        game.Tap("sheet");
        // While the sheet is open, a touch aimed at the strip beneath must not reach it.
        Assert.Null(game.Host.Input.Reach("strip"));
        Assert.False(HearsEscape());

        game.Tap("UI_Button_OK");
        // The sheet gets half a second to leave after its answer. The strip and the key must then
        // both work again.
        game.Pass(0.5f);
        Assert.NotNull(game.Host.Scenes.FindObject(StandInScreen.StripName));
        Assert.NotNull(game.Host.Input.Reach("strip"));
        Assert.True(HearsEscape());

        bool HearsEscape()
        {
            game.Host.Input.PressBack();
            game.Step();
            return game.Host.Input.BackPressed;
        }
    }
}
