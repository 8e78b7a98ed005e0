/*
 * Drives the pointer through the host's input and checks which object gets the press, click or
 * drag. The objects are put on one screen object around the same point, so what is hit depends on
 * order, groups, canvases, cameras and clipping. Input calls only take effect in the next Step,
 * where handlers run and write to the shared log. Tests compare that log, and those that tap
 * several times clear it through Tapped.
 */
using Engine;

namespace Tests.Engine;

public sealed class PointerTests : IDisposable
{
    private const float Frame = 1 / 30f;
    /// <summary>
    /// Objects that are put without a position cover this point, so each tap and press is aimed
    /// here.
    /// </summary>
    private static readonly Vector2 Middle = new(540, 960);

    private readonly Host host = new();
    private readonly List<string> log = [];
    private readonly SceneObject screen;

    public PointerTests() => screen = host.Scenes.Add(new SceneObject("Screen") { IsScreen = true });

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The image takes the pointer although its colour is clear. Objects put later lie in front of
    /// earlier ones, as long as no canvas says otherwise.
    /// </summary>
    private SceneObject Put(string name, params ReadOnlySpan<Component> more)
    {
        var obj = new SceneObject(name) { Size = new(200, 200), Components = { new Image { Color = Color.Clear } } };
        foreach (var component in more)
            obj.Components.Add(component);
        screen.Children.Add(obj);
        return obj;
    }

    private Button Logs(string name) => new() { Click = () => log.Add(name) };

    /// <summary>
    /// Press and release fall into separate frames, as with a normal touch.
    /// </summary>
    private void Tap()
    {
        host.Input.Press(Middle);
        host.Step(Frame);
        host.Input.Release(Middle);
        host.Step(Frame);
    }

    /// <summary>
    /// Gives the names of the buttons clicked by one tap; an empty string means that no click was
    /// given.
    /// </summary>
    private string Tapped()
    {
        log.Clear();
        Tap();
        return string.Join(' ', log);
    }

    [Fact]
    public void A_button_that_is_off_still_covers_what_lies_behind()
    {
        Put("behind", Logs("behind"));
        var front = Logs("front");
        var obj = Put("front", front);
        Assert.Equal("front", Tapped());
        front.Interactable = false;
        Assert.Equal("", Tapped());
        (front.Interactable, front.Enabled) = (true, false);
        // With the button component off, the image on the same object still covers what lies
        // behind.
        Assert.Equal("", Tapped());
        obj.Active = false;
        Assert.Equal("behind", Tapped());
    }

    [Fact]
    public void Groups_canvases_and_cameras_take_the_pointer_from_what_they_hold()
    {
        var group = new CanvasGroup();
        var camera = new Camera();
        host.Scenes.Add(new SceneObject("Eye") { Components = { camera } });
        Put("behind", Logs("behind"));
        // Order 1 of its canvas lifts this object above the one that is put after it.
        var front = Put("front", Logs("front"), group, new Canvas { Camera = camera, Order = 1 });
        Put("later but lower", Logs("lower"));
        Assert.Equal("front", Tapped());
        // A group that is not interactable still catches the pointer, so the tap is lost and does
        // not fall through to "lower".
        group.Interactable = false;
        Assert.Equal("", Tapped());
        (group.Interactable, group.TakesPointer) = (true, false);
        // Without TakesPointer the tap passes through the group and lands on "lower", which in
        // turn covers "behind".
        Assert.Equal("lower", Tapped());
        group.TakesPointer = true;
        // A canvas whose camera is off can't be hit.
        camera.Enabled = false;
        Assert.Equal("lower", Tapped());
        // The camera comes back on first, so that the zero scale alone explains the next miss.
        camera.Enabled = true;
        front.Scale = new(0, 1, 1);
        Assert.Equal("lower", Tapped());
    }

    [Fact]
    public void What_is_cut_off_can_not_be_touched()
    {
        // The view is 100 wide and stands 200 to the left, so its clip area does not reach the
        // point that is tapped.
        var view = new SceneObject("View") { Size = new(100, 100), Position = new(-200, 0, 0), Components = { new ClipArea() } };
        screen.Children.Add(view);
        var item = Put("item", Logs("item"));
        // The item has to keep its place on the screen when it changes parents, since the second
        // tap finds it there.
        item.SetParent(view);
        Assert.Equal("", Tapped());
        view.Get<ClipArea>()!.Enabled = false;
        Assert.Equal("item", Tapped());
    }

