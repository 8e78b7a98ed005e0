using System.Globalization;

namespace Engine;

/// <summary>Places the glyphs of a text. It needs no window, so sizes can be read anywhere.</summary>
internal sealed class TextLayout
{
    private const float ShrinkStep = 0.04f;

    private readonly List<Line> lines = [];
    private Placed[] glyphs = [];
    private int count;

    /// <summary>A glyph with its pen on the baseline; <paramref name="Color"/> is set by a tag, <paramref name="Index"/> is its place in the text.</summary>
    public record struct Placed(Glyph Glyph, Vector2 Pen, float Size, Color? Color, bool Blank, int Index);

    private record struct Line(int First, float Width, float Size, float Baseline);

    public bool ReadsTags { get; set; }

    public Font? Font { get; private set; }
    public ReadOnlySpan<Placed> Glyphs => glyphs.AsSpan(0, count);
    public int Lines => lines.Count;

    /// <summary>What it needs without shrinking.</summary>
    public Vector2 Natural { get; private set; }

    /// <summary>What the font size was multiplied with to fit.</summary>
    public float Shrink { get; private set; } = 1;

    /// <summary>It needs more than its room, although it has shrunk as far as it may.</summary>
    public bool Overflows { get; private set; }

    /// <summary>All that may be drawn, from the start of the first baseline.</summary>
    public Rect Bounds { get; private set; }

    /// <summary>From the first baseline down to the last one.</summary>
    public float Drop => lines.Count > 0 ? -lines[^1].Baseline : 0;
    public float FirstSize => lines.Count > 0 ? lines[0].Size : 0;
    public float LastSize => lines.Count > 0 ? lines[^1].Size : 0;

    public void Fit(string text, Font? font, float size, Vector2 room, bool wrap, float shrinkTo, float spacing, TextAlign align)
    {
        (Font, Shrink, Natural, Overflows, count) = (font, 1, Vector2.Zero, false, 0);
        lines.Clear();
        if (font == null)
            return;
        var limit = wrap && room.X > 0 ? room.X : float.MaxValue;
        var whole = Arrange(text, font, size, 1, limit, spacing);
        Natural = Measure(font, spacing);
        if (!wrap)
        {
            if (room.X > 0 && Natural.X > room.X && shrinkTo < 1)
                Arrange(text, font, size, Shrink = MathF.Max(shrinkTo, room.X / Natural.X), limit, spacing);
        }
        else
            while (Shrink > shrinkTo && (!whole || room.Y > 0 && Measure(font, spacing).Y > room.Y))
                whole = Arrange(text, font, size, Shrink = MathF.Max(shrinkTo, Shrink - ShrinkStep), limit, spacing);
        Overflows = wrap ? room.Y > 0 && Measure(font, spacing).Y > room.Y : room.X > 0 && room.X / Natural.X < MathF.Min(shrinkTo, 1);
        if (wrap && whole && align == TextAlign.Middle && lines.Count > 1)
            Balance(text, font, size, limit, spacing);
        Align(align);
    }

    /// <summary>Lets an effect move the placed glyphs of a text of that length.</summary>
    public void Apply(IMeshEffect effect, int length)
    {
        ReadOnlySpan<Vector2> triangles = [new(0, 0), new(0, 1), new(1, 1), new(1, 1), new(1, 0), new(0, 0)];
        var corners = new Vector3[length * IMeshEffect.CornersPerLetter];
        foreach (var (glyph, pen, size, _, _, index) in Glyphs)
            for (var i = 0; i < triangles.Length; i++)
                corners[index * triangles.Length + i] = new Vector3(pen + (glyph.Offset + triangles[i] * glyph.Size) * size, 0);
        effect.ModifyMesh(corners);
        foreach (ref var placed in glyphs.AsSpan(0, count))
            placed.Pen = corners[placed.Index * triangles.Length].AsVector2() - placed.Glyph.Offset * placed.Size;
        MeasureBounds();
    }

    /// <summary>Makes the lines about equally long, so that no single word is left over on the last one.</summary>
    private void Balance(string text, Font font, float size, float widest, float spacing)
    {
        var (wanted, narrowest) = (lines.Count, widest / lines.Count);
        while (widest - narrowest > size / 2)
        {
            var middle = (widest + narrowest) / 2;
            if (Arrange(text, font, size, Shrink, middle, spacing) && lines.Count == wanted)
                widest = middle;
            else
                narrowest = middle;
        }
        Arrange(text, font, size, Shrink, widest, spacing);
    }

