/*
 * Builds the background and the bushes that frame the lottery's scrolling content. Sky stacks its
 * parts from back to front: plain colour beyond both ends, the sky picture, stars, skyline and
 * fireflies. Positions are measured from the content's upper left corner, so a change of
 * ContentSize shifts them all.
 */
using static LotteryArt;

/// <summary>The evening sky and the meadow around the lottery's three attractions.</summary>
internal static class LotteryScenery
{
    private static readonly (float X, float Y)[] stars =
    [
        (220, 40), (330, 28), (760, 34), (870, 52), (50, 480), (1030, 500), (990, 590), (36, 660), (1046, 700), (84, 760),
        (1000, 770), (40, 860), (1046, 870), (60, 1270), (420, 1268), (664, 1276), (940, 1250), (1020, 1290), (160, 170), (925, 180),
    ];

    private static readonly (float X, float Y)[] fireflies = [(40, 2200), (30, 2420), (52, 2640), (1044, 2260), (1032, 2500), (1050, 2700)];

    public static SceneObject Sky()
    {
        // It reaches beyond both ends, where a drag may pull the content.
        var sky = Kit.Group("Sky", Beyond("#262B6B", -ContentSize.Y / 2), Beyond("#2B6F68", ContentSize.Y * 1.5f));
        sky.Children.Add(Kit.Picture("lottery-sky").Sized(ContentSize.X + 200, ContentSize.Y));
        // The remainders vary size and pace without random numbers: star 3 gets scale 0.3 + 4 *
        // 0.1 = 0.7 and 1.6 + 1 * 0.25 = 1.85 seconds. As 5 and 7 share no factor, no two of the
        // 20 stars match in both.
        for (var i = 0; i < stars.Length; i++)
            sky.Children.Add(Twinkle(0.3f + i * 3 % 5 * 0.1f, 1.6f + i * 5 % 7 * 0.25f).InContent(stars[i].X, stars[i].Y));
        sky.Children.Add(Kit.Decor("lottery-skyline").InContent(540, 1880));
        for (var i = 0; i < fireflies.Length; i++)
            sky.Children.Add(Firefly(3.4f + i * 0.45f).InContent(fireflies[i].X, fireflies[i].Y));
        return sky;
    }

    public static SceneObject Bushes() => new("Bushes")
    {
        Children = { Kit.Decor("lottery-bush").InContent(120, 2915), Kit.Decor("lottery-bush").Mirrored().InContent(960, 2915) },
    };

    /// <summary>
    /// The extra 20 of height makes each plain area overlap the content by 10, so no gap shows at
    /// the seam: the upper one, centred at -1500, reaches from -3010 to 10.
    /// </summary>
    private static SceneObject Beyond(Color color, float y) =>
        new SceneObject("Beyond").Sized(ContentSize.X, ContentSize.Y + 20).With(new Image { Sprite = Sprite.Plain, Color = color }).InContent(540, y);

    private static SceneObject Firefly(float seconds)
    {
        var fly = Kit.Decor("glow", 0.18f).Tinted(Kit.Pale).Holding(Kit.Decor("glow", 0.06f)).Bobs(30, seconds).Pulses(0.4f, seconds / 2);
        return fly.Plays(new Clip("drift", seconds * 0.7f, loop: true).X("", Wave(seconds * 0.7f, -12, 12)));
    }
}
