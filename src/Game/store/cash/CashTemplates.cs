/// <summary>The panels of the cash-out, the daily bonus and the level gifts.</summary>
public static class CashTemplates
{
    /// <summary>
    /// Ties each panel's name to the method that builds it, so that VZ_UIManager.LoadPanel can find
    /// it by that name, as GetLoginRewrad does for the daily bonus. A new panel of this group needs
    /// a line here, under the same constant that its callers load.
    /// </summary>
    public static void Register(Templates templates)
    {
        templates.RegisterPanel(VZ_UILoginBonusView.Panel, VZ_UILoginBonusView.Template);
        templates.RegisterPanel(LevelGiftClaimView.Panel, LevelGiftClaimView.Template);
        templates.RegisterPanel(LevelGiftDisplayView.Panel, LevelGiftDisplayView.Template);
        // Two names share one template, which takes a flag; the lambdas fix that flag, since a
        // panel is built without arguments.
        templates.RegisterPanel(VZ_UIDollarShow.LevelPanel, static () => VZ_UIDollarShow.Template(isOnMap: false));
        templates.RegisterPanel(VZ_UIDollarShow.MapPanel, static () => VZ_UIDollarShow.Template(isOnMap: true));
        templates.RegisterPanel(VZ_UIDollarRuleView.Panel, VZ_UIDollarRuleView.Template);
        templates.RegisterPanel(VZ_UIRedeemPaypalView.Panel, VZ_UIRedeemPaypalView.Template);
        templates.RegisterPanel(VZ_UIRedeemAmazonView.Panel, VZ_UIRedeemAmazonView.Template);
        templates.RegisterPanel(VZ_UIPhoneVerifyView.Panel, VZ_UIPhoneVerifyView.Template);
        templates.RegisterPanel(VZ_UIIDARedeemView.Panel, VZ_UIIDARedeemView.Template);
        templates.RegisterPanel(VZ_UIVerifyFailView.Panel, VZ_UIVerifyFailView.Template);
        templates.RegisterPanel(VZ_UITransactionListView.Panel, VZ_UITransactionListView.Template);
        templates.RegisterPanel(BlockingOverlay.Panel, BlockingOverlay.Template);
    }
}
