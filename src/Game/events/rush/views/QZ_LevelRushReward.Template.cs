public sealed partial class QZ_LevelRushReward
{
    /// <summary>Where the rungs and the track lie on the screen.</summary>
    public const float RungX = 678, TrackX = 236;

    /// <summary>The size of the frame round a rung.</summary>
    public static readonly Vector2 FrameSize = new(594, 180);

    /// <summary>Its origin is the middle of the rung.</summary>
    public static SceneObject Template(QZ_LevelRushSprites sprites, float progress)
    {
        const float lift = 5;
        var frame = Kit.Board("rush-frame", FrameSize.X, FrameSize.Y).Plays(new Clip("glow", 1.4f, loop: true).Fade("", (0, 1), (0.7f, 0.45f), (1.4f, 1)));
        var lit = Kit.Board("rush-rung-lit", 564, 150).Holding(frame).Hidden();

        var arrow = Kit.Picture("rush-arrow").At(356 - RungX, 0);
        var litArrow = Kit.Picture("rush-arrow-lit").At(356 - RungX, 0).Plays(new Clip("nudge", 0.9f, loop: true).X("", (0, 0), (0.45f, 8), (0.9f, 0)));
        // The marker hides when it has arrived, so a lit rung shows a puck of its own on the tower.
        var litSide = new SceneObject("Lit") { Active = false, Children = { litArrow, Kit.Picture("rush-marker", 1.1f).At(TrackX - RungX, 0) } };

        var title = Kit.Picture("rush-title-1").At(466 - RungX, lift);
        var icon = Kit.Picture("rush-reward-1");
        var count = Kit.Label("", 52, 90).At(664 - 738, -4);
        var reward = new SceneObject("Reward") { Children = { icon, count } }.At(738 - RungX, lift);
        var rung = new QZ_LevelRushReward
        {
            sprites = sprites, progress = progress, highlight = lit.Image, arrowNormal = arrow, arrowHighlight = litSide,
            titleIcon = title.Image, icon = icon.Image, countTxt = count.Text, rewardTrans = reward,
        };
        return new SceneObject("Rung") { Components = { rung }, Children = { Kit.Board("rush-rung", 564, 150), lit, arrow, litSide, title, reward } };
    }
}
