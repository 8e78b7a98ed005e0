/*
 * Shows how many days of the event are left and opens the shop by raising ShowDiamondEvent. The
 * popup stays open behind that request and closes itself when DiamondViewPostCloseEvent reports
 * that the shop is gone. It listens for that between HandleEnabled and HandleDisabled.
 */
using TamselFramework;

/// <summary>Announces the weekend of double coins and leads into the shop. Nothing doubles them there.</summary>
public sealed partial class VZ_UIDoubleCoinView : StorePopup
{
    public const string Panel = "XQ_DoubleCoinView";

    public required Text timeLeft { get; init; }

    public static void ShowDetail() => MarloEventManager.Instance.Raise(new ShowDiamondEvent());

    protected override void HandleStarted() =>
        timeLeft.Value = new TextId("UI_Offer_DaysLeft").Translate(VZ_GameLevelManager.Instance.EventLeftDays);

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<DiamondViewPostCloseEvent>(OnShopClosed);

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<DiamondViewPostCloseEvent>(OnShopClosed);

    private void OnShopClosed(DiamondViewPostCloseEvent e) => Close();
}
