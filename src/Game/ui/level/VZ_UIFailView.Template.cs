public sealed partial class VZ_UIFailView
{
    /// <summary>The panel's upper edge, and its height with and without the video button.</summary>
    private const float Top = 640, TallHeight = 1090, ShortHeight = 900;

    public static SceneObject Template()
    {
        // Filled in at the end, since the view needs the finished parts. The lambdas read it only
        // on a click.
        VZ_UIFailView? view = null;
        // Empty until Show writes the level number through PassLevel.
        var level = PopupFrame.Title("");
        var goals = GoalsLeft.Template();
        var slots = BoostSlots.Template(slot => view!.SelectBooster(slot), hasLocks: false);
        // One picture for each booster icon, in the order of BoostSlots.Icons. ShowExtraBooster
        // compares the list index with Choice.Extra, so this order must not change.
        List<SceneObject> extra = [.. BoostSlots.Icons.Select(icon => Kit.Picture(icon, 0.86f).At(256, 6))];

        var video = Kit.VideoButton(LanguageEnum.UI_Button_Retry2, () => view!.WatchAd(), ButtonSize.MainWidth, 150, badge: false).On(540, 1580);
        video.Children.Add(extra);
        // Each group has a retry button of its own at the same place, and SetupExtraBooster shows
        // just one group.
        var withVideo = new SceneObject("AdGroup") { Children = { RetryButton(), video } };
        var normal = new SceneObject("NormalGroup") { Children = { RetryButton() } };
        var rush = DialogParts.RushButton(Top, () => view!.OnClickLevelRushButton());

        // Built at full height, from 640 to 1730. Without a video the panel is cut to end at 1540,
        // above the middle of the video button at 1580, which is hidden then.
        var panel = DialogParts.Frame(Top, Top + TallHeight, level, () => view!.Close(),
            goals.Object.On(540, 838), Kit.Heading(LanguageEnum.UI_Title_Booster, 570).On(540, 975), slots.Object.On(540, 1130), withVideo, normal);
        panel.Children.Add(rush);

        view = new VZ_UIFailView
        {
            PassLevel = level.Text, Goals = goals, Frame = panel,
            Boosters = slots, ExtraBoosters = extra,
            AdGroup = withVideo, NormalGroup = normal, levelRushIcon = rush,
        };
        return PopupFrame.Around(view, DialogParts.Body(Kit.SadHost().On(540, 425), panel));

        SceneObject RetryButton() => Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_Retry, () => view!.OnStartLevel(),
            ButtonSize.MainWidth, ButtonSize.MainHeight).On(540, 1380);
    }
}
