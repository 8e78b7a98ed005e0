using TamselFramework;

/// <summary>A box of popcorn over four cells. Its last hit throws out two bars.</summary>
public sealed class QZ_GameNerraNodePCornBox : QZ_GameNerraNode
{
    public required Skeleton Anim;

    /// <summary>By hit points, from one up.</summary>
    public IReadOnlyList<string> IdleAniName = [];

    /// <summary>By the points that are left.</summary>
    public IReadOnlyList<string> PopAniName = [];

    /// <summary>Shown while two hits are left, and while one is.</summary>
    public required SceneObject IdleEffect1;
    public required SceneObject IdleEffect2;

    private int HP => Math.Max(NodeInstance?.HitPoint ?? 0, 0);

    public void AdjustGameNodePosition(IReadOnlyList<QZ_NerraNodeInstance> subNodes) => StandOver(subNodes);

    public override void Reset()
    {
        base.Reset();
        PlayIdle(Anim.Play);
    }

    public override void DoHurt(QZ_NerraPoppingMethod popMethod)
    {
        Anim.Play(PopAniName[HP]);
        PlayIdle(Anim.Queue);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.PCornBoxHurt);
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        SetIdleEffect(0);
        QZ_GameNerraEffect.PlayEffect("FX_popcornBomb", Object.WorldPosition, 1, 1);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.PCornBoxPop);
        Anim.Play(PopAniName[0]);
        After(Anim.Length(PopAniName[0]), () => base.DoPop(popMethod, finish));
    }

    private void PlayIdle(Action<string, bool, Action?> play)
    {
        if (HP > 0)
            play(IdleAniName[Math.Min(HP, IdleAniName.Count) - 1], true, null);
        SetIdleEffect(HP);
    }

    private void SetIdleEffect(int hp) => (IdleEffect1.Active, IdleEffect2.Active) = (hp == 2, hp == 1);
}
