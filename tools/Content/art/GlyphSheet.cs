using System.Numerics;
using Engine;
using HarfBuzzSharp;
using SkiaSharp;

namespace Content;

/// <summary>
/// Draws a font as a page of distances: each pixel tells how far it lies from the edge of its glyph. Text from it
/// stays sharp at any size and gets its outline and shadow for nothing.
/// </summary>
public static class GlyphSheet
{
    /// <summary>The one font of the game; drawings use it too.</summary>
    public static string FontFile { get; } = Path.Combine(AppContext.BaseDirectory, "Roboto-Black.ttf");

    /// <summary>Pixels for the font size. Text of 200 points doubles them, which distances bear well.</summary>
    private const float Scale = 120;

    /// <summary>How far outlines and shadows can reach, and how far inside the glyph distances are told, as parts of the font size.</summary>
    private const float Outside = 0.2f, Inside = 0.06f;

    /// <summary>ASCII and Latin-1, which hold all that English and Indonesian need, and the signs of good typography.</summary>
    public static string Characters { get; } =
        string.Concat(Enumerable.Range(' ', 95).Concat(Enumerable.Range(0xA1, 95)).Select(code => (char)code)) + "\u00A0–—‘’‚“”„•…‹›€™−";

    public static Engine.Font Draw(ContentFolders folders, string name, int page)
    {
        using var typeface = SKTypeface.FromFile(FontFile);
        using var font = new SKFont(typeface, Scale) { Hinting = SKFontHinting.None, Subpixel = true, LinearMetrics = true };
        var metrics = font.Metrics;
        var shelf = new Shelf(Page.Size);
        var rim = (int)MathF.Ceiling(Outside * Scale);

        var places = Characters.Where(character => font.ContainsGlyph(character)).Select(character =>
        {
            var glyph = font.GetGlyph(character);
            var advance = font.GetGlyphWidths([glyph], out var bounds)[0];
            var box = SKRectI.Ceiling(bounds[0]);
            return (Character: character, Id: glyph, Advance: advance, Box: bounds[0].IsEmpty ? SKRectI.Empty : SKRectI.Inflate(box, rim, rim));
        }).OrderByDescending(glyph => glyph.Box.Height).ThenBy(glyph => glyph.Character).Select(glyph =>
        {
            var at = glyph.Box.IsEmpty ? new SKPointI() : shelf.Place(glyph.Box.Width + 1, glyph.Box.Height + 1);
            return (glyph.Character, glyph.Id, glyph.Advance, glyph.Box, At: at ?? throw new InvalidOperationException("the glyphs need more than one page"));
        }).ToList();

        folders.Write("art/font-licence.txt", File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "OFL.txt")));
        folders.Write(PackedArt.PageFile(page), "art/", File.ReadAllBytes(FontFile), () => Page.Pack(Distances()));
        return new Engine.Font
        {
            Name = name,
            Page = page,
            Edge = Outside / (Outside + Inside),
            Range = Outside + Inside,
            Ascent = -metrics.Ascent / Scale,
            Descent = metrics.Descent / Scale,
            CapHeight = metrics.CapHeight / Scale,
            Glyphs = places.ToDictionary(glyph => glyph.Character, glyph => new Glyph(
                new Vector2(glyph.At.X, glyph.At.Y) / Page.Size,
                new Vector2(glyph.At.X + glyph.Box.Width, glyph.At.Y + glyph.Box.Height) / Page.Size,
                new Vector2(glyph.Box.Left, -glyph.Box.Bottom) / Scale,
                new Vector2(glyph.Box.Width, glyph.Box.Height) / Scale,
                glyph.Advance / Scale)),
            Kernings = Kernings([.. places.Select(glyph => glyph.Character)]),
        };

        byte[] Distances()
        {
            var sheet = new byte[Page.Size * Page.Size * 4];
            Parallel.ForEach(places, glyph =>
            {
                if (glyph.Box.IsEmpty)
                    return;
                using var path = font.GetGlyphPath(glyph.Id);
                var shape = new GlyphShape(path);
                for (var y = 0; y < glyph.Box.Height; y++)
                    for (var x = 0; x < glyph.Box.Width; x++)
                    {
                        var distance = shape.Distance(new Vector2(glyph.Box.Left + x + 0.5f, glyph.Box.Top + y + 0.5f)) / Scale;
                        sheet.AsSpan(((glyph.At.Y + y) * Page.Size + glyph.At.X + x) * 4, 4)
                            .Fill((byte)Math.Round(Math.Clamp((distance + Outside) / (Outside + Inside), 0, 1) * 255));
                    }
            });
            return sheet;
        }
    }

    private static Dictionary<uint, float> Kernings(char[] characters)
    {
        using var blob = Blob.FromFile(FontFile);
        using var face = new Face(blob, 0);
        using var font = new HarfBuzzSharp.Font(face);
        font.SetScale(face.UnitsPerEm, face.UnitsPerEm);
        font.SetFunctionsOpenType();

        var kernings = new Dictionary<uint, float>();
        using var buffer = new HarfBuzzSharp.Buffer();
        foreach (var left in characters)
        {
            // "AxAyAz": the advance of each A tells how near the character behind it comes.
            buffer.ClearContents();
            buffer.AddUtf16(string.Concat(characters.Select(right => $"{left}{right}")));
            buffer.Direction = Direction.LeftToRight;
            buffer.Script = Script.Latin;
            font.Shape(buffer, new Feature(Tag.Parse("liga"), 0), new Feature(Tag.Parse("ccmp"), 0));
            var glyphs = buffer.GetGlyphPositionSpan();
            if (glyphs.Length != 2 * characters.Length)
                throw new InvalidOperationException($"the font joins '{left}' with other characters");

            font.TryGetGlyph(left, out var plain);
            for (var i = 0; i < characters.Length; i++)
                if (glyphs[2 * i].XAdvance - font.GetHorizontalGlyphAdvance(plain) is var nearer and not 0)
                    kernings[(uint)left << 16 | characters[i]] = (float)nearer / face.UnitsPerEm;
        }
        return kernings;
    }
}
