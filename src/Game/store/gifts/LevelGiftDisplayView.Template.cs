public sealed partial class LevelGiftDisplayView
{
    public static SceneObject Template()
    {
        var sentence = Kit.Words(LanguageEnum.UI_Content_CompleteLevel, TextSize.Body, 820);
        // The view can be made first, as it needs nothing but the sentence, so the button takes
        // its method directly.
        var view = new LevelGiftDisplayView { descTxt = sentence.Get<TextLocalization>()! };
        // The padlock rests for 1.35 seconds, then rattles in shrinking turns of 14, -12, 8 and -4
        // degrees before the loop restarts.
        var padlock = Kit.Decor("lock", 1.3f)
            .Plays(new Clip("rattle", 2, loop: true).Turn("", (0, 0), (1.35f, 0), (1.45f, 14), (1.57f, -12), (1.69f, 8), (1.8f, -4), (1.9f, 0)));
        var head = Kit.Group("Head",
            StoreKit.Shine(1300).On(540, 680), Kit.Group("Fox", Kit.Decor("host-fox-happy", 1.05f).Swings(1.5f, 4)).Turned(-5).On(700, 624),
            GiftBox.Template(GiftBox.Pink).Scaled(1.05f).On(400, 730), padlock.On(400, 748),
            StoreKit.Sparkles((-350, 100), (390, 190), (-290, 220)).On(540, 660));
        var go = Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_Continue, view.OnContinueButtonClicked, ButtonSize.Wide);
        // Only the button is the foot that a second row pushes down; the sentence keeps its
        // distance to the first row.
        return view.Build(910, 690, 1250, head, go.On(540, 1478), sentence.On(540, 1060));
    }
}
