using System.Diagnostics;

namespace Bench;

internal static class Measure
{
    private const int WarmUp = 60, Frames = 300, Rounds = 3;

    /// <summary>Seconds that all threads together spend on a frame of each kind. They take turns, and the best round counts: others work here too.</summary>
    public static (double First, double Second) ProcessorTimes(Action first, Action second)
    {
        const int Turns = 6, Length = 15;
        var times = Enumerable.Range(0, Turns).Select(_ => (First: Time(first), Second: Time(second))).ToList();
        return (times.Min(time => time.First), times.Min(time => time.Second));

        static double Time(Action frame)
        {
            var before = Environment.CpuUsage.TotalTime;
            Repeat(frame, Length);
            return (Environment.CpuUsage.TotalTime - before).TotalSeconds / Length;
        }
    }

    public static double PerSecond(Action frame)
    {
        Repeat(frame, 3000);
        return Enumerable.Range(0, Rounds).Max(_ => 3000 / Seconds(() => Repeat(frame, 3000)));
    }

    public static double Seconds(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    /// <summary>The most bytes that a frame leaves for the garbage collector.</summary>
    /// <param name="spared">The share of frames that don't count: those with the checks and texts that come once a second.</param>
    public static double Allocation(Action frame, double spared = 0)
    {
        Repeat(frame, WarmUp);
        var bytes = new long[Frames];
        for (var i = 0; i < Frames; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            frame();
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        return bytes.OrderDescending().ElementAt((int)(spared * Frames));
    }

    private static void Repeat(Action action, int count)
    {
        for (var i = 0; i < count; i++)
            action();
    }
}
