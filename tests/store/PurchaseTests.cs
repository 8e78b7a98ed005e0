using System.Text.Json.Nodes;
using StandIns;
using TamselFramework;
using static IAPData.IAPState;

namespace Tests.Store;

public sealed class PurchaseTests
{
    private const string Failure = "The purchase did not go through.";

    /// <summary>
    /// Looked up anew on each use, so that after a restart it answers for the manager that is
    /// current then.
    /// </summary>
    private static VZ_UserSocial Receipts => VZ_UserSocialManager.Instance.SocialSave;

    /// <summary>
    /// The goods use the notation of ShopGame.Goods, and "shown" lists the texts of the reward
    /// view: pack_1 books "401:5 120min" and shows "5 2h". An empty "shown" means that no reward
    /// view is expected, and a null "closing" that no event ends the purchase.
    /// </summary>
    [Theory]
    [InlineData("coins_650", 3.99, "1:650", "", "DiamondPurchaseSucceedEvent", false)]
    [InlineData("pack_1", 4.99, "1:1500 401:5 120min", "1500 5 2h", "ShowUnlimitedViewEvent", true)]
    [InlineData("welcome_1", 1.99, "1:500 401:2 501:2 502:1 503:1 60min", "500 1h 2 2 1 1", "OnCloseEvent", false)]
    [InlineData("no_ads", 2.99, "", "", "FinishNoAdsPurchaseEvent", true)]
    [InlineData("weekly_card", 4.99, "1:100", "", null, true)]
    [InlineData("unlimited_2h", 0.99, "120min", "", "ShowUnlimitedViewEvent", false)]
    public void A_product_gives_its_goods_once_and_ends_with_its_event(string product, double price, string goods, string shown, string? closing, bool endsAds)
    {
        using var game = new ShopGame("products");
        game.Tap(product);
        game.Tap("StandIn_Take");
        game.Until(() => game.Heard.Contains("unblock"));
        // The goods are already booked when the input is released, before the player claims
        // anything in the reward view.
        Assert.Equal(goods, ShopGame.Goods);
        if (shown != "")
        {
            // The closing event must wait until the rewards are claimed.
            Assert.Equal(["block", "unblock"], game.Heard);
            Assert.Equal(shown, string.Join(' ', game.ClaimRewards()));
        }
        // The stage answers the view of unlimited lives with its closing at once.
        if (closing == nameof(ShowUnlimitedViewEvent))
            game.Heard.Remove(nameof(CloseUnlimitedViewEvent));
        // Remove takes out only the first match, so a second closing would still fail this
        // comparison.
        Assert.Equal(closing == null ? ["block", "unblock"] : ["block", "unblock", closing], game.Heard);

        game.Restart();
        // Arrive subscribes again after the restart and gives a repeated grant time to show itself
        // in the goods or the total.
        game.Arrive();
        Assert.Equal((goods, price, endsAds), (ShopGame.Goods, Status.GetTotalPayAmount(), Status.GetNoAdsPurchase() > 0));
        Assert.Equal(Verified, Assert.Single(Receipts.VerityIAPDic.Values).State);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Each_cell_of_the_shop_offers_what_it_shows_and_cancelling_changes_nothing()
    {
        using var game = new ShopGame("coin-shop");
        var shop = game.Until<VZ_UIDiamondView>();
        var list = shop.Object.GetInChildren<ScrollView>()!;
        List<string> offers = [];
        foreach (var cell in shop.packGrid.Children.Concat(shop.grid.Children))
        {
            // The first three cells are tapped with the list at its top and the later ones at its
            // bottom, so that each lies in view. The count of offers so far serves as the index of
            // the cell.
            list.Position = new(0, offers.Count < 3 ? 1 : 0);
            game.Tap(cell);
            game.Tap("StandIn_Cancel");
            // Joins what the cell displays with what the store was asked for in its latest call,
            // so a cell wired to the wrong product or price shows up in one string.
            offers.Add($"{string.Join('|', TextsOf(cell)).Replace('\n', ' ')} = {string.Join(' ', game.World.Store.Calls[^1].Arguments)}");
        }
        Assert.Equal(
        [
            "500|1h|2|Goody Bag|SALE|$1.99 = pack_0 Goody Bag 1.99", "1500|2h|5|Picnic Basket|$4.99 = pack_1 Picnic Basket 4.99",
            "3500|6h|10|Bumper Pack|POPULAR|$9.99 = pack_2 Bumper Pack 9.99", "8000|24h|25|Grand Parade|BEST VALUE|$19.99 = pack_3 Grand Parade 19.99",
            "100|$0.99 = coins_100 100 Coins 0.99", "300|$1.99 = coins_300 300 Coins 1.99", "650|$3.99 = coins_650 650 Coins 3.99",
            "1400|$7.99 = coins_1400 1400 Coins 7.99", "3000|$14.99 = coins_3000 3000 Coins 14.99", "6500|$29.99 = coins_6500 6500 Coins 29.99",
        ], offers);
        Assert.Equal(("", 0, 0, 0), (ShopGame.Goods, Receipts.VerityIAPDic.Count, game.Heard.Count, game.Messages.Count));
    }

    [Fact]
    public void Coins_close_the_shop_beneath_their_popup_and_the_check_carries_the_signed_receipt()
    {
        using var game = new ShopGame("coin-shop");
        game.Until<VZ_UIDiamondCell>().Purchase();
        // A player may take longer over the store's sheet than the ten seconds or so after which a
        // silent store is given up; no failure message may come of it.
        game.Pass(15);
        game.Tap("StandIn_Take");
        game.Until(() => !game.Shows<VZ_UIDiamondView>());

        Assert.Contains("x100", TextsOf(game.Until<VZ_UICommonPopup>().Object));
        Assert.Equal((1, 0), (game.PopupCount, game.Messages.Count));
        var tokens = Assert.Single(Receipts.VerityIAPDic.Values).tokens;
        var sent = JsonNode.Parse(Assert.Single(game.World.Server.Requests, request => request.Path == "/liteapi/check/google").Text)!.AsObject();
        // The receipt text and its signature must reach the server exactly as they were stored,
        // and the order of the fields is compared too.
        Assert.Equal(
            ["ProjectName=Pavendry", "Platform=googlePlay", $"receiptData={tokens["originalJson"]}", $"sign={tokens["signature"]}"],
            sent.Select(field => $"{field.Key}={field.Value}"));
    }

    /// <summary>
    /// Only the number 2 is a clear refusal and ends the receipt as Failed. A "0" in quotes, a
    /// missing field, a page instead of JSON, an error and silence all leave it at BeginVerify, so
    /// it can still be checked later.
    /// </summary>
    [Theory]
    [InlineData("{\"verified\":2}", Failed)]
    [InlineData("{\"verified\":\"0\"}", BeginVerify)]
    [InlineData("{}", BeginVerify)]
    [InlineData("<html>", BeginVerify)]
    [InlineData("fails", BeginVerify)]
    [InlineData("silent", BeginVerify)]
    public void A_check_without_a_yes_gives_a_message_and_the_input_back_but_no_goods(string reply, IAPData.IAPState state)
    {
        using var game = new ShopGame("coin-shop");
        game.World.Server.Map(PaymentCheck.Path, _ => ServerReply.Text(reply));
        game.World.Server.Manner = reply switch { "fails" => Manner.Fails, "silent" => Manner.Silent, _ => Manner.Answers };
        game.Tap("Pack");
        game.Tap("StandIn_Take");
        game.Until(() => game.Messages.Count > 0, seconds: 10);

        Assert.Equal(["block", "unblock"], game.Heard);
        Assert.Equal((state, "", ""), (Assert.Single(Receipts.VerityIAPDic.Values).State, ShopGame.Goods, VZ_NetworkHost.Instance.currentReceiptID));
        // The failure text belongs to a refusal only; an open check has to be announced with other
        // words.
        Assert.Equal(state == Failed, game.Messages.Single() == Failure);
        // A new purchase must reach the store's sheet, which shows that the unanswered one holds
        // nothing up.
        game.Tap("Pack");
        game.Until<StandInSheet>();
    }

    [Theory]
    [InlineData(Manner.Fails)]
    [InlineData(Manner.Silent)]
    [InlineData(null)]
    public void A_store_that_fails_is_silent_or_is_missing_gives_one_message(Manner? manner)
    {
        // A null manner stands for a game without any outside services, where the store is missing
        // altogether.
        using var game = new ShopGame("products", new() { HasOutside = manner != null });
        game.World.Store.Manner = manner ?? Manner.Answers;
        StorePurchase.Begin("coins_100");
        if (manner != null)
            StorePurchase.Begin("coins_300");
        // Just over ten seconds, by which time a silent store must have been given up.
        game.Pass(10.2f);
        Assert.Equal([Failure], game.Messages);
        Assert.Empty(Receipts.VerityIAPDic);
    }

    /// <summary>
    /// Only the intact receipt of a known product pays. A changed or missing signature ends as
    /// Failed, missing data as End, and an unknown product stays at BeginVerify, although its
    /// receipt is properly signed.
    /// </summary>
    [Theory]
    [InlineData("weekly_card", "", Verified, "1:100")]
    [InlineData("weekly_card", "forged", Failed, "")]
    [InlineData("weekly_card", "unsigned", Failed, "")]
    [InlineData("weekly_card", "no data", End, "")]
    [InlineData("unknown", "", BeginVerify, "")]
    public void A_stored_receipt_grants_at_most_once_and_always_releases_the_map(string product, string flaw, IAPData.IAPState state, string goods)
    {
        using var game = new ShopGame("products");
        var (id, tokens) = StoreStandIn.Issue(product);
        // One added space leaves the JSON readable, but the signature no longer fits the text.
        if (flaw == "forged")
            tokens["originalJson"] += " ";
        if (flaw == "unsigned")
            tokens.Remove("signature");
        Receipts.SetIAPData(new IAPData(id, product, FinishPurchase, extra: tokens));
        // The second round meets a receipt that may already be settled. It must release the map
        // again without paying: the coins stay at 100 instead of rising to 200.
        for (var round = 0; round < 2; round++)
        {
            game.Heard.Clear();
            VZ_NetworkHost.Instance.currentReceiptID = id;
            StorePurchase.Instance.StartRoutine(VZ_UserSocialManager.Instance.crVerify(id, flaw == "no data" ? null : tokens, product));
            game.Pass(0.5f);
            Assert.Equal(["unblock", nameof(CloseUnlimitedViewEvent)], game.Heard);
            Assert.Equal((state, goods, ""), (Receipts.GetIAPState(id), ShopGame.Goods, VZ_NetworkHost.Instance.currentReceiptID));
        }
        VZ_UserSocialManager.Instance.RemoveFinishedIAPData();
        // Cleaning up removes every settled receipt and keeps the one whose check is still open.
        Assert.Equal(state == BeginVerify, Receipts.VerityIAPDic.ContainsKey(id));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_process_that_dies_within_a_grant_has_goods_and_paid_total_once_after_its_next_start(bool hasCountedTheGoods)
    {
        using var game = new ShopGame("products");
        var (id, tokens) = StoreStandIn.Issue("pack_1");
        Receipts.SetIAPData(new IAPData(id, "pack_1", FinishPurchase, extra: tokens));
        StorePurchase.Instance.Verify(Receipts.GetIAPData(id)!);
        // The two events break off the same grant at different points, once after the goods were
        // counted and once elsewhere.
        if (hasCountedTheGoods)
            game.KillAt<UpdateBattleItemEvent>("UserStatus", "UserSocial");
        else
            game.KillAt<UpdatePackCellEvent>("UserStatus", "UserSocial");

        game.Arrive();
        // Verifying again has to complete whatever the first run left undone and repeat nothing:
        // 1500 coins and not 3000, 4.99 and not 9.98.
        StorePurchase.Instance.Verify(Receipts.GetIAPData(id)!);
        game.Pass(0.5f);
        Assert.Equal(("1:1500 401:5 120min", 4.99, Verified), (ShopGame.Goods, Status.GetTotalPayAmount(), Receipts.GetIAPState(id)));
    }

    [Fact]
    public void A_second_pack_leaves_the_sale_marked_as_bought()
    {
        using var game = new ShopGame("products");
        Status.SetLastPackSaleTick(77);
        StoreProduct.Find("pack_0")!.Grant();
        StoreProduct.Find("pack_0")!.Grant();
        // The first grant turns the tick 77 into -77, which marks the sale as bought; a second
        // change of sign would undo the mark. The goods do add up: twice 500 coins, twice two
        // pieces and twice 60 minutes.
        Assert.Equal((-77, "1:1000 401:4 120min"), (Status.GetLastPackSaleTick(), ShopGame.Goods));
    }
}
