/*
 * Compares the cells that an item, pair or hammer damages with drawings of the board. SideBySide
 * cuts the drawings in Boards apart into a dictionary, whose keys feed the theory through Names.
 * For each name, Level turns the drawing into a level text, the test taps the one marked cell,
 * waits for the turn to end and draws the board again. Both drawings must be equal, so each one is
 * set-up and expectation at once.
 */
using Quarvel.UI;

namespace Tests.Puzzle.Items;

/// <summary>Which cells each item, pair and hammer hits, on a board of boxes with three points.</summary>
public sealed class ReachTests
{
    /// <summary>
    /// A drawing starts every 16 characters and is 9 wide. Each row must reach to the end of the
    /// last drawing in its block, or Substring throws.
    /// </summary>
    private const int Column = 16, Width = 9;

    /// <summary>
    /// A dot is a box that stays whole, an x one that loses a point. The capital is tapped: h and v are rockets, b a bomb, p a
    /// plane, c a colour ball, g a gun. r is a red tile and n a nut, which planes want. 1 and 2 are the boxes under the hammers.
    /// </summary>
    private const string Boards = """
        rocket          upright rocket  bomb            hammer          super hammer
        .........       ....x....       .........       rr.......       rr..x....
        .........       ....x....       ...xxx...       .........       ....x....
        .........       ....x....       ..xxxxx..       .........       ....x....
        xxxxHxxxx       ....V....       ..xxBxx..       ....1....       xxxx2xxxx
        .........       ....x....       ..xxxxx..       .........       ....x....
        .........       ....x....       ...xxx...       .........       ....x....
        .........       ....x....       .........       .........       ....x....

        two rockets     rocket, bomb    two bombs       the strongest   two balls
        ....x....       ...xxx...       ..xxxxx..       ...xxx...       xxxxxxxxx
        ....x....       ...xxx...       .xxxxxxx.       ...xxx...       xxxxxxxxx
        ....x....       xxxxxxxxx       .xxxxxxx.       xxxxxxxxx       xxxxxxxxx
        xxxhHxxxx       xxxbHxxxx       .xxbBxxx.       xxxvHbxxx       xxxcCxxxx
        ....x....       xxxxxxxxx       .xxxxxxx.       xxxxxxxxx       xxxxxxxxx
        ....x....       ...xxx...       .xxxxxxx.       ...xxx...       xxxxxxxxx
        ....x....       ...xxx...       ..xxxxx..       ...xxx...       xxxxxxxxx

        ball            ball, bomb      gun             gun, bomb
        .........       .........       ....xxx..       .........
        .x.......       .....xxx.       xxx.xxx..       .....xxx.
        xCx...x..       bC..xxxxx       xxxxxxx..       ....xxxxx
        .x...xrx.       ....xxrxx       xGxxrrrr.       bG..xxrxx
        ......x..       ....xxxxx       xxxxxxx..       ....xxxxx
        .........       .....xxx.       xxx.xxx..       .....xxx.
        .........       .........       ....xxx..       .........

        plane           plane, rocket   plane, upright  plane, bomb     two planes
        .xxx.....       xxxxxxxxx       xxxxxxxxx       xxxxx....       xxxxx.xxn
        xxxxx....       xPhxxxxxx       xPvxxxxxx       xPbxx....       xPpxx.xxx
        xxPxx....       xxxxxxxxx       xxxxxxxxx       xxxxx....       xxxxx..xx
        xxxxx....       xxx......       xxx....x.       xxxxx....       xxxxx....
        .xxx.....       xxx......       xxx....x.       xxxx.xxx.       xxxx.....
        .........       xxx......       xxx....x.       ....xxxxx       .........
        .........       xxx......       xxx....x.       ....xxnxx       .......xx
        .......n.       xxxxxxxnx       xxx....n.       ....xxxxx       ......xxx
        .........       xxx......       xxx....x.       .....xxx.       ......xxn
        """;

    private const string Cells = """
        cell x : LockedNone 3
        cell h : H1
        cell v : V1
        cell b : Area3
        cell p : Cross
        cell c : All Red
        cell w : SuperGun
        cell r : Normal Red
        cell n : Nut
        """;

