/*
 * Builds the lottery's message popups: the rules, and warnings about videos and missing stubs.
 * Each public method makes a fresh popup around its own LotteryInfoView, whose Close its buttons
 * call. Rules lays out its own panel, while the warnings differ only in name, text and picture and
 * share Warning. Both end in Popup, which frames the panel and names the result.
 */
using static LotteryArt;

public sealed partial class LotteryInfoView
{
    private const float Sentence = 42, LinesApart = 1.25f;

    public static SceneObject Rules()
    {
        var view = new LotteryInfoView();
        SceneObject bubble = StubInBubble(), box = SurpriseBox();
        (bubble.Scale, box.Scale) = (new Vector3(0.9f), new Vector3(0.66f));
        // The row reads from left to right as a rule: watch a video, get a bubble, win what is in
        // the box.
        var card = Kit.Board("card", 800, 330).At(0, 240);
        card.Children.Add([Kit.Decor("icon-video", 1.15f).At(-305, 0), Arrow(-192), bubble.At(-30, 0), Arrow(125), box.At(270, -66)]);
        var panel = PopupFrame.Panel(940, 1080, PopupFrame.Title(LanguageEnum.UI_Title_RULE), view.Close,
            card, Sentences(new TextId("UI_Lottery_Rules"), 780, 350).At(0, -118), OK(view, 460).At(0, -386));
        panel.Components.Add(new LotteryRulseView());
        return Popup("LotteryRules", view, panel.On(540, 980));
    }

    public static SceneObject NoAdFilled() => Warning("LotteryNoVideo", new TextId("UI_Lottery_NoVideo"),
        Kit.Decor("icon-video", 1.9f).At(-20, 6), Kit.Decor("icon-clock", 1).At(84, -56));

    public static SceneObject AdInCDOrLimited() => Warning("LotteryLimit", new TextId("UI_Lottery_Limit"),
        Kit.Decor("lottery-bubble-machine-off", 0.64f).At(10, 0));

    public static SceneObject AdFailed() => Warning("LotteryVideoFailed", new TextId("UI_Lottery_VideoFailed"),
        Kit.Decor("host-fox-sad", 0.54f).At(-40, -4), Kit.Decor("icon-video", 1.05f).At(154, -60));

    /// <summary>
    /// The prize is two sprites at the same x, the lid 86 above the box; move them together.
    /// </summary>
    public static SceneObject ExchangeError() => Warning("LotteryTooFewStubs", new TextId("UI_Lottery_TooFewStubs"),
        Kit.Decor("lottery-stubs-2", 1.15f).At(-168, 0), Arrow(-8),
        Kit.Decor("lottery-prize-box", 0.72f).At(164, -34), Kit.Decor("lottery-prize-lid", 0.72f).At(164, 52));

    /// <param name="picture">Its parts lie on a card above the text.</param>
    private static SceneObject Warning(string name, TextId text, params SceneObject[] picture)
    {
        // Made before the panel, because the OK and close buttons both need this view's Close.
        var view = new LotteryInfoView();
        var card = Kit.Board("card", 700, 280).At(0, 164);
        card.Children.Add(picture);
        var panel = Kit.Board("panel", 860, 780);
        // The places are measured from the panel's middle. Its half size is 430 by 390, so (396,
        // 372) puts the close button in the upper right corner.
        panel.Children.Add([card, Sentences(text, 620, 150).At(0, -76), OK(view, 400).At(0, -252), Kit.CloseButton(view.Close).At(396, 372)]);
        return Popup(name, view, panel);
    }

    private static SceneObject Popup(string name, LotteryInfoView view, SceneObject panel) =>
        PopupFrame.Around(view, Kit.Group("Body", panel)).Named(name);

    private static SceneObject Sentences(TextId id, float width, float height)
    {
        var words = Kit.Words(id, Sentence, width, height);
        words.Text.LineSpacing = LinesApart;
        return words;
    }

    /// <summary>
    /// Built without the button's own click, since LotteryPopup.Close already plays a sound.
    /// </summary>
    private static SceneObject OK(LotteryInfoView view, float width) =>
        Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_OK, view.Close, width).WithoutClick().Named("OK");

    private static SceneObject Arrow(float x) => Kit.Decor("arrow", 0.56f).At(x, 0);
}
