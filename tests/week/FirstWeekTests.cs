namespace Tests.Week;

/// <summary>Seven days of a new player, from an empty folder and with the mouse alone. Every counter on the way is compared with the books.</summary>
public sealed class FirstWeekTests : IDisposable
{
    private readonly HeadlessGame game = new(new() { Country = "US", Frame = 1 / 20f });
    private readonly Reports reports = new();
    private readonly Player player;

    public FirstWeekTests() => player = new Player(game);

    [Fact]
    public void A_first_week_pays_what_its_screens_promise()
    {
        // Day 1: the first lessons, and every video that is offered.
        player.WinFirstLevel();
        player.WinUpTo(5);
        player.LookAtSettings();
        Sleep();

        // Day 2: no patience for the wheel, nor for a doubled gift.
        player.TakeFreeCoins();
        player.LikesVideos = false;
        player.WinUpTo(8);
        Sleep();

        // Day 3: the ad shop, a free boost, and a rating.
        player.LikesVideos = true;
        player.EarnBox();
        player.EarnBox();
        player.EnterWithVideo();
        player.Win();
        player.WinUpTo(12);
        Sleep();

        // Day 4: a bad evening. Five more moves don't help, and the lives run out.
        player.WinUpTo(14);
        player.Enter();
        player.Dawdle();
        Assert.Equal(5, player.WatchForMoves());
        player.Dawdle();
        player.GiveUp();
        player.GoHome();
        player.LogIn();
        for (var lives = player.Lives; lives > 0; lives--)
        {
            player.Enter();
            player.Quit();
        }
        player.Enter();
        player.Win();
        Sleep();

        // Day 5: a purchase and the lottery.
        player.BuyFirstPack();
        player.VisitLottery();
        player.WinUpTo(18);
        Sleep();

        // Day 6: the level rush opens. A win brings a rocket, and a video keeps it after a loss.
        player.WinUpTo(19);
        player.Enter();
        player.UseUpHammers();
        player.Win();
        player.UsesBoosts = false;
        player.Enter("LevelRushButton");
        Assert.Equal(0, Player.ItemsOnBoard);
        player.Win();
        player.Enter();
        Assert.Equal(1, Player.ItemsOnBoard);
        player.Dawdle();
        player.GiveUp();
        player.TryAgain();
        Assert.Equal(1, Player.ItemsOnBoard);
        player.Win();
        Sleep();

        // Day 7: pay day.
        Assert.Equal(23, player.Level);
        Assert.Contains("Email:fox@example.org", player.CashOut("fox@example.org", "5551234"));
        reports.Collect(game.Host.Storage);
        game.Restart();

        AllThatWasDueHasCome();
        TheSavedGoodsAreThoseOfTheBooks();
        AllWasReported();
        Assert.Empty(game.Faults);
    }

    public void Dispose() => game.Dispose();

    private void Sleep()
    {
        reports.Collect(game.Host.Storage);
        player.ComeBackTomorrow();
    }

    private void AllThatWasDueHasCome()
    {
        string[] due =
        [
            "bonus Day 1", "gift before level 4", "bonus Day 2", "gift before level 7", "bonus Day 3", "rating", "gift before level 11",
            "bonus Day 4", "no lives", "gift before level 16", "bonus Day 5",
            "bonus Day 6", "gift before level 21", "ladder", "ladder", "ladder", "bonus Day 7",
        ];
        Assert.Equal(due, player.Diary);
        Assert.Equal(20, player.Lessons);
    }

    private void TheSavedGoodsAreThoseOfTheBooks()
    {
        const int thousandthsOfCent = 10;
        game.UntilMap();
        int[] ids = [VZ_UserItem.diamondId, VZ_UserItem.dollarId, .. VZ_UserItem.BoostIds, .. VZ_UserItem.PowerIds];
        Assert.Equal(
            Enum.GetValues<Good>().Select(good => player.Books[good] * (good == Good.Cash ? thousandthsOfCent : 1)),
            ids.Select(VZ_UserItemManager.Instance.GetCount));
    }

    private void AllWasReported()
    {
        (string Report, int Times)[] counted =
        [
            ("OpenApp", 7), ("UserStatus", 7 + 1), ("LevelReach", 22), ("NewUserGuide", 20), ("NewUserGuideFinish", 1), ("SpinReward", 22 - 3),
            ("LotteryBubbleReward", 5), ("LotterySpinReward", 1), ("LotteryPrizeReward", 1), ("Play_8min", 1), ("spin_5", 1), ("level_5", 1),
            .. Enumerable.Range(1, 7).Select(static day => ($"Daily_{day}", 1)),
        ];
        Assert.Equal(counted, counted.Select(line => (line.Report, reports.Count(line.Report))));

        string[] made =
        [
            "LoginDay", "FirstLoginD", "LevelStart", "LevelEnd", "CurrencyChange", "ItemChange", "EnergyChange",
            "ClickIcon MainLevel", "ClickIcon MapLevel", "ClickIcon MainDiamond", "ClickIcon MainSetting", "ClickIcon MainLife", "ClickIcon LevelRush",
            "ClickIcon SpinGameFreeSpin", "ClickIcon LotteryIcon_5", "AdInterEntryShow BackToMap",
            "AdRewardEntryShow PropsGameBegin", "AdRewardEntryClick PropsGameBegin", "AdRewardedVideo PropsGameBegin", "AdRewardedVideo AddStep",
            "AdRewardEntryClick AddBoosters", "AdRewardEntryShow LifeReward", "AdRewardEntryClick LifeReward",
        ];
        Assert.DoesNotContain(made, report => reports.Count(report) == 0);
        Assert.True(reports.Count("Gold") > reports.Count("LoginDay"), "The goods are never reported by themselves.");
    }
}
