/*
 * Holds the rules for level texts against broken examples and against the shipped levels. A text
 * goes through LevelParser and, if it is complete, through LevelRules; both report to the same
 * Problems, so one list answers for both stages. The shipped levels must pass without a problem,
 * stay the same when printed and parsed again, and come to rest when played. The folder and the
 * tables are read into static fields and shared by the cases.
 */
using Content;

namespace Tests.Puzzle.Levels;

public class LevelRuleTests
{
    /// <summary>
    /// The first line of a grid is its top row, and y counts up from 0 at the bottom line. An area
    /// is given as x, y, width and height, so area 1 1 3 3 covers just the nine tiles here, with
    /// the row of g above them at y = 4.
    /// </summary>
    private const string Plain = ". g g g .\n. * * * .\n. * * * .\n. * * * .\n. . . . .";
    /// <summary>
    /// Here a is the tile (3, 1), in the bottom row of the area, for cases about what may lie in a
    /// cell.
    /// </summary>
    private const string Inside = ". g g g .\n. * * * .\n. * * * .\n. * * a .\n. . . . .";
    /// <summary>
    /// Here a takes the place of the first g, at (1, 4) and so above the area, for cases about the
    /// cells that nodes come in by.
    /// </summary>
    private const string AtTop = ". a g g .\n. * * * .\n. * * * .\n. * * * .\n. . . . .";
    private const string Head = "colours Red 1\narea 1 1 3 3 : Red 1\n";

    /// <summary>
    /// Must stay above tables: static fields get their values in the order of the text, and the
    /// tables would otherwise be read from a null path.
    /// </summary>
    private static readonly string content = Path.Combine(Repository.Root, "content");
    /// <summary>
    /// Problems met while reading the tables go to a list of their own and so can't be taken for
    /// those of a case.
    /// </summary>
    private static readonly PuzzleTables tables = PuzzleTables.Read(content, new Problems());

