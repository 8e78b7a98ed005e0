namespace Engine;

/// <summary>
/// Engine time: one value through the whole frame, added up in double precision. A long frame counts as a third
/// of a second at most, so that nothing jumps after a load.
/// </summary>
public sealed class Clock
{
    public const float LongestFrame = 1 / 3f;

    private double now;

    /// <summary>Seconds since the host started.</summary>
    public float Now => (float)now;

    /// <summary>The same in full precision.</summary>
    public double Exact => now;

    /// <summary>Length of this frame in seconds.</summary>
    public float Delta { get; private set; }

    public int Frame { get; private set; }

    internal void Advance(float seconds)
    {
        Delta = Math.Clamp(seconds, 0, LongestFrame);
        now += Delta;
        Frame++;
    }
}
