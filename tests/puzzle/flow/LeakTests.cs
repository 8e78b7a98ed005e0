namespace Tests.Puzzle.Flow;

public sealed class LeakTests
{
    private readonly List<WeakReference> boards = [];

    [Fact]
    public void Twenty_levels_in_a_row_leave_nothing_behind()
    {
        using var rig = new LevelRig();
        LevelFootprint second = default;
        for (var round = 1; round <= 20; round++)
        {
            rig.UntilIdle();
            rig.Step(30);
            var held = LevelFootprint.Of(rig.Host);
            if (round == 2)
                second = held;
            else if (round > 2)
                Assert.Equal(second, held);

            Play(rig, round);
            rig.UntilNextLevel();
            Assert.True(rig.Faults.Count == 0, $"round {round}: {rig.Describe()}");
        }

        // The touch sorts what can be touched anew; the last level would be remembered there.
        rig.UntilIdle();
        rig.TapBest();
        GC.Collect();
        Assert.DoesNotContain(boards, static board => board.IsAlive);
    }

    /// <summary>Some levels are lost, and some left while pieces are in the air.</summary>
    private void Play(LevelRig rig, int round)
    {
        boards.Add(new WeakReference(LevelRig.Board));
        if (round % 5 == 3)
            LevelRig.Game.SetMoveStep(1);
        if (round % 5 != 0)
            rig.Play();
        else
        {
            rig.TapBest();
            VZ_UILoadLevelManager.LoadLevel();
        }
    }
}
