using StandIns;
using TamselFramework;

namespace Tests.Store;

public sealed class AdShopTests
{
    [Fact]
    public void Five_videos_on_the_last_day_of_a_year_count_down_to_midnight_and_then_the_open_page_starts_anew()
    {
        // Starting at 20:00 on 31 December lets the count-down reach midnight and cross into a new
        // year. Day and year change together there.
        using var game = new ShopGame("ad-shop", new() { Clock = new SetClock(new DateTime(2024, 12, 31, 20, 0, 0)), Frame = 0.1f });
        var page = game.Until<VZ_UIWatchADShop>();
        var hasDot = true;
        MarloEventManager.Instance.AddListener<WatchAdShopEvent>(e => hasDot = e.bActive);
        game.World.Ads.Script(AdEnding.Reward);

        // Each text is what one box shows and then pays. Two minutes pass before each video, which
        // is longer than the wait of just under two minutes that the page shows after the one
        // before.
        foreach (var (index, box) in ((string[])["150", "100 1", "300 1", "150 1 1", "500 1 1 30min"]).Index())
        {
            game.Clock.Advance(TimeSpan.FromMinutes(2));
            game.Until(() => hasDot, seconds: 1.5f);
            // The bar counts the videos already watched, so it stands at 0 for the first box and
            // at 0.8 for the fifth.
            Assert.Equal((box, index / 5f), (Preview(page), page.progressBar.Value));
            game.Tap("Watch");
            Assert.Equal(box, string.Join(' ', game.ClaimRewards()));
            Assert.False(hasDot || page.WatchButton.CanUse);
            // The first four videos start the short wait. The fifth is the last of the day, so the
            // page counts down to midnight: five steps of two minutes and the videos themselves
            // leave a little under 3:50.
            Assert.Matches(index < 4 ? @"^01:5\d$" : @"^03:4\d:\d\d$", page.countDownText.Value);
        }
        // The coins are the sum of the five boxes: 150 + 100 + 300 + 150 + 500 = 1200.
        Assert.Equal("1:1200 401:1 402:1 501:1 502:1 503:1 30min", ShopGame.Goods);
        // Tapping a gift only previews it. The fourth box has three goods, and the first slot
        // stays hidden.
        game.Tap(page.giftList[3]);
        Assert.Equal("150 1 1", Preview(page));
        Assert.False(page.rewardList[0].Object.Active);

        game.Clock.Set(new DateTime(2024, 12, 31, 23, 59, 50));
        // Nine seconds end just before midnight, so nothing may change yet. Seven more cross it,
        // and the open page goes back to the first box by itself.
        game.Pass(9);
        Assert.False(hasDot);
        game.Pass(7);
        Assert.Equal((true, 0, "150"), (hasDot, page.WatchCount, Preview(page)));
        game.Tap("Watch");
        game.ClaimRewards();
        Assert.StartsWith("01:5", page.countDownText.Value);
        Assert.Empty(game.Faults);
    }

    [Theory]
    [InlineData(AdEnding.Close)]
    [InlineData(AdEnding.Fail)]
    public void A_video_without_its_reward_changes_nothing_and_can_be_tried_again(AdEnding ending)
    {
        using var game = new ShopGame("ad-shop");
        game.World.Ads.Script(ending);
        game.Tap("Watch");
        game.Pass(3);
        // With neither the count nor the time of the last video set, no wait begins, so the next
        // tap can start a video at once.
        Assert.Equal(("", 0, 0L), (ShopGame.Goods, AdShop.WatchCount, AdShop.WatchTick));

        game.World.Ads.Script(AdEnding.Reward);
        game.Tap("Watch");
        game.Until(() => ShopGame.Goods == "1:150");
    }

    [Theory]
    [InlineData("ad-shop", "Watch")]
    [InlineData("booster-reminder", "UI_Content_FreeGet")]
    public void Without_a_video_the_view_says_so_and_stays_usable(string scene, string button)
    {
        using var game = new ShopGame(scene, new() { HasOutside = false });
        // The second tap must give a second message, which shows that the first one did not leave
        // the button locked.
        game.Tap(button);
        game.Tap(button);
        Assert.Equal(2, game.Messages.Count(message => message.StartsWith("No video right now")));
    }

