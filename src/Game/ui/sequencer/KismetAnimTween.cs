/// <summary>Plays a state of an animator, for the length of its clip.</summary>
public sealed class KismetAnimTween(Animator animator, string stateName) : KismetTask
{
    private readonly Animator mAnimator = animator;
    private readonly string mStatName = stateName;
    private float mDuration, mElapsed;

    public override void Start()
    {
        base.Start();
        mAnimator.Play(mStatName);
        (mDuration, mElapsed) = (mAnimator.Length(mAnimator.State), 0);
    }

    public override bool Update() => Done || mDuration <= (mElapsed += Time.Delta) && FireFinishEvent();
}
