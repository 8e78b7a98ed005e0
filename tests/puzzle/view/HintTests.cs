/*
 * Checks when a group of equal tiles changes its picture to the item it would make. Two sprites
 * made here mark the two states, and Shown reads the one a cell displays.
 */
namespace Tests.Puzzle.View;

public sealed class HintTests
{
    private static readonly Sprite plain = new() { Name = "plain", Size = Vector2.One };
    private static readonly Sprite rocket = new() { Name = "rocket", Size = Vector2.One };

    [Fact]
    public void A_group_shows_its_item_unless_one_of_its_tiles_still_falls()
    {
        using var rig = new BoardRig(Board.FallTests.Parse("""
            moves 9
            colours Blue 1
            area 1 1 5 2 : Blue 9
            grid
            . . . . . . .
            . . . . . R .
            . R R R R G .
            . . . . . . .
            """));
        foreach (var cell in rig.Board.Blocks)
            if (cell.StayingNode?.SceneNode is QZ_GameNerraNodeNormal view)
            {
                (view.SpriteNormal, view.SpriteH1) = (plain, rocket);
                // Makes the view take up the sprites just assigned.
                view.Reset();
            }
        rig.Rest();
        Assert.All(rig.Board.Blocks, cell => Assert.NotEqual(rocket, Shown(cell)));

        // Four reds lie in the row and a fifth above the green. Removing the green lets that one
        // fall in and makes a group of five.
        rig.Remove(rig.Cell(5, 1));
        for (var frames = 0; rig.Cell(5, 1).StayingNode == null; frames++)
        {
            Assert.True(frames < 30);
            rig.Step();
        }
        Assert.Equal(QZ_NerraNodeFSM.StateUniqueId.Dropping, rig.Cell(5, 1).StayingNode!.FSM!.CurrentId);
        // The falling tile already occupies its cell, yet the far end of the row must stay plain
        // until it has landed.
        Assert.Equal(plain, Shown(rig.Cell(1, 1)));
        rig.Rest();
        Assert.All(Enumerable.Range(1, 5), x => Assert.Equal(rocket, Shown(rig.Cell(x, 1))));
    }

    private static Sprite? Shown(QZ_NerraBlockInstance cell) => cell.StayingNode?.SceneNode?.ImageForAni?.Sprite;
}
