using StandIns;
using TamselFramework;
using static Tests.Store.CashGame;

namespace Tests.Store;

/// <summary>The bridge to the cash-out service.</summary>
public sealed class CouponTests
{
    /// <summary>
    /// Money is counted in thousandths of a dollar or at Rp15 a unit: 2.01 becomes 2010, 37500
    /// becomes 2500, and 100 / 15 = 6.67 is rounded to 7. Coins are cut instead, so 99.9 takes 99.
    /// A payment of 12.35 from 12.34, or from a wallet that is not known, takes nothing.
    /// </summary>
    [Theory]
    [InlineData("US", "money", 2.01, "6:-2010")]
    [InlineData("US", "money", 12.35, "")]
    [InlineData("ID", "money", 37500, "6:-2500")]
    [InlineData("ID", "money", 100, "6:-7")]
    [InlineData("US", "tokens", 99.9, "1:-99")]
    [InlineData("US", "tokens", 100, "")]
    [InlineData("US", "stars", 1, "")]
    public void A_payment_takes_its_price_or_nothing_and_its_refund_gives_the_same_back(string country, string wallet, double amount, string change)
    {
        using var game = new CashGame("cash", country);
        var handler = new SdkHandler();
        SetCount(Cash, 12340);
        SetCount(Coins, 99);
        Assert.Equal((country == "ID" ? "185100.00" : "12.34", "99"), (handler.getBalance("money"), handler.getBalance("tokens")));

        Assert.Equal(change, Gain(() => Assert.Equal(change != "", handler.handlerPay("1", wallet, amount))));
        // A refund has to convert the amount exactly as the payment did. If one rounded and the
        // other cut, paying and refunding in turn would create or lose units.
        if (change != "")
            Assert.Equal(change.Replace("-", ""), Gain(() => Assert.True(handler.handlerReturn("1", wallet, amount))));
    }

    [Fact]
    public void What_is_no_amount_is_neither_paid_nor_refunded()
    {
        using var game = new CashGame("cash");
        var (handler, callback) = (new SdkHandler(), game.Until<QZ_OrvikCouponCallback>());
        SetCount(Cash, 5000);
        SetCount(Coins, 5000);
        Assert.Equal("", Gain(() =>
        {
            // The values cover a wrong sign, zero, what is not a number, infinity and a number far
            // too large for a count. Payment and refund must both say no.
            foreach (var wallet in (string[])["money", "tokens"])
                foreach (var amount in (double[])[-1, 0, double.NaN, double.PositiveInfinity, 1e30])
                    Assert.False(handler.handlerPay("1", wallet, amount) || handler.handlerReturn("1", wallet, amount));
            callback.OnRefundCoin("-5");
            callback.OnRefundSh("much");
        }));
        Assert.Equal("6:2010", Gain(() => callback.OnRefundSh("2.01")));
    }

    [Fact]
    public void Start_list_and_history_are_each_asked_again_after_twenty_seconds()
    {
        using var game = new CashGame("cash", prepare: world => world.Coupon.Manner = Manner.Fails);
        var service = game.World.Coupon;
        // The constructor has already let 1.5 seconds pass, so this stands at about 18.5 seconds,
        // just before the first repeat. Three more seconds lead past it.
        game.Pass(17);
        Assert.Equal("Init", Calls());
        game.Pass(3);
        Assert.Equal("Init Init", Calls());

        service.Manner = Manner.Answers;
        game.Until(() => service.Calls.Count == 5);
        service.Manner = Manner.Fails;
        game.Pass(19);
        Assert.Equal("Init Init Init GetCashList GetCashHistory", Calls());
        service.Manner = Manner.Answers;
        // 45 seconds would hold two more repeats. List and history are asked once more each and
        // then no longer, because an answer ends the repeating.
        game.Pass(45);
        Assert.Equal("Init Init Init GetCashList GetCashHistory GetCashList GetCashHistory", Calls());
        Assert.Equal((4, 3), (Manager.CashMoneyList.Count, Manager.CashTokenList.Count));

        // An answer that can't be read is a failure too.
        Manager.OnGetCouponListSuccess("<html>");
        Assert.Equal(4, Manager.CashMoneyList.Count);
        // The unreadable text leaves the four old prizes in place but starts the wait of twenty
        // seconds again, which brings the eighth call.
        game.Until(() => service.Calls.Count == 8, 21);

        string Calls() => string.Join(' ', service.Calls.Select(call => call.Name));
    }

