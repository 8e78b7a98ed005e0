public sealed partial class LevelGiftClaimView
{
    /// <summary>What the plain claim below the video adds to the panel.</summary>
    private const float SecondButton = 128;

    /// <summary>
    /// Both button groups end up at one place below the rewards; HandleStarted activates a single
    /// one of them.
    /// </summary>
    public static SceneObject Template()
    {
        // The button callbacks capture this variable rather than its value, so they can be built
        // before the view, which needs them for its required members.
        LevelGiftClaimView? view = null;
        var fading = new CanvasGroup { Alpha = 0 };
        // Hidden as well as transparent: HandleStarted first activates the object, then fades its
        // group from 0 to 1. It passes true because it appears just where a video was offered.
        var plain = Kit.WideButton(Kit.ButtonColor.Blue, LanguageEnum.UI_Button_Claim, () => view!.OnClaimButtonClicked(true), 340, 100).With(fading).Hidden();
        var video = StoreKit.VideoButton(LanguageEnum.UI_Button_ClaimX2, () => view!.OnAdButtonClicked(), 620);
        var alone = Kit.WideButton(Kit.ButtonColor.Green, LanguageEnum.UI_Button_Claim, () => view!.OnClaimButtonClicked(false), ButtonSize.Wide);
        view = new LevelGiftClaimView
        {
            specialNode = Kit.Group("Special", video, plain.At(0, -146)).Hidden(), specialClaimButton = fading, normalNode = alone.Hidden(),
        };
        var head = Kit.Group("Head",
            StoreKit.Shine(1400).On(540, 640), StoreKit.Balloons().Turned(4).On(190, 990), StoreKit.Balloons().Turned(-4).On(890, 990),
            GiftBox.Template(GiftBox.Pink, GiftBox.Open).Scaled(1.2f).On(540, 796), StoreKit.Sparkles((-220, 60), (310, 70), (60, -80)).On(540, 540));
        return view.Build(976, 638, 1236, head, Kit.Group("Buttons", view.specialNode, view.normalNode).On(540, 1476));
    }
}
