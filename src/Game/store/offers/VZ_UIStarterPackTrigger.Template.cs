public sealed partial class VZ_UIStarterPackTrigger
{
    public static SceneObject Template()
    {
        var view = new VZ_UIStarterPackTrigger();
        // The button runs ShowDiamondView and not Close, so that the view can remember that the
        // player chose the shop.
        return PopupFrame.Around(view, OfferPanel.Free(
            PopupFrame.Title(new TextId("UI_Title_StarterPack")), view.Close,
            Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Common_OPEN, view.ShowDiamondView, 560),
            Kit.Decor("shop-pack-1", 1.1f).Swings(2, 3), OfferPanel.Sentence(Kit.Label(LanguageEnum.UI_Common_MissIt, 68).Tinted(Kit.Pale))));
    }
}
