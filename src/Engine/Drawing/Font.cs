namespace Engine;

/// <summary>
/// A font as distances to the edges of its glyphs: sharp at any size, with outline and shadow from the same picture.
/// Lengths are parts of the font size.
/// </summary>
public sealed record Font
{
    public required string Name { get; init; }

    /// <summary>Page of the atlas that holds all glyphs.</summary>
    public int Page { get; init; }

    /// <summary>Value on the page, from 0 to 1, at the edge of a glyph. It grows towards the inside.</summary>
    public float Edge { get; init; }

    /// <summary>
    /// What the whole range of values, from 0 to 1, stands for. A pixel of value v lies (v - Edge) * Range inside the
    /// glyph, so outlines and soft shadows reach up to Edge * Range.
    /// </summary>
    public float Range { get; init; }

    /// <summary>From the baseline up to the top of a line, and down to its foot.</summary>
    public float Ascent { get; init; }
    public float Descent { get; init; }

    /// <summary>Height of the capitals, to centre labels by eye.</summary>
    public float CapHeight { get; init; }

    public required IReadOnlyDictionary<char, Glyph> Glyphs { get; init; }

    /// <summary>Pairs that stand closer or wider than their advances say; the left character is in the upper 16 bits.</summary>
    public required IReadOnlyDictionary<uint, float> Kernings { get; init; }

    /// <summary>The glyph, or the question mark for a character that the font lacks.</summary>
    public Glyph this[char character] => Glyphs.TryGetValue(character, out var glyph) ? glyph : Glyphs['?'];

    public float Kerning(char left, char right) => Kernings.GetValueOrDefault((uint)left << 16 | right);
}
