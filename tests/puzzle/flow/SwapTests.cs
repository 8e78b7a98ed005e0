/*
 * Tests trading the places of two neighbouring tiles through the switch manager. Swap picks the
 * source, hands over the destination and waits until the board rests, so the tests compare settled
 * boards. The frame around a picked tile is tested apart, by picking a source and giving it a
 * reason to go.
 */
using TamselFramework;
using static QZ_LevelInspectorEventDefine;
using SwitchResult = QZ_NerraSwitchNodeManager.SwitchResult;

namespace Tests.Puzzle.Flow;

public sealed class SwapTests : IDisposable
{
    /// <summary>
    /// The lowest row reads R B R G, so trading its first two tiles puts two reds side by side.
    /// </summary>
    private readonly LevelRig rig = new(20, """
        # Swap: the two tiles at the lower left make a group when they trade places
        moves 9
        colours Red 50, Blue 50
        area 1 1 4 3 : Cyan 90
        grid
        . g g g g .
        . Y P G G .
        . P Y B P .
        . R B R G .
        . . . . . .
        """);

    public SwapTests() => rig.UntilIdle();

    private static QZ_NerraSwitchNodeManager Input => QZ_GameMain.Instance!.SwitchNodeManager;

    public void Dispose() => rig.Dispose();

    [Fact]
    public void A_swap_that_pops_is_announced_on_the_old_board_and_costs_a_move()
    {
        NodeValue? announced = null;
        // Keeps the value seen at the first announcement. Red shows that the tiles had not yet
        // changed places in the board's data.
        MarloEventManager.Instance.AddListener<GameClickDrumoEvent>(_ => announced ??= Cell(1, 1).StayingNode!.Value);
        Swap(Cell(1, 1), Cell(2, 1));
        Assert.Equal((NodeValue.Red, 8), (announced, LevelRig.Game.Level.LeftStep));
        // The blue tile has moved to the corner, and the yellow one from above has fallen into the
        // cell of the popped red.
        Assert.Equal((NodeValue.Blue, NodeValue.Yellow), (Cell(1, 1).StayingNode!.Value, Cell(2, 1).StayingNode!.Value));
    }

    [Fact]
    public void A_swap_without_a_group_slides_back()
    {
        var fails = 0;
        MarloEventManager.Instance.AddListener<GameSwitchFailEvent>(_ => fails++);
        var before = BoardText.Write(LevelRig.Board);
        Swap(Cell(4, 2), Cell(3, 2));
        Assert.Equal((1, 9, before), (fails, LevelRig.Game.Level.LeftStep, BoardText.Write(LevelRig.Board)));
    }

    /// <summary>
    /// The touch beside the board uses Lerp with a factor of 3, which runs past its end: from row 2
    /// towards row 3 it arrives at row 5, above the row of g cells.
    /// </summary>
    [Theory]
    [InlineData("time")]
    [InlineData("power")]
    [InlineData("a touch beside the board")]
    [InlineData("its node is held")]
    public void The_frame_goes(string cause)
    {
        Input.SetSrcBlock(Cell(1, 1));
        rig.Step(2);
        // Without this check a frame that never appeared would pass the test as well.
        Assert.True(Input.SelectBox!.Active);
        if (cause == "time")
            rig.Pass(QZ_SwitchConfiguration.Instance.SelectBoxDuration);
        else if (cause == "power")
            MarloEventManager.Instance.Raise(new ClickPowerEvent(EPowerType.NormalHammer));
        else if (cause == "its node is held")
            Cell(1, 1).StayingNode!.Lock();
        else
            rig.Host.Input.Tap(Vector2.Lerp(Cell(1, 2).SceneBlock.Object.OnScreen(), Cell(1, 3).SceneBlock.Object.OnScreen(), 3));
        rig.Step(2);
        Assert.False(Input.SelectBox.Active);
    }

    private static QZ_NerraBlockInstance Cell(int x, int y) => LevelRig.Board.GetBlock(x, y)!;

    private void Swap(QZ_NerraBlockInstance from, QZ_NerraBlockInstance to)
    {
        Input.SetSrcBlock(from);
        // SWITCH is also the answer for a swap without a group; that it failed shows only later,
        // through GameSwitchFailEvent and the tiles sliding back.
        Assert.Equal(SwitchResult.SWITCH, Input.HandleSwitchDstBlock(to, false));
        rig.Pass(1);
        rig.UntilIdle();
        Items.Rest.Check(rig, "after the swap");
    }
}
