/// <summary>Waits for some seconds.</summary>
public sealed class KismetTimeWaitTween(float duration) : KismetTask
{
    /// <summary>
    /// Set once from the constructor, in the same seconds as Time.Delta.
    /// </summary>
    private readonly float mDuration = duration;
    private float mElapsed;

    /// <summary>
    /// Done is tested first, so no time is added after the end.
    /// </summary>
    public override bool Update() => Done || mDuration <= (mElapsed += Time.Delta) && FireFinishEvent();
}
