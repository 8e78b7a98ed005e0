/*
 * Pins down how two timer classes behave, since both are named EngineTimer and are told apart here
 * by aliases. A bare Host is stepped by hand, so time moves only in Run and Step. Callbacks write
 * to the shared calls list, and the tests compare its content and order. They cover when a timer
 * without delay fires, and what stopping, clearing, a dead host or a failing callback does to the
 * other timers.
 */
using MarloTimer = MarloFramework.EngineTimer;
using TamselTimer = TamselFramework.EngineTimer;

namespace Tests.Framework;

public sealed class EngineTimerTests : IDisposable
{
    /// <summary>
    /// A power of two is exact in a float, so adding frames gathers no rounding error and times can
    /// be compared exactly.
    /// </summary>
    private const float Frame = 1 / 32f;

    private readonly Host host = new();
    private readonly List<string> calls = [];

    public void Dispose() => host.Dispose();

    private sealed class EachFrame(Action action) : Component
    {
        protected override void HandleFrame() => action();
    }

    /// <summary>
    /// Gives a timer an owner that does nothing itself but can be switched off or destroyed.
    /// </summary>
    private Component AddHost() => host.Scenes.Add(new SceneObject("Host")).Add(new EachFrame(static () => { }));

    private void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
            host.Step(Frame);
    }

    /// <summary>
    /// How many frames after its start the callback comes; 0 only when it comes inside the call. Components update in the
    /// order of their creation.
    /// </summary>
    private int FramesUntilCall(Action<Component, TamselFramework.Callback> start, bool startsBeforeTimersUpdate)
    {
        var owner = AddHost();
        var (begun, called) = (0, 0);
        var insideCall = false;

        // Asking for the instance creates the timers' component. Done here, it updates before the
        // starter in each frame; left until after the starter is added, it updates later.
        if (!startsBeforeTimersUpdate)
            _ = MarloTimer.Instance;
        host.Scenes.Add(new SceneObject("Starter")).Add(new EachFrame(() =>
        {
            // Starts the timer only once. Frame numbers must be above 0, because 0 means "not yet"
            // for both variables.
            if (begun > 0)
                return;
            begun = Time.Frame;
            start(owner, () => called = Time.Frame);
            insideCall = called > 0;
        }));
        _ = MarloTimer.Instance;

        Run(4);
        // A call later in the same frame would also give a difference of 0, so it is ruled out
        // here. A callback that never comes leaves called at 0 and makes the result negative.
        Assert.True(insideCall || called != begun, "It came in the same frame, after the call.");
        return called - begun;
    }

    public static TheoryData<string, int> ZeroDelays => new()
    {
        { "Tamsel", 1 },
        { "Tamsel with host", 1 },
        { "Marlo", 1 },
        { "Marlo, at once", 0 },
        { "Marlo with host", 0 },
        { "Marlo with host, not at once", 1 },
        { "Marlo attached", 0 },
        { "Marlo without host", 0 },
    };

    [Theory]
    [MemberData(nameof(ZeroDelays))]
    public void Without_a_delay_a_timer_calls_at_once_or_in_the_next_frame(string form, int frames)
    {
        // A name without an arm of its own ends up in the last one, so a new row in ZeroDelays
        // needs a new arm here.
        Action<Component, TamselFramework.Callback> start = form switch
        {
            "Tamsel" => (_, call) => TamselTimer.Instance.StartTimer(0, call),
            "Tamsel with host" => (owner, call) => TamselTimer.Start(owner, 0, call),
            "Marlo" => (_, call) => MarloTimer.StartTimer(0, call),
            "Marlo, at once" => (_, call) => MarloTimer.StartTimer(0, true, call),
            "Marlo with host" => (owner, call) => MarloTimer.StartTimer(owner, 0, call),
            "Marlo with host, not at once" => (owner, call) => MarloTimer.StartTimer(owner, 0, call, false),
            "Marlo attached" => (owner, call) => MarloFramework.EngineTimerExtensions.AttachTimer(owner, 0, call),
            _ => (_, call) => MarloTimer.StartTimerWithoutHost(0, call),
        };

        Assert.Equal(frames, FramesUntilCall(start, startsBeforeTimersUpdate: true));
        Assert.Equal(frames, FramesUntilCall(start, startsBeforeTimersUpdate: false));
    }

    [Fact]
    public void A_marlo_timer_fires_in_the_first_frame_at_or_after_its_time()
    {
        // 320 frames bring the clock to 10 seconds. The timer is due 16 frames later: after 15 it
        // must still wait, and the next frame is at exactly 10.5.
        Run(320);
        var fired = 0f;
        MarloTimer.StartTimer(0.5f, () => fired = Time.Now);
        Run(15);
        Assert.Equal(0, fired);
        Run(5);
        Assert.Equal(10.5f, fired);
        Assert.Equal(0, MarloTimer.PendingCount);
    }

    [Fact]
    public void Marlo_timers_run_by_their_time_whatever_becomes_of_the_others()
    {
        var dead = AddHost();
        MarloTimer.StartTimer(0.5f, () => calls.Add("late"));
        MarloTimer.StartTimer(0.2f, () => throw new InvalidOperationException());
        MarloTimer.StartTimer(dead, 0.2f, () => calls.Add("dead host"));
        var stopped = MarloTimer.StartTimer(0.4f, () => calls.Add("stopped"));
        // Declared ahead because the callback captures the variable and reads the number only when
        // it runs, after the real one has been assigned below.
        var tooLate = 0;
        MarloTimer.StartTimer(0.3f, () =>
        {
            calls.Add("early");
            MarloTimer.StopTimer(tooLate);
        });
        // It is due at the same time as the timer that stops it. Both are already up for this
        // frame, so the stop comes too late and it still runs.
        tooLate = MarloTimer.StartTimer(0.3f, () => calls.Add("stopped in its own frame"));
        dead.Object.DestroyNow();
        MarloTimer.StopTimer(stopped);

        // One long frame brings them all.
        host.Step(1);
        // The second step shows that nothing fires twice.
        host.Step(1);

        // The order follows the due times, 0.3 before 0.5, and not the order of starting. The
        // callback that throws and the dead host each leave a log line and do not hold up the
        // rest.
        Assert.Equal(["early", "stopped in its own frame", "late"], calls);
        Assert.Contains(host.Log.Lines, line => line.Text.StartsWith("[TimerWorker]Timer Host Life Check Fail"));
        Assert.Contains(host.Log.Lines, line => line.Kind == LogKind.Error && line.Text.StartsWith("[TimerWorker]Timer Crash"));
    }

    [Fact]
    public void Clearing_from_a_marlo_callback_drops_the_rest_of_the_frame()
    {
        // Unlike StopTimer, ClearALL also drops timers that are already due in the running frame.
        MarloTimer.StartTimer(0.1f, () => { calls.Add("first"); MarloTimer.ClearALL(); });
        MarloTimer.StartTimer(0.2f, () => calls.Add("second"));
        host.Step(1);
        Run(5);
        Assert.Equal(["first"], calls);
    }

    [Fact]
    public void A_view_may_start_a_marlo_timer_while_the_game_ends()
    {
        var id = 0;
        // This timer sets the timers going before the game ends, so the view's request meets them
        // during the shutdown.
        MarloTimer.StartTimer(1, () => { });
        host.Scenes.Add(new SceneObject("View")).Add(new Closing(() => id = MarloTimer.StartTimer(1, () => { })));
        // Dispose runs a second time after the test, so the host has to bear being disposed of
        // twice.
        host.Dispose();
        Assert.Equal(MarloFramework.EngineTimerWorker.InvalidTimerIndex, id);
        Assert.DoesNotContain(host.Log.Lines, line => line.Kind == LogKind.Exception);
    }

    private sealed class Closing(Action action) : Component
    {
        protected override void HandleDestroyed() => action();
    }

    [Fact]
    public void A_tamsel_delay_ends_with_its_host_and_outlives_everything_else()
    {
        var (off, dead) = (AddHost(), AddHost());
        TamselTimer.Instance.StartTimer(0.5f, () => calls.Add("free"));
        TamselTimer.Start(off, 0.5f, () => calls.Add("switched off"));
        TamselTimer.Start(dead, 0.5f, () => calls.Add("dead"));
        TamselTimer.Instance.StartTimerInPID(0.5f, () => calls.Add("child"));
        // Being off for a moment is enough to end the delay; switching the object on again does
        // not bring it back.
        off.Object.Active = false;
        off.Object.Active = true;
        dead.Object.Destroy();
        // Drops the child timer but leaves the free one running. The 20 frames below make 0.625
        // seconds, so every delay would have run out.
        TamselTimer.Instance.ClearALL();
        Run(20);
        Assert.Equal(["free"], calls);
    }

    [Fact]
    public void Child_timers_keep_counting_and_are_used_again()
    {
        var timer = TamselTimer.Instance;
        Assert.Equal((0, 1), (timer.StartTimerInPID(0.1f, () => calls.Add("0")), timer.StartTimerInPID(1, () => calls.Add("1"))));
        Run(5);
        // Five frames are about 0.16 seconds, so timer 0 has fired and its number is given out
        // again.
        Assert.Equal(0, timer.WaitForFrameInPID(7, () => calls.Add("frame")));
        Run(2);
        timer.Clear();
        // The number is 2 because Clear frees neither 0 nor 1. The frame timer goes on counting
        // through it and still fires in the run below.
        Assert.Equal(2, timer.StartTimerInPID(1, () => { }));
        timer.Stop(1);
        // 40 frames are 1.25 seconds, long enough for timer 1 to have fired if Stop had not ended
        // it.
        Run(40);
        Assert.Equal(["0", "frame"], calls);
    }
}
