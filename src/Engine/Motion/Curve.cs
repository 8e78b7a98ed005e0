using System.Collections;

namespace Engine;

public readonly record struct Key(float Time, float Value);

/// <summary>
/// A smooth line through a list of keys that never swings beyond them; clamped outside, 0 without keys. Two keys make
/// a straight line. <code>new Curve { (0, 0), (0.4f, 1), (1, 0) }</code>
/// </summary>
public sealed class Curve : IEnumerable<Key>
{
    private readonly List<Key> keys = [];
    private float[]? slopes;

    /// <summary>From 0 to 1 in a straight line.</summary>
    public static Curve Straight => new() { (0, 0), (1, 1) };

    public int Count => keys.Count;
    public Key this[int index] => keys[index];
    public Key Last => keys.Count > 0 ? keys[^1] : default;

    public void Add((float Time, float Value) key) => Add(key.Time, key.Value);

    public void Add(float time, float value)
    {
        var at = keys.FindIndex(key => key.Time > time);
        keys.Insert(at < 0 ? keys.Count : at, new Key(time, value));
        slopes = null;
    }

    public float At(float time)
    {
        if (keys.Count == 0)
            return 0;
        if (time <= keys[0].Time)
            return keys[0].Value;
        if (time >= keys[^1].Time)
            return keys[^1].Value;
        var next = 1;
        while (keys[next].Time <= time)
            next++;
        var (a, b) = (keys[next - 1], keys[next]);
        slopes ??= Slopes();
        var length = b.Time - a.Time;
        var t = (time - a.Time) / length;
        var (t2, t3) = (t * t, t * t * t);
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * length * slopes[next - 1]
            + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * length * slopes[next];
    }

    public IEnumerator<Key> GetEnumerator() => keys.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Level at peaks and valleys, the harmonic mean of both sides in between.</summary>
    private float[] Slopes()
    {
        var result = new float[keys.Count];
        for (var i = 0; i < keys.Count; i++)
        {
            var before = i > 0 ? Rise(i - 1) : Rise(i);
            var after = i < keys.Count - 1 ? Rise(i) : before;
            result[i] = before * after <= 0 ? 0 : 2 * before * after / (before + after);
        }
        return result;

        float Rise(int i) => keys[i + 1].Time > keys[i].Time ? (keys[i + 1].Value - keys[i].Value) / (keys[i + 1].Time - keys[i].Time) : 0;
    }
}
