/*
 * Shows a popcorn bar through one of two skeletons, upright or lying, with the clip lists chosen
 * by _dir. SetDirection has to come first, since it turns on the matching skeleton and gives it
 * the flying order; StopFlying then lowers it to the resting one. A hit picks its clips by the
 * points left, and the pop uses index 0.
 */
using TamselFramework;
using static QZ_NerraScene;

/// <summary>A bar of popcorn over two cells. It flies out of its box before it has a node.</summary>
public sealed class QZ_GameNerraNodePCornBar : QZ_GameNerraNode
{
    private const int Flying = 119, Resting = 31;

    private PuzzleDir _dir;

    public required Skeleton VertAnim;
    public required Skeleton HoriAnim;

    /// <summary>By hit points, from one up.</summary>
    public IReadOnlyList<string> VertIdleAniName = [];
    public IReadOnlyList<string> HoriIdleAniName = [];

    /// <summary>By the points that are left.</summary>
    public IReadOnlyList<string> VertPopAniName = [];
    public IReadOnlyList<string> HoriPopAniName = [];

    private int HP => Math.Max(NodeInstance?.HitPoint ?? 0, 0);

    private bool IsUpright => _dir == PuzzleDir.Up;

    private Skeleton Anim => IsUpright ? VertAnim : HoriAnim;

    private IReadOnlyList<string> IdleAniName => IsUpright ? VertIdleAniName : HoriIdleAniName;

    private IReadOnlyList<string> PopAniName => IsUpright ? VertPopAniName : HoriPopAniName;

    /// <summary>Up makes it stand.</summary>
    public void SetDirection(PuzzleDir dir)
    {
        _dir = dir;
        VertAnim.Object.Active = IsUpright;
        HoriAnim.Object.Active = !IsUpright;
        // There may be no node yet, and HP would then read 0, so the last idle clip, the one for
        // the most points, is taken directly.
        Anim.Play(IdleAniName[^1], loop: true);
        Anim.Order = Flying;
    }

    /// <summary>It has landed.</summary>
    public void StopFlying() => Anim.Order = Resting;

    public override void DoHurt(QZ_NerraPoppingMethod popMethod)
    {
        Anim.Play(PopAniName[HP]);
        // With 1 point left, PopAniName[1] plays and IdleAniName[0] follows. Max keeps the index
        // at 0 when no points are left.
        Anim.Queue(IdleAniName[Math.Max(HP, 1) - 1], loop: true);
        QZ_GameNerraEffect.PlayEffect(GetEffect(HP), Object.WorldPosition, 1, 1);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.PCornBarHurt);
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        Anim.Play(PopAniName[0]);
        QZ_GameNerraEffect.PlayEffect(GetEffect(0), Object.WorldPosition, 1, 1);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.PCornBarPop);
        After(Anim.Length(PopAniName[0]), () => base.DoPop(popMethod, finish));
    }

    /// <summary>
    /// The number rises as the points fall: an upright bar with 1 left gives FX_popcornbox_v_01,
    /// and its pop gives FX_popcornbox_v_02.
    /// </summary>
    private string GetEffect(int index) => $"FX_popcornbox_{(IsUpright ? "v" : "h")}_0{2 - index}";
}
