/*
 * Taps tiles on the screen and checks what pops, what is left behind and what a tap costs. Level
 * builds a board with one red group of the wanted size, starting at cell 1, 1, among blue and
 * green tiles that form no groups. The tests tap that cell and compare the moves left with the 20
 * at the start. The last test taps real levels at random and asks only that they come to rest
 * without locks or faults.
 */
using System.Text;

namespace Tests.Puzzle.Flow;

public sealed class TapTests
{
    private const int Size = 5;

    /// <summary>
    /// null stands for a refused tap: a single tile stays where it is and costs no move. Groups of
    /// two to four leave an ordinary tile, larger ones an item that depends on the size.
    /// </summary>
    [Theory]
    [InlineData(1, null)]
    [InlineData(2, NodeType.Normal)]
    [InlineData(4, NodeType.Normal)]
    [InlineData(5, NodeType.H1)]
    [InlineData(6, NodeType.V1)]
    [InlineData(7, NodeType.Area3)]
    [InlineData(8, NodeType.Cross)]
    [InlineData(9, NodeType.All)]
    [InlineData(12, NodeType.All)]
    [InlineData(13, NodeType.SuperGun)]
    public void A_group_pops_and_leaves_an_item_by_its_size(int size, NodeType? left)
    {
        using var rig = new LevelRig(text: Level(size));
        rig.UntilIdle();
        var cell = LevelRig.Board.GetBlock(1, 1)!;
        var tile = cell.StayingNode;
        rig.Tap(cell);
        Assert.Equal(left == null ? 20 : 19, LevelRig.Game.Level.LeftStep);
        rig.UntilIdle();
        // The very same node may still be in the cell only if the tap was refused; a type of
        // Normal alone would not tell it from a new tile.
        Assert.Equal(left == null, cell.StayingNode == tile);
        Assert.Equal(left ?? NodeType.Normal, cell.StayingNode!.Type);
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void Touches_while_the_board_moves_do_nothing()
    {
        using var rig = new LevelRig(text: Level(4));
        rig.UntilIdle();
        var (cell, other) = (LevelRig.Board.GetBlock(1, 1)!, LevelRig.Board.GetBlock(2, 1)!);
        // Both touches are made before a frame is stepped, on two tiles of the same group, and
        // together they may cost one move.
        rig.Host.Input.Tap(cell.SceneBlock.Object.OnScreen());
        rig.Host.Input.Tap(other.SceneBlock.Object.OnScreen());
        rig.Step();
        Assert.Equal(19, LevelRig.Game.Level.LeftStep);
        while (!LevelRig.Scene.IsInIdle())
            rig.Tap(other);
        Assert.Equal(19, LevelRig.Game.Level.LeftStep);
    }

    [Fact]
    public void A_refused_tile_still_ends_its_landing_on_its_cell()
    {
        using var rig = new LevelRig(text: Level(2));
        rig.UntilIdle();
        rig.Tap(LevelRig.Board.GetBlock(1, 1)!);
        rig.UntilIdle();
        // The two lowest tiles of the column have been replaced from above, so a blue tile with
        // green neighbours lies here: a tap on it is refused, and it is still playing its landing.
        var cell = LevelRig.Board.GetBlock(1, 2)!;
        var view = cell.StayingNode!.SceneNode!;
        Assert.True(QZ_GameMain.QZ_GameNerraScene!.AniSeqManager.IsPlayingTween(view, QZ_GameNodeAniSeqManager.SeqAniType.Dither));
        rig.Tap(cell);
        // The refusal turns the tile at once, while it lands. Afterwards both position and
        // rotation must be back at rest.
        Assert.NotEqual(0, view.Object.Rotation.Z);
        rig.Pass(1);
        Assert.Equal(0, Vector3.Distance(cell.SceneBlock.Object.WorldPosition, view.Object.WorldPosition), 0.001f);
        Assert.Equal(0, view.Object.Rotation.Z, 0.001f);
    }

    [Fact]
    public void A_tapped_item_breaks_alone_and_costs_a_move()
    {
        using var rig = new LevelRig(text: Level(5));
        rig.UntilIdle();
        var cell = LevelRig.Board.GetBlock(1, 1)!;
        rig.Tap(cell);
        rig.UntilIdle();
        Assert.True(cell.StayingNode!.IsItemNode());
        rig.Tap(cell);
        rig.UntilIdle();
        Assert.False(cell.StayingNode!.IsItemNode());
        // One move went to the group of five and one to the item it left.
        Assert.Equal(18, LevelRig.Game.Level.LeftStep);
    }

    /// <summary>
    /// The seed picks the level as well as the taps: 0, 7 and 49 play levels 1, 8 and 50.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(7)]
    [InlineData(49)]
    public void Random_taps_always_come_to_rest(int seed)
    {
        using var rig = new LevelRig(1 + seed);
        var random = new Random(seed);
        rig.UntilIdle();
        for (var taps = 0; taps < 120; taps++)
        {
            // Refilled before each tap so that the level does not end for want of moves; if it
            // ends otherwise, the loop stops.
            LevelRig.Game.SetMoveStep(20);
            var cells = LevelRig.Board.Blocks;
            rig.Host.Input.Tap(cells[random.Next(cells.Count)].SceneBlock.Object.OnScreen());
            // Between 1 and 29 frames, so taps can also come while tiles are still moving.
            rig.Step(random.Next(1, 30));
            if (LevelRig.Game.State != GameState.Running)
                break;
        }
        rig.Until(() => LevelRig.Scene.IsSceneIdle());
        Assert.All(LevelRig.Board.Blocks, cell => Assert.False(cell.IsLocked() || cell.StayingNode?.IsFSMLocked() == true, $"{cell}"));
        Assert.Empty(rig.Faults);
    }

    /// <summary>So many red tiles in a winding line from the lower left; no other tiles touch their like, except at corners.</summary>
    private static string Level(int reds)
    {
        var text = new StringBuilder("# Snake\nmoves 20\ncolours Blue 50, Green 50\narea 1 1 5 5 : Purple 90\ngrid\n. g g g g g .\n");
        // From the top down, because the grid text starts with its highest row.
        for (var y = Size - 1; y >= 0; y--)
        {
            text.Append('.');
            // Cells are numbered from the bottom, to the right in even rows and to the left in odd
            // ones, which keeps the line connected. Seven reds fill the lowest row with 0 to 4 and
            // take 5 and 6 at the right end of the row above. The rest is a chequerboard of blue
            // and green.
            for (var x = 0; x < Size; x++)
                text.Append(y * Size + (y % 2 == 0 ? x : Size - 1 - x) < reds ? " R" : (x + y) % 2 == 0 ? " B" : " G");
            text.Append(" .\n");
        }
        return text.Append(". . . . . . .\n").ToString();
    }
}
