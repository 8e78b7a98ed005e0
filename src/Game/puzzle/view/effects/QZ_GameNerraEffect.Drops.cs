using TamselFramework;

/// <summary>What is thrown from one cell to another.</summary>
public static partial class QZ_GameNerraEffect
{
    /// <summary>Flies a drop through the air to a place in the world, and lets it grow on the way.</summary>
    public static void PlayWaterDropFlyAnimation(Vector3 target, SceneObject host, Callback? onComplete)
    {
        var config = QZ_SwitchConfiguration.Instance;
        host.SetParent(QZ_GameMain.Instance!.GetPopEffLayer("default"));
        var start = host.WorldPosition;
        var bend = start + new Vector3(-config.BubbleBezierControlDisX, config.BubbleBezierControlDisY, 0);
        host.ScaleTo(1, config.BubbleFlyTime).Ease(config.CreateWaterDropCurve);
        Fly(host, [start, bend, target with { Z = start.Z }], config.BubbleFlyTime, static (obj, way) => obj.WorldPosition += way, onComplete);
    }

    /// <summary>The same within the parent of the drop, which moves along with it.</summary>
    public static void PlayPaintDropFlyAnimation(Vector3 target, SceneObject host, Callback? onComplete)
    {
        var config = QZ_SwitchConfiguration.Instance;
        var start = host.Position;
        var bend = new Vector3(start.X - config.PaintBezierControlDisX, start.Y + config.PaintBezierControlDisY, target.Z);
        host.ScaleTo(1, config.PaintFlyTime).Ease(config.CreateWaterDropCurve);
        Fly(host, [start, bend, target], config.PaintFlyTime, static (obj, way) => obj.Position += way, onComplete);
    }

    /// <summary>Throws popcorn to a place in the world.</summary>
    public static void PlayPopCornFlyAnimation(Vector3 target, SceneObject host, Callback? onComplete)
    {
        var config = QZ_SwitchConfiguration.Instance;
        var start = host.WorldPosition;
        var bend = (start + target) / 2 + new Vector3(-config.PopCornBezierControlDisX, config.PopCornBezierControlDisY, 0);
        Fly(host, [start, bend, target], config.PopCornFlyTime, static (obj, way) => obj.WorldPosition += way, onComplete);
    }

    /// <summary>Steps that add to any other motion of the object. The curve tells when which part of the way is done.</summary>
    private static void Fly(SceneObject host, Vector3[] bends, float time, Action<SceneObject, Vector3> move, Callback? onComplete)
    {
        var path = CurveUtility.GetBezierPoints(bends, QZ_SwitchConfiguration.Instance.CurvePointLittleCount);
        var curve = QZ_EliminateConfiguration.Instance.WaterDropCurve;
        var reached = new float[path.Length];
        for (var i = 0; i < path.Length; i++)
            reached[i] = curve.At(curve.Last.Time * i / (path.Length - 1)) / curve.Last.Value;

        var (at, place) = (0, path[0]);
        Host.Current.Tweens.Number(0, 1, time, part =>
        {
            while (at < path.Length - 2 && reached[at + 1] <= part)
                at++;
            var step = reached[at + 1] - reached[at];
            var next = Vector3.Lerp(path[at], path[at + 1], step > 0 ? Math.Clamp((part - reached[at]) / step, 0, 1) : 1);
            move(host, next - place);
            place = next;
        }).LinkTo(host).OnComplete(() => onComplete?.Invoke());
    }
}