    [Fact]
    public void The_overlay_stays_until_the_history_has_the_order_and_a_late_answer_still_counts()
    {
        using var game = new CashGame("cash", "ID");
        SetCount(Cash, 2000);
        game.World.Coupon.Delay = 2;
        Manager.RedeemProduct("", "812_812", "", "14");
        game.Until<VZ_UITransactionListView>();
        game.Pass(1.5f);
        // The list is already open, but its close button can't be reached while the history is
        // still under way, two seconds being the delay of each answer.
        Assert.Null(game.Host.Input.Reach("round-close"));
        game.Until(() => Manager.CashHistoryList.Count == 1);
        game.Tap("round-close");

        // The answers now come later than the game is willing to wait. Two requests share one
        // overlay, and the notice removes it. The order is still carried out when its answer
        // arrives: two prizes of 1000 units use up the 2000.
        game.World.Coupon.Delay = 18;
        Manager.SendPhoneCode("15551234");
        Manager.RedeemProduct("", "812_812", "", "14");
        Assert.Single(game.Host.Scenes.FindAll<BlockingOverlay>());
        Assert.StartsWith("NO CONNECTION", game.Refusal());
        Assert.False(game.Shows<BlockingOverlay>());
        game.Until(() => Count(Cash) == 0);
    }

    [Fact]
    public void A_late_refusal_takes_the_place_of_the_notice_that_is_open()
    {
        // The failure arrives one second after the game has given up and shown its own notice. The
        // later text must replace the first in a single popup.
        using var game = new CashGame("cash");
        (game.World.Coupon.Manner, game.World.Coupon.Delay) = (Manner.Fails, QZ_OrvikCouponManager.LongestWait + 1);
        Manager.SendPhoneCode("15551234");
        game.Pass(QZ_OrvikCouponManager.LongestWait + 2);
        Assert.Single(game.Host.Scenes.FindAll<VZ_UIVerifyFailView>());
        Assert.DoesNotContain("NO CONNECTION", game.Refusal());
        Assert.Equal(0, game.PopupCount);
    }

    [Fact]
    public void A_process_that_dies_within_a_cash_out_has_paid_no_price_without_an_order()
    {
        using var game = new CashGame("cash", "ID");
        SetCount(Cash, 2000);
        Manager.RedeemProduct("", "812_812", "", "14");
        game.KillAt<ResourceUpdateEvent>("UserStatus", "outside/coupon.json");
        game.Arrive();
        // Balance and history are checked as a pair. 1000 units with an empty history would mean
        // that the price was saved and the order lost.
        Assert.Equal((2000, 0), (Count(Cash), Manager.CashHistoryList.Count));
    }

    [Fact]
    public void The_history_joins_both_wallets_by_time_with_unreadable_times_first()
    {
        // Sorted by time across both wallets, 2019-09 comes before 2020-01 and 2020-05. The entry
        // dated "soon" can't be read and goes to the front, without upsetting the others.
        using var game = new CashGame("cash");
        Manager.SetCashHistory("""
            {"money": [{"cash_id": 1, "created_at": "2020-05-01 06:46:32"}, {"cash_id": 2, "created_at": "2019-09-01 06:46:32"}],
             "tokens": [{"cash_id": 3, "created_at": "2020-01-01 06:46:32"}, {"cash_id": 4, "created_at": "soon"}]}
            """);
        Assert.Equal(["4 tokens", "2 money", "3 tokens", "1 money"], Manager.CashHistoryList.Select(entry => $"{entry["cash_id"]} {entry["type"]}"));
    }

    [Theory]
    [InlineData("62", "62812345", 62, 812345)]
    [InlineData("xy", "62812345", 0, 812345)]
    [InlineData("", "5551234", 7, 5551234)]
    [InlineData("62", "6", 62, 7)]
    public void The_number_of_the_device_is_kept_without_its_calling_code(string code, string phone, int area, long number)
    {
        using var game = new CashGame("cash");
        // Both start at 7, so a 7 in the result means that the value was left alone. An empty code
        // keeps the area and the whole phone number, "xy" gives area 0 but still takes two digits
        // off, and the phone "6" is too short to leave a number, so the old one stays.
        Status.SetPhoneArea(7);
        Status.SetPhoneNumber(7);
        game.World.Coupon.Device = (code, phone);
        Manager.OnInitSuccess();
        Assert.Equal((area, number), (Status.GetPhoneArea(), Status.GetPhoneNumber()));
    }
}
