/*
 * Keeps the running state of a board and answers what the rest of the game asks about it. The
 * cells lie row by row in one list, and _LockStatus uses the same index; nodes are reached through
 * the cells they stay on. _currentSubLevelIndex picks the played area, and calls about targets and
 * drops go to that area until ChangeActiveRect moves on. Three dictionaries count the nodes made,
 * the nodes alive and the targets that may still be made. Init has to run before the cells, the
 * areas or the view are used.
 */
using MarloFramework;
using Quarvel.LevelData;
using static QZ_NerraScene;

/// <summary>One board of a level: its cells, the nodes on them, and the areas in which it is played one after the other.</summary>
public sealed partial class QZ_NerraBoard : IPuzzleTargetHandlerOwner
{
    /// <summary>
    /// In play order; _currentSubLevelIndex points into it.
    /// </summary>
    private readonly List<QZ_NerraBoardSubLevel> _subLevelList = [];
    private readonly List<QZ_NerraBlockInstance> _blocks = [];

    /// <summary>How many locks each cell has.</summary>
    private readonly List<int> _LockStatus = [];

    /// <summary>
    /// AddNodeType raises this count and the one below together, but each is lowered by a call of
    /// its own, so they drift apart as nodes go.
    /// </summary>
    private readonly Dictionary<NodeType, int> GeneratedType = [];
    private readonly Dictionary<NodeType, int> CurrentGeneratedType = [];
    /// <summary>
    /// How many of each target the current area may still make. It is refilled when the area
    /// changes, and a type without an entry has no limit.
    /// </summary>
    private readonly Dictionary<QZ_GameTargetType, int> TargetMax = [];
    private int _currentSubLevelIndex;

    /// <summary>
    /// Null until Init has made the view.
    /// </summary>
    public QZ_GameNerraBoard BoardView = null!;

    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>Its place in the scene, in cells.</summary>
    public Vector2 Offset { get; private set; }

    /// <summary>The colours of the start fill.</summary>
    public InitSet InitProp { get; private set; } = new();

    public DropSet DropProp { get; private set; } = new();
    public DropLimits Limits { get; private set; } = new();

    /// <summary>How many colours of the start fill have a weight.</summary>
    public int DefaultColorCount { get; private set; }

    public IReadOnlyList<QZ_NerraBlockInstance> Blocks => _blocks;
    public QZ_NerraNodeHolder NodeHolder { get; } = new();
    public QZ_NerraTargetHandler TargetHandler { get; } = new();
    public QZ_PanStateManager QZ_PanStateManager { get; } = new();
    public QZ_WallPaperManager WallManager { get; } = new();
    public QZ_JigsawBoardManager JigsawManager { get; } = new();
    public QZ_SpreadingIceManager SpreadIceManager { get; } = new();
    public QZ_PaintDropManager PaintManager { get; } = new();
    public QZ_VineManager QZ_VineManager { get; } = new();
    public QZ_RobotManager QZ_RobotManager { get; } = new();
    /// <summary>
    /// Made on first use, since a property initialiser can't pass this.
    /// </summary>
    public QZ_PopCornManager PCornManager => field ??= new QZ_PopCornManager(this);
    public QZ_SuperGunManager SGManager { get; } = new();

    // Cells

    public int CoordToIndex(FastVector2Int coord) => CoordToIndex(coord.x, coord.y);

    /// <summary>
    /// With a Width of 9, (2, 3) gives 29. Nothing is checked: (9, 0) gives 9, which is the cell
    /// (0, 1), so check the coordinates first.
    /// </summary>
    public int CoordToIndex(int x, int y) => y * Width + x;

    /// <summary>
    /// Undoes CoordToIndex: with a Width of 9, 29 gives (2, 3) again. It divides by Width, so it
    /// needs the size that Init sets.
    /// </summary>
    public FastVector2Int IndexToCoord(int index) => new(index % Width, index / Width);

    public bool IsCoordValid(int x, int y) => x >= 0 && x < Width && y >= 0 && y < Height;

    /// <summary>
    /// Tests x and y rather than the index, because a place beside the board would otherwise give a
    /// cell of the next or previous row. Outside the board the answer is null.
    /// </summary>
    public QZ_NerraBlockInstance? GetBlock(int x, int y) => IsCoordValid(x, y) ? _blocks[CoordToIndex(x, y)] : null;

    public QZ_NerraBlockInstance? GetBlock(FastVector2Int coord) => GetBlock(coord.x, coord.y);

