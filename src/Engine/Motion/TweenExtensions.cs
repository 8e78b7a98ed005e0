namespace Engine;

/// <summary>
/// Motion that reads like a sentence: <c>body.ScaleTo(1, 0.3f).Ease(Ease.OutBack)</c>. "By" adds a difference, so
/// several can run on one object at once; "To" goes to a value.
/// </summary>
public static class TweenExtensions
{
    // Places

    public static ValueTween MoveTo(this SceneObject obj, Vector3 world, float seconds) => On(obj, WorldGet, WorldSet, world, seconds, false);
    public static ValueTween MoveBy(this SceneObject obj, Vector3 world, float seconds) => On(obj, WorldGet, WorldSet, world, seconds, true);
    public static ValueTween LocalMoveTo(this SceneObject obj, Vector3 place, float seconds) => On(obj, LocalGet, LocalSet, place, seconds, false);
    public static ValueTween LocalMoveBy(this SceneObject obj, Vector3 way, float seconds) => On(obj, LocalGet, LocalSet, way, seconds, true);
    public static ValueTween LocalMoveXTo(this SceneObject obj, float x, float seconds) =>
        On(obj, static o => new(o.Position.X), static (o, v) => o.Position = o.Position with { X = v.X }, new Vector3(x), seconds, false);
    public static ValueTween LocalMoveYTo(this SceneObject obj, float y, float seconds) =>
        On(obj, static o => new(o.Position.Y), static (o, v) => o.Position = o.Position with { Y = v.X }, new Vector3(y), seconds, false);

    /// <summary>At even speed along a smooth line through the points.</summary>
    public static ValueTween PathTo(this SceneObject obj, IReadOnlyList<Vector3> points, float seconds, bool local = false) =>
        Host.Current.Tweens.Start(new PathTween(obj, points, seconds, local));

    public static ValueTween JumpTo(this SceneObject obj, Vector3 world, float height, int jumps, float seconds) =>
        Host.Current.Tweens.Start(new JumpTween(obj, world, height, jumps, seconds));

    // Size and turn

    public static ValueTween ScaleTo(this SceneObject obj, float scale, float seconds) => obj.ScaleTo(new Vector3(scale), seconds);
    public static ValueTween ScaleTo(this SceneObject obj, Vector3 scale, float seconds) => On(obj, ScaleGet, ScaleSet, scale, seconds, false);
    public static ValueTween ScaleBy(this SceneObject obj, Vector3 scale, float seconds) => On(obj, ScaleGet, ScaleSet, scale, seconds, true);

    /// <summary>Turns the shorter way round.</summary>
    public static ValueTween RotateTo(this SceneObject obj, Vector3 degrees, float seconds) =>
        Host.Current.Tweens.Start(new PropertyTween<SceneObject>(obj, TurnGet, TurnSet, new Vector4(degrees, 0), seconds, false) { Shortest = true });

    /// <summary>Turns by the numbers, also more than once round.</summary>
    public static ValueTween RotateBy(this SceneObject obj, Vector3 degrees, float seconds) => On(obj, TurnGet, TurnSet, degrees, seconds, true);
    public static ValueTween SizeTo(this SceneObject obj, Vector2 size, float seconds) =>
        On(obj, static o => new(o.Size, 0, 0), static (o, v) => o.Size = new(v.X, v.Y), new Vector3(size, 0), seconds, false);

    // Colour

    public static ValueTween ColorTo<T>(this T target, Color color, float seconds) where T : Component, IColored =>
        Host.Current.Tweens.Start(
            new PropertyTween<T>(target, static t => t.Color.Vector, static (t, v) => t.Color = new Color(v), color.Vector, seconds, false));
    public static ValueTween ColorBy<T>(this T target, Vector4 way, float seconds) where T : Component, IColored =>
        Host.Current.Tweens.Start(new PropertyTween<T>(target, static t => t.Color.Vector, static (t, v) => t.Color = new Color(v), way, seconds, true));

    /// <summary>The alpha of an image, a text or a canvas group.</summary>
    public static ValueTween FadeTo<T>(this T target, float alpha, float seconds) where T : Component, IFading =>
        Host.Current.Tweens.Start(new PropertyTween<T>(target, static t => new(t.Alpha), static (t, v) => t.Alpha = v.X, new Vector4(alpha), seconds, false));

    public static ValueTween FillTo(this Image image, float amount, float seconds) =>
        Host.Current.Tweens.Start(
            new PropertyTween<Image>(image, static i => new(i.FillAmount), static (i, v) => i.FillAmount = v.X, new Vector4(amount), seconds, false));

    /// <summary>A number that goes to a setter.</summary>
    public static ValueTween Number(this Tweens tweens, float from, float to, float seconds, Action<float> set) =>
        tweens.Start(new NumberTween(from, to, seconds, set));

    // What every tween and sequence has

    public static T Id<T>(this T tween, string id) where T : Tween
    {
        tween.Name = id;
        return tween;
    }

    public static T Delay<T>(this T tween, float seconds) where T : Tween
    {
        tween.Pause = seconds;
        return tween;
    }

    public static T OnStart<T>(this T tween, Action action) where T : Tween
    {
        tween.Starting += action;
        return tween;
    }

    /// <summary>Only when it has run to its end.</summary>
    public static T OnComplete<T>(this T tween, Action action) where T : Tween
    {
        tween.Completing += action;
        return tween;
    }

    /// <summary>At any end: completed, stopped, or target gone. What hangs on a tween is released here.</summary>
    public static T OnEnd<T>(this T tween, Action action) where T : Tween
    {
        tween.Ending += action;
        return tween;
    }

    /// <summary>
    /// Ends the whole of it, without completing, when the object is destroyed, deactivated, returned to its pool, or
    /// stopped by target.
    /// </summary>
    public static T LinkTo<T>(this T tween, SceneObject obj) where T : Tween
    {
        tween.Link(obj);
        return tween;
    }

    private static readonly Func<SceneObject, Vector4>
        WorldGet = static o => new(o.WorldPosition, 0), LocalGet = static o => new(o.Position, 0),
        ScaleGet = static o => new(o.Scale, 0), TurnGet = static o => new(o.Rotation, 0);

    private static readonly Action<SceneObject, Vector4>
        WorldSet = static (o, v) => o.WorldPosition = new(v.X, v.Y, v.Z), LocalSet = static (o, v) => o.Position = new(v.X, v.Y, v.Z),
        ScaleSet = static (o, v) => o.Scale = new(v.X, v.Y, v.Z), TurnSet = static (o, v) => o.Rotation = new(v.X, v.Y, v.Z);

    private static ValueTween On(
        SceneObject obj, Func<SceneObject, Vector4> get, Action<SceneObject, Vector4> set, Vector3 end, float seconds, bool relative) =>
        Host.Current.Tweens.Start(new PropertyTween<SceneObject>(obj, get, set, new Vector4(end, 0), seconds, relative));
}
