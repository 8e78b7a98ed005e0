/// <summary>The counters of the top bar. Each is one button, and has an anchor on its icon at which rewards arrive.</summary>
public static class TopCounters
{
    /// <summary>
    /// Measured from the pill's middle, so 42 in from its left edge gives 42 - 160 = -118.
    /// </summary>
    public const float Width = 320, Height = 84, IconX = 42 - Width / 2;

    /// <summary>How an icon greets what arrives.</summary>
    public static Clip Bounce { get; } = new Clip("bounce", 0.4f).Scale("", (0, 1), (0.1f, 1.25f), (0.22f, 0.93f), (0.32f, 1.04f), (0.4f, 1));

    public static SceneObject Lives(Action click, out SceneObject anchor)
    {
        // Both labels start empty; VZ_UILoadingHeart fills them once it is enabled. The number of
        // lives is a child of the heart, so it disappears with the heart while lives are
        // unlimited.
        SceneObject lives = Kit.Label("", 50, 70).At(0, 2), info = Kit.Label("", TextSize.Body, 180).At(40, 2);
        SceneObject heart = Bouncing("icon-life").Holding(lives), endless = Kit.Decor("icon-life-endless").At(IconX, 0).Hidden();
        return Pill(click, out anchor, info, heart, endless).Named("Lives")
            .With(new VZ_UILoadingHeart { staminaText = lives.Text, staminaInfo = info.Text, Heart = heart.Image, InfiniteHeart = endless.Image });
    }

    /// <param name="coinType">One of <see cref="VZ_UILoadingCoin"/>.</param>
    public static SceneObject Money(int coinType, Action click, out SceneObject anchor)
    {
        SceneObject icon = Bouncing("icon-coin"), amount = Amount();
        // The icons are indexed by coinType. Cash has null at 1 because its sprite comes from
        // TranslateManager; if that gives none, the coin picture set above stays.
        return Pill(click, out anchor, amount, Plus(), icon).With(new VZ_UILoadingCoin
        {
            coinType = coinType,
            diamond = amount.Text,
            Icon = icon.Image,
            icons = [Kit.Art("icon-coin"), null, Kit.Art("icon-ticket")],
        });
    }

    public static SceneObject Amount() => Kit.Label("", TextSize.Body, 144).At(12, 2);

    public static SceneObject Plus() => Kit.Decor("badge-plus", 0.98f).At(Width / 2 - 36, -1);

    /// <summary>
    /// The anchor is a sibling of the icon, not its child, so it neither scales with the bounce nor
    /// vanishes when the heart is hidden.
    /// </summary>
    private static SceneObject Pill(Action click, out SceneObject anchor, params ReadOnlySpan<SceneObject> parts) =>
        Kit.Press(Kit.Board("pill", Width, Height), click).Holding(parts).Holding(anchor = new SceneObject("Anchor").At(IconX, 0));

    /// <summary>
    /// Does not play on show, only when a counter calls Play because its number has risen.
    /// </summary>
    private static SceneObject Bouncing(string icon) => Kit.Picture(icon).At(IconX, 0).With(new ClipPlayer { PlaysOnShow = false, Clips = { Bounce } });
}
