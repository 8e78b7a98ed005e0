/*
 * Checks the queue of tweens and the flows of XQ_Kismet, along with its trigger. Steps are
 * appended to a static queue, which Drain empties by running a flow that waits for the end and
 * turning the frames into seconds. Callbacks write to the list told, whose order shows what ran
 * when. A frame lasts 0.01 seconds, so times are compared with a few frames of tolerance.
 */
using System.Collections;

namespace Tests.Dialogs;

public sealed class SequencerTests : IDisposable
{
    private readonly HeadlessGame game = new(new() { Scene = "", Frame = 0.01f });
    private readonly List<string> told = [];

    /// <summary>
    /// In order, 0.5 and 0.2 add up to 0.7 seconds; side by side, the longer wait alone decides,
    /// 0.5.
    /// </summary>
    [Theory]
    [InlineData(true, 0.7f)]
    [InlineData(false, 0.5f)]
    public void Waits_add_up_in_order_and_overlap_side_by_side(bool ordered, float seconds)
    {
        game.Step();
        _ = XQ_Kismet.AppendStep("waits", ordered) + new KismetTimeWaitTween(0.5f) + new KismetTimeWaitTween(0.2f);
        Assert.Equal(seconds, Drain(), 0.035f);
        Assert.Equal((0, 0, true), (XQ_Kismet.AllTweenNum, XQ_Kismet.ActiveTween, XQ_Kismet.Idle));
        Assert.Equal(["[KISMET:`waits`]Start()", "[KISMET:`waits`]FireFinishEvent()"],
            game.Host.Log.Lines.Select(line => line.Text).Where(text => text.StartsWith('[')));
    }

    [Fact]
    public void A_tween_waits_for_its_turn_and_neither_a_stopped_nor_an_endless_one_holds_the_queue()
    {
        SceneObject moved = game.Host.Scenes.Add(new()), other = game.Host.Scenes.Add(new());
        // This endless rotation is never put in the queue, yet it runs while the queue drains and
        // must not keep it from finishing.
        other.RotateBy(Vector3.UnitZ, 1).Loops(-1);
        var stopped = other.ScaleTo(2, 9);
        // A position still at 0 here proves that the move, though already created, does not start
        // before its turn.
        XQ_Kismet.AppendStep(new KismetTimeWaitTween(0.5f).OnCompleted(() => told.Add($"waited at {moved.Position.X}")));
        XQ_Kismet.AppendStep(moved.LocalMoveXTo(100, 0.3f), () => told.Add($"moved to {moved.Position.X}"));
        XQ_Kismet.AppendStep(stopped, () => told.Add("stopped"));
        // Stopped before its turn, the nine-second scaling adds no time, so 0.5 + 0.3 seconds
        // remain, but its callback still comes.
        stopped.Stop();
        Assert.Equal(0.8f, Drain(), 0.05f);
        Assert.Equal(["waited at 0", "moved to 100", "stopped"], told);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 3)]
    public void A_trigger_starts_its_task_when_its_condition_holds_and_with_auto_reset_never_finishes(bool autoReset, int starts)
    {
        var holds = false;
        var trigger = new KismetTrigger(() => holds, new KismetTask().OnKickStart(() => told.Add("start")), autoReset);
        trigger.Start();
        Assert.False(trigger.Update());
        holds = true;
        // Without auto reset the trigger starts its task once and then keeps reporting that it is
        // done; with it, each update starts the task again and reports false.
        Assert.Equal([!autoReset, !autoReset, !autoReset], [trigger.Update(), trigger.Update(), trigger.Update()]);
        Assert.Equal(starts, told.Count);
    }

    [Fact]
    public void A_nested_routine_runs_first_in_the_same_frame_and_a_flow_can_be_suspended_and_removed()
    {
        var flow = XQ_Kismet.CreateFlow("outer", Outer());
        // Creating the flow already runs it down into the nested routine, before any frame has
        // passed.
        Assert.Equal(["inner"], told);
        flow.Suspend(true);
        game.Step(5);
        Assert.Single(told);
        flow.Suspend(false);
        // This one frame ends the first nested routine and enters the second, so "outer" is told
        // before the flow is deleted.
        game.Step();
        Assert.Null(XQ_Kismet.DeleteFlow("other"));
        Assert.Same(flow, XQ_Kismet.DeleteFlow("outer"));
        game.Step(5);
        Assert.Equal(["inner", "outer"], told);

        IEnumerator Outer()
        {
            yield return Tell("inner");
            yield return Tell("outer");
            yield return Tell("too late");
        }

        IEnumerator Tell(string text)
        {
            told.Add(text);
            yield return null;
        }
    }

    public void Dispose() => game.Dispose();

    /// <summary>The seconds that the queue takes.</summary>
    private float Drain()
    {
        // The flow has no current routine once the wait is over; Until returns the number of
        // frames stepped.
        var flow = XQ_Kismet.CreateFlow("drain", XQ_Kismet.WaitUntilFinish());
        return game.Until(() => flow.Current == null) * game.Options.Frame;
    }
}
