namespace Tests.Puzzle.Flow;

public sealed class FlowTests
{
    [Fact]
    public void ALevelIsWonByTaps()
    {
        using var rig = new LevelRig();
        rig.UntilIdle();
        for (var moves = 0; moves < 200 && LevelRig.Game.State == GameState.Running; moves++)
        {
            rig.Until(() => QZ_NerraGameMain.CanPlayerClick && LevelRig.Scene.IsInIdle() || LevelRig.Game.State != GameState.Running);
            if (LevelRig.Game.State == GameState.Running)
                Assert.True(rig.TapBest(), rig.Describe());
        }
        Assert.True(LevelRig.Game.Level.TrueForWin, rig.Describe());
        rig.Until(() => VZ_UserStatusManager.Instance.GetClearedLevel() == 1);
        rig.UntilIdle();
        Assert.Empty(rig.Faults);
    }
}
