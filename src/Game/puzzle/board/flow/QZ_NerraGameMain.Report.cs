using static QZ_GameTargetType;

/// <summary>What was left to do, for the reports of a level's end.</summary>
public sealed partial class QZ_NerraGameMain
{
    public int GetTotalTargetLeftCount() => _SceneInstance.GetLeftTargetsCount();

    /// <summary>Each kind with its open count, as in "Blue,12;Ice,3;".</summary>
    public string GetTargetLeft() => string.Concat(_SceneInstance.GetTargets().Select(target => $"{target.Type},{target.Count};"));

    /// <summary>The same, but with the hits that are still needed where pieces take several.</summary>
    public string GetTargetLeftHP() => string.Concat(_SceneInstance.GetTargets().Select(target => $"{target.Type},{target.Type switch
    {
        Nut or Cake or DogRock or MusicBox => HitPoints(QZ_TargetToNodeTypeConfiguration.TargetToNodeType(target.Type)),
        ClearIce => Lives(Cells, PopableElementType.Ice),
        Cherry => Lives(Cells.Where(cell => cell.StayingNode?.Type == NodeType.Cherry), PopableElementType.Jelly),
        _ => target.Count,
    }};"));

    private IEnumerable<QZ_NerraBlockInstance> Cells => _SceneInstance.Boards.SelectMany(board => board.Blocks);

    private int HitPoints(NodeType type) => Cells.Sum(cell => cell.StayingNode is { } node && node.Type == type ? node.HitPoint : 0);

    private static int Lives(IEnumerable<QZ_NerraBlockInstance> cells, PopableElementType type) =>
        cells.Sum(cell => (cell.PuzzleStatuses.Find(type) as QZ_NerraState)?.Life ?? 0);
}
