using TamselFramework;

/// <summary>What is thrown from one cell to another. Each flight returns the points of its path.</summary>
public static partial class QZ_GameNerraEffect
{
    private static Curve DropCurve => QZ_EliminateConfiguration.Instance.WaterDropCurve;

    /// <summary>Flies a drop through the air to a place in the world, and lets it grow on the way.</summary>
    public static Vector3[] PlayWaterDropFlyAnimation(Vector3 target, SceneObject host, Callback? onComplete)
    {
        var config = QZ_SwitchConfiguration.Instance;
        host.SetParent(QZ_GameMain.Instance!.GetPopEffLayer("default"));
        var start = host.WorldPosition;
        var bend = start + new Vector3(-config.BubbleBezierControlDisX, config.BubbleBezierControlDisY, 0);
        host.ScaleTo(1, config.BubbleFlyTime).Ease(config.CreateWaterDropCurve);
        var path = Sample(start, bend, target with { Z = start.Z });
        PlayCurveAnimation(DropCurve, path, config.BubbleFlyTime, host, onComplete).Insert(0, Lift(host, config.BubbleFlyTime));
        return path;
    }

    /// <summary>The same within the parent of the drop, which moves along with it.</summary>
    public static Vector3[] PlayPaintDropFlyAnimation(Vector3 target, SceneObject host, Callback? onComplete)
    {
        var config = QZ_SwitchConfiguration.Instance;
        var start = host.Position;
        var bend = new Vector3(start.X - config.PaintBezierControlDisX, start.Y + config.PaintBezierControlDisY, target.Z);
        host.ScaleTo(1, config.PaintFlyTime).Ease(config.CreateWaterDropCurve);
        var path = Sample(start, bend, target);
        PlayCurveAnimation(DropCurve, path, config.PaintFlyTime, host, onComplete, isLocal: true)
            .Insert(0, host.LocalMoveBy(new Vector3(0, 0, LiftHeight), config.PaintFlyTime).Ease(config.CollectTargetZCurve));
        return path;
    }

    /// <summary>Throws popcorn to a place in the world.</summary>
    public static Vector3[] PlayPopCornFlyAnimation(Vector3 target, SceneObject host, Callback? onComplete)
    {
        var config = QZ_SwitchConfiguration.Instance;
        var start = host.WorldPosition;
        var bend = (start + target) / 2 + new Vector3(-config.PopCornBezierControlDisX, config.PopCornBezierControlDisY, 0);
        var path = Sample(start, bend, target);
        PlayCurveAnimation(DropCurve, path, config.PopCornFlyTime, host, onComplete);
        return path;
    }

    private static Vector3[] Sample(params Vector3[] bends) => CurveUtility.GetBezierPoints(bends, QZ_SwitchConfiguration.Instance.CurvePointCount);

    /// <summary>Steps that add to any other motion of the object. The curve tells when which part of the way is done.</summary>
    private static Sequence PlayCurveAnimation(Curve curve, Vector3[] path, float duration, SceneObject host, Callback? onComplete, bool isLocal = false)
    {
        var reached = new float[path.Length];
        for (var i = 0; i < path.Length; i++)
            reached[i] = curve.At(curve.Last.Time * i / (path.Length - 1)) / curve.Last.Value;

        var (at, place) = (0, path[0]);
        var walk = Host.Current.Tweens.Number(0, 1, duration, part =>
        {
            while (at < path.Length - 2 && reached[at + 1] <= part)
                at++;
            var step = reached[at + 1] - reached[at];
            var next = Vector3.Lerp(path[at], path[at + 1], step > 0 ? Math.Clamp((part - reached[at]) / step, 0, 1) : 1);
            if (isLocal)
                host.Position += next - place;
            else
                host.WorldPosition += next - place;
            place = next;
        });
        return Host.Current.Tweens.Sequence().Insert(0, walk).LinkTo(host).OnComplete(() => onComplete?.Invoke());
    }
}
