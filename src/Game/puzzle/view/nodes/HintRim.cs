/// <summary>The hint tints its tiles grey, which alone would look switched off. This white rim with a sparkle lights up by as much.</summary>
public sealed class HintRim(Image tile) : Graphic
{
    private const float SparkleSize = 62;

    private static readonly Vector2 sparklePlace = new(26, 27);

    private readonly Sprite? rim = Kit.Art("hint-rim"), sparkle = Kit.Art("sparkle");

    /// <summary>From 0 on a tile in its own colour to 1 at the darkest of the hint.</summary>
    private float Light => Math.Clamp((1 - tile.Color.R) / (1 - QZ_NerraSceneIndicate.Grey), 0, 1);

    protected override void Draw(Painter painter)
    {
        if (Light is not (> 0 and var light) || rim == null || sparkle == null)
            return;
        // It is ahead of the grey, so that the tile is never seen dull without it.
        var lead = MathF.Sqrt(light);
        painter.Picture(rim, Area, Color.WithAlpha(lead * tile.Alpha));
        painter.Picture(sparkle, Area.Center + sparklePlace, new Vector2(SparkleSize * lead), 0, Color.WithAlpha(tile.Alpha));
    }
}