    public QZ_NerraBlockInstance? GetBlock(int index) => index >= 0 && index < _blocks.Count ? _blocks[index] : null;

    public QZ_GameNerraBlock? GetGameBlock(int x, int y) => GetBlock(x, y)?.SceneBlock;

    /// <summary>
    /// Null can mean two things: no such cell, or a cell with no node on it.
    /// </summary>
    public QZ_NerraNodeInstance? GetNodeIn(int index) => GetBlock(index)?.StayingNode;

    public QZ_NerraNodeInstance? GetNodeIn(FastVector2Int coord) => GetBlock(coord)?.StayingNode;

    /// <summary>
    /// Passes a missing cell on as null, so calls can be chained past the edge of the board.
    /// </summary>
    public QZ_NerraBlockInstance? GetNeighbour(QZ_NerraBlockInstance? current, int xOffset, int yOffset) =>
        current == null ? null : GetBlock(current.Coord.x + xOffset, current.Coord.y + yOffset);

    /// <summary>The neighbour on the grid. A direction that leads nowhere gives the cell itself.</summary>
    public QZ_NerraBlockInstance? GetCoordNeighbour(QZ_NerraBlockInstance? current, PuzzleDir dir)
    {
        var way = QZ_NerraDirUtility.ToVector2(dir);
        return GetNeighbour(current, (int)way.X, (int)way.Y);
    }

    /// <summary>
    /// Asks about the played area only. A cell of another area is valid but not active.
    /// </summary>
    public bool IsCoordActive(int x, int y) => _currentSubLevel.ContainsBlock(x, y);

    public bool IsCoordActive(FastVector2Int coord) => IsCoordActive(coord.x, coord.y);

    // Areas

    public QZ_NerraBoardSubLevel _currentSubLevel => _subLevelList[_currentSubLevelIndex];

    public FastRectInt ActiveRect => _currentSubLevel.Rect;

    public List<LevelTarget> SubTarget => _currentSubLevel.GetTargets();

    public int CurrentSubRegion() => _currentSubLevelIndex;

    public int GetSubRegionCount() => _subLevelList.Count;

    public List<LevelTarget> GetSubRegionTargets(int index) => _subLevelList[index].GetTargets();

    /// <summary>Goes on to the next area.</summary>
    public void ChangeActiveRect()
    {
        // The order matters, because _currentSubLevel is worked out from the index: the old area
        // is left before the index moves, and the targets are read after it. Must not be called on
        // the last area, where the index would run past the list and the next read throws.
        // CurrentSubRegion and GetSubRegionCount tell whether one is left.
        _currentSubLevel.Deactivate();
        _currentSubLevelIndex++;
        TargetHandler.ActiveSubHandler = _currentSubLevelIndex;
        PopulateTargetMax();
        _currentSubLevel.Activate();
    }

    /// <summary>
    /// Asks the handler of the played area alone; the two below ask the one that spans all areas.
    /// </summary>
    public bool IsBoardActiveRectChange() => _currentSubLevel.TargetHandler.IsTargetsWillComplete();

    public bool IsBoardTargetFinish() => TargetHandler.IsTargetsComplete();

    public bool IsBoardTargetWillComplete() => TargetHandler.IsTargetsWillComplete();

    public QZ_NerraBoardActiveBlockEnumerator GetActiveBlockEnumerator() => _currentSubLevel.GetBlockEnumrator();

    public QZ_NerraBoardAllBlockEnumerator GetAllBlockEnumerator() => new(_blocks);

    public void PopBoardNormal()
    {
        // Only the played area takes part, and cells without a node are skipped.
        foreach (var block in _currentSubLevel.GetBlockEnumrator().GetAllBlocks())
            block.StayingNode?.CheckPop();
    }

    /// <summary>
    /// The answer is no, whatever the cell.
    /// </summary>
    public bool ResponseFor(QZ_NerraBlockInstance block) => false;

    // Locks: each needs its own unlock

    public void LockBlock(int x, int y) => AddLock(x, y, 1);

    public void UnLockBlock(int x, int y) => AddLock(x, y, -1);

    /// <summary>
    /// A place outside the board counts as unlocked.
    /// </summary>
    public bool IsLocked(int x, int y) => IsCoordValid(x, y) && _LockStatus[CoordToIndex(x, y)] > 0;

    /// <summary>
    /// Unlike IsLocked, this throws for an index outside the board.
    /// </summary>
    public int GetLockCount(int index) => _LockStatus[index];

