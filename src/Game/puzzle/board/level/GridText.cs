using System.Globalization;
using System.Text;

/// <summary>
/// Writes a grid as people write levels: one character for each cell, the top row first, and above it what each
/// character stands for.
/// </summary>
public static class GridText
{
    /// <summary>Characters that always mean the same and need no line of their own.</summary>
    public static readonly IReadOnlyDictionary<string, char> Known = new Dictionary<string, char>
    {
        ["."] = '.', ["g"] = 'g', ["*"] = '*',
        ["Normal Cyan"] = 'C', ["Normal Yellow"] = 'Y', ["Normal Green"] = 'G',
        ["Normal Blue"] = 'B', ["Normal Red"] = 'R', ["Normal Purple"] = 'P',
    };

    private const string Spare = "abcdefhijklmnopqrstuvwxyz0123456789ADEFHIJKLMNOQSTUVWXZ+-=!?%&@$";

    /// <param name="describe">What lies on the cell x, y, in the words of a cell line.</param>
    public static string Write(int width, int height, Func<int, int, string> describe)
    {
        var marks = new Dictionary<string, char>(Known);
        var legend = new StringBuilder();
        var grid = new StringBuilder("grid\n");
        for (var y = height - 1; y >= 0; y--)
            for (var x = 0; x < width; x++)
            {
                var cell = describe(x, y);
                if (!marks.TryGetValue(cell, out var mark))
                {
                    marks[cell] = mark = FreeMark(cell, marks);
                    legend.Append(CultureInfo.InvariantCulture, $"cell {mark} : {cell}\n");
                }
                grid.Append(mark).Append(x < width - 1 ? ' ' : '\n');
            }
        return $"{legend}{grid}";
    }

    /// <summary>The first letter of the name where it is free.</summary>
    private static char FreeMark(string cell, Dictionary<string, char> marks)
    {
        var wish = cell.ToLowerInvariant().FirstOrDefault(char.IsAsciiLetter);
        return Spare.Contains(wish) && !marks.ContainsValue(wish) ? wish : Spare.FirstOrDefault(mark => !marks.ContainsValue(mark), '~');
    }
}
