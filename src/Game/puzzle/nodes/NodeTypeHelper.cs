public static class NodeTypeHelper
{
    /// <summary>Items from the lowest rank to the highest.</summary>
    public static readonly IReadOnlyList<NodeType> ItemTypeSortingOrder =
        [NodeType.H1, NodeType.V1, NodeType.Area3, NodeType.Cross, NodeType.All, NodeType.SuperGun];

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
