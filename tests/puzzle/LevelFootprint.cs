using TamselFramework;

namespace Tests.Puzzle;

/// <summary>What a level could leave behind, at the moment when the next one waits for its first tap.</summary>
/// <param name="Lent">By the pools, but for the cells and nodes of the boards.</param>
internal readonly record struct LevelFootprint(int Listeners, int Lent, int Timers, int Routines, int Tweens)
{
    public static LevelFootprint Of(Host host) => new(
        MarloEventManager.Instance.ListenerCount,
        PoolManager.SpawnedCount - LevelRig.Scene.Boards.Sum(board => board.Blocks.Count + board.NodeHolder.Nodes.Count),
        LogicTimer.Instance.PendingCount,
        host.Routines.Count + DrumoCoroutine.Instance.RoutineCount,
        host.Tweens.Count);
}
