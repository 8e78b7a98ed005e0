namespace Engine;

/// <summary>
/// One square page of the atlas, ready for upload. All pages have the same size, so pictures and text can share a batch.
/// </summary>
/// <param name="Size">Width and height in pixels.</param>
/// <param name="Kind">What a pixel means.</param>
/// <param name="Levels">Number of mip levels. Only these are free of bleeding, so the texture must have no more.</param>
/// <param name="Pixels">All levels one behind the other, each half as wide as the last, rows from the top.</param>
public sealed record AtlasPage(int Size, AtlasPageKind Kind, int Levels, byte[] Pixels)
{
    public int BytesPerPixel => Kind == AtlasPageKind.Pictures ? 4 : 1;
}

public enum AtlasPageKind
{
    /// <summary>Four bytes: red, green, blue, alpha. The colours are already multiplied by alpha.</summary>
    Pictures,

    /// <summary>One byte: the distance to the edge of a glyph, see <see cref="Font.Range"/>.</summary>
    Glyphs,
}
