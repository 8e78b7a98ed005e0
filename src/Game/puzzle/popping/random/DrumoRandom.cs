namespace MarloFramework;

/// <summary>The seeded generator of the puzzle. Only what must repeat for a seed may draw from it.</summary>
public static class DrumoRandom
{
    private static readonly PerHost<IRandomGenerator> _randomGenerator = new(() => new LCG(null));

    public static void InitState(uint seed, uint lastValue) => _randomGenerator.Value.InitState(seed, lastValue);

    /// <summary>From min up to, but without, max. An empty range gives min and still draws.</summary>
    public static int Range(int min, int max) => RandomUtility.RollInt(_randomGenerator.Value, min, max);

    /// <summary>From min to max, both included.</summary>
    public static float Range(float min, float max) => _randomGenerator.Value.NextFloat(min, max);

    public static void Dump() => _randomGenerator.Value.Dump();
}
