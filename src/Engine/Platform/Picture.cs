namespace Engine;

/// <summary>A picture whose pixels the game reads and changes, in rows from the top.</summary>
public sealed class Picture(int width, int height, Color[] pixels)
{
    public int Width { get; } = width;
    public int Height { get; } = height;
    public Color[] Pixels { get; } = pixels;
}
