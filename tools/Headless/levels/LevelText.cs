using Quarvel.LevelData;

namespace Headless;

/// <summary>A level as its file describes it, and the line of each part for those who find a fault in it.</summary>
public sealed class LevelText(string file, Problems problems)
{
    private readonly Dictionary<object, int> lines = new(ReferenceEqualityComparer.Instance);

    public string File { get; } = file;
    public QZ_GameData Data { get; } = new();

    /// <summary>Whether the file could be read. Only then do the rules make sense.</summary>
    public bool IsComplete { get; internal set; }

    /// <summary>Notes where a record was written. The content of a cell stands where its character is explained.</summary>
    internal void Place(object record, int line) => lines[record] = line;

    /// <param name="record">Any part of <see cref="Data"/>: a board, an area, a target, a cell, its node, a layer, a set ...</param>
    public void Refuse(object record, string rule) => problems.Add(File, lines.GetValueOrDefault(record), rule);

    /// <summary>All cells of a board with their places.</summary>
    public static IEnumerable<(int X, int Y, BlockData Cell)> Cells(QZ_GameLevelData board) =>
        board.PuzzleBlocks.Select((cell, index) => (index % board.Width, index / board.Width, cell));
}
