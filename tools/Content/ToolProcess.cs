using System.Diagnostics;

namespace Content;

/// <summary>This tool once more, as a process of its own.</summary>
internal static class ToolProcess
{
    public static Process Start(params string[] arguments) =>
        Process.Start(new ProcessStartInfo("dotnet", [typeof(ToolProcess).Assembly.Location, .. arguments]) { RedirectStandardOutput = true })
        ?? throw new InvalidOperationException("The tool can't be started once more.");
}
