/*
 * Builds the whole display in code and wires it up. Template makes the bars, the fox, the gift and
 * the effects with the helpers below it, creates the QZ_NerraHUD from those parts, puts it as a
 * component on the display's root, and hands many of the same objects to the
 * QZ_LevelInspectorManager. The parts must come first because the required members are set from
 * them, while the buttons reach the display later through a captured variable.
 */
using Quarvel.UI.Common;
using Quarvel.UI.Puzzle;

namespace Quarvel.UI;

public sealed partial class QZ_NerraHUD
{
    private const int CoinId = 1, CashId = 6;

    /// <summary>
    /// The order is that of ITEM_IDS: a place in this list becomes the button's index, by which
    /// OnPowerItemClicked and RefreshPower look up the item. With fewer entries than ITEM_IDS,
    /// RefreshPowers would run past the end of the buttons.
    /// </summary>
    private static readonly (string Icon, OpenLevelType Opens)[] powers =
        [("power-hammer", OpenLevelType.battleItem1), ("power-super-hammer", OpenLevelType.battleItem2), ("power-colour", OpenLevelType.battleItem3)];

    /// <summary>Builds the display, and the inspector that knows its places.</summary>
    /// <param name="panRoot">Holds the boards.</param>
    /// <param name="clickMask">Lies over the board and below the buttons.</param>
    public static (SceneObject Display, QZ_LevelInspectorManager Inspector) Template(SceneObject panRoot, SceneObject clickMask)
    {
        // The click handlers capture this variable and not its value. It is null while the parts
        // are built and set before Template returns, so a handler run during the build would fail.
        QZ_NerraHUD? hud = null;

        // The upper bar
        SceneObject level = Kit.Label("", 50, 250), moves = Kit.Label("", 88, 140);
        // Does not start by itself; OnStepChanged plays it by this name when few moves are left.
        // Scale, turn and tint all end where they began, so the loop has no seam.
        moves.Components.Add(new ClipPlayer
        {
            PlaysOnShow = false,
            Clips =
            {
                new Clip("MoveLackAnimation", 0.9f, loop: true)
                    .Scale("", (0, 1), (0.2f, 1.18f), (0.45f, 1), (0.9f, 1))
                    .Turn("", (0, 0), (0.12f, -5), (0.3f, 5), (0.45f, 0), (0.9f, 0))
                    .Tint("", (0, Color.White), (0.2f, "#FF7A5C"), (0.5f, "#FF7A5C"), (0.9f, Color.White)),
            },
        });
        var row = new SceneObject("Targets") { Size = new(744, 136), Components = { new RowLayout { Spreads = true } } };
        var targets = new QZ_LevelTargets { targetNode = row };
        row.Components.Add(targets);
        var bar = ScoreBar(out var progress, out var stars);
        SceneObject coins = ItemCounter.Template("icon-coin", CoinId), cash = ItemCounter.Template("icon-cash", CashId);
        coins.Scale = cash.Scale = new Vector3(0.78f);
        Kit.Press(coins, () => hud!.OnOpenCoinShowView());
        Kit.Press(cash, () => hud!.OnOpenDollarShowView());
        var movesLabel = Kit.Label(new TextId("UI_Common_Moves"), 28, 106);
        movesLabel.Text.Color = Kit.Pale;
        var medal = Kit.Picture("moves-medal").Holding(movesLabel.At(0, 42), moves.At(0, -16));
        var upper = new SceneObject("leftBar")
        {
            Components = { new CanvasGroup() },
            Children =
            {
                Kit.Board("hud-panel", 1028, 334).On(540, 239),
                Kit.Picture("awning").On(540, 82),
                coins.On(186, 56), cash.On(894, 56),
                Kit.Board("plaque", 328, 100).On(540, 74), level.On(540, 71),
                medal.On(160, 249),
                row.On(654, 218), bar.On(654, 334),
            },
        };

        // The lower bar
        List<SceneObject> buttons = [];
        List<SceneObject> anchors = [];
        var lower = new SceneObject("rightBar");
        foreach (var (icon, opens) in powers)
        {
            // The anchors stand 204 apart, at 132, 336 and 540; the button and its shadow are
            // children and keep to the anchor.
            var anchor = new SceneObject("PowerAnchor").On(132 + buttons.Count * 204, 1700);
            // A copy for the handler. Read inside it, buttons.Count would give its value at the
            // time of the tap, 3 for all three buttons.
            var index = buttons.Count;
            var button = QZ_PowerItem.Template(icon, opens, () => hud!.OnPowerItemClicked(index));
            anchor.Children.Add([Shadow("slot-locked", 0.9f, -16), button]);
            anchors.Add(anchor);
            buttons.Add(button);
        }
        lower.Children.Add(anchors);
        lower.Children.Add([Shadow("round-blue", 1, -14).On(962, 1730), Kit.RoundButton("icon-settings", () => hud!.OnButtonSettingClicked()).On(962, 1716)]);

        var fox = Fox();
        var gift = Gift(() => hud!.OnBonusPackageClick());
        // It rests in the gap between the board and the settings.
        var giftPlace = new SceneObject("GiftPlace") { Children = { gift } }.On(962, 1570);
        var coinStart = new SceneObject("LastBonusCoinStart").At(0, WinLogos.RibbonY);
        // Over the panel of an armed power.
        var highlight = new SceneObject("HighlightNode") { Stretch = 0, Components = { new Canvas { Order = CanvasOrder.Highlight } } };
        SceneObject extra = ExtraMoves(), trail = Sparkles(loop: true), hit = Sparkles(loop: false);
        // As a child the trail follows the plus icon wherever that is moved. The other sparkles,
        // hit, get the place of the moves medal.
        extra.Children.Add(trail);

        // The curves run past their ends: the board overshoots by 2 percent on its way in, and on
        // its way out from 0 first draws back by 4 percent, 60 units of the 1500 that OnGameEnd
        // moves it.
        hud = new QZ_NerraHUD
        {
            PanRoot = panRoot,
            levelTargetsNode = targets,
            powerItems = buttons.ConvertAll(button => button.Get<QZ_PowerItem>()!),
            leftBar = upper,
            rightBar = lower,
            levelNumTxt = level.Text,
            stepLeftTxt = moves.Text,
            stepLeftAnim = moves.Get<ClipPlayer>()!,
            coinNode = coins,
            CoinAnchor = coins.Find("icon-coin")!,
            CashAnchor = cash.Find("icon-cash")!,
            progressBar = progress,
            stars = stars,
            charSkeleton = fox.Get<Skeleton>()!,
            LastFiveBonusAnim = gift.Get<Skeleton>()!,
            LastFiveBonusButton = gift.Get<Button>()!,
            BoardInCurve = new() { (0, 0), (0.7f, 1.02f), (1, 1) },
            BoardOutTime = 0.3f,
            BoardOutCurve = new() { (0, 0), (0.25f, -0.04f), (1, 1) },
        };
        var display = new SceneObject("HUD")
        {
            Stretch = 0,
            Components = { new Canvas { Order = CanvasOrder.Display }, hud },
            Children = { fox, lower, upper, giftPlace, coinStart, extra, hit.On(160, 249), WinCheer.Template(row, medal), highlight },
        };
        // Works on the same objects as the display, such as the moves text and the coin icon, so a
        // change made by one shows in the other.
        return (display, new QZ_LevelInspectorManager
        {
            StepLeftText = moves,
            LastBonusCoinStartPos = coinStart,
            LastBonusCoinEndPos = hud.CoinAnchor,
            ItemButtonList = buttons,
            ItemButtonAnchors = anchors,
            HighlightNode = highlight,
            clickMask = clickMask,
            ImgPlusStepItem = extra.Image,
            FX_Move = trail,
            FX_MoveHit = hit,
        });
    }