    /// <summary>
    /// Blank lines part the blocks of drawings, and two equal names would make ToDictionary throw.
    /// </summary>
    private static readonly Dictionary<string, string[]> boards = Boards.ReplaceLineEndings("\n").Split("\n\n").SelectMany(SideBySide).ToDictionary();

    public static TheoryData<string> Names => [.. boards.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void These_boxes_lose_a_point(string name)
    {
        var rows = boards[name];
        using var rig = new LevelRig(20, Level(rows));
        rig.UntilIdle();
        // The drawing runs from the top down, the board's y from the bottom up: of 7 rows the
        // first is y = 7 and the last y = 1. Columns begin at 1, inside the rim.
        var marks = rows.SelectMany((row, y) => row.Select((mark, x) => (Mark: mark, Cell: LevelRig.Board.GetBlock(1 + x, rows.Length - y)!))).ToList();
        var tapped = marks.Single(place => char.IsUpper(place.Mark) || char.IsDigit(place.Mark));
        // The digit 1 gives power 0 and 2 gives power 1, the index of both the item id and its
        // button.
        if (char.IsDigit(tapped.Mark))
            Arm(rig, tapped.Mark - '1');
        rig.Tap(tapped.Cell);
        // Waits for the turn to begin first; otherwise the next wait could end at once, before
        // anything was hit.
        rig.Until(() => !LevelRig.CanTap);
        rig.Until(() => LevelRig.CanTap || LevelRig.Game.State != GameState.Running);

        // A question mark is an item or a nut that was left standing.
        var seen = string.Concat(marks.Select(place => (place.Cell.StayingNode, place.Mark) switch
        {
            ({ Type: NodeType.LockedNone, HitPoint: 3 }, _) => '.',
            ({ Type: NodeType.LockedNone }, var mark) => char.IsDigit(mark) ? mark : 'x',
            ({ Type: not NodeType.Normal, HitPoint: > 0 }, _) => '?',
            (_, var mark) => mark,
        })).Chunk(Width).Select(row => new string(row)).ToArray();
        // A box with its 3 points reads as a dot and a weaker one as x, or as its digit under a
        // hammer. The full box has to be matched first, since the next arm takes a box of any
        // strength. Tiles and empty cells give back the mark they were drawn with.
        Assert.True(rows.SequenceEqual(seen), $"{string.Join('\n', seen)}\n{rig.Describe()}");
        Assert.Empty(rig.Faults);
    }

    /// <summary>
    /// Adds the item first so that there is one to arm, then allows three frames for the tap on the
    /// button.
    /// </summary>
    private static void Arm(LevelRig rig, int power)
    {
        VZ_UserItemManager.Instance.AddItem(QZ_NerraHUD.ITEM_IDS[power], 1);
        rig.Host.Input.Tap(QZ_LevelInspectorManager.Instance.ItemButtonList[power].OnScreen());
        rig.Step(3);
    }

    /// <summary>
    /// Letters stay except g, which becomes w, and dots and digits become x, the box: the row
    /// xGxxrrrr. turns into x w x x r r r r x. A rim of dots goes round it all, 11 wide for a width
    /// of 9.
    /// </summary>
    private static string Level(string[] rows)
    {
        var rim = string.Join(' ', Enumerable.Repeat('.', Width + 2));
        // In a level, g is the generator.
        var grid = rows.Select(row => string.Join(' ', row.ToLowerInvariant().Select(mark => mark == 'g' ? 'w' : char.IsLetter(mark) ? mark : 'x')));
        return $"# Boxes\nmoves 9\ncolours Red 1\narea 1 1 {Width} {rows.Length} : Nut 9\n{Cells}\ngrid\n{rim}\n. {string.Join(" .\n. ", grid)} .\n{rim}\n";
    }

    private static IEnumerable<(string Name, string[] Rows)> SideBySide(string block)
    {
        // The first line holds the names and the rest the rows; name i belongs to the characters
        // from 16i to 16i + 8. The last name may be shorter than 16, as Chunk gives what is left.
        var lines = block.Split('\n');
        return lines[0].Chunk(Column).Select((name, i) => (new string(name).Trim(), lines[1..].Select(line => line.Substring(i * Column, Width)).ToArray()));
    }
}
