/// <summary>Two planes.</summary>
public sealed class QZ_GameNerraNodeItemMergedCrossCross : QZ_GameNerraNodeItemMergedCross
{
    public override string ItemName => "ItemCrossCross";

    protected override string MergeSound => "ItemMergeTwoCross";

    protected override void PlayFlyPrepareSound() => WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.FlightFlightCombo);
}
