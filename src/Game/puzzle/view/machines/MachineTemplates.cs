/*
 * Builds the object trees of the puzzle's figures, each with its view, pictures, clips and
 * effects. Looking up a name in All or Parts gives a function, and each call of it builds a new
 * tree. Many builders make a view and its Skeleton, let Stages add the clips of the levels, and
 * pass through Figure, which calls Shape and hangs the skeleton in the tree; Enlarge then
 * stretches the picture. Shape has to run before ScalingNode or ImageForAni is used. Clip names
 * are plain strings that the views play, so a name must change in both places.
 */
using static FigureClips;
using static NodeTemplates;
using static PuzzleSprites;
using static WwiseAudioManager;

/// <summary>The templates of nodes that are figures, and of what covers several cells.</summary>
public static class MachineTemplates
{
    /// <summary>Over all nodes, and below what covers them.</summary>
    private const int AboveNodes = 40;

    /// <summary>
    /// Two cells wide and two high, for the pictures that cover a block of four.
    /// </summary>
    private static readonly Vector2 Large = 2 * QZ_GameNerraBoard.BLOCK_SIZE;

    /// <summary>By template name.</summary>
    public static IReadOnlyDictionary<string, Func<SceneObject>> All { get; } = new Dictionary<string, Func<SceneObject>>
    {
        ["PuzzleNodeNut"] = () => Stages(
            new QZ_GameNerraNodeNut { SkeletonAni = new(), PopEffectName = EachHit("FX_BrokeShell", 3), PopEvent = "Egg_Clear", HurtEvent = "Egg_Clear" },
            "nut-", 3),
        ["PuzzleNodeCoinNut"] = () => Shape(
            new QZ_GameNerraCoinNut { HPTextures = Levels("coin-nut-", 3), PopEffectName = EachHit("FX_BrokeShell", 3), HurtEvent = "Egg_Clear" },
            "coin-nut-3"),
        ["PuzzleNodeCashNut"] = () => Shape(
            new QZ_GameNerraCashNut { HPTextures = Levels("cash-nut-", 3), PopEffectName = EachHit("FX_BrokeShell", 3), HurtEvent = "Egg_Clear" },
            "cash-nut-3"),
        ["PuzzleNodeRock"] = Dog,
        ["PuzzleNodeSurpriseBox"] = SurpriseBox,
        ["PuzzleNodeJupiter"] = () => Stages(new QZ_GameNerraNodeJupiter { SkeletonAni = new(), HurtEvent = "DropBoxStartDrop" }, "planet-", 2),
        ["PuzzleNodeLight"] = Cracker,
        ["PuzzleNodeLauncher"] = Launcher,
        ["PuzzleNodeMusic"] = MusicBox,
        ["PuzzleNodeMusicDrum"] = Drum,
        ["PuzzleNodePaint"] = PaintPot,
        ["PuzzleNodeRobot"] = Robot,
        ["PuzzleNodeVine"] = Vine,
        ["PuzzleNodePCornBox"] = PopcornBox,
        ["PuzzleNodePCornBar"] = PopcornBar,
        ["PuzzleNodePCornPiece"] = () =>
        {
            // View and Figure get the same skeleton: the view plays clips on it, and Figure puts
            // it into the tree where it can move the picture.
            var view = new QZ_GameNerraNodePCornPiece { Anim = new() { Clips = { Rest("idle", "popcorn-piece-1") }, FirstClip = "idle" } };
            return Figure(view, view.Anim, "popcorn-piece-1");
        },
        ["PuzzleNodeSnowMan"] = Pizza,
        ["PuzzleNodeBoulder"] = Boulder,
        ["PuzzleNodeSubSnowMan"] = () => Shape(new QZ_GameNerraNode(), ""),
        ["PuzzleNodeSubPCorn"] = () => Shape(new QZ_GameNerraNode(), ""),
    };

    /// <summary>Pooled parts that views borrow.</summary>
    public static IReadOnlyDictionary<string, Func<SceneObject>> Parts { get; } = new Dictionary<string, Func<SceneObject>>
    {
        ["CrackerLine_H"] = () => Cord(0),
        ["CrackerLine_V"] = () => Cord(90),
        ["Flower"] = Flower,
        ["Leaf1"] = () => Leaf(1),
        ["Leaf2"] = () => Leaf(-1),
    };

