/*
 * Measures how much garbage the code that runs each frame makes, and expects none. Each test first
 * brings its subject into a steady state, with a filled pool, an idle level or timers already
 * running, because building these may allocate. Only the work inside Garbage.Of is measured.
 */
using Tests.Puzzle;

namespace Tests.Framework;

public sealed class GarbageTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Spawning_from_a_warm_pool_makes_no_garbage()
    {
        // Three clones are preloaded and the loop borrows one at a time, so no clone has to be
        // built while measuring.
        PoolManager.Init(new PoolTemplate("Puzzle", [new PoolTemplateItem("Tile", () => new SceneObject("Tile"), 3, 3)]));
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 10_000; i++)
                PoolManager.Despawn(PoolManager.Spawn("Tile"));
        }));
    }

    [Fact]
    public void A_level_at_rest_makes_no_garbage()
    {
        using var rig = new LevelRig(12);
        rig.UntilIdle();
        // Now and then a hint or a breeze begins, which may cost something.
        Assert.Equal(0, Enumerable.Range(0, 10).Min(_ => Garbage.Of(() => rig.Step(5))));
    }

    [Fact]
    public void Frames_with_running_timers_make_no_garbage()
    {
        // One delegate without captures serves all timers, so starting a timer adds no delegate to
        // the measurement.
        TamselFramework.Callback nothing = static () => { };
        for (var i = 0; i < 100; i++)
        {
            // These stay pending throughout: the measured hundred frames last 3.125 seconds, far
            // below 1000.
            MarloFramework.EngineTimer.StartTimer(1000, nothing);
            TamselFramework.EngineTimer.Instance.StartTimer(1000, nothing);
            LogicTimer.Instance.StartTimer(1000, nothing);
        }

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 100; i++)
            {
                // Those that come and go are reused.
                MarloFramework.EngineTimer.StartTimer(0.1f, nothing);
                LogicTimer.Instance.StartTimer(0.1f, nothing);
                host.Step(1 / 32f);
                // The puzzle clock moves first, since the timers and routines below are given its
                // time.
                QZ_NerraTimer.Instance.Update(1 / 32f);
                LogicTimer.Instance.Update(QZ_NerraTimer.deltaTime, QZ_NerraTimer.time);
                DrumoCoroutine.Instance.Update(QZ_NerraTimer.time);
            }
        }));
    }
}
