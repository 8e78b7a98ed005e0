/// <summary>A node with hit points whose figure has clips for each of them.</summary>
public class QZ_GameNerraNodeHPSpine : QZ_GameNerraHPNode
{
    private bool _pauseIdle;

    public required Skeleton SkeletonAni;

    /// <summary>By hit points, from one up.</summary>
    public IReadOnlyList<string> IdleAniName = [];
    public IReadOnlyList<string> PopAniName = [];
    public IReadOnlyList<string> ClickAniName = [];

    public override void Reset()
    {
        // Cleared before the base call, so that a rest clip started from there loops again.
        _pauseIdle = false;
        base.Reset();
    }

    public override void SetHPScene()
    {
        // 3 points play entry 2. At 0 points there is no entry, and the figure keeps its clip.
        if (NameAt(IdleAniName, HP - 1) is { } idle)
            SkeletonAni.Play(idle, !_pauseIdle);
    }

    public override void OnHPDown()
    {
        PlayOnce(PopAniName, HP - 1);
        QZ_GameNerraEffect.PlayHPDownEffcet(this, GetPoppingEffName(), EffectTime);
    }

    public override void DoInfluenceAni(InfluenceParam influPara)
    {
        if (influPara.InfluType is InfluenceType.Click or InfluenceType.Wind)
            PlayOnce(ClickAniName, HP - 1);
    }

    public override void PauseNodeIdleEffect(bool withScale)
    {
        // Only clips started from now on are affected: they rest once and do not loop.
        _pauseIdle = true;
        base.PauseNodeIdleEffect(withScale);
    }

    public override void PlayNodeIdleEffect(bool withScale)
    {
        _pauseIdle = false;
        SetHPScene();
        base.PlayNodeIdleEffect(withScale);
    }

    /// <summary>Plays a clip, and rests again after it.</summary>
    protected void PlayOnce(IReadOnlyList<string> names, int index)
    {
        // A missing name leaves the running clip alone, so an empty list simply means no reaction.
        if (NameAt(names, index) is not { } clip)
            return;
        SkeletonAni.Play(clip);
        // The rest is chosen by the points at this moment, so they must be lowered before the
        // call.
        if (NameAt(IdleAniName, HP - 1) is { } idle)
            SkeletonAni.Queue(idle, !_pauseIdle);
    }

    /// <summary>
    /// Null stands for an index outside the list, such as -1 at 0 points.
    /// </summary>
    private static string? NameAt(IReadOnlyList<string> names, int index) => index >= 0 && index < names.Count ? names[index] : null;
}
