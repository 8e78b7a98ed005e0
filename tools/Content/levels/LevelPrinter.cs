/*
 * Puts the text of a level together from the top down: its name as a note, the moves, other
 * fields, and then the boards. Each board gives its colours, areas, drop sets, limits and other
 * fields before its grid. RecordFields.Changed compares with a new object, so fields that still
 * have their default need no line.
 */
using System.Globalization;
using System.Text;
using Quarvel.LevelData;

namespace Content;

/// <summary>Writes a level as people author it.</summary>
public static class LevelPrinter
{
    public static string Print(QZ_GameData level)
    {
        var text = new StringBuilder();
        if (level.AssetName != "")
            text.Append($"# {level.AssetName}\n");
        text.Append($"moves {level.MoveStep}\n");
        // Names for Changed to pass over; the asset name and the moves have lines of their own
        // above.
        string[] printed = [nameof(QZ_GameData.AssetName), nameof(QZ_GameData.MoveStep), nameof(QZ_GameData.name)];
        foreach (var field in RecordFields.Changed(level, new QZ_GameData(), printed))
            text.Append($"{field}\n");
        // The word stands only between boards, so a level with a single board has no such line.
        text.AppendJoin("board\n", level.Boards.Select(Print));
        return text.ToString();
    }

    private static string Print(QZ_GameLevelData board)
    {
        var text = new StringBuilder();
        text.Append("colours ").AppendJoin(", ", board.InitSet.List.Select(colour => Invariant($"{colour.Prop.Value} {colour.ForceWeight}"))).Append('\n');
        foreach (var area in board.SubLevelDatas)
        {
            text.Append(Invariant($"area {area.Rect.Min.X} {area.Rect.Min.Y} {area.Rect.Width} {area.Rect.Height} : "));
            text.AppendJoin(", ", area.Targets.Select(target => $"{target.Type} {target.Count}")).Append('\n');
        }
        foreach (var set in board.DropSet.Drops)
        {
            // Any type other than Sequence is printed as weighted.
            text.Append($"set {set.Id} {(set.DropType == DropSetBaseType.Sequence ? "in turn" : "weighted")} : ");
            text.AppendJoin(", ", set.DropList.Select(entry => DropWords.Write(entry, set.DropType))).Append('\n');
        }
        foreach (var limit in board.DropLimit.limits)
            text.Append($"limit {limit.Prop.Type} {limit.limit}\n");
        // Both kinds of limits look alike but for the words "in all", which mark those from
        // totalLimits.
        foreach (var limit in board.DropLimit.totalLimits)
            text.Append($"limit {limit.Prop.Type} {limit.limit} in all\n");
        // Width and height are passed over because the grid below shows them.
        foreach (var field in RecordFields.Changed(board, new QZ_GameLevelData(), nameof(board.Width), nameof(board.Height)))
            text.Append($"{field}\n");
        return text + GridText.Write(board.Width, board.Height, (x, y) => CellKind.Write(board.GetBlock(x, y)!));
    }

    /// <summary>
    /// Keeps numbers the same on each machine: some cultures write 0.5 as 0,5, and commas already
    /// divide the entries of a line.
    /// </summary>
    private static string Invariant(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
