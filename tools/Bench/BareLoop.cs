/*
 * Replays one fixed set of quads through Raylib's immediate calls. The constructor turns the
 * vertices into window pixels and uploads the pages that they use, which leaves Draw nothing to do
 * but send corners. A Raylib window must be open from the constructor until Dispose, which frees
 * the textures.
 */
using System.Numerics;
using Engine;
using Raylib_cs;

namespace Bench;

/// <summary>What the engine is compared with: Raylib's own calls, with the same quads from the same pages.</summary>
internal sealed unsafe class BareLoop : IDisposable
{
    private const int MipmapBias = 0x4000;

    private readonly Texture2D[] pages;
    private readonly Vertex[] corners;

    public BareLoop(Host host, ReadOnlySpan<Vertex> vertices)
    {
        pages = new Texture2D[host.Assets.PageCount];
        corners = vertices.ToArray();
        var scale = Raylib.GetRenderHeight() / host.Screen.Height;
        foreach (ref var corner in corners.AsSpan())
        {
            // Turns y over, since Raylib counts it downwards, and scales to pixels: at a screen
            // height of 1000 and a render height of 2000, y 100 becomes (1000 - 100) * 2 = 1800.
            corner = corner with { Position = new Vector2(corner.Position.X, host.Screen.Height - corner.Position.Y) * scale };
            if (pages[(int)corner.Page].Id == 0)
                pages[(int)corner.Page] = Load(host.Assets.Page((int)corner.Page));
        }
    }

    public void Draw()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Rlgl.DisableBackfaceCulling();
        // Four corners make a quad; a length that is no multiple of four would make the last
        // AsSpan throw.
        for (var i = 0; i < corners.Length; i += 4)
        {
            Rlgl.SetTexture(pages[(int)corners[i].Page].Id);
            Rlgl.Begin(DrawMode.Quads);
            foreach (ref readonly var corner in corners.AsSpan(i, 4))
            {
                // Red is the lowest byte and alpha the highest: 0x80FF0000 is blue at half
                // opacity.
                Rlgl.Color4ub((byte)corner.Color, (byte)(corner.Color >> 8), (byte)(corner.Color >> 16), (byte)(corner.Color >> 24));
                Rlgl.TexCoord2f(corner.Uv.X, corner.Uv.Y);
                Rlgl.Vertex2f(corner.Position.X, corner.Position.Y);
            }
            Rlgl.End();
        }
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
            // Comes before the filter, because Raylib falls back to bilinear for a texture with a
            // single mip level.
            Raylib.GenTextureMipmaps(ref texture);
            Raylib.SetTextureFilter(texture, TextureFilter.Trilinear);
            // The engine's own preference for the larger mip level, in hundredths.
            Rlgl.TextureParameters(texture.Id, MipmapBias, -50);
            return texture;
        }
    }
}
