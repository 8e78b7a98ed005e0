/*
 * Builds the consent screen's scene: two full-screen canvases, and one board laid out for the
 * orientation at that moment. Build first makes the component, then the board, whose layout
 * methods call Pages to fill the page nodes, and attaches the component last. When the screen is
 * created, InitOrientation relies on those nodes to choose the canvas, move the board there and
 * show the right pages.
 */
namespace Quarvel.Air.Monetization;

public sealed partial class QZ_MonetizationPolicyControl
{
    /// <summary>
    /// Seconds, shared by the board's growth and the backdrop's fade so that both end together.
    /// </summary>
    private const float ComesIn = 0.35f;

    private static readonly Color linkBlue = "#0F7FA8";

    public static IEnumerable<SceneObject> Build()
    {
        // A missing or empty setting becomes null, the one value that hides the link and shortens
        // the portrait panel.
        var view = new QZ_MonetizationPolicyControl { PrivatePolicyUrl = BuildSettings.Find("PRIVACY_PAGE") is { Length: > 0 } page ? page : null };
        view.RequestBoard = (IsPortrait ? view.PortraitBoard() : view.LandscapeBoard()).Named("RequestBoard").Scaled(0.6f).With(new TweenAnimation
        {
            PlaysOnShow = true,
            Motion = static board => board.ScaleTo(1, ComesIn).Ease(Ease.OutBack),
        });
        // The board starts under the portrait canvas in either orientation; InitOrientation moves
        // it if the screen is wide.
        view.CanvasPortrait = Dimmed("CanvasPortrait").Holding(view.RequestBoard);
        view.CanvasLandscape = Dimmed("CanvasLandscape");
        yield return Kit.Group("Consent", view.CanvasPortrait, view.CanvasLandscape).With(view);
    }

    private SceneObject PortraitBoard()
    {
        // Without the link the panel ends below the buttons.
        var height = PrivatePolicyUrl == null ? 1160 : 1260;
        // Places are measured down from the upper edge, so the content keeps its distance from it
        // at both heights. The scales stand at 630 - 350 = 280 with the link and at 580 - 350 =
        // 230 without.
        var top = height / 2f;
        // Must come before the board is put together, because Page1Node and Page2Node are null
        // until Pages has run.
        Pages(wordsWidth: 800);
        return Board(940, height, Scales().At(0, top - 350), Page1Node.At(0, top - 692), Page2Node.At(0, top - 864), Link().At(0, top - 1150));
    }

    private SceneObject LandscapeBoard()
    {
        Pages(wordsWidth: 720);
        // Both pages take the same spot, as only one of them is visible at a time in landscape.
        return Board(1780, 760, Scales().At(-430, -20), Page1Node.At(430, 90), Page2Node.At(430, 90), Link().At(430, -230));
    }

    private static SceneObject Board(float width, float height, params ReadOnlySpan<SceneObject> content) =>
        PopupFrame.Panel(width, height, PopupFrame.Title(new TextId("UI_Consent_Title")), close: null, content);

    /// <summary>The two answers look alike: neither is the easier one.</summary>
    private void Pages(float wordsWidth)
    {
        const float buttonsBelow = 158;
        // Being a child of the first page, the button vanishes with it, so OnContinueClicked only
        // has to swap the pages.
        ContinueNode = Kit.WideButton(Kit.ButtonColor.Blue, new TextId("UI_Consent_Continue"), OnContinueClicked).Named("Continue").At(0, -buttonsBelow - 40);
        Page1Node = Kit.Group("Page1", Kit.Words(new TextId("UI_Consent_Page1"), TextSize.Body, wordsWidth, 200), ContinueNode);
        Page2Node = Kit.Group(
            "Page2",
            Kit.Words(new TextId("UI_Consent_Page2"), 38, 620, 110),
            Kit.WideButton(Kit.ButtonColor.Blue, new TextId("UI_Consent_Decline"), OnCloseClicked, 400).Named("Decline").At(-210, -buttonsBelow),
            Kit.WideButton(Kit.ButtonColor.Blue, new TextId("UI_Consent_Agree"), OnAgreeClicked, 400).Named("Agree").At(210, -buttonsBelow));
    }

    private SceneObject Link()
    {
        var words = Kit.Words(new TextId("UI_Consent_Policy"), 38, 0).Tinted(linkBlue).With(new FitContent { Height = false });
        words.Text.Wrap = false;
        // Anchored to both ends of the words, so the line is as long as the text in whatever
        // language.
        words.Children.Add(new SceneObject("Underline")
        {
            AnchorMin = new(0, 0),
            AnchorMax = new(1, 0),
            Size = new(0, 4),
            Components = { new Image { Sprite = Sprite.Plain, Color = linkBlue } },
        });
        // The clear area, not the words, takes the press. It is inactive without an address, so
        // OnPrivatePolicyClicked is not reached with none.
        var area = new SceneObject("PrivacyLink") { Active = PrivatePolicyUrl != null, Size = new(480, 100) };
        return Kit.Press(area.With(new Image { Sprite = Sprite.Plain, Color = Color.Clear }).Holding(words), OnPrivatePolicyClicked);
    }

    /// <summary>The owl's scales with the same gift on both sides. They rock, and always settle level.</summary>
    private static SceneObject Scales()
    {
        (float, float)[] rocks = [(0, 0), (0.5f, 5), (1.2f, -4), (1.9f, 2.2f), (2.5f, -1), (3, 0), (4.6f, 0)];
        // The pans are children of the beam and turn with it; the opposite angle at each key keeps
        // them upright. At 0.5 s the beam is at 5 and the pans at -5, together 0. The first and
        // last keys are both 0, so the loop closes without a jump, after resting level from 3 s to
        // 4.6 s.
        var hangs = Array.ConvertAll(rocks, static key => (key.Item1, -key.Item2));
        // The clip finds these parts by path, such as "Beam/Left", so a new name here must be
        // changed there too.
        var beam = Kit.Group("Beam", Pan("Left").At(-250, 0), Pan("Right").At(250, 0), Kit.Board("stage-rod", 544, 44)).At(0, -16);
        return Kit.Board("card", 820, 440).Holding(Kit.Decor("glow", 1.7f).Tinted(Color.White.WithAlpha(0.7f)).At(0, 30), beam, Kit.Decor("consent-owl"))
            .With(new ClipPlayer { Clips = { new Clip("weigh", 4.6f, loop: true).Turn("Beam", rocks).Turn("Beam/Left", hangs).Turn("Beam/Right", hangs) } });

        static SceneObject Pan(string name) => Kit.Group(name, Kit.Decor("icon-gift", 0.86f).At(0, -86), Kit.Decor("consent-pan").At(0, -84));
    }

    /// <summary>Above the loading screen and its curtain, with a backdrop that takes every touch.</summary>
    private static SceneObject Dimmed(string name) => new(name)
    {
        IsScreen = true,
        Components = { new Canvas { Layer = SortingLayer.Overlay, Order = CanvasOrder.Consent } },
        Children = { Kit.Backdrop().With(new TweenAnimation { PlaysOnShow = true, Motion = static mask => mask.Image.FadeTo(Kit.Dim, ComesIn) }) },
    };
}
