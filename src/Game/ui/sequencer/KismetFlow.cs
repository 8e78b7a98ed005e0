using System.Collections;

/// <summary>A named routine that runs from its creation on. A routine that it yields runs first, from the same frame on.</summary>
public sealed class KismetFlow
{
    private readonly Stack<IEnumerator> mNestedStack = new();
    private bool mRequestWait, mRequestQuit;

    public KismetFlow(string name, IEnumerator routine)
    {
        KismetFlowId = name;
        mNestedStack.Push(routine);
        XQ_Kismet.StartUnityCoroutine(Drive());
    }

    public string KismetFlowId { get; }

    /// <summary>The innermost routine; none when the flow is done.</summary>
    public IEnumerator? Current => mNestedStack.TryPeek(out var routine) ? routine : null;

    /// <summary>Ends it at its next step.</summary>
    public void Stop() => mRequestQuit = true;

    public void Suspend(bool pause) => mRequestWait = pause;

    private IEnumerator Drive()
    {
        while (!mRequestQuit && Current is { } routine)
        {
            if (mRequestWait)
                yield return null;
            else if (!routine.MoveNext())
                mNestedStack.Pop();
            else if (routine.Current is IEnumerator inner)
                mNestedStack.Push(inner);
            else
                yield return routine.Current;
        }
        if (Current == null)
            Host.Current.Log.Info($"{Host.Current.DeviceClock.Now:t} Kismet [{KismetFlowId}] done!");
    }
}
