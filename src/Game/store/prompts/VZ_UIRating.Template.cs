public sealed partial class VZ_UIRating
{
    public static SceneObject Template()
    {
        // Shows the amount GotoRate may note. HandleStarted hides the whole badge when the gift is
        // switched off.
        var badge = StoreKit.Burst(0.95f, Kit.Decor("icon-coin", 0.5f).At(0, 34), Kit.Label($"{RewardCoins}", 44, 130).At(0, -24));
        // Swings to 1.5, over to -1.5 and back to 0 at 3 seconds; starting and ending at 0 lets
        // the loop repeat without a jerk. The track finds the fox by its name, so the two must
        // match.
        var sway = new Clip("idle", 3, loop: true).Turn("host-fox-happy", (0, 0), (0.75f, 1.5f), (2.25f, -1.5f), (3, 0));
        // The skin keys are language names, because HandleStarted picks a skin by the current
        // language. Both are empty here.
        var figure = new Skeleton { FirstClip = sway.Name, FadesWithGroup = true, Clips = { sway }, Skins = { ["EN"] = [], ["ID"] = [] } };
        var fox = new SceneObject("Fox") { Components = { figure }, Children = { Kit.Decor("host-fox-happy", 1.16f) } };
        // A high hop of 18, a small one of 6, then rest from 0.64 to 1.8 seconds.
        var stars = Kit.Decor("rate-stars", 1.16f).Plays(new Clip("bounce", 1.8f, loop: true).Y("", (0, 0), (0.2f, 18), (0.4f, 0), (0.52f, 6), (0.64f, 0)));

        var view = new VZ_UIRating { Reward = badge, Character = figure };
        return PopupFrame.Around(view, StoreKit.Popup(700, 900, PopupFrame.Title(LanguageEnum.UI_Title_HavingFun), view.UserClose,
                stars.On(540, 920),
                Kit.Words(LanguageEnum.UI_Common_LeaveRate, 44, 620, 130).On(540, 1104),
                Kit.WideButton(Kit.ButtonColor.Green, LanguageEnum.UI_Common_RateNow, view.GotoRate, 700, 146).On(540, 1290),
                badge.On(880, 1236),
                Kit.WideButton(Kit.ButtonColor.Blue, LanguageEnum.UI_Common_NotNow, view.UserClose, 340, 106).On(360, 1456),
                Kit.WideButton(Kit.ButtonColor.Blue, LanguageEnum.UI_Button_ContactUs, GotoFeedback, 340, 106).On(720, 1456))
            .WithTop(
                StoreKit.Shine(1200).On(540, 480),
                Heart(0.7f, 0).On(250, 600), Heart(0.55f, 1.7f).On(180, 600), Heart(0.7f, 0.9f).On(850, 600), fox.On(540, 476)));
    }

    /// <summary>Rises and fades, again and again.</summary>
    private static SceneObject Heart(float scale, float delay)
    {
        // A heart needs delay + rise to fit into the round, so a delay may be 1.8 at most. With
        // 1.7 it is fully visible at 2.0, starts to fade at 3.4 and is gone at 3.9, just before
        // the loop restarts at 4.
        const float rise = 2.2f, round = 4;
        return Kit.Decor("icon-life", scale).Plays(new Clip("rise", round, loop: true)
            .Y("", (delay, 0), (delay + rise, 320))
            .Turn("", (delay, -12), (delay + rise / 2, 12), (delay + rise, -12))
            .Fade("", (delay, 0), (delay + 0.3f, 1), (delay + rise - 0.5f, 1), (delay + rise, 0)));
    }
}
