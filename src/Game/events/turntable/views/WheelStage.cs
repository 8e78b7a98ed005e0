/// <summary>What both wheels are built of: podium, sign, the wheel with empty slots, and the large prize above them all.</summary>
public sealed class WheelStage
{
    /// <summary>The height of the axle on the screen.</summary>
    public const float Middle = 850;

    /// <summary>
    /// Shared by Bulbs() and the clips from WheelClips.Bulbs, so that the ring and its clips agree
    /// on the count.
    /// </summary>
    private const int BulbCount = 16;

    private readonly SceneObject podium = Podium();

    /// <param name="slots">8 or 16.</param>
    /// <param name="leaves">The clip event at the end of the way out.</param>
    public WheelStage(int slots, string leaves)
    {
        // This flag alone picks the pictures, the wedges and the marker sizes. A count other than
        // 8 or 16 would give slot angles that don't match the painted wedges.
        var isFine = slots > 8;
        BestWedge = isFine ? Kit.Picture("wheel-best-16") : Kit.Picture("wheel-best-8");
        // With 8 slots, indexes 0, 1 and 2 stand at 0, -45 and -90 degrees; with 16 the step is
        // -22.5. Names count from 1, so Slots[0] is Slot1.
        Slots = [.. Enumerable.Range(0, slots).Select(slot => new SceneObject($"Slot{slot + 1}") { Angle = -slot * 360f / slots })];
        Markers = [.. Slots.Select(_ => isFine ? Marker(0.72f, 252, 0.58f, 326) : Marker(1.16f, 218, 1, 318))];
        // Markers start inactive, so the search has to include inactive objects to find the text.
        MarkerCounts = [.. Markers.Select(static marker => marker.GetInChildren<Text>(inactiveToo: true)!)];
        Face = new SceneObject("Face") { Children = { Wedges(isFine), BestWedge, Slots, Markers } };

        var bulbs = Bulbs();
        var lamps = bulbs.Add(WheelClips.Bulbs(BulbCount));
        var hub = new SceneObject("Hub") { Children = { Kit.Picture("wheel-hub"), Kit.Picture("wheel-hub-smile").Named("Fox") } };
        // On counts down from the top of the screen, At up from the parent's centre: the pointer
        // stands 850 - 384 = 466 above the axle, at 384 on the screen. Rim, bulbs, hub and pointer
        // lie outside Face and don't turn with it.
        var wheel = new SceneObject("Wheel")
        {
            Children =
            {
                new SceneObject("Laps") { Children = { Face } },
                Kit.Halves("wheel-rim-half"), bulbs, hub, Kit.Picture("wheel-pointer").Named("Pointer").At(0, Middle - 384),
            },
        };
        var prize = Prize();

        // The clips reach the lamps and the prize through the events below; the one named by
        // leaves gets no handler here.
        Animator = WheelClips.Animator(leaves);
        Animator.Events[WheelClips.SetsOff] = () => lamps.Play("Chase");
        Animator.Events[WheelClips.Stops] = () => lamps.Play("Cheer");
        Animator.Events[WheelClips.PrizeComes] = () => prize.Active = true;
        var stage = new SceneObject("Stage")
        {
            Stretch = 0,
            Components = { new CanvasGroup() },
            Children = { Light(rays: 0.45f), Twinkles(), podium, Sign(), wheel.On(540, Middle), Controls, prize },
        };
        Root = new SceneObject($"Wheel{slots}") { Stretch = 0, Components = { Animator }, Children = { stage } };
    }

    public SceneObject Root { get; }
    public Animator Animator { get; }

    /// <summary>For what the player presses, apart from the spin button.</summary>
    public SceneObject Controls { get; } = new("Controls") { Components = { new CanvasGroup() } };

    public SceneObject Face { get; }
    public SceneObject BestWedge { get; }
    public IReadOnlyList<SceneObject> Slots { get; }

    /// <summary>Each holds a sprite and a count. They are hidden until they are laid on a slot.</summary>
    public IReadOnlyList<SceneObject> Markers { get; }
    public IReadOnlyList<Text> MarkerCounts { get; }

    public Image PrizeImage { get; } = new();
    /// <summary>
    /// Set by Prize() during construction, so it is there once the constructor has returned.
    /// </summary>
    public Text PrizeCount { get; private set; } = null!;

    /// <summary>The button on the podium, which breathes.</summary>
    public SceneObject AddSpinButton(SceneObject caption, Action click)
    {
        var button = Kit.WideButton(Kit.ButtonColor.Orange, caption, click, 600, 158).Named("Spin");
        // The pulse sits on a group around the button and leaves the button's own scale alone. The
        // group hangs on the podium, so the CanvasGroup of Controls doesn't reach it. Each call
        // adds another button.
        podium.Children.Add(Kit.Group("Breath", button).Pulses(0.04f, 1.4f).On(540, 1652));
        return button;
    }

    private static IEnumerable<SceneObject> Wedges(bool isFine)
    {
        // The same picture twice, half a turn apart: 22.5 - 180 = -157.5.
        yield return Kit.Picture("wheel-face-8").Turned(22.5f);
        yield return Kit.Picture("wheel-face-8").Turned(-157.5f);
        // Runs only for the fine wheel. The angles 22.5, 67.5 and so on are those of every other
        // slot: i = 7 gives 337.5, which is the -22.5 of Slots[1].
        for (var i = 0; isFine && i < 8; i++)
            yield return Kit.Picture("wheel-wedge-16").Turned(22.5f + i * 45);
    }

