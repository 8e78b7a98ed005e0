/// <summary>Runs its tasks side by side.</summary>
public class KismetGroupTween : KismetTask
{
    protected readonly List<KismetTask> mTweens;

    public KismetGroupTween() => mTweens = [];

    public KismetGroupTween(string name) : this() => Name = name;

    public KismetGroupTween(params KismetTask[] tasks) => mTweens = [.. tasks];

    /// <summary>Works on that very list.</summary>
    public KismetGroupTween(List<KismetTask> tasks) => mTweens = tasks;

    /// <summary>The tasks that are not finished yet.</summary>
    public int Length => mTweens.Count;

    public static KismetGroupTween operator +(KismetGroupTween group, KismetTask task) => group.Append(task);

    public override void Start()
    {
        base.Start();
        // A task that is appended meanwhile starts by itself.
        for (int i = 0, count = mTweens.Count; i < count; i++)
            mTweens[i].Start();
    }

    public override bool Update()
    {
        if (Done)
            return true;
        for (var i = 0; i < mTweens.Count; i++)
            if (mTweens[i].Update())
                mTweens.RemoveAt(i--);
        return mTweens.Count == 0 && FireFinishEvent();
    }

    public virtual KismetGroupTween Append(KismetTask task)
    {
        mTweens.Add(task);
        if (Work)
            task.Start();
        return this;
    }
}
