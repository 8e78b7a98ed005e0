namespace Engine;

/// <summary>
/// The one page of the atlas that is filled while the game runs, with pictures that were downloaded or made. They lie
/// in rows as high as their first picture.
/// </summary>
public sealed class LoosePage
{
    // A rim of its own last pixels keeps the neighbours out, also on the smaller levels.
    private const int Rim = 8;

    private readonly Dictionary<Picture, Sprite> sprites = [];
    private readonly int index, size, levels;
    private readonly byte[] pixels;
    private Vector2 free;
    private float rowHeight;

    /// <param name="like">Another page of the atlas; all are alike.</param>
    public LoosePage(int index, AtlasPage like)
    {
        (this.index, size, levels) = (index, like.Size, like.Levels);
        pixels = new byte[like.Pixels.Length];
    }

    /// <summary>Grows with each picture.</summary>
    public int Version { get; private set; }

    /// <summary>None when there is no room left.</summary>
    public Sprite? Sprite(Picture picture)
    {
        if (sprites.TryGetValue(picture, out var known))
            return known;
        var (width, height) = (picture.Width + 2 * Rim, picture.Height + 2 * Rim);
        if (free.X + width > size)
            (free, rowHeight) = (new Vector2(0, free.Y + rowHeight), 0);
        if (width > size || free.Y + height > size)
            return null;
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                var color = picture.Pixels[Math.Clamp(y - Rim, 0, picture.Height - 1) * picture.Width + Math.Clamp(x - Rim, 0, picture.Width - 1)];
                var at = (((int)free.Y + y) * size + (int)free.X + x) * 4;
                (pixels[at], pixels[at + 1], pixels[at + 2], pixels[at + 3]) =
                    (Byte(color.R * color.A), Byte(color.G * color.A), Byte(color.B * color.A), Byte(color.A));
            }
        var area = new Vector2(picture.Width, picture.Height);
        var corner = (free + new Vector2(Rim)) / size;
        free.X += width;
        rowHeight = MathF.Max(rowHeight, height);
        Version++;
        return sprites[picture] = new Sprite { Name = "loose", Page = index, UvMin = corner, UvMax = corner + area / size, Size = area, Drawn = area };

        static byte Byte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
    }

    /// <summary>With its smaller levels made anew.</summary>
    public AtlasPage Finish()
    {
        var from = 0;
        for (var (level, width) = (1, size); level < levels; level++, width /= 2)
        {
            var to = from + width * width * 4;
            for (var y = 0; y < width / 2; y++)
                for (var x = 0; x < width * 2; x++)
                {
                    var at = from + y * width * 8 + x / 4 * 8 + x % 4;
                    pixels[to + y * width * 2 + x] = (byte)((pixels[at] + pixels[at + 4] + pixels[at + width * 4] + pixels[at + width * 4 + 4] + 2) / 4);
                }
            from = to;
        }
        return new AtlasPage(size, levels, pixels);
    }
}