    [Theory]
    [InlineData(AdEnding.Reward, "1:200")]
    [InlineData(AdEnding.Close, "")]
    public void The_free_coins_pay_what_they_show_for_a_whole_video(AdEnding ending, string goods)
    {
        using var game = new ShopGame("free-coins");
        Status.SetClearedLevel(5);
        game.World.Ads.Script(ending);
        Assert.Equal("200", game.Until<VZ_UIFreeCoinView>().FreeGet.Value);
        game.Tap("UI_Content_FreeGet");
        // The view closes whether or not the video was watched to its end; only the goods differ.
        game.Until(() => !game.Shows<VZ_UIFreeCoinView>());
        Assert.Equal((goods, 0), (ShopGame.Goods, game.PopupCount));
    }

    [Theory]
    [InlineData(AdEnding.Reward, "UI_Content_FreeGet", true)]
    [InlineData(AdEnding.Close, "UI_Content_FreeGet", false)]
    [InlineData(AdEnding.Reward, "round-close", false)]
    public void The_reminder_tells_its_caller_once_whether_the_booster_was_earned(AdEnding ending, string button, bool isEarned)
    {
        using var game = new ShopGame("booster-reminder");
        Status.SetClearedLevel(8);
        game.World.Ads.Script(ending);
        List<bool> answers = [];
        // The answers are collected in a list, so a second call would show up as well as a wrong
        // one. Closing the view counts as not earned, even though a video would have paid.
        game.Until<VZ_UIFreeBoosterRemindView>().Setup(null, answers.Add);
        game.Tap(button);
        game.Pass(3);
        Assert.Equal([isEarned], answers);
    }

    [Fact]
    public void A_view_that_is_destroyed_during_its_video_gets_nothing_from_it()
    {
        using var game = new ShopGame("ad-shop");
        game.World.Ads.Script(AdEnding.Reward);
        game.Tap("Watch");
        // The page is destroyed while its video still runs. The video then ends with a reward that
        // no longer has a view to go to.
        game.Until<VZ_UIWatchADShop>().Object.Destroy();
        game.Pass(3);
        Assert.Equal("", ShopGame.Goods);
    }

    /// <summary>
    /// The first booster may land as either of two kinds, so both are counted. The other two have
    /// one kind each, given twice.
    /// </summary>
    [Theory]
    [InlineData(0, NodeType.H1, NodeType.V1)]
    [InlineData(1, NodeType.Area3, NodeType.Area3)]
    [InlineData(2, NodeType.All, NodeType.All)]
    public void The_free_booster_lands_on_the_board_when_its_popup_has_left(int index, NodeType kind, NodeType otherKind)
    {
        using var game = new PlayedLevel(new() { Start = new() { Level = 12 } });
        game.Until(() => PlayedLevel.CanTap);
        List<bool> answers = [];
        Gallery.StoreStage.Show<VZ_UIFreeBoosterView>(VZ_UIFreeBoosterView.Panel, view => view.Setup(index, answers.Add));
        game.World.Ads.Script(AdEnding.Reward);
        // Counted before the tap, because the board may already hold blocks of that kind.
        var before = Count();
        game.Tap("UI_Content_FreeGet");
        game.Until(() => answers.Count > 0);

        // The caller is told once, exactly one block is added, and level 12 is stored as the last
        // level with a bonus.
        Assert.Equal((true, before + 1, 12), (answers.Single(), Count(), Status.GetLastBonusLevel()));
        game.Pass(3);
        game.Until(() => PlayedLevel.CanTap);
        Assert.Empty(game.Faults);

        int Count() => PlayedLevel.Board.Blocks.Count(cell => cell.StayingNode?.Type == kind || cell.StayingNode?.Type == otherKind);
    }

    /// <summary>
    /// Joins the counts of the visible slots only, since slots that a box does not need are
    /// switched off and not removed.
    /// </summary>
    private static string Preview(VZ_UIWatchADShop page) =>
        string.Join(' ', page.rewardList.Where(slot => slot.Object.Active).Select(slot => slot.itemCount.Value));
}
