/*
 * Checks the three powers that a player arms with a button and then aims at a cell. The
 * constructor brings the board to rest and adds 20 of each power, and xUnit runs it anew for each
 * test. Press taps a button, Armed reads the outcome, and Count shows whether a power was spent by
 * the tap on the board.
 */
using Quarvel.UI;
using static NodeType;

namespace Tests.Puzzle.Items;

public sealed class PowerTests : IDisposable
{
    /// <summary>
    /// The same numbers index ITEM_IDS and ItemButtonList and are cast to EPowerType, so the order
    /// of all three has to agree.
    /// </summary>
    private const int Hammer = 0, SuperHammer = 1, Colour = 2;

    private readonly LevelRig rig = new(level: 20, text: Rest.Open
        .Replace("grid", "cell f : HardFoam 2\ngrid")
        .Replace(". * * * * * * * .\n. . .", ". * * * * * * f .\n. . ."));

    public PowerTests()
    {
        rig.UntilIdle();
        foreach (var id in QZ_NerraHUD.ITEM_IDS)
            VZ_UserItemManager.Instance.AddItem(id, 20);
    }

    private static EPowerType Armed => QZ_GameMain.Instance!.SwitchNodeManager.ArmedPower;

    public void Dispose() => rig.Dispose();

    [Fact]
    public void After_each_power_the_board_comes_to_rest()
    {
        var lent = Rest.Lent;
        foreach (var (power, target) in
            new[] { (Hammer, Normal), (SuperHammer, Normal), (Colour, Normal), (Hammer, Area3), (SuperHammer, Cross), (Hammer, SuperGun) })
        {
            var row = $"power {power} on {target}";
            var cell = LevelRig.Board.GetBlock(4, 4)!;
            if (target != Normal)
                Gallery.ItemsScene.Put(cell, target);
            rig.Step(2);
            var left = Count(power);
            Press(power);
            Assert.Equal((EPowerType)power, Armed);
            rig.Tap(cell);
            // A power that was used is disarmed and costs one of its kind but no move: 99 stay
            // left.
            Assert.True((EPowerType.None, left - 1, 99) == (Armed, Count(power), LevelRig.Game.Level.LeftStep), row);
            // Pressed while the last power is still at work, which must not arm anything.
            Press(Hammer);
            Assert.True(Armed == EPowerType.None, row + ": the next one was armed too soon");
            Rest.Await(rig, row, lent);
        }
    }

    [Fact]
    public void The_colour_change_clears_the_colour_of_its_tile()
    {
        var blue = LevelRig.Board.Blocks.Where(cell => cell.StayingNode is { Type: Normal, Value: NodeValue.Blue }).ToList();
        // The nodes themselves are kept, because the cells get other ones when the board refills.
        var nodes = blue.ConvertAll(cell => cell.StayingNode!);
        Press(Colour);
        rig.Tap(blue[0]);
        rig.UntilIdle();
        Assert.All(nodes, node => Assert.DoesNotContain(LevelRig.Board.Blocks, cell => cell.StayingNode == node));
    }

    [Theory]
    [InlineData(Hammer, 7, 1)]
    [InlineData(Colour, 4, 4)]
    public void Where_a_power_can_not_be_used_it_stays_armed(int power, int x, int y)
    {
        var cell = LevelRig.Board.GetBlock(x, y)!;
        if (power == Colour)
            Gallery.ItemsScene.Put(cell, Area3);
        // Read after the bomb is put, so that an unchanged node means the tap did nothing to it.
        var (left, node) = (Count(power), cell.StayingNode);
        Press(power);
        rig.Tap(cell);
        Assert.Equal(((EPowerType)power, left, node), (Armed, Count(power), cell.StayingNode));
        Press(power);
        Assert.Equal(EPowerType.None, Armed);
    }

    [Fact]
    public void The_light_on_a_pressed_button_goes_out_after_five_seconds()
    {
        Press(Hammer);
        var place = QZ_LevelInspectorManager.Instance.HighlightNode;
        var lit = place.Children.Count;
        // The light is a child of this node, so a smaller count means that it went out; the power
        // itself stays armed.
        Assert.Equal(5, rig.Until(() => place.Children.Count < lit) * LevelRig.Frame, 0.2f);
        Assert.Equal(EPowerType.NormalHammer, Armed);
    }

    private static int Count(int power) => VZ_UserItemManager.Instance.GetCount(QZ_NerraHUD.ITEM_IDS[power]);

    private void Press(int power)
    {
        rig.Host.Input.Tap(QZ_LevelInspectorManager.Instance.ItemButtonList[power].OnScreen());
        rig.Step(3);
    }
}
