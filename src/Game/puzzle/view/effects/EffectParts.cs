/// <summary>What the effects of items, planes, guns and powers are put together from.</summary>
internal static class EffectParts
{
    public static readonly Color Cream = Kit.Cream, Spark = Kit.Pale, Orange = Kit.Orange;

    /// <summary>
    /// The size scales how far and how fast splinters go, not how large they are: 1.5 gives a
    /// radius of 105 and speeds of 630 to 1350, while StartSize stays at 38 to 66.
    /// </summary>
    public static SceneObject Splinters(Color color, int count, float size) => new("Splinters")
    {
        Components =
        {
            new Particles
            {
                Sprites = { Kit.Art("shard") }, Burst = count, StartColor = color, Radius = 70 * size, StartSize = (38, 66), Speed = (420 * size, 900 * size),
                StartLifetime = (0.45f, 0.8f), Spin = (-500, 500), Gravity = new(0, -1900), Drag = 0.8f, SizeOverLife = new() { (0, 1), (0.5f, 0.85f), (1, 0) },
            },
        },
    };

    public static SceneObject Sparkles(Color color, int count, float radius) => new("Sparkles")
    {
        Components =
        {
            new Particles
            {
                Sprites = { Kit.Art("sparkle") }, Burst = count, StartColor = color, Radius = radius,
                StartSize = (26, 60), Speed = (20, 90), StartLifetime = (0.3f, 0.6f), SizeOverLife = Celebration.Twinkle,
            },
        },
    };

    /// <summary>Behind two items that wind up together.</summary>
    public static SceneObject PairRays() => Kit.Group("Rays",
        Picture("Light", "glow", new(700), Spark), Picture("Beams", "rays", new(1000), Cream), Picture("Core", "rays", new(720), Color.White));

    /// <summary>
    /// Colour and pivot default to null because neither white nor the centre is a compile-time
    /// constant; null becomes one of those below. The pivot is the point that scaling keeps in
    /// place, so a picture that must grow from one edge passes its own. Pictures let the pointer
    /// through, so an effect does not block touches on what lies beneath.
    /// </summary>
    public static SceneObject Picture(string name, string sprite, Vector2 size, Color? color = null, Vector2? pivot = null) => new(name)
    {
        Size = size, Pivot = pivot ?? new Vector2(0.5f),
        Components = { new Image { Sprite = Kit.Art(sprite), Color = color ?? Color.White, TakesPointer = false } },
    };
}
