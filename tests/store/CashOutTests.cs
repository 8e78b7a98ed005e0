using Quarvel.UI;
using StandIns;
using TamselFramework;
using static Tests.Store.CashGame;

namespace Tests.Store;

/// <summary>The cash-out through its views, with mouse and keyboard.</summary>
public sealed class CashOutTests
{
    private const string Next = "UI_Button_Continue", Send = "UI_Redeem_Verify_Send", Confirm = "UI_Button_Verify";

    [Fact]
    public void A_dollar_is_paid_out_by_email_and_code_and_stays_in_the_list()
    {
        // The address starts with a size tag on purpose. It has to show up as typed, both in the
        // field and in the order, so neither text may read tags.
        const string address = "<size=90>fox@example.org";
        using var game = new CashGame("cash");
        // 1000 units make a dollar. Of 2015 units the $1 prize takes 1000 and leaves 1015, which
        // the balance shows as 1.0 and some more digits.
        SetCount(Cash, 2015);
        game.Tap("balance");
        game.Tap("UI_Button_CashOut");
        game.Type("Email", address);
        Assert.False(game.Until<VZ_UIRedeemPaypalView>().EmailField.Text.ReadsTags);
        game.Tap(Next);
        // The hyphen is dropped before the number is kept: area 1 and number 5551234 are stored
        // apart.
        game.Type("Phone", "555-1234");
        game.Tap(Send);
        game.Type("Code", game.SentCode());
        game.Tap(Confirm);

        var order = game.Until<VZ_TransactionCell>();
        Assert.Equal(("$1 Paypal Payment", "Email:" + address, "1", "order-waiting"), Read(order));
        Assert.False(order.Email.ReadsTags);
        game.Pass(1);
        Assert.Equal((1015, 1, 5551234), (Count(Cash), Status.GetPhoneArea(), Status.GetPhoneNumber()));
        Assert.StartsWith("1.0", game.Until<VZ_UIDollarShow>().currentDollar.Value);
        Assert.Equal((false, 2), (game.Shows<RedeemStep>(), game.PopupCount));
        Assert.Null(game.Host.Scenes.FindObject(StandInScreen.StripName));
        // The address is personal data, so no log line may hold any part that contains its name
        // and at sign.
        Assert.DoesNotContain(game.Host.Log.Lines, line => line.Text.Contains("fox@"));

        // The clock moves on by a minute during the restart. That the order now reads as done,
        // with the same address and price, shows that it was kept and that its state came from the
        // service again.
        game.Restart(() => game.Clock.Advance(TimeSpan.FromMinutes(1)));
        game.Arrive();
        game.Tap("history");
        Assert.Equal(("$1 Paypal Payment", "Email:" + address, "1", "order-done"), Read(game.Until<VZ_TransactionCell>()));
        Assert.Equal((1015, 19), (Count(Cash), new CashProduct(Manager.CashMoneyList[^1]).Stock));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Rupiah_go_to_an_account_that_is_typed_twice()
    {
        using var game = new CashGame("cash-page", "ID");
        Redeem(game, 3);
        game.Type("Account", "812");
        game.Tap(Confirm);
        Assert.Contains("digits only", game.Refusal());
        game.Type("Account", "812");
        game.Type("Again", "813");
        game.Tap(Confirm);
        Assert.Contains("numbers differ", game.Refusal());

        // A leading zero does not count: 0812 and 812 are taken as the same account, and both
        // reach the service as 812.
        game.Type("Account", "0812");
        game.Type("Again", "812");
        game.Tap(Confirm);
        Assert.Equal(("Rp15000 OVO/DANA Payment", "ID:812", "15000", "order-waiting"), Read(game.Until<VZ_TransactionCell>()));
        Assert.Equal("CashCommit(, 812_812, 14)", game.World.Coupon.Calls.Single(call => call.Name == "CashCommit").ToString());
        // One unit is worth Rp15, so Rp15000 costs 1000 units. The 11340 that are left mean that
        // the scene began with 12340.
        Assert.Equal(11340, Count(Cash));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void A_Brazilian_card_is_taken_on_the_sheet_of_the_service()
    {
        using var game = new CashGame("cash-page", "BR");
        Assert.Equal(["R$10", "Gift Card", "Left:", "20", "8000"], TextsOf(game.Host.Scenes.FindAll<RedeemCard>()[5].Object));
        // Gain spans both attempts. A sheet that is cancelled must cost nothing, so the sum is the
        // price of 8000 coins once and not twice.
        Assert.Equal("1:-8000", Gain(() =>
        {
            Redeem(game, 5);
            game.Tap("StandIn_Cancel");
            game.Pass(0.5f);
            Redeem(game, 5);
            game.Tap("StandIn_Take");
        }));
        Assert.Equal(("$10 Uber Payment", "", "8000", "order-waiting"), Read(game.Until<VZ_TransactionCell>()));
    }

    [Theory]
    [InlineData("US", 0, "THAT DIDN’T WORK: This prize is sold out. Please choose another one.")]
    [InlineData("US", 2, "NOT ENOUGH: You need $1.00 more. This prize costs $5.")]
    [InlineData("US", 6, "NOT ENOUGH: You need 87550 more coins for this prize.")]
    [InlineData("ID", 2, "NOT ENOUGH: You need Rp15000.00 more. This prize costs Rp75000.")]
    [InlineData("ID", 5, "NOT ENOUGH: You need 7550 more coins for this prize.")]
    public void A_prize_that_cannot_be_had_says_why(string country, int cell, string said)
    {
        using var game = new CashGame("cash-page", country);
        // 4000 units are $4.00 or Rp60000, which leaves $1.00 missing for the $5 prize and Rp15000
        // for the one of Rp75000. Coins are not set here, so the coin cases count from what the
        // scene gives.
        SetCount(Cash, 4000);
        Assert.Equal("", Gain(() => Redeem(game, cell)));
        Assert.Equal(said, game.Refusal());
        Assert.Equal(0, game.PopupCount);
    }

    /// <summary>
    /// Tests both sides of the limit: a balance equal to the price opens the first step, and one
    /// unit less opens the refusal instead. $5 and Rp75000 both come to 5000 units.
    /// </summary>
    [Theory]
    [InlineData("US", 2, Cash, 5000, true)]
    [InlineData("US", 2, Cash, 4999, false)]
    [InlineData("ID", 2, Cash, 5000, true)]
    [InlineData("US", 4, Coins, 5000, true)]
    [InlineData("US", 4, Coins, 4999, false)]
    public void Exactly_the_price_is_enough(string country, int cell, int item, int held, bool isEnough)
    {
        using var game = new CashGame("cash-page", country);
        SetCount(item, held);
        Redeem(game, cell);
        Assert.Equal((isEnough, !isEnough), (game.Shows<RedeemStep>(), game.Shows<VZ_UIVerifyFailView>()));
    }

    [Fact]
    public void An_order_shows_its_time_in_the_zone_of_the_clock()
    {
        var zone = TimeZoneInfo.CreateCustomTimeZone("east", new TimeSpan(7, 10, 0), null, null);
        // Built on HeadlessGame directly, because the constructor of CashGame takes no clock.
        using var game = new HeadlessGame(new() { Scene = "cash", Clock = new SetClock(new DateTime(2024, 5, 1), zone) });
        game.Tap("history");
        game.Pass(2);
        // The service sends its times in UTC. 20:00 plus the 7:10 of the zone is 27:10, so the
        // order must show 03:10 of the following day, with the date moved on as well.
        Manager.SetCashHistory("""{"money": [{"cash_id": 1, "created_at": "2024-04-30 20:00:00"}]}""");
        Assert.Equal("05/01/2024 03:10AM", game.Until<VZ_TransactionCell>().DateTimeText.Value);
    }

    [Fact]
    public void A_price_in_rupiah_may_be_larger_than_32_bits()
    {
        using var game = new CashGame("cash-page", "ID");
        SetCount(Cash, 4000);
        // 3000000000 lies above 2147483647, the largest signed 32-bit number. The 4000 units held
        // are Rp60000, so Rp2999940000 are missing; a price cut to 32 bits would give another
        // text.
        Manager.SetCashList("""{"money":[{"id":1,"amount":1,"price":3000000000,"worth":"3000000000","type":6}]}""");
        Redeem(game, 0);
        Assert.Equal("NOT ENOUGH: You need Rp2999940000.00 more. This prize costs Rp3000000000.", game.Refusal());
    }

    [Fact]
    public void Each_refusal_on_the_way_has_its_text_and_costs_nothing()
    {
        using var game = new CashGame("cash-page");
        Redeem(game, 4);
        Refused(Next, "Email cannot be empty");
        game.Type("Email", "fox");
        Refused(Next, "Email format error");
        // With an @ in the text the email step lets go. The next refusal is already that of the
        // phone step.
        game.Type("Email", "@");
        game.Tap(Next);
        Refused(Send, "Mobile phone number cannot be empty");
        game.Type("Phone", "5551234");
        Refused(Confirm, "Verification code cannot be empty");
        // Five codes may be sent in a row without a refusal; the sixth request within the same
        // minute is turned down.
        for (var i = 0; i < 5; i++)
            game.Tap(Send);
        Refused(Send, "Too many tries.");
        game.Type("Code", "0");
        Refused(Confirm, "This code is not right.");

        // The same wrong code is sent again while the service first fails and then stays silent.
        // The texts must differ, so that the player can tell a failure from a missing connection.
        game.World.Coupon.Manner = Manner.Fails;
        Refused(Confirm, "THAT DIDN’T WORK: Something went wrong.");
        game.World.Coupon.Manner = Manner.Silent;
        Refused(Confirm, "NO CONNECTION: Please check");

        game.World.Coupon.Manner = Manner.Answers;
        // The coins drop to one below the price of 5000 after the prize was picked. The balance
        // therefore has to be checked again at the end, and the right code alone does not bring an
        // order.
        SetCount(Coins, 4999);
        game.Tap("Code");
        game.Host.Input.Type(EditKey.Backspace);
        game.Type("Code", game.SentCode());
        Refused(Confirm, "NOT ENOUGH: This can’t be exchanged now.");
        Assert.Empty(Manager.CashHistoryList);

        // A minute later the limit on codes is lifted and a new one arrives. Closing the view must
        // then also take away the strip that shows it.
        game.Clock.Advance(TimeSpan.FromMinutes(1));
        game.Tap(Send);
        Assert.Equal(4, game.SentCode().Length);
        game.Tap("XQ_PhoneVerifyView/round-close");
        game.Until(() => game.Host.Scenes.FindObject(StandInScreen.StripName) == null, 2);

        // Wraps the tap and the reading of the popup in Gain, so that a refusal with the right
        // text still fails the test if any item count has changed.
        void Refused(string button, string text) => Assert.Equal("", Gain(() =>
        {
            game.Tap(button);
            Assert.Contains(text, game.Refusal());
        }));
    }

    [Fact]
    public void The_page_follows_the_list_of_the_service()
    {
        // The service is silent from the start, so the page begins empty and then shows just the
        // lists that the test hands over itself.
        using var game = new CashGame("cash-page", prepare: world => world.Coupon.Manner = Manner.Silent);
        var page = game.Until<VZ_GameCash>();
        Assert.Equal(["No prizes here right now."], TextsOf(page.Content));

        // Prize 2 has been cashed before, so its card says SOLD OUT although three are left in the
        // list. For prize 1 the worth of 5.9 is cut to $5, not rounded up to $6.
        Status.AddTriggeredCash(2);
        Manager.SetCashList("""{"money": [{"id": 1, "amount": 3, "price": 5, "worth": "5.9"}, {"id": 2, "amount": 3}]}""");
        Assert.Equal(["$5", "Cash by e-mail", "Left:", "3", "5<size=40>USD</size>"], TextsOf(page.PayPalGrid.Child(0)));
        Assert.Contains("SOLD OUT", TextsOf(page.PayPalGrid.Child(1)));
        Assert.Equal(1025.4f, page.Content.Size.Y, 0.01f);
        Assert.Equal(-1046.33f, page.AmzGroup.AnchoredPosition.Y, 0.01f);

        Manager.SetCashList("""{"tokens": [{"id": 3, "amount": 1, "price": 100000, "worth": "25"}]}""");
        // A new list replaces the old one as a whole. It names no money prizes, so both earlier
        // cards must be gone and the single coin card remains.
        Assert.Equal("100K", Assert.Single(game.Host.Scenes.FindAll<RedeemCard>()).Price.Value);
    }

    [Fact]
    public void The_counters_of_a_level_tell_the_first_price_in_coins_and_open_the_balance()
    {
        using var game = new PlayedLevel(new HeadlessOptions { Start = new() { Level = 2 } });
        // The message at the end names the first coin price, so the test has to wait until the
        // list of coin prizes is loaded and not just until the level can be played.
        game.Until(() => PlayedLevel.CanTap && QZ_OrvikCouponManager.Instance?.CashTokenList.Count > 0);
        var counters = game.Until<QZ_NerraHUD>().Object.GetAllInChildren<ItemCounter>();
        game.Tap(counters.Single(counter => counter.ItemId == Cash).Object);
        // In a level the balance opens without the way to the cash page that it offers on the map.
        Assert.DoesNotContain("EXCHANGE", TextsOf(game.Until<VZ_UIDollarShow>().Object));
        game.Tap("round-close");

        var messages = Hear<ShowMessageEvent>();
        game.Tap(counters.Single(counter => counter.ItemId == Coins).Object);
        Assert.StartsWith("Collect 5000 coins", Assert.Single(messages).message);
    }

    [Theory]
    [InlineData("cash", "balance", "in a level", "rules", "e-mail", "gift card", "phone", "wallet", "failure", "all marks")]
    [InlineData("level-gift", "preview 5", "claim 5")]
    [InlineData("login-bonus", "day 5")]
    public void Twenty_openings_leave_nothing_behind(string scene, params string[] views)
    {
        using var game = new CashGame(scene);
        var column = game.Host.Scenes.FindObject(Gallery.ButtonColumn.Name)!;
        // A set keeps equal entries once. It ends with a single entry just when all twenty rounds
        // left the same footprint and number of popups. The rounds are compared with one another
        // and not with the state before the first, so what is loaded once and kept does no harm.
        var held = new HashSet<(Footprint Footprint, int Popups)>();
        for (var round = 0; round < 20; round++)
        {
            // No frame passes between the presses, so the views of a round are opened on top of
            // one another before they are closed together.
            foreach (var view in views)
                column.Find(view)!.Get<Button>()!.Press();
            game.Step(2);
            game.Host.Scenes.FindAll<StorePopup>().ForEach(popup => popup.Close());
            game.Pass(0.8f);
            held.Add((Footprint.Of(game.Host), game.PopupCount));
        }
        Assert.Equal(0, Assert.Single(held).Popups);
        Assert.Empty(game.Faults);
    }

    /// <summary>Scrolls to a cell of the page and taps its price.</summary>
    private static void Redeem(CashGame game, int cell)
    {
        var button = game.Host.Scenes.FindAll<RedeemCard>()[cell].Object.Find("Redeem")!;
        // The condition also does the work: as long as the button can't be reached, it turns the
        // wheel by one notch and lets Until ask again. Without the scrolling, a tap on a cell
        // below the edge would miss.
        game.Until(() =>
        {
            if (game.Host.Input.Reach(button) != null)
                return true;
            game.Host.Input.Wheel(new(540, 600), -1);
            return false;
        });
        game.Tap(button);
    }

    /// <summary>
    /// The price comes from the cash text or the coin text, whichever group is shown. Single throws
    /// unless exactly one status mark is active, so reading an order also checks that its marks
    /// exclude each other.
    /// </summary>
    private static (string Title, string Address, string Price, string Mark) Read(VZ_TransactionCell cell) => (
        cell.Title.Value, cell.Email.Value, (cell.CashGroup.Active ? cell.CashAmount : cell.CoinAmount).Value,
        cell.Status.Children.Single(mark => mark.Active).Name);
}
