using StandIns;

namespace Tests.Week;

/// <summary>A person with a mouse and a note book, who writes down what each screen promises and compares it with every counter that comes by.</summary>
internal sealed partial class Player(HeadlessGame game)
{
    private const string Cross = "round-close", Claim = "UI_Button_Claim";

    /// <summary>Seconds in which a popup has shown all that it has, and a counter has come to rest.</summary>
    private const float Glance = 1, Pause = 4;

    private const float LongestDay = 1500;

    private int day = 1;

    public Books Books { get; } = new();

    /// <summary>The bonuses, gifts and prompts that came up by themselves, in their order.</summary>
    public List<string> Diary { get; } = [];

    /// <summary>Whether a video is watched for a doubled reward or a spin of the wheel.</summary>
    public bool LikesVideos { get; set; } = true;

    /// <summary>The level on the play button.</summary>
    public int Level => (int)Sight.Number(Sight.Texts(Named("LevelPlaque"))[0]);

    public int Lives => (int)Sight.Number(Sight.Texts(Named("Lives").Find("icon-life")!)[0]);

    public void ComeBackTomorrow()
    {
        game.Restart(() => game.Clock.Advance(TimeSpan.FromDays(1)));
        day++;
        ReachMap();
    }

    public void LookAtSettings()
    {
        game.Tap("Settings");
        Close<VZ_UISettingView>();
        ReachMap();
    }

    public void TakeFreeCoins()
    {
        game.Tap("FreeCoinsIcon");
        var promised = Sight.Goods(See<VZ_UIFreeCoinView>());
        Watch("UI_Content_FreeGet");
        Books.Note("free coins", promised);
        ReachMap();
    }

    /// <summary>Waits for the next box of the ad shop, if need be, and watches its video.</summary>
    public void EarnBox()
    {
        game.Tap("StoreTab");
        game.Pass(Glance);
        game.Until(() => game.Host.Input.Reach("AdShop/Watch") != null, seconds: 150);
        game.Pass(Glance);
        var promised = Sight.Goods(All<VZ_UIShopRewardItem>());
        Watch("AdShop/Watch");
        TakeReward("ad shop", promised);
        game.Tap("HomeTab");
        ReachMap();
    }

    public void BuyFirstPack()
    {
        game.Tap("Coins");
        See<VZ_UIDiamondView>();
        var pack = All<VZ_UIPackCell>()[0];
        var promised = Sight.Goods(pack);
        game.Tap(pack);
        game.Tap("StandIn_Take");
        TakeReward("purchase", promised);
        game.Tap("XQ_UnlimitedView/UI_Button_OK");
        ReachMap();
    }

    /// <summary>Five bubbles and a spin of the ring, whose stubs are exchanged at the booth.</summary>
    public void VisitLottery()
    {
        game.Tap("LotteryIcon/icon-lottery");
        game.Until<LotteryView>();
        game.Pass(Pause);
        Scroll(10);
        game.Tap("lottery-prize-box");
        Scroll(-30);
        for (var bubble = 0; bubble < 5; bubble++)
        {
            Watch("Bubble/Body");
            TakeResult("lottery bubble");
        }
        Watch("Wagon/Spin");
        TakeResult("lottery ring");
        Scroll(30);
        game.Tap($"Booth/{Claim}");
        TakeResult("lottery booth");
        game.Tap("Lottery/Exit");
        ReachMap();

        void TakeResult(string source)
        {
            See<LotteryResultView>();
            Books.Note(source, Sight.Goods(All<LotteryBonusItem>()));
            game.Tap("OK");
            game.Pass(Glance);
        }

        void Scroll(int steps)
        {
            game.Host.Input.Wheel(game.Host.Screen.Size / 2, steps);
            game.Pass(Pause);
        }
    }

    public void LogIn()
    {
        game.Tap("Lives");
        game.Tap("UI_Button_Connect");
        game.Tap("Fox");
        Books.Note("login", ReadNote());
        Close<VZ_UIRestoreLifeView>();
        ReachMap();
    }

    /// <summary>Takes the prize that the balance offers, and returns what the list of orders then says.</summary>
    public List<string> CashOut(string email, string phone)
    {
        game.Tap("Cash");
        game.Tap("UI_Button_CashOut");
        Type("Email", email);
        game.Tap("UI_Button_Continue");
        Type("Phone", phone);
        game.Tap("UI_Redeem_Verify_Send");
        game.Pass(Glance);
        Type("Code", $"{Sight.Number(Sight.Texts(Named(StandInScreen.StripName))[^1]):0000}");
        game.Tap("UI_Button_Verify");
        var order = Sight.Texts(See<VZ_TransactionCell>());
        Books.Note("cash-out", Good.Cash, -(int)(100 * Sight.Number(order.First(text => text.StartsWith('$')))));
        Close<VZ_UITransactionListView>();
        ReachMap();
        return order;

        void Type(string field, string text)
        {
            game.Tap(field);
            game.Host.Input.Type(text);
            game.Step();
        }
    }

