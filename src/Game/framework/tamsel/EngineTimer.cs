using System.Collections;

namespace TamselFramework;

/// <summary>
/// Delays on engine time, run as routines. A delay on a host ends for good, without its callback, when the host is
/// deactivated or destroyed. One without a host outlives the scene: its callback asks whether its view is still alive.
/// </summary>
public sealed class EngineTimer : Singleton<EngineTimer>
{
    private readonly List<EngineTimerBase> m_CoroutineList = [];
    private int lastPid = -1;

    /// <summary>Runs on <paramref name="obj"/>; the routine returned can be stopped there.</summary>
    public static Routine Start(Component obj, float seconds, Callback action) => Instance.StartTimer(obj, seconds, action);

    public void StartTimer(float seconds, Callback action) => StartTimer(this, seconds, action);

    public Routine StartTimer(Component obj, float seconds, Callback action) => obj.StartRoutine(Delay(seconds, action));

    /// <summary>The routine alone; the caller starts it.</summary>
    public IEnumerator Delay(float seconds, Callback action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }

    /// <summary>Waits one frame, whatever <paramref name="n"/> is.</summary>
    public void WaitForFrame(int n, Callback action) => WaitForFrame(this, n, action);

    public void WaitForFrame(Component obj, int n, Callback action) => obj.StartRoutine(FrameDelay(n, action));

    public IEnumerator FrameDelay(int n, Callback action)
    {
        yield return n;
        action();
    }

    /// <summary>Runs on a child timer of its own and returns its number for <see cref="Stop"/>.</summary>
    public int StartTimerInPID(float seconds, Callback action) => RunInPID(Delay(seconds, action));

    public int WaitForFrameInPID(int n, Callback action) => RunInPID(FrameDelay(n, action));

    public EngineTimerBase FindUnUseTimer() => m_CoroutineList.Find(timer => !timer.IsUse) ?? CreatNewTimer();

    public EngineTimerBase CreatNewTimer()
    {
        var timer = new EngineTimerBase { PID = ++lastPid };
        Object.Children.Add(new SceneObject($"{timer.PID}") { Components = { timer } });
        m_CoroutineList.Add(timer);
        return timer;
    }

    public void Stop(int PID)
    {
        if (m_CoroutineList.Find(timer => timer.PID == PID) is { } timer)
            Free(timer);
    }

    public void UnUse(int PID)
    {
        if (m_CoroutineList.Find(timer => timer.PID == PID) is { } timer)
            timer.IsUse = false;
    }

    public void StopALL()
    {
        StopAllRoutines();
        m_CoroutineList.ForEach(Free);
    }

    /// <summary>Drops the child timers that are free.</summary>
    public void Clear() => Drop(timer => !timer.IsUse);

    /// <summary>Drops all child timers with their delays. Delays on this component and on hosts go on.</summary>
    public void ClearALL() => Drop(_ => true);

    private static void Free(EngineTimerBase timer)
    {
        timer.StopAllRoutines();
        timer.IsUse = false;
    }

    private int RunInPID(IEnumerator delay)
    {
        var timer = FindUnUseTimer();
        timer.IsUse = true;
        timer.StartRoutine(ThenUnUse(timer, delay));
        return timer.PID;
    }

    private static IEnumerator ThenUnUse(EngineTimerBase timer, IEnumerator delay)
    {
        while (delay.MoveNext())
            yield return delay.Current;
        timer.IsUse = false;
    }

    private void Drop(Predicate<EngineTimerBase> which)
    {
        foreach (var timer in m_CoroutineList.FindAll(which))
        {
            // Its object lives on to the end of the frame; its delay must not.
            timer.StopAllRoutines();
            timer.Object.Destroy();
        }

        m_CoroutineList.RemoveAll(which);
    }
}
