/*
 * Plays levels and small boards with machines, which throw, collect or leave as a group, and
 * checks that they finish their work and let the game go on. Tests of a whole level use LevelRig
 * and read the game through its static Board, Game and Scene; tests of single hits use a BoardRig
 * made by Start. A test lets the board rest, taps or hits, steps on and then reads cells, counts
 * or faults. Waiting matters throughout, as the effects of a hit are spread over many frames.
 */
using static QZ_GameTargetType;

namespace Tests.Puzzle.Nodes;

/// <summary>Nodes that do more with their hit points than lose them.</summary>
public sealed class MachineTests
{
    /// <summary>Three tiles lie over the machine, which throws onto four. The safe keeps the place of the fourth.</summary>
    private const string Crowded = """
        # Crowd: no room for what is thrown
        moves 9
        LaunchWaterDropCount 4
        colours Red 1
        area 1 1 4 3 : Blue 99
        cell s : SafeBox 1
        cell l : Launcher 1
        cell b : SurpriseBox 1, DropSetId 6
        cell p : SubPCornBox 1, PreSetGroupID 1
        set 6 in turn : Normal Blue, Normal Blue, Normal Blue, Normal Blue
        limit CoinNut 0
        limit CashNut 0
        grid
        . g g g g .
        . R R R s .

        """;

