/*
 * Builds plane effects out of pictures, clips and particles, and lists them in a table that holds
 * a builder for each template name. The builders written here make a new object on each call.
 * Their clips address the children by name, so a track such as "Ring" and the picture it moves
 * must be renamed together. The mark takes its length and colour from the caller, and also serves
 * the templates of powers.
 */
using static EffectParts;

/// <summary>The pooled effects of paper planes, and the flying plane itself.</summary>
public static class PlaneEffectTemplates
{
    public const string GustName = "FX_PlaneGust";

    /// <summary>How long a mark takes to go.</summary>
    private const float MarkLeaves = 0.1f;

    /// <summary>By template name.</summary>
    public static IReadOnlyDictionary<string, Func<SceneObject>> All { get; } = new Dictionary<string, Func<SceneObject>>
    {
        [QZ_GamePlane.PLANE_NAME] = QZ_GamePlane.Template,
        ["FX_Planeweuowei"] = Trail,
        [GustName] = Gust,
        ["FX_PlaneHit"] = Hit,
        ["FX_Plane_Glow"] = () => Mark(ItemTimes.PlaneWaits + ItemTimes.PlaneFlies + ItemTimes.PlaneStands + MarkLeaves, Spark),
        ["FX_Plane_Animation"] = DoublePlane,
    };

    /// <summary>A ring that closes on a cell and beats there until the blow falls.</summary>
    internal static SceneObject Mark(float time, Color color) => new()
    {
        Components =
        {
            new ClipPlayer
            {
                // The ring starts to vanish MarkLeaves before the end, so FX_Plane_Glow holds it
                // for exactly the plane's wait, flight and stand. A time of 1.5 puts its scale
                // keys at 0, 0.2, 0.825, 1.4 and 1.5 s; below about 0.37 s the keys would no
                // longer be in rising order.
                Clips =
                {
                    new Clip("mark", time)
                        .Scale("Ring", (0, 1.9f), (0.2f, 0.8f), (0.55f * time, 0.92f), (time - MarkLeaves, 0.82f), (time, 0))
                        .Fade("Ring", (0, 0), (0.15f, 1))
                        .Turn("Ring", (0, -60), (0.3f, 0))
                        .Scale("Glow", (0, 0), (0.25f, 1), (time - MarkLeaves, 1), (time, 0)),
                },
            },
        },
        Children =
        {
            // It is played in a layer below the tiles, and must be seen over them.
            Kit.Group("Over", Picture("Glow", "glow", new(190), color.WithAlpha(0.6f)), Picture("Ring", "aim-mark", new(184)))
                .With(new Canvas { Order = QZ_GameNerraBoard.UpperOrder + 1 }),
        },
    };

    /// <summary>Two white whirls that open over the cells of the blast.</summary>
    private static SceneObject Gust()
    {
        const float time = 0.55f;
        var clip = new Clip("blow", time)
            .Scale("Outer", (0, 0.3f), (0.16f, 0.95f), (time, 1.2f)).Turn("Outer", (0, 0), (0.2f, -130), (time, -230))
            .Fade("Outer", (0, 1), (0.35f, 1), (time, 0))
            .Scale("Inner", (0, 0.1f), (0.22f, 0.55f), (time, 0.75f)).Turn("Inner", (0, 45), (0.2f, -150), (time, -320))
            .Fade("Inner", (0, 1), (0.25f, 1), (0.45f, 0));
        // Both whirls share one picture and size, and only the clip sets them apart: at the end
        // the outer one measures 720 and the inner one 450.
        return new SceneObject().Plays(clip).Holding(Picture("Outer", "gust", new(600)), Picture("Inner", "gust", new(600)));
    }

    /// <summary>A dotted line.</summary>
    private static SceneObject Trail() => new()
    {
        Components =
        {
            new Particles
            {
                // The discs have no speed and stay where they were born, so the motion of the
                // emitter spaces them into dots. At 26 a second and 0.45 s each, about 12 are
                // alive at once.
                Sprites = { Kit.Art("disc") }, Rate = 26, Loop = true, StaysBehind = true, StartColor = Cream, Speed = (0, 0), StartSize = (17, 17),
                StartLifetime = (0.45f, 0.45f), SizeOverLife = new() { (0, 0.6f), (0.15f, 1), (0.6f, 0.8f), (1, 0) },
            },
        },
    };

    /// <summary>
    /// The clip moves the star and the ring alone; both are out of sight by 0.35 s, just before it
    /// ends.
    /// </summary>
    private static SceneObject Hit() => new()
    {
        Components =
        {
            new ClipPlayer
            {
                Clips =
                {
                    new Clip("hit", 0.4f).Scale("Star", (0, 0.3f), (0.1f, 1.15f), (0.3f, 0)).Turn("Star", (0, 0), (0.3f, 45))
                        .Scale("Ring", (0, 0.4f), (0.35f, 1.4f)).Fade("Ring", (0, 1), (0.15f, 0.9f), (0.35f, 0)),
                },
            },
        },
        Children = { Picture("Star", "sparkle", new(220), Cream), Picture("Ring", "ring", new(136), Spark), Splinters(Cream, 6, 0.7f), Sparkles(Spark, 5, 60) },
    };

    /// <summary>Two planes cross the screen side by side.</summary>
    private static SceneObject DoublePlane()
    {
        const float time = 1.6f;
        var pair = new SceneObject("Pair") { Angle = -70, Children = { Plane(-90, 0), Plane(90, -60) } };
        return new SceneObject
        {
            Components =
            {
                new ClipPlayer
                {
                    // The pair covers 840 across in 0.6 s, only 120 in the next 0.4 s, then 840
                    // again, so it lingers mid-screen.
                    Clips =
                    {
                        new Clip("cross", time).X("Pair", (0, -900), (0.6f, -60), (1, 60), (time, 900))
                            .Y("Pair", (0, -320), (0.6f, -20), (1, 20), (time, 320)),
                    },
                },
            },
            Children = { pair },
        };

        // The place is relative to the pair, so both planes keep their distance while the clip
        // moves their parent.
        static SceneObject Plane(float x, float y)
        {
            var plane = Picture("Plane", "plane-flying", new(190));
            plane.Position = new(x, y, 0);
            return plane;
        }
    }
}
