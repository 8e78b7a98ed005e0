/*
 * Builds the wagon: eight anchors in a ring around the spin button, the bulbs about them, and the
 * LotterySpinView that runs it all. The view gets functions that make slots, not finished slots,
 * because it fills the anchors at its start and again after a big win. It drives the bulbs only
 * through the triggers "Spin" and "End", whose names must match the transitions in Bulbs.
 */
using static LotteryArt;

public sealed partial class LotterySpinView
{
    private const float SlotsApart = 252, BulbsApart = 82, BulbsFromMiddle = 426;
    private const int BulbsASide = 10;

    /// <summary>Columns and rows from the middle: slot 1 is at the top left, the others follow clockwise.</summary>
    private static readonly (int X, int Y)[] places = [(-1, 1), (0, 1), (1, 1), (1, 0), (1, -1), (0, -1), (-1, -1), (-1, 0)];

    /// <summary>The wagon with its ring of slots.</summary>
    /// <param name="banners">Lies over the whole screen.</param>
    public static SceneObject Template(SceneObject banners, Action oddsClicked)
    {
        // Declared before the button because the click handler captures it; the handler reads it
        // only on a click, when it has long been set.
        LotterySpinView? view = null;
        // Slot 1 lands at (-252, 252) and slot 4 at (252, 0). The light steps through the anchors
        // in this order.
        SceneObject[] anchors = [.. places.Select(place => new SceneObject("Place").At(place.X * SlotsApart, place.Y * SlotsApart))];
        var button = SpinButton(() => view!.OnSpinButtonClicked());
        var bulbs = Bulbs();
        var odds = Kit.Press(Kit.Picture("round-info", 0.7f), oddsClicked, new ButtonFace { Down = Kit.Art("round-info-down") });
        // The empty entry 0 lets a slot's number serve as its index. Targets count from 0, hence
        // the + 1 for the big win's slot.
        view = new LotterySpinView
        {
            positions = [null, .. anchors],
            spinItems = [null, .. Enumerable.Range(1, places.Length).Select(SlotTemplate)],
            bigWinSpinItems = [SlotTemplate(LotteryRing.BigWinTarget + 1)],
            spinAnimator = bulbs.Get<Animator>()!,
            luckTime = LotteryLuckyTime.Template,
            luckyTimeRoot = banners,
            spinButton = button.Get<Button>()!,
        };
        return new SceneObject("Wagon")
        {
            Components = { view },
            Children =
            {
                Kit.Decor("lottery-ring-wheel").InContent(270, 2898),
                Kit.Decor("lottery-ring-wheel").InContent(810, 2898),
                Kit.Decor("lottery-ring-roof").InContent(540, 1959),
                Kit.Board("lottery-ring-board", 916, 928).InContent(540, 2456),
                new SceneObject("Ring") { Children = { bulbs, button, Kit.Group("Slots", anchors) } }.InContent(540, 2450),
                odds.WithoutClick().Named("Odds").InContent(984, 2004),
            },
        };
    }

    /// <summary>
    /// Nothing is read until the returned function runs, so each refill looks up the slot and its
    /// prize anew.
    /// </summary>
    private static Func<SceneObject> SlotTemplate(int number) => () => LotterySpinItem.Template(LotteryRing.Slot(number));

    private static SceneObject SpinButton(Action click)
    {
        var content = new SceneObject("Content")
        {
            Children = { Kit.Decor("icon-video", 0.62f).At(0, 46), Kit.Label(LanguageEnum.UI_Button_Spin, 54, 160).At(0, -20) },
        };
        var button = Kit.Picture("lottery-spin").Named("Spin");
        button.Children.Add(content);
        var face = new ButtonFace { Down = Kit.Art("lottery-spin-down"), Off = Kit.Art("lottery-spin-off"), Content = content, Sinks = 6 };
        return Kit.Press(button, click, face).WithoutClick();
    }

    /// <summary>Every second bulb is lit. They change over slowly at rest and fast in a spin; at a stop all are lit.</summary>
    private static SceneObject Bulbs()
    {
        // Each lit half has a CanvasGroup of its own, so that one fade moves its 20 bulbs
        // together. The dark bulbs lie beneath and show wherever a half is out.
        SceneObject dark = new("Dark"), even = new("Even") { Components = { new CanvasGroup() } }, odd = new("Odd") { Components = { new CanvasGroup() } };
        for (var i = 0; i < 4 * BulbsASide; i++)
        {
            // Centres the side's ten bulbs on 0, from -4.5 * 82 = -369 to 369.
            var along = (i % BulbsASide - (BulbsASide - 1) / 2f) * BulbsApart;
            // The whole-number division gives the side, 0 to 3, and each side is the top one
            // turned clockwise by a further quarter: bulb 0 is at (-369, 426), bulb 10 at (426,
            // 369). Ten a side is an even number, so lit and dark still alternate around the
            // corners.
            var place = Vector2.Transform(new(along, BulbsFromMiddle), Matrix3x2.CreateRotation(-(i / BulbsASide) * MathF.PI / 2));
            dark.Children.Add(Kit.Decor("lottery-bulb").At(place.X, place.Y));
            (i % 2 == 0 ? even : odd).Children.Add(Kit.Decor("lottery-bulb-lit").At(place.X, place.Y));
        }
        var animator = new Animator
        {
            States = { Blinking("idle", 0.5f), Blinking("spin", 0.1f), new Clip("stop", 2) },
            Transitions = { new Transition(null, "spin") { When = "Spin" }, new Transition(null, "stop") { When = "End" }, new Transition("stop", "idle") },
        };
        return new SceneObject("Bulbs") { Components = { animator }, Children = { dark, even, odd } };

        // One half stays lit for 0.8 of its turn and fades into the other in the last 0.2. With
        // lit = 0.5 the even bulbs hold until 0.4 s, the odd ones take over from 0.5 s to 0.9 s,
        // and the loop closes at 1 s on the values it began with.
        static Clip Blinking(string name, float lit) => new Clip(name, 2 * lit, loop: true)
            .Fade("Even", (0, 1), (0.8f * lit, 1), (lit, 0), (1.8f * lit, 0), (2 * lit, 1))
            .Fade("Odd", (0, 0), (0.8f * lit, 0), (lit, 1), (1.8f * lit, 1), (2 * lit, 0));
    }
}
