/*
 * Holds delayed callbacks and runs the due ones once per Update. StartTimer queues a pooled
 * PendingTimer, while StopTimer only notes its guid. Update first picks out the due and the
 * finished timers, then hands the finished ones back to ObjectPool, and last runs the due ones in
 * time order. A fired timer is only marked done, so it stays in the waiting list until the next
 * Update removes it. Callbacks may start or stop timers, since neither list they change is being
 * enumerated while they run.
 */
namespace MarloFramework;

/// <summary>
/// The waiting callbacks of <see cref="EngineTimer"/>. A stop takes effect at the next frame's selection, so it can't hold
/// back a timer that is due in the same frame.
/// </summary>
public sealed class EngineTimerWorker
{
    /// <summary>
    /// Also returned when a timer is started without a callback. Guids count up from 1, and
    /// StopTimer ignores this value, so a caller can pass it on unchecked.
    /// </summary>
    public const int InvalidTimerIndex = int.MinValue;
    public const int InvalidTriggerTime = int.MinValue;
    public const string LogTag = "[TimerWorker]";

    /// <summary>
    /// Equal times fall back to the guid, because List.Sort does not keep the order of equal items:
    /// timers 7 and 8, both due at 12.5, run as 7, then 8.
    /// </summary>
    private static readonly Comparison<PendingTimer> ByTriggerTime = static (a, b) =>
        a.TriggerTime != b.TriggerTime ? a.TriggerTime.CompareTo(b.TriggerTime) : a.Guid.CompareTo(b.Guid);

    private readonly List<PendingTimer> _waitingTimers = [];
    private readonly List<PendingTimer> _executeTimers = [];
    private readonly List<PendingTimer> _delTimers = [];
    private readonly HashSet<int> _cancelGuid = [];
    private int lastGuid;

    /// <summary>How many timers have neither fired nor been cancelled.</summary>
    public int PendingCount => _waitingTimers.Count(timer => !timer.IsDone && !_cancelGuid.Contains(timer.Guid));

    public int StartTimer(double current, float seconds, TamselFramework.Callback? action, bool hasHost, Component? hostBehavior)
    {
        if (action == null)
            return InvalidTimerIndex;

        // Started at 10.0 with 2.5 seconds, the timer is due once the current time reaches 12.5.
        var timer = PendingTimer.Create(current + seconds, action, hasHost, hostBehavior);
        timer.Guid = ++lastGuid;
        _waitingTimers.Add(timer);
        return timer.Guid;
    }

    public void StopTimer(int timerGuid) => CancelTimer(timerGuid);

    /// <summary>Inside a callback, the rest of the frame's timers does not run either.</summary>
    public void ClearAll()
    {
        _waitingTimers.Clear();
        _executeTimers.Clear();
        _delTimers.Clear();
    }

    public void Update(float delta, double current)
    {
        SelectTimer(current);
        DelayDelTimer();
        InvokeTimer();
    }

    private void CancelTimer(int timerGuid)
    {
        if (timerGuid != InvalidTimerIndex)
            _cancelGuid.Add(timerGuid);
    }

    private void SelectTimer(double current)
    {
        foreach (var timer in _waitingTimers)
        {
            if (_cancelGuid.Contains(timer.Guid))
                timer.IsCancelled = true;

            // Only collected here, because removing from the list inside its own foreach would
            // throw. Cancellation is tested before the time, so a timer that is both cancelled and
            // due does not fire.
            if (timer.IsCancelled || timer.IsDone)
                _delTimers.Add(timer);
            else if (current >= timer.TriggerTime && timer.StartFrame != Time.Frame)
                _executeTimers.Add(timer);
        }

        // Guids that matched no waiting timer are forgotten here as well.
        _cancelGuid.Clear();
    }

    private void DelayDelTimer()
    {
        foreach (var timer in _delTimers)
        {
            _waitingTimers.Remove(timer);
            timer.Recycle();
        }

        _delTimers.Clear();
    }

    private void InvokeTimer()
    {
        _executeTimers.Sort(ByTriggerTime);

        // By index, since a callback may clear the list.
        for (var i = 0; i < _executeTimers.Count; i++)
        {
            var timer = _executeTimers[i];
            // Set before the call, so a callback that throws is not run again next frame, and
            // PendingCount read inside it leaves this timer out.
            timer.IsDone = true;
            Invoke(timer);
        }

        _executeTimers.Clear();
    }

    private static void Invoke(PendingTimer timer)
    {
        // HasHost tells a timer started without a host, which skips this check, from one whose
        // host is gone, which is dropped with a log line.
        if (timer.HasHost && !timer.HostBehavior.IsAlive())
        {
            Host.Current.Log.Info($"{LogTag}Timer Host Life Check Fail {timer.Action}");
            return;
        }

        // A logged exception does not keep the later timers from running. One in which
        // StartException.Within finds something is not caught and leaves Update.
        try
        {
            timer.Action!();
        }
        catch (Exception exception) when (StartException.Within(exception) == null)
        {
            Host.Current.Log.Error($"{LogTag}Timer Crash {timer.Action} withHost:{timer.HostBehavior} Reason:{exception}");
        }
    }

    public sealed class PendingTimer
    {
        public double TriggerTime { get; private set; }
        public TamselFramework.Callback? Action { get; private set; }

        /// <summary>Set for a timer that fires only while <see cref="HostBehavior"/> is alive.</summary>
        public bool HasHost { get; private set; }
        public Component? HostBehavior { get; private set; }
        public bool IsDone { get; internal set; }
        public bool IsCancelled { get; internal set; }
        public int Guid { get; internal set; }

        /// <summary>A timer never fires in the frame that started it, whichever component updates first.</summary>
        public int StartFrame { get; private set; }

        public static PendingTimer Create(double triggerTime, TamselFramework.Callback action, bool hasHost, Component? hostBehavior)
        {
            var timer = ObjectPool.Instance.Alloc<PendingTimer>();
            timer.TriggerTime = triggerTime;
            timer.Action = action;
            timer.HasHost = hasHost;
            timer.HostBehavior = hostBehavior;
            timer.StartFrame = Time.Frame;
            return timer;
        }

        public void Recycle()
        {
            TriggerTime = InvalidTriggerTime;
            Action = null;
            HostBehavior = null;
            // Create does not set IsDone or IsCancelled, so a reused timer with either left on
            // would be deleted at the next selection without firing.
            HasHost = IsDone = IsCancelled = false;
            ObjectPool.Instance.Recycle(this);
        }
    }
}
