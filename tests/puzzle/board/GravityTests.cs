/*
 * Checks how tiles fall and what generators feed in. Some tests build a BoardRig from level text,
 * open gaps with Remove, let the board settle with Rest and look at the cells. Others call a
 * single rule directly, such as the diagonal check, the speed formula or the pacing of
 * collectables. Grid rows are written from the top, but y counts from below, with the rim at 0.
 */
using static QZ_NerraScene;

namespace Tests.Puzzle.Board;

public sealed class GravityTests
{
    [Theory]
    [InlineData("* .\n. *", false, true)] // nothing at either side could take the node
    [InlineData("* .\n* *", false, true)]
    [InlineData("* .\n* *", true, false)] // the only way round the corner is barred
    [InlineData("* *\n* *", true, true)]
    public void A_diagonal_way_needs_a_way_round_the_corner(string corner, bool barsDown, bool allowed)
    {
        var rows = corner.Split('\n');
        using var rig = new BoardRig(FallTests.Parse(
            $"moves 9\ncolours Blue 1\narea 1 1 2 2 : Blue 20\ngrid\n. . . .\n. {rows[0]} .\n. {rows[1]} .\n. . . ."));
        // The upper left tile wants to go to the lower right. In the third case down is barred and
        // the cell to its right is a hole, so both ways round are shut. In the fourth that cell
        // exists and opens the way.
        var from = rig.Cell(1, 2);
        if (barsDown)
            from.PuzzleStatuses.Add(new TestLayer(PopableElementType.Brick, 1, from) { Barred = PuzzleDir.Down });
        Assert.Equal(allowed, from.CanMoveInDir(rig.Cell(2, 1), PuzzleDir.DownRight));
    }

    [Theory]
    [InlineData(0, 0.02f, 10.1f, 510)]
    [InlineData(500, 0.02f, 10.1f, 510)]
    [InlineData(990, 0.05f, 49.9f, 1000)]
    [InlineData(1000, 0.02f, 20, 1000)]
    public void A_fall_gains_speed_up_to_a_limit(float speed, float seconds, float way, float end)
    {
        // Speed starts from at least 500, grows by 500 a second and stops at 1000. From 990 it
        // takes 0.02 s to reach 1000 at a mean of 995, which gives 19.9; the other 0.03 s add 30,
        // so the way is 49.9.
        Assert.Equal(way, QZ_GameNerraNodeFSMDropping.Fall(ref speed, seconds, 500, 500, 1000), 3);
        Assert.Equal(end, speed, 3);
    }

    [Fact]
    public void A_long_step_through_a_teleport_comes_out_in_the_same_frame()
    {
        using var rig = new BoardRig(FallTests.Parse("moves 9\ncolours Blue 1\narea 1 1 1 3 : Blue 9\ngrid\n. . .\n. * .\n. * .\n. * .\n. . ."));
        var config = QZ_DroppingConfiguration.Instance;
        var view = rig.Cell(1, 3).StayingNode!.SceneNode!;
        var exit = rig.Cell(1, 1).SceneBlock;
        var fall = new QZ_GameNerraNodeFSMDropping();
        fall.SetTeleport(PuzzleDir.Down, PuzzleDir.Up);

        // The step is 0.1 longer than the way in, so that rest is already spent on the way out,
        // and the tile is 0.1 nearer to the exit.
        fall.UpdateNodePosition(view, exit, config.TeleportEnterDistance + 0.1f);
        Assert.Equal(config.TeleportLeaveDistance - 0.1f, view.Object.WorldPosition.Y - exit.Object.WorldPosition.Y, 3);
        Assert.InRange(view.Object.Scale.X, 0, 0.99f);

        // Only 0.1 less than this step is left to go, so the tile must stop at the exit and not
        // overshoot.
        fall.UpdateNodePosition(view, exit, config.TeleportLeaveDistance);
        Assert.Equal((exit.Object.WorldPosition, Vector3.One), (view.Object.WorldPosition, view.Object.Scale));
    }

