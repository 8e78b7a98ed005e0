namespace Headless;

/// <summary>Reads a level file. What it can't read it reports, and goes on with the next line.</summary>
public sealed class LevelParser
{
    /// <summary>From the middle of one board to that of the next, in cells: only one of them is in sight.</summary>
    private const float Apart = 12;

    private readonly LevelText level;
    private readonly Problems problems;
    private readonly List<QZ_GameLevelData> boards = [];
    private BoardParser? board;
    private int number;
    private bool failed;

    private LevelParser(string file, Problems problems)
    {
        level = new LevelText(file, problems);
        this.problems = problems;
    }

    /// <param name="file">The name for messages.</param>
    public static LevelText Parse(string file, string text, Problems problems)
    {
        var parser = new LevelParser(file, problems);
        parser.ReadTitle(text);
        foreach (var line in text.Split('\n'))
        {
            parser.number++;
            parser.Guard(() => parser.ReadLine(line.Split('#')[0].Trim()));
        }
        parser.Guard(parser.FinishBoard);
        parser.level.Data.Boards = [.. parser.boards];
        parser.level.IsComplete = !parser.failed;
        return parser.level;
    }

    /// <summary>The first line names the shape: <c># Patchwork: two neighbours pop together</c>.</summary>
    private void ReadTitle(string text)
    {
        if (text.StartsWith('#'))
            level.Data.AssetName = text.Split('\n')[0].TrimStart('#').Split(':')[0].Trim();
    }

    private void Guard(Action read)
    {
        try
        {
            read();
        }
        catch (FormatException fault)
        {
            failed = true;
            problems.Add(level.File, (fault as FaultyLineException)?.Line ?? number, fault.Message);
        }
    }

    private void ReadLine(string line)
    {
        if (line == "")
            return;
        var (word, rest) = Words.First(line);
        if (word == "board" && rest == "")
        {
            FinishBoard();
            return;
        }
        if (word == "moves")
        {
            level.Data.MoveStep = Words.Whole(rest);
            level.Place(level.Data, number);
            return;
        }
        if (board is not { InGrid: true } && typeof(QZ_GameData).GetField(word) is { } field)
        {
            RecordFields.Set(level.Data, field, rest);
            return;
        }
        board ??= new BoardParser(level, number);
        board.ReadLine(line, number);
    }

    private void FinishBoard()
    {
        var finished = board ?? throw new FormatException("There is no board before this.");
        board = null;
        var data = finished.Finish();
        if (boards.Count > 0 && data.Offset == default)
            data.Offset = boards[^1].Offset + new Vector2(Apart, 0);
        boards.Add(data);
    }
}
