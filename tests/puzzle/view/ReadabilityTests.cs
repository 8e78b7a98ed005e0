/*
 * Checks, in whole levels run by LevelRig, what the screen tells the player: marks on cells, the
 * goals still open after a loss, the card of an armed power and the fox's sign. Tests let the
 * level come to rest, act on it, and then read sprites, texts and alpha from the scene. Rows is
 * the level behind the first two tests, and CellsUnder turns drawn sprites back into cell
 * coordinates.
 */
using Engine;
using Quarvel.UI;
using Quarvel.UI.Common;

namespace Tests.Puzzle.View;

/// <summary>What tells the player what lies on the board, what a power does and what a lost level lacked.</summary>
public sealed class ReadabilityTests
{
    /// <summary>
    /// GOALS is replaced by each test before the text is used. Coordinates count from the bottom
    /// left, so the reds fill y = 4 and y = 3, and the w cells are (1, 2) and (1, 1).
    /// </summary>
    private const string Rows = """
        # Rows: one move, and eight red tiles to take with it
        moves 1
        colours Red 100, Green 100
        area 1 1 4 4 : GOALS
        cell w : G + WallPaper
        cell > : G, dropPrioritys Left High
        grid
        . g g g g .
        . R R R R .
        . R R R R .
        . w B > B .
        . w > Y > .
        . . . . . .
        """;

    [Fact]
    public void Wallpaper_has_its_ends_and_every_other_sideways_way_an_arrow()
    {
        using var rig = new LevelRig(text: Rows.Replace("GOALS", "Red 9"));
        rig.UntilIdle();
        Assert.Equal([(1, 2)], CellsUnder(rig, "wallpaper-head"));
        Assert.Equal([(1, 1)], CellsUnder(rig, "wallpaper-foot"));
        // An arrow sits near the edge that its tile comes over, so 20 points to its left lies the
        // cell the tile comes from: (1, 1) stands for the arrow of cell (2, 1).
        Assert.Equal([(1, 1), (2, 2), (3, 1)], CellsUnder(rig, "wind-arrow", new(-20, 0)));
    }

    [Theory]
    [InlineData("Red 10", "2", "So close!", "Only 2 to go.")]
    [InlineData("Red 8, Blue 7, Yellow 5", "7 5", "Not there yet", "Still 12 to go.")]
    public void Both_panels_of_a_loss_show_the_goals_that_are_left(string goals, string counts, string verdict, string words)
    {
        using var rig = new LevelRig(text: Rows.Replace("GOALS", goals));
        rig.UntilIdle();
        // Takes all eight reds with the only move. Red 10 then leaves 2; Red 8 is met, which
        // leaves 7 + 5 = 12.
        rig.Tap(LevelRig.Board.GetBlock(3, 4)!);
        var offer = rig.Until<VZ_UIPlusStepView>();
        Check(offer.Goals);
        // Gives the backdrop time to reach its full darkness before that is measured.
        rig.Pass(1);

        // Kept in a local because it is read again after the offer has closed.
        var backdrop = offer.Mask!.Image;
        var dark = backdrop.Alpha;
        offer.Close();
        var failure = rig.Until<VZ_UIFailView>();
        Check(failure.Goals);
        // The old backdrop keeps its alpha and the new one already has the same, so the screen
        // doesn't brighten between the two panels.
        Assert.Equal((dark, dark), (backdrop.Alpha, failure.Mask!.Image.Alpha));
        Assert.Empty(rig.Faults);

        // A goal that is met has no entry: the second case gives "7 5", with no 0 for Red.
        void Check(GoalsLeft left) => Assert.Equal((counts, verdict, words),
            (string.Join(' ', left.Object.GetAllInChildren<QZ_TargetItem>().Select(static goal => goal.targetNumber.Value)),
                left.Verdict.Value, left.Count.Value));
    }

    [Fact]
    public void An_armed_power_is_explained_until_a_tap_on_its_card_lays_it_down()
    {
        using var rig = new LevelRig(level: 20);
        rig.UntilIdle();
        // Puts one of the power in stock before the click that arms it.
        VZ_UserItemManager.Instance.AddItem(VZ_UserItem.PowerIds[1], 1);
        QZ_NerraHUD.Instance.OnPowerItemClicked(1);
        rig.Pass(0.5f);
        var panel = QZ_GameMain.Instance!.TopLayer.GetInChildren<PowerPanel>()!;
        Assert.Equal("power-super-hammer", panel.Icon.Sprite!.Name);
        Assert.Contains("row and column", panel.Description.Value);

        rig.Tap(panel.Card.OnScreen());
        rig.Step(2);
        Assert.Equal(EPowerType.None, QZ_GameMain.Instance.SwitchNodeManager.ArmedPower);
        Assert.False(panel.IsAlive());
    }

    [Fact]
    public void The_fox_holds_up_his_sign_only_while_he_cheers()
    {
        using var rig = new LevelRig();
        rig.UntilIdle();
        var sign = QZ_NerraHUD.Instance.charSkeleton.Object.Find("Sign")!;
        Assert.False(sign.Active);
        QZ_NerraHUD.Instance.SetCharAnim(QZ_NerraHUD.BIG_ITEM, loop: false);
        rig.Pass(0.5f);
        Assert.True(sign is { Active: true, Scale.X: > 0.9f });
        // The animation isn't looped, so two seconds after its start the sign must be gone again.
        rig.Pass(1.5f);
        Assert.False(sign.Active);
    }

    /// <summary>The cells on which a sprite is drawn, or that lie so many points beside it.</summary>
    private static List<(int, int)> CellsUnder(LevelRig rig, string sprite, Vector2 beside = default) =>
    [
        .. rig.Host.DrawOrder.BackToFront().ToArray().Where(item => item.Graphic is Image image && image.Sprite?.Name == sprite)
            .Select(item => QZ_NerraSwitchHelper.TransformPointToGameBlock(item.Graphic.Object.OnScreen() + beside, out _)!.BlockInstance.Coord)
            .Select(static cell => (cell.x, cell.y)).Order(),
    ];
}
