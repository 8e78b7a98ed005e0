using System.Diagnostics;

namespace Bench;

internal static class Measure
{
    private const int WarmUp = 60, Frames = 200, Rounds = 3;

    /// <summary>Seconds that all threads together spend on one frame; the best of a few rounds, since others work here too.</summary>
    public static double ProcessorTime(Action frame)
    {
        Repeat(frame, WarmUp);
        return Enumerable.Range(0, Rounds).Min(_ =>
        {
            var before = Process.GetCurrentProcess().TotalProcessorTime;
            Repeat(frame, Frames);
            return (Process.GetCurrentProcess().TotalProcessorTime - before).TotalSeconds / Frames;
        });
    }

    public static double PerSecond(Action frame)
    {
        Repeat(frame, 3000);
        return Enumerable.Range(0, Rounds).Max(_ =>
        {
            var start = Stopwatch.GetTimestamp();
            Repeat(frame, 3000);
            return 3000 / Stopwatch.GetElapsedTime(start).TotalSeconds;
        });
    }

    /// <summary>Bytes that a frame leaves for the garbage collector.</summary>
    public static double Allocation(Action frame)
    {
        Repeat(frame, WarmUp);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Repeat(frame, Frames);
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
    }

    private static void Repeat(Action action, int count)
    {
        for (var i = 0; i < count; i++)
            action();
    }
}
