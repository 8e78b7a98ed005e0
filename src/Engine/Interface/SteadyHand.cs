namespace Engine;

/// <summary>
/// How a scripted hand waits for its target: until it can be reached and stands still. A button of a popup that is still scaling in would be
/// elsewhere by the time the hand lifts.
/// </summary>
public sealed class SteadyHand
{
    /// <summary>In points a second. What only bobs or pulses is slower, and counts as standing still.</summary>
    private const float Still = 150;

    /// <summary>Seconds that it must stand so, and more than one frame: a clip holds its first pose for that long.</summary>
    private const float Settles = 0.05f;

    private Vector2? last;
    private float stillFor;

    /// <summary>Call it once in each frame.</summary>
    /// <param name="reached">What <see cref="Input.Reach(string)"/> says in this frame.</param>
    /// <returns>Where to tap, or none while the hand must wait.</returns>
    public Vector2? Follow(Vector2? reached)
    {
        var isStill = last is { } from && reached is { } to && Vector2.Distance(from, to) <= Still * Time.Delta;
        (last, stillFor) = (reached, isStill ? stillFor + Time.Delta : 0);
        return stillFor > MathF.Max(Settles, Time.Delta) ? reached : null;
    }
}
