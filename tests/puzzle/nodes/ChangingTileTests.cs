/*
 * Puts one changing tile, x, at (1, 1) of a small rig and reads what lies in that cell after a hit
 * or after the end of a turn.
 */
using static Tests.Puzzle.Elements.LayerTests;

namespace Tests.Puzzle.Nodes;

/// <summary>Tiles that do not stay what they are.</summary>
public sealed class ChangingTileTests
{
    [Theory]
    [InlineData("set 101 weighted : Area3 100", NodeType.Area3, NodeValue.None)]
    [InlineData("set 101 weighted : All 100", NodeType.All, NodeValue.Red)]
    [InlineData("set 7 weighted : Area3 100", NodeType.Normal, NodeValue.Red)]
    public void A_gift_holds_what_its_set_gives_or_else_a_tile(string set, NodeType kind, NodeValue colour)
    {
        // A red gift draws from set 101. The third case fills set 7 instead, so the gift falls
        // back on a plain tile of its own colour.
        using var rig = Rig($"cell x : Gift Red\n{set}", "x");
        new Hit().On(rig.Cell(1, 1));
        var content = rig.Cell(1, 1).StayingNode!;
        Assert.Equal((kind, colour), (content.Type, content.Value));
    }

    [Fact]
    public void A_changing_ball_takes_another_colour_after_each_move_but_the_first()
    {
        using var rig = Rig("cell x : DiscolorBall Yellow", "x");
        var colours = new List<NodeValue>();
        for (var move = 0; move < 3; move++)
        {
            // The first turn leaves Yellow, the second gives Green, the third goes back to Yellow.
            // The board rests before each reading.
            rig.Board.OnEndTurn();
            rig.Rest();
            colours.Add(rig.Cell(1, 1).StayingNode!.Value);
        }
        Assert.Equal([NodeValue.Yellow, NodeValue.Green, NodeValue.Yellow], colours);
    }
}
