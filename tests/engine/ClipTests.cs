/*
 * Steps clips, animator states, a skeleton's queue and particles through a Host and checks the
 * pose, the state and the callbacks that result. A test adds an object to the scene, gives an
 * order such as Play or SetTrigger, calls Step, and only then reads what came of it. Callbacks
 * write to the shared log, so it shows whether they ran and at which step. The test framework
 * makes a new instance per test, so host and log start fresh.
 */
using Engine;

namespace Tests.Engine;

public sealed class ClipTests : IDisposable
{
    private const float Frame = 1 / 30f;

    private readonly Host host = new();
    private readonly List<string> log = [];

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_trigger_set_while_hidden_counts_when_shown_and_not_again()
    {
        var animator = new Animator
        {
            States = { new Clip("Idle", 1, loop: true), new Clip("Use", 1).ScaleX("", (0, 2), (1, 2)) },
            Transitions = { new Transition(null, "Use") { When = "Use" } },
        };
        var obj = host.Scenes.Add(new SceneObject { Active = false, Components = { animator } });
        animator.SetTrigger("Use");
        obj.Active = true;
        host.Step(Frame);
        Assert.Equal("Use", animator.State);
        obj.Active = false;
        // Use holds the scale at 2 over its whole length, so a 1 here shows that hiding put the
        // pose back without waiting for a frame.
        Assert.Equal(1, obj.Scale.X);
        obj.Active = true;
        host.Step(Frame);
        // Idle shows that the trigger was used up by the first showing; a trigger still set would
        // lead to Use again.
        Assert.Equal("Idle", animator.State);
    }

    [Fact]
    public void An_animator_that_is_only_switched_off_keeps_its_state()
    {
        var animator = new Animator { States = { new Clip("Idle", 1, loop: true), new Clip("Open", 0.1f).ScaleX("", (0, 1), (0.1f, 2)) } };
        var obj = host.Scenes.Add(new SceneObject { Components = { animator } });
        animator.Play("Open");
        // Five frames are 0.167 s, past the 0.1 s of Open, so the scale rests on its last key.
        for (var i = 0; i < 5; i++)
            host.Step(Frame);
        animator.Enabled = false;
        animator.Enabled = true;
        host.Step(Frame);
        Assert.Equal(("Open", 2), (animator.State, obj.Scale.X));
    }

    [Fact]
    public void An_event_of_a_clip_without_length_fires_once_and_not_inside_the_call()
    {
        var player = new ClipPlayer
        {
            PlaysOnShow = false, Clips = { new Clip("end", 0).At(0, "done") }, Events = { ["done"] = () => log.Add("done") },
        };
        host.Scenes.Add(new SceneObject { Components = { player } });
        player.Play("end");
        Assert.Empty(log);
        host.Step(Frame);
        host.Step(Frame);
        Assert.Equal(["done"], log);
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void A_figure_answers_for_one_play_also_for_a_clip_that_is_missing()
    {
        var body = new SceneObject("Body") { Position = new(5, 0, 0) };
        var figure = new Skeleton { Clips = { new Clip("jump", 0.2f).Y("Body", (0, 0), (0.1f, 50), (0.2f, 30)), new Clip("idle", 1, loop: true) } };
        host.Scenes.Add(new SceneObject { Components = { figure }, Children = { body } });
        figure.Play("jump", whenDone: () => log.Add("landed"));
        figure.Queue("idle", loop: true);
        // Four frames are 0.133 s, between the key of 50 at 0.1 s and the key of 30 at 0.2 s, so
        // the body is still above 30.
        for (var i = 0; i < 4; i++)
            host.Step(Frame);
        Assert.True(body.Position.Y > 30);
        for (var i = 0; i < 5; i++)
            host.Step(Frame);
        Assert.Equal(["landed"], log);
        Assert.Equal("idle", figure.Current);
        // Idle has no curve for the body, so Y returns to its rest value, and X was never touched
        // by jump.
        Assert.Equal(new Vector3(5, 0, 0), body.Position);
        figure.Play("fly", whenDone: () => log.Add("missing"));
        Assert.Single(log);
        host.Step(Frame);
        Assert.Equal("missing", log[^1]);
        Assert.Equal("idle", figure.Current);
        figure.Clear();
        figure.Queue("fly");
        // The missing clip ahead of it must not block the queue: nine frames, 0.3 s, are enough
        // for the 0.2 s of jump.
        figure.Queue("jump", whenDone: () => log.Add("landed again"));
        for (var i = 0; i < 9; i++)
            host.Step(Frame);
        Assert.Equal("landed again", log[^1]);
    }

    [Fact]
    public void Particles_fly_and_are_gone()
    {
        var particles = new Particles { Burst = 5, Rate = 30, Duration = 0.1f, StartLifetime = (0.2f, 0.2f) };
        host.Scenes.Add(new SceneObject { Components = { particles } });
        host.Step(Frame);
        // Five come from the burst and one from the rate, 30 a second times 1/30 s.
        Assert.Equal(6, particles.Live.Length);
        // Emission ends at 0.1 s and the last particle lives 0.2 s more, so all is over well
        // within these 13 frames, 0.43 s.
        for (var i = 0; i < 12; i++)
            host.Step(Frame);
        Assert.False(particles.IsPlaying);
    }
}
