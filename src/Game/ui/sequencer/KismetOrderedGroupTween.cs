/// <summary>Runs its tasks one after the other.</summary>
public sealed class KismetOrderedGroupTween : KismetGroupTween
{
    public KismetOrderedGroupTween() { }

    public KismetOrderedGroupTween(string name) : base(name) { }

    public KismetOrderedGroupTween(params KismetTask[] tasks) : base(tasks) { }

    public KismetOrderedGroupTween(List<KismetTask> tasks) : base(tasks) { }

    public override void Start()
    {
        // The base Start would start all tasks at once. Tasks appended by the kick-start callback
        // only join the list, as Work is still false, and the first is started below.
        KickStart();
        if (mTweens.Count > 0)
            mTweens[0].Start();
    }

    public override bool Update()
    {
        if (Done)
            return true;
        if (mTweens.Count > 0)
        {
            if (!mTweens[0].Update())
                return false;
            mTweens.RemoveAt(0);
        }
        if (mTweens.Count == 0)
            return FireFinishEvent();
        // The next task starts in this frame but gets its first update in the next.
        mTweens[0].Start();
        return false;
    }

    public override KismetGroupTween Append(KismetTask task)
    {
        mTweens.Add(task);
        // With others in the list the task waits, and Update starts it when its turn comes.
        if (Work && mTweens.Count == 1)
            task.Start();
        return this;
    }
}
