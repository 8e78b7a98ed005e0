/// <summary>Two planes.</summary>
public sealed class QZ_GameNerraNodeItemMergedCrossCross : QZ_GameNerraNodeItemMergedCross
{
    public override string ItemName => "ItemCrossCross";

    /// <summary>
    /// The base class switches on and turns this many entries of items, so items must hold at least
    /// two.
    /// </summary>
    public override int PlaneCount => 2;

    protected override string MergeSound => "ItemMergeTwoCross";

    protected override void PlayFlyPrepareSound() => WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.FlightFlightCombo);
}
