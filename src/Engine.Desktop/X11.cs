using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>What the window needs of the X server besides Raylib.</summary>
internal static unsafe partial class X11
{
    private const string Core = "libX11.so.6", OpenGl = "libGL.so.1";
    private const int ButtonPress = 4, ButtonRelease = 5, PrimaryButton = 1;

    private static Action<ButtonChange>? heard;
    private static delegate* unmanaged<nint, ButtonEvent*, nint, int> convert;

    /// <summary>
    /// Whether a window can be opened at all. Raylib does not ask, and would end the process. The connection stays open: a server that
    /// loses its only client resets, and would turn Raylib away meanwhile.
    /// </summary>
    public static bool HasScreen() => !OperatingSystem.IsLinux() || NativeLibrary.TryLoad(Core, out _) && XOpenDisplay(0) != 0;

    /// <summary>
    /// Tells of the primary button in the open window. Only one connection to the server can have a window's clicks, so this listens
    /// on Raylib's: Xlib lets a program wrap the function that converts each event as it arrives.
    /// </summary>
    /// <returns>Whether that is possible here.</returns>
    public static bool HearButton(Action<ButtonChange> listener)
    {
        if (!NativeLibrary.TryLoad(OpenGl, out _) || glXGetCurrentDisplay() is not (not 0 and var display))
            return false;
        heard = listener;
        // Xlib converts both kinds with the same function.
        convert = XESetWireToEvent(display, ButtonPress, &ConvertAndTell);
        XESetWireToEvent(display, ButtonRelease, &ConvertAndTell);
        return true;
    }

    [UnmanagedCallersOnly]
    private static int ConvertAndTell(nint display, ButtonEvent* converted, nint arrived)
    {
        var isKept = convert(display, converted, arrived);
        if (isKept != 0 && converted->Button == PrimaryButton)
            heard?.Invoke(new ButtonChange(converted->Type == ButtonPress, new Vector2(converted->X, converted->Y)));
        return isKept;
    }

    [LibraryImport(Core)]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport(Core)]
    private static partial delegate* unmanaged<nint, ButtonEvent*, nint, int> XESetWireToEvent(
        nint display, int type, delegate* unmanaged<nint, ButtonEvent*, nint, int> convert);

    [LibraryImport(OpenGl)]
    private static partial nint glXGetCurrentDisplay();

    /// <summary>As it lies in memory on a 64-bit machine; Raylib comes for no other Linux.</summary>
    [StructLayout(LayoutKind.Explicit)]
    private struct ButtonEvent
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(64)] public int X;
        [FieldOffset(68)] public int Y;
        [FieldOffset(84)] public int Button;
    }
}
