using ValueID = VZ_GameArrayManager.ValueID;

namespace Quarvel.Air.Monetization;

/// <summary>The extra condition for the interstitial after a level. It always holds: neither the lists nor the count decide anything.</summary>
public sealed class QZ_PlacementExternCondition : SimpleSingleton<QZ_PlacementExternCondition>
{
    private static readonly PerHost<int> passLevelCount = new();

    /// <summary>Levels won since the last such interstitial.</summary>
    public static int _PassLevelCount => passLevelCount.Value;

    public IReadOnlyList<int>? _StartList { get; private set; }
    public IReadOnlyList<int>? _AddList { get; private set; }

    public override void Init()
    {
        _StartList = VZ_GameArrayManager.Instance.GetItem((int)ValueID.InterstitialStartList);
        _AddList = VZ_GameArrayManager.Instance.GetItem((int)ValueID.InterstitialAddList);
    }

    public bool CanShowInterstitial() => true;

    public static void AddPassCount() => passLevelCount.Value++;

    public static void ClearPassCount() => passLevelCount.Value = 0;
}
