public sealed partial class VZ_UIFailView
{
    public static SceneObject Template()
    {
        VZ_UIFailView? view = null;
        var level = Kit.Words("", 54, 560);
        var slots = BoostSlots.Template(slot => view!.SelectBooster(slot), hasLocks: false);
        List<SceneObject> extra = [.. BoostSlots.Icons.Select(icon => Kit.Picture(icon, 0.86f).At(264, 4))];

        var video = Kit.VideoButton(LanguageEnum.UI_Button_Retry2, () => view!.WatchAd(), 680, 150).At(0, -560);
        video.Children.Add(extra);
        var withVideo = new SceneObject("AdGroup") { Children = { RetryButton(), video } };
        var normal = new SceneObject("NormalGroup") { Children = { RetryButton() } };
        var rush = Kit.Press(Kit.Picture("icon-rush"), () => view!.OnClickLevelRushButton()).At(-410, 400);

        var panel = PopupFrame.Panel(920, 900, PopupFrame.Title(new TextId("UI_Title_OutOfMoves")), () => view!.Close(),
            Kit.Board("inset", 820, 164).At(0, 252),
            Kit.Picture("icon-gift", 1.16f).At(-314, 254),
            level.At(64, 282),
            Kit.Words(LanguageEnum.UI_Tip_PassLevel, 36, 600).At(64, 222),
            Kit.Heading(LanguageEnum.UI_Title_Booster, 570).At(0, 122),
            slots.Object.At(0, -34),
            withVideo, normal, rush);

        view = new VZ_UIFailView
        {
            PassLevel = level.Text,
            Boosters = slots, ExtraBoosters = extra,
            AdGroup = withVideo, NormalGroup = normal, levelRushIcon = rush,
        };
        return PopupFrame.Around(view, new SceneObject("Body") { Children = { Kit.SadHost().At(0, 535), panel.At(0, -130) } });

        SceneObject RetryButton() => Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_Retry, () => view!.OnStartLevel(),
            ButtonSize.MainWidth, ButtonSize.MainHeight).At(0, -280);
    }
}
