/*
 * Builds one QZ_GameLevelData from text. The caller makes a parser for each board, passes its
 * lines to ReadLine in order and then calls Finish. Lines before "grid" take effect at once, while
 * grid rows are only stored, since width, height and cells are worked out from all of them in
 * Finish. A faulty line in ReadLine throws a FormatException without a number; Finish throws
 * FaultyLineException, which names the row, because by then the reading has moved on. Objects are
 * registered with LevelText.Place together with the line they came from.
 */
using Quarvel.LevelData;

namespace Headless;

/// <summary>Reads the lines of one board: colours, areas, cells, sets, limits and the grid.</summary>
public sealed class BoardParser
{
    private readonly LevelText level;
    private readonly QZ_GameLevelData board = new() { SubLevelDatas = [], InitSet = new() };
    private readonly List<QZ_SubLevelData> areas = [];
    private readonly List<(string[] Marks, int Line)> rows = [];
    /// <summary>
    /// Marks and what they stand for. The fixed ones are put in by the constructor, the others by
    /// "cell" lines, which must therefore stand before the grid.
    /// </summary>
    private readonly Dictionary<string, CellKind> cells;

    public BoardParser(LevelText level, int line)
    {
        this.level = level;
        level.Place(board, line);
        cells = GridText.Known.ToDictionary(known => known.Value.ToString(), known => CellKind.Known(known.Key));
    }

    public bool InGrid { get; private set; }

    public void ReadLine(string line, int number)
    {
        // Nothing leads out of the grid: from here each line is a row, even one that begins with
        // "cell".
        if (InGrid)
        {
            rows.Add((Words.Split(line), number));
            return;
        }
        var (word, rest) = Words.First(line);
        switch (word)
        {
            // With anything after the word, the line falls through to the default case and is
            // looked up as a field.
            case "grid" when rest == "": InGrid = true; break;
            case "colours": ReadColours(rest); break;
            case "area": ReadArea(rest, number); break;
            case "cell": ReadCell(rest, number); break;
            case "set": ReadSet(rest, number); break;
            case "limit": ReadLimit(rest, number); break;
            default:
                // Any other first word must be the exact name, case included, of a public field of
                // the board.
                var field = typeof(QZ_GameLevelData).GetField(word) ?? throw new FormatException($"'{word}' begins no line.");
                RecordFields.Set(board, field, rest);
                break;
        }
    }

    public QZ_GameLevelData Finish()
    {
        if (rows.Count == 0)
            throw new FormatException("The board has no grid.");

        board.SubLevelDatas = [.. areas];
        board.Width = rows[0].Marks.Length;
        board.Height = rows.Count;
        board.PuzzleBlocks = [];
        // The text has the top row first, the board the bottom row. On a board 9 wide and 8 high,
        // cell 0 is at the bottom left and the top row starts at 7 * 9 = 63.
        foreach (var (marks, line) in Enumerable.Reverse(rows))
        {
            if (marks.Length != board.Width)
                throw new FaultyLineException(line, $"The row has {marks.Length} cells, the top row {board.Width}.");
            foreach (var mark in marks)
                board.PuzzleBlocks.Add(MakeCell(mark, line));
        }
        return board;
    }

    private BlockData MakeCell(string mark, int line)
    {
        if (!cells.TryGetValue(mark, out var kind))
            throw new FaultyLineException(line, $"no cell line explains '{mark}'.");
        var cell = kind.Make();
        level.Place(cell, line);
        // The property is traced to the line that explains the mark, or to the grid row if the
        // kind has no line of its own.
        level.Place(cell.InitProp, kind.Line > 0 ? kind.Line : line);
        foreach (var layer in cell.BlockStatus!)
            level.Place(layer, kind.Line);
        return cell;
    }

    private void ReadColours(string text)
    {
        foreach (var colour in Words.Split(text, ','))
        {
            var (name, weight) = Words.First(colour);
            board.InitSet.List.Add(new(new(NodeType.Normal, Words.Name<NodeValue>(name)), Words.Number(weight)));
        }
    }

    private void ReadArea(string text, int line)
    {
        var (head, tail) = Words.AtColon(text);
        // The four numbers before the colon are the box, the list after it the targets, each a
        // kind and a count.
        var box = Words.Split(head).Select(Words.Whole).ToArray();
        if (box.Length != 4)
            throw new FormatException("An area is x, y, width and height.");

        var area = new QZ_SubLevelData { Rect = new Rect(new Vector2(box[0], box[1]), new Vector2(box[2], box[3])) };
        foreach (var wish in Words.Split(tail, ','))
        {
            var (kind, count) = Words.First(wish);
            var target = new LevelTarget(Words.Name<QZ_GameTargetType>(kind), Words.Whole(count));
            area.Targets.Add(target);
            level.Place(target, line);
        }
        areas.Add(area);
        level.Place(area, line);
    }

    private void ReadCell(string text, int line)
    {
        var (mark, description) = Words.AtColon(text);
        // Also refuses an empty mark, so that mark[0] below exists.
        if (mark.Length != 1)
            throw new FormatException("A cell is marked by one character.");
        // Fixed marks are in the dictionary already, so without this test they would be reported
        // as explained twice.
        if (GridText.Known.Values.Contains(mark[0]))
            throw new FormatException($"'{mark}' has a fixed meaning.");
        if (!cells.TryAdd(mark, CellKind.Read(description, line)))
            throw new FormatException($"'{mark}' is explained twice.");
    }

    private void ReadSet(string text, int line)
    {
        var (head, tail) = Words.AtColon(text);
        var (id, order) = Words.First(head);
        // For "3 in turn" the id is 3 and the rest, "in turn", gives Sequence.
        var set = new DropSetConfig
        {
            Id = Words.Whole(id),
            DropType = order switch
            {
                "weighted" => DropSetBaseType.Probability,
                "in turn" => DropSetBaseType.Sequence,
                _ => throw new FormatException("A set is 'weighted' or 'in turn'."),
            },
        };
        // How an entry is read depends on the drop type, so that has to be settled first.
        foreach (var entry in Words.Split(tail, ','))
            set.DropList.Add(DropWords.Read(entry, set.DropType));
        board.DropSet.Drops.Add(set);
        level.Place(set, line);
    }

    /// <summary><c>limit KIND n</c> on the board at once, <c>limit KIND n in all</c> over the whole level.</summary>
    private void ReadLimit(string text, int line)
    {
        var (kind, rest) = Words.First(text);
        var (number, scope) = Words.First(rest);
        var limit = new DropLimit { Prop = new(Words.Name<NodeType>(kind), NodeValue.None), limit = Words.Whole(number) };
        // The scope is what remains after the number: "KIND 5" leaves "", "KIND 5 in all" leaves
        // "in all". Other words throw before any limit is added.
        var limits = scope switch
        {
            "" => board.DropLimit.limits,
            "in all" => board.DropLimit.totalLimits,
            _ => throw new FormatException($"'{scope}' can't stand here."),
        };
        limits.Add(limit);
        level.Place(limit, line);
    }
}
