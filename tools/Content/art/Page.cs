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
    private readonly byte[] pixels = new byte[Size * Size * 4];

    /// <returns>Where the pixels lie, or none when the page is full.</returns>
    public SKPointI? Place(int width, int height) =>
        shelf.Place(Whole(width) + 2 * Block, Whole(height) + 2 * Block) is { } corner
            ? new SKPointI(corner.X + Block, corner.Y + Block)
            : null;

    public void Draw(Picture picture, SKPointI at)
    {
        int width = picture.Area.Width, height = picture.Area.Height;
        var right = Whole(width) - width + Block;
        for (var y = -Block; y < Whole(height) + Block; y++)
        {
            var row = picture.Pixels.AsSpan(Math.Clamp(y, 0, height - 1) * width * 4, width * 4);
            var target = pixels.AsSpan(((at.Y + y) * Size + at.X - Block) * 4, (Block + width + right) * 4);
            row.CopyTo(target[(Block * 4)..]);
            for (var x = 0; x < Block; x++)
                row[..4].CopyTo(target[(x * 4)..]);
            for (var x = 0; x < right; x++)
                row[^4..].CopyTo(target[((Block + width + x) * 4)..]);
        }
    }

    public AtlasPage Finish() => WithLevels(pixels);

    /// <summary>Adds the smaller levels: each pixel is the average of four.</summary>
    public static AtlasPage WithLevels(byte[] pixels)
    {
        var all = new byte[Enumerable.Range(0, Levels).Sum(level => (Size >> level) * (Size >> level) * 4)];
        pixels.CopyTo(all, 0);
        for (int level = 1, from = 0; level < Levels; level++)
        {
            int size = Size >> level, to = from + size * size * 16;
            Halve(all.AsSpan(from, size * size * 16), all.AsSpan(to), size);
            from = to;
        }
        return new AtlasPage(Size, Levels, all);
    }

    private static void Halve(ReadOnlySpan<byte> from, Span<byte> to, int size)
    {
        for (var y = 0; y < size; y++)
        {
            var upper = from.Slice(y * size * 16, size * 8);
            var lower = from.Slice(y * size * 16 + size * 8, size * 8);
            var row = to.Slice(y * size * 4, size * 4);
            for (var i = 0; i < row.Length; i++)
            {
                var x = i / 4 * 8 + i % 4;
                row[i] = (byte)((upper[x] + upper[x + 4] + lower[x] + lower[x + 4] + 2) / 4);
            }
        }
    }

    private static int Whole(int length) => (length + Block - 1) / Block * Block;
}
