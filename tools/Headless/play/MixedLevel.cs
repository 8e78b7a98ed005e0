/*
 * Writes the text of a random 8 by 8 level, which OneMoreLevel can parse and serve. Text draws
 * three kinds, then walks the board row by row; an obstacle gets a letter of its own and a line
 * that defines it, and the grid at the end refers to those letters. The same seed gives the same
 * text.
 */
using System.Text;

namespace Headless;

/// <summary>Levels that nobody would draw: three kinds of obstacles in random places.</summary>
public static class MixedLevel
{
    private const int Size = 8;

    /// <summary>What a cell can hold. One with a number for each piece, written {0}, belongs to nothing beside it.</summary>
    private static readonly string[] Kinds =
    [
        "* + Ice 1", "* + Ice 2", "* + Ice 2 + Hidden 1, BlockGroupID {0}", "* + Jelly 3", "Cherry + Jelly 2", "* + Chain 2", "* + Chain2 2", "* + Brick 1",
        "* + Brick 2", "* + Brick 3", "* + Grass 1", "* + SpreadingIce 1", "* + WallPaper 1", "* + JigsawBoard 1, JigsawGroupId 1",
        "* + WaterDrop 1", "* + WaterDrop2 1", "Normal Red 3 + FoodBag 2", "Foam", "HardFoam 2", "LockedNone 2", "LockedNoneBrick 2", "PropBlocker",
        "ColoredCake Red 2", "ColoredBall Yellow", "JigsawPiece", "DiscolorBall",
        "Nut 3", "CoinNut", "CashNut", "DogRock 3", "MusicBox 3", "MusicDrum 3", "Paint", "SurpriseBox 2, DropSetId 6", "Jupiter 2, DropSetId 7",
        "ColorRocket 2, DropSetId 8", "Launcher 3", "Launcher2", "Cracker 2, PreSetGroupID 1001", "SubVine 1, PreSetGroupID 1002, VineId 11101", "PCornPiece",
        "SubRobot 2, PreSetGroupID {0}", "SubBoulder 2, PreSetGroupID {0}", "SubSnowMan 1, PreSetGroupID {0}", "SubPCornBox 1, PreSetGroupID {0}",
    ];

    /// <summary>
    /// The numbers match the DropSetId values in Kinds. The empty last line ends the text with a
    /// line break, so the first cell line starts on its own.
    /// </summary>
    private const string Sets = """
        set 6 in turn : H1, Nut, Normal Red
        set 7 in turn : DiscolorBall Red, DiscolorBall Blue, Area3
        set 8 in turn : Normal Red, Normal Blue

        """;

    public static string Text(int seed)
    {
        var random = new Random(seed);
        // Draws with replacement, so one kind may come twice.
        var kinds = random.GetItems(Kinds, 3);
        var cells = new StringBuilder(Sets);
        var grid = new char[Size, Size];
        var pieces = 0;
        for (var y = 0; y < Size; y++)
            for (var x = 0; x < Size; x++)
            {
                // Taken already by a large piece begun to the left or in the row above.
                if (grid[y, x] != 0)
                    continue;
                // Two cells in three stay plain.
                var kind = random.Next(3) > 0 ? "*" : kinds[random.Next(kinds.Length)];
                var isLarge = kind.StartsWith("Sub", StringComparison.Ordinal) && !kind.StartsWith("SubVine", StringComparison.Ordinal);
                // A large piece covers two by two cells, so it needs room to the right and below;
                // otherwise the cell turns plain. The row below needs no look, because only pieces
                // begun in this row can reach into it, and those would cover this cell or its
                // right neighbour too.
                if (kind == "*" || isLarge && (x == Size - 1 || y == Size - 1 || grid[y, x + 1] != 0))
                {
                    grid[y, x] = '*';
                    continue;
                }
                // The count goes up here, so the first piece has the first letter and number 1.
                var letter = (char)('\u4e00' + pieces++);
                cells.AppendLine($"cell {letter} : {string.Format(kind, pieces)}");
                grid[y, x] = letter;
                if (isLarge)
                    grid[y, x + 1] = grid[y + 1, x] = grid[y + 1, x + 1] = letter;
            }
        // The border makes the grid ten by ten, which is why the area starts at 1 1.
        return $"moves 25\ncolours Red 100, Yellow 100, Green 100, Blue 100\narea 1 1 {Size} {Size} : Blue 40\n{cells}grid\n"
            + $". {Row(_ => 'g')} .\n{string.Concat(Enumerable.Range(0, Size).Select(y => $". {Row(x => grid[y, x])} .\n"))}. {Row(_ => '.')} .\n";

        static string Row(Func<int, char> cell) => string.Join(' ', Enumerable.Range(0, Size).Select(cell));
    }
}