    /// <summary>Answers whatever comes up until the map has been bare for a while, and then reads its counters.</summary>
    private void ReachMap()
    {
        do
            Attend(static () => HeadlessGame.IsOnMap);
        while (game.Wait(static () => !HeadlessGame.IsOnMap, Pause) >= 0);
        Books.Check(Sight.Goods(All<VZ_UILoadingCoin>()));
    }

    /// <summary>Answers what comes up by itself until something holds.</summary>
    private void Attend(Func<bool> holds)
    {
        while (!holds())
        {
            KeepTime();
            game.Until(() => holds() || Asking() != null);
            if (!holds())
                Asking()!();
        }
    }

    /// <summary>A game that takes taps but leads nowhere must fail the test, not hang it.</summary>
    private void KeepTime() => Assert.True(Time.Now < LongestDay, $"Day {day} does not end.\n{game.Describe()}");

    private Action? Asking() =>
        game.World.Ads.IsShowing ? SitThroughAdvert
        : Shows<VZ_UILoginBonusView>() ? TakeBonus
        : Shows<LevelGiftClaimView>() ? OpenGift
        : Shows<VZ_UILevelPassView>() ? TakePrize
        : Shows<VZ_UISpinGame>() ? MeetWheel
        : Shows<VZ_UILevelRushView>() ? SeeLadder
        : Shows<VZ_UIRating>() ? Rate
        : Shows<VZ_UIDollarShow>() ? Close<VZ_UIDollarShow>
        : Shows<VZ_UIFreeBoosterRemindView>() ? Close<VZ_UIFreeBoosterRemindView>
        : Shows<VZ_UIRestoreLifeView>() ? WatchForLife
        : null;

    private void TakeBonus()
    {
        var view = See<VZ_UILoginBonusView>();
        var ticket = Named("Today").Parent!;
        Diary.Add($"bonus {Sight.Texts(ticket)[0]}");
        Take(view, "login bonus", Sight.Goods(ticket));
    }

    private void OpenGift()
    {
        var view = See<LevelGiftClaimView>();
        Diary.Add($"gift before level {Level}");
        Take(view, "level gift", Sight.Goods(RewardsOf(view)));
    }

    private void Take(SceneObject view, string source, List<(Good, int)> promised)
    {
        if (LikesVideos)
            Watch($"{view.Name}/UI_Button_ClaimX2");
        else
            game.Tap($"{view.Name}/{Claim}");
        Books.Note(source, promised, times: LikesVideos ? 2 : 1);
        UntilGone(view);
    }

    /// <summary>The reward view must show what was promised before.</summary>
    private void TakeReward(string source, List<(Good, int)> promised)
    {
        var view = See<VZ_UIRewardView>();
        Assert.Equal(promised.Order(), Sight.Goods(RewardsOf(view)).Order());
        Books.Note(source, promised);
        game.Tap($"{view.Name}/{Claim}");
        UntilGone(view);
    }

    private void Rate()
    {
        var view = See<VZ_UIRating>();
        Diary.Add("rating");
        var promised = Sight.Goods(view);
        game.Tap("UI_Common_RateNow");
        // The first note says that there is no page to open.
        ReadNote();
        Assert.Equal(promised, ReadNote());
        Books.Note("rating", promised);
    }

    /// <summary>Taps the small popup of a message or a reward away, and returns the goods on it.</summary>
    private List<(Good, int)> ReadNote()
    {
        var view = See<VZ_UICommonPopup>();
        var goods = Sight.Goods(view);
        game.Tap(game.Host.Screen.Size / 2);
        UntilGone(view);
        return goods;
    }

    private void Watch(string button)
    {
        game.Tap(button);
        game.Until(() => game.World.Ads.IsShowing, seconds: 1);
        SitThroughAdvert();
    }

    private void SitThroughAdvert() => game.Until(() => !game.World.Ads.IsShowing);

    /// <summary>Waits for a view, and until it has arrived.</summary>
    private SceneObject See<T>() where T : Component
    {
        var view = game.Until<T>().Object;
        game.Pass(Glance);
        return view;
    }

    private void Close<T>() where T : Component
    {
        var view = game.Until<T>().Object;
        game.Tap($"{view.Name}/{Cross}");
        UntilGone(view);
    }

    private void UntilGone(SceneObject view) => game.Until(() => !view.IsAlive());

    private bool Shows<T>() where T : Component => game.Host.Scenes.Find<T>() != null;

    private List<SceneObject> All<T>() where T : Component => [.. game.Host.Scenes.FindAll<T>().Select(part => part.Object)];

    private SceneObject Named(string name) =>
        game.Host.Scenes.FindObject(name) ?? throw new InvalidOperationException($"No {name} on day {day}.\n{game.Describe()}");

    private static IEnumerable<SceneObject> RewardsOf(SceneObject view) => view.GetAllInChildren<RewardItem>().Select(reward => reward.Object);
}
