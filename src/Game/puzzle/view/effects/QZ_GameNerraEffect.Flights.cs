using TamselFramework;

/// <summary>What flies over the board: along a bent path, in steps that add to any other motion of the same object.</summary>
public static partial class QZ_GameNerraEffect
{
    private const float LiftHeight = 100;

    /// <summary>
    /// Flies something that was collected to its icon. When it is gone before it arrives, nobody is told.
    /// </summary>
    public static void PlayNodeDropOutAnimation(Vector3 target, SceneObject host, Callback? onComplete)
    {
        var config = QZ_SwitchConfiguration.Instance;
        host.SetParent(QZ_GameMain.Instance!.GetPopEffLayer("default"));
        var start = host.WorldPosition;
        var end = target with { Z = start.Z };
        var side = start.X > end.X ? -1 : 1;
        var bend = start + new Vector3(side * config.BezierControlDisX, config.BezierControlDisY, 0);
        host.ScaleTo(host.Scale * 2, config.CollectTargetTime).Ease(config.CollectTargetScaleCurve);
        Host.Current.Tweens.Sequence()
            .Insert(0, Walk(host, CurveUtility.GetBezierPoints([start, bend, end], config.CurvePointCount), config.CollectTargetTime))
            .Insert(0, Lift(host, config.CollectTargetTime))
            .LinkTo(host)
            .OnComplete(() =>
            {
                PlayEffect("FX_CollectTarget", end, 1, 1);
                onComplete?.Invoke();
            });
    }

    /// <summary>Flies the icon of a reward to its counter, where it bursts and is gone.</summary>
    public static void PlayCollectItemAnimation(SceneObject currentObj, Vector3 startPos, SceneObject target, Callback? onComplete)
    {
        const int points = 20;
        const float impactStays = 1.5f;
        var (random, reach) = (Host.Current.Random, Host.Current.Screen.Height / Screen.PointsPerUnit / 4);
        var bend = new Vector3(
            startPos.X + MathF.Sign(currentObj.Position.X) * random.Range(0, reach),
            startPos.Y + (target.Position.Y > currentObj.Position.Y ? 1 : -1) * random.Range(0, reach), target.WorldPosition.Z);
        currentObj.WorldPosition = startPos;
        Walk(currentObj, CurveUtility.GetBezierPoints([startPos, bend, target.WorldPosition], points), VZ_OsgarGlobals.Instance.LoginBonusCollectTime)
            .LinkTo(currentObj)
            .OnComplete(() =>
            {
                onComplete?.Invoke();
                if (VZ_UIManager.Instance.LoadPanel(Celebration.ImpactPanel) is { } impact)
                {
                    impact.SetParent(target, keepWorld: false);
                    (impact.Position, impact.Scale, impact.Active) = (Vector3.Zero, Vector3.One, true);
                    EngineTimer.Instance.StartTimer(impactStays, () =>
                    {
                        if (impact.IsAlive())
                            impact.Destroy();
                    });
                }
                currentObj.Destroy();
            });
    }

    /// <summary>Even steps from point to point. The last one ends a step before the time is over.</summary>
    internal static Tween Walk(SceneObject obj, Vector3[] path, float time)
    {
        var at = path[0];
        return Host.Current.Tweens.Number(0, path.Length - 1, time * (path.Length - 1) / path.Length, walked =>
        {
            var step = Math.Min((int)walked, path.Length - 2);
            var next = Vector3.Lerp(path[step], path[step + 1], walked - step);
            obj.WorldPosition += next - at;
            at = next;
        });
    }

    /// <summary>Raises it off the board and back.</summary>
    internal static Tween Lift(SceneObject obj, float time) =>
        obj.MoveBy(new Vector3(0, 0, LiftHeight), time).Ease(QZ_SwitchConfiguration.Instance.CollectTargetZCurve);
}
