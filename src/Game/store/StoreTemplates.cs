/// <summary>The templates and scenes of shops, offers, gifts and cash-out.</summary>
public static class StoreTemplates
{
    /// <summary>
    /// Adds the cash-out templates through CashTemplates and then the popups below, both to the
    /// Templates of the given host.
    /// </summary>
    public static void Register(Host host)
    {
        CashTemplates.Register(host.Templates);
        RegisterShops(host.Templates);
    }

    /// <summary>
    /// Pairs the panel name of each popup with the method that builds it. The method itself is
    /// passed and not called, so registering creates no scene objects. A popup must be registered
    /// under the same constant its callers use to load it, as VZ_UIWatchADShop does with
    /// VZ_UIRewardView.Panel. The ad shop has no entry here, because it is a page of the map and
    /// has no panel name.
    /// </summary>
    private static void RegisterShops(Templates templates)
    {
        templates.RegisterPanel(VZ_UIDiamondView.Panel, VZ_UIDiamondView.Template);
        templates.RegisterPanel(VZ_NewPlayerGiftView.Panel, VZ_NewPlayerGiftView.Template);
        templates.RegisterPanel(VZ_UIPackSaleView.Panel, VZ_UIPackSaleView.Template);
        templates.RegisterPanel(VZ_UINoAdsView.Panel, VZ_UINoAdsView.Template);
        templates.RegisterPanel(VZ_UIDoubleCoinView.Panel, VZ_UIDoubleCoinView.Template);
        templates.RegisterPanel(VZ_UIStarterPackTrigger.Panel, VZ_UIStarterPackTrigger.Template);
        templates.RegisterPanel(VZ_UIGiftPackageView.Panel, VZ_UIGiftPackageView.Template);
        templates.RegisterPanel(VZ_UIRating.Panel, VZ_UIRating.Template);
        templates.RegisterPanel(VZ_UIFeedback.Panel, VZ_UIFeedback.Template);
        templates.RegisterPanel(VZ_UIShareView.Panel, VZ_UIShareView.Template);
        templates.RegisterPanel(VZ_UIFBConnectView.Panel, VZ_UIFBConnectView.Template);
        templates.RegisterPanel(VZ_UIFBLikeView.Panel, VZ_UIFBLikeView.Template);
        templates.RegisterPanel(VZ_UIFreeBoosterView.Panel, VZ_UIFreeBoosterView.Template);
        templates.RegisterPanel(VZ_UIFreeCoinView.Panel, VZ_UIFreeCoinView.Template);
        templates.RegisterPanel(VZ_UIFreeBoosterRemindView.Panel, VZ_UIFreeBoosterRemindView.Template);
        templates.RegisterPanel(VZ_UIWelcomebackView.Panel, VZ_UIWelcomebackView.Template);
    }
}