    public void LockAll()
    {
        // Goes through each cell's own Lock, in all areas and not just the played one. UnLockAll
        // is its counterpart.
        foreach (var block in _blocks)
            block.Lock(true);
    }

    public void UnLockAll()
    {
        foreach (var block in _blocks)
            block.Lock(false);
    }

    // Frame, turn and end

    /// <summary>The step of a frame: gravity in all cells, then all nodes.</summary>
    public void UpdateBlocks(float deltaTime)
    {
        // All cells take their step before NodeHolder takes its own, so nodes are updated after
        // gravity has had its say in this frame.
        for (var i = 0; i < _blocks.Count; i++)
            _blocks[i].UpdateBlock(deltaTime);
        NodeHolder.Update(deltaTime);
    }

    public void OnStartGame()
    {
        ForEachNode(static node => node.OnStartGame());
        NodeHolder.OnStartGame();
    }

    public void UpdateNewTurn() => ForEachNode(static node => node.OnNewTurn());

    public void OnEndTurn() => ForEachNode(static node => node.OnEndTurn());

    public void OnPuzzleEnd()
    {
        ForEachNode(static node => node.OnPuzzleEnd());
        NodeHolder.OnPuzzleEnd();
    }

    public void ResetBoard() => BoardView.Reset();

    // Counts and budgets

    /// <summary>A node of that kind was made.</summary>
    public void AddNodeType(NodeType type)
    {
        // A kind not seen before starts from 0, so its first node gives 1.
        GeneratedType[type] = GetNodeTypeCount(type) + 1;
        CurrentGeneratedType[type] = GetCurrentNodeTypeCount(type) + 1;
    }

    /// <summary>
    /// Does nothing for a kind that was never counted.
    /// </summary>
    public void TryRemoveNodeType(NodeType type) => TakeOne(GeneratedType, type);

    public void RemoveCurrentNodeType(NodeType type) => TakeOne(CurrentGeneratedType, type);

    /// <summary>How many were made in the whole level.</summary>
    public int GetNodeTypeCount(NodeType type) => GeneratedType.GetValueOrDefault(type);

    /// <summary>How many live.</summary>
    public int GetCurrentNodeTypeCount(NodeType type) => CurrentGeneratedType.GetValueOrDefault(type);

    public void PopulateTargetMax()
    {
        // Starts afresh, so what was left of the last area's budget is lost. An area may name a
        // target type only once, as Add throws on a second.
        TargetMax.Clear();
        foreach (var target in SubTarget)
            TargetMax.Add(target.Type, target.Count);
    }

    /// <summary>
    /// Call this for each one made, or CanGenerateTarget keeps saying yes.
    /// </summary>
    public void GenerateTarget(QZ_GameTargetType type) => TakeOne(TargetMax, type);

    /// <summary>
    /// With a target count of 2, the answer turns to no after two calls of GenerateTarget. A type
    /// that is no target of the area may be made without end.
    /// </summary>
    public bool CanGenerateTarget(QZ_GameTargetType type) => !TargetMax.TryGetValue(type, out var left) || left > 0;

    public bool CanDropCollect(int id) => _currentSubLevel.DropGenerator.CanDropCollect(id, LeftStep);

    public void UesDrop(int id) => _currentSubLevel.DropGenerator.UseDrop(id, LeftStep);

    /// <summary>Something of that target has left the board.</summary>
    public void DropOut(QZ_GameTargetType type)
    {
        // Other targets have no share in the drop generator's count and are ignored.
        if (QZ_NerraTargetHelper.IsDropCollectTarget(type))
            _currentSubLevel.DropGenerator.DropCollectDropOut(LeftStep);
    }

    public bool CanSubLevelAddDropOut(QZ_NerraNodeInstance dropOut) => _currentSubLevel.CanAddDropOut(dropOut);

    public void SublevelAddDropOut(QZ_NerraNodeInstance dropOut) => _currentSubLevel.AddDropOut(dropOut);

    // Picks

    public List<QZ_NerraBlockInstance> GetActiveNormalBlocks() => QZ_BlockListHelper.GetActiveNormalBlocks(_blocks);

    public List<QZ_NerraBlockInstance> GetActiveItemBlocks(NodeType item) => QZ_BlockListHelper.GetActiveItemBlocks(_blocks, item);

