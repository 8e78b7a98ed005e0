/// <summary>Fills a board at its start.</summary>
public static class QZ_InitNodes
{
    /// <summary>One node on every cell that starts with one, row by row from the bottom, each drawn on its own.</summary>
    public static void GenerateNodes(QZ_NerraBoard board, IReadOnlyList<NodeType> itemTypes) => PlaceSpecifiedNodes(board);

    public static void PlaceSpecifiedNodes(QZ_NerraBoard board)
    {
        foreach (var block in board.Blocks)
            if (!block.InvalidBlock && block.GenerateStartUpNode(null, null) is { } node)
                block.Stay(node);
    }
}
