/// <summary>
/// The view of a board: named layers, rows in which the nodes stand, a view for each cell, and the markers of generators,
/// exits and teleports.
/// </summary>
public sealed class QZ_GameNerraBoard : Component
{
    public static readonly Vector2 BLOCK_SIZE = new(112, 112);

    /// <summary>The sorting order of what lies over the nodes, and of covers, which lie below them in the tree.</summary>
    public const int UpperOrder = 60, CoverOrder = 50;

    private const int ROW_SIZE = 11;
    private const string TemplatePath = "Puzzle/BoardRoot";

    /// <summary>From the bottom up.</summary>
    private static readonly string[] sGridLayerName =
        ["PanLayer", "BlockLayer", "BlockStatusLayer", "BlockUpperLayer", "NodeBelowLayer", "NodeLayer", "NodeUpperLayer", "TUTORIAL_LAYER"];

    private readonly SceneObject[] _nodeRowDic = new SceneObject[ROW_SIZE];
    private readonly SceneObject[] _nodeStateRowDic = new SceneObject[ROW_SIZE];
    private readonly Dictionary<string, SceneObject> _gridRootDic = [];

    /// <summary>Holds all layers.</summary>
    public required SceneObject GridRoot;

    public SceneObject BlockGrids => _gridRootDic["BlockLayer"];

    public static void Register(Templates templates) => templates.Register(TemplatePath, () =>
    {
        var grid = new SceneObject("GridRoot");
        return new SceneObject { Components = { new QZ_GameNerraBoard { GridRoot = grid } }, Children = { grid } };
    });

    public static QZ_GameNerraBoard CreateBoardView(QZ_GameNerraScene scene) =>
        Host.Current.Templates.Instantiate(TemplatePath, scene.BoardGroupRoot).Get<QZ_GameNerraBoard>()!;

    public void Init(QZ_GameLevelData data)
    {
        foreach (var name in sGridLayerName)
        {
            var layer = new SceneObject(name);
            layer.SetParent(GridRoot, keepWorld: false);
            TransformUtility.FullInGridCell(layer);
            if (GetSortLayer(name) is > 0 and var order)
                layer.Add(new Canvas { Order = order });
            _gridRootDic[name] = layer;
        }

        // A higher row draws over the ones below it, and what lies on its nodes over these.
        for (var i = 0; i < ROW_SIZE; i++)
        {
            _nodeRowDic[i] = AddRow("Row" + i);
            _nodeStateRowDic[i] = AddRow("StateRow" + i);
        }
        Object.Position = Vector3.Zero;

        SceneObject AddRow(string name)
        {
            var row = new SceneObject(name);
            row.SetParent(_gridRootDic["NodeLayer"], keepWorld: false);
            return row;
        }
    }

    public void InitBlocks(IReadOnlyList<QZ_NerraBlockInstance> cells, int width, int height)
    {
        for (var y = 0; y < height; y++)
            for (var x = width - 1; x >= 0; x--)
            {
                var view = Host.Current.Templates.Instantiate(QZ_GameNerraBlock.TemplatePath, BlockGrids);
                view.Position = new Vector3((new Vector2(x, y) - new Vector2(width - 1, height - 1) / 2) * BLOCK_SIZE, 0);
                cells[y * width + x].BindBlockView(view.Get<QZ_GameNerraBlock>()!);
            }
    }

    public void InitDropCollect(IReadOnlyList<QZ_NerraBlockInstance> cells)
    {
        foreach (var block in cells)
            if (block.CanDropCollect)
                Mark<QZ_GameBlockDropCollect>(block, QZ_GameBlockDropCollect.TemplatePath).Init(block);
    }

