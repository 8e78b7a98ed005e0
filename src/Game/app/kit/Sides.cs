/// <summary>What a scene shows around the screen in a window of another shape. It belongs behind all else of its scene.</summary>
public static class Sides
{
    private const float Width = 540;

    /// <summary>The meadow and the counter of a level go on.</summary>
    public static SideStrip Meadow() => new() { Sprite = Kit.Art("backdrop-day"), Width = Width };

    /// <summary>For scenes that slide or scroll, whose scenery no strip can meet: the dark sets them off like a lit booth.</summary>
    public static SideStrip Night() => new() { Sprite = Kit.Art("backdrop-night"), Width = Width };

    public static SideStrip Curtain() => new() { Sprite = Kit.Art("curtain-cloth"), Width = 2 * Width };
}
