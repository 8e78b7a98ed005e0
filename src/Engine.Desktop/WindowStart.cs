using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Opens Raylib's window, or says in one line that there is none to be had.</summary>
internal static unsafe class WindowStart
{
    private const string NoWindow = "No window could be opened. The game needs a screen and OpenGL 3.3.";
    private const string GlfwError = "GLFW: Error";

    /// <summary>The numbers of the errors for no OpenGL at all, for one that is too old, and for no usable format of pixels.</summary>
    private static readonly string[] noOpenGl = ["65542", "65543", "65545"];

    private static string title = "";

    public static void Open(int width, int height, string title)
    {
        WindowStart.title = title;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&EndAtFailure);
        if (X11.HasScreen())
            Raylib.InitWindow(width, height, title);
        Raylib.SetTraceLogCallback(null);
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        if (!Raylib.IsWindowReady())
            throw new StartException(NoWindow);
    }

    /// <summary>Without OpenGL 3.3 Raylib only warns, goes on and crashes. No exception can pass through its code, so the process ends here.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void EndAtFailure(int level, sbyte* format, sbyte* arguments)
    {
        if (!new string(format).StartsWith(GlfwError, StringComparison.Ordinal)
            || !noOpenGl.Any(Logging.GetLogMessage((nint)format, (nint)arguments).Contains))
            return;
        Terminal.TellFailedStart(title, NoWindow);
        Environment.Exit(1);
    }
}
