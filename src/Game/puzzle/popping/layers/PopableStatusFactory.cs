/// <summary>Makes the elements that lie on cells and nodes, and their views.</summary>
public static class PopableStatusFactory
{
    /// <summary>What a placement of the level puts on a cell, or none when the kind does not lie on cells.</summary>
    public static QZ_BlockNerraState? CreatePopable(QZ_PopableElementConfig config, QZ_NerraBlockInstance blockInstance) => null;

    /// <summary>What a placement of the level gives a node to carry, or none.</summary>
    public static QZ_NodeNerraState? CreatePopable(QZ_PopableElementConfig config, QZ_NerraNodeInstance nodeInstance) => null;

    /// <summary>What is thrown onto a node during play, or none.</summary>
    public static QZ_NodeNerraState? CreatePopable(PopableElementType type, QZ_NerraNodeInstance nodeInstance) => null;

    /// <summary>The view of an element, lent by its pool. Grass is drawn by its joined panels and has none.</summary>
    public static QZ_GameNerraState? CreateGamePopable(PopableElementType type, NodeValue color) =>
        GetTemplateName(type, color) is { } name ? PoolManager.Spawn(name)?.Get<QZ_GameNerraState>() : null;

    private static string? GetTemplateName(PopableElementType type, NodeValue color) => type switch
    {
        PopableElementType.Chain => "Chain",
        PopableElementType.Ice => "Ice",
        PopableElementType.WallPaper => "WallPaperFX",
        PopableElementType.Hidden => "SubPopsicle",
        PopableElementType.Jelly => "Jelly",
        PopableElementType.WaterDrop => "WaterDrop",
        PopableElementType.Brick => "Brick",
        PopableElementType.FoodBag => "FoodBag",
        PopableElementType.PaintDrop => "PaintDrop" + color,
        PopableElementType.SurpriseBoxDrop => "SurpriseBoxDrop",
        PopableElementType.JigsawBoard => "NerraStateJigsawBoard",
        PopableElementType.SpreadingIce => "SpreadingIce",
        PopableElementType.WaterDrop2 => "WaterDrop2",
        PopableElementType.Chain2 => "Chain2",
        _ => null,
    };
}