    [Fact]
    public void A_generator_at_its_limit_goes_on_with_something_else()
    {
        using var rig = new BoardRig(FallTests.Parse("""
            moves 9
            colours Blue 1
            area 1 1 2 3 : Blue 20
            cell a : g, DropSetId 1
            set 1 weighted : PropBlocker 1
            limit PropBlocker 1
            grid
            . a a .
            . * * .
            . * * .
            . * * .
            . . . .
            """));
        // Set 1 offers only PropBlocker and the limit allows one, so later gaps must be filled
        // from outside the set. Each round opens one gap in both columns.
        for (var round = 0; round < 4; round++)
        {
            rig.Remove(rig.Cell(1, 1));
            rig.Remove(rig.Cell(2, 2));
            Assert.True(rig.Rest() > 0, rig.Print());
            rig.CheckRest();
        }
        Assert.Equal(1, rig.Board.Blocks.Count(cell => cell.StayingNode?.Type == NodeType.PropBlocker));
    }

    [Fact]
    public void Equal_seeds_give_equal_boards()
    {
        // The level text is the same each time and only the rig's seed differs, so the second
        // check shows that the seed reaches the tiles.
        Assert.Equal(Play(4), Play(4));
        Assert.NotEqual(Play(4), Play(5));

        static string Play(uint seed)
        {
            using var rig = new BoardRig(FallTests.Parse(RandomLevel.Text(8)), seed);
            for (var i = 0; i < rig.Board.Blocks.Count; i += 5)
                rig.Remove(rig.Board.Blocks[i]);
            rig.Rest();
            return string.Join(' ', rig.Board.Blocks.Select(cell => cell.ToString()));
        }
    }

    [Fact]
    public void Collectables_come_in_turn_and_one_in_a_move()
    {
        using var rig = new BoardRig(FallTests.Parse("""
            moves 20
            colours Blue 1, Red 1
            area 1 1 1 2 : DropCollect 9
            set 1 weighted : Normal Blue 1
            grid
            . g .
            . * .
            . * .
            . . .
            """));
        var pace = new QZ_NerraBlockDropGenerator();
        var board = rig.Board;
        Quarvel.LevelData.DropSetConfig sets = new()
        {
            DropList = [.. new[] { 1, 2 }.Select(id => new Quarvel.LevelData.DropSetTypeData
            {
                Type = Quarvel.LevelData.DropSetSubType.DropCollect, DropCollectConfig = new() { ID = id },
            })],
        };
        pace.Init([.. board.Blocks], board.TargetHandler, [sets]);

        // Ten moves with two tries for each id ask forty times, yet only three are granted, and no
        // id comes twice running.
        var came = new List<int>();
        for (var move = 20; move > 10; move--)
            for (var tries = 0; tries < 2; tries++)
                foreach (var id in new[] { 1, 2 })
                    if (pace.CanDropCollect(id, move))
                    {
                        pace.UseDrop(id, move);
                        came.Add(id);
                    }
        Assert.Equal([1, 2, 1], came);

        // One has left: the next may come from the next move on.
        pace.DropCollectDropOut(10);
        // After 1, 2, 1 it is the turn of id 2, so only the move number refuses it at 10 and
        // grants it at 9.
        Assert.False(pace.CanDropCollect(2, 10));
        Assert.True(pace.CanDropCollect(2, 9));
    }

    [Fact]
    public void A_collectable_leaves_at_its_exit()
    {
        using var rig = new BoardRig(FallTests.Parse("""
            moves 20
            colours Blue 1, Red 1
            area 1 1 1 3 : DropCollect 1
            cell p : DropCollect
            cell e : *, CanDropCollect true
            grid
            . g .
            . p .
            . * .
            . e .
            . . .
            """));
        rig.Remove(rig.Cell(1, 1));
        rig.Remove(rig.Cell(1, 2));
        Assert.True(rig.Rest() > 0, rig.Print());
        rig.CheckRest();
        Assert.DoesNotContain(rig.Board.Blocks, cell => cell.StayingNode?.IsDropCollectNode() == true);
        // The count is what is still wanted: one at the start, none after the exit.
        Assert.Equal(0, QZ_NerraGameMain.QZ_NerraScene.GetTargetCount(QZ_GameTargetType.DropCollect));
    }
}