    [Theory]
    [InlineData(". l . . . .\n. . . . . .\n. . . . . .", "WaterDrop")]
    [InlineData(". b . . . .\n. . . . . .\n. . . . . .", "Normal Blue")]
    [InlineData(". p p . . .\n. p p . . .\n. . . . . .", "SubPCornBar")]
    public void What_finds_no_room_waits_and_lets_play_go_on(string machine, string thrown)
    {
        // Crowded ends in a line break, so the rows of the machine follow on as y = 2, 1 and 0.
        // The tiles and the safe lie at y = 3.
        using var rig = new LevelRig(text: Crowded + machine);
        rig.UntilIdle();
        var cell = LevelRig.Board.GetBlock(1, 2)!;
        // At one hit point, the first tap on the tiles above is enough to set the machine off.
        cell.StayingNode!.HitPoint = 1;
        // Three taps must each cost one move, from 9 down to 6, with nothing thrown yet: a machine
        // that waits must not keep the board from coming to rest.
        for (var moves = 8; moves >= 6; moves--)
        {
            rig.Tap(LevelRig.Board.GetBlock(2, 3)!);
            rig.UntilIdle();
            Assert.Equal(moves, LevelRig.Game.Level.LeftStep);
            Assert.DoesNotContain(thrown, BoardText.Write(LevelRig.Board));
        }

        // The safe held the fourth place. With it gone there is room for all four, and what was
        // waiting must now appear.
        LevelRig.Board.GetBlock(4, 3)!.StayingNode!.Die();
        rig.Until(() => BoardText.Write(LevelRig.Board).Contains(thrown));
        rig.UntilIdle();
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void The_final_pop_ends_the_level_and_sets_nothing_free()
    {
        // Blue is not among the colours, so the two tiles at the top left are the whole target.
        // One tap on them wins the level and starts the final pop, with each machine one hit from
        // going off.
        using var rig = new LevelRig(text: """
            # Fair: one of everything, ready to fall
            moves 9
            colours Red 50, Yellow 50
            area 1 1 8 8 : Blue 2
            cell n : Nut
            cell h : DogRock
            cell m : MusicBox
            cell d : MusicDrum
            cell o : Paint Red
            cell s : SurpriseBox 1, DropSetId 6
            cell j : Jupiter 1, DropSetId 6
            cell c : ColorRocket 1, DropSetId 7
            cell l : Launcher 1
            cell k : Launcher2 1
            cell x : Cracker 1, PreSetGroupID 1
            cell v : SubVine 1, PreSetGroupID 2, VineId 11101
            cell r : SubRobot 1, PreSetGroupID 3
            cell b : SubBoulder 1, PreSetGroupID 4
            cell p : SubSnowMan 1, PreSetGroupID 5
            cell q : SubPCornBox 1, PreSetGroupID 6
            cell w : CoinNut
            cell u : PCornPiece
            cell i : * + Ice 1
            cell f : Foam 1
            set 6 in turn : Nut, Nut
            set 7 in turn : Normal Red
            grid
            . g g g g g g g g .
            . B B * * * * * * .
            . * * * * * * * * .
            . n h m d o s j c .
            . l k x x v v w u .
            . r r b b p p q q .
            . r r b b p p q q .
            . i i f * * * * * .
            . * * * * * * * * .
            . . . . . . . . . .
            """);
        rig.UntilIdle();
        rig.Tap(LevelRig.Board.GetBlock(1, 8)!);
        rig.Until(() => LevelRig.Board.IsInFinalPop());
        rig.Step(5);
        rig.Until(() => LevelRig.Game.State != GameState.Running);

        Assert.True(LevelRig.Game.Level.TrueForWin, rig.Describe());
        Assert.Empty(rig.Faults);
        // Leaves out plain tiles and items, so that the list holds the special kinds that outlived
        // the final pop.
        var left = LevelRig.Board.Blocks.Where(cell => cell.StayingNode is { } node && !node.IsNormalNode() && !node.IsItemNode())
            .Select(cell => cell.StayingNode!.Type);
        // The last sort decides the order: false comes before true, so Jupiter goes to the end,
        // and the others follow their enum values. Where the nodes lie and how many there are of a
        // kind makes no difference.
        Assert.Equal(
            [NodeType.Launcher, NodeType.Launcher2, NodeType.Jupiter],
            left.Order().Distinct().OrderBy(type => type == NodeType.Jupiter).ThenBy(type => type));
        // Covers the WaterDrop that a launcher throws: the launchers are still there, but must not
        // have thrown.
        Assert.DoesNotContain("Drop", BoardText.Write(LevelRig.Board));
    }

    [Fact]
    public void A_slice_in_the_air_wins_with_the_last_move()
    {
        // The single move is spent on the two blue tiles, which lie right above the snowman and
        // break it. The target of 2 is met only while the slices fly, so the game must not be
        // judged lost as soon as no move is left.
        using var rig = new LevelRig(text: """
            # Snack
            moves 1
            colours Red 50, Yellow 50
            area 1 1 3 3 : SnowMan 2
            cell p : SubSnowMan 1, PreSetGroupID 1
            grid
            . g g g .
            . B B R .
            . p p R .
            . p p Y .
            . . . . .
            """);
        rig.UntilIdle();
        rig.Tap(LevelRig.Board.GetBlock(1, 3)!);
        rig.Until(() => LevelRig.Game.State != GameState.Running);
        Assert.True(LevelRig.Game.Level.TrueForWin, rig.Describe());
        Assert.Empty(rig.Faults);
    }

    /// <summary>All boards are built while the first is played, and both have a group 1 and 2.</summary>
    [Fact]
    public void Groups_of_a_later_board_leave_together()
    {
        // Begins and ends with a line break, so that it can follow the area line of either board
        // and the word board can follow it.
        const string groups = """

            cell r : SubRobot 1, PreSetGroupID 1
            cell v : SubVine 1, PreSetGroupID 2, VineId 11101
            grid
            . g g g g g .
            . R R . . v .
            . . r r . v .
            . . r r . v .
            . . . . . . .

            """;
        // The two red tiles finish the first board with one tap. The second also asks for a
        // Yellow, which its colours don't offer, so it isn't won while its groups are being hit.
        using var rig = new LevelRig(text: $"# Two\nmoves 9\ncolours Red 1\narea 1 1 5 3 : Red 2{groups}"
            + $"board\nOffset 11 0\ncolours Red 1\narea 1 1 5 3 : Diamond 1, Yellow 1{groups}");
        rig.UntilIdle();
        rig.Tap(LevelRig.Board.GetBlock(1, 3)!);
        rig.Until(() => LevelRig.Scene.CurrentBoard == LevelRig.Scene.Boards[1]);
        rig.UntilIdle();

        (int, int)[] robots = [(2, 1), (3, 1), (2, 2), (3, 2)], vines = [(5, 3), (5, 2), (5, 1)];
        // Before each hit the whole group must still be there, also the pieces hit already; after
        // the last hit all of it goes. A piece tied to the group of the same number on the first
        // board would leave too early or not at all.
        foreach (var group in new[] { robots, vines })
        {
            foreach (var (x, y) in group)
            {
                Assert.All(group, cell => Assert.NotNull(LevelRig.Board.GetBlock(cell.Item1, cell.Item2)!.StayingNode));
                new Hit().On(LevelRig.Board.GetBlock(x, y)!);
                // Gives the hit time to take effect, so that a piece that left too early would be
                // missed by the next check.
                rig.Step(10);
            }
            // Tiles may have fallen into the cells by now, so a Normal node counts as gone too.
            rig.Until(() => Array.TrueForAll(group, cell => LevelRig.Board.GetBlock(cell.Item1, cell.Item2)!.StayingNode is null or { Type: NodeType.Normal }));
        }
        rig.Until(() => LevelRig.Scene.GetTargetCount(Diamond) == 0);
        Assert.Empty(rig.Faults);
    }

    /// <summary>Everything is at its last hit, and one pop sets it all off.</summary>
    [Fact]
    public void What_was_under_way_when_a_level_was_left_does_not_reach_the_next_one()
    {
        using var rig = new LevelRig(text: """
            # Rush: one tap hits all
            moves 99
            colours Red 1
            area 1 1 8 6 : Blue 99, SnowMan 99, Diamond 9, MusicDrum 99
            cell b : SurpriseBox 1, DropSetId 6
            cell j : Jupiter 1, DropSetId 6
            cell l : Launcher 1
            cell x : Cracker 1, PreSetGroupID 1
            cell v : SubVine 1, PreSetGroupID 2, VineId 11101
            cell d : MusicDrum 1
            cell h : DogRock 1
            cell m : MusicBox 1
            cell r : SubRobot 1, PreSetGroupID 3
            cell p : SubSnowMan 1, PreSetGroupID 4
            cell q : SubPCornBox 1, PreSetGroupID 5
            set 6 in turn : Nut, H1
            grid
            . g g g g g g g g .
            . b R j R l R x x .
            . R R R R R R R R .
            . v d h m R r r R .
            . R R R R R r r R .
            . p p R q q R R R .
            . p p R q q R R R .
            . . . . . . . . . .
            """);
        // Leaves the level at ever later moments, dense at first and then wider apart: after 3, 5,
        // 8, 13, 20, 31, 47 and 71 frames.
        for (var frames = 3; frames < 80; frames = frames * 3 / 2 + 1)
        {
            rig.UntilIdle();
            // The cell (4, 1) belongs to the q block, which is brought to its last hit by hand in
            // each round.
            LevelRig.Board.GetBlock(4, 1)!.StayingNode!.HitPoint = 1;
            // Taken at rest and before the tap. The next level must show the same number once it
            // is idle; a surplus would be something of the old level that never went back to the
            // pool.
            var fresh = PoolManager.SpawnedCount;
            rig.Tap(LevelRig.Board.GetBlock(2, 5)!);
            rig.Step(frames);
            // Chosen while the effects of the tap may still be running, so the change of level
            // itself has to end them.
            QZ_GameLevelManager.Instance.SetLevelFromExtern("test", "", "", "");
            VZ_UILoadLevelManager.LoadLevel();
            rig.UntilNextLevel();
            rig.UntilIdle();
            Assert.Equal(fresh, PoolManager.SpawnedCount);
            Assert.True(rig.Faults.Count == 0, rig.Describe());
        }
    }

    [Fact]
    public void A_boulder_takes_one_hit_of_each_pop()
    {
        // The boulder fills (2, 1) to (3, 2), and a, at (2, 1), is written with 2 hit points, the
        // b cells with 1.
        using var rig = Start("cell a : SubBoulder 2, PreSetGroupID 1\ncell b : SubBoulder 1, PreSetGroupID 1", ". * b b .\n. * a b .");
        foreach (var left in new[] { 1, 0 })
        {
            // One Hit on two pieces stands for a rocket passing through both, and costs the
            // boulder one point. The piece at (2, 2), not hit itself, reads 1 after the first
            // rocket; after the second its cell is empty, which counts as 0.
            var rocket = new Hit();
            rocket.On(rig.Cell(2, 1));
            rocket.On(rig.Cell(3, 1));
            Assert.Equal(left, rig.Cell(2, 2).StayingNode?.HitPoint ?? 0);
            rig.Step(10);
        }
        Assert.True(rig.Rest() > 0, rig.Print());
        Assert.DoesNotContain("Boulder", rig.Print());
    }

    [Fact]
    public void Crackers_of_one_string_burst_one_after_the_other()
    {
        // The string a lies in the upper row, and b, a string of its own, right below its first
        // cracker.
        using var rig = Start("cell a : Cracker 1, PreSetGroupID 1\ncell b : Cracker 1, PreSetGroupID 2", ". a a a .\n. b * * .");
        new Hit().On(rig.Cell(1, 2));
        var popped = new List<int>();
        for (var frame = 0; frame < 30; frame++)
        {
            rig.Step();
            // Counts the cells of the string with no hit points left; an empty cell counts as
            // well.
            popped.Add(Enumerable.Range(1, 3).Count(x => rig.Cell(x, 2).StayingNode is not { HitPoint: > 0 }));
        }
        // Each number must turn up in some frame: had two crackers burst in the same one, the 1 or
        // the 2 would be missing.
        Assert.Equal([1, 2, 3], popped.Distinct().Where(count => count > 0));
        Assert.True(rig.Rest() > 0, rig.Print());
        // The other string touches the first but must not be set off by it.
        Assert.Equal(NodeType.Cracker, rig.Cell(1, 1).StayingNode!.Type);
    }

    [Fact]
    public void A_colour_rocket_keeps_what_it_has_got_and_wants_the_rest()
    {
        // Set 5 names the colours the rocket wants, one for each of its 2 hit points.
        using var rig = Start("cell r : ColorRocket 2, DropSetId 5\nset 5 in turn : Normal Red, Normal Blue", ". * * * .\n. * r * .");
        var rocket = rig.Cell(2, 1);
        // Green is not wanted, so nothing happens; Red is taken and leaves Blue open.
        Assert.Equal(PopResult.NotPop, new Hit(colour: NodeValue.Green).On(rocket));
        Assert.Equal(PopResult.NotDestroy, new Hit(colour: NodeValue.Red).On(rocket));

        // As after a reshuffle.
        rocket.StayingNode!.PostRefresh();
        rig.Step(10);
        // Red is still known after the refresh and is turned away the second time. A hit that
        // names no colour stands in for the missing Blue and finishes the rocket.
        Assert.Equal(PopResult.NotPop, new Hit(colour: NodeValue.Red).On(rocket));
        Assert.Equal(PopResult.Destroy, new Hit().On(rocket));
    }

    /// <summary>
    /// Builds a board of 3 x 2 cells and lets it rest, so that hits may follow at once. The
    /// argument rows must hold two lines of five, y = 2 first and then y = 1; the empty rows around
    /// them are added here. Blue is no colour of the board, so its tiles can't meet the target. The
    /// caller disposes of the rig.
    /// </summary>
    private static BoardRig Start(string cells, string rows)
    {
        var rig = new BoardRig(Board.FallTests.Parse($"moves 9\ncolours Yellow 1\narea 1 1 3 2 : Blue 9\n{cells}\ngrid\n. . . . .\n{rows}\n. . . . ."));
        rig.Rest();
        return rig;
    }
}
