namespace Engine;

/// <summary>The process's one unseeded generator. Tests hand in a seed; the puzzle's own generators are separate.</summary>
public sealed class RandomSource
{
    private readonly Queue<int> script = new();
    private readonly Queue<float> scriptedParts = new();
    private readonly bool isSeeded;
    private Random random;

    public RandomSource(int? seed = null) => (random, isSeeded) = (seed is { } s ? new Random(s) : new Random(), seed != null);

    /// <summary>Does nothing to a generator that was made with a seed: its runs are meant to be alike.</summary>
    public void Reseed(int seed)
    {
        if (!isSeeded)
            random = new Random(seed);
    }

    /// <summary>For tests: the next whole numbers that are drawn, each kept within the range that is asked for.</summary>
    public void Script(params ReadOnlySpan<int> draws)
    {
        foreach (var draw in draws)
            script.Enqueue(draw);
    }

    /// <summary>For tests: the next floats that are drawn, each as a part of its range, from 0 to 1.</summary>
    public void ScriptParts(params ReadOnlySpan<float> parts)
    {
        foreach (var part in parts)
            scriptedParts.Enqueue(part);
    }

    /// <summary>From <paramref name="min"/> to below <paramref name="max"/>; an empty range gives <paramref name="min"/>.</summary>
    public int Range(int min, int max) => max <= min ? min : script.TryDequeue(out var draw) ? Math.Clamp(draw, min, max - 1) : random.Next(min, max);

    public float Range(float min, float max) => min + (max - min) * Value;

    /// <summary>From 0 to 1.</summary>
    public float Value => scriptedParts.TryDequeue(out var part) ? part : random.NextSingle();

    public Vector2 InsideCircle()
    {
        var angle = Range(0, MathF.Tau);
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * MathF.Sqrt(Value);
    }
}
