using static PuzzleSprites;

/// <summary>
/// The motions that machines share. Each clip names its picture, since a figure goes back to its first one between two clips.
/// </summary>
internal static class FigureClips
{
    private const string Body = "ImageForAni";

    /// <summary>For each hit point a clip at rest, one of a hit and one of a touch: idle1, hit1, click1 and so on.</summary>
    /// <param name="sprite">The name of its pictures without the number.</param>
    public static IEnumerable<Clip> LevelClips(string sprite, int count) => Enumerable.Range(1, count).SelectMany(level =>
        new[] { Rest("idle" + level, sprite + level), Hit("hit" + level, sprite + level), Sway("click" + level, sprite + level) });

    public static Clip Rest(string name, string sprite) => new Clip(name, 4, loop: true).Picture(Body, (0, Kit.Art(sprite)));

    /// <summary>Ducks, springs up and trembles.</summary>
    public static Clip Hit(string name, string sprite) => new Clip(name, 0.45f)
        .Picture(Body, (0, Kit.Art(sprite)))
        .ScaleX(Body, (0, 1), (0.07f, 1.1f), (0.18f, 0.94f), (0.3f, 1.03f), (0.45f, 1))
        .ScaleY(Body, (0, 1), (0.07f, 0.86f), (0.18f, 1.1f), (0.3f, 0.98f), (0.45f, 1))
        .Turn(Body, (0, 0), (0.1f, -5), (0.2f, 5), (0.3f, -3), (0.45f, 0));

    public static Clip Sway(string name, string sprite) => new Clip(name, 0.5f)
        .Picture(Body, (0, Kit.Art(sprite))).Turn(Body, (0, 0), (0.12f, -6), (0.3f, 5), (0.5f, 0));

    /// <summary>Breathes in a slow and slightly uneven rhythm.</summary>
    public static Clip Breathe(string name, string sprite) => new Clip(name, 2.6f, loop: true)
        .Picture(Body, (0, Kit.Art(sprite)))
        .ScaleY(Body, (0, 1), (1.1f, 1.025f), (2.6f, 1)).Y(Body, (0, 0), (1.1f, 1.2f), (2.6f, 0));

    /// <summary>Swells and is gone.</summary>
    public static Clip Burst(string name, string sprite, float length = 0.35f) => new Clip(name, length)
        .Picture(Body, (0, Kit.Art(sprite)))
        .Scale(Body, (0, 1), (length * 0.25f, 0.88f), (length * 0.7f, 1.18f), (length, 0));
}