    /// <summary>Places all glyphs from the left; false when a word had to be broken.</summary>
    private bool Arrange(string text, Font font, float size, float scale, float limit, float spacing)
    {
        (count, size) = (0, size * scale);
        lines.Clear();
        if (glyphs.Length < text.Length)
            glyphs = new Placed[text.Length];
        var whole = true;
        var (now, color) = (size, default(Color?));
        var (first, lastBlank, pen, before) = (0, -1, 0f, '\0');
        for (var i = 0; i < text.Length; i++)
        {
            var character = text[i];
            if (character == '<' && ReadsTags && ReadTag(text, ref i, size, scale, ref now, ref color))
                continue;
            if (character == '\r')
                continue;
            if (character == '\n')
            {
                End(first, now, font, spacing);
                (first, lastBlank, pen, before) = (count, -1, 0, '\0');
                continue;
            }
            var glyph = font[character];
            if (before != 0)
                pen += font.Kerning(before, character) * now;
            var blank = character == ' ';
            if (!blank && pen + glyph.Advance * now > limit && count > first)
            {
                // From the last blank on everything moves down; a word that fills the line is broken.
                var next = lastBlank >= 0 ? lastBlank + 1 : count;
                whole &= lastBlank >= 0;
                var shift = next < count ? glyphs[next].Pen.X : pen;
                var kept = count;
                count = next;
                End(first, now, font, spacing);
                count = kept;
                for (var g = next; g < count; g++)
                    glyphs[g].Pen -= new Vector2(shift, 0);
                (first, lastBlank) = (next, -1);
                pen -= shift;
            }
            if (blank)
                lastBlank = count;
            glyphs[count++] = new Placed(glyph, new Vector2(pen, 0), now, color, blank, i);
            pen += glyph.Advance * now;
            before = character;
        }
        End(first, now, font, spacing);
        return whole;
    }

    private void End(int first, float size, Font font, float spacing)
    {
        var last = count;
        while (last > first && glyphs[last - 1].Blank)
            last--;
        var width = last > first ? glyphs[last - 1].Pen.X + glyphs[last - 1].Glyph.Advance * glyphs[last - 1].Size : 0;
        if (last > first)
            size = 0;
        for (var i = first; i < last; i++)
            size = MathF.Max(size, glyphs[i].Size);
        var baseline = lines.Count == 0 ? 0 : lines[^1].Baseline - (font.Ascent + font.Descent) * size * spacing;
        lines.Add(new Line(first, width, size, baseline));
    }

    private Vector2 Measure(Font font, float spacing)
    {
        var size = Vector2.Zero;
        for (var i = 0; i < lines.Count; i++)
            size = new Vector2(MathF.Max(size.X, lines[i].Width), size.Y + (font.Ascent + font.Descent) * lines[i].Size * (i == 0 ? 1 : spacing));
        return size;
    }

    private void Align(TextAlign align)
    {
        for (var i = 0; i < lines.Count; i++)
        {
            var shift = align switch
            {
                TextAlign.Left => 0,
                TextAlign.Right => -lines[i].Width,
                _ => -lines[i].Width / 2,
            };
            var end = i + 1 < lines.Count ? lines[i + 1].First : count;
            for (var g = lines[i].First; g < end; g++)
                glyphs[g].Pen += new Vector2(shift, lines[i].Baseline);
        }
        MeasureBounds();
    }

    private void MeasureBounds()
    {
        var (min, max) = (Vector2.Zero, Vector2.Zero);
        for (var g = 0; g < count; g++)
        {
            // One more size on all sides leaves room for outlines and shadows.
            min = Vector2.Min(min, glyphs[g].Pen - new Vector2(glyphs[g].Size));
            max = Vector2.Max(max, glyphs[g].Pen + new Vector2(2 * glyphs[g].Size));
        }
        Bounds = new Rect(min, max - min);
    }

    /// <summary>Takes a tag that it knows out of the text; anything else in angle brackets is shown.</summary>
    private static bool ReadTag(string text, ref int at, float size, float scale, ref float now, ref Color? color)
    {
        var end = text.IndexOf('>', at);
        if (end < 0)
            return false;
        var tag = text.AsSpan(at + 1, end - at - 1);
        if (tag.SequenceEqual("/size"))
            now = size;
        else if (tag.SequenceEqual("/color"))
            color = null;
        else if (tag.StartsWith("size=") && float.TryParse(tag[5..], NumberStyles.Float, CultureInfo.InvariantCulture, out var points))
            now = points * scale;
        else if (tag.StartsWith("color=#") && tag.Length is 13 or 15 && uint.TryParse(tag[7..], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out _))
            color = Color.Hex(tag[6..].ToString());
        else
            return false;
        at = end;
        return true;
    }
}
