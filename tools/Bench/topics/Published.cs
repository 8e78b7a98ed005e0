/*
 * Measures how fast the published game starts, how many art pages it has and how large its folder
 * is. Run starts a program and reads its output until the line that announces the first frame. The
 * bench also starts itself with the BareWindow argument, and OpenBareWindow then prints the same
 * note, so both programs are timed alike.
 */
using System.Diagnostics;
using Engine;
using Engine.Desktop;
using Raylib_cs;

namespace Bench;

/// <summary>The folder that tools/Bench/run publishes beside the bench.</summary>
internal static class Published
{
    /// <summary>The argument that makes the bench the program which only opens a window.</summary>
    public const string BareWindow = "--bare-window";

    private const int Starts = 7;

    public static IEnumerable<Row> Rows(AssetSource assets)
    {
        var folder = new DirectoryInfo(Path.Combine(AppContext.BaseDirectory, "..", "published"));
        // The two programs take turns, so a slow spell of the machine touches both.
        var times = Enumerable.Range(0, Starts).Select(_ => (
            Game: Run(Path.Combine(folder.FullName, "FairgroundBlast"), "--level", "1", "--developer", "--after", "0"),
            Bare: Run(Environment.ProcessPath!, BareWindow))).ToList();
        // Each minimum is taken by itself, so the two times may come from different rounds.
        var (game, bare) = (times.Min(time => time.Game), times.Min(time => time.Bare));
        return
        [
            new("from process start to the game's first frame", game, "s", 1.5),
            new("the same for a program that only opens the window", bare, "s"),
            new("the first against the second", game / bare, "times", 3),
            new("art in video memory, with the page for downloads", assets.PageCount + 1, "pages", 10),
            new("the folder", folder.EnumerateFiles("*", SearchOption.AllDirectories).Sum(file => file.Length) / 1e6, "MB", 60),
        ];
    }

    public static int OpenBareWindow()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.InitWindow(1080, 1920, "Bench");
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Raylib.EndDrawing();
        // The note may come only after EndDrawing, since Run takes it as the sign that the first
        // frame is done.
        Console.WriteLine(GameWindow.FirstFrameNote);
        Raylib.CloseWindow();
        return 0;
    }

    /// <summary>Seconds until the program tells of its first frame.</summary>
    private static double Run(string program, params string[] arguments)
    {
        // Taken before the process exists, so that creating it counts as part of the start.
        var start = Stopwatch.GetTimestamp();
        using var process = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true })!;
        while (process.StandardOutput.ReadLine() is { } line)
            if (line.EndsWith(GameWindow.FirstFrameNote, StringComparison.Ordinal))
            {
                var seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
                // The time is already fixed here. The rest of the output is drained before
                // waiting, because a program blocked on a full pipe would never exit.
                process.StandardOutput.ReadToEnd();
                process.WaitForExit();
                return seconds;
            }
        // Reached when the output closes without the note.
        throw new InvalidOperationException($"{program} ended before its first frame.");
    }
}
