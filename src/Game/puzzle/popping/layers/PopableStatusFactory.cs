/// <summary>Makes the elements that lie on cells and nodes, and their views.</summary>
public static class PopableStatusFactory
{
    /// <summary>What a placement of the level puts on a cell, or none when the kind does not lie on cells.</summary>
    public static QZ_BlockNerraState? CreatePopable(QZ_PopableElementConfig config, QZ_NerraBlockInstance blockInstance) => config.Type switch
    {
        PopableElementType.Grass => new QZ_Grass(NodeState.None, 0, blockInstance),
        PopableElementType.Chain => new QZ_Chain(NodeState.None, config.Param, blockInstance),
        PopableElementType.Chain2 => new QZ_Chain2(NodeState.None, config.Param, blockInstance),
        PopableElementType.Ice => new QZ_Ice(NodeState.None, config.Param, blockInstance),
        PopableElementType.WallPaper => new QZ_NerraStateWallPaper(NodeState.None, 0, blockInstance),
        PopableElementType.Hidden => new QZ_SubPopsicle(NodeState.None, 0, blockInstance),
        PopableElementType.NoHidden => new QZ_NoHidden(NodeState.None, 0, blockInstance),
        PopableElementType.Jelly => new QZ_Jelly(NodeState.None, config.Param, blockInstance),
        PopableElementType.Brick => new QZ_Brick(NodeState.None, config.Param, blockInstance),
        PopableElementType.JigsawBoard => new QZ_NerraStateJigsawBoard(NodeState.None, 0, blockInstance),
        PopableElementType.SpreadingIce => new QZ_SpreadingIce(NodeState.None, config.Param, blockInstance),
        PopableElementType.WaterDrop2 => new QZ_NerraStateWaterDrop2(NodeState.None, 1, blockInstance),
        _ => null,
    };

    /// <summary>What a placement of the level gives a node to carry, or none.</summary>
    public static QZ_NodeNerraState? CreatePopable(QZ_PopableElementConfig config, QZ_NerraNodeInstance nodeInstance) => config.Type switch
    {
        PopableElementType.FoodBag => new QZ_NerraStateFoodBag(NodeState.None, config.Param, nodeInstance),
        PopableElementType.WaterDrop => CreatePopable(config.Type, nodeInstance),
        _ => null,
    };

    /// <summary>What is thrown onto a node during play, or none. Only plain tiles take it.</summary>
    public static QZ_NodeNerraState? CreatePopable(PopableElementType type, QZ_NerraNodeInstance nodeInstance) => type switch
    {
        PopableElementType.SurpriseBoxDrop => OnTile(nodeInstance, "配置错误:未能将惊喜盒喷溅配置在普通珠子上")
            ? new QZ_NerraStateSurpriseBoxDrop(NodeState.None, 1, nodeInstance) : null,
        PopableElementType.PaintDrop => OnTile(nodeInstance, "配置错误:未能将油漆滴配置在普通珠子上")
            ? new QZ_NerraStatePaintDrop(NodeState.None, 1, nodeInstance) : null,
        PopableElementType.WaterDrop => OnTile(nodeInstance, "配置错误:未能将水滴配置在普通珠子上") ? new QZ_NerraStateWaterDrop(NodeState.None, 1, nodeInstance) : null,
        _ => null,
    };

    /// <summary>The view of an element, lent by its pool. Grass is drawn by its joined panels and has none.</summary>
    public static QZ_GameNerraState? CreateGamePopable(PopableElementType type, NodeValue color)
    {
        QZ_GameMain.Instance?.AddToUnImportantPool(type);
        return GetTemplateName(type, color) is { } name ? PoolManager.Spawn(name)?.Get<QZ_GameNerraState>() : null;
    }

    private static bool OnTile(QZ_NerraNodeInstance node, string error)
    {
        if (node.Type == NodeType.Normal)
            return true;
        Host.Current.Log.Error(error);
        return false;
    }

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
