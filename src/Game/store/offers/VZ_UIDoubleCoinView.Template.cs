public sealed partial class VZ_UIDoubleCoinView
{
    public static SceneObject Template()
    {
        // Left empty here, since HandleStarted writes the days through timeLeft.
        var days = Kit.Label("", 48, 340).Tinted(Kit.Pale).At(OfferPanel.WordsX, -100);
        var view = new VZ_UIDoubleCoinView { timeLeft = days.Text };
        // The button takes the static ShowDetail, which needs no view, while closing goes through
        // this instance.
        return PopupFrame.Around(view, OfferPanel.Free(
            PopupFrame.Title(new TextId("UI_Title_DoubleCoins")), view.Close,
            Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Common_OPEN, ShowDetail, 560),
            Kit.Decor("shop-coins-6", 1.45f), Kit.Decor("offer-double", 1.3f).Swings(7, 2).At(OfferPanel.WordsX, 52), days));
    }
}
