using Quarvel.LevelData;

namespace Content;

/// <summary>
/// What a level must hold. Each rule prevents a crash, a board that never comes to rest or a level that can't be won.
/// </summary>
public sealed class LevelRules(PuzzleTables tables)
{
    public void Check(LevelText level)
    {
        foreach (var board in level.Data.Boards)
        {
            GridRules.Check(level, board);
            GeneratorRules.Check(level, board, tables);
            TeleportRules.Check(level, board);
            NodeRules.Check(level, board, tables);
            LayerRules.Check(level, board);
            GroupRules.Check(level, board);
            ContentRules.Check(level, board, tables);
        }
        TargetRules.Check(level, tables);
    }

    /// <summary>A cell that is played: no hole and no generator.</summary>
    public static bool IsPlayed(BlockData cell) => cell is { InvalidBlock: false, Generating: false };
}
