/*
 * Sells the removal of ads and closes once that purchase is recorded. OnPurchase starts it, and
 * FinishNoAdsPurchaseEvent brings the answer.
 */
using TamselFramework;

/// <summary>The offer to play without interstitials.</summary>
public sealed partial class VZ_UINoAdsView : StorePopup
{
    public const string Panel = "XQ_NoAdsView";

    public static void OnPurchase() => StorePurchase.Begin(StoreProduct.NoAds);

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<FinishNoAdsPurchaseEvent>(OnPurchaseFinished);

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<FinishNoAdsPurchaseEvent>(OnPurchaseFinished);

    private void OnPurchaseFinished(FinishNoAdsPurchaseEvent e)
    {
        // The event alone isn't enough: the popup stays open while the stored purchase value is 0.
        if (VZ_UserStatusManager.Instance.GetNoAdsPurchase() > 0)
            Close();
    }
}
