using TamselFramework;

/// <summary>One-shot delays on the puzzle clock. They are dropped when the level ends.</summary>
public sealed class LogicTimer : SimpleSingleton<LogicTimer>
{
    private readonly LogicTimerWorker _worker = new();

    /// <summary>How many timers wait.</summary>
    public int PendingCount => _worker.PendingCount;

    /// <summary>Calls back at an update, with a delay of 0 at the next one. Returns the id for <see cref="StopTimer"/>.</summary>
    public int StartTimer(float seconds, Callback action) => _worker.StartTimer(QZ_NerraTimer.time, seconds, action);

    /// <param name="executeNowWithZeroDelay">Without a delay, calls back inside this call.</param>
    public void StartTimer(float seconds, bool executeNowWithZeroDelay, Callback action)
    {
        if (executeNowWithZeroDelay && seconds < float.Epsilon)
            action();
        else
            StartTimer(seconds, action);
    }

    /// <summary>Takes effect at the next update.</summary>
    public void StopTimer(int timerID) => _worker.StopTimer(timerID);

    public void ClearALL() => _worker.ClearAll();

    public void Update(float deltaTime, float current) => _worker.Update(deltaTime, current);

    public override void Destroy()
    {
        base.Destroy();
        ClearALL();
    }
}
