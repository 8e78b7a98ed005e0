/*
 * Builds the table of water effects: a gun that sprays on all sides, a splash, a bubble, a puff of
 * smoke and one stream for each direction. Angle turns a direction into degrees for both the
 * streams and the jets of the spraying gun. The entries are factories, and EffectTemplates joins
 * them to its own table for registration. The spraying gun and its jets loop, so they last until
 * their owner removes them, while the others run out by themselves once played.
 */
using static EffectParts;
using static QZ_NerraScene;

/// <summary>The pooled effects of water guns, and the gun that shoots.</summary>
public static class GunEffectTemplates
{
    private static readonly Color Water = "#7DE3F2", Deep = "#22A9D6", Foam = Color.White;

    /// <summary>
    /// One curve shared by the jets, drops and streams below; changing it changes how all of these
    /// shrink.
    /// </summary>
    private static readonly Curve Shrinks = new() { (0, 1), (0.6f, 0.8f), (1, 0) };

    /// <summary>By template name.</summary>
    public static IReadOnlyDictionary<string, Func<SceneObject>> All { get; } = Build();

    private static Dictionary<string, Func<SceneObject>> Build()
    {
        var all = new Dictionary<string, Func<SceneObject>>
        {
            [QZ_GameSuperGun.SUPER_GUN_NAME] = QZ_GameSuperGun.Template,
            ["SuperGun2"] = Sprinkler,
            ["FX_SuperGunBomb"] = Splash,
            ["FX_SuperGunBubble"] = Bubble,
            ["FX_SuperGunSmoke"] = Puff,
        };
        // Relies on the four directions being numbered in a row from Down to Right. The name of
        // the direction becomes part of the key, as in FX_SuperGunWaterShot_Up.
        for (var dir = PuzzleDir.Down; dir <= PuzzleDir.Right; dir++)
        {
            // A local of the loop body, so each factory captures its own angle.
            var angle = Angle(dir);
            all["FX_SuperGunWaterShot_" + dir] = () => Stream(angle);
        }
        return all;
    }

    /// <summary>
    /// Degrees anticlockwise from the right. Down has no arm of its own: it takes the default, 270.
    /// </summary>
    private static int Angle(PuzzleDir dir) => dir switch { PuzzleDir.Right => 0, PuzzleDir.Up => 90, PuzzleDir.Left => 180, _ => 270 };

    /// <summary>A large gun that turns and wets all four sides, until its owner takes it away.</summary>
    private static SceneObject Sprinkler()
    {
        const float turn = 0.5f;
        var root = new SceneObject
        {
            Components =
            {
                new ClipPlayer
                {
                    // The loop has no visible seam: the gun ends a full clockwise turn where it
                    // began, at scale 1, and the ring has faded to 0 before it jumps back from 1.3
                    // to 0.6.
                    Clips =
                    {
                        new Clip("spin", turn, loop: true).Turn("Gun", (0, 0), (turn, -360)).Scale("Gun", (0, 1), (turn / 2, 1.1f), (turn, 1))
                            .Scale("Ring", (0, 0.6f), (turn, 1.3f)).Fade("Ring", (0, 1), (turn, 0)),
                    },
                },
            },
            Children = { Picture("Glow", "glow", new(420), Water.WithAlpha(0.7f)), Picture("Ring", "ring", new(300), Foam) },
        };
        for (var dir = PuzzleDir.Down; dir <= PuzzleDir.Right; dir++)
        {
            // Two jets a side, a wide deep one and a thinner white one at half the rate. They hang
            // on the root and not on the gun, so they keep their directions while the gun spins.
            root.Children.Add(Jet(Deep, Angle(dir), (34, 54), 24));
            root.Children.Add(Jet(Foam, Angle(dir), (16, 28), 12));
        }
        root.Children.Add(Picture("Gun", "item-gun", new(210)));
        return root;
    }

    private static SceneObject Jet(Color color, float angle, (float, float) size, float rate) => new("Jet")
    {
        Components =
        {
            new Particles
            {
                // A narrow spread of 4 degrees keeps the jet straight. Speed times lifetime gives
                // its reach: from 440 units (1100 × 0.4) to 840 (1400 × 0.6).
                Sprites = { Kit.Art("disc") }, Rate = rate, Loop = true, StartColor = color, Radius = 10, Direction = (angle - 2, angle + 2),
                Speed = (1100, 1400), StartSize = size, StartLifetime = (0.4f, 0.6f), SizeOverLife = Shrinks,
            },
        },
    };

