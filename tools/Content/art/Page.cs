using System.Runtime.InteropServices;
using Engine;
using SkiaSharp;

namespace Content;

/// <summary>
/// One page of the atlas while it is put together. Every picture starts on a block of the smallest mip level, and its
/// rim is repeated around it by such a block, so no level mixes it with its neighbours.
/// </summary>
public sealed class Page
{
    public const int Size = 2048;
    public const int Levels = 4;
    private const int Block = 1 << Levels - 1;

    private readonly Shelf shelf = new(Size);
    private readonly List<(Raster Raster, SKPointI At)> pictures = [];

    /// <summary>Differs for pages that look different.</summary>
    public string Contents => string.Join('\n', pictures.Select(placed => $"{Path.GetFileName(placed.Raster.File)} {placed.At}"));

    /// <returns>Where the picture lies, or none when the page is full.</returns>
    public SKPointI? Place(Raster picture)
    {
        if (shelf.Place(Whole(picture.Area.Width) + 2 * Block, Whole(picture.Area.Height) + 2 * Block) is not { } corner)
            return null;
        var at = new SKPointI(corner.X + Block, corner.Y + Block);
        pictures.Add((picture, at));
        return at;
    }

    /// <summary>What the file of the page holds.</summary>
    public byte[] Draw()
    {
        var pixels = new byte[Size * Size * 4];
        Parallel.ForEach(pictures, placed => Draw(placed.Raster, placed.At, pixels));
        return Pack(pixels);
    }

    /// <summary>Adds the smaller levels, where each pixel is the average of four, and compresses all.</summary>
    public static byte[] Pack(byte[] pixels)
    {
        var all = new byte[AtlasPage.Length(Size, Levels)];
        pixels.CopyTo(all, 0);
        var rest = MemoryMarshal.Cast<byte, uint>(all.AsSpan());
        for (var size = Size; size > Size >> Levels - 1; size /= 2)
        {
            Halve(rest[..(size * size)], rest[(size * size)..], size / 2);
            rest = rest[(size * size)..];
        }
        return PackedArt.PackPage(all);
    }

    private static void Draw(Raster picture, SKPointI at, byte[] pixels)
    {
        int width = picture.Area.Width, height = picture.Area.Height;
        var source = picture.ReadPixels();
        var right = Whole(width) - width + Block;
        for (var y = -Block; y < Whole(height) + Block; y++)
        {
            var row = source.Slice(Math.Clamp(y, 0, height - 1) * width * 4, width * 4);
            var target = pixels.AsSpan(((at.Y + y) * Size + at.X - Block) * 4, (Block + width + right) * 4);
            row.CopyTo(target[(Block * 4)..]);
            MemoryMarshal.Cast<byte, uint>(target[..(Block * 4)]).Fill(MemoryMarshal.Read<uint>(row));
            MemoryMarshal.Cast<byte, uint>(target[((Block + width) * 4)..]).Fill(MemoryMarshal.Read<uint>(row[^4..]));
        }
    }

    private static void Halve(ReadOnlySpan<uint> from, Span<uint> to, int size)
    {
        for (var y = 0; y < size; y++)
        {
            var upper = from.Slice(y * size * 4, size * 2);
            var lower = from.Slice(y * size * 4 + size * 2, size * 2);
            for (var x = 0; x < size; x++)
                to[y * size + x] = Average(upper[2 * x], upper[2 * x + 1], lower[2 * x], lower[2 * x + 1]);
        }
    }

    /// <summary>All four bytes at once: two by two, so that each sum has room.</summary>
    private static uint Average(uint a, uint b, uint c, uint d)
    {
        const uint Even = 0x00FF00FF, Half = 0x00020002;
        var even = (a & Even) + (b & Even) + (c & Even) + (d & Even) + Half;
        var odd = (a >> 8 & Even) + (b >> 8 & Even) + (c >> 8 & Even) + (d >> 8 & Even) + Half;
        return even >> 2 & Even | (odd >> 2 & Even) << 8;
    }

    private static int Whole(int length) => (length + Block - 1) / Block * Block;
}
