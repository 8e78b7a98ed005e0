/// <summary>What a scene shows beside the screen in a wide window. It belongs behind all else of its scene.</summary>
public static class Sides
{
    private const float Width = 540;

    /// <summary>The meadow and the counter of a level go on.</summary>
    public static SideStrip Meadow() => new() { Sprite = Kit.Art("backdrop-day"), Width = Width };

    /// <summary>The same in the shade, for scenes whose own scenery it does not meet.</summary>
    public static SideStrip ShadedMeadow() => new() { Sprite = Kit.Art("backdrop-day"), Width = Width, Shade = Kit.Ink.WithAlpha(0.6f) };

    public static SideStrip Curtain() => new() { Sprite = Kit.Art("curtain-cloth"), Width = 2 * Width };
}
