/// <summary>All cells of one pop, step by step, and the nodes that it makes.</summary>
public sealed class QZ_PopBlockListInfo
{
    private readonly List<QZ_PopBlockList> _blockList = [];

    /// <summary>Cells beside the pop that its end may hit.</summary>
    public HashSet<QZ_NerraBlockInstance> ExtraBlockList = [];

    /// <summary>New nodes; each key names its cell.</summary>
    public List<QZ_NodeKey> NodeChangeList = [];

    public QZ_PopBlockListInfo(int popStep) => Extend(popStep);

    public List<QZ_PopBlockList>.Enumerator GetPopBlockListItor() => _blockList.GetEnumerator();

    public List<QZ_PopBlockList>.Enumerator GetEnumerator() => GetPopBlockListItor();

    public bool HasElement() => _blockList.Count > 0 && _blockList[0].Count() > 0;

    public bool CanPop(QZ_NerraPoppingMethod popMethod) =>
        HasElement()
        && _blockList.TrueForAll(step => step.CanPop(popMethod, false))
        && NodeChangeList.TrueForAll(key => key.ExecuteBlock?.StayingNode?.CanPop(popMethod, false) ?? true);

    public List<QZ_NerraBlockInstance> GetMainPopList(int i) => _blockList[i].DirectPopList;

    /// <summary>Takes the caller's own list, so that later changes to it count.</summary>
    public void AssignMainPopList(int i, List<QZ_NerraBlockInstance> blocks) => _blockList[i].DirectPopList = blocks;

    public void AddMainPopListItem(int i, QZ_NerraBlockInstance block)
    {
        Extend(i + 1);
        _blockList[i].DirectPopList.Add(block);
    }

    public void SetMainPopListLock(bool isLock)
    {
        foreach (var step in _blockList)
            step.SetLock(isLock);
    }

    public void LockNodeInPopList(bool force)
    {
        foreach (var step in _blockList)
            PopBlockListHelper.LockNode(step.DirectPopList, force);
    }

    private void Extend(int steps)
    {
        while (_blockList.Count < steps)
            _blockList.Add(new QZ_PopBlockList());
    }
}
