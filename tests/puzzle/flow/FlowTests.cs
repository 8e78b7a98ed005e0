using TamselFramework;

namespace Tests.Puzzle.Flow;

public sealed class FlowTests
{
    private const string Stripes = """
        # Stripes: red beside blue
        moves 2
        colours Red 50, Blue 50
        area 1 1 4 4 : Red 100
        grid
        . g g g g .
        . R R B B .
        . R R B B .
        . B B R R .
        . B B R R .
        . . . . . .
        """;

    private int wins, losses;

    [Fact]
    public void A_level_is_won_by_taps_and_leads_on()
    {
        using var rig = new LevelRig();
        CountEnds();
        rig.Play();
        Assert.True(LevelRig.Game.Level.TrueForWin, rig.Describe());
        rig.UntilNextLevel();
        Assert.Equal((1, 1, 0), (VZ_UserStatusManager.Instance.GetClearedLevel(), wins, losses));
        rig.UntilIdle();
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void A_level_without_moves_is_lost_once_and_can_be_tried_again()
    {
        using var rig = new LevelRig(text: Stripes);
        CountEnds();
        var lives = VZ_UserItemManager.Instance.GetCount(VZ_UserItem.staminaId);
        var failures = VZ_UserStatusManager.Instance.GetTotalFailTime();
        rig.Play();
        rig.Until(() => VZ_UIManager.Instance.Find<VZ_UIFailView>() != null);
        rig.Step(60);
        Assert.Equal((0, 1, failures + 1), (wins, losses, VZ_UserStatusManager.Instance.GetTotalFailTime()));

        rig.UntilNextLevel();
        rig.UntilIdle();
        Assert.Equal((2, lives - 1), (LevelRig.Game.Level.LeftStep, VZ_UserItemManager.Instance.GetCount(VZ_UserItem.staminaId)));
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void Bought_moves_let_a_lost_level_go_on()
    {
        using var rig = new LevelRig(text: Stripes);
        rig.Play();
        rig.Until(() => LevelRig.Game.State == GameState.GameOver);
        VZ_UIManager.Instance.Find<VZ_UIPlusStepView>()!.Object.DestroyNow(); // or it refuses
        QZ_MoreMovePanelHelper.AddMoveSteps(3, QZ_MoreMovePanelHelper.AddMoveEndSetPuzzleContinuePlayOn);
        rig.UntilIdle();
        Assert.Equal(3, LevelRig.Game.Level.LeftStep);
        Assert.True(rig.TapBest());
        Assert.Equal(2, LevelRig.Game.Level.LeftStep);
    }

    private void CountEnds() => MarloEventManager.Instance.AddListener<GameEndEvent>(Count);

    private void Count(GameEndEvent e)
    {
        if (e.IsWin)
            wins++;
        else
            losses++;
    }
}
