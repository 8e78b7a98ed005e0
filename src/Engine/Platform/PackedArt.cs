/*
 * Keeps the index of sprites and fonts apart from the pixels, which lie in separately compressed
 * pages. Write and Read share a binary layout without field names or a version, so both must
 * change together, field by field. Lists are a count followed by their items, and most numbers
 * travel in pairs as vectors. A page's file doesn't tell its unpacked length: ReadPage derives it
 * from the index, which must therefore be read first.
 */
using System.IO.Compression;

namespace Engine;

/// <summary>
/// What the game knows of its pictures and fonts before it reads a pixel. The content build writes it, the game reads
/// it at start; the pages lie beside it, one file each.
/// </summary>
/// <param name="Pages">Number of pages.</param>
/// <param name="PageSize">Width and height of each in pixels.</param>
/// <param name="PageLevels">Mip levels of each.</param>
public sealed record PackedArt(int Pages, int PageSize, int PageLevels, IReadOnlyList<Sprite> Sprites, IReadOnlyList<Font> Fonts)
{
    /// <summary>
    /// Keep this and the page names in lower case: ContentSource lowers a path before it opens the
    /// file.
    /// </summary>
    public const string File = "art/index";

    public static string PageFile(int index) => $"art/page-{index}";

    /// <summary>What the file of a page holds: its pixels, compressed to less than a tenth.</summary>
    public static byte[] PackPage(byte[] pixels)
    {
        var file = new MemoryStream();
        // The packer must be closed before the bytes are taken, since it writes its last block
        // only then. ToArray still works on the closed memory stream.
        using (var packer = new DeflateStream(file, CompressionLevel.Optimal))
            packer.Write(pixels);
        return file.ToArray();
    }

    /// <summary>Reads the file of a page, and closes it.</summary>
    public AtlasPage ReadPage(Stream file)
    {
        // The array may start with garbage because ReadExactly either fills all of it or throws
        // when the file is too short.
        var pixels = GC.AllocateUninitializedArray<byte>(AtlasPage.Length(PageSize, PageLevels));
        using var unpacker = new DeflateStream(file, CompressionMode.Decompress);
        unpacker.ReadExactly(pixels);
        return new AtlasPage(PageSize, PageLevels, pixels);
    }

    /// <summary>
    /// Closes the stream at the end, as Read does with its own.
    /// </summary>
    public void Write(Stream stream)
    {
        using var writer = new BinaryWriter(stream);
        writer.Write(Pages);
        writer.Write(PageSize);
        writer.Write(PageLevels);
        Write(writer, Sprites, sprite =>
        {
            writer.Write(sprite.Name);
            writer.Write(sprite.Folder);
            writer.Write(sprite.Page);
            Write(writer, sprite.UvMin, sprite.UvMax, sprite.Size, sprite.Offset, sprite.Drawn);
            // Four floats in the order X, Y, Z, W. Read takes them back as one vector and two
            // single floats, which are the same 16 bytes.
            Write(writer, new Vector2(sprite.Border.X, sprite.Border.Y), new Vector2(sprite.Border.Z, sprite.Border.W));
        });
        Write(writer, Fonts, font =>
        {
            writer.Write(font.Name);
            writer.Write(font.Page);
            // The 0 only fills up the pair; Read takes the whole vector and keeps its X. The
            // advance of a glyph is padded in the same way.
            Write(writer, new Vector2(font.Edge, font.Range), new Vector2(font.Ascent, font.Descent), new Vector2(font.CapHeight, 0));
            Write(writer, [.. font.Glyphs], glyph =>
            {
                // Written as a number because BinaryWriter encodes a char as UTF-8, with varying
                // length, and throws on a lone surrogate. A glyph thus takes 2 + 5 × 8 = 42 bytes.
                writer.Write((ushort)glyph.Key);
                Write(writer, glyph.Value.UvMin, glyph.Value.UvMax, glyph.Value.Offset, glyph.Value.Size, new Vector2(glyph.Value.Advance, 0));
            });
            Write(writer, [.. font.Kernings], pair =>
            {
                writer.Write(pair.Key);
                writer.Write(pair.Value);
            });
        });
    }

    public static PackedArt Read(Stream stream)
    {
        using var reader = new BinaryReader(stream);
        // Arguments and initializers run in the order in which they are written here, so moving
        // one of these lines changes which bytes it gets.
        return new PackedArt(
            reader.ReadInt32(),
            reader.ReadInt32(),
            reader.ReadInt32(),
            Read(reader, () => new Sprite
            {
                Name = reader.ReadString(),
                Folder = reader.ReadString(),
                Page = reader.ReadInt32(),
                UvMin = Vector(reader),
                UvMax = Vector(reader),
                Size = Vector(reader),
                Offset = Vector(reader),
                Drawn = Vector(reader),
                Border = new Vector4(Vector(reader), reader.ReadSingle(), reader.ReadSingle()),
            }),
            Read(reader, () =>
            {
                // Read into locals in file order, so that the initializer below can take the
                // vectors apart. The glyphs and kernings follow in the stream and must be read in
                // that order; a key that occurs twice makes ToDictionary throw.
                var (name, page, scale, height, capitals) = (reader.ReadString(), reader.ReadInt32(), Vector(reader), Vector(reader), Vector(reader));
                return new Font
                {
                    Name = name,
                    Page = page,
                    Edge = scale.X,
                    Range = scale.Y,
                    Ascent = height.X,
                    Descent = height.Y,
                    CapHeight = capitals.X,
                    Glyphs = Read(reader, () => KeyValuePair.Create(
                        (char)reader.ReadUInt16(),
                        new Glyph(Vector(reader), Vector(reader), Vector(reader), Vector(reader), Vector(reader).X))).ToDictionary(),
                    Kernings = Read(reader, () => KeyValuePair.Create(reader.ReadUInt32(), reader.ReadSingle())).ToDictionary(),
                };
            }));
    }

    private static void Write<T>(BinaryWriter writer, IReadOnlyCollection<T> items, Action<T> write)
    {
        writer.Write(items.Count);
        foreach (var item in items)
            write(item);
    }

    private static void Write(BinaryWriter writer, params ReadOnlySpan<Vector2> vectors)
    {
        foreach (var vector in vectors)
        {
            writer.Write(vector.X);
            writer.Write(vector.Y);
        }
    }

    /// <summary>
    /// The count comes first, and the callback must consume exactly one item, or everything after
    /// it is read from the wrong place.
    /// </summary>
    private static T[] Read<T>(BinaryReader reader, Func<T> read)
    {
        var items = new T[reader.ReadInt32()];
        for (var i = 0; i < items.Length; i++)
            items[i] = read();
        return items;
    }

    private static Vector2 Vector(BinaryReader reader) => new(reader.ReadSingle(), reader.ReadSingle());
}
