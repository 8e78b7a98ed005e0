/// <summary>The dark stage in a red frame on which a popup shows what it is about.</summary>
public static class Showcase
{
    private const float Width = 820, Frame = 30;

    /// <param name="content">Placed from its middle, and cut off at the frame.</param>
    public static SceneObject Of(float height, params ReadOnlySpan<SceneObject> content)
    {
        var stage = new SceneObject("Stage") { Stretch = Frame, Components = { new ClipArea() } };
        // The lower edge of the frame is thicker, by its lip.
        stage.Size -= new Vector2(0, 8);
        stage.Position = new(0, 4, 0);
        foreach (var part in content)
            stage.Children.Add(part);
        var board = Kit.Board("lesson-board", Width, height);
        board.Children.Add(stage);
        return board;
    }

    /// <summary>The same with its middle at a height of the screen, for content that is placed with <c>On</c>.</summary>
    public static SceneObject On(float y, float height, params ReadOnlySpan<SceneObject> content) =>
        Of(height, Kit.Group("Content", content).At(0, y - 960 - 4)).On(540, y);

    /// <summary>A glow and slow rays, to stand behind a prize.</summary>
    public static SceneObject Shine(float scale = 1, Color? color = null, float strength = 1)
    {
        var light = color ?? Kit.Pale;
        return Celebration.Shine(1024 * scale, light.WithAlpha(0.16f * strength), 563 * scale, light.WithAlpha(MathF.Min(1, 0.4f * strength)), 30);
    }

    /// <summary>A small star that comes and goes.</summary>
    /// <param name="at">When it is brightest, from 0.5 to 1.5 of its 2 seconds, so that several take turns.</param>
    public static SceneObject Twinkle(float scale, float at) => Kit.Decor("sparkle", 1.6f * scale).Tinted(Kit.Pale)
        .Plays(new Clip("twinkle", 2, loop: true).Scale("", (0, 0.3f), (at - 0.45f, 0.3f), (at, 1), (at + 0.45f, 0.3f), (2, 0.3f)));
}
