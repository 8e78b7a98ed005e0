/// <summary>Blurs a picture, first along its rows and then along its columns.</summary>
public static class VZ_TextureUtility
{
    /// <summary>The square root of 2 pi.</summary>
    public const float SQRT2PI = 2.5066283f;

    /// <summary>The weights of the 2r + 1 pixels around one; together they are 1.</summary>
    public static float[] Gauss(int r)
    {
        var sigma = r / 3f;
        var kernel = new float[2 * r + 1];
        for (var i = 0; i < kernel.Length; i++)
            kernel[i] = MathF.Exp(-(i - r) * (i - r) / (2 * sigma * sigma)) / (sigma * SQRT2PI);
        Normalization(kernel);
        return kernel;
    }

    public static void Normalization(float[] kernel)
    {
        var sum = kernel.Sum();
        for (var i = 0; i < kernel.Length; i++)
            kernel[i] /= sum;
    }

    /// <summary>The pixel <paramref name="offs"/> away, mirrored at both ends of the line.</summary>
    public static int Edge(int i, int offs, int limit)
    {
        var index = i + offs;
        var mirrored = index < 0 ? -index : index < limit ? index : 2 * limit - 1 - index;
        return Math.Clamp(mirrored, 0, limit - 1);
    }

    /// <summary>Changes the colours of the picture; its alpha stays.</summary>
    public static void GaussianTextrue(Picture texture, int radius)
    {
        var kernel = Gauss(radius);
        var (width, height, pixels) = (texture.Width, texture.Height, texture.Pixels);
        var rows = new Vector4[pixels.Length];

        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                for (var k = 0; k < kernel.Length; k++)
                    rows[y * width + x] += kernel[k] * pixels[y * width + Edge(x, k - radius, width)].Vector;

        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                var sum = Vector4.Zero;
                for (var k = 0; k < kernel.Length; k++)
                    sum += kernel[k] * rows[Edge(y, k - radius, height) * width + x];

                ref var pixel = ref pixels[y * width + x];
                pixel = new Color(Vector4.Clamp(sum, Vector4.Zero, Vector4.One)).WithAlpha(pixel.A);
            }
    }
}
