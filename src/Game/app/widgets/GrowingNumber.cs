/// <summary>A number that counts up to its value and drops at once.</summary>
public sealed class GrowingNumber : Component
{
    private int mTarget, mCurrent, mLast;

    // 0 asks for a new choice.
    private float mCurrentSpeed;
    private float counted;

    /// <summary>The longest time that it may count.</summary>
    public float MaxTime { get; init; } = 1;
    public float NumberAddInSecond { get; init; } = 100;

    /// <summary>Without it nothing is written.</summary>
    public Text? NumberText { get; init; }

    public void Set(int value)
    {
        mTarget = mCurrent = mLast = value;
        mCurrentSpeed = 0;
    }

    public void Add(int delta)
    {
        if (delta != 0)
            (mTarget, mCurrentSpeed) = (mCurrent + delta, 0);
    }

    public void AddTo(int value)
    {
        if (value != mTarget)
            (mTarget, mCurrentSpeed) = (value, 0);
    }

    public int GetCurrent() => mCurrent;

    public int GetLast() => mLast;

    public bool IsGrowing() => mTarget != mCurrent;

    protected override void HandleFrame()
    {
        mLast = mCurrent;
        var left = mTarget - mCurrent;
        if (left == 0)
            return;
        if (left < 0)
            mCurrent = mTarget;
        else
        {
            if (mCurrentSpeed == 0)
                (mCurrentSpeed, counted) = (MaxTime * NumberAddInSecond > left ? NumberAddInSecond : left / MaxTime, 0);
            // Whole numbers are shown, and what is left of the step goes into the next frame.
            counted += mCurrentSpeed * Time.Delta;
            mCurrent = Math.Min(mTarget, mCurrent + (int)counted);
            counted -= (int)counted;
        }
        if (NumberText != null)
            UIUtility.SetText(Object, $"{mCurrent}");
    }
}
