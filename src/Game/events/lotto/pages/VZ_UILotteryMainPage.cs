/// <summary>The lotto's front page: jackpot, time to the draw and the last numbers. Nothing fills it.</summary>
public sealed class VZ_UILotteryMainPage : LottoPage
{
    public const string Panel = "LotteryMainPage";

    public required Text _RwardNumber { get; init; }
    public required Text _CountDownNumber { get; init; }

    // The player's tickets and picks.
    public required Text _Count1 { get; init; }
    public required Text _Count2 { get; init; }

    public required Text _HaventPickText { get; init; }
    public required VZ_UILotterySelfChooseList _RecentNumbersList { get; init; }
    public required Text _Tips { get; init; }

    public static SceneObject Template()
    {
        // These labels are placed relative to the board that holds them, not to the page. Their x
        // of 30 to 80 shifts them right, clear of the icon on the left of the plaque or pill.
        SceneObject jackpot = Kit.Label("100,000", 110, 520).Tinted(Kit.Pale).At(80, -34), countDown = Kit.Label("08:24:51", TextSize.Body, 220).At(36, 2);
        SceneObject tickets = Kit.Label("3", TextSize.Body, 120).At(30, 2), picks = Kit.Label("0", TextSize.Body, 120).At(30, 2);
        var noPick = Kit.Words(new TextId("UI_Lotto_NoPickYet"), TextSize.Body, 820).At(0, -30);
        var tips = Kit.Words(new TextId("UI_Lotto_NoDraw"), TextSize.Small, 820).At(0, -400);
        // Keeps the Text of each label, while the scene objects go to the frame; both refer to the
        // same label, so setting a value here changes what the page shows.
        var view = new VZ_UILotteryMainPage
        {
            _RwardNumber = jackpot.Text,
            _CountDownNumber = countDown.Text,
            _Count1 = tickets.Text,
            _Count2 = picks.Text,
            _HaventPickText = noPick.Text,
            _RecentNumbersList = VZ_UILotterySelfChooseList.Sample(new([5, 12, 17, 28, 31], 9)),
            _Tips = tips.Text,
        };
        // Reads _RecentNumbersList and the OK button from the view, so the view has to be made
        // first. The three pills share the row at y 110 and span -420 to -80, -40 to 180 and 210
        // to 430; a wider one must push its neighbours aside.
        return view.Frame(new TextId("UI_Lotto_Title"), 1300,
            Kit.Board("plaque", 860, 300).At(0, 370).Holding(
                Kit.Label(new TextId("UI_Lotto_Jackpot"), TextSize.Large, 700).At(0, 86), Kit.Decor("icon-coins", 1.4f).At(-270, -34), jackpot),
            Pill("icon-clock", countDown, 340).At(-250, 110), Pill("icon-ticket", tickets, 220).At(70, 110),
            Pill("lotto-ball-picked", picks, 220).At(320, 110),
            noPick, Kit.Heading(new TextId("UI_Lotto_Drawn"), 820).At(0, -130), view._RecentNumbersList.Object.At(0, -268), tips, view.OKButton().At(0, -520));
    }

    /// <summary>
    /// Puts the centre of the icon 36 inside the left edge at any width: 36 - 170 = -134 for a pill
    /// of 340, and 36 - 110 = -74 for one of 220. The label keeps the place its caller gave it, so
    /// a new width does not move it.
    /// </summary>
    private static SceneObject Pill(string icon, SceneObject label, float width) =>
        Kit.Board("pill", width, 84).Holding(Kit.Decor(icon, 0.9f).At(36 - width / 2, 0), label);
}
