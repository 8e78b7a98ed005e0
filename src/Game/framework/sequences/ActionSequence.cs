/// <summary>
/// Steps that run one after the other, each from within the done callback of the one before. Done called twice runs two
/// steps; code after it runs when all the steps that follow have run. A step that never calls it ends the sequence.
/// </summary>
public sealed class ActionSequence
{
    private readonly Queue<PendingActionFunc> mQueue = new();

    public ActionSequence AddAction(PendingActionFunc action)
    {
        mQueue.Enqueue(action);
        return this;
    }

    public ActionSequence AddTweenAction(PendingTweenActionFunc action) => AddAction(_ => action(ExecuteNext));

    public void Start() => ExecuteNext();

    public void ExecuteNext()
    {
        if (mQueue.TryDequeue(out var action))
            action(ExecuteNext);
    }
}
