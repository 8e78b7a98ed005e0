using TamselFramework;

/// <summary>A box that opens and throws out what it holds.</summary>
public sealed class QZ_GameNerraNodeSurpriseBox : QZ_GameNerraNodeHPSpine
{
    private const string LastHit = "hit1";

    /// <summary>Lies over the box and plays the same clips.</summary>
    public required Skeleton Effect;

    public float PopDelay = 0.4f;

    public override void Reset()
    {
        base.Reset();
        Effect.Object.Active = false;
    }

    public override void OnHPDown()
    {
        base.OnHPDown();
        if (HP > 0 && HP <= PopAniName.Count)
            ShowEffect(PopAniName[HP - 1]);
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        SkeletonAni.Play(LastHit);
        ShowEffect(LastHit);
        After(PopDelay, () => base.DoPop(popMethod, finish));
    }

    private void ShowEffect(string clip)
    {
        Effect.Object.Active = true;
        Effect.Play(clip, whenDone: () => Effect.Object.Active = false);
    }
}
