using MarloFramework;

public static class QZ_NodeTypeUtils
{
    /// <summary>The item into which a set of items merges, or None. Of more than two, the two highest decide.</summary>
    public static NodeType TryMergeToItem(QZ_NerraNodeInstance baseNode, IReadOnlyList<QZ_NerraNodeInstance> all)
    {
        if (!baseNode.IsItemNode())
            return NodeType.None;

        var highest = NodeType.None;
        var second = NodeType.None;
        foreach (var node in all)
        {
            if (node.Type > highest)
                (highest, second) = (node.Type, highest);
            else if (node.Type > second)
                second = node.Type;
        }
        return Merge(highest, second);
    }

    /// <summary>Draws the direction of a rocket that may fly either way; every other kind stays as it is.</summary>
    public static NodeType GetNodeChangeType(NodeType sourceType, bool randomHV)
    {
        if (sourceType != NodeType.HV1 || !randomHV)
            return sourceType;
        return DrumoRandom.Range(0, 2) == 1 ? NodeType.V1 : NodeType.H1;
    }

    private static NodeType Merge(NodeType highest, NodeType second) => (highest, second) switch
    {
        (NodeType.Cross, NodeType.Cross) => NodeType.Merged_Cross_Cross,
        (NodeType.H1 or NodeType.V1, NodeType.Cross) => NodeType.Merged_HV1_Cross,
        (NodeType.H1 or NodeType.V1, NodeType.H1 or NodeType.V1) => NodeType.Merged_HV1,
        (NodeType.Area3, NodeType.Cross) => NodeType.Merged_Area3_Cross,
        (NodeType.Area3, NodeType.H1 or NodeType.V1) => NodeType.Merged_HV3,
        (NodeType.Area3, NodeType.Area3) => NodeType.Merged_Area5,
        (NodeType.All, NodeType.Cross or NodeType.H1 or NodeType.V1 or NodeType.Area3) => NodeType.Merged_All_Changing,
        (NodeType.All, NodeType.All) => NodeType.Merged_All_All,
        _ => NodeType.None,
    };
}
