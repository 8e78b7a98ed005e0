using static QZ_NerraScene;

public static class QZ_NerraDirUtility
{
    private static readonly PuzzleDir[] sDirectionCircleClockWise =
    [
        PuzzleDir.Up, PuzzleDir.UpRight, PuzzleDir.Right, PuzzleDir.DownRight,
        PuzzleDir.Down, PuzzleDir.DownLeft, PuzzleDir.Left, PuzzleDir.UpLeft,
    ];

    /// <summary>Down for <see cref="PuzzleDir.None"/> too: moves without a direction are judged by the cell's upper side.</summary>
    public static PuzzleDir GetOppositeDir(PuzzleDir dir) => dir switch
    {
        PuzzleDir.Down => PuzzleDir.Up,
        PuzzleDir.Left => PuzzleDir.Right,
        PuzzleDir.Right => PuzzleDir.Left,
        PuzzleDir.DownLeft => PuzzleDir.UpRight,
        PuzzleDir.DownRight => PuzzleDir.UpLeft,
        PuzzleDir.UpLeft => PuzzleDir.DownRight,
        PuzzleDir.UpRight => PuzzleDir.DownLeft,
        PuzzleDir.TeleportFrom => PuzzleDir.TeleportTo,
        PuzzleDir.TeleportTo => PuzzleDir.TeleportFrom,
        _ => PuzzleDir.Down,
    };

    /// <summary>The step to the neighbour, one cell on each axis; zero for teleports and the like.</summary>
    public static Vector2 ToVector2(PuzzleDir dir) => dir switch
    {
        PuzzleDir.Up => new(0, 1),
        PuzzleDir.Down => new(0, -1),
        PuzzleDir.Left => new(-1, 0),
        PuzzleDir.Right => new(1, 0),
        PuzzleDir.UpLeft => new(-1, 1),
        PuzzleDir.UpRight => new(1, 1),
        PuzzleDir.DownLeft => new(-1, -1),
        PuzzleDir.DownRight => new(1, -1),
        _ => Vector2.Zero,
    };

    public static PuzzleDir PatternToOrientation(QZ_NerraPatternGroup.Pattern pattern) => pattern switch
    {
        QZ_NerraPatternGroup.Pattern.LineUp => PuzzleDir.Up,
        QZ_NerraPatternGroup.Pattern.LineDown => PuzzleDir.Down,
        QZ_NerraPatternGroup.Pattern.LineLeft => PuzzleDir.Left,
        QZ_NerraPatternGroup.Pattern.LineRight => PuzzleDir.Right,
        _ => PuzzleDir.None,
    };

    public static PuzzleDir GetNextDirClockWise(PuzzleDir dir) => Turn(dir, 1);

    public static PuzzleDir GetNextDirCounterClockWise(PuzzleDir dir) => Turn(dir, -1);

    /// <summary>The main direction between two points. Unlike between cells, equal distances count as vertical.</summary>
    public static PuzzleDir GetDir(Vector3 from, Vector3 to)
    {
        if (Math.Abs(to.X - from.X) > Math.Abs(to.Y - from.Y))
            return from.X < to.X ? PuzzleDir.Right : PuzzleDir.Left;
        return from.Y < to.Y ? PuzzleDir.Up : PuzzleDir.Down;
    }

    public static PuzzleDir GetDir(QZ_NerraBlockInstance src, QZ_NerraBlockInstance dst) => GetDir(src.Coord, dst.Coord);

    /// <summary>The main direction between two cells, None for the same one. Equal distances count as horizontal.</summary>
    public static PuzzleDir GetDir(FastVector2Int src, FastVector2Int dst)
    {
        var delta = dst - src;
        if (delta == FastVector2Int.Zero)
            return PuzzleDir.None;
        if (Math.Abs(delta.x) < Math.Abs(delta.y))
            return delta.y > 0 ? PuzzleDir.Up : PuzzleDir.Down;
        return delta.x > 0 ? PuzzleDir.Right : PuzzleDir.Left;
    }

    private static PuzzleDir Turn(PuzzleDir dir, int steps)
    {
        var index = Array.IndexOf(sDirectionCircleClockWise, dir);
        var count = sDirectionCircleClockWise.Length;
        return index < 0 ? PuzzleDir.None : sDirectionCircleClockWise[(index + steps + count) % count];
    }
}
