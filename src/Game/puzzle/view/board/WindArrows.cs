/*
 * Puts an arrow on the border between two cells where the first gives high priority to up, left or
 * right. Mark picks the cells and directions, and Add places an arrow for each match. Register has
 * to run first, as Add instantiates its template by path.
 */
using static QZ_NerraScene;

/// <summary>Arrows on the borders of cells whose tiles leave sideways or upwards.</summary>
public static class WindArrows
{
    public const string TemplatePath = "Puzzle/WindArrow";

    public static void Register(Templates templates) =>
        templates.Register(TemplatePath, static () => Kit.Decor("wind-arrow").With(new Canvas { Order = QZ_GameNerraBoard.UpperOrder }));

    /// <summary>Marks every other cell: on all of them it would be clutter.</summary>
    public static void Mark(IReadOnlyList<QZ_NerraBlockInstance> cells)
    {
        foreach (var cell in cells)
            if (cell.IsSceneBlock() && (cell.Coord.x + cell.Coord.y) % 2 == 0)
                foreach (var way in cell.DropOutPriority)
                    if (way is { Priority: DropPriorityType.High, Dir: PuzzleDir.Up or PuzzleDir.Left or PuzzleDir.Right }
                        && cell.GetCoordNeighbour(way.Dir)?.IsSceneBlock() == true)
                        Add(cell, QZ_NerraDirUtility.ToVector2(way.Dir));
    }

    private static void Add(QZ_NerraBlockInstance cell, Vector2 way)
    {
        var arrow = Host.Current.Templates.Instantiate(TemplatePath, cell.SceneBlock.Object);
        // Half a cell from the centre is the border itself.
        arrow.Position = new Vector3(way * QZ_GameNerraBoard.BLOCK_SIZE / 2, 0);
        // Atan2 gives the angle anticlockwise from the right: (0, 1) becomes 90 degrees and (-1,
        // 0) becomes 180.
        arrow.Angle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }
}
