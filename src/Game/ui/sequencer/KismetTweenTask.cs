/// <summary>Holds a tween back until its turn has come.</summary>
public sealed class KismetTweenTask : KismetTask
{
    private readonly Tween tween;

    public KismetTweenTask(Tween tween)
    {
        this.tween = tween;
        tween.Hold();
    }

    /// <summary>Also when the tween was stopped or its target is gone: the queue would wait for ever.</summary>
    private bool mFinished => tween.IsDone;

    public override void Start()
    {
        base.Start();
        tween.Resume();
    }

    public override bool Update() => Done || mFinished && FireFinishEvent();
}
