/*
 * Renders one drawing at each of the listed sizes and writes the PNG images into a single icon
 * file: header, then one entry for each image, then the images in the same order.
 */
using SkiaSharp;
using Svg.Skia;

namespace Content;

public sealed class IconCommand : ICommand
{
    private const int HeaderLength = 6, EntryLength = 16;

    private static readonly int[] Sizes = [16, 24, 32, 48, 64, 256];

    public string Name => "icon";

    public string Help => "DRAWING FILE  makes the icon of a Windows program from a square drawing";

    public int Run(string[] arguments)
    {
        if (arguments is not [var drawing, var file])
        {
            Console.Error.WriteLine(Help);
            return 2;
        }
        using var svg = new SKSvg();
        var picture = svg.Load(drawing) ?? throw new FormatException($"{drawing} can't be read");
        // All images are made before the file is created, because the entries need their lengths;
        // a drawing that fails also leaves an existing icon untouched.
        var images = Array.ConvertAll(Sizes, size => Png(picture, size));

        using var icon = new BinaryWriter(File.Create(file));
        // Three little-endian 16-bit numbers: reserved 0, type 1 for an icon, and the image count.
        icon.Write([0, 0, 1, 0, (byte)Sizes.Length, 0]);
        // The first image follows the header and all entries: 6 + 16 * 6 = 102 bytes from the
        // start of the file.
        var start = HeaderLength + EntryLength * Sizes.Length;
        foreach (var (size, image) in Sizes.Zip(images))
        {
            // Width and height, where 0 means 256; no palette, one plane, 32 bits a pixel.
            icon.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]);
            icon.Write(image.Length);
            icon.Write(start);
            start += image.Length;
        }
        Array.ForEach(images, icon.Write);
        return 0;
    }

    private static byte[] Png(SKPicture picture, int size)
    {
        using var bitmap = new SKBitmap(size, size);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        // Only the width sets the scale, which is why the drawing must be square.
        canvas.Scale(size / picture.CullRect.Width);
        canvas.DrawPicture(picture);
        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