    public void InitTeleport(IReadOnlyList<QZ_NerraBlockInstance> cells)
    {
        foreach (var block in cells)
        {
            if (block.TeleportInID != -1)
                AddMark(block, true, block.GetTeleportInDir());
            if (block.TeleportOutID != -1)
                AddMark(block, false, block.GetTeleportOutDir());
        }

        static void AddMark(QZ_NerraBlockInstance block, bool isIn, QZ_NerraScene.PuzzleDir dir)
        {
            block.TeleportBlock = Mark<QZ_GameNerraTelepotBlock>(block, QZ_GameNerraTelepotBlock.TemplatePath);
            block.TeleportBlock.Setup(isIn, dir);
        }
    }

    /// <summary>Marks the generators that show what they will bring.</summary>
    public void InitGenerator(IReadOnlyList<QZ_NerraBlockInstance> cells)
    {
        foreach (var block in cells)
        {
            if (!block.Generating)
                continue;
            block.SceneBlock.Chute = MakeChute(block);
            if (block.NodeGenerator.GetHighlightTypes() is not { Count: > 0 })
                continue;
            var marker = Mark<QZ_GameBlockGenerator>(block, "Puzzle/Generator");
            marker.Init(block);

            // Over the nodes, once the board stands in its place.
            LogicTimer.Instance.StartTimer(0, () =>
            {
                if (marker.IsAlive())
                    marker.Object.SetParent(GetGridLayer("NodeUpperLayer"));
            });
        }
    }

    public void InitPans(IReadOnlyList<QZ_NerraBlockInstance> cells, int width, int height)
    {
        for (var y = 0; y < height; y++)
            for (var x = width - 1; x >= 0; x--)
            {
                var block = cells[y * width + x];
                if (QZ_GameMain.Instance?.LoadObject(QZ_GameNerraPanBlock.TemplateName) is not { } pan)
                    continue;
                pan.SetParent(GetGridLayer("PanLayer"));
                pan.Scale = Vector3.One;
                pan.WorldPosition = block.SceneBlock.Object.WorldPosition;
                block.SceneBlock.PanBlock = pan.Get<QZ_GameNerraPanBlock>();
                block.SceneBlock.PanBlock!.Setup(block);
            }
    }

    public SceneObject? GetGridLayer(string name) => _gridRootDic.GetValueOrDefault(name);

    /// <summary>The sorting order of a layer that has one of its own, 0 for the others.</summary>
    public int GetSortLayer(string name) => name switch { "NodeUpperLayer" => UpperOrder, "NodeLayer" => 1, _ => 0 };

    public SceneObject GetNodeLayerRow(int row) => _nodeRowDic[row];

    public SceneObject GetNodeLayerStateRow(int row) => _nodeStateRowDic[row];

    /// <summary>Puts the board so many cells off the middle of the scene.</summary>
    public void SetPosition(Vector2 position) => Object.Position = new Vector3(position * BLOCK_SIZE, 0);

    /// <summary>Where a place on the board, counted in cells from its middle, lies in the scene.</summary>
    public Vector2 GetPosition(Vector2 cells) => new Vector2(Object.Position.X, Object.Position.Y) + cells * BLOCK_SIZE;

    /// <summary>Sorts a node into the row of its cell.</summary>
    public void SetNodeToNodeLayer(QZ_GameNerraNode node, bool fromTop)
    {
        if (node.StayingBlock is not { } block)
            return;
        node.Object.SetParent(block.Chute ?? _nodeRowDic[block.BlockInstance.Coord.y]);
        node.SetPositionZ();
    }

    public void ResetNodeLayer(IReadOnlyList<QZ_NerraBlockInstance> cells)
    {
        foreach (var block in cells)
            if (block.StayingNode is { SceneNode: { } view } node && node.IsNormalNode())
                view.SetRow();
    }

