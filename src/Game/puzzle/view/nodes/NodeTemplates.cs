/*
 * Builds the scene objects of tiles and simple obstacles in code and registers them as templates,
 * together with those of machines and items. Each entry of All is a function, so a new view and
 * new parts are made on every call. All the builders end in Shape, which creates the image and the
 * scaling node; whatever has to hang on these is added after it returns. SpriteOf reads a sample
 * of a registered template, so Register has to run before it can find one.
 */
using static PuzzleSprites;

/// <summary>
/// The templates of tiles and simple obstacles. All have one shape, so that motions don't fight: falls move the root, merges
/// scale the presentation object, wraps scale the scaling node, fades change the image.
/// </summary>
public static class NodeTemplates
{
    /// <summary>By template name.</summary>
    public static IReadOnlyDictionary<string, Func<SceneObject>> All { get; } = new Dictionary<string, Func<SceneObject>>
    {
        ["PuzzleNodeNormal"] = () => Tile("red"),
        ["PuzzleNodeNormalCyan"] = () => Tile("cyan"),
        ["PuzzleNodeNormalYellow"] = () => Tile("yellow"),
        ["PuzzleNodeNormalGreen"] = () => Tile("green"),
        ["PuzzleNodeNormalBlue"] = () => Tile("blue"),
        ["PuzzleNodeNormalRed"] = () => Tile("red"),
        ["PuzzleNodeNormalPurple"] = () => Tile("purple"),
        ["PuzzleNodeCherry"] = () => Shape(new QZ_GameNerraNodeCherry { SpriteNormal = Kit.Art("cherry") }, "cherry"),
        ["PuzzleNodeEmptyCherry"] = () => Shape(new QZ_GameNerraNodeCherry { SpriteNormal = Kit.Art("cherry-empty") }, "cherry-empty"),
        ["PuzzleNodeGift"] = () => Shape(new QZ_GameNerraNodeGift { ImageSprites = ByColour("gift-") }, "gift-blue"),
        ["PuzzleNodeJigsawPiece"] = () => Shape(new QZ_GameNerraNodeJigsawPiece { ShowImages = ByColour("jigsaw-piece-") }, "jigsaw-piece-blue"),
        ["PuzzleNodeDiscolorBall"] = DiscolorBall,
        ["PuzzleNodeSpice"] = () => Shape(new QZ_GameNerraNodeSpice(), "picnic-bottle"),
        ["PuzzleNodeSpice2"] = () => Shape(new QZ_GameNerraNodeSpice(), "picnic-bread"),
        ["PuzzleNodeSpice3"] = () => Shape(new QZ_GameNerraNodeSpice(), "picnic-cheese"),
        ["PuzzleNodeSpice4"] = () => Shape(new QZ_GameNerraNodeSpice(), "picnic-jar"),
        ["PuzzleNodeCake"] = () => Shape(new QZ_GameNerraNodeCake
        {
            HPTextures = Levels("cake-box-", 3), ScaleSize = 1, ScaleCurve = Curve.Straight,
            PopEffectName = EachHit("FX_BrokeCake", 3), HurtEvent = "Cake1", PopEvent = "Cake2",
        }, "cake-box-1"),
        ["PuzzleNodeChocolate"] = () => Foam(null, "foam"),
        ["PuzzleNodeHardFoam"] = HardFoam,
        ["PuzzleNodeColorRocket"] = ColorRocket,
        ["PuzzleNodePropBlocker"] = () => HitPoints("FX_BrokeWood", "WoodenBox", "wood-block"),
        ["PuzzleNodeCakeEmpty"] = () => HitPoints("FX_BrokeBricks", "Stone_Clear", "obstacle-bricks-1", "obstacle-bricks-2", "obstacle-bricks-3"),
        ["PuzzleNodeCakeBrick"] = CakeInBricks,
        ["PuzzleNodeSafeBox"] = () => HitPoints("FX_BrokeTin", "SafeBox", "safe-1", "safe-2"),
        ["PuzzleNodeMusicEmpty"] = () => HitPoints("FX_BrokeWood", "WoodenBox", "music-box-1", "music-box-2", "music-box-3"),
        ["PuzzleNodeColoredCake"] = () => Coloured("coloured-cake", "Cake1", "Cake2"),
        ["PuzzleNodeColoredBall"] = () => Coloured("coloured-ball", "Cube_Clear", "Cube_Clear"),
    };

    /// <summary>Each is also found by its path, for the markers and icons that read its picture.</summary>
    public static void Register(Templates templates)
    {
        // One builder serves both names, as in PuzzleNodeCherry and Puzzle/PuzzleNodeCherry. A new
        // entry in one of the three tables needs nothing more here, but its name should differ
        // from those in the other two, since Concat does not drop duplicates.
        foreach (var (name, build) in All.Concat(MachineTemplates.All).Concat(ItemTemplates.All))
        {
            templates.Register(name, build);
            templates.Register("Puzzle/" + name, build);
        }
    }

