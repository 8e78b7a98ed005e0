using static PuzzleSprites;

/// <summary>
/// The pooled pieces of what is drawn as one shape over several cells. A carpet, whose pictures join by themselves, shows its
/// whole cell; outlines and joints lie between four cells, so they stand half a cell to the right and below.
/// </summary>
public static class PanTemplates
{
    private static readonly Vector3 BetweenCells = new(QZ_GameNerraBoard.BLOCK_SIZE * new Vector2(0.5f, -0.5f), 0);

    /// <summary>By template name.</summary>
    public static IReadOnlyDictionary<string, Func<SceneObject>> All { get; } = new Dictionary<string, Func<SceneObject>>
    {
        ["QZ_Grass"] = Grass,
        ["SpreadingIcePan"] = () => Pan(new QZ_GameNerraSpreadIcePan { PanSpriteList = Carpet("spreading-ice") }, QZ_GameNerraBoard.CoverOrder),
        ["JellyPan"] = () => Pan(new QZ_GameNerraJellyPan { PanSpriteList = Joint(Kit.Art("jelly-joint")) }, null, BetweenCells),
        ["IcePan"] = () => Pan(
            new QZ_GameNerraIcePan { PanSpriteList = [Kit.Art("ice-joint-1"), Kit.Art("ice-joint-2")] }, QZ_GameNerraBoard.CoverOrder + 1, BetweenCells),
        ["WallPaperPan"] = () => Pan(new QZ_GameNerraWallPaperPan(), QZ_GameNerraBoard.UpperOrder + 1, BetweenCells, Kit.Art("wallpaper-joint")),
        ["JigsawPan"] = () => Jigsaw(Joint(Engine.Sprite.Plain), "#D2BC9E", 0.2f),
        ["JigsawPanOutline"] = () => Jigsaw(Outline(), "#8A6A52", 1),
        [TutorialAction.OutlineName] = TutorialOutline.Template,
    };

    /// <summary>A line around all cells of a kind, by splice index. The usual one is white.</summary>
    public static List<Sprite?> Outline(string sprites = "outline-") =>
        [.. QZ_SpliceUtility.PieceNames.Concat(QZ_SpliceUtility.PieceNames).Select(name => name == null ? null : Kit.Art(sprites + name))];

    private static List<Sprite?> Carpet(string sprite) =>
        [.. Enumerable.Range(0, QZ_SpliceUtility.Pieces).Select(index => (index & 1) != 0 ? Kit.Art(sprite) : null)];

    /// <summary>Only where four cells meet.</summary>
    private static List<Sprite?> Joint(Sprite? sprite) =>
        [.. Enumerable.Range(0, QZ_SpliceUtility.Pieces).Select(index => index % 16 == 15 ? sprite : null)];

    private static SceneObject Pan(QZ_GameStatePan pan, int? order, Vector3 place = default, Sprite? sprite = null)
    {
        pan.image = new Image { Sprite = sprite, TakesPointer = false };
        return new SceneObject
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE,
            Components = { pan, new Canvas { Order = order } },
            Children = { new SceneObject("Picture") { Size = QZ_GameNerraBoard.BLOCK_SIZE, Position = place, Components = { pan.image } } },
        };
    }

    private static SceneObject Grass()
    {
        var bed = new Image { Sprite = Kit.Art("grass-bed"), TakesPointer = false };
        var root = Pan(new QZ_GameStateGrass { Bed = bed, PanSpriteList = Carpet("grass-2") }, null);
        root.Children[0].Components.Add(new Canvas { Order = QZ_GameNerraBoard.CoverOrder });
        root.Children.Add(new SceneObject("Bed") { Size = QZ_GameNerraBoard.BLOCK_SIZE, Components = { bed } });
        return root;
    }

    private static SceneObject Jigsaw(List<Sprite?> pieces, Color color, float scale)
    {
        var render = new SpriteRenderer { Color = color };
        return new SceneObject
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE,
            Components = { new QZ_GameNerraJigsawPan { Render = render, PanSpriteList = pieces } },
            Children = { new SceneObject("Picture") { Position = BetweenCells, Scale = new(scale), Components = { render } } },
        };
    }
}
