/*
 * Keeps one-shot callbacks in a list sorted by trigger time and runs those that are due.
 * StartTimer and StopTimer only fill queues; Update merges these into the list, moves the due
 * records to _executeList, runs them and recycles them. The current time given to Update must come
 * from the same clock as the one given to StartTimer.
 */
using MarloFramework;

/// <summary>
/// The waiting callbacks of <see cref="LogicTimer"/>. Starts and stops are queued and take effect at the next update, the
/// starts first: what was started and stopped in between never runs, and a stop can't hold back a timer of the same update.
/// </summary>
public sealed class LogicTimerWorker
{
    public const int INVALID_TIMER_INDEX = int.MinValue;

    private readonly List<PendingAction> _queueingTimerActions = [];
    private readonly HashSet<int> _queueingStopTimerActions = [];

    // Sorted by trigger time, and by start among equal times.
    private readonly List<PendingAction> _actions = [];
    private readonly List<PendingAction> _executeList = [];
    private int lastId;
    private bool cleared;

    public int PendingCount => _actions.Count + _queueingTimerActions.Count;

    public int StartTimer(float current, float seconds, TamselFramework.Callback action)
    {
        var record = PendingAction.Create(current, seconds, action);
        // Ids count up from 1 and go on after ClearAll, so a stale id doesn't name a newer timer.
        record.id = ++lastId;
        _queueingTimerActions.Add(record);
        return record.id;
    }

    public void StopTimer(int timerID) => _queueingStopTimerActions.Add(timerID);

    /// <summary>Inside a callback, the others of the same trigger time still run.</summary>
    public void ClearAll()
    {
        _queueingTimerActions.Clear();
        _queueingStopTimerActions.Clear();
        _actions.Clear();
        cleared = true;
    }

    public void Update(float delta, float current)
    {
        foreach (var action in _queueingTimerActions)
            AddTimerInternal(action);
        _queueingTimerActions.Clear();

        foreach (var timerID in _queueingStopTimerActions)
            RemoveTimerInternal(timerID);
        _queueingStopTimerActions.Clear();

        var dueCount = 0;
        // The list is sorted, so the scan ends at the first timer not yet due. Due records leave
        // it before any callback runs, so a ClearAll from a callback can't upset the loop below.
        while (dueCount < _actions.Count && current >= _actions[dueCount].triggerTime)
            _executeList.Add(_actions[dueCount++]);
        _actions.RemoveRange(0, dueCount);

        cleared = false;
        var runningTime = 0f;
        foreach (var record in _executeList)
        {
            // After a ClearAll in a callback for 3.0, another record for 3.0 still runs, but one
            // for 3.5 ends the loop.
            if (cleared && record.triggerTime > runningTime)
                break;

            runningTime = record.triggerTime;
            Run(record);
        }

        // Recycling waits for the end of the loop, or a StartTimer in a callback could be given a
        // record that is still listed here.
        foreach (var record in _executeList)
            record.Recycle();
        _executeList.Clear();
    }

    private static void Run(PendingAction record)
    {
        // A throwing callback is logged and swallowed, so the rest still run and _executeList is
        // emptied.
        try
        {
            record.action!();
        }
        catch (Exception exception)
        {
            Host.Current.Log.Error($"Timer Crash {record.action!.GetType()}");
            Host.Current.Log.Exception(exception);
        }
    }

    private void AddTimerInternal(PendingAction action)
    {
        // Stops behind an equal time, which keeps the start order: 2 goes into 1, 2, 3 at index 2.
        var index = _actions.Count;
        while (index > 0 && _actions[index - 1].triggerTime > action.triggerTime)
            index--;
        _actions.Insert(index, action);
    }

    /// <summary>
    /// An id that has already run matches nothing and is ignored.
    /// </summary>
    private void RemoveTimerInternal(int timerID)
    {
        for (var i = 0; i < _actions.Count; i++)
        {
            if (_actions[i].id != timerID)
                continue;

            _actions[i].Recycle();
            _actions.RemoveAt(i);
            return;
        }
    }

    public sealed class PendingAction
    {
        internal int id;

        public float triggerTime { get; private set; }
        public TamselFramework.Callback? action { get; private set; }

        public static PendingAction Create(float current, float delay, TamselFramework.Callback action)
        {
            var record = ObjectPool.Instance.Alloc<PendingAction>();
            record.triggerTime = current + delay;
            record.action = action;
            return record;
        }

        public void Recycle()
        {
            action = null;
            ObjectPool.Instance.Recycle(this);
        }
    }
}
