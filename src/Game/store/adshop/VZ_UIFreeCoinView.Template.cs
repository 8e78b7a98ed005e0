public sealed partial class VZ_UIFreeCoinView
{
    public static SceneObject Template()
    {
        // Left empty here; the view writes the number of coins when it is enabled, so the amount
        // stands only in its Coins constant.
        var count = Kit.Label("", 130, 340).Tinted(Kit.Pale).At(OfferPanel.WordsX, 4);
        var view = new VZ_UIFreeCoinView { FreeGet = count.Text };
        return PopupFrame.Around(view, OfferPanel.Free(
            PopupFrame.Title(LanguageEnum.UI_Title_FreeCoin), view.Close, StoreKit.VideoButton(LanguageEnum.UI_Content_FreeGet, view.WatchAd),
            Kit.Decor("shop-coins-4", 1.4f).Swings(2, 3), count));
    }
}
