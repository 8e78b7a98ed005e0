using TamselFramework;

/// <summary>Counts animations that run side by side and tells when the last of them has ended.</summary>
public sealed class QZ_AnimList
{
    private int _runningActionCount;
    private Callback? _allFinishCB;

    /// <summary>Runs the action, which reports its end by <see cref="FinishOneAction"/>, later than inside this call.</summary>
    public void StartAction(Action action)
    {
        action();
        _runningActionCount++;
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
        _allFinishCB?.Invoke();
    }

    public void SetAllFinishCallBack(Callback callback) => _allFinishCB += callback;
}
