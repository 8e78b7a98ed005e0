public static class QZ_PopListFinderUtils
{
    /// <summary>The key that turns the node of a cell into an item, with all nodes that merge into it.</summary>
    public static QZ_NodeKey GenerateNodeChangeKey(
        QZ_NerraBlockInstance changeNode, List<QZ_NerraBlockInstance>? mergeList,
        NodeType changeType, NodeValue changeValue, bool force, bool randomHV)
    {
        var key = new QZ_NodeKey(QZ_NodeTypeUtils.GetNodeChangeType(changeType, randomHV), changeValue)
        {
            ExecuteBlock = changeNode,
            Force = force,
            GeneratingEff = QZ_NodeKey.LocalEffName,
        };
        if (changeNode.StayingNode != null)
            key.SourceNodes.Add(changeNode.StayingNode);
        foreach (var block in mergeList ?? [])
            if (block != changeNode && block.StayingNode != null)
                key.SourceNodes.Add(block.StayingNode);
        return key;
    }
}
