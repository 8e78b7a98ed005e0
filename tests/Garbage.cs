namespace Tests;

internal static class Garbage
{
    /// <summary>
    /// Bytes that a run allocates each time: the least of three. The first warms everything up, and the runtime's count is now and then
    /// a few kilobytes too high on a busy machine.
    /// </summary>
    public static long Of(Action run)
    {
        var least = long.MaxValue;
        for (var round = 0; round < 3; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            run();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
