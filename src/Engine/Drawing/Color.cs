/*
 * Holds a colour as four floats that are not clamped, so products and given values may leave 0 to
 * 1.
 */
using System.Globalization;

namespace Engine;

/// <summary>Red, green, blue and alpha from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    /// <summary>
    /// White without alpha, so raising alpha alone brings up white, not black.
    /// </summary>
    public static readonly Color Clear = new(1, 1, 1, 0);

    public Color(Vector4 v) : this(v.X, v.Y, v.Z, v.W) { }

    public Vector4 Vector => new(R, G, B, A);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color operator *(Color a, Color b) => new(a.Vector * b.Vector);

    /// <summary>From "#rrggbb" or "#rrggbbaa".</summary>
    public static Color Hex(string text)
    {
        var value = uint.Parse(text.AsSpan().TrimStart('#'), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        // Six digits lack alpha, so they move up a byte and get full alpha: "#ff8000" becomes
        // ff8000ff.
        if (text.TrimStart('#').Length <= 6)
            value = value << 8 | 0xff;
        return new Color((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
    }

    /// <summary>
    /// Parses at each conversion, and throws on text that isn't hexadecimal.
    /// </summary>
    public static implicit operator Color(string hex) => Hex(hex);
}
