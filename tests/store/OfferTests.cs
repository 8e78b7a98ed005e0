/*
 * Checks the shop's limited offers: when each opens and ends, what it shows, and that its view
 * leaves for good. Most tests build a ShopGame on a named gallery scene, whose constructor waits
 * for the stage and subscribes to the event bus; they then tap objects by name and read singletons
 * or the texts of the view. The sale's time arithmetic needs no game, because TimeLeft takes the
 * present time as an argument.
 */
using TamselFramework;

namespace Tests.Store;

public sealed class OfferTests
{
    [Fact]
    public void An_offer_for_new_players_opens_at_its_level_ends_with_its_day_and_is_sold_once()
    {
        using var game = new ShopGame("products");
        var offers = VZ_NewPlayerGiftController.Instance;
        Assert.Equal((0, false), (offers.GetCanOpenGift(11), offers.CheckOpenCurrentGift()));
        // Tuple elements are evaluated from left to right. GetCanOpenGift(30) is the only other
        // call between the false and the true answer of CheckOpenCurrentGift, so keep this order.
        Assert.Equal((2, true, false), (offers.GetCanOpenGift(30), offers.CheckOpenCurrentGift(), offers.CanOpenAnotherGift()));
        game.Clock.Advance(TimeSpan.FromHours(24));
        Assert.Equal((false, true, -1), (offers.CheckOpenCurrentGift(), offers.CanOpenAnotherGift(), offers.GetOpenGift()));

        Status.SetClearedLevel(12);
        offers.TryOpenGift();
        Assert.True(VZ_UserStatusManager.bNewPlayerGiftNeedQuit);
        VZ_NewPlayerGiftView.Open();
        Assert.Equal(["500", "1h", "2", "2", "1", "1"], game.Until<VZ_NewPlayerGiftView>().rewardItems.SelectMany(TextsOf));
        game.Tap("button-green");
        game.Tap("StandIn_Take");
        game.ClaimRewards();
        game.Until(() => !game.Shows<VZ_NewPlayerGiftView>());
        Assert.Equal((false, 0), (offers.CheckOpenCurrentGift(), offers.GetCanOpenGift(12)));
        // The tick lies an hour ahead; rounding to whole minutes absorbs the seconds that pass
        // between setting and reading it.
        Assert.Equal(60, Math.Round(new TimeSpan(offers.GetOpenGiftTick() - UnbiasedTime.Instance.Now.Ticks).TotalMinutes));
    }

    [Theory]
    [InlineData(1, 6, 11, 5)]
    [InlineData(-1, 6, 11, 5)]
    [InlineData(1, 24, 11, 13)]
    [InlineData(1, 6, 17, 0)]
    public void A_sale_that_began_at_ten_ends_after_its_hours_or_at_midnight(int sign, int hours, int hourNow, int hoursLeft)
    {
        var day = new DateTime(2024, 5, 31);
        // From 10:00, six hours end at 16:00, so 11:00 leaves 5 and 17:00 leaves 0 instead of a
        // negative span. Twenty-four hours are cut off at midnight, which leaves 13. The sign of
        // the start tick must not matter, because a bought sale keeps its tick negated.
        Assert.Equal(TimeSpan.FromHours(hoursLeft), VZ_UIPackSale.TimeLeft(sign * day.AddHours(10).Ticks, hours, day.AddHours(hourNow)));
    }

    [Fact]
    public void The_sale_shows_its_row_or_else_the_sample_prices()
    {
        using var game = new ShopGame("pack-sale");
        var view = game.Until<VZ_UIPackSaleView>();
        Assert.Equal(["PACK SALE", "3500", "+", "6h", "10", "$19.99", "$9.99", "50%"], TextsOf(view.Object)[..^1]);
        view.SetUp(null);
        game.Step();
        // With null the same view falls back to its sample texts, five instead of eight. The last
        // text is left out of both comparisons.
        Assert.Equal(["SPECIAL OFFER", "0", "$12.99", "$3.99", "60%"], TextsOf(view.Object)[..^1]);
    }

    [Theory]
    [InlineData("no-ads", "button-green", "StandIn_Take")]
    [InlineData("double-coin", "UI_Common_OPEN", "XQ_DiamondView/round-close")]
    [InlineData("starter-pack", "UI_Common_OPEN", "XQ_DiamondView/round-close")]
    public void An_offer_is_gone_when_what_it_led_to_has_ended(string scene, string button, string end)
    {
        using var game = new ShopGame(scene);
        game.Tap(button);
        game.Tap(end);
        game.Until(() => !game.Shows<StorePopup>(), seconds: 2);
    }

    [Fact]
    public void A_package_sends_its_coins_off_once_and_then_says_that_it_was_collected()
    {
        using var game = new ShopGame("gift-package");
        var view = game.Until<VZ_UIGiftPackageView>();
        List<string> heard = [];
        MarloEventManager.Instance.AddListener<PlayMapGiftGainingEvent>(e =>
            heard.Add($"{e.count} from slot {view.giftImages.IndexOf(e.flyingObject.Image)}"));
        MarloEventManager.Instance.AddListener<MapRewardCollectEvent>(_ => heard.Add($"collected {view.HaveLife()}"));
        game.Tap(view.fading.Object);
        // Closing again on top of the tap must not send the coins a second time, so one gain and
        // one collection are expected.
        view.Close();
        game.Until(() => !view.IsAlive());
        Assert.Equal(["200 from slot 1", "collected False"], heard);
        Assert.Empty(game.Faults);
    }

    [Theory]
    [InlineData("coin-shop")]
    [InlineData("new-player-gift")]
    [InlineData("pack-sale")]
    [InlineData("no-ads")]
    [InlineData("double-coin")]
    [InlineData("starter-pack")]
    [InlineData("gift-package")]
    [InlineData("free-coins")]
    [InlineData("booster-reminder")]
    [InlineData("welcome-back")]
    [InlineData("rating")]
    [InlineData("feedback")]
    [InlineData("share")]
    [InlineData("connect")]
    [InlineData("like")]
    public void A_view_that_was_opened_and_closed_twenty_times_leaves_nothing_behind(string scene)
    {
        using var game = new ShopGame(scene, new() { Frame = 0.25f });
        var open = game.Host.Scenes.FindObject(Gallery.ButtonColumn.Name)!.GetInChildren<Button>()!;
        // The baseline is taken after the first close, so whatever the first showing loads once
        // and keeps is not counted as a leak.
        var before = CloseTwice();
        for (var round = 0; round < 20; round++)
        {
            open.Press();
            game.Step(3);
            Assert.Equal(before, CloseTwice());
        }
        Assert.Equal(0, before.Popups);
        Assert.Empty(game.Faults);

        (Footprint Footprint, int Popups) CloseTwice()
        {
            var view = game.Host.Scenes.Find<StorePopup>()!;
            view.Close();
            // The second call must do no harm to a view that is already closing.
            view.Close();
            game.Pass(2);
            return (Footprint.Of(game.Host), game.PopupCount);
        }
    }
}
