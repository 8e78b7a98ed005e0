/*
 * Ties one rectangle of the board to its cells, its targets and its drop generator. Init comes
 * first, since it sets the rectangle and the level data that the other steps read. InitBlocks then
 * collects the cells and keeps the board, and InitGenerator needs both. InitTarget and LoadTarget
 * fill the same handler, one from the level data and the other from a given list.
 */
using Quarvel.LevelData;

/// <summary>One area of a board. Areas are played one after the other.</summary>
public sealed class QZ_NerraBoardSubLevel : IPuzzleTargetHandlerOwner
{
    private readonly List<QZ_NerraBlockInstance> _blocks = [];
    /// <summary>
    /// Nodes already counted as dropped out; CanAddDropOut refuses them a second time.
    /// </summary>
    private readonly List<QZ_NerraNodeInstance> _dropOuts = [];
    private QZ_SubLevelData _data = new();
    private QZ_NerraBoard _parent = null!;

    public FastRectInt Rect { get; private set; } = new(default);
    public QZ_NerraTargetHandler TargetHandler { get; } = new();
    public QZ_NerraBlockDropGenerator DropGenerator { get; } = new();

    /// <summary>Whether the row of the lowest y has no played cell. It is the bottom row on screen.</summary>
    public bool isTopRowInvalid { get; private set; } = true;

    /// <summary>
    /// The same for the row of the highest y, Rect.yMax - 1.
    /// </summary>
    public bool isBottomRowInvalid { get; private set; } = true;

    public void Init(QZ_GameLevelData mainData, QZ_SubLevelData subData)
    {
        _data = subData;
        Rect = new FastRectInt(subData.Rect);
    }

    public void InitBlocks(QZ_NerraBoard parent)
    {
        _parent = parent;
        // Goes row by row from the lowest y, and the enumerators walk the cells in this order. A
        // second call would append the cells again.
        for (var y = Rect.yMin; y < Rect.yMax; y++)
            for (var x = Rect.xMin; x < Rect.xMax; x++)
            {
                var block = parent.GetBlock(x, y)!;
                _blocks.Add(block);
                // Cells of other rows leave the flag as it is; one played cell in the row turns it
                // false for good. With yMin 2 and yMax 5, row 2 decides this flag and row 4 the
                // next.
                isTopRowInvalid &= block.InvalidBlock || y != Rect.yMin;
                isBottomRowInvalid &= block.InvalidBlock || y != Rect.yMax - 1;
            }
    }

    public void InitTarget() => TargetHandler.Init(_data.Targets, this);

    public void InitGenerator() => DropGenerator.Init(_blocks, TargetHandler, _parent.DropProp.Drops);

    public bool ContainsBlock(int x, int y) => Rect.Contains(x, y);

    public bool ContainsBlock(FastVector2Int coord) => Rect.Contains(coord.x, coord.y);

    public QZ_NerraBoardActiveBlockEnumerator GetBlockEnumrator() => new(_blocks);

    public Vector2 GetCenterPosition() => Rect.Center();

    public List<LevelTarget> GetTargets() => TargetHandler.GetTargets();

    public void LoadTarget(List<LevelTarget> targets) => TargetHandler.Init(targets, this);

    public bool ResponseFor(QZ_NerraBlockInstance block) => _blocks.Contains(block);

    public void Activate() => Mark(true);

    public void Deactivate() => Mark(false);

    /// <summary>Whether a node still counts when it drops out of the area.</summary>
    public bool CanAddDropOut(QZ_NerraNodeInstance dropOut) => TargetHandler.ContainsDropOut() && !_dropOuts.Contains(dropOut);

    public void AddDropOut(QZ_NerraNodeInstance dropOut) => _dropOuts.Add(dropOut);

    private void Mark(bool isCurrent)
    {
        foreach (var block in _blocks)
            block.MarkAsCurrentBlock(isCurrent);
    }
}
