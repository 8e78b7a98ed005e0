namespace Quarvel.Air.Analytics;

/// <summary>Keeps the calls of each back end in order until its SDK is ready, so that reports can be made from the first moment.</summary>
public sealed class QZ_AnalyticsHost : TamselFramework.Singleton<QZ_AnalyticsHost>
{
    /// <summary>Of an SDK that never becomes ready, only so many calls are kept; the oldest goes.</summary>
    public const int MostCommands = 1000;

    private static readonly PerHost<OrderedDictionary<string, Queue<AnalyticsCommand>>> groups = new(static () => []);

    /// <summary>Runs the action inside the call if the SDK is ready, after those of the group that still waited.</summary>
    public static void DoAnalytics(string group, Func<bool> isReady, Action action)
    {
        if (!groups.Value.TryGetValue(group, out var commands))
            groups.Value[group] = commands = [];
        if (commands.Count == MostCommands)
            commands.Dequeue();
        commands.Enqueue(new AnalyticsCommand(isReady, action));
        UpdateGroup(commands);
    }

    public static void UpdateGroup(string group)
    {
        if (groups.Value.TryGetValue(group, out var commands))
            UpdateGroup(commands);
    }

    /// <summary>A command leaves the queue before it runs, since it may report in turn. One that throws is logged, and the rest go on.</summary>
    public static void UpdateGroup(Queue<AnalyticsCommand> commands)
    {
        while (commands.TryPeek(out var next) && next.FlagAction())
        {
            try
            {
                commands.Dequeue().AnalyticsAction();
            }
            catch (Exception exception)
            {
                Host.Current.Log.Exception(exception, nameof(QZ_AnalyticsHost));
            }
        }
    }

    protected override void HandleFrame()
    {
        for (var i = 0; i < groups.Value.Count; i++)
            UpdateGroup(groups.Value.GetAt(i).Value);
    }

    /// <param name="FlagAction">Whether the SDK is ready.</param>
    /// <param name="AnalyticsAction">The call of the SDK.</param>
    public sealed record AnalyticsCommand(Func<bool> FlagAction, Action AnalyticsAction);
}
