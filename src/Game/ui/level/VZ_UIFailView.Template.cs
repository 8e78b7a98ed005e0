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
            plain.Add(Slot("slot", boosters[i]));
            picked.Add(Slot("slot-picked", boosters[i]));
            picked[i].Children.Add(Kit.Picture("check", 1.2f).At(78, -76));
            var badge = Kit.Picture("badge").At(78, -76);
            badge.Components.Add(new Text { FontSize = 40, TakesPointer = false });
            counts.Add(badge.Get<Text>()!);
            plus.Add(Kit.Picture("badge-plus").At(78, -76));
            slots.Add(Kit.Press(new SceneObject("Booster") { Size = new(212, 220), Children = { plain[i], badge, plus[i], picked[i] } }, () => view!.SelectBooster(slot))
                .At((i - 1) * 274, -34));
            extra.Add(Kit.Picture(boosters[i], 0.86f).At(264, 4));
        }

        var video = Kit.VideoButton(LanguageEnum.UI_Button_Retry2, () => view!.WatchAd(), 680, 150).At(0, -560);
        video.Children.Add(extra);
        var withVideo = new SceneObject("AdGroup") { Children = { RetryButton(), video } };
        var normal = new SceneObject("NormalGroup") { Children = { RetryButton() } };
        var rush = Kit.Picture("icon-rush").At(-410, 400);

        var panel = PopupFrame.Panel(920, 900, Kit.Label(TranslateManager.Instance.Translate("UI_Title_OutOfMoves"), 64, 430), () => view!.Close(),
            Kit.Board("inset", 820, 164).At(0, 252),
            Kit.Picture("icon-gift", 1.16f).At(-314, 254),
            level.At(64, 282),
            Kit.Words(LanguageEnum.UI_Tip_PassLevel, 36, 600).At(64, 222),
            Kit.Heading(LanguageEnum.UI_Title_Booster, 570).At(0, 122),
            new SceneObject("Boosters") { Children = { slots } },
            withVideo, normal, rush);
        var fox = Kit.Picture("host-fox-sad", 1.18f).At(0, 535);
        fox.Get<Image>()!.TakesPointer = false;
        fox.Components.Add(new ClipPlayer { Clips = { new Clip("sigh", 3, loop: true).Y("", (0, 0), (1.5f, -10), (3, 0)).Turn("", (0, -1), (1.5f, 1), (3, -1)) } });

        view = new VZ_UIFailView
        {
            PassLevel = level.Get<Text>()!,
            UnSelectGroups = plain, SelectGroups = picked, BoosterPlus = plus, BoosterCounts = counts, ExtraBoosters = extra,
            AdGroup = withVideo, NormalGroup = normal, levelRushIcon = rush,
        };
        return PopupFrame.Around(view, new SceneObject("Body") { Children = { fox, panel.At(0, -130) } });

        SceneObject RetryButton() => Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_Retry, () => view!.OnStartLevel(), 680, 172).At(0, -280);
    }

    private static SceneObject Slot(string ground, string booster)
    {
        var slot = Kit.Picture(ground);
        slot.Children.Add(Kit.Picture(booster, 1.15f).At(0, 8));
        return slot;
    }
}
