public interface IRandomGenerator
{
    void InitState(uint seed, uint lastValue);
    uint NextUInt();

    /// <summary>Below <paramref name="maxValue"/>; 0 sets no bound.</summary>
    uint NextUInt(uint maxValue);
    int NextInt();
    double NextDouble();

    /// <summary>From 0 to 1, both included.</summary>
    float NextFloat();
    float NextFloat(float min, float max);
    void Dump();
}
