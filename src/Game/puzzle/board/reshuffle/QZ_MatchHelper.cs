/// <summary>What the search for a pattern asks of a cell.</summary>
public static class QZ_MatchHelper
{
    public static bool IsLegalBlock(FastVector2Int point, QZ_NerraBoard board) => board.GetBlock(point)?.IsActiveSceneBlock() ?? false;

    /// <summary>Nothing covers it, and it is empty or its node can move.</summary>
    public static bool IsCanMoveBlock(FastVector2Int point, QZ_NerraBoard board) =>
        board.GetBlock(point) is { } cell && cell.CanAllStatuesSwitch() && (cell.StayingNode?.CanMove() ?? true);
}
