using Quarvel.LevelData;
using static QZ_NerraScene;

/// <summary>
/// Gravity, as each cell sees it. An empty cell claims the first node that it can get from its sources, by giving that
/// node its next target. A node on its way is claimed anew by the next cell, and so falls on without a stop.
/// </summary>
public sealed class QZ_NerraBlockDropNodeFinder
{
    private QZ_NerraBlockInstance _ownerBlock = null!;
    private List<QZ_DroppingPriority> _dropInPriorityList = [];
    private List<QZ_DroppingPriority> _dropOutPriorityList = [];
    private bool _noNodeCanDropIn;
    private float _delayCount;

    /// <summary>From where the cell takes nodes, in the order in which it asks.</summary>
    public List<QZ_DroppingPriority> DropInPriority => _dropInPriorityList;

    /// <summary>To where it gives them: the mirror of its neighbours' lists.</summary>
    public List<QZ_DroppingPriority> DropOutPriority => _dropOutPriorityList;

    public void Init(QZ_NerraBlockInstance block, BlockData blockData)
    {
        _ownerBlock = block;
        foreach (var source in blockData.dropPrioritys)
            if (source.Dir != PuzzleDir.None)
                _dropInPriorityList.Add(source);
        if (blockData.TeleType == TeleportType.Out || blockData.TeleportOutGroup != -1)
            _dropInPriorityList.Add(new QZ_DroppingPriority(PuzzleDir.TeleportFrom, DropPriorityType.Highest));
    }

    /// <summary>Tells each source that it gives nodes to this cell.</summary>
    public void InitDropOutPriority()
    {
        foreach (var source in _dropInPriorityList.ToArray())
        {
            if (_ownerBlock.GetDropLogicNeighbour(source.Dir) is not { } neighbour)
                continue;
            // A generator that shows what it will bring drops straight only.
            if (neighbour.Generating && source.Dir > PuzzleDir.Right && neighbour.NodeGenerator.GetHighlightTypes() is { Count: > 0 })
                _dropInPriorityList.Remove(source);
            else
                neighbour.DropOutPriority.Add(new QZ_DroppingPriority(QZ_NerraDirUtility.GetOppositeDir(source.Dir), source.Priority));
        }
    }

    public void SortPriority()
    {
        _dropInPriorityList = [.. _dropInPriorityList.Order()];
        _dropOutPriorityList = [.. _dropOutPriorityList.Order()];
    }

    /// <summary>The cell's step of a frame. True while it is busy.</summary>
    public bool UpdateDropLogic(float deltaTime)
    {
        var node = _ownerBlock.StayingNode;
        if (node != null && node.IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle))
            _delayCount = QZ_DroppingConfiguration.Instance.DroppingInDelay;

        var locked = _ownerBlock.IsLocked();
        if (locked || !_ownerBlock.IsSceneBlock())
            return locked;
        if (node is { DropTarget.targetBlock: null })
            return false;
        if (_delayCount > 0)
        {
            _delayCount -= deltaTime;
            return true;
        }
        return SearchingDroppingNode();
    }

    public bool CanBeDroppedInto(QZ_NerraNodeInstance node, PuzzleDir from) =>
        _ownerBlock.IsSceneBlock() && !_ownerBlock.IsLocked() && _ownerBlock.StayingNode == null;

    /// <summary>Whether the node may enter the cell now.</summary>
    public bool CanPassBlock(QZ_NerraNodeInstance node, PuzzleDir from) =>
        !_ownerBlock.InvalidBlock && !_ownerBlock.IsLocked()
        && (_ownerBlock.StayingNode == null || _ownerBlock.StayingNode == node)
        && node.CanDrop();

    /// <summary>Whether a cell may give its node, or will have one to give.</summary>
    public bool CanDropFrom(QZ_NerraBlockInstance? block, DropPriorityType priority)
    {
        if (block == null || !block.CanAllStatuesDrop())
            return false;
        if (block.Generating)
            return true;
        if (block.StayingNode is not { } node)
            return !block.InvalidBlock && !block.DropNodeFinder._noNodeCanDropIn;
        return (node.CanDrop() || !node.IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle)) && node.DropTarget.droppingPriority >= priority;
    }

    private bool SearchingDroppingNode()
    {
        _noNodeCanDropIn = true;
        for (var i = 0; i < _dropInPriorityList.Count; i++)
        {
            var source = _dropInPriorityList[i];
            var neighbour = _ownerBlock.GetDropNeighbourBlock(source.Dir);
            if (neighbour.Block is not { } from || !CanDropFrom(from, source.Priority) || !_ownerBlock.CanMoveInDir(from, source.Dir))
                continue;

            var node = from.GetNodeInOrGenerate();
            // A generator with nothing to give is no source; an empty cell may be about to get something.
            if (node == null && from.Generating)
                continue;
            if (node != null && (node.StayingBlock != _ownerBlock || node.DropTarget.targetBlock == null))
                node.DropTarget = new QZ_NerraNodeInstance.DropingTarget(_ownerBlock, source.Priority, neighbour.IsTelePot);
            DownPriority(i);
            _noNodeCanDropIn = false;
            return true;
        }
        return false;
    }

    /// <summary>Moves a source behind its equals, so that they take turns.</summary>
    private void DownPriority(int index)
    {
        var source = _dropInPriorityList[index];
        for (; index + 1 < _dropInPriorityList.Count && _dropInPriorityList[index + 1].Priority == source.Priority; index++)
            _dropInPriorityList[index] = _dropInPriorityList[index + 1];
        _dropInPriorityList[index] = source;
    }
}