    /// <summary>Random tiles that nothing covers, at most so many.</summary>
    public List<QZ_NerraBlockInstance> GetRandomBareBlock(int count)
    {
        // Three filters in a row: tiles of the normal kind, then those that are bare, then those
        // that boosters don't skip.
        var candidates = QZ_BlockListHelper.GetNoBoosterSkipBlocks(QZ_BlockListHelper.GetBareBlocks(GetActiveNormalBlocks()));
        var picked = new List<QZ_NerraBlockInstance>();
        // Each pick leaves the candidates, so no cell comes twice. Asking for 5 with 3 candidates
        // gives 3, and a count of 0 or less gives an empty list.
        for (var left = Math.Min(count, candidates.Count); left > 0; left--)
        {
            var index = DrumoRandom.Range(0, candidates.Count);
            picked.Add(candidates[index]);
            candidates.RemoveAt(index);
        }
        return picked;
    }

    /// <summary>A tile of the played area, looked for from a random place on, or none.</summary>
    public QZ_NerraNodeInstance? GetRandNormalNode()
    {
        // Only the start is drawn; from there the search goes column by column and wraps round at
        // the area's edges, so each place is looked at once. This is not an even draw: a tile that
        // follows a stretch of other cells is found more often. Both numbers are drawn even if no
        // tile is found.
        var rect = ActiveRect;
        var sx = DrumoRandom.Range(rect.xMin, rect.xMax);
        var sy = DrumoRandom.Range(rect.yMin, rect.yMax);
        for (var col = 0; col < rect.width; col++)
            for (var row = 0; row < rect.height; row++)
                if (GetBlock(MathUtility.Repeat(sx + col, rect.xMin, rect.width), MathUtility.Repeat(sy + row, rect.yMin, rect.height))
                    is { StayingNode: { } node } && node.IsNormalNode())
                    return node;
        return null;
    }

    // Elements thrown by a node

    /// <summary>Lays an element on each of these cells.</summary>
    public void GenerateBlockPuzzleState(QZ_PopableElementConfig type, QZ_GameNerraNode launcher, List<QZ_NerraBlockInstance>? blockTargets)
    {
        // Without a list the comparison with null is false, so nothing happens.
        for (var i = 0; i < blockTargets?.Count; i++)
        {
            var block = blockTargets[i];
            // Both the element and its view are made before the cell is touched. If either can't
            // be had, the cell is left as it was.
            if (PopableStatusFactory.CreatePopable(type, block) is not { } state
                || PopableStatusFactory.CreateGamePopable(state.PopableType, ColourOf(launcher)) is not { } view)
                continue;
            // The launcher is set before the view starts, so it is known by then. The number
            // passed along is the place in the list, so skipped cells leave gaps in it.
            block.PuzzleStatuses.Add(state);
            state.SetLauncher(launcher, i);
            state.InitGameState(view, block, false);
        }
    }

    /// <summary>Gives an element to nodes, which are picked at random when none are given.</summary>
    /// <param name="excludedTypes">Nodes that carry one of these are not picked.</param>
    /// <param name="gap">Seconds from one to the next, after the delay.</param>
    public void GenerateNodePuzzleState(
        PopableElementType type, int count, QZ_GameNerraNode launcher, IReadOnlyList<PopableElementType> excludedTypes,
        List<QZ_NerraNodeInstance>? randomPuzzleNodeInstances, float delay, float gap)
    {
        // When nodes are given, count and excludedTypes play no part: the given nodes are taken
        // without these checks.
        var nodes = randomPuzzleNodeInstances ?? FindNewNodePuzzleStateTargets(type, count, launcher, excludedTypes);
        for (var i = 0; i < nodes.Count; i++)
        {
            if (PopableStatusFactory.CreatePopable(type, nodes[i]) is not { } state
                || PopableStatusFactory.CreateGamePopable(state.PopableType, ColourOf(launcher)) is not { } view)
                continue;
            nodes[i].PuzzleStatuses.Add(state);
            state.SetLauncher(launcher, i);
            // With a delay of 0.5 and a gap of 0.1, the third node starts at 0.7. A node skipped
            // above still uses up its turn.
            state.InitGameState(view, nodes[i], delay + i * gap);
        }
    }

    /// <summary>Nodes that may take an element: idle, bare, and not of the launcher's own colour.</summary>
    public List<QZ_NerraNodeInstance> FindNewNodePuzzleStateTargets(
        PopableElementType type, int count, QZ_GameNerraNode launcher, IReadOnlyList<PopableElementType> excludedTypes) =>
        SortAlgorithm.GetRandomMembers(NodePuzzleStateTargets(type, launcher, excludedTypes), count);

