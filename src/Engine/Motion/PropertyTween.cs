/*
 * Tweens that share one contract: Begin notes where the target stands, and Show puts it at a part
 * of the way, 0 being the start and 1 the end. Show works from what Begin stored, so Begin must
 * come first; only NumberTween, whose bounds are fixed at construction, stores nothing there. Show
 * depends on its argument alone, except in a relative PropertyTween, which also remembers what it
 * has already added. Negative seconds count as 0.
 */
namespace Engine;

/// <summary>Moves one vector of its target: to a value, or by a difference that adds up with others.</summary>
internal sealed class PropertyTween<T> : ValueTween where T : class, ITweenTarget
{
    private readonly T target;
    private readonly Func<T, Vector4> get;
    private readonly Action<T, Vector4> set;
    private readonly Vector4 end;
    private readonly bool relative;
    private Vector4 start, way, applied;

    public PropertyTween(T target, Func<T, Vector4> get, Action<T, Vector4> set, Vector4 end, float seconds, bool relative)
    {
        (this.target, this.get, this.set, this.end, this.relative) = (target, get, set, end, relative);
        Duration = MathF.Max(0, seconds);
        SetTarget(target);
    }

    /// <summary>Turn the shorter way round; values are degrees.</summary>
    public bool Shortest { get; init; }

    protected override void Begin()
    {
        start = get(target);
        applied = default;
        way = relative ? end : end - start;
        if (Shortest)
            way = new Vector4(Turn(way.X), Turn(way.Y), Turn(way.Z), 0);

        // Takes off the nearest number of full turns, which leaves -180 to 180: a way of 350
        // becomes -10.
        static float Turn(float degrees) => degrees - 360 * MathF.Round(degrees / 360);
    }

    protected override void Show(float part)
    {
        var moved = way * part;
        // Adds only what is new since the last call, so changes that others make to the same
        // vector survive. With a way of 10, parts 0.3 and 0.5 add 3 and then 2. The absolute
        // branch overwrites them.
        if (relative)
        {
            set(target, get(target) + (moved - applied));
            applied = moved;
        }
        else
            set(target, start + moved);
    }
}

/// <summary>A number that goes to a setter.</summary>
internal sealed class NumberTween : ValueTween
{
    private readonly float from, to;
    private readonly Action<float> set;

    public NumberTween(float from, float to, float seconds, Action<float> set)
    {
        (this.from, this.to, this.set) = (from, to, set);
        Duration = MathF.Max(0, seconds);
    }

    protected override void Begin() { }

    protected override void Show(float part) => set(from + (to - from) * part);
}

/// <summary>At even speed along a smooth line from where the object stands through all points.</summary>
internal sealed class PathTween : ValueTween
{
    private const int StepsPerPart = 12;

    private readonly SceneObject target;
    private readonly Vector3[] through;
    private readonly bool local;
    private Vector3[] line = [];
    /// <summary>
    /// Distance along the line up to each sample, ascending, which the binary search in Show relies
    /// on.
    /// </summary>
    private float[] lengths = [];

    public PathTween(SceneObject target, IReadOnlyList<Vector3> through, float seconds, bool local)
    {
        (this.target, this.through, this.local) = (target, [.. through], local);
        Duration = MathF.Max(0, seconds);
        SetTarget(target);
    }

    protected override void Begin()
    {
        // The object's place at this moment becomes the first point. Two further points make two
        // parts and 25 samples; with none, the line is a single sample and the object stays put.
        Vector3[] points = [local ? target.Position : target.WorldPosition, .. through];
        line = new Vector3[(points.Length - 1) * StepsPerPart + 1];
        lengths = new float[line.Length];
        line[0] = points[0];
        for (var i = 1; i < line.Length; i++)
        {
            line[i] = On(points, i / (float)StepsPerPart);
            lengths[i] = lengths[i - 1] + Vector3.Distance(line[i - 1], line[i]);
        }
    }

    protected override void Show(float part)
    {
        var at = part * lengths[^1];
        // Searching by distance instead of by sample keeps the speed even. A miss returns the
        // complement of the first larger entry; parts outside 0 to 1 end up at either end of the
        // line.
        var next = Array.BinarySearch(lengths, at);
        if (next < 0)
            next = ~next;
        // The tiny minimum avoids 0 / 0 where two samples coincide.
        var place = next == 0 ? line[0] : next >= line.Length ? line[^1]
            : Vector3.Lerp(line[next - 1], line[next], (at - lengths[next - 1]) / MathF.Max(lengths[next] - lengths[next - 1], 1e-9f));
        if (local)
            target.Position = place;
        else
            target.WorldPosition = place;
    }

    /// <summary>
    /// Catmull-Rom spline: passes through b at t = 0 and c at t = 1, with a and d shaping the bend.
    /// At the ends the missing neighbour is replaced by the end point itself.
    /// </summary>
    private static Vector3 On(Vector3[] points, float at)
    {
        // The cap lets the last sample count as t = 1 of the last part; with three points, 2 gives
        // i = 1.
        var i = Math.Min((int)at, points.Length - 2);
        var t = at - i;
        var (b, c) = (points[i], points[i + 1]);
        var a = i > 0 ? points[i - 1] : b;
        var d = i + 2 < points.Length ? points[i + 2] : c;
        return 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
    }
}

/// <summary>Jumps in arcs to a point of the world.</summary>
internal sealed class JumpTween : ValueTween
{
    private readonly SceneObject target;
    private readonly Vector3 end;
    private readonly float height;
    private readonly int jumps;
    private Vector3 start;

    public JumpTween(SceneObject target, Vector3 end, float height, int jumps, float seconds)
    {
        (this.target, this.end, this.height, this.jumps) = (target, end, height, Math.Max(1, jumps));
        Duration = MathF.Max(0, seconds);
        SetTarget(target);
    }

    protected override void Begin() => start = target.WorldPosition;

    protected override void Show(float part)
    {
        // Progress inside the current jump. Its parabola peaks at height when this is 0.5 and is 0
        // at the landing: with two jumps, part 0.25 is a peak, and 0.5 and 1 touch down.
        var within = part * jumps % 1;
        target.WorldPosition = Vector3.Lerp(start, end, part) + new Vector3(0, 4 * height * within * (1 - within), 0);
    }
}
