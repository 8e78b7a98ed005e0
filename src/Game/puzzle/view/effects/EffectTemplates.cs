/// <summary>The pooled effects of pops, merges and breaking things: one shape in many colours.</summary>
public static class EffectTemplates
{
    /// <summary>By template name.</summary>
    public static IReadOnlyDictionary<string, Func<SceneObject>> All { get; } =
        Build().Concat(ItemEffectTemplates.All).Concat(PlaneEffectTemplates.All).Concat(MachineEffectTemplates.All)
            .Concat(GunEffectTemplates.All).Concat(PowerEffectTemplates.All).ToDictionary();

    public static void Register(Templates templates)
    {
        // Hands over the factories themselves; no effect is built in this loop.
        foreach (var (name, build) in All)
            templates.Register(name, build);
    }

    /// <summary>
    /// Gathers the names of this class and of ElementEffectTemplates. All joins the result to the
    /// item, plane, machine, gun and power tables with ToDictionary, which throws on a duplicate
    /// key, so a name added here must not occur in any of those.
    /// </summary>
    private static Dictionary<string, Func<SceneObject>> Build()
    {
        var all = new Dictionary<string, Func<SceneObject>>
        {
            ["FX_BrokeCake"] = () => Burst("#FFF0D2", "#FF9DB4", 10),
            ["FX_BrokeWood"] = () => Burst("#E8B27A", "#B8724A", 10),
            ["FX_BrokeBricks"] = () => Burst("#E0A58C", "#B87A66", 10),
            ["FX_BrokeTin"] = () => Burst("#C9D4E8", "#8A9AB8", 10),
            ["FX_Vortex"] = Vortex,
            ["FX_CollectTarget"] = () => Burst(Kit.Pale, Kit.Pale, 6),
            ["FX_PromptExchange"] = () => Sparkles(Kit.Pale),
            ["FX_grass"] = () => Burst("#FFFFFF", "#DDF4FF", 10),
            ["FX_grass02"] = () => Burst("#FFFFFF", "#DDF4FF", 5),
            ["FoamFX"] = FoamFX,
        };
        // Walks the enum by number, so a colour placed between Cyan and Purple gets the whole set
        // of effects, and one outside that range gets none.
        for (var value = NodeValue.Cyan; value <= NodeValue.Purple; value++)
        {
            // Declared inside the loop, so the factories of each pass capture their own colours.
            // Capturing the loop variable would leave them all with its value after the last pass.
            var (name, light, body) = (value.ToString(), TileColors.Light(value), TileColors.Body(value));
            // Some names carry the colour in lower case: Cyan gives FX_PopCyan but
            // FX_ProducePop_cyan. The invariant form keeps the keys the same under every system
            // language.
            var lower = name.ToLowerInvariant();
            // Burst halves the count with integer division and gives the rest to the body colour:
            // 3 makes one light splinter and two in the body colour.
            all["FX_Pop" + name] = () => Burst(light, body, 3);
            all["FX_Crumbs" + name] = () => new SceneObject { Children = { Splinters(light, 3), Splinters(body, 3) } };
            all["FX_ProducePop_" + lower] = () => Sparkles(light);
            all["FX_balloon" + lower] = () => Burst(light, body, 12);
            all[$"FX_BrokeColored_{lower}_01"] = () => Burst(light, body, 10);
            all[$"FX_BrokeColored_{lower}_02"] = () => Burst(light, body, 6);
            all["FX_PuzzleBroke_" + name] = () => Burst(light, body, 9);
            all["FX_DiscolorBall_" + name] = () => ColourChange(light);
        }
        // Assigning by key replaces an entry of the same name without an error, unlike the join in
        // All.
        foreach (var (name, build) in ElementEffectTemplates.All)
            all[name] = build;
        return all;
    }

    /// <summary>A ring that opens, and splinters that fly off and fall.</summary>
    internal static SceneObject Burst(Color light, Color body, int splinters, float size = 1) => new()
    {
        Components =
        {
            new ClipPlayer { Clips = { new Clip("pop", 0.3f).Scale("Ring", (0, 0.45f), (0.3f, 1)).Fade("Ring", (0, 1), (0.1f, 0.9f), (0.3f, 0)) } },
        },
        Children =
        {
            new SceneObject("Ring")
            {
                // The clip scales this from 0.45 to 1, so the ring opens from about 61 to 136
                // units across. It is found by the name "Ring", which has to match the one in the
                // clip.
                Size = new(136, 136),
                Components = { new Image { Sprite = Kit.Art("ring"), Color = light, TakesPointer = false } },
            },
            Splinters(light, splinters / 2, size),
            Splinters(body, splinters - splinters / 2, size),
        },
    };

