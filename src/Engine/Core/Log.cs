using System.Runtime.ExceptionServices;

namespace Engine;

public enum LogKind { Info, Warning, Error, Exception }

public readonly record struct LogLine(LogKind Kind, string Text, string Trace, object? Source);

/// <summary>The log. Observers hear every line on the main thread and may log in turn.</summary>
public sealed class Log
{
    private const int Kept = 500;

    private readonly Queue<LogLine> lines = new();
    private readonly object gate = new();
    private readonly Queue<LogLine> fromOtherThreads = new();
    private readonly int mainThread = Environment.CurrentManagedThreadId;

    public event Action<LogLine>? Written;

    /// <summary>Switched off, it drops every line.</summary>
    public bool Enabled { get; set; } = true;

    /// <summary>The last few hundred lines.</summary>
    public IReadOnlyCollection<LogLine> Lines => lines;

    public void Info(string text, object? source = null) => Write(LogKind.Info, text, "", source);
    public void Warning(string text, object? source = null) => Write(LogKind.Warning, text, "", source);
    public void Error(string text, object? source = null) => Write(LogKind.Error, text, "", source);

    /// <summary>For whoever has caught an exception and goes on. After a <see cref="StartException"/> nobody can, so that one is thrown again.</summary>
    public void Exception(Exception exception, object? source = null)
    {
        if (StartException.Within(exception) != null)
            ExceptionDispatchInfo.Throw(exception);
        Write(LogKind.Exception, $"{Describe(source)}{exception.GetType().Name}: {exception.Message}", exception.StackTrace ?? "", source);
    }

    internal void Deliver()
    {
        while (true)
        {
            LogLine line;
            lock (gate)
                if (!fromOtherThreads.TryDequeue(out line))
                    return;
            Keep(line);
        }
    }

    private static string Describe(object? source) => source switch
    {
        Component component => $"[{component.GetType().Name} on {component.Object.Path}] ",
        SceneObject obj => $"[{obj.Path}] ",
        null => "",
        _ => $"[{source}] ",
    };

    private void Write(LogKind kind, string text, string trace, object? source)
    {
        if (!Enabled)
            return;
        var line = new LogLine(kind, text, trace, source);
        if (Environment.CurrentManagedThreadId == mainThread)
            Keep(line);
        else
            lock (gate)
                fromOtherThreads.Enqueue(line);
    }

    private void Keep(LogLine line)
    {
        lines.Enqueue(line);
        if (lines.Count > Kept)
            lines.Dequeue();
        try
        {
            Written?.Invoke(line);
        }
        catch (Exception exception)
        {
            // Told to nobody, since the observers would only fail again.
            lines.Enqueue(new LogLine(LogKind.Exception, $"An observer of the log: {exception.Message}", exception.StackTrace ?? "", null));
        }
    }
}
