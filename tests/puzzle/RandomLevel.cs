/*
 * Writes the text of a level from a seed, in the words of a level file. The same seed gives the
 * same text, so a failing board can be made again from its number, as long as the order of the
 * random draws stays as it is.
 */
using System.Text;

namespace Tests.Puzzle;

/// <summary>Levels that nobody would draw: holes, obstacles, teleports and generator sets in random places.</summary>
internal static class RandomLevel
{
    /// <summary>
    /// The empty last line ends the text with a line break, without which the word grid would join
    /// the last limit.
    /// </summary>
    private const string Cells = """
        cell c : LockedNone 2
        cell b : LockedNoneBrick 3
        cell w : PropBlocker
        cell s : SafeBox 2
        cell e : *, CanDropCollect true
        cell a : g, DropSetId 3
        cell q : g, DropSetId 4
        cell 1 : *, TeleType In, TeleGroup 1
        cell 2 : *, TeleType Out, TeleGroup 1
        set 3 in turn : Normal Red, Normal Blue, PropBlocker
        set 4 weighted : Normal Yellow 30, LockedNoneBrick 2 10, Normal Red 30
        limit PropBlocker 6
        limit LockedNoneBrick 6

        """;

    public static string Text(int seed)
    {
        var random = new Random(seed);
        // The upper bound is left out, so both sides run from 3 to 9. The grid adds a rim of one
        // cell around them: generators on top, holes elsewhere.
        var (width, height) = (random.Next(3, 10), random.Next(3, 10));
        var grid = new char[height + 2, width + 2];
        for (var y = 0; y < height + 2; y++)
            for (var x = 0; x < width + 2; x++)
                grid[y, x] = x == 0 || x == width + 1 || y == height + 1 ? '.' : y == 0 ? 'g' : Pick(random);

        // Rows count from the top. The entry lies above the exit, so that no way leads in a circle.
        if (random.Next(2) == 0)
        {
            var entry = random.Next(1, height);
            grid[entry, random.Next(1, width + 1)] = '1';
            // The exit takes a row from entry + 1 to the last. The entry stops one row earlier, so
            // at least one row is left.
            grid[random.Next(entry + 1, height + 1), random.Next(1, width + 1)] = '2';
        }
        for (var x = 1; x <= width; x++)
            if (random.Next(5) == 0)
                grid[0, x] = random.Next(2) == 0 ? 'a' : 'q';

        var text = new StringBuilder($"moves 20\ncolours Blue 100, Green 100, Red 100, Yellow 100\narea 1 1 {width} {height} : Blue 20\n{Cells}grid\n");
        for (var y = 0; y < height + 2; y++)
            text.AppendLine(string.Join(' ', Enumerable.Range(0, width + 2).Select(x => grid[y, x])));
        return text.ToString();
    }

    /// <summary>
    /// The bounds add up: 8 in 100 are holes, 4 c, 4 b, 3 w, 1 s, and the other 80 plain cells.
    /// </summary>
    private static char Pick(Random random) => random.Next(100) switch
    {
        < 8 => '.',
        < 12 => 'c',
        < 16 => 'b',
        < 19 => 'w',
        < 20 => 's',
        _ => '*',
    };
}
