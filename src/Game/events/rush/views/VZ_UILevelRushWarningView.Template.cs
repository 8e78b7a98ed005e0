public sealed partial class VZ_UILevelRushWarningView
{
    /// <summary>
    /// The picture, count and retry label are made first because the view requires them at
    /// construction. The view in turn comes before the body, whose close button and two wide
    /// buttons bind to its handlers.
    /// </summary>
    public static SceneObject Template()
    {
        var bucket = Kit.Picture("rush-level-1", 1.5f).Swings(4, 2);
        var count = Kit.Label("", 52, 84).At(0, 4);
        var badge = Kit.Picture("badge", 1.5f).At(144, -94);
        badge.Children.Add(count);
        // The clip area, 792 wide, holds the rays inside the 820 wide plaque and leaves 14 units
        // of border at each side.
        var light = new SceneObject("Light") { Size = new(792, 356), Components = { new ClipArea() }, Children = { Celebration.Rays(Vector2.Zero) } };
        var plaque = Kit.Board("plaque", 820, 390);
        plaque.Children.Add([light.At(0, 3), bucket, badge]);

        var keep = Kit.Group("Caption", Kit.Picture("icon-video").At(-110, 0), Kit.Label(new TextId("UI_Button_Protect"), 62, 260).At(60, 0));
        // Empty here, like the count: Setup writes both, and replaces the level picture, before
        // Open shows the view.
        var retry = Kit.Label("", 62, 480);
        var view = new VZ_UILevelRushWarningView
        {
            sprites = new QZ_LevelRushSprites(), levelIcon = bucket.Image, countTxt = count.Text, retryLabel = retry.Text,
        };
        return PopupFrame.Around(view, new SceneObject("Body")
        {
            Children =
            {
                Kit.SadHost().Scaled(0.8f).On(540, 300),
                PopupFrame.Panel(940, 1080, PopupFrame.Title(LanguageEnum.UI_Title_LevelRushProtect), view.OnButtonCloseClicked).On(540, 1060),
                plaque.On(540, 850),
                Kit.Words(LanguageEnum.UI_Common_LevelRushProtectTip, 42, 780, 120).On(540, 1120),
                Kit.WideButton(Kit.ButtonColor.Green, keep, view.OnButtonProtectClicked, 620, 145).On(540, 1290),
                Kit.WideButton(Kit.ButtonColor.Blue, retry, view.OnButtonRetryClicked, 620, 145).On(540, 1456),
            },
        });
    }
}
