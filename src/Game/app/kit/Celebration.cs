/// <summary>What shines and flies when something is won.</summary>
public static class Celebration
{
    public const string ImpactPanel = "VFX_impact";

    /// <summary>The size of a sparkle over its life.</summary>
    public static readonly Curve Twinkle = new() { (0, 0), (0.3f, 1), (1, 0) };

    private static readonly Color[] colours = [Kit.Raspberry, Kit.Gold, "#22A9D6", "#5FC63A", Kit.Cream];

    /// <summary>Rays that turn slowly over a soft light, to stand behind a prize. Each has a diameter and a colour of its own.</summary>
    /// <param name="turn">Seconds for one.</param>
    public static SceneObject Shine(float raysSize, Color rays, float glowSize, Color glow, float turn = 24) => Kit.Group(
        "Shine", Kit.Decor("glow").Sized(glowSize, glowSize).Tinted(glow), Kit.Decor("rays").Sized(raysSize, raysSize).Tinted(rays).Spins(turn));

    /// <summary>The same across a darkened screen.</summary>
    public static SceneObject Rays(Vector2 middle) =>
        Shine(2253, Color.Hex("#C6DEFF").WithAlpha(0.3f), 1536, Color.Hex("#8FA0FF").WithAlpha(0.55f), 40).Named("Rays").At(middle.X, middle.Y);

    /// <summary>Flies up from below the middle and falls over the whole screen.</summary>
    public static SceneObject Confetti()
    {
        var confetti = new SceneObject("Confetti") { Position = new(0, 760, 0) };
        foreach (var colour in colours)
            confetti.Children.Add(new SceneObject("Paper")
            {
                Components =
                {
                    new Particles
                    {
                        Sprites = { Kit.Art("confetti-curl"), Kit.Art("confetti-scrap"), Kit.Art("confetti-slip") }, StartColor = colour,
                        Burst = 5, Rate = 3, Duration = 6, Box = new(1080, 500), Direction = (200, 340), Speed = (40, 160), Gravity = new(0, -130), Drag = 0.3f,
                        StartSize = (26, 46), Spin = (-220, 220), StartLifetime = (3, 5), SizeOverLife = new() { (0, 0), (0.05f, 1), (0.9f, 1), (1, 0) },
                    },
                },
            });
        return confetti;
    }

    /// <summary>Bursts from its own place to all sides, once.</summary>
    public static SceneObject ConfettiBurst() => Kit.Group("Confetti", [.. colours.Select(static colour => new SceneObject("Paper").With(new Particles
    {
        Sprites = { Kit.Art("confetti-curl"), Kit.Art("confetti-scrap"), Kit.Art("confetti-slip") }, StartColor = colour,
        Burst = 20, Radius = 160, Speed = (600, 1900), Gravity = new(0, -380), Drag = 2.4f,
        StartSize = (34, 62), Spin = (-320, 320), StartLifetime = (1.8f, 3), SizeOverLife = new() { (0, 0), (0.05f, 1), (0.85f, 1), (1, 0) },
    }))]);

    public static SceneObject Sparkles(int count, float radius) => new("Sparkles")
    {
        Components =
        {
            new Particles
            {
                Sprites = { Kit.Art("sparkle") }, StartColor = Kit.Pale, Burst = count, Radius = radius * 0.6f, Speed = (radius, radius * 4), Drag = 2.5f,
                StartSize = (24, 64), StartLifetime = (0.4f, 0.9f), SizeOverLife = Twinkle,
            },
        },
    };
}
