using TamselFramework;

/// <summary>Counts motions that run at once and tells when all have ended.</summary>
public sealed class QZ_AnimList
{
    private int _runningActionCount;
    private Callback? _allFinishCB;

    /// <summary>
    /// Runs the action, which calls <see cref="FinishOneAction"/> when it is done. One that is done at once ends the list if
    /// no other runs yet: whoever starts several lets them end later than the call.
    /// </summary>
    public void StartAction(Callback action)
    {
        _runningActionCount++;
        action();
    }

    public void AppendTween(Tween tween)
    {
        _runningActionCount++;
        Host.Current.Tweens.Sequence().Append(tween).Append(FinishOneAction);
    }

    public void FinishOneAction()
    {
        if (--_runningActionCount > 0)
            return;
        _runningActionCount = 0;
        // A callback may already fill the list anew.
        var callbacks = _allFinishCB;
        _allFinishCB = null;
        callbacks?.Invoke();
    }

    public void SetAllFinishCallBack(Callback callback) => _allFinishCB += callback;
}
