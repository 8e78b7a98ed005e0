using TamselFramework;

/// <summary>A music box: each hit plays a part of its tune.</summary>
public sealed class QZ_GameNerraNodeMusicBox : QZ_GameNerraNode
{
    private const int Resting = 9;

    public required Skeleton Anim;

    /// <summary>By hit points, from one up.</summary>
    public IReadOnlyList<string> IdleAniName = [];

    /// <summary>By the points that are left.</summary>
    public IReadOnlyList<string> PopAniName = [];

    public IReadOnlyList<string> LoopAniName = [];

    /// <summary>By the points that are left.</summary>
    public IReadOnlyList<WwiseAudioManager.EventType> SoundEffects = [];

    /// <summary>Shows while one hit is left.</summary>
    public required SceneObject IdleEffect;

    public float PopDelay = 0.5f;

    /// <summary>With more points than it has stages, it stays at the first one.</summary>
    private int HP => Math.Clamp(NodeInstance?.HitPoint ?? 0, 0, IdleAniName.Count);

    public override void Reset()
    {
        base.Reset();
        Anim.Order = Resting;
        PlayIdle(Anim.Play);
    }

    public override void DoFadeIn(float duration)
    {
        base.DoFadeIn(duration);
        FadeInFigure(duration);
    }

    public override void DoHurt(QZ_NerraPoppingMethod popMethod)
    {
        if (HP < PopAniName.Count)
            Anim.Play(PopAniName[HP], IsLoop(PopAniName[HP]));
        PlayIdle(HP < PopAniName.Count ? Anim.Queue : Anim.Play);
        if (HP == 2)
            QZ_GameNerraEffect.PlayEffect("FX_MusicBox_breaklock", Object.WorldPosition, 1, 1);
        PlaySound();
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        Anim.Order = Resting + 1;
        Anim.Play(PopAniName[0]);
        IdleEffect.Active = false;
        PlaySound();
        After(PopDelay, () =>
        {
            base.DoPop(popMethod, finish);
            Anim.Order = TopOrder;
        });
    }

    private void PlayIdle(Action<string, bool, Action?> play)
    {
        IdleEffect.Active = HP == 1;
        if (HP > 0)
            play(IdleAniName[HP - 1], IsLoop(IdleAniName[HP - 1]), null);
    }

    private void PlaySound()
    {
        if (HP < SoundEffects.Count)
            WwiseAudioManager.Instance.PostEvent(SoundEffects[HP]);
    }

    private bool IsLoop(string clip) => LoopAniName.Contains(clip);
}