    internal static SceneObject Splinters(Color color, int count, float size = 1) => new("Splinters")
    {
        Components =
        {
            new Particles
            {
                // Gravity turns even the fastest splinter within its longest life: shot straight
                // up at 420, it starts to fall after about 0.47 seconds (420 / 900) of at most
                // 0.55.
                Sprites = { Kit.Art("shard") }, Burst = count, StartColor = color, Radius = 26,
                StartSize = (26, 42), Speed = (200, 420), StartLifetime = (0.38f, 0.55f), Spin = (-420, 420), Gravity = new(0, -900),
                SizeOverLife = new() { (0, 1), (0.6f, 0.9f), (1, 0) },
            },
        },
    };

    internal static SceneObject Sparkles(Color color) => new()
    {
        Components =
        {
            new Particles
            {
                // Size starts and ends at 0, so sparkles grow into view and shrink away without
                // popping in or out.
                Sprites = { Kit.Art("sparkle") }, Burst = 6, StartColor = color, Radius = 50,
                StartSize = (16, 38), Speed = (10, 40), StartLifetime = (0.25f, 0.5f), SizeOverLife = new() { (0, 0), (0.4f, 1), (1, 0) },
            },
        },
    };

    /// <summary>Glitter runs over a ball that is about to take this colour.</summary>
    private static SceneObject ColourChange(Color light)
    {
        // The same object goes on the glitter and into QZ_DiscolorBallEfcUVOffsetReset, so that
        // component holds the animation that moves this picture and not a second one.
        var scroll = new UVAnimation { Speed = new(-1.2f, -2.4f) };
        var glitter = EffectParts.Picture("Glitter", "sparkle", new(72), light);
        glitter.Image.TextureScale = new(3);
        glitter.Components.Add(scroll);
        return new SceneObject
        {
            Components =
            {
                new QZ_DiscolorBallEfcUVOffsetReset { UVAnimation = scroll },
                new ClipPlayer { Clips = { new Clip("run", 1).Fade("Glitter", (0, 0), (0.2f, 1), (0.75f, 1), (1, 0)) } },
            },
            Children = { glitter, Sparkles(light) },
        };
    }

    /// <summary>
    /// Opens in 0.4 seconds, holds until 1.1 and closes by 1.5, making one and a half turns (540
    /// degrees) on the way.
    /// </summary>
    private static SceneObject Vortex() => new()
    {
        Size = new(760, 760),
        Components =
        {
            new Image { Sprite = Kit.Art("glow"), Color = Kit.Pale.WithAlpha(0.6f), TakesPointer = false },
            new ClipPlayer { Clips = { new Clip("turn", 1.5f).Scale("", (0, 0), (0.4f, 1), (1.1f, 1), (1.5f, 0)).Turn("", (0, 0), (1.5f, 540)) } },
        },
        Children = { Sparkles(Kit.Pale) },
    };

    private static SceneObject FoamFX()
    {
        // Shared in the same way: it is a component of the root and also the skeletonAni of
        // QZ_GameNerraNodeFoamFX, which can then choose among the four clips.
        var skeleton = new Skeleton
        {
            Clips =
            {
                Creep("in_left", 112, 0), Creep("in_right", -112, 0), Creep("in_up", 0, -112), Creep("in_down", 0, 112),
            },
        };
        return new SceneObject
        {
            Components = { new QZ_GameNerraNodeFoamFX { skeletonAni = skeleton }, skeleton },
            Children =
            {
                new SceneObject("Foam")
                {
                    Size = QZ_GameNerraBoard.BLOCK_SIZE,
                    Components = { new Image { Sprite = Kit.Art("foam"), TakesPointer = false } },
                },
            },
        };

        // The clip name tells which way the foam moves, not where it comes from: "in_left" starts
        // 112 units to the right and slides left to 0. It grows a little too large, 1.06 at 0.5
        // seconds, before it settles at 1.
        static Clip Creep(string name, float x, float y) => new Clip(name, 0.667f)
            .X("Foam", (0, x), (0.667f, 0)).Y("Foam", (0, y), (0.667f, 0)).Scale("Foam", (0, 0.4f), (0.5f, 1.06f), (0.667f, 1));
    }
}