    /// <summary>
    /// Shows the way of all tiles to their new cells, on which the model has put them already: into a vortex, and out again.
    /// </summary>
    public void PlayReshuffle(IReadOnlyList<QZ_NerraBlockInstance> cells, TamselFramework.Callback finish)
    {
        var config = QZ_SwitchConfiguration.Instance;
        var showTime = config.ReShuffleInTime + config.ReShuffleWaitTime + config.ReShuffleOutTime;
        var audio = WwiseAudioManager.Instance;
        audio.PostEvent(WwiseAudioManager.EventType.ReshuffleAppear);
        MarloFramework.EngineTimer.StartTimer(config.ReShufflePanelTime, () =>
        {
            if (QZ_GameNerraEffect.PlayEffect("FX_Vortex", Vector3.Zero, showTime, 1) is { } vortex)
                vortex.Position = Vector3.Zero;
            audio.PostEvent(WwiseAudioManager.EventType.Reshuffle);
        });

        var sequence = Host.Current.Tweens.Sequence().AppendPause(config.ReShufflePanelTime);
        foreach (var block in cells)
        {
            if (block.StayingNode is not { SceneNode: { } view } node || !node.IsNormalNode()
                || !node.CanAllPopableSwitch() || !block.CanAllStatuesSwitch())
                continue;
            var start = view.Object.WorldPosition;
            var middle = new Vector3(0, 0, start.Z);
            var outAt = config.ReShufflePanelTime + config.ReShuffleInTime + config.ReShuffleWaitTime;
            AddReshuffleTweenAtTime(config.ReShufflePanelTime, config.ReShuffleInTime, sequence, view, start, middle, config);
            AddReshuffleTweenAtTime(outAt, config.ReShuffleOutTime, sequence, view, middle, block.SceneBlock.Object.WorldPosition, config);
            view.MoveToHighestLayer();
        }

        // Play waits for it, so it comes however the sequence ends.
        sequence.OnEnd(() =>
        {
            finish();
            ResetNodeLayer(cells);
        });
    }

    public void Reset() => Object.DestroyNow();

    /// <summary>Cuts off what falls out of a generator until it has passed the frame, on whichever side it comes out.</summary>
    private SceneObject MakeChute(QZ_NerraBlockInstance generator)
    {
        const float reach = 4000;
        var straight = generator.DropOutPriority.FindAll(static way => way.Dir <= QZ_NerraScene.PuzzleDir.Right);
        var exit = straight.Find(static way => way.Priority == DropPriorityType.High) ?? straight.FirstOrDefault();
        var toBorder = QZ_NerraDirUtility.ToVector2(exit?.Dir ?? QZ_NerraScene.PuzzleDir.Down) / 2;
        var chute = new SceneObject("Chute")
        {
            Size = new(reach),
            Pivot = new Vector2(0.5f) - toBorder,
            Position = generator.SceneBlock.Object.Position + new Vector3(toBorder * BLOCK_SIZE, 0),
            Components = { new ClipArea() },
        };
        chute.SetParent(_gridRootDic["NodeLayer"], keepWorld: false);
        return chute;
    }

    private static void AddReshuffleTweenAtTime(
        float at, float duration, Sequence sequence, QZ_GameNerraNode view, Vector3 start, Vector3 end, QZ_SwitchConfiguration config)
    {
        const int points = 100;
        var control = (start.Y < end.Y ? end : start) + new Vector3(0, config.ReShuffleControlDis, 0);
        var turn = start.X < end.X ? -config.ReShuffleRotate : config.ReShuffleRotate;
        sequence.Insert(at, view.Object.PathTo(CurveUtility.GetBezierPoints([start, control, end], points), duration).Ease(config.ReShuffleMoveCurve));
        sequence.Insert(at, view.Object.RotateBy(new Vector3(0, 0, turn), duration).Ease(config.ReShuffleRotateCurve));
        if (view.ImageForAni is { } image)
            sequence.Insert(at, image.ColorBy(new Vector4(0, 0, 0, config.ReShuffleFadeAlpha - image.Alpha), duration).Ease(config.ReShuffleRotateCurve));
    }

    private static T Mark<T>(QZ_NerraBlockInstance block, string path) where T : Component =>
        Host.Current.Templates.Instantiate(path, block.SceneBlock.Object).Get<T>()!;
}