    private static SceneObject Splash() => new()
    {
        Components =
        {
            new ClipPlayer
            {
                // The parts end one after another: the flash at 0.3 seconds, the ring at 0.38, the
                // water at 0.4 and the wave at 0.55. The wave is held at scale 0 until 0.06, so it
                // sets out after the water has burst open.
                Clips =
                {
                    new Clip("pop", 0.6f)
                        .Scale("Water", (0, 0.2f), (0.1f, 0.86f), (0.2f, 0.95f), (0.4f, 0)).Fade("Water", (0, 0.95f), (0.4f, 0.7f))
                        .Scale("Flash", (0, 0.3f), (0.09f, 0.75f), (0.3f, 0))
                        .Scale("Ring", (0, 0.2f), (0.12f, 0.72f), (0.36f, 1)).Fade("Ring", (0, 1), (0.18f, 1), (0.38f, 0))
                        .Scale("Wave", (0, 0), (0.06f, 0), (0.55f, 1.2f)).Fade("Wave", (0, 0.9f), (0.25f, 0.6f), (0.55f, 0)),
                },
            },
        },
        Children =
        {
            Picture("Water", "disc", new(440), Deep), Picture("Flash", "disc", new(440), Foam),
            Picture("Wave", "ring", new(600), Water), Picture("Ring", "ring", new(600), Deep),
            Drops(Deep, 9, (34, 62)), Drops(Water, 9, (24, 44)), Drops(Foam, 5, (14, 26)),
        },
    };

    private static SceneObject Drops(Color color, int count, (float, float) size) => new("Drops")
    {
        Components =
        {
            new Particles
            {
                // Strong gravity and some drag make the drops fly out fast and then fall. Splash
                // calls this three times, with smaller drops for the lighter colours.
                Sprites = { Kit.Art("disc") }, Burst = count, StartColor = color, Radius = 60, Speed = (420, 980), StartSize = size,
                StartLifetime = (0.45f, 0.75f), Gravity = new(0, -1900), Drag = 0.8f, SizeOverLife = Shrinks,
            },
        },
    };

    private static SceneObject Bubble() => new()
    {
        Components =
        {
            new Particles
            {
                // A single bubble that stays where it is, as its speed is 0. It does not start
                // when shown, so its owner has to play it. It grows from 0.4 to full size, holds,
                // and swells to 1.25 in the last tenth of its life, from 84 to 105 units.
                Sprites = { Kit.Art("bubble") }, Burst = 1, PlaysOnShow = false, Speed = (0, 0), StartSize = (84, 84),
                SizeOverLife = new() { (0, 0.4f), (0.3f, 1), (0.9f, 1), (1, 1.25f) },
            },
        },
    };

    /// <summary>Round puffs that shrink.</summary>
    private static SceneObject Puff() => new()
    {
        Components =
        {
            new Particles
            {
                // The high drag brakes the puffs soon after they start, so they gather into a
                // cloud and do not fly apart.
                Sprites = { Kit.Art("disc") }, Burst = 9, StartColor = Cream, EndColor = "#DCE6FF", Radius = 34, Speed = (50, 190), Drag = 2.5f,
                StartSize = (50, 96), StartLifetime = (0.35f, 0.6f), SizeOverLife = new() { (0, 0.5f), (0.2f, 1), (1, 0) },
            },
        },
        Children = { Sparkles(Water, 5, 60) },
    };

    /// <summary>A stream that shoots out and breaks up into drops.</summary>
    private static SceneObject Stream(float angle)
    {
        const float length = 380;
        // Everything inside is laid out pointing right and turned here once, so the picture and
        // its drops share one angle; the drops' spread of -9 to 9 is measured from the stream.
        var body = new SceneObject("Body")
        {
            Angle = angle,
            Components =
            {
                new ClipPlayer
                {
                    // The stream's pivot is its left end, so ScaleX pushes it out from the gun,
                    // from 38 to 380 units in 0.09 seconds. ScaleY then thins it to nothing by
                    // 0.26.
                    Clips =
                    {
                        new Clip("shoot", 0.26f).ScaleX("Stream", (0, 0.1f), (0.09f, 1), (0.26f, 1)).ScaleY("Stream", (0, 1.3f), (0.1f, 1), (0.26f, 0)),
                    },
                },
            },
            Children =
            {
                Picture("Stream", "water-stream", new(length, 40), Color.White, new(0, 0.5f)),
                new SceneObject("Drops")
                {
                    Components =
                    {
                        new Particles
                        {
                            Sprites = { Kit.Art("disc") }, Burst = 6, StartColor = Foam, Radius = 14, Direction = (-9, 9), Speed = (700, 1300),
                            StartSize = (12, 24), StartLifetime = (0.2f, 0.32f), SizeOverLife = Shrinks,
                        },
                    },
                },
            },
        };
        // The angle sits on the child, so the root stays unturned for whoever places it.
        return new SceneObject { Children = { body } };
    }
}
