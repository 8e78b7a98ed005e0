namespace Engine;

/// <summary>The process's one unseeded generator. Tests hand in a seed; the puzzle's own generators are separate.</summary>
public sealed class RandomSource
{
    private Random random;

    public RandomSource(int? seed = null) => random = seed is { } s ? new Random(s) : new Random();

    public void Reseed(int seed) => random = new Random(seed);

    /// <summary>From <paramref name="min"/> to below <paramref name="max"/>; an empty range gives <paramref name="min"/>.</summary>
    public int Range(int min, int max) => max <= min ? min : random.Next(min, max);

    public float Range(float min, float max) => min + (max - min) * random.NextSingle();

    /// <summary>From 0 to 1.</summary>
    public float Value => random.NextSingle();

    public Vector2 InsideCircle()
    {
        var angle = Range(0, MathF.Tau);
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * MathF.Sqrt(Value);
    }
}
