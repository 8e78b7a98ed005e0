/// <summary>The large gift box: it drops in, hops with its lid, and bursts open. Its <see cref="Skeleton"/> has a skin for each colour.</summary>
public static class GiftBox
{
    public const string Blue = "blue", Green = "green", Pink = "pink";
    public const string In = "in", Idle = "idle1", Open = "open";

    /// <summary>Seconds into <see cref="Open"/> at which the lid flies off.</summary>
    public const float BurstsAt = 0.6f;

    private const string BurstEvent = "burst";
    /// <summary>
    /// Foot is half the body's height of 244.
    /// </summary>
    private const float Foot = 122, OpenTime = 1.15f;

    /// <summary>Its place is the middle of its body, which measures 310 by 244.</summary>
    /// <param name="firstClip">Plays when the box is shown.</param>
    public static SceneObject Template(string skin, string firstClip = Idle)
    {
        // Stays hidden until the opening clip shows it at the burst.
        var glow = Kit.Decor("glow", 1.7f).Named("Glow").Tinted(Kit.Pale).Hidden().At(0, Foot + 130);
        var lid = Kit.Group("Lid", Kit.Decor("present-lid-pink").Named("LidSprite"), Kit.Decor("present-bow").At(0, 92));
        // The body is raised by Foot, so the group's origin lies at its lower edge and the clips
        // squash the box against the ground. The root lowers the group by the same 122, which puts
        // the body's middle back at the root's place.
        var box = Kit.Group("Box", Kit.Decor("present-body-pink").Named("BodySprite").At(0, Foot), glow, lid.At(0, Foot + 100));
        // One burst of 7 coins and four of 5 scraps of confetti, 27 pieces in all, set off
        // together by the event.
        List<Particles> bursts = [Burst(Color.White, 7, 64, "icon-coin"), .. ((Color[])[Kit.Raspberry, "#22A9D6", "#5FC63A", Kit.Gold]).Select(Confetti)];

        var figure = new Skeleton
        {
            FirstClip = firstClip,
            FadesWithGroup = true,
            Clips = { DropIn(), Hop(), BurstOpen() },
            Events = { [BurstEvent] = () => bursts.ForEach(static burst => burst.Play()) },
            Skins =
            {
                [Blue] = Skin(Kit.Art("present-body-blue"), Kit.Art("present-lid-blue")),
                [Green] = Skin(Kit.Art("present-body-green"), Kit.Art("present-lid-green")),
                [Pink] = Skin(Kit.Art("present-body-pink"), Kit.Art("present-lid-pink")),
            },
        };
        var root = new SceneObject("GiftBox")
        {
            Components = { figure },
            Children = { box.At(0, -Foot), bursts.Select(static burst => new SceneObject("Burst") { Components = { burst } }.At(0, 120)) },
        };
        // Comes after the tree is built, since a skin addresses sprites by the names of parts in
        // it.
        figure.SetSkin(skin);
        return root;
    }

    /// <summary>
    /// Falls from 300 and lands at 0.24 seconds, is squashed to 0.8 of its height at 0.3, and
    /// bounces once to 26 before it settles.
    /// </summary>
    private static Clip DropIn() => new Clip(In, 0.6f)
        .Y("Box", (0, 300), (0.12f, 220), (0.24f, 0), (0.4f, 26), (0.5f, 0))
        .ScaleX("Box", (0, 0), (0.12f, 0.85f), (0.24f, 0.95f), (0.3f, 1.16f), (0.42f, 0.96f), (0.6f, 1))
        .ScaleY("Box", (0, 0), (0.12f, 1.1f), (0.24f, 1.05f), (0.3f, 0.8f), (0.42f, 1.06f), (0.6f, 1));

    /// <summary>
    /// The box begins to crouch at 1.1 seconds, before the lid jumps at 1.3. Everything is back at
    /// rest by 1.82, so the two-second loop has no seam.
    /// </summary>
    private static Clip Hop() => new Clip(Idle, 2, loop: true)
        .Y("Lid", (0, 0), (1.3f, 0), (1.46f, 30), (1.62f, 0), (1.72f, 9), (1.82f, 0))
        .Turn("Lid", (0, 0), (1.3f, 0), (1.46f, 4), (1.66f, -2), (1.82f, 0))
        .ScaleY("Box", (0, 1), (1.1f, 1), (1.28f, 0.95f), (1.44f, 1.03f), (1.64f, 1));

    /// <summary>
    /// The box shakes until BurstsAt, where lid, glow and particles all start; moving that constant
    /// moves them together, but not the shaking and squashing keys before it. The clip doesn't loop
    /// and ends with the lid off, at 50 and 150.
    /// </summary>
    private static Clip BurstOpen() => new Clip(Open, OpenTime)
        .Turn("Box", (0, 0), (0.07f, 5), (0.16f, -6), (0.25f, 7), (0.34f, -7), (0.43f, 8), (0.52f, -6), (BurstsAt, 0))
        .ScaleY("Box", (0, 1), (0.5f, 0.88f), (0.68f, 1.1f), (0.85f, 1))
        .ScaleX("Box", (0, 1), (0.5f, 1.08f), (0.68f, 0.95f), (0.85f, 1))
        .X("Lid", (BurstsAt, 0), (0.85f, 50))
        .Y("Lid", (BurstsAt, 0), (0.8f, 180), (1, 150))
        .Turn("Lid", (BurstsAt, 0), (0.85f, -18), (1, -14))
        .Show("Glow", (BurstsAt, true))
        .Scale("Glow", (BurstsAt, 0), (0.8f, 1.3f), (OpenTime, 1))
        .At(BurstsAt, BurstEvent);

    /// <summary>
    /// The keys must equal the names given to the body and lid sprites in Template.
    /// </summary>
    private static Dictionary<string, Sprite?> Skin(Sprite? body, Sprite? lid) => new() { ["BodySprite"] = body, ["LidSprite"] = lid };

    private static Particles Confetti(Color color) => Burst(color, 5, 38, "confetti-curl", "confetti-scrap", "confetti-slip");

    /// <summary>
    /// Size is the upper limit: 64 gives pieces of 48 to 64.
    /// </summary>
    private static Particles Burst(Color color, int count, float size, params string[] sprites)
    {
        // Doesn't play when shown, as the clip's event starts it. Each piece grows from 0.4 of its
        // size, and shrinks to nothing in the last fifth of its life.
        var burst = new Particles
        {
            PlaysOnShow = false, Burst = count, StartColor = color, Box = new(180, 20), Direction = (50, 130), Speed = (600, 1150), Gravity = new(0, -1700),
            StartSize = (size * 0.75f, size), Spin = (-300, 300), StartLifetime = (0.7f, 1.1f),
            SizeOverLife = new() { (0, 0.4f), (0.15f, 1), (0.8f, 1), (1, 0) },
        };
        burst.Sprites.AddRange(sprites.Select(Kit.Art));
        return burst;
    }
}
