namespace MarloFramework;

/// <summary>
/// Delays on engine time with an id to stop them, and if wanted with a host that must still be alive when they are due.
/// Views may start one while the game quits; it then never fires, and its id is
/// <see cref="EngineTimerWorker.InvalidTimerIndex"/>.
/// </summary>
public sealed class EngineTimer : Singleton<EngineTimer>
{
    private readonly EngineTimerWorker _worker = new();

    /// <summary>How many timers wait.</summary>
    public static int PendingCount => IsInstanceExist ? Instance._worker.PendingCount : 0;

    /// <summary>Fires in the next frame at the earliest, also without a delay.</summary>
    public static int StartTimer(float seconds, TamselFramework.Callback action) => StartTimer(seconds, false, action);

    /// <param name="executeNowWithZeroDelay">Without a delay, calls back inside this call.</param>
    public static int StartTimer(float seconds, bool executeNowWithZeroDelay, TamselFramework.Callback action) =>
        StartTimerInternal(false, null, seconds, action, executeNowWithZeroDelay);

    /// <summary>Without a delay it calls back inside this call, unless told otherwise.</summary>
    public static int StartTimer(Component host, float seconds, TamselFramework.Callback action, bool executeNowWithZeroDelay = true) =>
        StartTimerInternal(true, host, seconds, action, executeNowWithZeroDelay);

    /// <summary>Without a delay it calls back inside this call, unless told otherwise.</summary>
    public static int StartTimerWithoutHost(float seconds, TamselFramework.Callback action, bool executeNowWithZeroDelay = true) =>
        StartTimerInternal(false, null, seconds, action, executeNowWithZeroDelay);

    /// <summary>Runs without a host, whatever <paramref name="obj"/> is.</summary>
    public static int Start(Component? obj, float seconds, TamselFramework.Callback action) => StartTimer(seconds, action);

    /// <summary>Takes effect in the next frame.</summary>
    public static void StopTimer(int timerId)
    {
        Host.Current.Log.Warning($"stop timer {timerId}");
        if (Instance.IsAlive())
            Instance._worker.StopTimer(timerId);
    }

    public static void ClearALL()
    {
        if (Instance.IsAlive())
            Instance._worker.ClearAll();
    }

    protected override void HandleFrame() => _worker.Update(Time.Delta, Host.Current.Clock.Exact);

    private static int StartTimerInternal(
        bool hasHost, Component? host, float seconds, TamselFramework.Callback action, bool executeNowWithZeroDelay)
    {
        if (executeNowWithZeroDelay && seconds < float.Epsilon)
        {
            action();
            return EngineTimerWorker.InvalidTimerIndex;
        }

        return Instance.IsAlive()
            ? Instance._worker.StartTimer(Host.Current.Clock.Exact, seconds, action, hasHost, host)
            : EngineTimerWorker.InvalidTimerIndex;
    }
}
