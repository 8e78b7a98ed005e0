/// <summary>
/// The generator behind everything that must repeat for a seed. Levels are tuned with its numbers,
/// so its arithmetic stays exactly as it is, single precision included.
/// </summary>
public sealed class LCG(LCG.SaveSeedDelegate? callback) : IRandomGenerator
{
    public delegate void SaveSeedDelegate(uint seed);

    private const uint _multiplier = 1103515245;
    private const uint _increment = 12345;
    private const uint _modulus = uint.MaxValue;

    private readonly SaveSeedDelegate? _saveSeedCallback = callback;
    private int _count;

    public uint Seed { get; private set; }
    public uint LastValue { get; private set; }

    public void InitState(uint seed, uint lastValue)
    {
        Seed = seed;
        LastValue = lastValue;
    }

    public uint NextUInt()
    {
        _count++;
        LastValue = unchecked(LastValue * _multiplier + _increment) % _modulus;
        _saveSeedCallback?.Invoke(LastValue);
        return LastValue;
    }

    public uint NextUInt(uint maxValue)
    {
        var value = NextUInt();
        return maxValue == 0 ? value : value % maxValue;
    }

    public int NextInt() => (int)(NextUInt() % int.MaxValue);

    public double NextDouble() => NextUInt() / 4294967295.0;

    public float NextFloat() => NextUInt() * 2.3283064e-10f;

    public float NextFloat(float min, float max) => (max - min) * NextFloat() + min;

    public void Dump() { }

    public void TrySaveSeed(uint seed) => _saveSeedCallback?.Invoke(seed);
}
