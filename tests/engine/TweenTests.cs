/*
 * Checks tweens and sequences by moving real scene objects and stepping the host's clock. Run
 * advances time in frames, Near compares positions with a small tolerance, and callbacks write to
 * the log where order or silence matters. A tween that is appended or inserted belongs to its
 * sequence and follows the sequence's time; one that is left alone runs by itself. Several tests
 * depend on which frame a time falls into, so changing the frame length changes what they check.
 */
using Engine;

namespace Tests.Engine;

public sealed class TweenTests : IDisposable
{
    /// <summary>
    /// A power of two, so that sums of frames are exact: 16 of them are 0.5.
    /// </summary>
    private const float Frame = 1 / 32f;

    private readonly Host host = new();
    private readonly List<string> log = [];

    public void Dispose() => host.Dispose();

    private SceneObject Thing() => host.Scenes.Add(new SceneObject());

    private void Run(float seconds, float frame = Frame)
    {
        // Steps until at least the given time has passed, so 0.4 takes 13 frames, or 0.40625. The
        // small allowance keeps rounding from adding a frame.
        for (var until = host.Clock.Exact + seconds - 1e-6; host.Clock.Exact < until;)
            host.Step(frame);
    }

    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-4f, $"{actual} is not {expected}");

    [Fact]
    public void Plays_again_from_where_the_object_stands()
    {
        var thing = Thing();
        var path = host.Tweens.Sequence().OnComplete(() => log.Add("end")).LinkTo(thing);
        path.Append(thing.MoveBy(Vector3.UnitX, 1)).Append(thing.MoveBy(Vector3.UnitY, 1));
        Run(2.5f);
        path.Replay();
        Run(0.5f);
        // The first run ended at (1, 1). The replay starts there, and half a second adds half of
        // the first move.
        Near(new(1.5f, 1, 0), thing.WorldPosition);
        path.Replay();
        Run(2.5f);
        // The third run starts from (1.5, 1), where the second was broken off, and adds the full
        // (1, 1). The broken run gives no "end", hence two in the log.
        Near(new(2.5f, 2, 0), thing.WorldPosition);
        Assert.Equal(["end", "end"], log);
    }

    [Fact]
    public void Ends_in_the_first_step_at_or_after_its_time_like_a_timer()
    {
        // Starts away from zero, so that times counted from the clock's start would show.
        Run(10);
        var thing = Thing();
        var (ended, rang) = (0f, 0f);
        thing.MoveTo(Vector3.One, 0.5f).OnComplete(() => ended = Time.Now);
        TamselFramework.EngineTimer.Instance.StartTimer(0.5f, () => rang = Time.Now);
        Run(1);
        // Both fall exactly on the 16th frame after 10, so ending a frame early or late would
        // fail.
        Assert.Equal((10.5f, 10.5f), (ended, rang));
        Near(Vector3.One, thing.WorldPosition);
    }

    [Theory]
    [InlineData(1 / 30f)]
    [InlineData(1 / 3f)]
    public void Differences_add_up_whatever_the_frame(float frame)
    {
        var thing = Thing();
        var flight = host.Tweens.Sequence();
        // Each piece lasts about 0.005 seconds, so one frame holds 6 or even 66 of them, and none
        // may be lost or cut short.
        for (var i = 0; i < 99; i++)
            flight.Append(thing.MoveBy(new Vector3(0.1f, 0, 0), 0.5f / 99));
        // Runs beside the sequence on the same object. Both add differences, so neither may
        // overwrite the other's share.
        thing.MoveBy(new Vector3(0, 1, 0), 0.3f);
        Run(1, frame);
        Near(new Vector3(9.9f, 1, 0), thing.WorldPosition);
    }

    [Fact]
    public void A_difference_without_length_is_still_applied()
    {
        var thing = Thing();
        host.Tweens.Sequence().Append(thing.MoveBy(new Vector3(3, 0, 0), 0));
        // Appending alone moves nothing; the jump comes with the first step.
        Near(Vector3.Zero, thing.WorldPosition);
        host.Step(Frame);
        Near(new Vector3(3, 0, 0), thing.WorldPosition);
    }

    [Fact]
    public void A_long_frame_skips_nothing_of_a_sequence()
    {
        host.Tweens.Sequence().OnComplete(() => log.Add("end"))
            .Insert(0.3f, () => log.Add("3")).Insert(0.1f, () => log.Add("1")).Insert(0.2f, () => log.Add("2"));
        // Starts the sequence without letting time pass, so the next frame has to cover all three
        // times at once. They are inserted out of order and must run by time.
        host.Step(0);
        host.Step(1 / 3f);
        Assert.Equal(["1", "2", "3", "end"], log);
    }

    [Fact]
    public void A_sequence_goes_on_when_one_of_its_targets_is_stopped_or_gone()
    {
        SceneObject[] things = [Thing(), Thing(), Thing()];
        var all = host.Tweens.Sequence().OnComplete(() => log.Add("end"));
        foreach (var thing in things)
            all.Insert(0, thing.MoveTo(Vector3.UnitX, 1));
        Run(0.5f);
        // Stopping by target does not reach a tween that a sequence owns, which is why this object
        // still arrives at the end.
        host.Tweens.Stop(things[0]);
        things[1].DestroyNow();
        Run(0.4f);
        // About 0.9 seconds have passed. The sequence keeps its full length and does not end early
        // for the two targets.
        Assert.Empty(log);
        Run(0.2f);
        Assert.Equal(["end"], log);
        Near(Vector3.UnitX, things[0].WorldPosition);
        Near(Vector3.UnitX, things[2].WorldPosition);
    }

    [Fact]
    public void A_single_tween_ends_in_silence_with_its_target()
    {
        var (stopped, destroyed) = (Thing(), Thing());
        stopped.MoveTo(Vector3.UnitX, 1).OnComplete(() => log.Add("complete")).OnEnd(() => log.Add("stopped"));
        destroyed.MoveTo(Vector3.UnitX, 1).OnComplete(() => log.Add("complete")).OnEnd(() => log.Add("gone"));
        Run(0.5f);
        host.Tweens.Stop(stopped);
        // A stopped tween leaves the count at once, without waiting for a step.
        Assert.Equal(1, host.Tweens.Count);
        destroyed.Destroy();
        Run(1);
        // OnEnd is called however a tween ends, OnComplete only when it has run its full time.
        Assert.Equal(["stopped", "gone"], log);
        Assert.Empty(host.Log.Lines);
        Assert.Equal(0, host.Tweens.Count);
    }

    [Fact]
    public void A_linked_sequence_leaves_a_clone_that_was_returned()
    {
        var clone = Thing();
        host.Tweens.Sequence().OnComplete(() => log.Add("complete")).LinkTo(clone).Append(clone.MoveTo(new(9, 9, 0), 1));
        Run(0.5f);
        // The linked sequence must let go here, or its next step would overwrite the position set
        // below.
        clone.AbandonTweens();
        clone.WorldPosition = Vector3.Zero;
        Run(1);
        Near(Vector3.Zero, clone.WorldPosition);
        Assert.Empty(log);
    }

    [Fact]
    public void A_curve_that_ends_at_zero_brings_the_value_back()
    {
        var thing = Thing();
        thing.MoveBy(new Vector3(10, 0, 0), 1).Ease(new Curve { (0, 0), (0.5f, 1), (1, 0) });
        // The peak of 10 is reached at 0.5 seconds, which is exactly frame 16, so the highest
        // value seen is the true peak. The end follows the curve's last value of 0 and not the
        // full difference.
        var most = 0f;
        for (var i = 0; i < 40; i++)
        {
            host.Step(Frame);
            most = MathF.Max(most, thing.WorldPosition.X);
        }
        Assert.Equal(10, most, 3);
        Near(Vector3.Zero, thing.WorldPosition);
    }

    [Fact]
    public void A_path_passes_through_its_points_at_even_speed()
    {
        var thing = Thing();
        // The point given twice makes a stretch of length zero, which must neither take time nor
        // divide by zero.
        thing.PathTo([new(1, 0, 0), new(1, 0, 0), new(4, 0, 0)], 1);
        Run(0.5f + Frame);
        // The path is 4 long, so after 17 frames an even speed gives about 2.1. Sharing the time
        // equally among the points would leave the object at 1.
        Assert.InRange(thing.WorldPosition.X, 1.7f, 2.3f);
        Run(0.6f);
        Near(new Vector3(4, 0, 0), thing.WorldPosition);
    }

    [Fact]
    public void Back_and_forth_ends_where_it_began()
    {
        var thing = Thing();
        thing.ScaleTo(2, 0.25f).Loops(2, backAndForth: true).Id("pulse");
        Run(0.25f + Frame);
        Assert.True(host.Tweens.IsAlive("pulse"));
        // Just past the turn at 0.25 seconds, the scale is already on its way back from 2.
        Assert.InRange(thing.Scale.X, 1.7f, 2);
        Run(0.5f);
        Assert.Equal(1, thing.Scale.X);
        // Stop gives the number of tweens it stopped; the finished one no longer counts.
        Assert.Equal(0, host.Tweens.Stop("pulse"));
    }
}
