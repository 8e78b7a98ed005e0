/*
 * Checks when routines go on, measured in calls of Step. A routine runs up to its first yield
 * within StartRoutine itself; after that each step may carry it further. The routines write to the
 * log, and Expect compares and empties it between steps, so each call covers what happened since
 * the one before. Stopping and deactivating are checked by lines that must not appear.
 */
using System.Collections;
using Engine;

namespace Tests.Engine;

public sealed class RoutineTests : IDisposable
{
    private const float Frame = 1 / 30f;

    private readonly Host host = new();
    private readonly List<string> log = [];
    private readonly Probe runner;

    public RoutineTests()
    {
        // The probe gets a list of its own, so that its life-cycle lines stay out of the log under
        // test.
        runner = new Probe("runner", []);
        host.Scenes.Add(new SceneObject { Components = { runner } });
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Without arguments it demands that nothing was logged.
    /// </summary>
    private void Expect(params string[] lines)
    {
        Assert.Equal(lines, log);
        log.Clear();
    }

    [Fact]
    public void A_wait_of_nothing_lasts_until_the_next_frame()
    {
        runner.OnFrame = _ =>
        {
            // Cleared first, or the second step would start another routine and log "a" again.
            runner.OnFrame = null;
            runner.StartRoutine(Steps());
            log.Add("called");
        };
        host.Step(Frame);
        // "a" comes before "called" because the start runs the first piece at once. "b" is missing
        // although the wait is zero and the frame is still going on.
        Expect("a", "called");
        host.Step(Frame);
        Expect("b");

        IEnumerator Steps()
        {
            log.Add("a");
            yield return Wait.Seconds(0);
            log.Add("b");
        }
    }

    [Fact]
    public void Waiting_for_a_routine_that_ends_at_once_costs_a_frame()
    {
        runner.StartRoutine(Endless());
        // If an inner routine that has already ended let the outer one go on at once, this loop
        // would never give control back.
        Expect("turn");
        host.Step(Frame);
        Expect("turn");

        IEnumerator Endless()
        {
            while (true)
            {
                log.Add("turn");
                yield return runner.StartRoutine(Nothing());
            }
        }

        static IEnumerator Nothing()
        {
            yield break;
        }
    }

    [Fact]
    public void The_outer_routine_goes_on_in_the_frame_in_which_the_inner_one_ends()
    {
        runner.StartRoutine(Outer());
        host.Step(Frame);
        Expect();
        host.Step(Frame);
        Expect("inner", "outer");

        IEnumerator Outer()
        {
            yield return runner.StartRoutine(Inner());
            log.Add("outer");
        }

        IEnumerator Inner()
        {
            yield return null;
            // A value that is no known kind of wait lasts one frame, just as null does. The start
            // and two steps thus lead to "inner", and "outer" follows within the second step.
            yield return 7;
            log.Add("inner");
        }
    }

    [Fact]
    public void That_holds_at_the_end_of_the_frame_too()
    {
        runner.StartRoutine(Outer());
        host.Step(Frame);
        host.Step(Frame);
        Expect("inner", "outer");

        IEnumerator Outer()
        {
            yield return runner.StartRoutine(Inner());
            log.Add("outer");
        }

        IEnumerator Inner()
        {
            yield return null;
            yield return null;
            // The second step passes the second null and reaches this wait, which ends in that
            // same step. The outer routine must still be taken up then, and not a frame later.
            yield return Wait.EndOfFrame;
            log.Add("inner");
        }
    }

    [Fact]
    public void Deactivating_ends_it_for_good()
    {
        runner.StartRoutine(Later());
        host.Step(Frame);
        runner.Object.Active = false;
        runner.Object.Active = true;
        // 60 frames are two seconds, twice the wait, so a routine that was merely held up would
        // have logged by then.
        for (var i = 0; i < 60; i++)
            host.Step(Frame);
        Expect();

        IEnumerator Later()
        {
            yield return Wait.Seconds(1);
            log.Add("never");
        }
    }

    [Fact]
    public void One_that_stops_all_runs_its_step_to_the_end()
    {
        runner.StartRoutine(Steps());
        host.Step(Frame);
        host.Step(Frame);
        host.Step(Frame);
        Expect("after stopping");

        IEnumerator Steps()
        {
            yield return null;
            // The running piece is not cut off: it goes on to its next yield, and is not taken up
            // again after that.
            runner.StopAllRoutines();
            log.Add("after stopping");
            yield return null;
            log.Add("never");
        }
    }
}
