using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>What the window needs of Windows besides Raylib.</summary>
internal static unsafe partial class Win32
{
    private const string Controls = "comctl32.dll";
    private const uint PrimaryButtonDown = 0x201, PrimaryButtonUp = 0x202;

    private static Action<ButtonChange>? heard;

    /// <summary>Tells of the primary button in the open window, whose messages pass through here on their way to Raylib.</summary>
    /// <returns>Whether that is possible here.</returns>
    public static bool HearButton(Action<ButtonChange> listener)
    {
        heard = listener;
        return SetWindowSubclass((nint)Raylib.GetWindowHandle(), &TellAndPassOn, 0, 0) != 0;
    }

    [UnmanagedCallersOnly]
    private static nint TellAndPassOn(nint window, uint message, nuint keys, nint place, nuint id, nuint data)
    {
        if (message is PrimaryButtonDown or PrimaryButtonUp)
            heard?.Invoke(new ButtonChange(message == PrimaryButtonDown, new Vector2((short)place, (short)(place >> 16))));
        return DefSubclassProc(window, message, keys, place);
    }

    [LibraryImport(Controls)]
    private static partial int SetWindowSubclass(nint window, delegate* unmanaged<nint, uint, nuint, nint, nuint, nuint, nint> handler, nuint id, nuint data);

    [LibraryImport(Controls)]
    private static partial nint DefSubclassProc(nint window, uint message, nuint first, nint second);
}
