using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Where the program's own lines go. The published Windows program has no console, so that a double click opens only the game.</summary>
public static partial class Terminal
{
    private const int ParentProcess = -1;
    private const uint ErrorIcon = 0x10;

    private static bool isMissing;

    /// <summary>Before the first line is written. Whoever gives options has a console, and gets the lines there.</summary>
    public static void Find(string[] options)
    {
        if (!OperatingSystem.IsWindows())
            return;
        if (options.Length > 0)
            AttachConsole(ParentProcess);
        else
            isMissing = GetConsoleCP() == 0;
    }

    /// <summary>Says why the game does not start; in a message box where nobody would read the line.</summary>
    public static void TellFailedStart(string title, string line)
    {
        Console.Error.WriteLine(line);
        if (isMissing)
            MessageBoxW(0, line, title, ErrorIcon);
    }

    [LibraryImport("kernel32.dll")]
    private static partial int AttachConsole(int process);

    /// <returns>The console's code page; 0 without a console.</returns>
    [LibraryImport("kernel32.dll")]
    private static partial uint GetConsoleCP();

    [LibraryImport("user32.dll", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBoxW(nint owner, string text, string title, uint kind);
}