    [Fact]
    public void A_drag_ends_where_the_pointer_came_up_and_gives_no_click()
    {
        var button = Logs("clicked");
        var parent = Put("strip", new DragLog(log));
        // The child handles presses and clicks but no drags, so a drag that starts on it goes to
        // the strip above it.
        parent.Children.Add(new SceneObject("button") { Size = new(100, 100), Components = { new Image(), button, new PressLog(log) } });
        host.Input.Press(Middle);
        host.Step(Frame);
        host.Input.Move(Middle + new Vector2(5, 0));
        host.Step(Frame);
        // A move of 5 is too short to begin a drag, so the press is still held.
        Assert.Equal(["down"], log);
        host.Input.Move(Middle + new Vector2(100, 0));
        host.Step(Frame);
        // Once the drag begins, the button is let go first. The begin and the first drag then come
        // in the same frame, with the same position.
        Assert.Equal(["down", "up", "begin 100", "drag 100"], log);
        log.Clear();
        // A frame without movement must add no drag; it would show up in the log that was just
        // cleared.
        host.Step(Frame);
        host.Input.Move(Middle + new Vector2(130, 0));
        host.Input.Release(Middle + new Vector2(130, 0));
        host.Step(Frame);
        // Move and release in one frame give the end alone, at the last position: no "drag 130"
        // before it and no click.
        Assert.Equal(["end 130"], log);
    }

    [Fact]
    public void A_press_on_what_was_hidden_since_is_no_click()
    {
        var obj = Put("blinks", Logs("clicked"));
        host.Input.Press(Middle);
        host.Step(Frame);
        // Switching off and on between two frames is enough to forget the press, although the
        // object is visible at the release.
        obj.Active = false;
        obj.Active = true;
        host.Input.Release(Middle);
        host.Step(Frame);
        Assert.Empty(log);
    }

    [Fact]
    public void A_press_that_is_cancelled_lets_the_button_go_and_is_no_click()
    {
        Put("button", Logs("clicked"), new PressLog(log));
        host.Input.Press(Middle);
        host.Step(Frame);
        host.Input.Cancel();
        // The release after the cancel must add neither a second "up" nor a click.
        host.Input.Release(Middle);
        host.Step(Frame);
        Assert.Equal(["down", "up"], log);
    }

    [Fact]
    public void A_quick_touch_inside_one_frame_counts_and_a_handler_that_throws_stops_nobody()
    {
        // The first handler throws, so "second" only appears if the remaining handlers are still
        // called. The exception ends up as a line in the host's log.
        var button = new Button { Click = () => throw new InvalidOperationException("broken") };
        button.AddClick(() => log.Add("second"));
        Put("button", button);
        host.Input.Press(Middle);
        host.Input.Release(Middle);
        host.Input.PressBack();
        host.Step(Frame);
        Assert.Equal(["second"], log);
        // Both edges are reported in the one frame that saw the whole touch, while IsDown gives
        // the state after it.
        Assert.True(host.Input is { WentDown: true, WentUp: true, IsDown: false, BackPressed: true });
        Assert.Single(host.Log.Lines, line => line.Kind == LogKind.Exception);
        // The flags for going up and for back last a single frame.
        host.Step(Frame);
        Assert.False(host.Input.BackPressed || host.Input.WentUp);
    }

    private sealed class PressLog(List<string> log) : Component, IPointerDown, IPointerUp
    {
        public void HandlePointerDown(PointerEvent e) => log.Add("down");
        public void HandlePointerUp(PointerEvent e) => log.Add("up");
    }

    private sealed class DragLog(List<string> log) : Component, IDragBegin, IDrag, IDragEnd
    {
        /// <summary>
        /// Positions are logged relative to Middle, so a line shows how far the pointer has moved.
        /// </summary>
        public void HandleDragBegin(PointerEvent e) => log.Add($"begin {e.Position.X - Middle.X}");
        public void HandleDrag(PointerEvent e) => log.Add($"drag {e.Position.X - Middle.X}");
        public void HandleDragEnd(PointerEvent e) => log.Add($"end {e.Position.X - Middle.X}");
    }
}