    /// <summary>
    /// Gives back the stars in the order of StarPosition, lowest first, because OnScoreChanged
    /// lights them by index from 0 up to the number won.
    /// </summary>
    private static SceneObject ScoreBar(out ProgressBar progress, out List<SceneObject> stars)
    {
        const float width = 728, inside = 6;
        var fill = Kit.Board("score-fill", 48, 26);
        // With the pivot in the middle of the left side the fill grows to the right only. Its left
        // end stands at 6 - 364 = -358, just inside the frame.
        fill.Pivot = new(0, 0.5f);
        fill.Position = new(inside - width / 2, 0, 0);
        progress = new ProgressBar { Fill = fill };
        var bar = Kit.Board("score-bar", width, 36);
        bar.Components.Add(progress);
        bar.Children.Add(fill);

        stars = [];
        foreach (var part in StarPosition)
        {
            // Measured from the middle of the bar. The first star stands at 0.33 * 728 - 364,
            // about -124, the second at about 124; the third would sit on the very end, so it is
            // held 34 inside it, at 330.
            var x = MathF.Min(part * width, width - 34) - width / 2;
            var won = Kit.Picture("score-star").At(x, 0);
            won.Active = false;
            won.Components.Add(new ClipPlayer
            {
                Clips = { new Clip("won", 0.5f).Scale("", (0, 0.3f), (0.2f, 1.5f), (0.36f, 0.94f), (0.5f, 1)).Turn("", (0, -70), (0.36f, 0)) },
            });
            // Active from the start, but hidden with its inactive parent, so the burst waits until
            // the star is won.
            won.Children.Add(Sparkles(loop: false, active: true));
            bar.Children.Add(Kit.Picture("score-star-off").At(x, 0));
            bar.Children.Add(won);
            stars.Add(won);
        }
        return bar;
    }

