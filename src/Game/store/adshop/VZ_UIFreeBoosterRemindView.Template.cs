public sealed partial class VZ_UIFreeBoosterRemindView
{
    public static SceneObject Template()
    {
        var picture = BoosterOnDrum.Template(out var booster, out var badge);
        // The images come out of the picture's template first, since the view requires them when
        // it is created; the frame comes last, because its buttons call methods of the view.
        var view = new VZ_UIFreeBoosterRemindView { boosterImage = booster, FreeImagLan = badge };
        return PopupFrame.Around(view, OfferPanel.Free(
            PopupFrame.Title(LanguageEnum.UI_Title_FreeBooster), view.Close, StoreKit.VideoButton(LanguageEnum.UI_Content_FreeGet, view.WatchAd),
            picture, OfferPanel.Sentence(Kit.Label(LanguageEnum.UI_Content_FreeBooster, 42))));
    }
}
