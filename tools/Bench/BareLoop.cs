using System.Numerics;
using Engine;
using Raylib_cs;

namespace Bench;

/// <summary>What the engine is compared with: Raylib's own calls, with the same quads from the same pages.</summary>
internal sealed unsafe class BareLoop : IDisposable
{
    private const int MipmapBias = 0x4000;

    private readonly Texture2D[] pages;
    private readonly Quad[] quads;

    public BareLoop(AssetSource assets, ReadOnlySpan<Vertex> vertices)
    {
        pages = new Texture2D[assets.PageCount];
        quads = new Quad[vertices.Length / 4];
        for (var i = 0; i < quads.Length; i++)
        {
            var (low, high) = (vertices[i * 4], vertices[i * 4 + 2]);
            ref var page = ref pages[(int)low.Page];
            if (page.Id == 0)
                page = Load(assets.Page((int)low.Page));
            var (from, to) = (new Vector2(low.Uv.X, high.Uv.Y) * page.Width, new Vector2(high.Uv.X, low.Uv.Y) * page.Width);
            quads[i] = new Quad((int)low.Page, new Rectangle(from, to - from),
                new Rectangle(low.Position.X, Raylib.GetScreenHeight() - high.Position.Y, high.Position - low.Position));
        }
    }

    public void Draw()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        foreach (ref readonly var quad in quads.AsSpan())
            Raylib.DrawTexturePro(pages[quad.Page], quad.From, quad.To, Vector2.Zero, 0, Raylib_cs.Color.White);
        Raylib.EndDrawing();
    }

    public void Dispose()
    {
        foreach (var page in pages)
            if (page.Id != 0)
                Raylib.UnloadTexture(page);
    }

    private static Texture2D Load(AtlasPage page)
    {
        fixed (byte* pixels = page.Pixels.Span)
        {
            var texture = new Texture2D
            {
                Id = Rlgl.LoadTexture(pixels, page.Size, page.Size, PixelFormat.UncompressedR8G8B8A8, 1),
                Width = page.Size,
                Height = page.Size,
                Mipmaps = 1,
                Format = PixelFormat.UncompressedR8G8B8A8,
            };
            Raylib.GenTextureMipmaps(ref texture);
            Raylib.SetTextureFilter(texture, TextureFilter.Trilinear);
            // The engine's own preference for the larger mip level, in hundredths.
            Rlgl.TextureParameters(texture.Id, MipmapBias, -50);
            return texture;
        }
    }

    private readonly record struct Quad(int Page, Rectangle From, Rectangle To);
}
