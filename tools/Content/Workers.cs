namespace Content;

/// <summary>A process plays one game at a time, so a command that plays many starts itself once for each core, and each takes its share.</summary>
internal static class Workers
{
    private const string Share = "--share";

    /// <summary>In a worker: which of how many it is. They are its last three arguments.</summary>
    public static (int Part, int Parts)? ShareOf(string[] arguments) =>
        arguments is [.., Share, var part, var parts] ? (int.Parse(part), int.Parse(parts)) : null;

    /// <returns>The lines that the workers have printed.</returns>
    /// <exception cref="InvalidOperationException">A worker has crashed.</exception>
    public static List<string> Run(string[] command, int? count = null)
    {
        var workers = count ?? Environment.ProcessorCount;
        return [.. Enumerable.Range(0, workers).AsParallel().WithDegreeOfParallelism(workers).SelectMany(worker =>
        {
            using var process = ToolProcess.Start([.. command, Share, $"{worker}", $"{workers}"]);
            var lines = process.StandardOutput.ReadToEnd().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);
            process.WaitForExit();
            return process.ExitCode == 0 ? lines : throw new InvalidOperationException($"Worker {worker} has ended with {process.ExitCode}.");
        })];
    }
}
