/*
 * Checks the life of objects and components in a Host: when they are created, enabled, started,
 * run, disabled and destroyed, and in which order. Probe components write a line for each of these
 * events to the shared log, and the tests compare the lines after each Step. Expect empties the
 * log once it has compared it, so every call covers just the events since the last one. The later
 * tests turn to failures that must not spread, the order within a frame, parents and world
 * positions, and statics kept per host.
 */
using System.Collections;
using Engine;

namespace Tests.Engine;

public sealed class LifeTests : IDisposable
{
    private const float Frame = 1 / 30f;

    private readonly Host host = new();
    private readonly List<string> log = [];

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The name serves both the object and the lines of its probe. The handler, if given, runs in
    /// the frame event.
    /// </summary>
    private SceneObject With(string name, Action<Probe>? onFrame = null, bool active = true) =>
        new(name) { Active = active, Components = { new Probe(name, log) { OnFrame = onFrame } } };

    /// <summary>
    /// Compares the whole log, so an unexpected extra line fails as well as a missing one.
    /// </summary>
    private void Expect(params string[] lines)
    {
        Assert.Equal(lines, log);
        log.Clear();
    }

    [Fact]
    public void What_is_instantiated_in_a_frame_starts_in_the_next()
    {
        host.Templates.Register("Things/New", () => With("new"));
        var done = false;
        host.Scenes.Add(With("old", _ =>
        {
            // Without this guard the handler would make another object in the second frame, and
            // its lines would mix with the expected ones.
            if (!done)
                host.Templates.Instantiate("things/new");
            done = true;
        }));
        log.Clear();
        host.Step(Frame);
        // The new object is created and enabled within the call, but gets neither its start nor a
        // late event in the frame that made it.
        Expect("old started", "old frame", "new created", "new enabled", "old late");
        host.Step(Frame);
        // All starts come before the first frame event, and all frame events before the first late
        // one, even for the object added last.
        Expect("new started", "old frame", "new frame", "old late", "new late");
        // The name comes from the registered path, although the builder called the object "new"
        // and the request was in lower case.
        Assert.NotNull(host.Scenes.FindObject("New(Clone)"));
    }

    [Fact]
    public void A_panel_starts_once_after_it_was_filled()
    {
        var sleeping = host.Scenes.Add(With("sleeping", active: false));
        var waking = host.Scenes.Add(With("waking"));
        waking.Active = false;
        // An object added inactive writes nothing, not even that it was created. The other was
        // switched off before its first frame and so has not started.
        Expect("waking created", "waking enabled", "waking disabled");
        sleeping.Active = true;
        waking.Active = true;
        // Creation happens once: the object that was already created is only enabled again.
        Expect("sleeping created", "sleeping enabled", "waking enabled");
        host.Step(Frame);
        // Sorted, because the order of the two starts is left open here. What counts is that each
        // starts exactly once, after both were switched on.
        Assert.Equal(["sleeping started", "waking started"], log.Where(line => line.EndsWith("started")).Order());
    }

    [Fact]
    public void A_tree_is_created_whole_before_any_of_it_is_enabled()
    {
        host.Scenes.Add(new SceneObject { Components = { new Probe("parent", log) }, Children = { With("child") } });
        Expect("parent created", "child created", "parent enabled", "child enabled");
    }

    [Fact]
    public void Destroying_waits_for_the_end_of_the_frame_unless_done_at_once()
    {
        var parent = host.Scenes.Add(new SceneObject { Children = { With("a"), With("b"), With("c") } });
        var first = parent.Child(0);
        // Until the frame ends the object counts as alive and stays in its parent's list. Its name
        // can still be read after that.
        first.Destroy();
        Assert.Equal(3, parent.ChildCount);
        Assert.True(first.IsAlive());
        host.Step(Frame);
        Assert.Equal(2, parent.ChildCount);
        Assert.False(first.IsAlive());
        Assert.Equal("a", first.Name);
        // The first child is now b, and this call takes it out at once, without a step.
        parent.Child(0).DestroyNow();
        Assert.Equal(1, parent.ChildCount);
    }

    [Fact]
    public void An_old_scene_is_gone_before_the_new_one_wakes()
    {
        host.Scenes.Register("A", () => [With("a1"), With("a2")]);
        host.Scenes.Register("B", () => [With("b")]);
        host.Scenes.Load("A");
        host.Step(Frame);
        host.Scenes.Keep(host.Scenes.Add(With("kept")));
        log.Clear();
        var load = host.Scenes.Load("B");
        Assert.False(load.IsDone);
        // Loading does nothing to the running scene inside the call; the change happens in the
        // next step.
        Expect();
        host.Step(Frame);
        Assert.True(load.IsDone);
        // The whole old scene is disabled before any of it is destroyed, and only then is the new
        // one created. Just six lines are taken, as the events of the same frame may follow.
        Assert.Equal(["a1 disabled", "a2 disabled", "a1 destroyed", "a2 destroyed", "b created", "b enabled"], log.Take(6));
        Assert.DoesNotContain("kept disabled", log);
    }

