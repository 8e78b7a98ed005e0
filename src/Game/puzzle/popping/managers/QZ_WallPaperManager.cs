using static QZ_NerraScene;

/// <summary>Knows where wallpaper hangs and which of it is being peeled, and decides in which direction it peels.</summary>
public sealed class QZ_WallPaperManager
{
    /// <summary>How long a peeled cell still counts as papered.</summary>
    private const float PopTime = 0.2f;

    private readonly Dictionary<int, WallPaperStatu> _wallPaperDic = [];

    /// <summary>The cells on the way of a sweep.</summary>
    private readonly HashSet<int> _wallPaperLockedSet = [];

    public enum WallPaperStatu { None = 0, Exist = 1, Poping = 2 }

    public void AddWallPaper(QZ_NerraBlockInstance block) => _wallPaperDic[block.Index] = WallPaperStatu.Exist;

    /// <summary>Whether wallpaper hangs behind the cell, seen in that direction.</summary>
    public bool HasOpposite(QZ_NerraBlockInstance block, PuzzleDir dir) =>
        dir != PuzzleDir.None && block.GetCoordNeighbour(QZ_NerraDirUtility.GetOppositeDir(dir)) is { } behind && StatusOf(behind) != WallPaperStatu.None;

    /// <summary>Whether a sweep may start at the cell: from the edge of the paper, and with no other sweep on its way.</summary>
    public bool CanPop(QZ_NerraBlockInstance block, PuzzleDir dir, bool bSkipOppositeCheck)
    {
        if (!bSkipOppositeCheck && HasOpposite(block, dir))
            return false;
        while (StatusOf(block) == WallPaperStatu.Exist && dir != PuzzleDir.None && !IsLocked(block)
            && block.GetCoordNeighbour(dir) is { InvalidBlock: false } next)
            block = next;
        return StatusOf(block) != WallPaperStatu.Poping && !IsLocked(block);
    }

    /// <summary>How many papered cells follow each other from this one on.</summary>
    public int GetCount(QZ_NerraBlockInstance? block, PuzzleDir dir)
    {
        var count = 0;
        for (; block != null && StatusOf(block) == WallPaperStatu.Exist; block = block.GetCoordNeighbour(dir))
            count++;
        return count;
    }

    /// <summary>The way in which the paper peels that a hit touches: away from where the hit comes from.</summary>
    /// <param name="dir">The direction of the hit itself, which decides when it has one.</param>
    public PuzzleDir GetPuzzleDir(QZ_NerraBlockInstance trigger, QZ_NerraBlockInstance wallBlock, PuzzleDir dir)
    {
        if (dir != PuzzleDir.None)
            return dir;
        var way = wallBlock.Coord - trigger.Coord;
        var vertical = way.y > 0 ? PuzzleDir.Up : PuzzleDir.Down;
        var horizontal = way.x > 0 ? PuzzleDir.Right : PuzzleDir.Left;
        if (way.x == 0)
            return vertical;
        if (way.y == 0 || !CanPop(wallBlock, vertical, false))
            return horizontal;
        if (!CanPop(wallBlock, horizontal, false))
            return vertical;
        var (high, wide) = Math.Abs(way.x) == Math.Abs(way.y)
            ? (GetCount(wallBlock, vertical), GetCount(wallBlock, horizontal))
            : (Math.Abs(way.y), Math.Abs(way.x));
        return high > wide ? vertical : horizontal;
    }

    /// <summary>A sweep starts: no other one may cross its line.</summary>
    public void Pop(QZ_NerraBlockInstance block, PuzzleDir dir)
    {
        _wallPaperLockedSet.Add(block.Index);
        while (dir != PuzzleDir.None && StatusOf(block) == WallPaperStatu.Exist && block.GetCoordNeighbour(dir) is { } next)
        {
            block = next;
            if (StatusOf(block) == WallPaperStatu.Exist)
                _wallPaperLockedSet.Add(block.Index);
        }
    }

    /// <summary>The paper of a cell is peeled off.</summary>
    public void Pop(QZ_NerraBlockInstance block)
    {
        _wallPaperDic[block.Index] = WallPaperStatu.Poping;
        LogicTimer.Instance.StartTimer(PopTime, () =>
        {
            _wallPaperDic.Remove(block.Index);
            _wallPaperLockedSet.Remove(block.Index);
        });
    }

    /// <summary>A sweep is over: where something kept it from the paper, that can be peeled later.</summary>
    public void Release(IEnumerable<QZ_NerraBlockInstance> cells)
    {
        foreach (var block in cells)
            if (StatusOf(block) == WallPaperStatu.Exist)
                _wallPaperLockedSet.Remove(block.Index);
    }

    private WallPaperStatu StatusOf(QZ_NerraBlockInstance block) => _wallPaperDic.GetValueOrDefault(block.Index);

    private bool IsLocked(QZ_NerraBlockInstance block) => _wallPaperLockedSet.Contains(block.Index);
}
