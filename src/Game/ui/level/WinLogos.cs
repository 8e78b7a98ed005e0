/// <summary>The two logos of a won level: that it is complete, and after the bonus the game's own.</summary>
public static class WinLogos
{
    public const string LevelCompletePanel = "XQ_WinLogo", FinalePanel = "XQ_GlimvaleBlast";

    /// <summary>
    /// Must equal the length used in Game, which is a separate constant.
    /// </summary>
    public const float FinaleTime = 2.8f;

    /// <summary>Gone within two seconds.</summary>
    public static SceneObject LevelComplete()
    {
        // The clip below finds ribbon and star by the names given here. The star spins in from
        // -120 degrees and overshoots to 1.2, and the ribbon waits 0.15 before it unrolls. From
        // 1.7 on all of it leaves together: the group fades, the star grows and the ribbon
        // narrows.
        var ribbon = Kit.Board("ribbon", 860, 162);
        ribbon.Name = "Ribbon";
        ribbon.Children.Add(Kit.Label(LanguageEnum.UI_Common_PassLevel, 66, 580).At(0, 19));
        var star = Kit.Picture("star-full");
        star.Name = "Star";
        return Shown(new SceneObject("Logo")
        {
            Components =
            {
                new CanvasGroup { TakesPointer = false },
                new Skeleton
                {
                    FadesWithGroup = true,
                    Clips =
                    {
                        new Clip("idle", 1.95f)
                            .Fade("", (0, 0), (0.12f, 1), (1.7f, 1), (1.95f, 0))
                            .Scale("Star", (0, 0), (0.3f, 1.2f), (0.45f, 0.95f), (0.55f, 1), (1.7f, 1), (1.95f, 1.3f))
                            .Turn("Star", (0, -120), (0.45f, 0))
                            .ScaleX("Ribbon", (0, 0), (0.15f, 0), (0.42f, 1.08f), (0.55f, 1), (1.7f, 1), (1.95f, 0.7f))
                            .ScaleY("Ribbon", (0, 0.6f), (0.15f, 0.6f), (0.42f, 1.05f), (0.55f, 1)),
                    },
                },
            },
            Children = { Shade(), Celebration.Rays(new(0, 110)), star.At(0, 150), Celebration.Sparkles(18, 200).At(0, 150), ribbon.At(0, -70) },
        });
    }

    /// <summary>Stands for 2.8 seconds.</summary>
    public static SceneObject Game()
    {
        // The clip's fade and its last movements count back from this, so they start at 2.5.
        // Change it together with FinaleTime.
        const float length = 2.8f;
        var logo = Kit.Picture("logo", 1.2f);
        logo.Name = "Logo";
        // The words stay at zero size until 0.55, when the logo has just settled at 0.52. "Logo"
        // and "Words" must match the names of the children below.
        var skeleton = LanguageArt.Figure("word-great", "Words", new Clip("in", length)
            .Fade("", (0, 0), (0.12f, 1), (length - 0.3f, 1), (length, 0))
            .Scale("Logo", (0, 0.3f), (0.28f, 1.12f), (0.42f, 0.96f), (0.52f, 1), (1.6f, 1.03f), (length - 0.3f, 1), (length, 1.25f))
            .Turn("Logo", (0, -8), (0.42f, 2), (0.6f, 0))
            .Scale("Words", (0, 0), (0.55f, 0), (0.8f, 1.2f), (0.92f, 0.96f), (1, 1), (length, 1)));
        // The same skeleton is a component of the figure and is handed to VZ_UIGlimvalBlast, so
        // both work on one animation.
        return Shown(new SceneObject("Figure")
        {
            Components = { new CanvasGroup { TakesPointer = false }, skeleton, new VZ_UIGlimvalBlast { Skeleton = skeleton } },
            Children =
            {
                Shade(), Celebration.Rays(new(0, 120)), logo.At(0, 190), LanguageArt.Word("Words", "word-great", 1.2f).At(0, -170),
                Celebration.Sparkles(24, 260).At(0, 160), Celebration.Confetti(),
            },
        });
    }

    /// <summary>
    /// Has a fixed size and no stretch. It is the first child in both logos, so everything else
    /// lies above it.
    /// </summary>
    private static SceneObject Shade() => new("Shade")
    {
        Size = new(1080, 1920), Components = { new Image { Sprite = Sprite.Plain, Color = Kit.Ink.WithAlpha(0.5f) } },
    };

    /// <summary>
    /// Wraps a logo in an inactive root that fills its parent. Nothing is seen until the caller
    /// activates it.
    /// </summary>
    private static SceneObject Shown(SceneObject logo) => new() { Active = false, Stretch = 0, Children = { logo } };
}
