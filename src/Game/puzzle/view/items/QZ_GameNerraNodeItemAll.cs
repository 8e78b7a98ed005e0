using TamselFramework;
using static QZ_NerraItemNodeAll.RayTracing;
using RayTracing = QZ_NerraItemNodeAll.RayTracing;

/// <summary>A colour ball: it winds up, sends an arc to each of its tiles, and bursts with them.</summary>
public sealed class QZ_GameNerraNodeItemAll : QZ_GameNerraNodeItem
{
    private float _startPopTime;

    public required Animator _cachedAnimator;

    public override string ItemName => "ItemFive";

    private static QZ_EliminateConfiguration.ItemAllEffectPropery Times => QZ_EliminateConfiguration.Instance.ItemAllEffectProperty;

    private QZ_NerraItemNodeAll _Owner => (QZ_NerraItemNodeAll)NodeInstance!;

    public override void Reset()
    {
        base.Reset();
        _startPopTime = 0;
    }

    public void StartWaitAnim()
    {
        if (QZ_NerraGameMain.Instance.State is GameState.Running or GameState.LastBonus)
            VZ_GameSoundManager.Instance?.PlaySFX("Rotate");
        ResetIndicate(false);
        MoveToHighestLayer();
        if (QZ_GameNerraEffect.PlayItemAllRotateEffect(Object) is { } spin)
            mEffList.Add(spin);
        _cachedAnimator.SetTrigger("Use");
        _startPopTime = QZ_NerraTimer.time;
    }

    public bool IsPlayWaitAnim() => QZ_NerraTimer.time <= _startPopTime + Times.WaitDelay;

    /// <param name="index">The place in the row of targets: one after the other is hit.</param>
    public RayTracing AddRayTarget(QZ_NerraNodeInstance target, int index) => new(target, QZ_NerraTimer.time + Times.RayDelay * index);

    /// <summary>Leads an arc on. True when it is done.</summary>
    public bool UpdateRay(RayTracing ray)
    {
        switch (ray.State)
        {
            case RayState.WAIT_TO_START when QZ_NerraTimer.time >= ray.StartTime + Times.WaitRay:
                var target = ray.Target.SceneNode!;
                QZ_GameNerraEffect.PlayItemAllLineBoltStartEffect(Object, target.Object.WorldPosition - Object.WorldPosition);
                ray.ThunderHead = QZ_GameNerraEffect.PlayItemAllLineBoltEffect(this, target);
                ray.State = RayState.RAYING;
                break;
            case RayState.RAYING when HasArrived(ray):
                Strike(ray);
                ray.State = RayState.FADING_TO_TARGET;
                break;
            case RayState.FADING_TO_TARGET when HasArrived(ray):
                ray.State = RayState.FINISH;
                break;
        }
        return ray.State == RayState.FINISH;

        // An arc that could not be lent must not hold up the others.
        static bool HasArrived(RayTracing ray) => ray.ThunderHead == null || ray.ThunderHead.GetProgress() >= 1;
    }

    /// <summary>All arcs have arrived: bursts when the last one has been seen.</summary>
    public void OnStartRealPop(List<RayTracing> rays, Callback done)
    {
        var delay = rays.Count == 0 ? Times.RayDoneDelay : Times.RayDoneDelay - 1 / Times.RaySpeed - Times.RayDelay * (rays.Count - 1);
        After(MathF.Max(0, delay), () =>
        {
            UnloadEffs();
            QZ_GameNerraEffect.PlayItemAllRotateEndEffect(Object);
            foreach (var ray in rays)
                Release(ray);
            WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.LightningBlast);
            done();
        });
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        base.DoPop(popMethod, finish);
        _presentationObj.Active = false;
    }

    private void Strike(RayTracing ray)
    {
        var target = ray.Target;
        if (!_Owner.NeedChange() || !target.CanAllStatusChangeKey() || !target.StayingBlock!.CanAllStatusChangeKey())
        {
            QZ_GameNerraEffect.PlayItemAllNodeReadyToPopEffect(target);
            return;
        }
        QZ_GameNerraEffect.PlayItemAllItemReadyToPopEffect(target);
        // The old tile's view may be lent out again at once, so the arc must not stay with it.
        ray.Target = _Owner.ReplaceTargetWithChangeToItem(target);
        QZ_GameNerraEffect.PlayItemAllItemPopEffect(ray.Target);
        if (ray.ThunderHead != null)
            ray.ThunderHead.target = ray.Target.SceneNode?.Object;
    }

    private void Release(RayTracing ray)
    {
        if (!_Owner.NeedChange())
            QZ_GameNerraEffect.PlayItemAllNodePopEffect(ray.Target);
        if (ray.Target.SceneNode is { } view)
        {
            view.RemoveAnimation();
            if (ray.Target.IsNormalNode() && !_Owner.NeedChange())
                view.DestroyItemAllReadyEff();
        }
        if (ray.ThunderHead != null)
            QZ_GameMain.UnloadObject(ray.ThunderHead.Object);
    }
}
