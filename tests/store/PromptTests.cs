/*
 * Checks the prompts that ask the player for a rating, a like, a login or feedback. The rating
 * test runs on a PlayedLevel, because its prompt comes from the level exit and must be tried again
 * after a restart; the other prompts open as gallery scenes through ShopGame. Each is tapped
 * through to its end, and then the saved status, the opened pages or the requests to the server
 * are compared.
 */
using System.Text.Json.Nodes;

namespace Tests.Store;

public sealed class PromptTests
{
    [Theory]
    [InlineData("UI_Common_RateNow", 1000, false)]
    [InlineData("UI_Common_NotNow", 0, true)]
    public void A_rating_after_level_ten_pays_once_and_only_without_one_the_prompt_comes_again(string button, int coins, bool comesAgain)
    {
        using var game = new PlayedLevel(new() { Start = new() { Level = 11 }, Frame = 0.1f });
        var before = Count(VZ_UserItem.diamondId);
        Assert.True(AsksAfter(10));
        game.Tap(button);
        if (coins > 0)
        {
            // Waits for the final number and not just for the view, so the tap comes when the full
            // x1000 is shown.
            game.Until(() => game.Host.Scenes.Find<VZ_UIReward>()?.number.Value == $"x{coins}");
            game.Tap(VZ_UICommonPopup.Panel);
        }
        game.UntilMap();
        game.Pass(2);
        // Comparing with the count from before keeps the test independent of the coins that the
        // player starts with.
        Assert.Equal(coins, Count(VZ_UserItem.diamondId) - before);

        // The second question is put to a restarted game, so the answer to the first must have
        // been saved.
        game.Restart();
        game.Until(() => QZ_NerraGameMain.IsGamePlaying);
        Assert.Equal(comesAgain, AsksAfter(25));

        // Sets the cleared level and the skip flag before calling the level exit, since both must
        // be in place by then. The prompt gets half a second to appear, and finding none counts as
        // not asked.
        bool AsksAfter(int level)
        {
            Status.SetClearedLevel(level);
            QZ_GameMain.Instance!.bSkipTurnable = true;
            LevelExit.TryShowTurntableView();
            game.Pass(0.5f);
            return game.Host.Scenes.Find<VZ_UIRating>() != null;
        }
    }

    [Theory]
    [InlineData(null, 1)]
    [InlineData("https://fairground.example/page", 0)]
    public void The_like_prompt_notes_its_coins_and_closes_when_the_player_is_back(string? page, int messages)
    {
        using var game = new ShopGame("like");
        game.Host.Pause(true);
        // A pause and return before the tap must not close the prompt, or the button below could
        // not be found.
        game.Host.Pause(false);
        Environment.SetEnvironmentVariable("FAIRGROUND_SOCIAL_PAGE", page);
        try
        {
            game.Tap("UI_Like_Button");
        }
        finally
        {
            // The variable belongs to the whole process, so it is cleared even when the tap
            // throws; otherwise later tests would see this page.
            Environment.SetEnvironmentVariable("FAIRGROUND_SOCIAL_PAGE", null);
        }
        game.Until(() => !game.Shows<VZ_UIFBLikeView>(), seconds: 1);
        Assert.Equal((100L, page ?? "", messages), (Status.GetFBLikeReward(), game.Host.Device.Opened.Single(), game.Messages.Count));
    }

    [Theory]
    [InlineData("connect", "UI_Button_Connect")]
    [InlineData("share", "button-orange")]
    public void A_social_prompt_leads_through_the_login_and_then_closes(string scene, string button)
    {
        using var game = new ShopGame(scene);
        game.World.Social.Script = StandIns.SocialStandIn.Answer.Accept;
        game.Tap(button);
        game.Until(() => !game.Shows<StorePopup>(), seconds: 5);
        Assert.True(TamselFramework.VZ_FacebookUtility.IsLoggedIn);
        // A first login leaves a popup of its own.
        Assert.Equal(game.Host.Scenes.FindAll<VZ_UICommonPopup>().Count, game.PopupCount);
        Assert.Empty(game.Faults);
    }

    /// <summary>
    /// The length is judged before the address: 19 characters fail even with a good address. An
    /// empty address and one without an @ have complaints of their own, while a lone "@" passes,
    /// and null means no complaint.
    /// </summary>
    [Theory]
    [InlineData(19, "fox@example.org", LanguageEnum.UI_Message_EmailError1)]
    [InlineData(20, "", LanguageEnum.UI_Message_EmailError2)]
    [InlineData(20, "fox.example.org", LanguageEnum.UI_Message_EmailError3)]
    [InlineData(20, "@", null)]
    public void Feedback_needs_twenty_characters_and_an_address(int length, string address, LanguageEnum? complaint) =>
        Assert.Equal(complaint, VZ_UIFeedback.Complaint(new string('a', length), address));

    [Fact]
    public void Feedback_from_the_rating_prompt_reaches_the_server_and_closes_both()
    {
        using var game = new ShopGame("rating");
        game.Tap("UI_Button_ContactUs");
        var form = game.Until<VZ_UIFeedback>();
        game.Tap(form.input.Object);
        game.Host.Input.Type("More popcorn levels, please!");
        game.Tap("UI_Button_Send");
        // The text has 28 characters and so passes the length rule, which leaves the missing
        // address as the first complaint.
        Assert.Equal(["Please enter your e-mail address."], game.Messages);
        game.Tap(form.email.Object);
        game.Host.Input.Type("fox@example.org");
        game.Tap("UI_Button_Send");
        game.Until(() => !game.Shows<StorePopup>(), seconds: 1);

        var sent = Assert.Single(game.World.Server.Requests, request => request.Path == "/feedback/add_feedback");
        Assert.Equal("More popcorn levels, please!", (string?)JsonNode.Parse(sent.Text)!["content"]);
        var status = Status;
        // The feedback is counted in total and for the day and its address is kept, but the rating
        // time stays 0.
        Assert.Equal((1L, 1L, "fox@example.org", 0L), (status.GetFeedback(), status.GetFeedbackDaily(), status.GetFeedbackEmail(), status.GetRatingTime()));
    }
}
