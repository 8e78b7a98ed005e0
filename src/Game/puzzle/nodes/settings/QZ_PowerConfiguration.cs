using Quarvel.LevelData;
using static QZ_NerraBoostManager;

/// <summary>The times of powers, of boosts and of the bonus at the end of a level, and what each boost brings.</summary>
public sealed class QZ_PowerConfiguration : RuntimeSingleton<QZ_PowerConfiguration>
{
    // Boosts: the wait before the first one, from one to the next, from its glow to its birth, and its fading in.
    public float BoostEntryAnimationTime = 0.3f;
    public float BoostEntryAnimationInterval = 0.2f;
    public float BoostEntryItemBornDelay = 1;
    public float BoostEntryFadeInTime = 0.5f;

    /// <summary>One for each boost that a player can choose.</summary>
    public PowerProperty[] powerProperty = [];

    /// <summary>The boosts of events.</summary>
    public PowerProperty[] eventPowerProperty = [];

    // For so long a power holds the board, and the next one.
    public float HammerAniTime = 1;
    public float SuperHammerAniTime = 1.5f;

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

    // Further values for the bonus, flying coins and the powers. Nothing reads them.
    public bool FreeHammer;
    public float RemainItemPopDelay = 0.1f;
    public int PopCountPerTime = 5;
    public float DelayBetweenPop = 0.045f;
    public float DelayBetweenGroup = 0.3f;
    public float LastBonusCreateInternal = 0.1f;
    public float LastBonusBeginDelay = 0.5f;
    public float FlyMinAngle = -50;
    public float FlyMaxAngle = 30;
    public float FlyTime = 1.5f;
    public float CoinControlDis = 3;
    public float CoinInitialScale = 0.4f;
    public float CoinEndScale = 0.8f;
    public float CoinFlyTime = 1.5f;
    public Curve? CoinMoveCurve;
    public Curve? CoinScaleCurve;
    public float LastbonusEndDelay = 1;
    public float AddFinalMoveDelay = 0.18f;

    public sealed record PowerProperty(BoostType BoostType, params BoostItemType[] BoostItemTypeList);
}
