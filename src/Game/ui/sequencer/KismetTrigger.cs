public delegate bool KismetEvaluation();

/// <summary>Runs a task as soon as a condition holds.</summary>
/// <param name="autoReset">Starts the task anew in each frame in which the condition holds, never updates it, and never finishes.</param>
public class KismetTrigger(KismetEvaluation condition, KismetTask task, bool autoReset = false) : KismetTask
{
    private readonly KismetEvaluation mEvaluator = condition;
    private readonly KismetTask mTween = task;
    private readonly bool mAutoReset = autoReset;
    private KismetTaskEvent? mOnTrigger, mOnReset;
    private bool mExecuted;

    public KismetTrigger OnTrigger(KismetTaskEvent? callback)
    {
        mOnTrigger = callback;
        return this;
    }

    public KismetTrigger OnReset(KismetTaskEvent? callback)
    {
        mOnReset = callback;
        return this;
    }

    public override void Start()
    {
        base.Start();
        mExecuted = false;
    }

    public override bool Update()
    {
        if (Done)
            return true;
        if (mEvaluator() && !mExecuted)
        {
            mExecuted = true;
            mTween.Start();
            mOnTrigger?.Invoke();
            if (mAutoReset)
            {
                mOnReset?.Invoke();
                mExecuted = false;
            }
        }
        return mExecuted && mTween.Update() && FireFinishEvent();
    }
}
