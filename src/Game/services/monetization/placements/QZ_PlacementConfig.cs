using System.Text.Json.Serialization;
using static VZ_GameValueManager;

namespace Quarvel.Air.Monetization;

/// <summary>The rules of all placements, authored in content/services/.</summary>
public sealed class QZ_PlacementConfig
{
    public const string LogTag = "[QZ_PlacementConfig]";
    public const string AssetPath = "assets/abbundlesource/Monetization/PlacementConfig";

    public List<AdUnit> AdUnits = [];
    public List<Placement> Placements = [];

    [JsonIgnore] public Dictionary<EAdUnit, AdUnit> AdUnitDict => field ??= ById(AdUnits, static unit => unit.Id);
    [JsonIgnore] public Dictionary<EPlacement, Placement> PlacementDict => field ??= ById(Placements, static placement => placement.Id);

    /// <summary>The rows of a placement and its unit, fitted to the player. What is changed in them stays so while the game runs.</summary>
    public Placement? GetPlacementById(EPlacement id, out AdUnit? unit)
    {
        unit = null;
        if (!PlacementDict.TryGetValue(id, out var placement) || !AdUnitDict.TryGetValue(placement.AdUnitId, out unit))
        {
            Host.Current.Log.Error($"{LogTag} GetPlacementById({id})! CHECK Config!!!");
            return null;
        }
        Host.Current.Log.Warning($"Placement: {id} - {placement.CD}");

        if (VZ_UserStatusManager.Instance.CheckFirstDay())
            placement.Enabled &= id != EPlacement.WakeUp;
        else if (id is EPlacement.LevelPass or EPlacement.BackToMap && AdUnitDict.TryGetValue(EAdUnit.Interstitial, out var interstitial))
            interstitial.CD = CoolDownFor(VZ_UserStatusManager.m) ?? interstitial.CD;
        return placement;
    }

    /// <summary>Who watches few videos gets interstitials more often.</summary>
    private static uint? CoolDownFor(float videosADay)
    {
        if (videosADay <= Value(ValueID.m1))
            return (uint)Value(ValueID.cd1);
        return videosADay <= Value(ValueID.m2) ? (uint)Value(ValueID.cd2) : null;
    }

    /// <summary>Of two rows with one id the later holds.</summary>
    private static Dictionary<TId, TRow> ById<TId, TRow>(List<TRow> rows, Func<TRow, TId> id) where TId : notnull =>
        rows.GroupBy(id).ToDictionary(static same => same.Key, static same => same.Last());
}
