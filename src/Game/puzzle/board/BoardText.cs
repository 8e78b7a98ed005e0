/// <summary>Prints a running board in the words of a level file, with what keeps each cell busy.</summary>
public static class BoardText
{
    /// <summary>
    /// The null check is waved off because every place within the width and height has a cell,
    /// holes included.
    /// </summary>
    public static string Write(QZ_NerraBoard board) => GridText.Write(board.Width, board.Height, (x, y) => Describe(board, board.GetBlock(x, y)!));

    private static string Describe(QZ_NerraBoard board, QZ_NerraBlockInstance cell)
    {
        var node = cell.StayingNode;
        // A hole is tested first, so it prints "." even if it is also marked as generating.
        var text = cell.InvalidBlock ? "." : cell.Generating ? "g" : "empty";
        if (node != null)
            text = new QZ_NodeInitProp(node.Type, node.Value) { HitPoint = node.HitPoint }.ToString();
        // Layers of the cell come before those of its node, each with the life it has left.
        foreach (var layer in Layers(cell.PuzzleStatuses).Concat(node == null ? [] : Layers(node.PuzzleStatuses)))
            text += $" + {layer.PopableType} {layer.Life}";

        if (node != null && !node.IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle))
            text += $", {node.FSM?.CurrentId}";
        if (node?.DropTarget.targetBlock is { } target)
            text += $", falls to {target.Coord}";
        // Zero locks print nothing; two give ", 2 locks" at the end.
        return board.GetLockCount(cell.Index) is not 0 and var locks ? $"{text}, {locks} locks" : text;
    }

    /// <summary>
    /// The cell is a layer in its own list but no QZ_NerraState, so it is passed over here.
    /// </summary>
    private static IEnumerable<QZ_NerraState> Layers(QZ_IPoppableList list)
    {
        foreach (var layer in list)
            if (layer is QZ_NerraState state)
                yield return state;
    }
}
