using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;
using Svg.Skia;
using Svg.Skia.TypefaceProviders;

namespace Content;

/// <summary>
/// One drawing, with a pixel for each point of the reference screen. An empty rim is cut off, except from pictures that
/// stretch by slices.
/// </summary>
/// <param name="Size">Of the whole drawing.</param>
/// <param name="Border">Left, bottom, right and top margins that do not stretch.</param>
/// <param name="Area">The part of the drawing that the pixels show.</param>
/// <param name="File">In the cache; its name tells this picture from all others.</param>
public sealed partial record Raster(Vector2 Size, Vector4 Border, SKRectI Area, string File)
{
    private const int HeaderLength = 10 * sizeof(float);

    public static Raster Draw(string svg, Cache cache)
    {
        var file = cache.Find("art/Raster", Encoding.UTF8.GetBytes(svg), () => Draw(svg));
        Span<float> numbers = stackalloc float[HeaderLength / sizeof(float)];
        using var stream = System.IO.File.OpenRead(file);
        stream.ReadExactly(MemoryMarshal.AsBytes(numbers));
        return new Raster(
            new Vector2(numbers[0], numbers[1]),
            new Vector4(numbers[2], numbers[3], numbers[4], numbers[5]),
            SKRectI.Create((int)numbers[6], (int)numbers[7], (int)numbers[8], (int)numbers[9]),
            file);
    }

    /// <summary>Four bytes a pixel, colours multiplied by alpha.</summary>
    public ReadOnlySpan<byte> ReadPixels() => System.IO.File.ReadAllBytes(File).AsSpan(HeaderLength);

    private static byte[] Draw(string svg)
    {
        var box = ViewBox(svg) ?? throw new FormatException("the drawing has no viewBox");
        using var drawing = new SKSvg();
        drawing.Settings.TypefaceProviders = [new CustomTypefaceProvider(GlyphSheet.FontFile, 0) { FamilyName = "Roboto" }];
        var picture = drawing.FromSvg(svg) ?? throw new FormatException("the drawing can't be read");

        var info = new SKImageInfo((int)MathF.Ceiling(box.Width), (int)MathF.Ceiling(box.Height), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var bitmap = new SKBitmap(info);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.DrawPicture(picture);
        }

        var border = Slices(svg);
        var pixels = bitmap.GetPixelSpan();
        var area = border == default ? Drawn(pixels, info.Width, info.Height) : SKRectI.Create(info.Width, info.Height);
        var kept = new byte[HeaderLength + area.Width * area.Height * 4];
        ReadOnlySpan<float> numbers = [box.Width, box.Height, border.X, border.Y, border.Z, border.W, area.Left, area.Top, area.Width, area.Height];
        MemoryMarshal.AsBytes(numbers).CopyTo(kept);
        for (var row = 0; row < area.Height; row++)
            pixels.Slice(((area.Top + row) * info.Width + area.Left) * 4, area.Width * 4).CopyTo(kept.AsSpan(HeaderLength + row * area.Width * 4));
        return kept;
    }

    /// <summary>What is wrong with a drawing before it is drawn, with its line.</summary>
    public static IEnumerable<(int Line, string Rule)> Faults(string svg)
    {
        if (ViewBox(svg) is null)
            yield return (1, "the drawing has no viewBox");
        foreach (Match match in Unsupported().Matches(svg))
            yield return (svg.AsSpan(0, match.Index).Count('\n') + 1, $"{match.Value[1..]} is not allowed in a drawing");
        if (svg.Contains("slice:") && Slices(svg) == default)
            yield return (svg.AsSpan(0, svg.IndexOf("slice:", StringComparison.Ordinal)).Count('\n') + 1,
                "write slices as 'slice: left 24, top 0, right 24, bottom 0'");
    }

    private static SKRect? ViewBox(string svg)
    {
        var match = ViewBoxPattern().Match(svg);
        if (!match.Success)
            return null;
        var numbers = match.Groups[1].Value.Split(' ').Select(number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray();
        return SKRect.Create(numbers[0], numbers[1], numbers[2], numbers[3]);
    }

    private static Vector4 Slices(string svg)
    {
        var match = SlicePattern().Match(svg);
        float Margin(string name) => float.Parse(match.Groups[name].Value, CultureInfo.InvariantCulture);
        return match.Success ? new Vector4(Margin("left"), Margin("bottom"), Margin("right"), Margin("top")) : default;
    }

    /// <summary>The smallest area with all that is drawn, and one clear pixel around it where there is room.</summary>
    private static SKRectI Drawn(ReadOnlySpan<byte> pixels, int width, int height)
    {
        int left = width, top = height, right = 0, bottom = 0;
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                if (pixels[(y * width + x) * 4 + 3] == 0)
                    continue;
                (left, right) = (Math.Min(left, x), Math.Max(right, x + 1));
                (top, bottom) = (Math.Min(top, y), Math.Max(bottom, y + 1));
            }
        return right == 0
            ? SKRectI.Create(1, 1)
            : new SKRectI(Math.Max(0, left - 1), Math.Max(0, top - 1), Math.Min(width, right + 1), Math.Min(height, bottom + 1));
    }

    [GeneratedRegex("""viewBox="(-?[\d.]+ -?[\d.]+ [\d.]+ [\d.]+)"[^>]*>""")]
    private static partial Regex ViewBoxPattern();

    [GeneratedRegex(@"slice: left (?<left>\d+), top (?<top>\d+), right (?<right>\d+), bottom (?<bottom>\d+)")]
    private static partial Regex SlicePattern();

    [GeneratedRegex("<(image|mask|filter|style)\\b")]
    private static partial Regex Unsupported();
}
