public sealed partial class VZ_UIFailView
{
    private static readonly string[] boosters = ["booster-rockets", "booster-bomb", "booster-ball"];

    public static SceneObject Template()
    {
        VZ_UIFailView? view = null;
        var level = Kit.Words("", 54, 560);
        List<SceneObject> slots = [], plain = [], picked = [], plus = [], extra = [];
        List<Text> counts = [];
        for (var i = 0; i < boosters.Length; i++)
        {
            var slot = i;
            plain.Add(Kit.Slot(Kit.SlotIcon(boosters[i])));
            picked.Add(Kit.Slot(Kit.SlotIcon(boosters[i]), Kit.Picture("check", 1.2f), "slot-picked"));
            var badge = Kit.Picture("badge").AtSlotCorner().With(new Text { FontSize = TextSize.Count, TakesPointer = false });
            counts.Add(badge.Text);
            plus.Add(Kit.Picture("badge-plus").AtSlotCorner());
            slots.Add(Kit.Press(new SceneObject("Booster") { Size = new(212, 220), Children = { plain[i], badge, plus[i], picked[i] } }, () => view!.SelectBooster(slot))
                .At((i - 1) * 274, -34));
            extra.Add(Kit.Picture(boosters[i], 0.86f).At(264, 4));
        }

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
            new SceneObject("Boosters") { Children = { slots } },
            withVideo, normal, rush);

        view = new VZ_UIFailView
        {
            PassLevel = level.Text,
            UnSelectGroups = plain, SelectGroups = picked, BoosterPlus = plus, BoosterCounts = counts, ExtraBoosters = extra,
            AdGroup = withVideo, NormalGroup = normal, levelRushIcon = rush,
        };
        return PopupFrame.Around(view, new SceneObject("Body") { Children = { Kit.SadHost().At(0, 535), panel.At(0, -130) } });

        SceneObject RetryButton() => Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_Retry, () => view!.OnStartLevel(),
            ButtonSize.MainWidth, ButtonSize.MainHeight).At(0, -280);
    }
}
