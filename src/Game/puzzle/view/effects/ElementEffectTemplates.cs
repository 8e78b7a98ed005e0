/*
 * Builds the table of effects for chains, ice, grass, jelly and other things that break on the
 * board. Entries are factories that reuse Burst and Sparkles from EffectTemplates or use the two
 * shapes made here, Drops and Grass. Above wraps those that must show over the nodes.
 * EffectTemplates copies the finished table into its own, and they are registered from there.
 */
using static PuzzleSprites;

/// <summary>The pooled effects of layers: splinters of what each is made of.</summary>
public static class ElementEffectTemplates
{
    /// <summary>By template name.</summary>
    public static IReadOnlyDictionary<string, Func<SceneObject>> All { get; } = Build();

    private static Dictionary<string, Func<SceneObject>> Build()
    {
        // The numbers in the names do not follow strength: 01 is the smaller burst for the chain,
        // with 6 splinters against 12, but the larger one for FX_ice. A name given twice here
        // would keep its last factory without an error.
        var all = new Dictionary<string, Func<SceneObject>>
        {
            ["FX_chain_Animation_01"] = () => EffectTemplates.Burst("#DCE4F4", "#8A9AB8", 6),
            ["FX_chain_Animation_02"] = () => EffectTemplates.Burst("#DCE4F4", "#8A9AB8", 12),
            ["FX_ice_02"] = () => EffectTemplates.Burst("#E9C994", "#B98950", 6),
            ["FX_ice_01"] = () => EffectTemplates.Burst("#E9C994", "#B98950", 12),
            ["FX_Ice_Animation_01"] = () => Above(EffectTemplates.Burst("#FFFFFF", "#A9DCF5", 7)),
            ["FX_Ice_Animation_02"] = () => Above(EffectTemplates.Burst("#FFFFFF", "#A9DCF5", 13)),
            ["FX_Grass_Animation_V"] = () => Above(Grass(90)),
            ["FX_Grass_Animation_H"] = () => Above(Grass(0)),
            ["FX_WaterDrop"] = () => Drops("#DDF7FF", 10),
            ["FX_Bubble01_pp"] = () => Drops("#A6E4FF", 8),
            [QZ_GameNerraNodeLauncher.ChocolateEffect] = () => Drops("#BC8160", 9),
            ["FX_FoodBag01"] = () => EffectTemplates.Burst("#F0BDA6", "#D18E80", 12),
            ["FX_FoodBag02"] = () => EffectTemplates.Burst("#F0BDA6", "#D18E80", 6),
            ["FX_MagicBox_Hit"] = () => EffectTemplates.Sparkles(Kit.Pale),
            ["FX_MagicBox_Hit2"] = () => EffectTemplates.Burst(Kit.Pale, Kit.Orange, 8),
        };
        for (var left = 0; left < 4; left++)
        {
            // Worked out inside the loop so that each factory keeps its own count: FX_Jelly01 to
            // FX_Jelly04 get 12, 10, 8 and 6 drops.
            var drops = 12 - 2 * left;
            all[$"FX_Jelly0{left + 1}"] = () => Drops("#F2A6C0", drops);
        }
        for (var value = NodeValue.Cyan; value <= NodeValue.Purple; value++)
        {
            // A copy for the factory to capture. The loop variable is shared by all passes and
            // would stand one past Purple when the factory runs.
            var paint = value;
            all["FX_TargetBucket_" + paint] = () => EffectTemplates.Burst(TileColors.Light(paint), TileColors.Body(paint), 12);
        }
        return all;
    }

    /// <summary>Shows what is played in a layer below the nodes over them.</summary>
    private static SceneObject Above(SceneObject effect)
    {
        // Changes the object it is given and returns that same one, so callers pass an effect they
        // have just built.
        effect.Components.Add(new Canvas { Order = QZ_GameNerraBoard.UpperOrder });
        return effect;
    }

    /// <summary>Round drops that fall, in place of splinters that spin.</summary>
    private static SceneObject Drops(Color color, int count) => new()
    {
        Components =
        {
            new Particles
            {
                // No spin is set, as a turning disc would look the same.
                Sprites = { Kit.Art("disc") }, Burst = count, StartColor = color, Radius = 30,
                StartSize = (12, 26), Speed = (140, 340), StartLifetime = (0.35f, 0.6f), Gravity = new(0, -800),
                SizeOverLife = new() { (0, 1), (0.6f, 0.9f), (1, 0) },
            },
        },
    };

    /// <summary>Blades that spring up, and a few that fly.</summary>
    private static SceneObject Grass(float direction) => new()
    {
        Children =
        {
            new SceneObject("Blades")
            {
                Size = QZ_GameNerraBoard.BLOCK_SIZE,
                Components =
                {
                    new Skeleton
                    {
                        // Blades shoot up past full height, 1.15 at 0.25 seconds, then sink to 1
                        // while they fade out from 0.35 to 0.5.
                        Clips = { new Clip("animation", 0.5f).ScaleY("Turf", (0, 0), (0.25f, 1.15f), (0.5f, 1)).Fade("Turf", (0, 1), (0.35f, 1), (0.5f, 0)) },
                    },
                },
                Children =
                {
                    new SceneObject("Turf")
                    {
                        // The pivot at the foot makes ScaleY grow the blades upwards from the
                        // ground. The shift of -56 puts that foot half of 112 units below the
                        // centre; with a central pivot they would spread both ways.
                        Size = QZ_GameNerraBoard.BLOCK_SIZE, Pivot = new(0.5f, 0), Position = new(0, -56, 0),
                        Components = { new Image { Sprite = Kit.Art("grass-2"), TakesPointer = false } },
                    },
                },
            },
            new SceneObject("Clippings")
            {
                Components =
                {
                    new Particles
                    {
                        // The direction aims the clippings and leaves the blades alone: 90 throws
                        // them upwards between 30 and 150 degrees, 0 throws them to the right
                        // between -60 and 60.
                        Sprites = { Kit.Art("shard") }, Burst = 7, StartColor = "#9CC24E", Radius = 40, Direction = (direction - 60, direction + 60),
                        StartSize = (14, 24), Speed = (120, 260), StartLifetime = (0.3f, 0.5f), Spin = (-300, 300), Gravity = new(0, -700),
                    },
                },
            },
        },
    };
}
