/// <summary>What the puzzle lends and takes back, with enough of it from the start that play makes nothing new.</summary>
public static class PuzzlePools
{
    /// <summary>More than all cells of a level's boards together.</summary>
    private const int Limit = 1000;

    /// <summary>A board's worth of one colour.</summary>
    private const int Tiles = 40;

    private const int Cells = 121;
    private const int OtherNodes = 2;
    private const int Effects = 4;

    /// <summary>The share of a board that one item takes at once.</summary>
    private const int Hits = 20;

    public static List<PoolTemplate> All =>
    [
        new("PuzzleNodes", [.. NodeTemplates.All.Select(node => Item(node.Key, node.Value, IsTile(node.Key) ? Tiles : OtherNodes))]),
        new("PuzzleMachines", [.. MachineTemplates.All.Concat(MachineTemplates.Parts).Select(node => Item(node.Key, node.Value, OtherNodes))]),
        new("PuzzleItems", [.. ItemTemplates.All.Select(item => Item(item.Key, item.Value, OtherNodes))]),
        new("PuzzleElements", [.. ElementTemplates.All.Select(element => Item(element.Key, element.Value, OtherNodes))]),
        new("PuzzlePans",
        [
            Item(QZ_GameNerraPanBlock.TemplateName, QZ_GameNerraPanBlock.Build, Cells),
            .. PanTemplates.All.Select(pan => Item(pan.Key, pan.Value, OtherNodes)),
        ]),
        new("PuzzleEffects", [.. EffectTemplates.All.Select(effect => Item(effect.Key, effect.Value, ComesInSwarms(effect.Key) ? Hits : Effects))]),
    ];

    private static PoolTemplateItem Item(string name, Func<SceneObject> build, int preload) => new(name, build, preload, Limit);

    private static bool IsTile(string name) => name.StartsWith("PuzzleNodeNormal", StringComparison.Ordinal) && name != "PuzzleNodeNormal";

    private static bool ComesInSwarms(string name) =>
        name.StartsWith("FX_Pop", StringComparison.Ordinal) || name.StartsWith("FX_AllTriggeredPop", StringComparison.Ordinal)
        || name.StartsWith("FX_Line_daodan", StringComparison.Ordinal) || name.StartsWith("FX_Plane", StringComparison.Ordinal)
        || name is "FX_LightingBolt" or "FX_MageHV" or "FX_BombPop" or QZ_GamePlane.PLANE_NAME;
}