    /// <summary>What the message says, the lines of the level, its grid. The mark &lt;&lt; stands on the line to be reported.</summary>
    public static TheoryData<string, string, string> Broken => new()
    {
        { "the grid has 12", "colours Red 1 <<\narea 1 1 1 1 : Red 1", ". . . . . . . . . . . .\n. * . . . . . . . . . .\n. . . . . . . . . . . ." },
        { "the top row 3", "colours Red 1\narea 1 1 1 1 : Red 1", ". . .\n. * .\n. . <<" },
        { "outermost", "colours Red 1\narea 0 1 2 1 : Red 1", ". . .\n* * . <<\n. . ." },
        { "columns are played", "colours Red 1 <<\narea 0 1 10 1 : Red 1", ". . . . . . . . . . .\n* * * * * * * * * * .\n. . . . . . . . . . ." },
        { "not the box", "colours Red 1\narea 1 1 3 4 : Red 1 <<", Plain },
        { "belongs to no area", "colours Red 1\narea 1 1 3 2 : Red 1", ". g g g .\n. * * * . <<\n. * * * .\n. * * * .\n. . . . ." },
        { "no colours", "area 1 1 3 3 : Red 1 <<", Plain },
        { "no target", "colours Red 1\narea 1 1 3 3 : <<", Plain },
        { "twice", "colours Red 1\narea 1 1 3 3 : Red 1, Red 2 <<", Plain },
        { "at least 1", "colours Red 1\narea 1 1 3 3 : Red 0 <<", Plain },
        { "shows 0 kinds", "moves 9 <<\ncolours Red 1\narea 1 1 3 3 : DropOut 1", Plain },
        { "shows 5 kinds", "moves 9 <<\ncolours Red 1\narea 1 1 3 3 : Red 1, Blue 1, Cake 1, Nut 1, Foam 1", Plain },
        { "no row", "colours Red 1\narea 1 1 3 3 : Egg 1 <<", Plain },
        { "last area", "colours Red 1\narea 1 2 3 2 : DropCollect 1 <<\narea 1 1 3 1 : Red 1", Plain },
        { "grass is counted", "colours Red 1\narea 1 2 3 2 : ClearGrass 1 <<\narea 1 1 3 1 : Red 1", Plain },
        { "hold a node", Head + "cell a : *, Generating true <<", AtTop },
        { "can't be a hole", Head + "cell a : g, InvalidBlock true <<", AtTop },
        { "no set 3", Head + "cell a : g, DropSetId 3 <<", AtTop },
        { "no set 4", Head + "set 3 in turn : set 4 <<", Plain },
        { "two sets 3", Head + "set 3 in turn : Normal\nset 3 in turn : Normal <<", Plain },
        { "contains itself", Head + "set 3 in turn : Normal, set 3 <<", Plain },
        { "plain tiles can't be limited", Head + "limit Normal 5 <<", Plain },
        { "two teleports", Head + "cell a : *, TeleportInGroup 1 <<", ". g g g .\n. a a * .\n. * * * .\n. * * * .\n. . . . ." },
        { "no entry", Head + "cell a : *, TeleType Out, TeleGroup 1 <<", ". g g g .\n. a * * .\n. * * * .\n. * * * .\n. . . . ." },
        { "in a circle", Head + "cell a : *, TeleportInGroup 1\ncell b : *, TeleportOutGroup 1", ". g g g .\n. b * * .\n. * * * .\n. a * * . <<\n. . . . ." },
        { "no node that can lie", Head + "cell a : HV1 <<", Inside },
        { "more hit points", Head + "cell a : H1 2 <<", Inside },
        { "more hit points", Head + "cell a : Launcher 4 <<", Inside },
        { "more hit points", Head + "cell a : Normal 2 <<", Inside },
        { "more hit points", Head + "set 3 weighted : Normal 9, MusicBox 4 1 <<", Plain },
        { "begin at 1", Head + "cell a : Nut 0 <<", Inside },
        { "same layer", Head + "cell a : DropCollect + FoodBag 1 <<", Inside },
        { "bag of 2", Head + "cell a : Normal Red 2 + FoodBag 2 <<", Inside },
        { "needs jelly", Head + "cell a : Cherry + Jelly 1 + Chain 1 <<", Inside },
        { "vine id", Head + "cell a : SubVine, PreSetGroupID 1 <<", Inside },
        { "strength 3", Head + "cell a : * + Ice 3 <<", Inside },
        { "under ice", Head + "cell a : * + Hidden 1 <<", Inside },
        {
            "popsicles don't fit",
            "colours Red 1 <<\nRandomPopsicleSizeList 1 2\nRandomPopsicleSizeList 2 1\narea 1 1 3 3 : Red 1\ncell a : * + Ice 1",
            ". g g g .\n. a * * .\n. a * * .\n. a * * .\n. . . . ."
        },
        { "PreSetGroupID above 0", Head + "cell a : Cracker <<", Inside },
        {
            "two kinds of things",
            Head + "cell a : Cracker, PreSetGroupID 1 <<\ncell b : SubVine, PreSetGroupID 1, VineId 11101",
            ". g g g .\n. * * * .\n. * * b .\n. * a * .\n. . . . ."
        },
        { "2 x 2", Head + "cell a : SubRobot, PreSetGroupID 1", ". g g g .\n. * * * .\n. * * * .\n. a a a . <<\n. . . . ." },
        { "4 pieces", Head + "cell a : SubSnowMan 2, PreSetGroupID 1 <<", ". g g g .\n. * * * .\n. a a * .\n. a a * .\n. . . . ." },
        { "random cherries", "colours Red 1\nRandomCherryCount 1 1\narea 1 1 3 3 : Red 1\ncell a : Cracker + Jelly 1, PreSetGroupID 1 <<", Inside },
        { "numbers above 0", "colours Red 1 <<\nRandomMusicCount 0 1\narea 1 1 3 3 : Red 1", Plain },
        {
            "share 1 sets",
            "colours Red 1 <<\nRandomSurpriseBoxCount 1 5\nset 5 in turn : HV1\narea 1 1 3 3 : Red 1\ncell a : SurpriseBox, PreSetGroupID 1",
            ". g g g .\n. * * * .\n. * * * .\n. a a * .\n. . . . ."
        },
        { "gifts need", Head + "cell a : Gift Red <<", Inside },
        { "gift can't hold HV1", Head + "set 101 weighted : HV1 1 <<", Plain },
        { "needs a set", Head + "cell a : SurpriseBox <<", Inside },
        { "Jupiter can't hold HV1", Head + "set 7 in turn : HV1 <<\ncell a : Jupiter, DropSetId 7", Inside },
        { "SurpriseBox can't hold set 8", Head + "set 7 in turn : set 8 <<\nset 8 in turn : Normal\ncell a : SurpriseBox, DropSetId 7", Inside },
        { "needs a colour", Head + "set 7 in turn : Normal <<\ncell a : ColorRocket, DropSetId 7", Inside },
        { "each of its 1 colours", Head + "set 7 in turn : Normal Red\ncell a : ColorRocket 2, DropSetId 7 <<", Inside },
        { "can run dry", Head + "set 3 weighted : Nut 5 <<\ncell a : g, DropSetId 3", AtTop },
        { "HV1 is no node", Head + "set 3 in turn : Normal, HV1 <<\ncell a : g, DropSetId 3", AtTop },
        { "DogRock can't fall", Head + "set 3 in turn : Normal, DogRock <<\ncell a : g, DropSetId 3", AtTop },
        { "no kind of node 'Nutt'", Head + "cell a : Nutt 1 <<", Plain },
        { "begins no line", Head + "colors Red 1 <<", Plain },
        { "fixed meaning", Head + "cell g : Nut <<", Plain },
        { "no cell line explains 'q'", Head, ". g g g .\n. * * q . <<\n. * * * .\n. * * * .\n. . . . ." },
    };

