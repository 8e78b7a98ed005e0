/*
 * Remembers which cells hold spreading ice and compares their number from one turn to the next.
 * UpdateInfo tells whether the ice was left alone, ChooseExpandPos draws a neighbouring cell
 * without changing anything, and ExpandSpreadingIce puts ice on the cell it is given. A null list
 * means that the last reset found no ice, and then the first two answer false and null.
 */
using MarloFramework;

/// <summary>Lets spreading ice grow onto one more cell at the end of a turn.</summary>
public sealed class QZ_SpreadingIceManager
{
    private List<QZ_NerraBlockInstance>? _currentSpreadingIceBlocks;

    public void Init(IEnumerable<QZ_NerraBlockInstance> blocks) => ResetCurrentSpreadingIce(blocks);

    public void ResetCurrentSpreadingIce(IEnumerable<QZ_NerraBlockInstance> blocks)
    {
        var iced = QZ_BlockListHelper.GetBlocks(blocks, QZ_BlockListHelper.FilterActiveSceneBlock, QZ_BlockListHelper.FilterSpreadingIce);
        _currentSpreadingIceBlocks = iced.Count > 0 ? iced : null;
    }

    /// <summary>Counts again, without what planes are about to hit; true when the turn has removed none.</summary>
    public bool UpdateInfo(IEnumerable<QZ_NerraBlockInstance> blocks)
    {
        if (_currentSpreadingIceBlocks is not { } old)
            return false;
        _currentSpreadingIceBlocks = QZ_BlockListHelper.GetBlocks(
            blocks, QZ_BlockListHelper.FilterActiveSceneBlock, QZ_BlockListHelper.FilterSpreadingIce);
        // A targeted cell counts as lost already, unless wallpaper, a jigsaw board or a chain is
        // on it.
        foreach (var target in QZ_PlaneUtility.GetAllTargetingBlock())
            if (!target.IsWallPaperStayingBlock() && !target.IsJigsawBoardBlock()
                && !target.PuzzleStatuses.Contains(PopableElementType.Chain) && !target.PuzzleStatuses.Contains(PopableElementType.Chain2))
                _currentSpreadingIceBlocks.Remove(target);
        // With 5 iced cells before and 5 now, one of them targeted, 4 is less than 5 and the
        // answer is false. The shortened list is what the next call compares with; it may be
        // empty, but not null.
        return _currentSpreadingIceBlocks.Count >= old.Count;
    }

    /// <summary>A free cell beside the ice, drawn by the seeded generator, or none.</summary>
    public QZ_NerraBlockInstance? ChooseExpandPos(IReadOnlyList<QZ_NerraBlockInstance> blocks)
    {
        if (_currentSpreadingIceBlocks == null)
            return null;
        // Ice under a jigsaw board or wallpaper is counted above but does not spread.
        var sources = QZ_BlockListHelper.GetBlocks(blocks,
            QZ_BlockListHelper.FilterActiveSceneBlock, QZ_BlockListHelper.FilterNoJigsawBoardBlock,
            QZ_BlockListHelper.FilterNoWallPaperBlock, QZ_BlockListHelper.FilterSpreadingIce);
        var candidates = QZ_BlockListHelper.GetBlocks(blocks,
            QZ_BlockListHelper.FilterActiveSceneBlock, QZ_BlockListHelper.FilterIdleNodeBlock, QZ_BlockListHelper.FilterMovableNodeBlock,
            QZ_BlockListHelper.FilterNoWallPaperBlock, QZ_BlockListHelper.FilterNoJigsawBoardBlock, QZ_BlockListHelper.FilterNoJellyBlock,
            QZ_BlockListHelper.FilterNoSpreadingIce, QZ_BlockListHelper.GetNeighbourBlockFilter(sources));
        return candidates.Count > 0 ? candidates[DrumoRandom.Range(0, candidates.Count)] : null;
    }

    public void ExpandSpreadingIce(QZ_NerraBlockInstance block)
    {
        // Keeps the count in step with the board: after growing from 5 to 6, losing one cell next
        // turn shows as a loss.
        _currentSpreadingIceBlocks?.Add(block);
        var ice = new QZ_SpreadingIce(NodeState.None, 1, block);
        // The ice is on the cell even when no view can be made for it.
        block.PuzzleStatuses.Add(ice);
        if (PopableStatusFactory.CreateGamePopable(PopableElementType.SpreadingIce, NodeValue.None) is { } view)
            ice.InitGameState(view, block, true);
        QZ_NerraGameMain.QZ_NerraScene.NotifyTargetAdded(QZ_GameTargetType.SpreadingIce, 1);
    }
}
