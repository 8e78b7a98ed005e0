/*
 * Bursts a waiting water gun and hands its cell over to the gun that the board's SGManager keeps.
 * DoPop, DoSwitchAnimationStart and DoDoubleClick all go through PlayPrepareBoom, which hides that
 * gun at first and shows it after GunAppears.
 */
using TamselFramework;

/// <summary>A water gun that waits on the board. When it has burst, the gun that shoots takes its place.</summary>
public sealed class QZ_GameNerraNodeItemSuperGun : QZ_GameNerraNodeItem
{
    private const float GunAppears = 0.75f;

    public required Animator _cachedAnimator;

    public override string ItemName => "ItemSuperGun";

    public override float ShowAsMerge() => ShowAsMerge(_cachedAnimator);

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        var cell = NodeInstance!.StayingBlock!;
        PlayPrepareBoom(cell);
        // Finish is not passed on here: the timer below calls it after the drop-out delay.
        base.DoPop(popMethod, static () => { });
        MoveToLayer("MergedEff");
        After(_startDropOutDelay, finish);
        // Runs on the shared timer and on the cell taken above, so the blast does not need this
        // view to last.
        LogicTimer.Instance.StartTimer(
            QZ_EliminateConfiguration.Instance.AreaPopEffectDelay, () => QZ_GameNerraEffect.PlaySuperGunAreaEffect(cell.SceneBlock.Object));
    }

    public override void DoSwitchAnimationStart() => PlayPrepareBoom(NodeInstance!.StayingBlock!);

    public override void DoDoubleClick(Callback? finish)
    {
        DoSwitchAnimationStart();
        After(QZ_EliminateConfiguration.Instance.AreaPopEffectDelay, () => finish?.Invoke());
    }

    private void PlayPrepareBoom(QZ_NerraBlockInstance cell)
    {
        VZ_GameSoundManager.Instance?.PlaySFX("WaterGunPop");
        EndMerging();
        _cachedAnimator.SetTrigger("Use");
        var guns = cell.ParentBoard.SGManager;
        guns.SetGunHideWhenInit(cell);
        guns.HideGun(cell);
        // Same 0.75 s as the timer below, so the item's picture goes out as the gun comes into
        // view.
        After(GunAppears, () => ImageForAni!.Enabled = false);
        // Also when this view is gone by then.
        LogicTimer.Instance.StartTimer(GunAppears, () => guns.ShowGun(cell));
    }
}
