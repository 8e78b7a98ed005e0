/*
 * Builds a board from its level data in two stages. Init stores the data, then makes the areas,
 * the view, the cells, their links and drop order, the elements, the targets and the nodes, and
 * each step leans on lists that earlier ones filled. A timer then calls PostInit, which makes the
 * pans and the views of elements and readies the areas' generators, unless the view is gone by
 * then. Random choices here go through DrumoRandom, so moving a step that draws, or adding a draw,
 * changes what later draws give.
 */
using MarloFramework;
using Quarvel.LevelData;
using static QZ_NerraScene;

/// <summary>How a board is built from its level data.</summary>
public sealed partial class QZ_NerraBoard
{
    private const float PostInitDelay = 0.05f;

    /// <summary>
    /// The build steps read the level data from here instead of taking it as a parameter, so Init
    /// sets it before it calls the first of them.
    /// </summary>
    private QZ_GameLevelData _data = new();

    /// <summary>Builds the model and its views. Pans and the views of elements follow a moment later.</summary>
    /// <param name="usePreset">For the first board of a level.</param>
    public void Init(QZ_NerraSceneInstance scene, QZ_GameLevelData boardData, bool useCommon, int boostLimit, bool usePreset)
    {
        _data = boardData;
        // Gives the drop set its fallback before DropProp hands that same set to the rest of the
        // board.
        InitDefaultProp(boardData.DropSet, boardData.InitSet);
        Width = boardData.Width;
        Height = boardData.Height;
        InitProp = boardData.InitSet;
        DropProp = boardData.DropSet;
        Limits = boardData.DropLimit;
        Offset = boardData.Offset;
        QZ_PanStateManager.Init(this);

        CreateSubLevel();
        // The view has to exist before InitBlocks, InitBlockDropPriority and InitTeleport's links
        // are shown, since those steps pass the cells on to BoardView.
        CreateView(scene);
        InitBlocks();
        InitTeleport();
        InitBlockDropPriority();
        InitBlockStatus();
        InitTarget();
        InitNodeView(useCommon, boostLimit, usePreset);
        // Looks at the StayingNode of each cell, so it can only follow InitNodeView, which fills
        // the cells.
        InitNodeStatus();
        InitPlaneDifficult();

        // Weights of 0 or below don't count: weights of 1, 0, 2 and 1 give 3 colours.
        DefaultColorCount = InitProp.List.Count(entry => entry.ForceWeight > float.Epsilon);
        LogicTimer.Instance.StartTimer(PostInitDelay, PostInit);
    }

    /// <summary>The codes of the items that a level lays out at its start.</summary>
    public static string ItemTypesToBAString(IEnumerable<NodeType> nodeTypes) => string.Join(';', nodeTypes.Select(type => type switch
    {
        NodeType.Cross => "4",
        NodeType.HV1 => "3",
        NodeType.Area3 => "2",
        NodeType.All => "1",
        NodeType.None => "0",
        _ => "",
    }));

    /// <summary>Generators without a set of their own drop what the start fill is drawn from.</summary>
    private static void InitDefaultProp(DropSet dropSet, InitSet initSet) => dropSet.DefaultDropSet = new DropSetConfig
    {
        Id = -1,
        DropType = DropSetBaseType.Probability,
        DropList = initSet.List.ConvertAll(entry => new DropSetTypeData { Type = DropSetSubType.Node, ProbilityData = entry }),
    };

    /// <summary>
    /// Keeps the areas in the order of the data, which is the order in which they are played. There
    /// must be at least one, because _currentSubLevel already reads entry 0 while the cells are
    /// being made.
    /// </summary>
    private void CreateSubLevel()
    {
        foreach (var data in _data.SubLevelDatas)
        {
            var subLevel = new QZ_NerraBoardSubLevel();
            subLevel.Init(_data, data);
            _subLevelList.Add(subLevel);
        }
    }

    private void CreateView(QZ_NerraSceneInstance scene)
    {
        BoardView = QZ_GameNerraBoard.CreateBoardView(scene.SceneView);
        BoardView.Init(_data);
    }

