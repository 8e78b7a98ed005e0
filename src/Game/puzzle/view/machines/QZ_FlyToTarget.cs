using TamselFramework;

/// <summary>A piece of pizza that swells up, flies to its target's icon and is gone there.</summary>
public sealed class QZ_FlyToTarget : Component
{
    private Vector3 _collectFinalScale = Vector3.One;
    private float _scaleTime;

    /// <summary>Runs when the piece arrives.</summary>
    public Callback? FlyToTargetCallback { get; set; }

    /// <param name="collectFinalScale">Its size at the start of the flight.</param>
    /// <param name="scaleTime">Seconds in which it gets that large.</param>
    public void SetConfig(Vector3 collectFinalScale, float scaleTime) => (_collectFinalScale, _scaleTime) = (collectFinalScale, scaleTime);

    /// <summary>Without a target of its own it flies to the first icon, and without icons it has arrived.</summary>
    public void PlayPizzaFlyAnimation()
    {
        var icons = QZ_LevelInspectorManager.Instance?.LevelTargetsPos ?? [];
        if (icons.Count == 0)
        {
            Arrive();
            return;
        }
        var index = QZ_NerraGameMain.QZ_NerraScene.GetTargetIndex(QZ_GameTargetType.SnowMan);
        PlayNodeDropOutAnimation(icons[Math.Clamp(index, 0, icons.Count - 1)].WorldPosition, Object, Arrive);
    }

    public void PlayNodeDropOutAnimation(Vector3 target, SceneObject host, Callback onComplete)
    {
        var config = QZ_SwitchConfiguration.Instance;
        host.SetParent(QZ_GameMain.Instance!.ShadowLayer);
        QZ_NerraShadowHelper.SetPuzzleShadowLayer(host);
        var start = host.WorldPosition;
        var bend = start + new Vector3(config.BezierControlDisX, start.Y > target.Y ? -config.BezierControlDisY : config.BezierControlDisY, 0);
        var path = CurveUtility.GetBezierPoints([start, bend, target with { Z = start.Z }], config.CurvePointCount);
        Host.Current.Tweens.Sequence()
            .Insert(0, host.ScaleTo(_collectFinalScale, _scaleTime))
            .Insert(_scaleTime, QZ_GameNerraEffect.Walk(host, path, config.CollectTargetTime))
            .Insert(_scaleTime, host.ScaleTo(1, config.CollectTargetTime))
            .Insert(_scaleTime, QZ_GameNerraEffect.Lift(host, config.CollectTargetTime))
            .LinkTo(host)
            .OnComplete(() => onComplete());
    }

    private void Arrive()
    {
        FlyToTargetCallback?.Invoke();
        Object.Destroy();
    }
}
