/*
 * Plays out a bomb's end: DoPop starts the swelling clip and the sound at once, then waits
 * PopDelay before it shows the blast and runs the base pop, which is handed the finish callback.
 * DoDoubleClick only waits the configured delay before it calls back.
 */
using TamselFramework;

/// <summary>A bomb: it swells, and bursts.</summary>
public sealed class QZ_GameNerraNodeItemArea : QZ_GameNerraNodeItem
{
    /// <summary>From the hit to the blast.</summary>
    public float PopDelay = 0.56f;

    public required Animator _cachedAnimator;

    public override string ItemName => "ItemArea";

    public static void ShowPopEffect(QZ_NerraBlockInstance cell) => QZ_GameNerraEffect.PlayAreaEffect(cell.SceneBlock.Object);

    public override float ShowAsMerge() => ShowAsMerge(_cachedAnimator);

    public override void DoDoubleClick(Callback? finish) =>
        After(QZ_EliminateConfiguration.Instance.AreaPopEffectDelay, () => finish?.Invoke());

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        // Taken before the wait, so that the blast does not depend on where the node stands 0.56 s
        // later.
        var cell = NodeInstance!.StayingBlock!;
        ResetIndicate(false);
        MoveToLayer("default");
        EndMerging();
        _cachedAnimator.SetTrigger("Use");
        VZ_GameSoundManager.Instance?.PlaySFX("RangeCube_Clear");
        After(PopDelay, () =>
        {
            ShowPopEffect(cell);
            base.DoPop(popMethod, finish);
        });
    }
}
