using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>What the window needs of the X server besides Raylib.</summary>
internal static partial class X11
{
    private const string Core = "libX11.so.6", Input = "libXi.so.6";

    /// <summary>Whether a window can be opened at all. Raylib does not ask, and would end the process.</summary>
    public static bool HasScreen()
    {
        if (!OperatingSystem.IsLinux())
            return true;
        if (!NativeLibrary.TryLoad(Core, out _) || XOpenDisplay(0) is not (not 0 and var display))
            return false;
        XCloseDisplay(display);
        return true;
    }

    public unsafe struct EventMask
    {
        public int Device, Length;
        public byte* Bits;
    }

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    public struct Event
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(36)] public int Kind;
        [FieldOffset(48)] public nint Data;
    }

    [LibraryImport(Core)]
    public static partial nint XOpenDisplay(nint name);

    [LibraryImport(Core)]
    public static partial int XCloseDisplay(nint display);

    [LibraryImport(Core)]
    public static partial nint XDefaultRootWindow(nint display);

    [LibraryImport(Core, StringMarshalling = StringMarshalling.Utf8)]
    public static partial int XQueryExtension(nint display, string name, out int opcode, out int firstEvent, out int firstError);

    [LibraryImport(Core)]
    public static partial int XPending(nint display);

    [LibraryImport(Core)]
    public static partial int XNextEvent(nint display, out Event heard);

    [LibraryImport(Core)]
    public static partial int XGetEventData(nint display, ref Event heard);

    [LibraryImport(Core)]
    public static partial void XFreeEventData(nint display, ref Event heard);

    [LibraryImport(Input)]
    public static partial int XIQueryVersion(nint display, ref int major, ref int minor);

    [LibraryImport(Input)]
    public static partial int XISelectEvents(nint display, nint window, ref EventMask masks, int count);
}
