/*
 * Writes the text of an 8 by 8 level from a seed. Text picks the kinds, then walks the grid row by
 * row, filling one builder with cell definitions and another with the rows that refer to them, and
 * joins both at the end. All chance comes from one seeded generator, so adding, dropping or
 * reordering a draw changes the level of every seed.
 */
using System.Text;

namespace Content;

/// <summary>Levels that nobody would draw: three kinds of obstacles wherever chance puts them.</summary>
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
    ];

    public static string Text(int seed)
    {
        var random = new Random(seed);
        // Picks with repetition, so a level may have fewer than three different kinds.
        var kinds = random.GetItems(Kinds, 3);
        var (cells, grid) = (new StringBuilder(), new StringBuilder());
        var pieces = 0;
        for (var y = 0; y < Size; y++)
        {
            grid.Append("\n.");
            for (var x = 0; x < Size; x++)
            {
                // Two of three cells stay plain on average.
                if (random.Next(3) > 0)
                {
                    grid.Append(" *");
                    continue;
                }
                // Each piece gets its own letter, at most 64 of them. The count goes up here, so
                // the first piece has the letter U+4E00 but the number 1 in its text.
                var letter = (char)('\u4e00' + pieces++);
                cells.AppendLine($"cell {letter} : {string.Format(kinds[random.Next(kinds.Length)], pieces)}");
                grid.Append(' ').Append(letter);
            }
            grid.Append(" .");
        }
        // The border makes the grid 10 by 10, which is why the area begins at 1 1.
        return $"moves 25\ncolours Red 100, Yellow 100, Green 100, Blue 100\narea 1 1 {Size} {Size} : Blue 40\n{cells}grid\n"
            + $". {string.Join(' ', Enumerable.Repeat('g', Size))} .{grid}\n{string.Join(' ', Enumerable.Repeat('.', Size + 2))}\n";
    }
}
