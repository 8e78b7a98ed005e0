using System.Collections.Concurrent;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Hands the game what the mouse does in the window. Raylib reads the button once a frame, and loses a click that begins and ends
/// in between. So on X11 and on Windows the button is heard from the window's own events, which hold only what was meant for it.
/// </summary>
internal sealed class Mouse
{
    private readonly ConcurrentQueue<ButtonChange> changes = new();
    private readonly Input input;
    private readonly Func<Vector2, Vector2> toPoint;
    private readonly bool hearsEvents;
    private bool isHeld, hadFocus;

    /// <summary>For the window that is open.</summary>
    /// <param name="toPoint">From a place in the window to a point of the game's screen.</param>
    public Mouse(Input input, Func<Vector2, Vector2> toPoint)
    {
        (this.input, this.toPoint) = (input, toPoint);
        hearsEvents = OperatingSystem.IsWindows() ? Win32.HearButton(changes.Enqueue) : OperatingSystem.IsLinux() && X11.HearButton(changes.Enqueue);
    }

    /// <summary>Once a frame, unless <see cref="Ignore"/> is called.</summary>
    public void Read()
    {
        var place = Raylib.GetMousePosition();
        if (!hearsEvents && (Raylib.IsMouseButtonPressed(MouseButton.Left) || Raylib.IsMouseButtonReleased(MouseButton.Left)))
            changes.Enqueue(new ButtonChange(Raylib.IsMouseButtonDown(MouseButton.Left), place));
        var hasFocus = Raylib.IsWindowFocused();
        if (hadFocus && !hasFocus)
            Ignore();
        hadFocus = hasFocus;
        while (changes.TryDequeue(out var change))
        {
            if (change.IsDown)
                input.Press(toPoint(change.Place));
            else if (isHeld)
                input.Release(toPoint(change.Place));
            isHeld = change.IsDown;
        }
        if (Raylib.GetMouseDelta() != Vector2.Zero)
            input.Move(toPoint(place));
        if (Raylib.GetMouseWheelMove() is var steps and not 0)
            input.Wheel(toPoint(place), steps);
    }

    /// <summary>Drops what the button has done since the last frame. A press that is held ends without a click.</summary>
    public void Ignore()
    {
        changes.Clear();
        if (isHeld)
            input.Cancel();
        isHeld = false;
    }
}
