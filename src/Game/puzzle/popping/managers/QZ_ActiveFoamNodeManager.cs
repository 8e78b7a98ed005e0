/*
 * Keeps a list of foam cells and the sum of their hit points, and compares that sum from one turn
 * to the next. Init fills both and UpdateInfo refreshes them, telling whether foam went unharmed.
 * ChooseExpandPos picks a neighbouring cell without changing anything, and ExpandFoam turns the
 * cell it is given into foam. Until the list is first filled, UpdateInfo answers false and
 * ChooseExpandPos null.
 */
using MarloFramework;
using static QZ_BlockListHelper;

/// <summary>Lets foam grow onto one more cell after a turn in which none was hit.</summary>
public sealed class QZ_ActiveFoamNodeManager
{
    private List<QZ_NerraBlockInstance>? _currentFoamBlocks;
    private int _currentFoamHP;

    public void Init(IReadOnlyList<QZ_NerraBlockInstance> blocks)
    {
        foreach (var block in GetBlocks(blocks, FilterFoam))
            (block.StayingNode as QZ_NerraNodeFoam)?.InitWithoutAnim();
        ResetCurrentFoam(blocks);
    }

    public void ResetCurrentFoam(IEnumerable<QZ_NerraBlockInstance> blocks)
    {
        _currentFoamBlocks = GetBlocks(blocks, FilterActiveSceneBlock, FilterFoam);
        ResetFoamHP();
    }

    /// <summary>
    /// A cell without a node counts as 0, and so does a missing list.
    /// </summary>
    public void ResetFoamHP() => _currentFoamHP = _currentFoamBlocks?.Sum(block => block.StayingNode?.HitPoint ?? 0) ?? 0;

    /// <summary>Counts again, without what planes are about to hit; true when no foam has lost anything, also where there is none.</summary>
    public bool UpdateInfo(IEnumerable<QZ_NerraBlockInstance> blocks)
    {
        if (_currentFoamBlocks == null)
            return false;
        var old = _currentFoamHP;
        ResetCurrentFoam(blocks);
        // Foam a plane is heading for counts as lost already, so its hit points leave the sum;
        // wallpaper and jigsaw cells stay in.
        foreach (var target in QZ_PlaneUtility.GetAllTargetingBlock())
            if (!target.IsWallPaperStayingBlock() && !target.IsJigsawBoardBlock())
                _currentFoamBlocks.Remove(target);
        ResetFoamHP();
        // With foam of 1 and 2 hit points the old sum is 3; a plane aimed at the second leaves 1,
        // so the answer is false.
        return _currentFoamHP == old;
    }

    /// <summary>The cell onto which foam grows next, or none: a tile if there is one, else a ball, else an item.</summary>
    public QZ_NerraBlockInstance? ChooseExpandPos(IReadOnlyList<QZ_NerraBlockInstance> blocks)
    {
        if (_currentFoamBlocks == null)
            return null;
        var sources = GetBlocks(blocks, FilterActiveSceneBlock, FilterIdleNodeBlock, FilterCanMatchBlock, FilterFoam);
        if (sources.Count == 0)
            return null;

        var near = GetBlocks(blocks, FilterActiveSceneBlock, FilterIdleNodeBlock, FilterBareBlock, FilterNoFoodBagBlock, GetNeighbourBlockFilter(sources));
        // Each later choice is tried only when the one before found nothing; tiles without a water
        // drop go first.
        var candidates = GetBlocks(near, FilterNoWaterDropBlock, FilterNormalBlock);
        if (candidates.Count == 0)
            candidates = GetBlocks(near, FilterNormalBlock);
        if (candidates.Count == 0)
            candidates = GetBlocks(near, GetSpecificTypeNodeTypeBlock(NodeType.DiscolorBall, NodeValue.None, false));
        if (candidates.Count == 0)
            candidates = CheapestItems(near);
        return candidates.Count > 0 ? candidates[DrumoRandom.Range(0, candidates.Count)] : null;
    }

    public void ExpandFoam(QZ_NerraBlockInstance block)
    {
        _currentFoamBlocks?.Add(block);
        ResetFoamHP();
        // The old view must be told to fade before ExecuteKey replaces the node it belongs to.
        if (block.StayingNode?.SceneNode is { } old)
            old.SetDeadAnim(old.DoFadeOut);

        var foam = block.ExecuteKey(new QZ_NodeKey(NodeType.Foam, NodeValue.None), true) as QZ_NerraNodeFoam;
        var source = block.GetNeighbourSameTypeBlocks(static cell => cell != null && cell.CanSpreadFoam()).FirstOrDefault();
        (source?.StayingNode?.SceneNode as QZ_GameNerraNodeHardFoam)?.PlaySpreadAnim();
        // The growth is played from the source towards the new cell, or upwards when no neighbour
        // can spread.
        foam?.PlayInitAnim(source == null ? QZ_NerraScene.PuzzleDir.Up : QZ_NerraDirUtility.GetDir(source.Coord, block.Coord));
        QZ_NerraGameMain.QZ_NerraScene.NotifyTargetAdded(QZ_GameTargetType.Foam, 1);
    }

    /// <summary>
    /// The first kind in this order that occurs wins with all its cells; if none occurs, any item
    /// will do.
    /// </summary>
    private static List<QZ_NerraBlockInstance> CheapestItems(List<QZ_NerraBlockInstance> near)
    {
        var items = GetBlocks(near, FilterItemBlock);
        foreach (var kind in new[] { NodeType.Cross, NodeType.HV1, NodeType.Area3, NodeType.All })
            if (GetBlocks(items, GetSpecificTypeNodeTypeBlock(kind, NodeValue.None, false)) is { Count: > 0 } ofKind)
                return ofKind;
        return items;
    }
}