    /// <summary>What a button casts on the counter: its own shape in ink.</summary>
    private static SceneObject Shadow(string art, float scale, float drop) => Kit.Decor(art, scale).Named("Shadow").Tinted(Kit.Ink.WithAlpha(0.2f)).At(0, drop);

    private static SceneObject ExtraMoves()
    {
        var icon = Kit.Decor("badge-plus", 2);
        icon.Scale = Vector3.Zero;
        return icon;
    }

    /// <summary>
    /// Looped sparkles come out steadily at a rate of 30; the others leave in a single burst of 10
    /// and fly faster. Unless asked otherwise the object starts inactive.
    /// </summary>
    private static SceneObject Sparkles(bool loop, bool active = false) => new("Sparkles")
    {
        Active = active,
        Components =
        {
            new Particles
            {
                Sprites = { Kit.Art("sparkle") }, StartColor = Kit.Pale, Loop = loop, Rate = loop ? 30 : 0, Burst = loop ? 0 : 10,
                Speed = loop ? (10, 60) : (80, 260), Drag = 2, StartSize = (16, 40), StartLifetime = (0.3f, 0.6f),
                SizeOverLife = Celebration.Twinkle,
            },
        },
    };

    /// <summary>The fox, the counter before it, and on that a sign in the player's language while he cheers.</summary>
    private static SceneObject Fox()
    {
        const float scale = 0.5f;
        var body = Kit.Picture("host-fox-happy", scale);
        body.Name = "Body";
        body.Pivot = new(0.5f, 0.2f);
        body.Image.TakesPointer = false;
        // The clip names are the constants that SetCharAnim is given, and the tracks must match
        // the names Body and Sign. The lengths also pace the idle routine: 4.8 and 1.6 seconds
        // make a round of 6.4. Only BIG_ITEM shows the sign, and it shrinks it to zero by its end.
        var skeleton = LanguageArt.Figure("sign-cheer", "Sign",
            new Clip(IDLE_1, 4.8f)
                .ScaleY("Body", (0, 1), (1.2f, 1.025f), (2.4f, 1), (3.6f, 1.025f), (4.8f, 1))
                .Turn("Body", (0, 0), (1.2f, 3), (3.6f, -3), (4.8f, 0)),
            new Clip(IDLE_2, 1.6f)
                .Y("Body", (0, 0), (0.15f, -14), (0.45f, 26), (0.7f, 0), (0.95f, 14), (1.15f, 0))
                .ScaleY("Body", (0, 1), (0.15f, 0.92f), (0.45f, 1.06f), (0.75f, 0.95f), (1, 1)),
            new Clip(BIG_ITEM, 1.4f)
                .Y("Body", (0, 0), (0.12f, -18), (0.4f, 48), (0.7f, 0), (0.95f, 24), (1.2f, 0))
                .Turn("Body", (0, 0), (0.3f, 10), (0.6f, -10), (0.9f, 6), (1.2f, 0))
                .Show("Sign", (0, true)).Scale("Sign", (0, 0), (0.2f, 1.25f), (0.5f, 1), (0.7f, 1.15f), (1, 1), (1.2f, 1.05f), (1.4f, 0)),
            new Clip(WIN_GAME, 0.9f, loop: true)
                .X("Body", (0, 0), (0.22f, 16), (0.45f, 0), (0.68f, -16), (0.9f, 0))
                .Y("Body", (0, 0), (0.22f, 22), (0.45f, 0), (0.68f, 22), (0.9f, 0))
                .Turn("Body", (0, 0), (0.22f, -9), (0.45f, 0), (0.68f, 9), (0.9f, 0)));
        return new SceneObject("Character")
        {
            Components = { skeleton },
            Children =
            {
                Kit.Group("Stand", body.On(764, 1764)).With(new FoxDucking()),
                Kit.Picture("puzzle-counter").On(540, 1840),
                LanguageArt.Word("Sign", "sign-cheer", 0.9f).Hidden().On(764, 1822),
            },
        };
    }
}
