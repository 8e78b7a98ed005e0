/*
 * Checks the timers and routines that run on the puzzle clock instead of the engine's own time.
 * Step plays one frame: the clock moves, the scene acts, then LogicTimer and DrumoCoroutine are
 * updated with the clock's time. Callbacks write to calls, and Taken returns what has gathered and
 * empties it, so each check sees only what is new since the last one.
 */
namespace Tests.Framework;

public sealed class PuzzleClockTests : IDisposable
{
    /// <summary>
    /// A power of two is exact in floating point, so sixteen frames make exactly 0.5 and a due time
    /// is not missed by rounding.
    /// </summary>
    private const float Frame = 1 / 32f;

    private readonly Host host = new();
    private readonly List<string> calls = [];

    public void Dispose() => host.Dispose();

    /// <summary>One frame of a running level.</summary>
    private static void Step(Action? scene = null, float seconds = Frame)
    {
        // The clock must move first, as both updates below read it. The scene comes before the
        // timers, so a timer it starts without a delay still runs in this frame.
        QZ_NerraTimer.Instance.Update(seconds);
        scene?.Invoke();
        LogicTimer.Instance.Update(QZ_NerraTimer.deltaTime, QZ_NerraTimer.time);
        DrumoCoroutine.Instance.Update(QZ_NerraTimer.time);
    }

    private TamselFramework.Callback Note(string call) => () => calls.Add(call);

    private string Taken()
    {
        var taken = string.Join(' ', calls);
        calls.Clear();
        return taken;
    }

    [Fact]
    public void Without_a_delay_a_timer_runs_at_the_next_update()
    {
        var timer = LogicTimer.Instance;
        timer.StartTimer(0, Note("tap"));
        timer.StartTimer(0, false, Note("tap, not at once"));
        timer.StartTimer(0, true, Note("at once"));
        // Only the timer started with true runs inside StartTimer; the other two wait for an
        // update.
        Assert.Equal("at once", Taken());

        Step(() => timer.StartTimer(0, () =>
        {
            calls.Add("scene");
            // Started while the timers are being updated, this one waits for the next update. So a
            // callback that restarts itself without a delay cannot hold up the frame.
            timer.StartTimer(0, Note("callback"));
        }));
        Assert.Equal("tap tap, not at once scene", Taken());
        Step();
        Assert.Equal("callback", Taken());
    }

    [Fact]
    public void Timers_run_by_time_and_then_by_their_start()
    {
        var timer = LogicTimer.Instance;
        timer.StartTimer(0.5f, Note("a"));
        // Sits between a and b to show that a crash is logged and does not keep later timers of
        // the same time from running.
        timer.StartTimer(0.5f, () => throw new InvalidOperationException());
        timer.StartTimer(0.5f, Note("b"));
        timer.StartTimer(0.25f, Note("first"));
        Step(seconds: 0.4f);
        Assert.Equal("first", Taken());
        // Brings the clock to 0.5, and a timer runs when its time is reached, not only when it is
        // passed.
        Step(seconds: 0.1f);
        Assert.Equal("a b", Taken());
        Assert.Equal(0, timer.PendingCount);
        Assert.Contains(host.Log.Lines, line => line.Text == "Timer Crash TamselFramework.Callback");
    }

    [Fact]
    public void A_stop_waits_for_the_next_update()
    {
        var timer = LogicTimer.Instance;
        timer.StopTimer(timer.StartTimer(0, Note("stopped before")));
        var due = 0;
        // The lambda reads due when it runs, by which time it holds the index assigned below. Both
        // timers are due in the same update, so the stop comes too late.
        timer.StartTimer(0, () => timer.StopTimer(due));
        due = timer.StartTimer(0, Note("stopped too late"));
        // Stopping the invalid index is allowed and touches no timer.
        timer.StopTimer(LogicTimerWorker.INVALID_TIMER_INDEX);
        Step();
        Assert.Equal("stopped too late", Taken());
    }

    [Fact]
    public void Clearing_from_a_callback_spares_only_the_same_due_time()
    {
        var timer = LogicTimer.Instance;
        timer.StartTimer(0.1f, timer.ClearALL);
        timer.StartTimer(0.1f, Note("same time"));
        timer.StartTimer(0.2f, Note("later"));
        // One step of a second makes all three due. The clear spares its neighbour at 0.1 but
        // drops the one at 0.2.
        Step(seconds: 1);
        // A second step shows that the later timer is gone and not just delayed.
        Step();
        Assert.Equal("same time", Taken());
    }

    [Fact]
    public void A_routine_waits_on_the_puzzle_clock()
    {
        // StartCoroutine runs a routine up to its first yield at once. Null waits for the next
        // update, and so does a wait of 0 seconds. The wait of 0.5 takes sixteen frames: fifteen
        // stay silent, then "later" comes, with "inner" in the same update.
        IEnumerator<DrumoWaitForSeconds?> Steps()
        {
            calls.Add("start");
            yield return null;
            calls.Add("next");
            yield return new DrumoWaitForSeconds(0.5f);
            calls.Add("later");
            DrumoCoroutine.Instance.StartCoroutine(Short());
            yield return new DrumoWaitForSeconds(0);
            calls.Add("end");
        }

        IEnumerator<DrumoWaitForSeconds?> Short()
        {
            calls.Add("inner");
            yield break;
        }

        DrumoCoroutine.Instance.StartCoroutine(Steps());
        Assert.Equal("start", Taken());
        Step();
        Assert.Equal("next", Taken());
        for (var i = 0; i < 15; i++)
            Step();
        Assert.Equal("", Taken());
        Step();
        Assert.Equal("later inner", Taken());
        Step();
        Assert.Equal("end", Taken());
        Assert.Equal(0, DrumoCoroutine.Instance.RoutineCount);
    }

    [Fact]
    public void A_routine_that_throws_ends_alone_and_a_stopped_one_is_dropped()
    {
        IEnumerator<DrumoWaitForSeconds?> Throwing()
        {
            yield return null;
            throw new InvalidOperationException();
        }

        IEnumerator<DrumoWaitForSeconds?> Counting(string name)
        {
            try
            {
                while (true)
                {
                    yield return null;
                    calls.Add(name);
                }
            }
            finally
            {
                // This never shows up in calls, so a stopped routine is dropped without running
                // its finally block. Clean-up must not rely on it.
                calls.Add("clean-up");
            }
        }

        var runner = DrumoCoroutine.Instance;
        runner.StopCoroutine(runner.StartCoroutine(Counting("never")));
        runner.StartCoroutine(Throwing());
        var counting = runner.StartCoroutine(Counting("on"));
        // Unlike a timer's crash, this exception leaves the update. The routine started after it
        // loses its turn in this frame and goes on in the next step.
        Assert.Throws<InvalidOperationException>(() => Step());
        Assert.Equal("", Taken());
        Step();
        // The stop comes before the routines are updated, so "on" is not written a second time.
        Step(() => runner.StopCoroutine(counting));
        Step();
        Assert.Equal("on", Taken());
        Assert.Equal(0, runner.RoutineCount);
    }
}
