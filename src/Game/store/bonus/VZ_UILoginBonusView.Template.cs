public sealed partial class VZ_UILoginBonusView
{
    private const float ButtonsY = 1648;

    public static SceneObject Template()
    {
        // The buttons need the view and the view needs the buttons. The lambdas capture this
        // variable, which is still null while they are made but is set before the finished tree is
        // returned.
        VZ_UILoginBonusView? view = null;
        var title = Kit.Decor("dailyBonus").Sized(646, 103);
        var claim = Kit.Group("NormalGroup",
            Kit.WideButton(Kit.ButtonColor.Blue, LanguageEnum.UI_Button_Claim, () => view!.OnLoginBonusClick(), 320).On(286, ButtonsY));
        view = new VZ_UILoginBonusView
        {
            GiftImages = SeriesIcons(), TitlePic = title.Image, NormalMode = new SceneObject("NormalMode"), SpecialMode = new SceneObject("SpecialMode"),
            NormalGroup = claim,
            DoubleButton = StoreKit.VideoButton(LanguageEnum.UI_Button_ClaimX2, () => view!.WatchAd(), 480).On(714, ButtonsY),
            OnceMoreButton = StoreKit.VideoButton(new TextId("UI_Button_OnceMore"), () => view!.WatchAd(), 580).On(540, ButtonsY),
            TomorrowLine = Kit.Words(new TextId("UI_Bonus_Tomorrow"), TextSize.Body, 820, 120).On(540, ButtonsY),
            CloseButton = Kit.CloseButton(() => view!.Close()).On(990, 430),
            FxRewrad = VZ_UILoginFXShow.Template, FxDollar = CashKit.Notes(burst: 18, rate: 0).Hidden(),
        };
        // Has to follow the view's creation, since Ticket adds to its lists, and must go from day
        // 0 upwards, since the position in those lists is the day.
        for (var day = 0; day < VZ_LoginBonusManager.DaysOfAWeek; day++)
            view.NormalMode.Children.Add(view.Ticket(day));
        return PopupFrame.Around(view, Kit.Group("Body",
            StoreKit.Shine(1300).On(540, 236), Sky(), Kit.Board("panel", 960, 1470).On(540, 1145), Kit.Decor("shop-sign").On(540, 410), title.On(540, 412),
            Kit.Words(LanguageEnum.UI_Common_LoginSign, 38, 820).On(540, 558), view.NormalMode, view.SpecialMode,
            claim, view.DoubleButton, view.OnceMoreButton, view.TomorrowLine, CashKit.PrizeNotice().On(540, 1780), view.CloseButton, view.FxDollar));
    }

    /// <summary>The icons of <see cref="VZ_UserItemManager.ItemIdSeries"/>.</summary>
    internal static Sprite?[] SeriesIcons() => [.. VZ_UserItemManager.ItemIdSeries.Select(static id => RewardItem.Icon(id, 1).Image.Sprite)];

    /// <summary>The sun comes up between two clouds.</summary>
    private static SceneObject Sky()
    {
        var crown = Kit.Decor("daily-sun-crown").Spins(30);
        var face = Kit.Decor("daily-sun").Swings(4, 4);
        // Waits 330 below its place for 0.15 s, overshoots by 16 at 0.55 s and settles at 0.75 s.
        var sun = Kit.Group("Sun", crown, face).On(540, 236)
            .Plays(new Clip("rise", 0.75f).Y("", (0, -330), (0.15f, -330), (0.55f, 16), (0.75f, 0)));
        return Kit.Group("Sky", Cloud(-1).On(300, 336), Cloud(1).Mirrored().On(780, 336), sun);

        // The sign of side gives the two clouds opposite offsets of 16; both are back at 0 after 6
        // s, so the loop has no jump.
        static SceneObject Cloud(int side) =>
            Kit.Decor("cloud", 1.25f).Plays(new Clip("drift", 6, loop: true).X("", (0, 0), (3, side * 16), (6, 0)));
    }

    /// <summary>The ticket of a day that has passed, with those of today and of a day to come over it. The last day has a whole row.</summary>
    private SceneObject Ticket(int day)
    {
        var isLast = day == VZ_LoginBonusManager.DaysOfAWeek - 1;
        var (width, height) = isLast ? (828f, 280f) : (260f, 296f);
        var name = Kit.Label(new TextId("UI_Bonus_Day"), 40, 220).At(0, height / 2 - 36);
        // Days count from 0 in the lists and from 1 on the ticket.
        name.Get<TextLocalization>()!.SetParam("0", $"{day + 1}", refresh: false);
        var icon = Kit.Decor("icon-gift", isLast ? 1.4f : 1.25f).At(isLast ? -120 : 0, isLast ? -30 : -2);
        var count = isLast ? Kit.Label("", 76, 270, TextAlign.Left).At(105, -34) : Kit.Label("", 48, 220).At(0, -98);

        var rays = Kit.Decor("rays", 0.4f).Tinted(Kit.Orange.WithAlpha(0.45f)).At(icon.Position.X, isLast ? -30 : -24)
            .Spins(16);
        var glow = Kit.Decor("glow").Sized(width + 220, height + 220).Tinted(Kit.Gold.WithAlpha(0.8f));
        var today = Kit.Group("Today", glow, Kit.Board("daily-ticket-today", width, height), rays).Hidden();
        // Not hidden here, unlike the board of today: ShowDay sets both, so a day without a row
        // keeps the look of one to come.
        var future = Kit.Board("daily-ticket-future", width, height);
        var slam = new Clip("slam", 0.24f).Scale("", (0, 2), (0.12f, 0.9f), (0.24f, 1)).Fade("", (0, 0), (0.08f, 1));
        // Does not play on show, as ShowDay also uses the stamp for past days, where it should
        // simply be there. GetReward plays the slam.
        var stamp = Kit.Decor("daily-stamp", 0.62f).Turned(-14).At(icon.Position.X + (isLast ? -56 : 70), icon.Position.Y + 24).Hidden()
            .With(new ClipPlayer { PlaysOnShow = false, Clips = { slam } });
        var doubled = Kit.Decor("offer-double", 0.3f).At(60 - width / 2, 30).Hidden();

        // Starts and ends at 1.03 so that the loop is seamless. ShowDay turns PlaysOnShow on for
        // today only, so the other tickets stay still.
        var breathe = new Clip("breathe", 1.8f, loop: true).Scale("", (0, 1.03f), (0.9f, isLast ? 1.05f : 1.08f), (1.8f, 1.03f));
        // Later children cover earlier ones: the boards of today and of the future hide the past
        // one, and the texts, icon and stamp lie over them all.
        var ticket = Kit.Group($"Day{day + 1}", Kit.Board("daily-ticket-past", width, height), future, today, name, icon, count, doubled, stamp)
            .With(new ClipPlayer { PlaysOnShow = false, Clips = { breathe } });
        if (isLast)
        {
            future.Holding(Kit.Decor("glow").Sized(680, 220).Tinted(Kit.Gold.WithAlpha(0.7f)).At(0, -32));
            ticket.Holding(
                Kit.Decor("present-small-green").Turned(8).At(-326, -42), Kit.Decor("present-small-blue").Turned(-8).At(326, -42),
                Scrap("confetti-curl", "#FF9DB4").At(-228, 22), Scrap("confetti-slip", Kit.Gold).Turned(20).At(-230, -88),
                Scrap("confetti-scrap", "#7DE3F2").At(232, 30), Scrap("confetti-curl", "#B4EC55").At(226, -92));
        }

        // ShowDay and GetReward index these lists by day, so a call must add exactly one entry to
        // each of them.
        Items.Add(ticket);
        ItemIcons.Add(icon.Image);
        ItemCounts.Add(count.Text);
        TodayBack.Add(today);
        FutureBack.Add(future);
        BeforeToday.Add(stamp);
        DoubleSign.Add(doubled);
        // Six days fill two rows of three: day 4 has column 1 and row 1, so it stands at (540,
        // 1080). The last day goes alone below them.
        return isLast ? ticket.On(540, 1400) : ticket.On(256 + day % 3 * 284, 756 + day / 3 * 324);

        static SceneObject Scrap(string sprite, Color color) => Kit.Decor(sprite).Tinted(color).Swings(14, 2.4f);
    }
}
