using System.Runtime.InteropServices;
using Raylib_cs;
using static Engine.Desktop.X11;

namespace Engine.Desktop;

/// <summary>
/// Raylib reads the mouse once a frame, and a click that begins and ends in between is lost. On X11 this hears every
/// press through a connection of its own, and tells how many were missed.
/// </summary>
internal sealed class ShortClicks : IDisposable
{
    private const int AllMasterDevices = 1, RawButtonPress = 15, GenericEvent = 35, LeftButton = 1;

    private static readonly TimeSpan pause = TimeSpan.FromMilliseconds(4);

    private readonly Thread? listener;
    private volatile bool ended;
    private volatile int pressed;
    private int before, known;

    public ShortClicks()
    {
        if (!OperatingSystem.IsLinux() || !Environment.Is64BitProcess)
            return;
        try
        {
            var display = XOpenDisplay(0);
            if (display == 0)
                return;
            if (Listen(display))
            {
                listener = new Thread(() => Hear(display)) { IsBackground = true, Name = "Short clicks" };
                listener.Start();
            }
            else
                XCloseDisplay(display);
        }
        catch (DllNotFoundException)
        {
            // Without these libraries a click lasts at least a frame.
        }
    }

    /// <summary>Once a frame: how many clicks Raylib has not seen although it has read the mouse since.</summary>
    public int Missed()
    {
        if (Raylib.IsMouseButtonPressed(MouseButton.Left))
            known++;
        // What had been heard by the last frame, Raylib must have read by now.
        var missed = Raylib.IsMouseButtonDown(MouseButton.Left) ? 0 : Math.Max(0, before - known);
        known += missed;
        before = pressed;
        return Raylib.IsCursorOnScreen() ? missed : 0;
    }

    public void Dispose()
    {
        ended = true;
        listener?.Join();
    }

    private static unsafe bool Listen(nint display)
    {
        var (major, minor) = (2, 0);
        if (XQueryExtension(display, "XInputExtension", out _, out _, out _) == 0 || XIQueryVersion(display, ref major, ref minor) != 0)
            return false;
        var bits = stackalloc byte[] { 0, 1 << (RawButtonPress - 8) };
        var mask = new EventMask { Device = AllMasterDevices, Length = 2, Bits = bits };
        XISelectEvents(display, XDefaultRootWindow(display), ref mask, 1);
        return true;
    }

    private void Hear(nint display)
    {
        while (!ended)
        {
            while (XPending(display) > 0)
            {
                XNextEvent(display, out var heard);
                if (heard.Type != GenericEvent || XGetEventData(display, ref heard) == 0)
                    continue;
                if (heard.Kind == RawButtonPress && Marshal.ReadInt32(heard.Data, RawButton) == LeftButton)
                    pressed++;
                XFreeEventData(display, ref heard);
            }
            Thread.Sleep(pause);
        }
        XCloseDisplay(display);
    }

    /// <summary>Where the number of the button stands in the data of a raw event.</summary>
    private const int RawButton = 56;
}
