public static class NodeTypeHelper
{
    /// <summary>Items from the lowest rank to the highest.</summary>
    public static readonly IReadOnlyList<NodeType> ItemTypeSortingOrder =
        [NodeType.H1, NodeType.V1, NodeType.Area3, NodeType.Cross, NodeType.All, NodeType.SuperGun];

    /// <summary>The place in that order; -1 for a kind that is not in it.</summary>
    public static int GetRank(NodeType type)
    {
        for (var rank = 0; rank < ItemTypeSortingOrder.Count; rank++)
            if (ItemTypeSortingOrder[rank] == type)
                return rank;
        return -1;
    }

    /// <summary>Equality in which <see cref="NodeType.HV1"/> stands for a rocket of either direction.</summary>
    public static bool NodeTypeEqual(NodeType left, NodeType right)
    {
        if (left == NodeType.HV1)
            return right is NodeType.HV1 or NodeType.H1 or NodeType.V1;
        if (right == NodeType.HV1)
            return left is NodeType.H1 or NodeType.V1;
        return left == right;
    }
}
