using PuzzleDir = QZ_NerraScene.PuzzleDir;

/// <summary>Between touches, cells and directions.</summary>
public static class QZ_NerraSwitchHelper
{
    /// <summary>The cell of the played board that was touched, or none.</summary>
    /// <param name="screenPos">In points of the reference screen.</param>
    /// <param name="blockParentCoordinatePos">The touch in the space of the cells.</param>
    public static QZ_GameNerraBlock? TransformPointToGameBlock(Vector2 screenPos, out Vector2 blockParentCoordinatePos)
    {
        var scene = QZ_GameMain.QZ_GameNerraScene!;
        var layer = scene.GetGridLayer("BlockLayer")!;
        blockParentCoordinatePos = layer.FromScreen(screenPos);
        var origin = layer.ToLocal(scene.GetGameBlock(0, 0)!.Object.WorldPosition);
        var place = (blockParentCoordinatePos - new Vector2(origin.X, origin.Y)) / QZ_GameNerraBoard.BLOCK_SIZE + new Vector2(0.5f);
        return scene.GetGameBlock((int)place.X, (int)place.Y);
    }

    public static Vector2 TransformGameBlockToPoint(QZ_GameNerraBlock block) => block.Object.OnScreen();

    public static bool IsCanSwitchDir(PuzzleDir dir) => dir is PuzzleDir.Down or PuzzleDir.Left or PuzzleDir.Up or PuzzleDir.Right;

    /// <summary>The direction of a straight way of any length, or None.</summary>
    public static PuzzleDir ConvertPointToDir(FastVector2Int point) => point switch
    {
        { x: < 0, y: 0 } => PuzzleDir.Left,
        { x: > 0, y: 0 } => PuzzleDir.Right,
        { x: 0, y: < 0 } => PuzzleDir.Down,
        { x: 0, y: > 0 } => PuzzleDir.Up,
        _ => PuzzleDir.None,
    };

    /// <summary>Exchanges the nodes of two cells, of which one may be empty.</summary>
    public static void SwitchRelation(QZ_NerraBlockInstance block1, QZ_NerraBlockInstance block2)
    {
        if (block1.StayingNode != null && block2.StayingNode != null)
            SwitchTwoNodes(block1, block2);
        else if (block1.StayingNode != null)
            MoveOneNode(block1, block2);
        else if (block2.StayingNode != null)
            MoveOneNode(block2, block1);
    }

    private static void SwitchTwoNodes(QZ_NerraBlockInstance block1, QZ_NerraBlockInstance block2)
    {
        var second = block2.StayingNode!;
        block2.Leave();
        MoveOneNode(block1, block2);
        block1.Stay(second);
    }

    private static void MoveOneNode(QZ_NerraBlockInstance from, QZ_NerraBlockInstance to)
    {
        var node = from.StayingNode!;
        from.Leave();
        to.Stay(node);
    }
}