    private void InitBlocks()
    {
        // Cells come row by row: with a Width of 9, cell 20 lies at (2, 2). _LockStatus grows in
        // step with _blocks, so one index serves both lists.
        for (var i = 0; i < _data.PuzzleBlocks.Count; i++)
        {
            _LockStatus.Add(0);
            _blocks.Add(new QZ_NerraBlockInstance(IndexToCoord(i), _data.PuzzleBlocks[i], this));
        }

        // The three draws below only reset what the cells' node generators hold, so they have to
        // be done before InitNodeView makes nodes. Cherries and surprise boxes are grouped by
        // PreSetGroupID, music boxes by NodeGroupID. A group named in the data without any fitting
        // cell is passed over.
        var cherries = Groups(block => block.Data.PreSetGroupID, HasJelly);
        foreach (var (group, count) in Pairs(_data.RandomCherryCount))
            if (cherries.TryGetValue(group, out var cells))
                GenerateRandomNode(cells, count, NodeType.Cherry, NodeValue.None, 0);
        var musicBoxes = Groups(block => block.Data.NodeGroupID, block => StartsWith(block, NodeType.MusicBoxEmpty));
        foreach (var (group, count) in Pairs(_data.RandomMusicCount))
            if (musicBoxes.TryGetValue(group, out var cells))
                GenerateRandomNode(cells, count, NodeType.MusicBox, NodeValue.None, -1);
        var surpriseBoxes = Groups(block => block.Data.PreSetGroupID, block => StartsWith(block, NodeType.SurpriseBox));
        foreach (var config in _data.RandomSurpriseBoxCount)
            if (surpriseBoxes.TryGetValue(config.ConfigId, out var cells))
                ResetDropSetIds(cells, config.DropSetIds);

        // The areas get their cells before the first one is activated. _currentSubLevelIndex is
        // still 0 here, so that is the area the level starts with.
        BoardView.InitBlocks(_blocks, Width, Height);
        foreach (var subLevel in _subLevelList)
            subLevel.InitBlocks(this);
        _currentSubLevel.Activate();

        // The data packs a group and its count into a vector: (3, 2) asks for two cells of group
        // 3. Fractions are cut off.
        static IEnumerable<(int Group, int Count)> Pairs(List<Vector2> list) => list.Select(pair => ((int)pair.X, (int)pair.Y));
        static bool HasJelly(QZ_NerraBlockInstance block) => block.blockStatusList.Exists(config => config.Type == PopableElementType.Jelly);
        static bool StartsWith(QZ_NerraBlockInstance block, NodeType type) => block.Data.InitProp.Type == type;
    }

    /// <summary>The cells of each group, in their order. Only ids above 0 make groups.</summary>
    private Dictionary<int, List<QZ_NerraBlockInstance>> Groups(Func<QZ_NerraBlockInstance, int> idOf, Func<QZ_NerraBlockInstance, bool> belongs) =>
        _blocks.Where(block => idOf(block) > 0 && belongs(block)).GroupBy(idOf).ToDictionary(group => group.Key, group => group.ToList());

    /// <summary>Lets so many cells of a group, drawn by the seeded generator, start with another node.</summary>
    private static void GenerateRandomNode(List<QZ_NerraBlockInstance> list, int count, NodeType type, NodeValue value, int hp)
    {
        // A drawn cell leaves the list, so none is picked twice, and the caller's list shrinks
        // with it. A count of 5 on 3 cells changes those 3 and stops; a count of 0 or less draws
        // nothing.
        for (; count > 0 && list.Count > 0; count--)
        {
            var index = DrumoRandom.Range(0, list.Count);
            list[index].NodeGenerator.ResetInitProp(type, value, hp);
            list.RemoveAt(index);
        }
    }

    /// <summary>Deals the sets out among the cells, one each.</summary>
    private static void ResetDropSetIds(List<QZ_NerraBlockInstance> blocks, List<int> dropSetIds)
    {
        // Works on a copy, because the ids are removed as they are dealt and the level data must
        // keep its own.
        var left = new List<int>(dropSetIds);
        for (var i = 0; left.Count > 0; i++)
        {
            // Draws once for each id, even after the cells have run out, so the number of draws
            // depends on the ids alone. With 3 ids and 2 cells the third is drawn and dropped;
            // with 2 ids and 3 cells the last cell keeps what it had.
            var index = DrumoRandom.Range(0, left.Count);
            if (i < blocks.Count)
                blocks[i].NodeGenerator.ResetDropSetId(left[index]);
            left.RemoveAt(index);
        }
    }

    private void InitTeleport()
    {
        // An id of -1 means no teleport. Entry ids must be unique, or ToDictionary throws, and
        // each exit needs an entry with its id, or the lookup below throws.
        var entries = _blocks.Where(block => block.TeleportInID != -1).ToDictionary(block => block.TeleportInID);
        foreach (var exit in _blocks)
            if (exit.TeleportOutID != -1)
            {
                // The link is made on both sides: the exit knows where nodes come from, the entry
                // where they go to.
                var entry = entries[exit.TeleportOutID];
                exit.AddLogicNeighbour(entry, PuzzleDir.TeleportFrom);
                entry.AddLogicNeighbour(exit, PuzzleDir.TeleportTo);
            }
    }

    private void InitBlockDropPriority()
    {
        // Two passes, so that every cell has its priorities before the first one is sorted. The
        // teleport links are already in place at this point.
        foreach (var block in _blocks)
            block.InitDropOutPriority();
        foreach (var block in _blocks)
            block.SortPriority();
        BoardView.InitDropCollect(_blocks);
        BoardView.InitTeleport(_blocks);
        BoardView.InitGenerator(_blocks);
        WindArrows.Mark(_blocks);
    }

