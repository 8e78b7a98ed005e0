/*
 * Maps a template name to a function that builds a new scene tree for one kind of obstacle, cover
 * or drop. The map is filled once, by the static initialiser, and a tree is built when its
 * function is called. Plain, Cover, Figure and Picture make the common shapes; Still, Shake and
 * Wobble make the clips. Builders hand a view the same component and object instances that they
 * place in the tree, so both must change together. Clips find what they move by its name, so a
 * child such as Body or Picture can't be renamed alone.
 */
using static PuzzleSprites;
using static WwiseAudioManager;

/// <summary>The pooled views of what lies on cells and nodes.</summary>
public static class ElementTemplates
{
    /// <summary>
    /// The most layers a jelly has. It sets how many clips are made and the length of both name
    /// lists, and there must be a picture "jelly-1" to "jelly-4" for it.
    /// </summary>
    private const int JellyStages = 4;

    /// <summary>By template name.</summary>
    public static IReadOnlyDictionary<string, Func<SceneObject>> All { get; } = Build();

    private static Dictionary<string, Func<SceneObject>> Build()
    {
        var all = new Dictionary<string, Func<SceneObject>>
        {
            ["Ice"] = () => Cover(new QZ_GameStateIce { ShowImage = Levels("obstacle-ice-", 2) }),
            ["Chain"] = Chain,
            ["Chain2"] = () => Plain(new QZ_GameStateChain2 { SpriteList = Levels("rope-", 2) }),
            ["Jelly"] = Jelly,
            ["Brick"] = Brick,
            ["SpreadingIce"] = SpreadingIce,
            ["SubPopsicle"] = () => new SceneObject { Components = { new QZ_GameNerraState() } },
            ["QZ_Popsicle"] = Popsicle,
            ["WallPaperFX"] = WallPaper,
            ["NerraStateJigsawBoard"] = JigsawBoard,
            ["WaterDrop"] = () => Plain(new QZ_GameStateWaterDrop { ShowImage = [Kit.Art("water-drop")] }),
            ["WaterDrop2"] = () => Plain(new QZ_GameStateWaterDrop2 { ShowImage = [Kit.Art("chocolate-drop")] }),
            ["SurpriseBoxDrop"] = SurpriseBoxDrop,
            ["FoodBag"] = FoodBag,
        };
        // The index serves both as a place in Colours and as a NodeValue, so the two must keep the
        // same order. The key ends in the name of the enum value, not in that of the colour.
        for (var i = 0; i < Colours.Length; i++)
        {
            // A copy for each turn of the loop. The function runs long after the loop, when i
            // itself would already stand at Colours.Length.
            var colour = Colours[i];
            all["PaintDrop" + (NodeValue)i] = () => PaintDrop(colour);
        }
        return all;
    }

    /// <summary>
    /// One cell in size, unless the caller sets another size afterwards. The image doesn't take the
    /// pointer, so a view on top of a tile doesn't catch its input.
    /// </summary>
    private static SceneObject Picture(string name, Sprite? sprite, params SceneObject[] children) => new(name)
    {
        Size = QZ_GameNerraBoard.BLOCK_SIZE,
        Components = { new Image { Sprite = sprite, TakesPointer = false } },
        Children = { children },
    };

