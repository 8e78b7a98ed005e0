namespace Engine;

/// <summary>
/// One character of a font. Lengths are parts of the font size, y points up, and the pen stands on the baseline.
/// </summary>
/// <param name="UvMin">Upper left corner on the font's page, from 0 to 1; v points down.</param>
/// <param name="UvMax">Lower right corner.</param>
/// <param name="Offset">From the pen to the lower left corner of the drawn box. The box has room for outline and shadow.</param>
/// <param name="Size">Size of the drawn box; zero for a blank.</param>
/// <param name="Advance">How far the pen moves on.</param>
public readonly record struct Glyph(Vector2 UvMin, Vector2 UvMax, Vector2 Offset, Vector2 Size, float Advance);