    /// <summary>Whether there are so many of them. Nothing is drawn.</summary>
    public bool HasNodePuzzleStateTargets(
        PopableElementType type, int count, QZ_GameNerraNode launcher, IReadOnlyList<PopableElementType> excludedTypes) =>
        NodePuzzleStateTargets(type, launcher, excludedTypes).Count >= count;

    /// <summary>
    /// The one test behind both the pick and the yes-or-no question, so the two can't disagree
    /// about which nodes qualify.
    /// </summary>
    private List<QZ_NerraNodeInstance> NodePuzzleStateTargets(
        PopableElementType type, QZ_GameNerraNode launcher, IReadOnlyList<PopableElementType> excludedTypes)
    {
        // A launcher without a colour gives NodeValue.None, and then no node is ruled out for its
        // colour.
        var colour = ColourOf(launcher);
        var candidates = NodeHolder.GetActiveNormalNode(QZ_NerraGameMain.QZ_NerraScene.CurrentBoard);
        candidates.RemoveAll(node =>
            node.PuzzleStatuses.Contains(type)
            || excludedTypes.Any(excluded => node.PuzzleStatuses.Contains(excluded))
            || colour != NodeValue.None && node.Value == colour
            || node.StayingBlock!.IsLocked());
        return candidates;
    }

    // Places

    /// <summary>The middle of an area in the scene. A row of the ring inside it does not count.</summary>
    public Vector2 GetPosition(QZ_NerraBoardSubLevel subLevel)
    {
        // Measures from the middle of the board. On a board of 9 by 18, an area centred at (4.5,
        // 4.5) gives (0, -4.5), and an invalid top row alone makes that (0, -4). With both rows
        // invalid, or neither, nothing is shifted. The two shifts differ in size: 0.5 and 0.45.
        var center = subLevel.GetCenterPosition() - new Vector2(Width, Height) * 0.5f;
        if (subLevel.isTopRowInvalid && !subLevel.isBottomRowInvalid)
            center.Y += 0.5f;
        else if (!subLevel.isTopRowInvalid && subLevel.isBottomRowInvalid)
            center.Y -= 0.45f;
        return BoardView.GetPosition(center);
    }

    public List<Vector2> GetPositions() => _subLevelList.ConvertAll(GetPosition);

    public Vector2 GetLastPosition() => GetPosition(_subLevelList[^1]);

    public Vector2 GetCurPosition() => GetPosition(_currentSubLevel);

    /// <summary>
    /// Read anew at each call, so the drop generator gets the steps left at that moment.
    /// </summary>
    private static int LeftStep => QZ_NerraGameMain.Instance.Level.LeftStep;

    /// <summary>
    /// A launcher whose node is gone counts as having no colour.
    /// </summary>
    private static NodeValue ColourOf(QZ_GameNerraNode launcher) => launcher.NodeInstance?.Value ?? NodeValue.None;

    /// <summary>
    /// Types without an entry are not added. For TargetMax this matters: a new entry would put a
    /// limit on a type that has none. The count may fall below 0, which CanGenerateTarget treats
    /// like 0.
    /// </summary>
    private static void TakeOne<T>(Dictionary<T, int> counts, T type) where T : notnull
    {
        if (counts.TryGetValue(type, out var count))
            counts[type] = count - 1;
    }

    private void AddLock(int x, int y, int count)
    {
        // Locks and unlocks outside the board are both ignored, so a pair of them stays balanced.
        if (!IsCoordValid(x, y))
            return;
        var index = CoordToIndex(x, y);
        // Locks add up: a cell locked twice stays locked after one unlock. The count must not fall
        // below 0, or the next lock would only bring it back to 0 and the cell would stay open.
        // The assert speaks up in debug builds only.
        _LockStatus[index] += count;
        System.Diagnostics.Debug.Assert(_LockStatus[index] >= 0, $"The cell [{x},{y}] was unlocked once too often.");
    }

    /// <summary>
    /// Each cell's node is read when its turn comes, so an action that moves a node to a later cell
    /// would meet it again.
    /// </summary>
    private void ForEachNode(Action<QZ_NerraNodeInstance> action)
    {
        foreach (var block in _blocks)
            if (block.StayingNode != null)
                action(block.StayingNode);
    }
}
