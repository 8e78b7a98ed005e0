/// <summary>
/// Locks or unlocks cells, or locks the nodes staying on them, for lists of blocks or of keys; a
/// key without a block and a cell without a node are passed over.
/// </summary>
public static class PopBlockListHelper
{
    public static void SetLock(List<QZ_NerraBlockInstance> list, bool isLock)
    {
        foreach (var block in list)
            block.Lock(isLock);
    }

    public static void SetLock(List<QZ_NodeKey> list, bool isLock)
    {
        foreach (var key in list)
            key.ExecuteBlock?.Lock(isLock);
    }

    public static void LockNode(List<QZ_NerraBlockInstance> list, bool force)
    {
        foreach (var block in list)
            LockNode(block, force);
    }

    public static void LockNode(List<QZ_NodeKey> list, bool force)
    {
        foreach (var key in list)
            LockNode(key.ExecuteBlock, force);
    }

    private static void LockNode(QZ_NerraBlockInstance? block, bool force)
    {
        // With force, the node's own CanLockInPop is not asked.
        if (block?.StayingNode is { } node && (force || node.CanLockInPop()))
            node.Lock();
    }
}