    /// <summary>
    /// Runs once for each entry of Broken. Some entries need the grid to be understood: for "in a
    /// circle", a leads in at (1, 1), the bottom of the column, and b leads out at (1, 3), its top,
    /// so a node would fall round and round; the mark stands on the row of a. For "2 x 2", three
    /// pieces in a row share one group and can't form a square.
    /// </summary>
    [Theory]
    [MemberData(nameof(Broken))]
    public void ABrokenRuleIsReportedWithItsLine(string message, string lines, string grid)
    {
        // Without the trim, a case that passes Head alone would have an empty line before the
        // grid.
        var text = $"{lines.TrimEnd()}\ngrid\n{grid}";
        var line = Array.FindIndex(text.Split('\n'), at => at.EndsWith("<<")) + 1;

        // The mark goes with the blank before it, so the parser sees the plain line. In the case
        // "the top row 3" it stands where the third cell would be: ". . <<" becomes ". .", a row
        // of two cells under a top row of three.
        var problems = Check(text.Replace(" <<", ""));

        Assert.Contains(problems, problem => problem.StartsWith($"test.txt:{line}: ") && problem.Contains(message));
    }

    [Fact]
    public void EveryShippedLevelHoldsAllRulesAndComesBackFromItsPrint()
    {
        foreach (var file in Directory.EnumerateFiles(Path.Combine(content, "levels"), "*.txt"))
        {
            var text = File.ReadAllText(file);
            // Comes first, so that the Data compared below belongs to a level without problems.
            Assert.Empty(Check(text));

            var level = LevelParser.Parse("test.txt", text, new Problems()).Data;
            // Problems of the second reading are not looked at; what the printer lost or changed
            // shows as a difference between the two written forms.
            var printed = LevelParser.Parse("test.txt", LevelPrinter.Print(level), new Problems()).Data;
            Assert.Equal(DataAsset.Write(level), DataAsset.Write(printed));
        }
    }

    [Fact]
    public void EveryLevelComesToRestWhateverIsTaken()
    {
        // Shared by all files, so the check after the loop shows what was reported for any of them
        // and doesn't stop at the first.
        var problems = new Problems();
        var assets = new RuleAssets(content);
        foreach (var file in LevelContent.Files(new ContentFolders(content, "")))
            PlayCommand.Play(LevelContent.ReadFile(file, problems), assets, rounds: 5);

        Assert.Empty(problems.Lines);
    }

    private static IReadOnlyList<string> Check(string text)
    {
        var problems = new Problems();
        var level = LevelParser.Parse("test.txt", text, problems);
        // The rules look at a complete level only. If the parser could not finish, its own
        // problems are what comes back, so a case about syntax never gets as far as the rules.
        if (level.IsComplete)
            new LevelRules(tables).Check(level);
        return problems.Lines;
    }
}
