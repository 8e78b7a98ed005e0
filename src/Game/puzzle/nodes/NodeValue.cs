/// <summary>The colour of a tile. Its numbers differ from those of the colour targets: never cast between them.</summary>
public enum NodeValue
{
    None = -1,
    Cyan = 0,
    Yellow = 1,
    Green = 2,
    Blue = 3,
    Red = 4,
    Purple = 5,
}
