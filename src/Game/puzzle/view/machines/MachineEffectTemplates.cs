/*
 * Maps the names of pooled effects to functions that build them, so that each call of an entry
 * makes a new tree of scene objects. Plain bursts come from EffectTemplates, and OverFour enlarges
 * and shifts two of them; the other builders put their particle emitters together here. Thrown and
 * the sparks of Firework emit once, while Bubbles and Wind loop until something outside ends them.
 * An entry's key must match the name under which the effect is asked for.
 */
using static PuzzleSprites;

/// <summary>The pooled effects of machines, and of what covers several cells.</summary>
public static class MachineEffectTemplates
{
    /// <summary>
    /// Shared by six entries, which differ only in the number and size of the pieces.
    /// </summary>
    private const string Corn = "popcorn-piece-1";

    /// <summary>By template name.</summary>
    public static IReadOnlyDictionary<string, Func<SceneObject>> All { get; } = new Dictionary<string, Func<SceneObject>>
    {
        ["FX_BrokeShell"] = () => EffectTemplates.Burst("#E2B07C", "#A9673C", 9),
        ["FX_BrokeStone"] = () => EffectTemplates.Burst("#E6DED6", "#9A8C92", 10),
        ["FX_BrokeBoulder"] = () => OverFour(EffectTemplates.Burst("#E6DED6", "#9A8C92", 14), 1.9f),
        ["FX_ChippedBoulder"] = () => OverFour(EffectTemplates.Burst("#E6DED6", "#9A8C92", 10), 1.3f),
        ["FX_BrokeGlass"] = () => EffectTemplates.Burst("#FFF6CF", Kit.Gold, 6),
        ["FX_BrokeVine"] = () => EffectTemplates.Burst("#F2B6C6", "#8DB06E", 12),
        ["FX_Flower_04"] = Firework,
        ["FX_MusicBox_breaklock"] = () => EffectTemplates.Burst("#FFE98A", "#D98A10", 8),
        ["FX_Bubble"] = () => Thrown("bubble", 8, (16, 34), new(0, 160)),
        ["FX_LauncherIdle"] = Bubbles,
        ["FX_popcornBomb"] = () => Thrown(Corn, 18, (30, 54), new(0, -900)),
        ["FX_popcorn"] = () => Thrown(Corn, 5, (18, 30), new(0, -900)),
        ["FX_popcornbox_v_01"] = () => Thrown(Corn, 5, (24, 38), new(0, -900)),
        ["FX_popcornbox_v_02"] = () => Thrown(Corn, 11, (24, 42), new(0, -900)),
        ["FX_popcornbox_h_01"] = () => Thrown(Corn, 5, (24, 38), new(0, -900)),
        ["FX_popcornbox_h_02"] = () => Thrown(Corn, 11, (24, 42), new(0, -900)),
        ["FX_Wind_Animation"] = Wind,
    };

    /// <summary>In the middle of four cells, for what stands on the lower left one.</summary>
    private static SceneObject OverFour(SceneObject effect, float size)
    {
        // The extra root can be placed on the cell itself, while the burst below it keeps its own
        // offset and scale.
        var root = new SceneObject { Children = { effect } };
        effect.Name = "Burst";
        effect.Scale = new Vector3(size);
        // Half a block from the root, which brings the burst from the middle of the lower left
        // cell to the corner that all four cells share.
        effect.Position = new Vector3(QZ_GameNerraBoard.BLOCK_SIZE / 2, 0);
        return root;
    }

    /// <summary>A flower of sparks in the colours of the fair.</summary>
    private static SceneObject Firework()
    {
        var root = EffectTemplates.Burst(Kit.Pale, Kit.Orange, 8);
        // Three rounds of 6 sparks, 18 in all, go off together with the burst, one round for each
        // colour.
        foreach (var color in new Color[] { "#FF9DB4", "#7DE3F2", Kit.Cream })
            root.Children.Add(new SceneObject("Sparks")
            {
                Components =
                {
                    new Particles
                    {
                        // A spark is largest at 0.3 of its life and shrinks to nothing by the end:
                        // one that lives 0.5 s peaks after 0.15 s.
                        Sprites = { Kit.Art("sparkle") }, Burst = 6, StartColor = color, StartSize = (22, 40), Speed = (220, 360), Drag = 2,
                        StartLifetime = (0.45f, 0.7f), SizeOverLife = new() { (0, 0.6f), (0.3f, 1), (1, 0) },
                    },
                },
            });
        return root;
    }

    /// <summary>
    /// The sign of the vertical gravity sets the character: -900 pulls popcorn down, 160 lets
    /// bubbles rise.
    /// </summary>
    private static SceneObject Thrown(string sprite, int count, (float, float) size, Vector2 gravity) => new()
    {
        Components =
        {
            new Particles
            {
                // Pieces keep their full size from 0.2 to 0.7 of their life and end at size 0, so
                // none vanishes abruptly.
                Sprites = { Kit.Art(sprite) }, Burst = count, Radius = 34, StartSize = size, Speed = (160, 420), Spin = (-260, 260), Gravity = gravity,
                StartLifetime = (0.45f, 0.7f), SizeOverLife = new() { (0, 0.5f), (0.2f, 1), (0.7f, 1), (1, 0) },
            },
        },
    };

    /// <summary>Bubbles leave the mouth of a jar, until their owner takes them back.</summary>
    private static SceneObject Bubbles()
    {
        // A rate of 0.8 means a bubble about every 1.25 s, and none lives longer than 1.3 s, so
        // the jar seldom shows more than one or two.
        var bubbles = new Particles
        {
            Order = 40, Sprites = { Kit.Art("bubble") }, Rate = 0.8f, Loop = true, Box = new(24, 4),
            StartSize = (10, 18), Speed = (24, 40), Direction = (80, 100),
            StartLifetime = (0.9f, 1.3f), SizeOverLife = new() { (0, 0), (0.3f, 1), (0.8f, 1), (1, 0) }, AlphaOverLife = new() { (0, 0.8f), (1, 0.4f) },
        };
        return new SceneObject { Children = { new SceneObject("Mouth") { Position = new(0, 44, 0), Components = { bubbles } } } };
    }

    /// <summary>A breeze that draws a pale trail behind it, in which petals whirl: they show on tiles of every colour.</summary>
    private static SceneObject Wind() => new()
    {
        Components =
        {
            new Particles
            {
                // StaysBehind leaves the discs where they were emitted while the effect moves on,
                // which draws the trail. At 60 a second and 0.5 to 0.9 s of life, 30 to 54 of them
                // overlap into one band.
                Sprites = { Kit.Art("disc") }, Rate = 60, Loop = true, StaysBehind = true, Radius = 8,
                StartColor = "#FFF6E4B0", StartSize = (16, 26), Speed = (4, 16),
                StartLifetime = (0.5f, 0.9f), SizeOverLife = new() { (0, 0.6f), (0.2f, 1), (1, 0) },
            },
        },
        Children =
        {
            new SceneObject("Petals")
            {
                Components =
                {
                    new Particles
                    {
                        // Far sparser than the trail: 9 a second, living 0.6 to 0.9 s, keep about
                        // five to eight petals in sight.
                        Sprites = { Kit.Art("shard") }, Rate = 9, Loop = true, StaysBehind = true, Radius = 30, StartColor = "#FF9DB4", StartSize = (20, 32),
                        Speed = (20, 70), Spin = (-260, 260), StartLifetime = (0.6f, 0.9f), SizeOverLife = new() { (0, 0), (0.25f, 1), (0.7f, 1), (1, 0) },
                    },
                },
            },
        },
    };
}
