namespace Engine;

/// <summary>Where the one pointer is, in points of the reference screen, 0, 0 at its lower left.</summary>
public readonly record struct PointerEvent(Vector2 Position, Vector2 Delta)
{
    public Vector3 World => Host.Current.Screen.ToWorld(Position);
}

// A component that takes pointer events says so by these interfaces.

public interface IPointerDown { void HandlePointerDown(PointerEvent e); }
public interface IPointerUp { void HandlePointerUp(PointerEvent e); }
public interface IPointerClick { void HandlePointerClick(PointerEvent e); }
public interface IDragBegin { void HandleDragBegin(PointerEvent e); }
public interface IDrag { void HandleDrag(PointerEvent e); }
public interface IDragEnd { void HandleDragEnd(PointerEvent e); }

/// <summary>
/// The pointer and the back key. Whoever has a window, or plays a script, says what the hand does; the events go out
/// at the start of the next frame.
/// </summary>
public sealed class Input
{
    private readonly Host host;

    internal Input(Host host) => this.host = host;

    public Vector2 Position { get; private set; }
    public bool IsDown { get; private set; }

    /// <summary>Escape went down, or came up, in this frame.</summary>
    public bool BackPressed { get; private set; }
    public bool BackReleased { get; private set; }

    public void Move(Vector2 position) => Position = position;
    public void Press(Vector2 position) => (Position, IsDown) = (position, true);
    public void Release(Vector2 position) => (Position, IsDown) = (position, false);

    internal void Step() { }
}
