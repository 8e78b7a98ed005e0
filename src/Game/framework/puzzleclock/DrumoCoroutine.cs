/// <summary>
/// Runs routines on the puzzle clock. A routine waits for a time or for the next update, never for another routine:
/// write it as an iterator of <c>DrumoWaitForSeconds?</c>, and the compiler refuses everything else.
/// </summary>
public sealed class DrumoCoroutine : SimpleSingleton<DrumoCoroutine>
{
    private readonly List<DrumoCoroutineIndex> _pendingAddList = [];
    private readonly List<DrumoCoroutineIndex> _pendingStopList = [];
    private readonly List<DrumoCoroutineIndex> _list = [];
    private readonly List<DrumoCoroutineIndex> _finishedList = [];

    /// <summary>How many routines have not ended yet.</summary>
    public int RoutineCount => _list.Count + _pendingAddList.Count;

    /// <summary>Runs the first step inside the call; the rest follows from the next update on.</summary>
    public DrumoCoroutineIndex StartCoroutine(IEnumerator<DrumoWaitForSeconds?> itor)
    {
        var index = new DrumoCoroutineIndex(itor);
        if (!ExecuteForOneStep(index, QZ_NerraTimer.time))
            _pendingAddList.Add(index);
        return index;
    }

    /// <summary>Drops a routine without running any more of it, clean-up code included.</summary>
    public void StopCoroutine(DrumoCoroutineIndex index)
    {
        if (!_pendingAddList.Remove(index) && _list.Contains(index))
            _pendingStopList.Add(index);
    }

    public void Update(float currentTime)
    {
        PushPendingToList();
        RemovePendingStop();

        try
        {
            foreach (var index in _list)
                if (ExecuteForOneStep(index, currentTime))
                    _finishedList.Add(index);
        }
        finally
        {
            foreach (var index in _finishedList)
                _list.Remove(index);
            _finishedList.Clear();
        }
    }

    private static bool ExecuteForOneStep(DrumoCoroutineIndex corutine, float currentTime)
    {
        if (currentTime < corutine.executeTime)
            return false;
        if (!corutine.Routine.MoveNext())
            return true;

        corutine.executeTime = corutine.Routine.Current is { } wait ? currentTime + wait.seconds : 0;
        return false;
    }

    private void PushPendingToList()
    {
        _list.AddRange(_pendingAddList);
        _pendingAddList.Clear();
    }

    private void RemovePendingStop()
    {
        foreach (var index in _pendingStopList)
            _list.Remove(index);
        _pendingStopList.Clear();
    }
}
