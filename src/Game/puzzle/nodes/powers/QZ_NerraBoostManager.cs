using TamselFramework;

/// <summary>The boosts that a player takes into a level. None is placed yet.</summary>
public sealed partial class QZ_NerraBoostManager
{
    private static readonly PerHost<int> boost = new();

    /// <summary>The boosts chosen for the next level, one bit each.</summary>
    public static int sBoost { get => boost.Value; set => boost.Value = value; }

    /// <summary>Every plane of the level flies twice.</summary>
    public bool IsDoublePlane { get; private set; }

    /// <summary>Lays the boosts out, and tells when play may begin.</summary>
    public void PrepareBoost(Callback endAction)
    {
        sBoost = 0;
        endAction();
    }
}
