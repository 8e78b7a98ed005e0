using static QZ_NerraScene;

/// <summary>
/// Picks the joined pieces of frames and outlines. A piece lies between four cells: the one that has it, and those to its
/// right, below it, and below right.
/// </summary>
public static class QZ_SpliceUtility
{
    public const int Pieces = 32;

    /// <summary>
    /// Which of the four cells qualify, by the lower bits of a splice index: 1 is the cell itself at the upper left of the
    /// piece, 2 the upper right one, 4 the lower left, 8 the lower right.
    /// </summary>
    public static readonly IReadOnlyList<string?> PieceNames =
        [null, "nw", "ne", "n", "sw", "w", "ne-sw", "not-se", "se", "nw-se", "e", "not-sw", "s", "not-ne", "not-nw", null];

    /// <summary>The cells whose pieces a cell is part of.</summary>
    private static readonly PuzzleDir[] _dirList = [PuzzleDir.None, PuzzleDir.Up, PuzzleDir.Left, PuzzleDir.UpLeft];

    /// <summary>The cells that the piece of a cell covers.</summary>
    private static readonly PuzzleDir[] _combineDirList = [PuzzleDir.None, PuzzleDir.Right, PuzzleDir.Down, PuzzleDir.DownRight];

    /// <summary>One bit for each of the four cells that qualifies, and 16 on the odd squares of the chequer.</summary>
    public static int GetSpriteIndex(QZ_NerraBlockInstance block, Func<QZ_NerraBlockInstance, bool> predicate)
    {
        var index = HasShadow(block) == 1 ? 16 : 0;
        for (var i = 0; i < _combineDirList.Length; i++)
            if (block.GetCoordNeighbour(_combineDirList[i]) is { } neighbour && predicate(neighbour))
                index |= 1 << i;
        return index;
    }

    /// <summary>1 on the odd squares of the chequer, 2 without a cell.</summary>
    public static int HasShadow(QZ_NerraBlockInstance? block) => block == null ? 2 : (block.Coord.x ^ block.Coord.y) & 1;

    /// <summary>The cells whose pieces a cell is part of, itself first.</summary>
    public static IEnumerable<QZ_NerraBlockInstance> GetPieces(QZ_NerraBlockInstance block) =>
        _dirList.Select(block.GetCoordNeighbour).OfType<QZ_NerraBlockInstance>();

    /// <summary>The cells that the piece of a cell covers, itself first.</summary>
    public static IEnumerable<QZ_NerraBlockInstance> GetCovered(QZ_NerraBlockInstance block) =>
        _combineDirList.Select(block.GetCoordNeighbour).OfType<QZ_NerraBlockInstance>();

    /// <summary>Brings all pieces around a cell up to date.</summary>
    public static void Refresh(QZ_NerraBlockInstance block, string panName, Func<QZ_NerraBlockInstance, bool> predicate, int groupId)
    {
        foreach (var piece in GetPieces(block))
            Reset(piece, panName, predicate, groupId);
    }

    public static void Reset(QZ_NerraBlockInstance block, string panName, Func<QZ_NerraBlockInstance, bool> predicate, int groupId)
    {
        var index = GetSpriteIndex(block, predicate);
        if (index is 0 or 16)
            Remove(block, panName, groupId);
        else
            block.ParentBoard.QZ_PanStateManager.GetGameState(block, panName, groupId)?.ReSet(index);
    }

    public static void Remove(QZ_NerraBlockInstance block, string panName, int groupId) =>
        block.ParentBoard.QZ_PanStateManager.RemoveGameState(block, panName, groupId);

    public static void Clear(string panName) =>
        QZ_NerraGameMain.QZ_NerraScene.CurrentBoard.QZ_PanStateManager.ClearGameState(panName, -1);
}
