namespace Engine;

/// <summary>
/// The pointer, the back key and the keyboard of text fields. Whoever has a window, or plays a script, says what the
/// hand does; the events go out at the start of the next frame.
/// </summary>
public sealed class Input
{
    /// <summary>A press becomes a drag when the pointer has moved this far, in points.</summary>
    public const float DragThreshold = 12;

    private readonly Host host;
    private readonly List<Entry> entries = [];
    private readonly List<(double Due, Entry Entry)> script = [];
    private readonly HashSet<object> backHolders = [];

    private Vector2 pressedAt, told;
    private SceneObject? pressed, clicked, dragged;
    private int clickedOff;
    private bool dragging;

    internal Input(Host host) => this.host = host;

    public Vector2 Position { get; private set; }
    public bool IsDown { get; private set; }

    /// <summary>The pointer went down, or came up, in this frame.</summary>
    public bool WentDown { get; private set; }
    public bool WentUp { get; private set; }

    /// <summary>Escape went down, or came up, in this frame.</summary>
    public bool BackPressed { get; private set; }
    public bool BackReleased { get; private set; }

    /// <summary>The text field that gets what is typed.</summary>
    public TextField? Focus { get; internal set; }

    public void Move(Vector2 position) => entries.Add(new Entry(What.Move, position));
    public void Press(Vector2 position) => entries.Add(new Entry(What.Press, position));
    public void Release(Vector2 position) => entries.Add(new Entry(What.Release, position));
    public void Wheel(Vector2 position, float steps) => entries.Add(new Entry(What.Wheel, position, steps));
    public void PressBack() => entries.Add(new Entry(What.PressBack));
    public void ReleaseBack() => entries.Add(new Entry(What.ReleaseBack));
    public void Type(string text) => entries.Add(new Entry(What.Type, Text: text));
    public void Type(EditKey key) => entries.Add(new Entry(What.Edit, Key: key));

    /// <summary>Ends a press without a click, as when another window takes the pointer away.</summary>
    public void Cancel() => entries.Add(new Entry(What.Cancel));

    /// <summary>Keeps Escape from everybody until <see cref="FreeBack"/> is called with the same holder.</summary>
    public void HoldBack(object holder) => backHolders.Add(holder);
    public void FreeBack(object holder) => backHolders.Remove(holder);

    /// <summary>A short touch; later when <paramref name="after"/> says so.</summary>
    public void Tap(Vector2 position, float after = 0)
    {
        script.Add((host.Clock.Exact + after, new Entry(What.Press, position)));
        script.Add((host.Clock.Exact + after + 0.05, new Entry(What.Release, position)));
    }

    /// <summary>The object whose graphic lies on top at that point, of those that take the pointer.</summary>
    public SceneObject? FrontMost(Vector2 point)
    {
        var world = host.Screen.ToWorld(point);
        var items = host.DrawOrder.BackToFront();
        for (var i = items.Length - 1; i >= 0; i--)
        {
            ref readonly var item = ref items[i];
            if (item.Graphic is { TakesPointer: true } graphic
                && (item.Clip?.Visible.Contains(new Vector2(world.X, world.Y)) ?? true)
                && Covers(graphic, world) && LetsThrough(graphic.Object))
                return graphic.Object;
        }
        return null;
    }

    /// <summary>
    /// The point at which a hand can touch the object of that name: its middle, where nothing else lies above it. None while there is no
    /// such object. "Panel/Button" is a button somewhere below a panel.
    /// </summary>
    public Vector2? Reach(string path)
    {
        var names = path.Split('/');
        foreach (var item in host.DrawOrder.BackToFront().ToArray())
            for (var obj = item.Graphic.Object; obj != null; obj = obj.Parent)
                if (IsAt(obj, names) && Reach(obj) is { } point)
                    return point;
        return null;

        static bool IsAt(SceneObject obj, string[] names)
        {
            var left = names.Length;
            for (var at = obj.IsNamed(names[^1]) ? obj : null; at != null && left > 0; at = at.Parent)
                if (at.IsNamed(names[left - 1]))
                    left--;
            return left == 0;
        }
    }

    /// <summary>The same for an object that is known. A caption is reached through the button that it lies on.</summary>
    public Vector2? Reach(SceneObject obj)
    {
        var point = obj.OnScreen(obj.Rect.Center);
        if (!new Rect(Vector2.Zero, host.Screen.Size).Contains(point) || FrontMost(point) is not { } hit)
            return null;
        var handler = Handler<IPointerClick>(hit);
        var isOwn = hit == obj || hit.IsBelow(obj) || handler != null && handler == Handler<IPointerClick>(obj);
        return isOwn && handler?.Get<Button>() is null or { Enabled: true, Interactable: true } ? point : null;
    }

    internal void Step()
    {
        WentDown = WentUp = BackPressed = BackReleased = false;
        for (var i = 0; i < script.Count; i++)
            if (script[i].Due <= host.Clock.Exact)
            {
                entries.Add(script[i].Entry);
                script.RemoveAt(i--);
            }
        var count = entries.Count;
        for (var i = 0; i < count; i++)
            Apply(entries[i]);
        entries.RemoveRange(0, count);
        if (IsDown && Position != told)
            Drag();
    }