    /// <summary>
    /// Both parts are moved out from the marker's centre in one direction, so turning the marker to
    /// a slot's angle carries them onto that slot.
    /// </summary>
    private static SceneObject Marker(float spriteScale, float spriteOut, float countScale, float countOut)
    {
        var count = Kit.Label("", 52, 206).At(0, countOut);
        count.Text.Look = TextLook.Plain;
        count.Scale = new Vector3(countScale);
        var sprite = new SceneObject("Sprite") { Size = new(112 * spriteScale), Components = { new Image() } };
        return new SceneObject("Marker") { Active = false, Children = { sprite.At(0, spriteOut), count } };
    }

    private static SceneObject Bulbs()
    {
        var bulbs = new SceneObject("Bulbs");
        for (var i = 0; i < BulbCount; i++)
        {
            // Sine as x and cosine as y count clockwise from the top. The half step leaves the top
            // itself free: bulb 0 stands at 11.25 degrees, about (82, 411), and bulb 15 as far to
            // the left.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / BulbCount);
            bulbs.Children.Add(Kit.Picture("wheel-bulb-on").Named($"Bulb{i}").At(sin * 419, cos * 419));
        }
        return bulbs;
    }

    private static SceneObject Light(float rays) => Celebration
        .Shine(2150, Color.Hex("#A9BCFF").WithAlpha(rays), 1638, Color.Hex("#7C88D8").WithAlpha(0.8f), 40).Named("Light").On(540, Middle);

    private static SceneObject Twinkles()
    {
        (float X, float Y, float Scale)[] places = [(84, 470, 0.55f), (140, 404, 0.35f), (1030, 620, 0.4f), (40, 1128, 0.4f), (1036, 1090, 0.3f)];
        return Kit.Group("Twinkles", [.. places.Select(static (place, i) =>
            Kit.Picture("sparkle", place.Scale).Tinted(Kit.Pale).Pulses(1.2f, 1.3f + 0.23f * i).On(place.X, place.Y))]);
    }

    private static SceneObject Podium() => new("Podium")
    {
        Children =
        {
            Balloon(Kit.Gold, 1, 3.1f).On(92, 1296), Balloon("#7DE3F2", 0.86f, 2.6f).On(176, 1334),
            Balloon("#FF9DB4", 1, 3.4f).On(988, 1296), Balloon("#B4EC55", 0.86f, 2.8f).On(904, 1334),
            Kit.Halves("wheel-podium-half").On(540, 1560), Kit.Halves("wheel-stand-half").On(540, 1356), CashNotice().On(540, 1778),
        },
    };

    /// <summary>
    /// Without a notice id an empty object takes its place, so Podium() has something to position
    /// either way.
    /// </summary>
    private static SceneObject CashNotice() => CashKit.PrizeNoticeId is { } id
        ? Kit.Board("plaque", 700, 72, 0.7f).Holding(Kit.Label(id, 34, 640).Tinted(Kit.Pale).At(0, 2))
        : new SceneObject("NoNotice");

    /// <summary>It sways about the foot of its string.</summary>
    private static SceneObject Balloon(Color color, float scale, float period)
    {
        // The balloon goes up by this much inside Foot and Foot goes down by as much, so the
        // balloon stays centred but swings about a point below it. A scale of 0.86 gives 129.
        var lift = 150 * scale;
        var balloon = Kit.Group("Paint", Kit.Picture("wheel-balloon", scale).Tinted(color), Kit.Picture("wheel-balloon-outline", scale));
        return Kit.Group("Balloon", Kit.Group("Foot", balloon.At(0, lift)).Swings(4, period).At(0, -lift));
    }

    private static SceneObject Sign() => new("Sign")
    {
        Children =
        {
            Kit.Picture("wheel-bunting").On(270, 70), Kit.Picture("wheel-bunting").Mirrored().On(810, 70), Kit.Halves("wheel-sign-half").On(540, 206),
            new SceneObject("Title") { Components = { new Image(), new ImageLocalization { _localizeId = LanguageSprite.luckySpin } } }.On(540, 228),
        },
    };

    private SceneObject Prize()
    {
        var dim = Kit.Backdrop();
        dim.Image.Alpha = 0.88f;
        var veil = new SceneObject("Veil") { Stretch = 0, Components = { new CanvasGroup() }, Children = { dim, Light(rays: 0.7f) } };

        // The scale shrinks the circle of bulbs from 419 to about 260. These bulbs get no clips,
        // unlike those of the wheel.
        var rim = new SceneObject("Rim") { Scale = new(0.62f), Children = { Kit.Halves("wheel-rim-half"), Bulbs() } };
        var goods = new SceneObject("Goods") { Scale = new(2.6f), Components = { PrizeImage } };
        var medal = Kit.Group("Medal", Kit.Picture("disc", 3.9f).Tinted("#FFE9B0"), Kit.Picture("glow", 1.8f).Tinted("#FFFBEA"), rim, goods);

        var count = Kit.Label("", 96, 400);
        PrizeCount = count.Text;
        var ribbon = Kit.Board("ribbon", 640, 186, 1.15f).Named("Amount");
        ribbon.Children.Add(count.At(0, 22));

        // Middle - 1130 = -280 puts the ribbon below the medal, at 1130 on the screen.
        var trophy = Kit.Group("Trophy", Celebration.ConfettiBurst(), medal, ribbon.At(0, Middle - 1130), Celebration.Sparkles(16, 260));
        return new SceneObject("Prize") { Active = false, Stretch = 0, Components = { WheelClips.Prize() }, Children = { veil, trophy.On(540, Middle) } };
    }
}
