public sealed partial class QZ_LevelRushIcon
{
    /// <summary>Keep it inactive until the tables have arrived: it reads them when it is enabled.</summary>
    public static SceneObject Template(Action click)
    {
        // The start and cloud looks take turns: ShowRewardInfo turns on cloud if the rung has
        // boosters, and start if not.
        var start = new SceneObject("Start") { Children = { Kit.Picture("rush-start", 0.72f).At(60, -6), Kit.Picture("icon-rush", 1.2f) } };
        var bucket = Kit.Picture("rush-level-1", 0.42f).At(-30, -16);
        // Text and bucket are only placeholders, since the icon fills them from the tables as soon
        // as it is enabled.
        var count = Kit.Label("", 34, 60).At(36, -36);
        var cloud = Kit.Group("Cloud", Kit.Picture("icon-rush", 1.2f).At(0, 22), Kit.Picture("rush-cloud", 0.9f).At(0, -26), bucket, count);
        var digits = Kit.Label("", 28, 130);
        var timer = MapIcon.Plate(digits, 150);

        var active = Kit.Press(new SceneObject("LevelRushButton") { Active = false, Children = { start, cloud, timer } }, click);
        var icon = new QZ_LevelRushIcon
        {
            sprites = new QZ_LevelRushSprites(), activeNode = active, cloudNode = cloud, startNode = start,
            levelIcon = bucket.Image, countTxt = count.Text, countDownTxt = digits.Text,
        };
        // The component sits on this outer object and toggles only the button below it. If it
        // switched off its own object, it would stop listening to the ticks and couldn't show
        // itself when a new round begins.
        return new SceneObject("LevelRushIcon") { Components = { icon }, Children = { active } };
    }
}