    private void Apply(in Entry entry)
    {
        switch (entry.What)
        {
            case What.Move:
                Position = entry.Position;
                break;
            case What.Press:
                Down(entry.Position);
                break;
            case What.Release when IsDown:
                Up(entry.Position);
                break;
            case What.Cancel when IsDown:
                clicked = null;
                Up(Position);
                break;
            case What.Wheel:
                Position = entry.Position;
                Send<IPointerWheel, float>(Handler<IPointerWheel>(FrontMost(Position)), entry.Steps, static (h, e, steps) => h.HandlePointerWheel(e, steps));
                break;
            case What.PressBack when backHolders.Count == 0:
                BackPressed = true;
                break;
            case What.ReleaseBack when backHolders.Count == 0:
                BackReleased = true;
                break;
            case What.Type:
                Focus?.Insert(entry.Text);
                break;
            case What.Edit:
                Focus?.Edit(entry.Key);
                break;
        }
    }

    private void Down(Vector2 position)
    {
        Position = pressedAt = told = position;
        IsDown = WentDown = true;
        dragging = false;
        var hit = FrontMost(position);
        pressed = Handler<IPointerDown>(hit) ?? Handler<IPointerUp>(hit);
        clicked = Handler<IPointerClick>(hit);
        clickedOff = clicked?.TweenOff ?? 0;
        dragged = Handler<IDrag>(hit) ?? Handler<IDragBegin>(hit);
        if (Focus != null && clicked != Focus.Object)
            Focus.Leave();
        if (dragged?.Get<ScrollView>()?.Catch() ?? false)
            clicked = null;
        Send<IPointerDown>(pressed, static (h, e) => h.HandlePointerDown(e));
    }

    private void Drag()
    {
        if (!dragging)
        {
            if (dragged == null || Vector2.Distance(Position, pressedAt) < (dragged.Get<IDragThreshold>()?.DragThreshold ?? DragThreshold))
                return;
            dragging = true;
            clicked = null;
            if (pressed != dragged)
            {
                Send<IPointerUp>(pressed, static (h, e) => h.HandlePointerUp(e));
                pressed = null;
            }
            Send<IDragBegin>(dragged, static (h, e) => h.HandleDragBegin(e));
        }
        Send<IDrag>(dragged, static (h, e) => h.HandleDrag(e));
        told = Position;
    }

    private void Up(Vector2 position)
    {
        Position = position;
        IsDown = false;
        WentUp = true;
        Send<IPointerUp>(pressed, static (h, e) => h.HandlePointerUp(e));
        if (dragging)
            Send<IDragEnd>(dragged, static (h, e) => h.HandleDragEnd(e));
        else if (clicked != null && clicked.TweenOff == clickedOff && Handler<IPointerClick>(FrontMost(position)) == clicked)
            Send<IPointerClick>(clicked, static (h, e) => h.HandlePointerClick(e));
        pressed = clicked = dragged = null;
        dragging = false;
    }

    private void Send<T>(SceneObject? obj, Action<T, PointerEvent> handler) where T : class =>
        Send<T, Action<T, PointerEvent>>(obj, handler, static (h, e, call) => call(h, e));

    /// <summary>To all components of the object that take this event and are switched on.</summary>
    private void Send<T, TMore>(SceneObject? obj, TMore more, Action<T, PointerEvent, TMore> handler) where T : class
    {
        if (obj is not { ActiveInTree: true })
            return;
        var e = new PointerEvent(Position, Position - told);
        for (var i = 0; i < obj.components.Count; i++)
        {
            if (obj.components[i] is not T target || !obj.components[i].IsActiveAndEnabled)
                continue;
            try
            {
                handler(target, e, more);
            }
            catch (Exception exception)
            {
                host.Log.Exception(exception, target);
            }
        }
    }

    /// <summary>
    /// The object itself or its nearest parent that takes this event. One that is switched off counts too: it gets
    /// nothing, and neither do those behind it.
    /// </summary>
    private static SceneObject? Handler<T>(SceneObject? obj) where T : class
    {
        while (obj != null && obj.Get<T>() == null)
            obj = obj.Parent;
        return obj;
    }

    private static bool Covers(Graphic graphic, Vector3 world)
    {
        var scale = graphic.Object.WorldScale;
        if (scale.X == 0 || scale.Y == 0)
            return false;
        var point = graphic.Object.ToLocal(world);
        return graphic.Area.Contains(new Vector2(point.X, point.Y));
    }

    private static bool LetsThrough(SceneObject obj)
    {
        for (var at = obj; at != null; at = at.Parent)
            if (at.Get<CanvasGroup>() is { Enabled: true, TakesPointer: false })
                return false;
        return true;
    }

    private enum What { Move, Press, Release, Cancel, Wheel, PressBack, ReleaseBack, Type, Edit }

    private readonly record struct Entry(What What, Vector2 Position = default, float Steps = 0, string Text = "", EditKey Key = default);
}
