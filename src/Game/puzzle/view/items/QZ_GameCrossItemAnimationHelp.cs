using TamselFramework;

/// <summary>The flight of paper planes.</summary>
public static class QZ_GameCrossItemAnimationHelp
{
    public const string PLANE_TARGET_HINT = "FX_Plane_Glow";

    /// <summary>The part of the flight in which a plane turns from where it was pointing to where it flies.</summary>
    private const float TurnsWithin = 0.2f;

    /// <summary>Flies a plane in an arc to one side or the other. It points where it flies.</summary>
    /// <param name="originalAngle">Where its picture points as long as it is not turned.</param>
    public static void DoPlaneFly(SceneObject obj, SceneObject targetpos, float originalAngle, Callback callback)
    {
        var config = QZ_EliminateConfiguration.Instance;
        var path = GetPath(obj.WorldPosition, targetpos.WorldPosition with { Z = obj.WorldPosition.Z });
        var times = GetTimes(path.Length);
        var (step, at, start) = (0, path[0], obj.Rotation.Z);
        Host.Current.Tweens.Number(0, times[^1], config.FlyDuration, part =>
        {
            while (step < path.Length - 2 && times[step + 1] <= part)
                step++;
            var length = times[step + 1] - times[step];
            var next = length > 0 ? Vector3.Lerp(path[step], path[step + 1], MathF.Min(1, (part - times[step]) / length)) : path[step + 1];
            obj.WorldPosition += next - at;
            at = next;

            var way = path[step + 1] - path[step];
            if (way != Vector3.Zero)
                obj.Rotation = new Vector3(0, 0, start + Shortest(Degrees(way) - originalAngle) * MathF.Min(1, part / TurnsWithin));
        }).Delay(config.FlyDelay).LinkTo(obj).OnComplete(() => LogicTimer.Instance.StartTimer(config.PlaneStayDelay, callback));
    }

    /// <summary>Marks the cell to which a plane flies.</summary>
    public static void PlayPlaneTargetHint(QZ_NerraBlockInstance target)
    {
        const float stays = 3;
        QZ_GameNerraEffect.PlayEffect(
            PLANE_TARGET_HINT, target.ParentBoard.BoardView.GetGridLayer("BlockUpperLayer")!, target.SceneBlock.Object.WorldPosition, stays, 1);
    }

    private static Vector3[] GetPath(Vector3 start, Vector3 end)
    {
        var (config, random) = (QZ_EliminateConfiguration.Instance, Host.Current.Random);
        var way = end - start;
        var side = (random.Range(0f, 1f) < 0.5f ? 1 : -1) * random.Range(config.MinFlyBendFactor, config.MaxFlyBendFactor);
        var control = (start + end) / 2 + new Vector3(-way.Y, way.X, 0) * side;
        var curve = CurveUtility.GetBezierPoints([start, control, end], config.FlyLineCount);
        return CurveUtility.GetPointsInCurve(curve, config.FlyCurve, config.FlyLineCount);
    }

    /// <summary>When the plane is at each point, as a part of the whole flight.</summary>
    private static float[] GetTimes(int count)
    {
        var progress = QZ_EliminateConfiguration.Instance.FlyProgressCurve;
        var last = progress.Last;
        return [.. Enumerable.Range(0, count).Select(index => progress.At(last.Time * index / (count - 1)) / last.Value)];
    }

    private static float Degrees(Vector3 way) => float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));

    private static float Shortest(float degrees) => degrees - 360 * MathF.Round(degrees / 360);
}