    /// <summary>The sprite that stands for a template in icons: a node's own, not the glow or shadow behind it.</summary>
    public static Sprite? SpriteOf(string path) => Host.Current.Templates.Sample(path) is { } sample
        ? (sample.Get<QZ_GameNerraNode>()?.ImageForAni ?? sample.GetInChildren<Image>(inactiveToo: true))?.Sprite
        : null;

    /// <summary>Builds the common shape around a view.</summary>
    /// <param name="sprite">Empty where the further parts show everything.</param>
    /// <param name="extra">Further parts beside the image.</param>
    public static SceneObject Shape(QZ_GameNerraNode view, string sprite, params SceneObject[] extra)
    {
        // The parts nest as root, Presentation, ScalingNode, then ImageForAni with the extra parts
        // beside it, so these share the scaling of a wrap. An empty sprite name still yields an
        // Image, only without a picture, so ImageForAni is set in either case.
        var size = QZ_GameNerraBoard.BLOCK_SIZE;
        view.ImageForAni = new Image { Sprite = sprite == "" ? null : Kit.Art(sprite), TakesPointer = false };
        view.ScalingNode = new SceneObject("ScalingNode")
        {
            Size = size,
            Children = { new SceneObject("ImageForAni") { Size = size, Components = { view.ImageForAni } }, extra },
        };
        view._presentationObj = new SceneObject("Presentation") { Size = size, Children = { view.ScalingNode } };
        // The view sits on the root itself, which is why the builders below can fetch it again
        // with root.Get.
        return new SceneObject { Size = size, Components = { view }, Children = { view._presentationObj } };
    }

    private static SceneObject Tile(string colour)
    {
        // A single view holds the plain tile and its power-up pictures, with art names made from
        // the colour: "red" needs tile-red, tile-red-rocket-h and so on.
        var view = new QZ_GameNerraNodeNormal
        {
            SpriteNormal = Kit.Art("tile-" + colour),
            SpriteH1 = Kit.Art($"tile-{colour}-rocket-h"),
            SpriteV1 = Kit.Art($"tile-{colour}-rocket-v"),
            SpriteArea3 = Kit.Art($"tile-{colour}-bomb"),
            SpriteCross = Kit.Art($"tile-{colour}-plane"),
            SpriteAll = Kit.Art($"tile-{colour}-ball"),
            SpriteSuperGun = Kit.Art($"tile-{colour}-gun"),
        };
        var root = Shape(view, "tile-" + colour);
        // The image has an object to carry the rim only after Shape. The rim reads its strength
        // from the colour of this same image.
        view.ImageForAni!.Object.Components.Add(new HintRim(view.ImageForAni) { TakesPointer = false });
        return root;
    }

    /// <summary>For a node that breaks in the same way with every hit.</summary>
    internal static string[] EachHit(string effect, int hits) => [.. Enumerable.Repeat(effect, hits)];

    /// <summary>
    /// The number of sprites sets the number of textures and of effects, so the two lists stay
    /// equally long. Three brick sprites give three of each, and the image starts on the last,
    /// obstacle-bricks-3. At least one sprite is needed, or the index from the end fails.
    /// </summary>
    private static SceneObject HitPoints(string effect, string sound, params string[] sprites) => Shape(new QZ_GameNerraHPNode
    {
        HPTextures = Array.ConvertAll(sprites, Kit.Art), PopEffectName = EachHit(effect, sprites.Length), HurtEvent = sound, PopEvent = sound,
    }, sprites[^1]);

    /// <summary>A goal takes the template's own sprite. This one shows what is inside, which is also what flies to it.</summary>
    private static SceneObject CakeInBricks()
    {
        var root = HitPoints("FX_BrokeBricks", "Stone_Clear", Names("cake-bricks-", 3));
        // HitPoints has left the image on the last of the names, so it is replaced afterwards;
        // HPTextures stays as it is.
        root.Get<QZ_GameNerraNode>()!.ImageForAni!.Sprite = Kit.Art("cake-bricks-1");
        return root;
    }

    /// <summary>
    /// The textures form one flat list, first all colours for 1 point and then all for 2. With n
    /// colours, colour index i at hp points lies at (hp - 1) * n + i, so a change to the order of
    /// Colours moves the pictures too.
    /// </summary>
    private static SceneObject Coloured(string sprite, string hurt, string pop) => Shape(new QZ_GameNerraHPColoredNode
    {
        HPTextures = [.. Enumerable.Range(1, 2).SelectMany(hp => Colours.Select(colour => Kit.Art($"{sprite}-{colour}-{hp}")))],
        EffectPrefix = "FX_BrokeColored", HurtEvent = hurt, PopEvent = pop,
    }, sprite + "-red-1");