    private void InitBlockStatus()
    {
        JigsawManager.ClearAll();
        foreach (var block in _blocks)
            foreach (var config in block.blockStatusList)
            {
                // The cell is the owner here. InitNodeStatus goes through the same configs again
                // with the node as owner.
                var state = PopableStatusFactory.CreatePopable(config, block);
                // Only an element that the cell accepted reaches the jigsaw manager, so the
                // manager holds none that the cell lacks. Its ids are sorted once, after all cells
                // have added theirs.
                if (block.PuzzleStatuses.Add(state))
                    JigsawManager.AddState(state, block);
            }
        JigsawManager.SortIds();
        QZ_PopsicleGenerator.GenerateExtraSubPopsicle(this, _data.RandomPopsicleSizeList);
    }

    private void InitTarget()
    {
        // The board's handler starts without targets of its own and gets one sub handler for each
        // area, in play order, which is what lets ActiveSubHandler use the area's index.
        // PopulateTargetMax reads the current area's targets and therefore comes last.
        TargetHandler.Init([], this);
        foreach (var subLevel in _subLevelList)
        {
            subLevel.InitTarget();
            TargetHandler.AddSubTargetHandler(subLevel.TargetHandler);
        }
        PopulateTargetMax();
    }

    private void InitNodeView(bool useCommon, int boostLimit, bool usePreset)
    {
        var items = QZ_DifficultyControler.GetLevelControlItemTypes(_data.ItemControl, useCommon, boostLimit);
        if (usePreset)
        {
            // The codes are noted on the level itself, so only the first board writes them. A list
            // with nothing but NodeType.None becomes "0", and only then are the common items
            // looked up; in other cases CommonPreset is "0". The nodes are made from the same
            // items either way.
            var level = QZ_NerraGameMain.Instance.Level;
            level.LevelPreset = ItemTypesToBAString(items);
            level.CommonPreset = level.LevelPreset == "0"
                ? ItemTypesToBAString(QZ_DifficultyControler.GetCommonControlItemTypes(_data.ItemControl, useCommon, boostLimit))
                : "0";
        }
        QZ_InitNodes.GenerateNodes(this, items);
    }

    private void InitNodeStatus()
    {
        foreach (var block in _blocks)
            if (block.StayingNode is { } node)
                foreach (var config in block.blockStatusList)
                    node.PuzzleStatuses.Add(PopableStatusFactory.CreatePopable(config, node));
    }

    /// <summary>
    /// The setting sits on a shared instance, so a board built later overwrites it.
    /// </summary>
    private void InitPlaneDifficult() => QZ_PlaneTargetConfiguration.Instance.DifficultID = QZ_DifficultyControler.GetPlaneDifficultID(_data.PlaneControl);

    private void PostInit()
    {
        // The level may have been left in the meantime.
        if (!BoardView.IsAlive())
            return;
        // The views come first, then the nodes are refreshed, so that PostRefresh finds them made.
        PostInitWithPreset();
        PostRefreshNode();
        QZ_RobotManager.Init();
    }

    private void PostInitWithPreset()
    {
        InitPanView();
        InitNodeExtraView();
        PostInitBlockStatus();
        InitSubLevelGenerator();
    }

    private void InitPanView() => BoardView.InitPans(_blocks, Width, Height);

    private void InitNodeExtraView()
    {
        NodeHolder.InitNodeView(this);
        SpreadIceManager.Init(_blocks);
        QZ_GameNodeExtraView.InitCrackerLine(this);
    }

    private void InitSubLevelGenerator()
    {
        foreach (var subLevel in _subLevelList)
            subLevel.InitGenerator();
    }

    private void PostRefreshNode() => ForEachNode(static node => node.PostRefresh());

    /// <summary>Makes the views of the elements with which the board starts.</summary>
    private void PostInitBlockStatus()
    {
        // Makes the views row by row, each row from right to left: a Width of 3 gives x = 2, 1, 0.
        // The level data must hold a cell for each of the Width * Height places, or GetBlock
        // throws.
        for (var y = 0; y < Height; y++)
            for (var x = Width - 1; x >= 0; x--)
            {
                var block = GetBlock(x, y)!;
                // An element for which the factory gives no view goes without one. No launcher
                // threw these, so the views are asked for with NodeValue.None.
                foreach (var layer in block.PuzzleStatuses)
                    if (layer is QZ_BlockNerraState state && PopableStatusFactory.CreateGamePopable(state.PopableType, NodeValue.None) is { } view)
                        state.InitGameState(view, block, false);
                    else if (layer is QZ_Grass)
                        QZ_Grass.RefreshPan(block);
                // Cells without a node are done once their own elements are.
                if (block.StayingNode is not { } node)
                    continue;
                foreach (var layer in node.PuzzleStatuses)
                    if (layer is QZ_NodeNerraState state && PopableStatusFactory.CreateGamePopable(state.PopableType, NodeValue.None) is { } view)
                        state.InitGameState(view, node, 0);
            }
        QZ_PopsicleGenerator.GeneratePopsicle(_blocks);
    }
}