    /// <summary>A view with one picture.</summary>
    private static SceneObject Plain(QZ_GameNerraState view)
    {
        // The view draws through the image of its child, so what it writes to image.Sprite later
        // shows there. This must come before the tree is built, which places the same image.
        view.image = new Image { TakesPointer = false };
        // The picture is the first child, and Popsicle and PaintDrop reach it as Children[0]. It
        // has no sprite yet: either the builder or the view's own Reset gives it one.
        return new SceneObject
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE,
            Components = { view },
            Children = { new SceneObject("Picture") { Size = QZ_GameNerraBoard.BLOCK_SIZE, Components = { view.image } } },
        };
    }

    /// <summary>The same over the nodes, though it lies below them in the tree.</summary>
    private static SceneObject Cover(QZ_GameNerraState view)
    {
        // The canvas sits on the root, beside the view, because QZ_GameStateIce looks for it on
        // its own object and changes its order in each frame.
        var root = Plain(view);
        root.Components.Add(new Canvas { Order = QZ_GameNerraBoard.CoverOrder });
        return root;
    }

    /// <summary>A view whose picture "Body" is moved by clips.</summary>
    private static SceneObject Figure(QZ_GameNerraState view, Skeleton skeleton, SceneObject body) => new()
    {
        Size = QZ_GameNerraBoard.BLOCK_SIZE,
        Components = { view, skeleton },
        Children = { body },
    };

    /// <summary>
    /// One key at time 0 in a looping clip: it holds a single picture until another clip is played.
    /// </summary>
    private static Clip Still(string name, string sprite) => new Clip(name, 1, loop: true).Picture("Body", (0, Kit.Art(sprite)));

    /// <summary>
    /// Swings to both sides and dies away. With 6 degrees the body goes to 6, -6, 3 and back to 0
    /// within 0.4 seconds, so it is upright again at the end.
    /// </summary>
    private static Clip Shake(string name, string sprite, float degrees) => new Clip(name, 0.4f).Picture("Body", (0, Kit.Art(sprite)))
        .Turn("Body", (0, 0), (0.08f, degrees), (0.2f, -degrees), (0.3f, degrees / 2), (0.4f, 0));

    /// <summary>
    /// Width and height move against each other, as with something soft: 1.1 by 0.9 at 0.1 seconds,
    /// then 0.95 by 1.06 at 0.25, and back to 1 by 1 at the end.
    /// </summary>
    private static Clip Wobble(string name, string sprite) => new Clip(name, 0.5f).Picture("Body", (0, Kit.Art(sprite)))
        .ScaleX("Body", (0, 1), (0.1f, 1.1f), (0.25f, 0.95f), (0.5f, 1)).ScaleY("Body", (0, 1), (0.1f, 0.9f), (0.25f, 1.06f), (0.5f, 1));

    /// <summary>
    /// Builds an idle, a click and a pop clip for each strength. A clip shows the chain as it is at
    /// that strength, and the pop swings twice as far as the click.
    /// </summary>
    private static SceneObject Chain()
    {
        const int stages = 2;
        var skeleton = new Skeleton();
        // Counts from 1, as strength does. The view looks names up at strength - 1, so the names
        // made here must agree with those that Names returns below.
        for (var left = 1; left <= stages; left++)
            skeleton.Clips.Add([Still("idle" + left, "chain-" + left), Shake("click" + left, "chain-" + left, 3), Shake("pop" + left, "chain-" + left, 6)]);
        return Figure(new QZ_GameStateChain
        {
            _skeletonAni = skeleton, _idleAniName = Names("idle", stages), _clickAniName = Names("click", stages), _popAniName = Names("pop", stages),
        }, skeleton, Picture("Body", Kit.Art("chain-2")));
    }

    private static SceneObject Jelly()
    {
        var skeleton = new Skeleton();
        for (var left = 1; left <= JellyStages; left++)
            skeleton.Clips.Add([Still("idle" + left, "jelly-" + left), Wobble("pop" + left, "jelly-" + left)]);
        var body = Picture("Body", Kit.Art("jelly-4"));
        // There is one pop name fewer than idle names, since a hit on four layers leaves three at
        // most. The view reads PopAniName[param - 1], so more layers need a larger JellyStages.
        var (idle, pop) = (Names("idle", JellyStages), Names("pop", JellyStages - 1));
        // MeshRenderer is the image of the body alone, so hiding it leaves the bed visible. The
        // clips around a cherry are the same ones here.
        var root = Figure(new QZ_GameStateJelly
        {
            SkeletonAni = skeleton, MeshRenderer = body.Image, SkeletalDelayTime = 0.1f,
            IdleAniName = idle, PopAniName = pop, IdleAniNameForCherry = idle, PopAniNameForCherry = pop,
        }, skeleton, body);
        // The bed hangs on the root and not on the body, so the wobble doesn't stretch it. Its own
        // canvas gives it order 0.
        var bed = Picture("Bed", Kit.Art("jelly-bed"));
        bed.Components.Add(new Canvas { Order = 0 });
        root.Children.Add(bed);
        return root;
    }

    private static SceneObject Brick()
    {
        // The order matters: QZ_GameStateBrick shows wall i when bit i of life is set. A life of 1
        // shows the lower wall, 2 the left one and 3 both.
        SceneObject[] walls = [Picture("Lower", Kit.Art("wall-bottom")), Picture("Left", Kit.Art("wall-left"))];
        return new SceneObject
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE, Components = { new QZ_GameStateBrick { ShowImages = walls } }, Children = { walls },
        };
    }

    private static SceneObject SpreadingIce()
    {
        // The offset from which the ice slides while it grows. For a centred picture 112 high the
        // lower edge stays put: halfway the scale is 0.5 and Y is -28, so the edge is at -28 - 28
        // = -56, as at the start.
        const float length = 0.4f, half = 56;
        // In "wait" the ice has scale 0 and can't be seen. Both transitions start there and none
        // leads back, so a finished growth stays at full size. "single" grows upwards only,
        // "corner" from the lower left.
        var animator = new Animator
        {
            States =
            {
                new Clip("wait", 1).Scale("Ice", (0, 0)),
                new Clip("single", length).ScaleY("Ice", (0, 0), (length, 1)).Y("Ice", (0, -half), (length, 0)),
                new Clip("corner", length).Scale("Ice", (0, 0), (length, 1)).X("Ice", (0, -half), (length, 0)).Y("Ice", (0, -half), (length, 0)),
            },
            Transitions = { new Transition("wait", "single") { When = "single" }, new Transition("wait", "corner") { When = "corner" } },
        };
        var effect = new SceneObject("Growth")
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE, Components = { animator }, Children = { Picture("Ice", Kit.Art("spreading-ice")) },
        };
        var root = Cover(new QZ_GameStateSpreadingIce
        {
            ShowImage = [Kit.Art("water-bubble-1"), Kit.Art("water-bubble-2"), Kit.Art("water-bubble-2")], SpreadingEffect = effect, SpreadingAnim = animator,
        });
        // Added after Cover has built the tree, so the plain picture remains the first child and
        // the growth lies under the same canvas.
        root.Children.Add(effect);
        return root;
    }

    private static SceneObject Popsicle()
    {
        // The clips turn "Picture", the name that Plain gives its child. The first swings past to
        // 96 degrees and settles at 90, the second sways around 0. Neither starts by itself when
        // the view is shown.
        var clips = new ClipPlayer
        {
            PlaysOnShow = false,
            Clips =
            {
                new Clip("binggun_zhuan", 0.5f).Turn("Picture", (0, 0), (0.4f, 96), (0.5f, 90)),
                new Clip("binggun_idle", 0.8f).Turn("Picture", (0, 0), (0.2f, 7), (0.4f, -7), (0.6f, 5), (0.8f, 0)),
            },
        };
        // Two orders above the covers, so the outline stays visible over ice.
        var outline = Kit.Decor("popsicle-outline").With(new Canvas { Order = QZ_GameNerraBoard.CoverOrder + 2 });
        var root = Plain(new QZ_GameStatePopsicle { PopsicleAni = clips, Outline = outline });
        root.Components.Add(clips);
        // The picture is two cells high while the root stays one cell, so only the drawing grows.
        // As a child of the picture, the outline turns along with it.
        root.Children[0].Size = QZ_GameNerraBoard.BLOCK_SIZE * new Vector2(1, 2);
        root.Children[0].Image.Sprite = Kit.Art("popsicle-tall");
        root.Children[0].Children.Add(outline);
        return root;
    }

    private static SceneObject WallPaper()
    {
        var paper = new Image { Sprite = Kit.Art("wallpaper"), Kind = ImageKind.Filled, TakesPointer = false };
        // The loop only swells the width of the tube by 3 percent and back, and doesn't move it
        // along the cell.
        var skeleton = new Skeleton { Clips = { new Clip("roll", 0.3f, loop: true).ScaleX("Tube", (0, 1), (0.15f, 1.03f), (0.3f, 1)) } };
        // The tube begins at the edge of the cell.
        var tube = Picture("Tube", Kit.Art("wallpaper-roller"));
        tube.Position = new Vector3(0, -45, 0);
        var copy = Picture("Copy", Kit.Art("wallpaper"));
        // Above the paper but one order below the head and foot, which must cover the edges of
        // this copy.
        copy.Components.Add(new Canvas { Order = QZ_GameNerraBoard.UpperOrder + 1 });
        SceneObject head = End("wallpaper-head"), foot = End("wallpaper-foot");
        return new SceneObject
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE,
            Components =
            {
                new QZ_GameStateWallPaperSkeletal
                {
                    // All of these are also placed in the tree below; the view works on those same
                    // instances.
                    AnimationName = "roll", _skeletonAni = skeleton, spriteRenderer = paper, imageToShowInMask = copy, Head = head, Foot = foot,
                },
            },
            Children =
            {
                new SceneObject("Paper") { Size = QZ_GameNerraBoard.BLOCK_SIZE, Components = { paper } },
                copy, head, foot,
                new SceneObject("Roller") { Size = QZ_GameNerraBoard.BLOCK_SIZE, Components = { skeleton }, Children = { tube } },
            },
        };

        static SceneObject End(string sprite) => Kit.Decor(sprite).With(new Canvas { Order = QZ_GameNerraBoard.UpperOrder + 2 });
    }

    private static SceneObject JigsawBoard()
    {
        var render = new SpriteRenderer();
        var shadow = Picture("Shadow", Kit.Art("jigsaw-piece-yellow"));
        // The shadow is a piece of the same shape in ink at a quarter of its opacity, set 14 lower
        // than the picture.
        shadow.Image.Color = Kit.Ink.WithAlpha(0.25f);
        shadow.Position = new Vector3(0, -14, 0);
        var picture = Picture("Picture", Kit.Art("jigsaw-piece-yellow"));
        var piece = new SceneObject("Piece") { Size = QZ_GameNerraBoard.BLOCK_SIZE, Children = { shadow, picture } };
        var layer = new Canvas();
        // Sits on "Pieces", the parent, and scales "Piece" by 2 percent and back in two seconds,
        // so shadow and picture breathe together.
        var animator = new Animator { States = { new Clip("shine", 2, loop: true).Scale("Piece", (0, 1), (1, 1.02f), (2, 1)) } };
        // Shared by the view, which gets them by name, and by Corner, which gets them by index.
        // The two must agree: 0 is top left, 1 top right, 2 bottom left, 3 bottom right.
        SpriteRenderer[] corners = [new(), new(), new(), new()];
        var outer = Kit.Art("jigsaw-corner");
        return new SceneObject
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE,
            Components =
            {
                new QZ_GameStateJigsawBoard
                {
                    Layer = layer, Render = render, PieceImage = piece, ShadowGroup = shadow, Anim = animator,
                    PiecePicture = picture.Image, PieceColors = ByColour("jigsaw-piece-"),
                    PieceSprites = [.. Enumerable.Repeat(Kit.Art("jigsaw-board"), QZ_SpliceUtility.Pieces)],
                    CornerTL = corners[0], CornerTR = corners[1], CornerBL = corners[2], CornerBR = corners[3],
                    CornerSprites = [null, outer, null, outer, null, outer, null, outer],
                },
                layer,
            },
            Children =
            {
                new SceneObject("Frame") { Components = { render } },
                Corner("TopLeft", 0, 0), Corner("TopRight", 1, -90), Corner("BottomLeft", 2, 90), Corner("BottomRight", 3, 180),
                new SceneObject("Pieces") { Size = QZ_GameNerraBoard.BLOCK_SIZE, Components = { animator }, Children = { piece } },
            },
        };

        // One corner sprite serves all four places, because each object is turned instead: by 0,
        // -90, 90 and 180 degrees.
        SceneObject Corner(string name, int index, float turn) => new(name) { Rotation = new Vector3(0, 0, turn), Components = { corners[index] } };
    }

    private static SceneObject PaintDrop(string colour)
    {
        var trail = new SceneObject("Trail")
        {
            Components =
            {
                new Particles
                {
                    Sprites = { Kit.Art("disc") }, Rate = 20, Loop = true, StartSize = (8, 16), Speed = (10, 40),
                    StartLifetime = (0.2f, 0.4f), StartColor = Color.White.WithAlpha(0.6f),
                },
            },
        };
        // The trail is handed to the view and hung on the root further down, so it moves with the
        // drop.
        var root = Plain(new QZ_GameStatePaintDrop { EffectPart = trail });
        // The colour is fixed here, when the view is built, which is why there is a template for
        // each colour.
        root.Children[0].Image.Sprite = Kit.Art("paint-drop-" + colour);
        root.Children.Add(trail);
        root.Components.Add(InFlight());
        return root;
    }

    private static SceneObject SurpriseBoxDrop()
    {
        var (normal, item) = (Picture("Normal", Kit.Art("sparkle")), Picture("Item", Kit.Art("sparkle")));
        item.Image.Color = "#FFC36B";
        // Set after Picture, which would leave both sparkles as large as a cell.
        normal.Size = item.Size = new Vector2(64, 64);
        // One ball for each colour, in the order of Colours, all in the same place.
        var balls = Array.ConvertAll(Colours, colour => Picture(colour, Kit.Art("changing-ball-" + colour)));
        var whole = new SceneObject("Whole") { Size = QZ_GameNerraBoard.BLOCK_SIZE, Children = { normal, item, balls } };
        return new SceneObject
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE,
            Components =
            {
                new QZ_GameStateSurpriseBoxDrop { WholeGroup = whole, NormalEffect = normal, ItemEffect = item, JupiterEffect = balls }, InFlight(),
            },
            Children = { whole },
        };
    }

    /// <summary>Such a drop belongs to its tile from the start, and yet flies over all others.</summary>
    private static Canvas InFlight() => new() { Order = QZ_GameNerraBoard.UpperOrder + 1 };

    private static SceneObject FoodBag()
    {
        // The view plays its prefix and a number from 1 to 2, so these four names are all it can
        // ask for. "bom2" shakes the bag that is left after the first tear; "bom1" swells it to
        // 1.35 and fades it out.
        var skeleton = new Skeleton
        {
            Clips =
            {
                Still("idle1", "food-bag-1"),
                Still("idle2", "food-bag-2"),
                Shake("bom2", "food-bag-1", 6),
                new Clip("bom1", 0.4f).Picture("Body", (0, Kit.Art("food-bag-1"))).Scale("Body", (0, 1), (0.4f, 1.35f)).Fade("Body", (0, 1), (0.4f, 0)),
            },
        };
        // The sound of the last tear comes first, as the view indexes the sounds by the strength
        // that is left.
        return Figure(new QZ_GameStateFoodBag { Anim = skeleton, PopSounds = [EventType.FoodBagPop2, EventType.FoodBagPop1] },
            skeleton, Picture("Body", Kit.Art("food-bag-2")));
    }
}
