/// <summary>The tones of the six tile colours, for all that glows or splinters in them.</summary>
public static class TileColors
{
    private static readonly Color[] lights = ["#7DF0F2", "#FFEE7A", "#B4EC55", "#6FA6FF", "#FF8F74", "#E29BFF"];
    private static readonly Color[] bodies = ["#2FCFE6", "#FFCB22", "#5FC63A", "#3A6EF0", "#F4474A", "#B152E6"];

    /// <summary>White for a node without a colour.</summary>
    public static Color Light(NodeValue value) => value == NodeValue.None ? Color.White : lights[(int)value];

    public static Color Body(NodeValue value) => value == NodeValue.None ? Color.White : bodies[(int)value];
}
