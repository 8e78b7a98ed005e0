using MarloFramework;

/// <summary>Chooses where paper planes fly, and knows where they are flying.</summary>
public static class QZ_PlaneUtility
{
    /// <summary>Of a cell that no plane may take.</summary>
    public const int INVALID_BLOCK_SCORE = -1000000;

    /// <summary>Of a cell to which another plane is flying.</summary>
    public const int TARGETING_BLOCK_SCORE = -10;

    /// <summary>Added for a cell that a plane has taken in this turn.</summary>
    public const int TARGETED_BLOCK_SCORE = -100000;

    private static readonly PerHost<List<Flight>> sTargetingBlock = new(() => []);
    private static readonly PerHost<HashSet<QZ_NerraBlockInstance>> sTargetedBlock = new(() => []);

    public static bool IsPlaneFlying => sTargetingBlock.Value.Count > 0;

    /// <summary>The cells to which planes are flying, one of them as often as planes come.</summary>
    public static IEnumerable<QZ_NerraBlockInstance> GetAllTargetingBlock() => sTargetingBlock.Value.SelectMany(flight => flight.Cells);

    /// <summary>
    /// A cell for each of so many planes, or for fewer of them when the board has no more. What is worth most comes first, and
    /// among equals one is taken at random.
    /// </summary>
    /// <param name="trigger">Where the planes start; its neighbours are hit without them.</param>
    public static List<QZ_NerraBlockInstance> GetTargetBlock(QZ_NerraBoard board, QZ_NerraBlockInstance? trigger, int count)
    {
        var scores = new PlaneScores(board, trigger);
        scores.InitScore();
        if (QZ_NerraGameMain.Instance.State == GameState.Running)
            scores.CalculateScore();
        else
            scores.CalculateScoreInFinalStage();

        foreach (var cell in GetAllTargetingBlock())
            if (cell.ParentBoard == board && scores.IsPossible(cell))
                scores[cell] = TARGETING_BLOCK_SCORE;
        foreach (var cell in sTargetedBlock.Value)
            if (cell.ParentBoard == board)
                scores[cell] += TARGETED_BLOCK_SCORE;
        return GetTopScoreBlocks(scores, count);
    }

    /// <summary>What every cell is worth to a plane that starts now.</summary>
    public static IReadOnlyList<int> GetScorePanel(QZ_NerraBoard board, QZ_NerraBlockInstance? trigger)
    {
        var scores = new PlaneScores(board, trigger);
        scores.InitScore();
        scores.CalculateScore();
        return [.. scores.Cells.Select(cell => scores[cell])];
    }

    /// <summary>A plane sets off. All parts of a larger thing count as taken.</summary>
    public static void AddTargetingBlock(QZ_NerraBlockInstance target)
    {
        var flight = new Flight(target, PartsOf(target));
        sTargetingBlock.Value.Add(flight);
        sTargetedBlock.Value.UnionWith(flight.Cells);
    }

    /// <summary>One of the planes to that cell has landed.</summary>
    public static void RemoveTargetingBlock(QZ_NerraBlockInstance target)
    {
        var index = sTargetingBlock.Value.FindIndex(flight => flight.Target == target);
        if (index >= 0)
            sTargetingBlock.Value.RemoveAt(index);
    }

    /// <summary>A new turn: every cell may be taken again.</summary>
    public static void ResetTargetedBlock() => sTargetedBlock.Value.Clear();

    /// <summary>A level begins or is left: nothing flies.</summary>
    public static void Reset()
    {
        sTargetingBlock.Value.Clear();
        ResetTargetedBlock();
    }

    private static List<QZ_NerraBlockInstance> GetTopScoreBlocks(PlaneScores scores, int count)
    {
        var buckets = new SortedDictionary<int, List<QZ_NerraBlockInstance>>(Comparer<int>.Create(static (a, b) => b.CompareTo(a)));
        foreach (var cell in scores.Cells)
        {
            if (!scores.IsPossible(cell))
                continue;
            if (!buckets.TryGetValue(scores[cell], out var bucket))
                buckets[scores[cell]] = bucket = [];
            bucket.Add(cell);
        }

        var picked = new List<QZ_NerraBlockInstance>();
        var excludedList = new HashSet<QZ_NerraBlockInstance>();
        while (picked.Count < count && buckets.Count > 0)
        {
            var (score, bucket) = buckets.First();
            bucket.RemoveAll(excludedList.Contains);
            if (bucket.Count == 0)
            {
                buckets.Remove(score);
                continue;
            }
            var cell = bucket[DrumoRandom.Range(0, bucket.Count)];
            picked.Add(cell);
            excludedList.UnionWith(PartsOf(cell));
        }
        return picked;
    }

    /// <summary>The cell, and those of all other parts of what stands there.</summary>
    private static QZ_NerraBlockInstance[] PartsOf(QZ_NerraBlockInstance cell) =>
        cell.StayingNode?.GetSiblingNodes() is { } parts
            ? [cell, .. parts.Select(part => part.StayingBlock).OfType<QZ_NerraBlockInstance>().Where(part => part != cell)]
            : [cell];

    private sealed record Flight(QZ_NerraBlockInstance Target, QZ_NerraBlockInstance[] Cells);
}