    public static void Register(Templates templates)
    {
        // These two are registered by hand under full template names, since they are neither nodes
        // in All nor borrowed parts. The slice's name comes from the view that asks for it, so
        // both sides stay in step.
        templates.Register("Puzzle/RobotPan", RobotCase);
        templates.Register(QZ_GameNerraNodeSnowMan.PieceTemplate, () => new SceneObject
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE, Components = { new QZ_FlyToTarget(), new Image { Sprite = Kit.Art("pizza-slice"), TakesPointer = false } },
        });
    }

    // Figures

    /// <summary>The common shape, with its picture moved by clips.</summary>
    private static SceneObject Figure(QZ_GameNerraNode view, Skeleton figure, string sprite, params SceneObject[] extra)
    {
        // The shape comes first because the skeleton is hung on ScalingNode, which must exist by
        // then. Whatever is passed as extra goes into the same tree.
        var root = Shape(view, sprite, extra);
        figure.FadesWithGroup = true;
        view.IsSpineNode = true;
        view.ScalingNode!.Components.Add(figure);
        return root;
    }

    /// <summary>A figure with one picture, one motion at rest and one of a hit for each hit point.</summary>
    private static SceneObject Stages(QZ_GameNerraNodeHPSpine view, string sprite, int count, params SceneObject[] extra)
    {
        // Each list is read by hit points less one, so with a count of 3 a node with 3 points uses
        // the entry at index 2. The count must match the pictures: "nut-" with 3 starts with
        // "nut-3".
        view.IdleAniName = Names("idle", count);
        view.PopAniName = Names("hit", count);
        view.ClickAniName = Names("click", count);
        view.SkeletonAni.Clips.Add(LevelClips(sprite, count));
        return Figure(view, view.SkeletonAni, sprite + count, extra);
    }

    private static SceneObject Dog()
    {
        const string freed = "guard-dog-1";
        var view = new QZ_GameNerraNodeDogRock { SkeletonAni = new(), PopEffectName = EachHit("FX_BrokeStone", 3) };
        // This hop stands outside the three idle names that Stages sets, so no number of hit
        // points leads to it. QZ_GameNerraNodeDogRock plays it by its literal name when the dog is
        // freed, and waits 0.5 seconds, which is just this clip's length.
        view.SkeletonAni.Clips.Add(new Clip("idle4", 0.5f)
            .Picture("ImageForAni", (0, Kit.Art(freed)))
            .Y("ImageForAni", (0, 0), (0.08f, -6), (0.24f, 34), (0.4f, 0), (0.5f, 0))
            .ScaleY("ImageForAni", (0, 1), (0.08f, 0.84f), (0.24f, 1.1f), (0.42f, 0.92f), (0.5f, 1))
            .Turn("ImageForAni", (0, 0), (0.16f, -9), (0.32f, 9), (0.45f, 0)));
        return Stages(view, "guard-dog-", 3);
    }

    private static SceneObject SurpriseBox()
    {
        // Rays come out of the lid.
        var light = new Skeleton { FadesWithGroup = true };
        // The rays take their clip names from the same call that Stages uses for the box's hits,
        // so one name fits both skeletons. They are invisible at the start and the end of each
        // clip, and brightest at 0.12 seconds.
        foreach (var name in Names("hit", 2))
            light.Clips.Add(new Clip(name, 0.5f)
                .Scale("Light", (0, 0.2f), (0.15f, 1.2f), (0.5f, 1.5f))
                .Fade("Light", (0, 0), (0.12f, 0.9f), (0.5f, 0))
                .Turn("Light", (0, 0), (0.5f, 40)));
        // The light's skeleton sits on an object of its own beside the figure, so its clips find
        // "Light" there and leave the box's picture alone.
        return Stages(new QZ_GameNerraNodeSurpriseBox
        {
            SkeletonAni = new(), Effect = light, PopEffectName = EachHit("FX_BrokeWood", 2), PopEvent = "SurpriseBox", HurtEvent = "WoodenBox",
        }, "surprise-box-", 2, new SceneObject("Effect")
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE, Components = { light }, Children = { Part("Light", "rays", 150, new(0, 10), Kit.Pale) },
        });
    }

    private static SceneObject Launcher()
    {
        // The view and the tree hold the same object, so what the view does to its chocolate shows
        // on the launcher.
        var chocolate = Part("Chocolate", "launcher-chocolate", QZ_GameNerraBoard.BLOCK_SIZE.X, Vector2.Zero, Color.White);
        var view = new QZ_GameNerraNodeLauncher
        {
            SkeletonAni = new(), Chocolate = chocolate, idleEffect = ["FX_LauncherIdle", "FX_LauncherIdle", "FX_LauncherIdle"],
        };
        var root = Stages(view, "bubble-launcher-", 3);
        // Hung under the picture, the chocolate follows when a clip squeezes or stretches it. This
        // needs ImageForAni, so it comes after Stages.
        view.ImageForAni!.Object.Children.Add(chocolate);
        // An emptied launcher has a picture numbered 0, which the level clips from 1 to 3 do not
        // name, so its hit is added here.
        view.SkeletonAni.Clips.Add(Hit("hit0", "bubble-launcher-0"));
        // Replaces the list that Stages has just set, so it must stay below that call. Index 0 is
        // now the hit that leaves the launcher empty, and index 3 is the throw, whose picture
        // changes back to the full launcher at 0.35 seconds.
        view.PopAniName = ["hit0", "hit1", "hit2", "throw"];

        // It presses itself together and spits.
        view.SkeletonAni.Clips.Add(new Clip("throw", 0.6f)
            .Picture("ImageForAni", (0, Kit.Art("bubble-launcher-0")), (0.35f, Kit.Art("bubble-launcher-3")))
            .ScaleX("ImageForAni", (0, 1), (0.12f, 1.16f), (0.22f, 0.88f), (0.4f, 1.04f), (0.6f, 1))
            .ScaleY("ImageForAni", (0, 1), (0.12f, 0.78f), (0.22f, 1.16f), (0.4f, 0.97f), (0.6f, 1)));
        return root;
    }

    private static SceneObject Cracker()
    {
        // The number in a picture's name is the bulbs that are still dark.
        var figure = new Skeleton();
        // For lit = 2 this adds "idle2" and "change1_2", both with "cracker-3". Nothing leads into
        // the first level, so it gets no change clip. QZ_GameNerraNodeCracker puts these names
        // together from its own count of lit bulbs.
        for (var lit = 1; lit <= 4; lit++)
        {
            figure.Clips.Add(Rest("idle" + lit, $"cracker-{5 - lit}"));
            if (lit > 1)
                figure.Clips.Add(Hit($"change{lit - 1}_{lit}", $"cracker-{5 - lit}"));
        }
        // Played when the count of lit bulbs goes past four, with the picture that has no dark
        // bulb left.
        figure.Clips.Add(new Clip("over", 0.6f, loop: true)
            .Picture("ImageForAni", (0, Kit.Art("cracker-0")))
            .Turn("ImageForAni", (0, 0), (0.1f, -4), (0.2f, 4), (0.3f, -4), (0.4f, 4), (0.5f, -3), (0.6f, 0))
            .Scale("ImageForAni", (0, 1), (0.3f, 1.07f), (0.6f, 1)));
        // PopSounds is read by the points that are left after a hit, so it runs backwards: 3 left
        // plays CrackerPop1, 2 left CrackerPop2 and 1 left CrackerPop3.
        return Figure(new QZ_GameNerraNodeCracker
        {
            Anim = figure, PopEvent = "CrackerPop4", PopEffectName = EachHit("FX_BrokeGlass", 4),
            PopSounds = [EventType.CrackerPop4, EventType.CrackerPop3, EventType.CrackerPop2, EventType.CrackerPop1],
        }, figure, "cracker-4");
    }

    private static SceneObject MusicBox()
    {
        var figure = new Skeleton();
        figure.Clips.Add(LevelClips("music-box-", 3));
        // The burst takes index 0 of PopAniName below, which moves the two hit names up to indexes
        // 1 and 2. Idle names are not moved, so index 0 there is still the first rest.
        figure.Clips.Add(Burst("open", "music-box-1", 0.5f));
        var notes = new SceneObject("Notes")
        {
            Position = new(0, 30, 0),
            Components =
            {
                new Particles
                {
                    // Notes grow from nothing in the first quarter of their life and shrink to
                    // nothing in the last part, so none pops in or out at full size.
                    Order = AboveNodes, Sprites = { Kit.Art("music-note") }, Rate = 1.2f, Loop = true,
                    StartSize = (22, 30), Speed = (26, 44), Direction = (70, 110), Box = new(50, 10),
                    StartLifetime = (1.1f, 1.4f), SizeOverLife = new() { (0, 0), (0.25f, 1), (0.7f, 1), (1, 0) },
                },
            },
        };
        return Figure(new QZ_GameNerraNodeMusicBox
        {
            Anim = figure, IdleEffect = notes, IdleAniName = Names("idle", 3), PopAniName = ["open", .. Names("hit", 2)], LoopAniName = Names("idle", 3),
            SoundEffects = [EventType.MusicBox3, EventType.MusicBox2, EventType.MusicBox1],
        }, figure, "music-box-3", notes);
    }

    private static SceneObject Drum()
    {
        // The places are measured from the upper left corner of a drawing 112 wide and high, and
        // turned into offsets from its middle with y upwards: (27, 72) becomes (-29, -16) and (56,
        // 77) becomes (0, -21). They run from left to right, and the drum puts them out from the
        // right.
        var lamps = new[] { (27, 72), (56, 77), (85, 72) }
            .Select((place, i) => Part("Lamp" + i, "music-drum-lamp", 26, new(place.Item1 - 56, 56 - place.Item2), Color.White)).ToArray();
        // The triggers are the words that QZ_GameNerraMusicDrum sets. Shake names no trigger for
        // its way back to Idle, so it returns by itself, while no transition starts from
        // "disappear", which ends at scale 0.
        var animator = new Animator
        {
            States =
            {
                new Clip("Idle", 1, loop: true),
                new Clip("Shake", 0.45f).ScaleY("", (0, 1), (0.07f, 0.84f), (0.2f, 1.1f), (0.45f, 1))
                    .ScaleX("", (0, 1), (0.07f, 1.1f), (0.2f, 0.95f), (0.45f, 1)),
                new Clip("disappear", 0.5f).Turn("", (0, 0), (0.1f, -7), (0.2f, 7), (0.3f, -7), (0.4f, 7), (0.5f, 0))
                    .Scale("", (0, 1), (0.35f, 1.12f), (0.5f, 0)),
            },
            Transitions =
            {
                new Transition(null, "Shake") { When = "Shake" },
                new Transition(null, "disappear") { When = "disappear" },
                new Transition("Shake", "Idle"),
            },
        };
        var root = Shape(new QZ_GameNerraMusicDrum
        {
            StarDots = lamps, Anim = animator, PopEffectName = ["FX_BrokeWood"], HurtEvent = "MusicDrum", PopEvent = "MusicDrum",
        }, "music-drum-0", lamps);
        // The clips name no child but an empty path, so they move the object that carries the
        // animator, and the lamps have to lie below it to move along.
        root.Get<QZ_GameNerraNode>()!.ScalingNode!.Components.Add(animator);
        return root;
    }

    private static SceneObject PaintPot()
    {
        const string body = "ImageForAni";
        // The idle clips have no tracks and only hold the pot still. The view tells them apart by
        // name, as it does "bom1", a squeeze that ends at full size, and "bom2", which shrinks the
        // pot to nothing.
        var figure = new Skeleton
        {
            Skins = { ["default"] = new() { [body] = Kit.Art("paint-pot") } },
            Clips =
            {
                new Clip("idle1", 4, loop: true),
                new Clip("idle2", 4, loop: true),
                new Clip("bom1", 0.5f).ScaleX(body, (0, 1), (0.08f, 1.14f), (0.22f, 0.92f), (0.5f, 1))
                    .ScaleY(body, (0, 1), (0.08f, 0.8f), (0.22f, 1.14f), (0.5f, 1)),
                new Clip("bom2", 0.35f).Scale(body, (0, 1), (0.08f, 0.85f), (0.24f, 1.2f), (0.35f, 0)),
            },
        };
        // Walks the enum from Cyan to Purple, both included, so these values must stay in one run,
        // and each needs a picture with its lower-case name, such as "paint-pot-purple". The key
        // comes from the view's own ColorToSkin, so the view finds the skin again.
        for (var value = NodeValue.Cyan; value <= NodeValue.Purple; value++)
            figure.Skins[QZ_GameNerraNodePaint.ColorToSkin(value)] = new() { [body] = Kit.Art("paint-pot-" + value.ToString().ToLowerInvariant()) };
        return Figure(new QZ_GameNerraNodePaint { Anim = figure }, figure, "paint-pot");
    }

    // Groups

    private static SceneObject Robot()
    {
        // The number in a picture's name is the turns that are still to wind.
        const int most = 5;
        const float inwards = 5;
        var figure = new Skeleton { FadesWithGroup = true };
        // Six levels for five turns: level 1 shows "robot-5" and level 6 "robot-0", the one that
        // breathes because it is fully wound. "idle5_6" is the hit that leads there.
        for (var level = 1; level <= most + 1; level++)
        {
            var sprite = $"robot-{most + 1 - level}";
            figure.Clips.Add(level > most ? Breathe("idle" + level, sprite) : Rest("idle" + level, sprite));
            if (level > 1)
                figure.Clips.Add(Hit($"idle{level - 1}_{level}", sprite));
        }
        // IsSpineNode is set here because this builder does not go through Figure. Each offset is
        // 5 along both axes, and points to the middle of a block of four when the robots are taken
        // as lower left, lower right, upper left and upper right.
        var view = new QZ_GameNerraNodeRobot
        {
            Anim = figure, IsSpineNode = true,
            positionList = [new(inwards, inwards, 0), new(-inwards, inwards, 0), new(inwards, -inwards, 0), new(-inwards, -inwards, 0)],
        };
        var holder = new SceneObject("Figure") { Components = { figure } };
        var root = Shape(view, "robot-4", holder);
        // The skeleton sits on the holder, so the picture that its clips move by name has to lie
        // below it. That is only possible once Shape has made the picture.
        holder.Children.Add(view.ImageForAni!.Object);
        return root;
    }

    private static SceneObject RobotCase()
    {
        var robot = Part("Robot", "robot-0", 150, Vector2.Zero, Color.White);
        // Hidden at first, so the case is seen without its robot. The "rise" clip swells it from
        // half size past full size and back once it is shown.
        robot.Active = false;
        robot.Components.Add(new Canvas());
        robot.Components.Add(new ClipPlayer { Clips = { new Clip("rise", 0.3f).Scale("", (0, 0.5f), (0.16f, 1.25f), (0.3f, 1)) } });
        return new SceneObject { Size = Large, Children = { Part("Case", "robot-case", Large.X, Vector2.Zero, Color.White), robot } };
    }

    private static SceneObject Vine()
    {
        var size = QZ_GameNerraBoard.BLOCK_SIZE;
        // Pots 0 and 2 are white and pots 1 and 3 slightly blue, so that neighbours can be told
        // apart.
        SceneObject[] pots = [.. Enumerable.Range(0, 4).Select(i => Part("Pot" + i, "vine-pot", size.X, Vector2.Zero, i % 2 == 0 ? Color.White : "#DDE6F2"))];

        // The bud and the leaf of the drawing grow out of the same place; the mirrored ones lean the other way.
        SceneObject[] anchors = [.. Enumerable.Range(0, 4).Select(i => new SceneObject("Anchor" + i) { Scale = new(i % 2 == 0 ? 1 : -1, 1, 1) })];
        // The node has no picture of its own. Pots and anchors share their indexes, so entry i of
        // one list belongs with entry i of the other.
        return Shape(new QZ_GameNerraNodeVine { BGList = pots, FlowerAnchor = anchors }, "", [.. pots, .. anchors]);
    }

    private static SceneObject Flower()
    {
        const string bud = "vine-flower-1", open = "vine-flower-0";
        return new SceneObject
        {
            Components =
            {
                new Skeleton
                {
                    // The levels count up while the picture numbers count down: level 1 is the
                    // closed bud "vine-flower-1", level 2 the open "vine-flower-0", and "idle1_2"
                    // opens it.
                    FadesWithGroup = true, Clips = { Rest("idle1", bud), Breathe("idle2", open), Hit("idle1_2", open) },
                },
            },
            Children = { Part("ImageForAni", bud, QZ_GameNerraBoard.BLOCK_SIZE.X, Vector2.Zero, Color.White) },
        };
    }

    /// <summary>Hangs over the tiles around.</summary>
    private static SceneObject Leaf(float side) => new()
    {
        Children =
        {
            new SceneObject("Side")
            {
                // The mirroring is done on an inner object, so a view that borrows the leaf can
                // scale the root without undoing it. A side of -1 flips the leaf to the left-right
                // opposite.
                Scale = new(side, 1, 1), Children = { Part("Leaf", "vine-leaf", QZ_GameNerraBoard.BLOCK_SIZE.X, Vector2.Zero, Color.White) },
            },
        },
    };

    private static SceneObject Cord(float angle) => new()
    {
        Components = { new Canvas { Order = AboveNodes } },
        Children =
        {
            new SceneObject("Cord")
            {
                // The angle is set on the inner object and leaves the root's own turn free for the
                // borrower. The canvas on the root lifts the cord over the nodes that it joins.
                Size = new(56, 56), Angle = angle, Components = { new Image { Sprite = Kit.Art("cracker-cord"), TakesPointer = false } },
            },
        },
    };

    // Several cells

    private static SceneObject PopcornBox()
    {
        var figure = new Skeleton();
        figure.Clips.Add(LevelClips("popcorn-box-", 4));
        // As with the music box, the burst is index 0 of the pop names, and the three hits follow
        // at indexes 1 to 3.
        figure.Clips.Add(Burst("pop", "popcorn-box-1", 0.4f));
        // The two puffs differ only in name and rate. Each is handed to the view and also put into
        // the tree, so the view can switch on the very object that is shown.
        var (few, last) = (Puffs("Few", 0.7f), Puffs("Last", 1.6f));
        return Enlarge(Figure(new QZ_GameNerraNodePCornBox
        {
            Anim = figure, IdleEffect1 = few, IdleEffect2 = last, IdleAniName = Names("idle", 4), PopAniName = ["pop", .. Names("hit", 3)],
        }, figure, "popcorn-box-4", few, last), Large);

        static SceneObject Puffs(string name, float rate) => new(name)
        {
            Position = new(0, 10, 0), Active = false,
            Components =
            {
                new Particles
                {
                    // A piece thrown straight up at 250 climbs for 250 / 520 = 0.48 seconds, to
                    // about 60, and then falls. The shortest life is 0.7 seconds, so each piece is
                    // on its way down when it shrinks.
                    Order = AboveNodes, Sprites = { Kit.Art("popcorn-piece-1") }, Rate = rate, Loop = true,
                    StartSize = (26, 36), Speed = (190, 250), Direction = (72, 108), Box = new(90, 10),
                    Spin = (-180, 180), Gravity = new(0, -520), StartLifetime = (0.7f, 0.9f), SizeOverLife = new() { (0, 0.3f), (0.15f, 1), (0.8f, 1), (1, 0) },
                },
            },
        };
    }

    private static SceneObject PopcornBar()
    {
        // Both directions are built at once, each with a skeleton and picture of its own. The same
        // clip names can serve both, because each skeleton holds only its own clips.
        var (upright, lying) = (Bar("popcorn-bar-tall-", new(112, 224)), Bar("popcorn-bar-", new(224, 112)));
        var view = new QZ_GameNerraNodePCornBar
        {
            VertAnim = upright.Get<Skeleton>()!, HoriAnim = lying.Get<Skeleton>()!,
            VertIdleAniName = Names("idle", 2), HoriIdleAniName = Names("idle", 2), VertPopAniName = ["pop", "hit1"], HoriPopAniName = ["pop", "hit1"],
        };
        return Shape(view, "", upright, lying);

        static SceneObject Bar(string sprite, Vector2 size)
        {
            var figure = new Skeleton { FadesWithGroup = true };
            figure.Clips.Add(LevelClips(sprite, 2));
            // The burst shows the picture of the last level, "popcorn-bar-1" for the lying bar,
            // while the bar starts with number 2.
            figure.Clips.Add(Burst("pop", sprite + 1));
            return new SceneObject(sprite)
            {
                Components = { figure },
                Children =
                {
                    new SceneObject("ImageForAni") { Size = size, Components = { new Image { Sprite = Kit.Art(sprite + 2), TakesPointer = false } } },
                },
            };
        }
    }

    private static SceneObject Pizza()
    {
        // The drawing is the upper left quarter, and turns about the middle of the plate.
        const float angle = -90;
        var middle = new Vector2(0, 4);
        var pieces = Enumerable.Range(0, 4).Select(i =>
        {
            // Each step turns the place a quarter clockwise and then adds the middle: piece 0 lies
            // at (-56, 56), piece 1 at (52, 60), piece 2 at (56, -48) and piece 3 at (-52, -52).
            // The slice itself is turned by the same angle, so its tip keeps pointing to the
            // middle.
            var place = Vector2.Transform(new Vector2(-56, 52), Matrix3x2.CreateRotation(i * angle * MathF.PI / 180)) + middle;
            var piece = Part("Piece" + i, "pizza-slice", 112, place, Color.White);
            piece.Angle = i * angle;
            return piece;
        }).ToArray();
        // Both players wait until the view starts them; otherwise the plate would shrink away as
        // soon as it is shown.
        var plate = new ClipPlayer
        {
            PlaysOnShow = false,
            Clips = { new Clip("leave", 0.4f).Scale("", (0, 1), (0.12f, 1.08f), (0.4f, 0)).Turn("", (0, 0), (0.4f, 30)) },
        };
        var shake = new ClipPlayer
        {
            PlaysOnShow = false, Clips = { new Clip("shake", 0.4f).Turn("", (0, 0), (0.08f, -4), (0.2f, 3), (0.3f, -1), (0.4f, 0)) },
        };
        var root = Shape(new QZ_GameNerraNodeSnowMan
        {
            Pizzas = [.. pieces.Select(piece => piece.Image)], PlateAni = plate, ClickAni = shake, PizzaFlyInterval = 0.15f,
            collectFinalScale = new(1.3f, 1.3f, 1), scaleTime = 0.15f, HurtEvent = "CollectPizza", PopEvent = "CollectPizza",
        }, "pizza-plate", pieces);
        var view = root.Get<QZ_GameNerraNode>()!;
        // Each player's clip has an empty path and moves the object that carries it. Both objects
        // are read from the view, so this has to follow Shape.
        view._presentationObj.Components.Add(plate);
        view.ScalingNode!.Components.Add(shake);
        return Enlarge(root, Large);
    }

    /// <summary>It stands on its lower left cell.</summary>
    private static SceneObject Boulder()
    {
        var root = Shape(new QZ_GameNerraHPNode
        {
            HPTextures = Levels("boulder-", 2), PopEffectName = ["FX_BrokeBoulder", "FX_ChippedBoulder"], HurtEvent = "Stone_Clear", PopEvent = "Stone_Clear",
        }, "boulder-2");
        // The picture is two cells wide, so a quarter of it is half a cell. That puts the pivot on
        // the middle of the lower left cell, and the boulder reaches over the cells to the right
        // and above.
        root.Get<QZ_GameNerraNode>()!.ImageForAni!.Object.Pivot = new(0.25f);
        return Enlarge(root, Large);
    }

    /// <summary>Gives the picture the size of several cells.</summary>
    private static SceneObject Enlarge(SceneObject root, Vector2 size)
    {
        // Only the picture grows; the root and the other children keep their sizes. It reads the
        // view's picture, so it takes a root that Shape has already filled.
        root.Get<QZ_GameNerraNode>()!.ImageForAni!.Object.Size = size;
        return root;
    }

    /// <summary>
    /// The picture is square, with size as both its width and its height, and place is its offset
    /// in the parent.
    /// </summary>
    private static SceneObject Part(string name, string sprite, float size, Vector2 place, Color color) =>
        EffectParts.Picture(name, sprite, new(size), color).At(place.X, place.Y);
}
