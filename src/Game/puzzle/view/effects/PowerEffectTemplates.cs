using static EffectParts;

/// <summary>The pooled effects of powers and boosts, and the outline of the cells on which a power can be used.</summary>
public static class PowerEffectTemplates
{
    private const string Corner = "pick-corner-", Line = "pick-line-", Corners = "pick-corners-";

    /// <summary>By the same numbers as the board's frame. The edge alone is drawn, so what is left out looks like what is in.</summary>
    private static readonly string?[] edges =
    [
        null, Corner + "nw", Corner + "ne", Line + "h", Corner + "sw", Line + "v", Corners + "ne-sw", Corner + "se",
        Corner + "se", Corners + "nw-se", Line + "v", Corner + "sw", Line + "h", Corner + "ne", Corner + "nw", null,
    ];

    /// <summary>By template name.</summary>
    public static IReadOnlyDictionary<string, Func<SceneObject>> All { get; } = new Dictionary<string, Func<SceneObject>>
    {
        ["FX_Hammer_01"] = Hammer,
        ["FX_Hammer_02"] = ButtonLight,
        ["FX_Plane_Glow_superhammer"] = () => PlaneEffectTemplates.Mark(1.5f, Orange),
        ["FX_Boost_Glow"] = ItemComes,
        ["PowerMaskPan"] = Outline,

        // Of swaps
        ["FX_FiveFive_SwitchAnim_Down"] = Swap, ["FX_FiveFive_SwitchAnim_Left"] = Swap,
        ["FX_FiveFive_SwitchAnim_Up"] = Swap, ["FX_FiveFive_SwitchAnim_Right"] = Swap,
        ["FX_FivePOP_FivePOP_guangxiao"] = Swap, ["FX_BomLine_jiaohuan_sx"] = Swap, ["FX_BomLine_jiaohuan_zy"] = Swap, ["FX_jiaohuanshou"] = Swap,
    };

    /// <summary>Lifts, and comes down on the cell 0.6 s after its start.</summary>
    private static SceneObject Hammer()
    {
        const float strikes = 0.6f, end = 1;
        // It turns around its grip, beside the cell; at 92 degrees its head lies in the middle.
        var hammer = Picture("Hammer", "power-hammer", new(190), pivot: new(0.23f, 0.2f));
        hammer.Position = new(85, -55, 0);
        return new SceneObject
        {
            Components =
            {
                new ClipPlayer
                {
                    Clips =
                    {
                        new Clip("strike", end)
                            .Turn("Hammer", (0, 40), (0.4f, 8), (strikes, 92), (0.68f, 78), (0.78f, 86), (end, 50))
                            .Scale("Hammer", (0, 0), (0.16f, 1.1f), (0.24f, 1), (0.84f, 1), (end, 0))
                            .Scale("Star", (0, 0), (strikes - 0.02f, 0), (strikes + 0.08f, 1.2f), (strikes + 0.26f, 0)).Turn("Star", (0, 0), (end, 60))
                            .Scale("Ring", (0, 0), (strikes, 0.3f), (strikes + 0.3f, 1.5f))
                            .Fade("Ring", (0, 0), (strikes - 0.01f, 0), (strikes, 1), (strikes + 0.3f, 0)),
                    },
                },
            },
            Children = { Picture("Star", "rays", new(320), Spark), Picture("Ring", "ring", new(136), Cream), hammer },
        };
    }

    /// <summary>Behind the button of the armed power.</summary>
    private static SceneObject ButtonLight() => new()
    {
        Components =
        {
            new ClipPlayer
            {
                Clips = { new Clip("turn", 4, loop: true).Turn("Rays", (0, 0), (4, 360)).Scale("Glow", (0, 1), (1, 1.15f), (2, 1), (3, 1.15f), (4, 1)) },
            },
        },
        Children = { Picture("Glow", "glow", new(330), Spark.WithAlpha(0.8f)), Picture("Rays", "rays", new(380), Cream.WithAlpha(0.8f)) },
    };

    /// <summary>Light that gathers on a tile before it becomes an item.</summary>
    private static SceneObject ItemComes()
    {
        const float born = ItemTimes.BoostComes, end = born + 0.25f;
        return new SceneObject
        {
            Components =
            {
                new ClipPlayer
                {
                    Clips =
                    {
                        new Clip("gather", end)
                            .Scale("Ring", (0, 2.4f), (born, 0.6f), (end, 0)).Fade("Ring", (0, 0), (born / 2, 1))
                            .Scale("Glow", (0, 0), (born, 1.2f), (end, 0)).Turn("Rays", (0, 0), (end, 70)).Scale("Rays", (0, 0), (born, 1), (end, 0)),
                    },
                },
            },
            Children = { Picture("Rays", "rays", new(260), Spark), Picture("Glow", "glow", new(200), Cream), Picture("Ring", "ring", new(136), Spark) },
        };
    }

    private static SceneObject Swap() => new() { Children = { Sparkles(Cream, 8, 70) } };

    private static SceneObject Outline()
    {
        var image = new Image { TakesPointer = false };
        return new SceneObject
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE,
            Components =
            {
                new QZ_GameNerraNoMaskPan
                {
                    image = image,
                    PanSpriteList = [.. Enumerable.Range(0, QZ_SpliceUtility.Pieces).Select(index => edges[index % 16] is { } name ? Kit.Art(name) : null)],
                },
            },
            // Between four cells, like the frame.
            Children = { new SceneObject("Edge") { Size = QZ_GameNerraBoard.BLOCK_SIZE, Position = new(56, -56, 0), Components = { image } } },
        };
    }
}