    [Fact]
    public void A_handler_that_throws_costs_one_line_and_nothing_else()
    {
        host.Scenes.Add(With("a"));
        host.Scenes.Add(With("b", _ => throw new InvalidOperationException("broken")));
        host.Scenes.Add(With("c"));
        host.Step(Frame);
        Assert.Contains("c frame", log);
        // The report names the component and its object, which is how a failing handler can be
        // found.
        Assert.Contains("Probe on b", Assert.Single(host.Log.Lines).Text);
        // Emptied so that the line looked for next can only come from the second frame.
        log.Clear();
        host.Step(Frame);
        Assert.Contains("a frame", log);
    }

    [Fact]
    public void A_scene_that_can_not_be_built_and_an_observer_that_throws_stop_nobody()
    {
        host.Scenes.Add(With("a"));
        host.Scenes.Register("Broken", () => throw new InvalidOperationException("broken"));
        // This observer fails on the very line that reports the broken scene. Its own failure may
        // add one more line but must not be announced to it again, or the two would go on without
        // end; hence the count of two.
        host.Log.Written += _ => throw new IOException("closed");
        host.Scenes.LoadOnTop("Broken");
        host.Step(Frame);
        host.Step(Frame);
        Assert.Equal(2, log.Count(line => line == "a frame"));
        Assert.Equal(2, host.Log.Lines.Count(line => line.Kind == LogKind.Exception));
    }

    [Fact]
    public void A_frame_keeps_its_order_and_its_length()
    {
        var probe = new Probe("p", log);
        probe.OnFrame = _ =>
        {
            probe.OnFrame = null;
            probe.StartRoutine(AtEnd());
            // A move of length zero is finished in the same frame, after the frame events and
            // before the late ones.
            probe.Object.MoveBy(Vector3.UnitX, 0).OnComplete(() => log.Add("tween"));
        };
        host.Scenes.Add(new SceneObject { Components = { probe } });
        log.Clear();
        host.Step(2);
        Expect("p started", "p frame", "tween", "p late", "end of frame");
        // The step asked for two seconds, yet the clock moved by a third of one: a single frame is
        // cut to that length.
        Assert.Equal(1 / 3f, Time.Now);

        IEnumerator AtEnd()
        {
            yield return Wait.EndOfFrame;
            log.Add("end of frame");
        }
    }

    [Fact]
    public void Brothers_keep_their_order_when_given_the_same_parent()
    {
        var parent = host.Scenes.Add(new SceneObject { Children = { With("a"), With("b"), With("c") } });
        // Giving a child the parent it already has must not send it to the end of the list.
        parent.Child(0).SetParent(parent);
        var d = host.Scenes.Add(With("d"));
        d.WorldPosition = new Vector3(3, 4, 0);
        parent.Position = new Vector3(10, 0, 0);
        parent.Scale = new Vector3(2, 2, 1);
        d.SetParent(parent);
        Assert.Equal(["a", "b", "c", "d"], parent.Children.Select(child => child.Name));
        Assert.Equal(new Vector3(3, 4, 0), d.WorldPosition);
        // The place in the world is kept, so the local one is worked out from the parent: (3 - 10)
        // / 2 = -3.5 and 4 / 2 = 2.
        Assert.Equal(new Vector3(-3.5f, 2, 0), d.Position);
    }

    /// <summary>
    /// The second number turns the parent by 180 degrees around Y when it is 1. Together with the
    /// negative Y scale this tries mirrored and turned parents.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(90, 0, 1)]
    [InlineData(-30, 1, 2)]
    public void Places_survive_the_way_to_the_world_and_back(float angle, float flat, float scale)
    {
        var parent = host.Scenes.Add(new SceneObject
        {
            Position = new(5, 6, 7), Rotation = new(0, flat * 180, angle), Scale = new(scale, -scale, 1),
            Size = new(100, 50), Pivot = new(0, 0.5f),
            Children = { new SceneObject { Size = new(10, 10), AnchorMin = Vector2.Zero, AnchorMax = Vector2.One } },
        });
        var child = parent.Child(0);
        // The anchors stretch the child over its whole parent, so its own size is added to that:
        // 100 + 10 by 50 + 10.
        Assert.Equal(new Vector2(110, 60), child.Rect.Size);
        // The parent's pivot is on its left edge, so the centre of the stretched child is half of
        // 100 away from it.
        Assert.Equal(50, child.Position.X);
        child.WorldPosition = new Vector3(1, 2, 3);
        Assert.True(Vector3.Distance(new(1, 2, 3), child.WorldPosition) < 1e-4f);
        Assert.True(Vector3.Distance(new(4, -5, 6), parent.ToLocal(parent.ToWorld(new(4, -5, 6)))) < 1e-4f);
        // A scale of zero has no inverse, and dividing by it could give NaN, which would spread
        // through later positions.
        parent.Scale = new Vector3(0, 1, 1);
        Assert.False(float.IsNaN(parent.ToLocal(Vector3.One).X));
    }

    [Fact]
    public void A_new_host_starts_with_fresh_statics()
    {
        var count = new PerHost<List<int>>(() => []);
        // The value now holds one entry for the first host. Creating a second host makes that one
        // current, so the same field has to answer with a fresh list.
        count.Value.Add(1);
        using var other = new Host();
        Assert.Empty(count.Value);
        Assert.False(ReferenceEquals(host, Host.Current));
    }
}
