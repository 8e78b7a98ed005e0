/*
 * Tests the gifts that wait at certain levels, first through LevelGiftManager and then through
 * icon, claim view and preview. Two values in the user status decide everything here: the last
 * gift taken and the highest level cleared. The tests set both, then claim and compare the gain,
 * the event for the animation and the next gift on offer. AtGift prepares the state in which the
 * gift of level 10 is ready, with a chosen ending for the video.
 */
using StandIns;
using static Tests.Store.CashGame;
using StatusType = VZ_UserStatus.StatusType;

namespace Tests.Store;

public sealed class LevelGiftTests
{
    private static LevelGiftManager Gifts => LevelGiftManager.Instance;

    [Fact]
    public void The_nearest_gift_is_the_first_above_the_last_one_taken()
    {
        using var game = new CashGame("level-gift");
        (int Claimed, int Cleared, int? Level, bool Reachable, bool IsOpen)[] cases =
        [
            (0, 0, 3, false, false), (0, 2, 3, false, true), (0, 3, 3, true, true), (0, 40, 3, true, true),
            (10, 14, 15, false, true), (11, 40, 15, true, true), (60, 60, null, false, false),
        ];
        // Sorted this way, the cleared level never falls from case to case, while the last claimed
        // one does, from 10 back to 0.
        foreach (var expected in cases.OrderBy(one => one.Cleared))
        {
            Status.SetStatus(StatusType.LatestClaimedLevelGift, expected.Claimed);
            Status.SetClearedLevel(expected.Cleared);
            var (gift, reachable) = Gifts.GetNearestUnclaimedBonus();
            // A gift opens before it can be taken: with 2 levels cleared, the gift of level 3 is
            // open but not reachable, and with 3 it is both. After the claim at 60 there is no
            // gift left and the level is null.
            Assert.Equal(expected, (expected.Claimed, expected.Cleared, gift?.Level, reachable, Gifts.IsOpen()));
        }
    }

    [Fact]
    public void A_gift_that_is_not_reached_was_passed_or_does_not_exist_gives_nothing()
    {
        using var game = new CashGame("level-gift");
        Status.SetClearedLevel(9);
        Assert.Equal("1:200 501:1", Gain(() => Gifts.ClaimLevelGift(6, false, false)));
        // Gift 6 has just been taken, which decides the rest: 10 lies above the 9 cleared levels,
        // 6 would be a second time, 3 was passed over and 7 has no gift.
        foreach (var level in (int[])[10, 6, 3, 7])
            Assert.Equal("", Gain(() => Gifts.ClaimLevelGift(level, true, true)));
    }

    [Theory]
    [InlineData(AdEnding.Reward, "UI_Button_ClaimX2", "1:600 502:2 401:2", "LevelGift10Double")]
    [InlineData(AdEnding.Reward, "UI_Button_Claim", "1:300 502:1 401:1", "LevelGift10AD")]
    [InlineData(AdEnding.None, "UI_Button_Claim", "1:300 502:1 401:1", "LevelGift10")]
    public void The_icon_opens_its_gift_which_pays_once_and_then_counts_towards_the_next(AdEnding ads, string button, string gain, string trigger)
    {
        using var game = AtGift(ads);
        var shown = Hear<ShowRewardAnimEvent>();
        Assert.Equal(gain, Gain(() =>
        {
            game.Tap("LevelGiftIcon");
            game.Tap(button);
            game.Until(() => shown.Count > 0);
        }));

        // The animation gets its own list of items and counts. It must match what was really
        // credited, or the player would see another reward than the one received.
        Assert.Equal(gain, string.Join(' ', shown[0].itemIDList.Zip(shown[0].itemCountList, (id, count) => $"{id}:{count}")));
        // The word boundaries matter, since LevelGift10 is also the beginning of LevelGift10AD and
        // LevelGift10Double and would otherwise be found in them.
        Assert.Matches($@"\b{trigger}\b", File.ReadAllText(Path.Combine(game.Folder, "outside/analytics.log")));
        Assert.Equal(["LEVEL 15"], TextsOf(game.Until<LevelGiftIcon>().Object));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void After_a_skipped_video_the_gift_stays_and_no_longer_opens_by_itself()
    {
        using var game = AtGift(AdEnding.Close);
        Assert.Equal("", Gain(() =>
        {
            game.Tap("LevelGiftIcon");
            game.Tap("UI_Button_ClaimX2");
            Assert.Equal("Something went wrong. Please try again later.", game.Until<MessageBoxView>().msgTxt.Value);
            game.Until<MessageBoxView>().OnOKButtonClicked();
            game.Until(() => !game.Shows<LevelGiftClaimView>());
        }));
        // The flag is set although nothing was claimed, and it keeps the view from opening by
        // itself again. The gift can still be reached through its icon.
        Assert.Equal((1, 0), (Status.GetStatus(StatusType.LevelGiftViewOpenFlag), game.PopupCount));
        Assert.True(Gifts.GetNearestUnclaimedBonus().Reachable);
    }

    [Fact]
    public void The_preview_shares_five_rewards_out_on_two_rows_and_leads_to_the_next_level()
    {
        using var game = new CashGame("level-gift");
        var starts = Hear<StartLevelViewShowEvent>();
        game.Tap("preview 5");
        var view = game.Until<LevelGiftDisplayView>();
        Assert.Equal(["350", "1", "1"], TextsOf(view.line1));
        Assert.Equal(["1", "1h"], TextsOf(view.line2));
        Assert.Equal("Win level 20 to open this gift!", view.descTxt.text);

        game.Tap("UI_Button_Continue");
        game.Until(() => starts.Count == 1);
    }

    private static CashGame AtGift(AdEnding ads)
    {
        // The base setup scripts a rewarded video first and calls prepare after it, so the ending
        // given here wins. With 6 taken and 12 cleared, the nearest gift is that of level 10.
        var game = new CashGame("level-gift", prepare: world => world.Ads.Ending = ads);
        Status.SetStatus(StatusType.LatestClaimedLevelGift, 6);
        Status.SetClearedLevel(12);
        return game;
    }
}
