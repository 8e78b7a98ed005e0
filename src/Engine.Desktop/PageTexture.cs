namespace Engine.Desktop;

/// <summary>All pages of the atlas as layers of one texture, so that any two pictures fit into one draw call. A page is uploaded when something first draws from it.</summary>
internal sealed unsafe class PageTexture(Gl gl, AssetSource assets) : IDisposable
{
    private bool[] uploaded = [];
    private uint id;

    public void Bind() => gl.BindTexture(Gl.TextureArray, id);

    public void Need(ReadOnlySpan<Vertex> vertices)
    {
        for (var i = 0; i < vertices.Length; i += 4)
        {
            var page = (int)vertices[i].Page;
            if (vertices[i].Range >= 0 && (page >= uploaded.Length || !uploaded[page]))
                Upload(page);
        }
    }

    public void Dispose()
    {
        fixed (uint* ids = &id)
            gl.DeleteTextures(1, ids);
    }

    private void Upload(int index)
    {
        var page = assets.Page(index);
        if (id == 0)
            Create(page);
        uploaded[index] = true;
        Bind();
        var pixels = page.Kind == AtlasPageKind.Pictures ? page.Pixels : Widen(page.Pixels);
        fixed (byte* first = pixels)
        {
            var at = first;
            for (var (level, size) = (0, page.Size); level < page.Levels; level++, size /= 2)
            {
                gl.TexSubImage3D(Gl.TextureArray, level, 0, 0, index, size, size, 1, Gl.Rgba, Gl.UnsignedByte, at);
                at += size * size * 4;
            }
        }
    }

    private void Create(AtlasPage like)
    {
        uploaded = new bool[assets.PageCount];
        fixed (uint* ids = &id)
            gl.GenTextures(1, ids);
        Bind();
        for (var (level, size) = (0, like.Size); level < like.Levels; level++, size /= 2)
            gl.TexImage3D(Gl.TextureArray, level, Gl.Rgba8, size, size, uploaded.Length, 0, Gl.Rgba, Gl.UnsignedByte, null);
        gl.TexParameter(Gl.TextureArray, Gl.MaxLevel, like.Levels - 1);
        gl.TexParameter(Gl.TextureArray, Gl.MinFilter, Gl.LinearMipmapLinear);
        gl.TexParameter(Gl.TextureArray, Gl.MagFilter, Gl.Linear);
        gl.TexParameter(Gl.TextureArray, Gl.WrapS, Gl.ClampToEdge);
        gl.TexParameter(Gl.TextureArray, Gl.WrapT, Gl.ClampToEdge);
        // In a window a little smaller than the reference screen the full pictures look crisper than the halved ones.
        gl.TexParameterFloat(Gl.TextureArray, Gl.LodBias, -0.5f);
    }

    /// <summary>A distance in all four channels lets glyphs and pictures share one shader without a branch.</summary>
    private static byte[] Widen(byte[] distances)
    {
        var wide = new byte[distances.Length * 4];
        var pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(wide.AsSpan());
        for (var i = 0; i < distances.Length; i++)
            pixels[i] = distances[i] * 0x01010101u;
        return wide;
    }
}
