/*
 * Converts between picture files in memory and Picture, whose pixels hold channels from 0 to 1.
 * Read decodes with Raylib, WritePng encodes with Raylib, and WriteJpeg uses StbImageWriteSharp.
 * Both writers get their bytes from Channels, while memory that Raylib allocates is freed here by
 * hand.
 */
using Raylib_cs;
using StbImageWriteSharp;

namespace Engine.Desktop;

/// <summary>Picture files by way of Raylib, which needs no window for them.</summary>
public sealed unsafe class DesktopPictures : PictureFiles
{
    private const int JpegQuality = 75;

    /// <summary>
    /// Any file that doesn't begin with 0x89 is tried as a JPEG, and one that can't be decoded
    /// gives null.
    /// </summary>
    public override Picture? Read(byte[] file)
    {
        // PNG files begin with 0x89, JPEG files with 0xff.
        var image = Raylib.LoadImageFromMemory(file is [0x89, ..] ? ".png" : ".jpg", file);
        if (!Raylib.IsImageValid(image))
            return null;

        // A separate copy with 8 bits for each channel, whatever the image's own format, so both
        // the colours and the image have to be freed.
        var colors = Raylib.LoadImageColors(image);
        var pixels = new Color[image.Width * image.Height];
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = new Color(colors[i].R / 255f, colors[i].G / 255f, colors[i].B / 255f, colors[i].A / 255f);
        Raylib.UnloadImageColors(colors);
        Raylib.UnloadImage(image);
        return new Picture(image.Width, image.Height, pixels);
    }

    public override byte[]? WritePng(Picture picture)
    {
        fixed (byte* data = Channels(picture))
        {
            // Borrows the pinned managed array, so it must not be unloaded through Raylib, and it
            // is valid only inside the fixed block.
            var image = new Raylib_cs.Image
            {
                Data = data, Width = picture.Width, Height = picture.Height, Mipmaps = 1,
                Format = PixelFormat.UncompressedR8G8B8A8,
            };
            var size = 0;
            using var type = ".png".ToUtf8Buffer();
            var file = Raylib.ExportImageToMemory(image, type.AsPointer(), &size);
            if (file == null)
                return null;

            // Copied first, because the native memory is gone after MemFree.
            var result = new ReadOnlySpan<byte>(file, size).ToArray();
            Raylib.MemFree(file);
            return result;
        }
    }

    /// <summary>Raylib reads the format, but can't write it.</summary>
    public override byte[]? WriteJpeg(Picture picture)
    {
        var file = new MemoryStream();
        new ImageWriter().WriteJpg(Channels(picture), picture.Width, picture.Height, ColorComponents.RedGreenBlueAlpha, file, JpegQuality);
        return file.ToArray();
    }

    /// <summary>
    /// Four bytes for each pixel, in the order red, green, blue, alpha and in the order of the
    /// picture's pixels.
    /// </summary>
    private static byte[] Channels(Picture picture)
    {
        var bytes = new byte[picture.Pixels.Length * 4];
        for (var i = 0; i < picture.Pixels.Length; i++)
        {
            // Clamped before the cast, so that 1.2 becomes 255 instead of wrapping around; 0.5
            // gives 127.5 and rounds to 128.
            var channels = picture.Pixels[i].Vector * 255;
            for (var c = 0; c < 4; c++)
                bytes[4 * i + c] = (byte)MathF.Round(Math.Clamp(channels[c], 0, 255));
        }
        return bytes;
    }
}
