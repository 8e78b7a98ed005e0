public sealed partial class VZ_UINoAdsView
{
    public static SceneObject Template()
    {
        var view = new VZ_UINoAdsView();
        var disc = Kit.Decor("disc", 2.1f).Tinted(Kit.Cream);
        // The crossing-out picture comes last so that it lies over the video icon and the disc.
        var picture = Kit.Group("NoAds", disc, Kit.Decor("icon-video", 1.5f), Kit.Decor("offer-no-ads", 1.16f));
        // The price is written once, as the template is built; the view has no code that refreshes
        // it.
        var buy = Kit.WideButton(Kit.ButtonColor.Green, Kit.Label(StoreProduct.PriceText(StoreProduct.NoAdsPrice), 60, 400), OnPurchase, 560);
        return PopupFrame.Around(view, OfferPanel.Priced(
            PopupFrame.Title(new TextId("UI_Title_NoAds")), view.Close, buy, picture.Swings(3, 3),
            OfferPanel.Sentence(Kit.Label(new TextId("UI_Offer_NoAds"), 54))));
    }
}
