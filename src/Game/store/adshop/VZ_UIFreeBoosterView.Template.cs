public sealed partial class VZ_UIFreeBoosterView
{
    public static SceneObject Template()
    {
        // The badge is discarded because this view keeps no reference to it; it is still part of
        // the picture.
        var picture = BoosterOnDrum.Template(out var booster, out _);
        var count = Kit.Label("", 130, 120, TextAlign.Left).Tinted(Kit.Pale).At(OfferPanel.WordsX + 56, 4);
        // The sprites follow the order of BOOSTERS, so that one index picks both the id and its
        // picture in Setup. The count stays empty until Setup writes it.
        var view = new VZ_UIFreeBoosterView
        {
            BoosterImage = booster,
            BoosterSprites = [.. BOOSTERS.Select(static id => Kit.Art(RewardKinds.SpriteName(id)))],
            BoosterCount = count.Text,
        };
        return PopupFrame.Around(view, OfferPanel.Free(
            PopupFrame.Title(LanguageEnum.UI_Title_FreeBooster), view.Close, StoreKit.VideoButton(LanguageEnum.UI_Content_FreeGet, view.WatchAd),
            picture, Kit.Label("+", 110, 80).Tinted(Kit.Pale).At(OfferPanel.WordsX - 48, 4), count));
    }
}
