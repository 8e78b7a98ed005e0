/*
 * Builds the lucky time banner and the single clip that carries it across the screen. Template
 * hands the component the parts that InitView changes for each banner, and ties the clip's last
 * event to OnAnimationEnd, which destroys the banner and calls back. The clip finds its targets by
 * name, so a part renamed in Template must be renamed in Passing too.
 */
using static LotteryArt;

public sealed partial class LotteryLuckyTime
{
    private const float Length = 1.4f, Slide = 0.25f, OffScreen = 1400;

    /// <summary>How far the words move to the right when no count follows them.</summary>
    private const float WordsAlone = 84;

    public static SceneObject Template()
    {
        var digit = Kit.Decor("lucky-1", 0.95f).Named("Digit").At(432, 10);
        // InitView takes entry count - 1 of the numbers, so three digits serve a series of up to
        // four draws: the last stop brings no banner.
        var view = new LotteryLuckyTime
        {
            imgCount = digit.Image,
            numbers = [Kit.Art("lucky-1"), Kit.Art("lucky-2"), Kit.Art("lucky-3")],
            multiSign = Kit.Decor("lucky-times", 0.85f).At(330, 8),
            labelCount = digit,
            words = new SceneObject("Words")
            {
                Children = { Kit.Decor("lucky-clover", 0.85f).At(-420, 14), Kit.Label(new TextId("UI_Lottery_LuckyTime"), 92, 600).At(-24, 8) },
            },
            animator = new Animator { States = { Passing() } },
        };
        view.animator.Events["OnAnimationEnd"] = view.OnAnimationEnd;

        var cloth = Kit.Picture("lucky-banner").Sized(1320, 300);
        cloth.Image.Kind = ImageKind.Tiled;
        // The fox comes before the cloth among the children, so the cloth covers it until it has
        // risen.
        var banner = new SceneObject("Banner")
        {
            Children = { Kit.Decor("host-fox-happy").Named("Fox").At(0, 290), cloth, view.words, view.multiSign, digit },
        };
        var light = new SceneObject("Light")
        {
            Stretch = 0,
            Components = { new CanvasGroup() },
            Children = { Kit.Backdrop().Tinted(Kit.Ink.WithAlpha(0.7f)), Rays(3.4f, "#FF9DB4").On(540, 760) },
        };
        // The angle belongs to a parent of the banner, so the slide along X follows the tilted
        // line and not the level one.
        return new SceneObject("LuckyTimeBanner")
        {
            Stretch = 0,
            Components = { view, view.animator },
            Children = { light, Celebration.ConfettiBurst().On(540, 700), new SceneObject("Tilt") { Angle = 6, Children = { banner } }.On(540, 860) },
        };
    }

    /// <summary>
    /// The banner is in place at 0.25 s, leaves at 1.15 s and is gone at 1.4 s, when the event
    /// fires. InitView sets the speed: the second banner runs at 1.25 and lasts 1.4 / 1.25 = 1.12
    /// s.
    /// </summary>
    private static Clip Passing() => new Clip("pass", Length)
        .Fade("Light", (0, 0), (Slide, 1), (Length - Slide, 1), (Length, 0))
        .X("Banner", (0, -OffScreen), (Slide * 0.75f, 30), (Slide, 0), (Length - Slide, 0), (Length, OffScreen))
        .Y("Fox", (0, -290), (0.18f, -290), (0.38f, 24), (0.48f, 0))
        .Scale("Fox", (0, 0.5f), (0.18f, 0.5f), (0.38f, 1))
        .Scale("Digit", (0.3f, 2), (0.46f, 0.92f), (0.54f, 1))
        .Fade("Digit", (0.28f, 0), (0.38f, 1))
        .Turn("lucky-clover", (0.3f, 0), (0.5f, 14), (0.7f, -12), (0.9f, 8), (1.1f, 0))
        .Scale("Confetti", (Length - Slide, 1), (Length, 3))
        .At(Length, "OnAnimationEnd");
}