    private static SceneObject DiscolorBall()
    {
        var size = QZ_GameNerraBoard.BLOCK_SIZE;
        // Starts clear, so that nothing of it shows over the current picture at first.
        var old = new Image { TakesPointer = false, Color = Color.Clear };
        var starImage = new Image { Sprite = Kit.Art("sparkle"), TakesPointer = false };
        var star = new SceneObject("Star") { Size = new(44, 44), Components = { starImage } };
        var part = new CanvasGroup();
        // Change turns from 0 to 360 in 0.6 seconds and swells to 1.12 halfway. Both tracks end in
        // the pose they began with, so the return to Idle makes no jump.
        var animator = new Animator
        {
            States =
            {
                new Clip("Idle", 1, loop: true),
                new Clip("Change", 0.6f).Turn("", (0, 0), (0.6f, 360)).Scale("", (0, 1), (0.3f, 1.12f), (0.6f, 1)),
            },
            Transitions = { new Transition(null, "Change") { When = "Change" }, new Transition("Change", "Idle") },
        };
        var root = Shape(new QZ_GameNerraNodeDiscolorBall
        {
            ShowImages = ByColour("changing-ball-"), StarColor = [.. Enumerable.Range(0, 6).Select(value => TileColors.Light((NodeValue)value))],
            oldImage = old, Star = star, StarImage = starImage, NodePart = part, NodeAnimator = animator,
        }, "changing-ball-green", new SceneObject("OldImage") { Size = size, Components = { old } });
        var view = root.Get<QZ_GameNerraNodeDiscolorBall>()!;
        // On the scaling node, the group and the animator act on the current and the old image
        // together. The view already holds both, but they need an object to work on.
        view.ScalingNode!.Components.Add(part);
        view.ScalingNode.Components.Add(animator);
        // The star hangs beside the scaling node, not below it, so the fade group and the turn of
        // the ball leave it alone.
        view._presentationObj.Children.Add(star);
        return root;
    }

    private static SceneObject Foam(QZ_GameNerraNodeFoam? view, params string[] sprites)
    {
        view ??= new QZ_GameNerraNodeFoam { FoamImage = null! };
        view.SpriteList = Array.ConvertAll(sprites, Kit.Art);
        var root = Shape(view, sprites[^1]);
        // The foam's picture is the common image, which exists only once Shape has run, so the
        // field is filled last.
        view.FoamImage = view.ImageForAni!;
        return root;
    }

    private static SceneObject HardFoam()
    {
        // Both clips begin and end at scale 1, so either can follow the other smoothly. A hit
        // squeezes to 0.9, overshoots to 1.06 and settles.
        var skeleton = new Skeleton
        {
            Clips =
            {
                new Clip("idle", 2, loop: true).Scale("", (0, 1), (1, 1.02f), (2, 1)),
                new Clip("hit", 0.4f).Scale("", (0, 1), (0.1f, 0.9f), (0.25f, 1.06f), (0.4f, 1)),
            },
            FirstClip = "idle",
        };
        var view = new QZ_GameNerraNodeHardFoam { FoamImage = null!, _skeletonAni = skeleton };
        var root = Foam(view, "hard-foam-1", "hard-foam-2", "hard-foam-3");
        // This must be the same skeleton that the view holds, or the clips the view plays would
        // not move this node.
        view.ScalingNode!.Components.Add(skeleton);
        return root;
    }

    private static SceneObject ColorRocket()
    {
        // The panes lie on the window of the rocket, whose picture counts from its upper left corner.
        Vector2[] places = [new(41, 51), new(71, 51), new(41, 79), new(71, 79)];
        // Order matters: upper left, upper right, lower left, lower right. Slot i becomes the
        // image of pane i, and the view gets the slots in this order.
        var slots = Array.ConvertAll(places, _ => new Image { TakesPointer = false });
        // Taking off 56 moves the origin from the corner to the middle, and Y is flipped because
        // it now counts upwards: (41, 51) becomes (-15, 5) and (71, 79) becomes (15, -23). Panes
        // of 32 at steps of 30 and 28 overlap slightly, which leaves no gaps.
        var panes = places.Select((place, i) => new SceneObject("Pane" + i)
        {
            Size = new(32, 32), Position = new(place.X - 56, 56 - place.Y, 0), Components = { slots[i] },
        });
        return Shape(new QZ_GameNerraNodeColorRocket { ColorSprites = ByColour("colour-rocket-pane-"), ColorSlots = slots }, "colour-rocket", [.. panes]);
    }
}
