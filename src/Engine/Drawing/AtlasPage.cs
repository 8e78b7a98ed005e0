namespace Engine;

/// <summary>
/// One square page of the atlas, ready for upload: four bytes a pixel for red, green, blue and alpha, the colours already
/// multiplied by alpha. On the page of a font each byte tells a distance, see <see cref="Font.Range"/>. All pages have
/// the same size, so pictures and text can share a batch.
/// </summary>
/// <param name="Size">Width and height in pixels.</param>
/// <param name="Levels">Number of mip levels. Only these are free of bleeding, so the texture must have no more.</param>
/// <param name="Pixels">All levels one behind the other, each half as wide as the last, rows from the top.</param>
public sealed record AtlasPage(int Size, int Levels, ReadOnlyMemory<byte> Pixels)
{
    /// <summary>The bytes of all levels together.</summary>
    public static int Length(int size, int levels) => Enumerable.Range(0, levels).Sum(level => (size >> level) * (size >> level) * 4);
}
