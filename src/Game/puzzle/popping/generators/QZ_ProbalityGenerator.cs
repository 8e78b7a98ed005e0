using MarloFramework;

/// <summary>Draws among its entries by weight.</summary>
public sealed class QZ_ProbalityGenerator : QZ_GroupGenerator
{
    private const float eps = 1e-5f;

    private readonly HashSet<QZ_IGenerator> exhausted = [];

    public override QZ_NodeKey? GenerateNodeKey() => GetFirstKey() ?? GetCycleKey() ?? GetProbalityKey();

    private QZ_NodeKey? GetProbalityKey()
    {
        exhausted.Clear();
        var remaining = _totalProbability;
        while (Pick(DrumoRandom.Range(0f, remaining)) is { } child)
        {
            if (child.GenerateNodeKey() is { } key)
                return key;
            exhausted.Add(child);
            remaining -= child.Probability;
        }
        return null;
    }

    private QZ_IGenerator? Pick(float r)
    {
        QZ_IGenerator? last = null;
        foreach (var child in _generatorList)
        {
            if (exhausted.Contains(child))
                continue;
            r -= child.Probability;
            if (r < eps)
                return child;
            if (child.Probability > 0)
                last = child;
        }
        // The draw can be the very total, and rounding then leaves a rest behind the last entry.
        return last;
    }
}
