using Quarvel.LevelData;

/// <summary>The times of powers, of boosts and of the bonus at the end of a level.</summary>
public sealed class QZ_PowerConfiguration : RuntimeSingleton<QZ_PowerConfiguration>
{
    /// <summary>How long a rocket takes to appear that falls out of a generator.</summary>
    public float BoostEntryFadeInTime = 0.5f;

    /// <summary>When an item goes off that was merged during the bonus.</summary>
    public float AutoPopDelayMin = 0.1f;
    public float AutoPopDelayMax = 0.2f;

    /// <summary>How many percent of the bare tiles take one left over move at a time.</summary>
    public int MaxTransformP = 70;

    /// <summary>The items into which left over moves turn when the bonus is skipped.</summary>
    public List<DropProp> TransformItems = [];

    /// <summary>The order in which the bonus fires the items.</summary>
    public LastBonusDelayConfig[] PopDelayConfig = [];

    /// <summary>Seconds from one bought move to the next.</summary>
    public float AddMoveBetweenDelay = 0.18f;
}
