/// <summary>Spaces the interstitials by levels passed.</summary>
public static class QZ_PlacementExternCondition
{
    private static readonly PerHost<int> passed = new();

    public static bool CanShowInterstitial() => false;

    public static void AddPassCount() => passed.Value++;

    /// <summary>
    /// Starts the count over from 0, so that the next AddPassCount makes it 1.
    /// </summary>
    public static void ClearPassCount() => passed.Value = 0;
}
