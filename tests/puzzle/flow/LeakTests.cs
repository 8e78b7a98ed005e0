using TamselFramework;

namespace Tests.Puzzle.Flow;

public sealed class LeakTests
{
    /// <summary>What a level could leave behind, at the moment when the next one waits for its first tap.</summary>
    private readonly record struct Held(int Listeners, int Lent, int Timers, int Routines, int Tweens);

    [Fact]
    public void Twenty_levels_in_a_row_leave_nothing_behind()
    {
        using var rig = new LevelRig();
        Held second = default;
        for (var round = 1; round <= 20; round++)
        {
            rig.UntilIdle();
            rig.Step(30);
            var held = Take(rig);
            if (round == 2)
                second = held;
            else if (round > 2)
                Assert.Equal(second, held);

            if (round % 5 == 0)
            {
                rig.TapBest();
                VZ_UILoadLevelManager.LoadLevel();
            }
            else
                rig.Play();
            rig.UntilNextLevel();
            Assert.True(rig.Faults.Count == 0, $"round {round}: {rig.Describe()}");
        }
    }

    private static Held Take(LevelRig rig) => new(
        MarloEventManager.Instance.ListenerCount,
        PoolManager.SpawnedCount - LevelRig.Scene.Boards.Sum(board => board.Blocks.Count + board.NodeHolder.Nodes.Count),
        LogicTimer.Instance.PendingCount,
        rig.Host.Routines.Count + DrumoCoroutine.Instance.RoutineCount,
        rig.Host.Tweens.Count);
}
