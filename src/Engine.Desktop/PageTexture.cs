namespace Engine.Desktop;

/// <summary>
/// All pages of the atlas as layers of one texture, so that any two pictures fit into one draw call. The pages are
/// read while the window opens. What the first picture needs is uploaded at once, the rest one page a frame.
/// </summary>
internal sealed unsafe class PageTexture : IDisposable
{
    private readonly Task<AtlasPage>?[] read;
    private Gl? gl;
    private uint id;
    private int levels, waiting;

    public PageTexture(AssetSource assets)
    {
        read = new Task<AtlasPage>[assets.PageCount];
        for (var i = 0; i < read.Length; i++)
        {
            var index = i;
            read[i] = Task.Run(() => assets.Page(index));
        }
        waiting = read.Length;
    }

    /// <summary>Makes it the texture to draw with, with all pages that the quads show.</summary>
    public void Bind(Gl functions, ReadOnlySpan<Vertex> quads)
    {
        if (waiting == 0)
        {
            functions.BindTexture(Gl.TextureArray, id);
            return;
        }
        gl = functions;
        if (id == 0)
            Create(read[0]!.Result);
        gl.BindTexture(Gl.TextureArray, id);
        var before = waiting;
        for (var i = 0; i < quads.Length; i += 4)
            if (quads[i].Range >= 0 && read[(int)quads[i].Page] != null)
                Upload((int)quads[i].Page);
        if (waiting == before)
            Upload(Array.FindIndex(read, page => page != null));
    }

    public void Dispose()
    {
        if (gl != null)
            fixed (uint* ids = &id)
                gl.DeleteTextures(1, ids);
    }

    private void Create(AtlasPage like)
    {
        levels = like.Levels;
        fixed (uint* ids = &id)
            gl!.GenTextures(1, ids);
        gl.BindTexture(Gl.TextureArray, id);
        gl.TexParameter(Gl.TextureArray, Gl.MaxLevel, levels - 1);
        gl.TexParameter(Gl.TextureArray, Gl.MinFilter, Gl.LinearMipmapLinear);
        gl.TexParameter(Gl.TextureArray, Gl.MagFilter, Gl.Linear);
        gl.TexParameter(Gl.TextureArray, Gl.WrapS, Gl.ClampToEdge);
        gl.TexParameter(Gl.TextureArray, Gl.WrapT, Gl.ClampToEdge);
        // In a window a little smaller than the reference screen the full pictures look crisper than the halved ones.
        gl.TexParameterFloat(Gl.TextureArray, Gl.LodBias, -0.5f);
        // Last, since drivers then reserve the right number of levels at once.
        for (var (level, size) = (0, like.Size); level < levels; level++, size /= 2)
            gl.TexImage3D(Gl.TextureArray, level, Gl.Rgba8, size, size, read.Length, 0, Gl.Rgba, Gl.UnsignedByte, null);
    }

    private void Upload(int index)
    {
        var page = read[index]!.Result;
        read[index] = null;
        waiting--;
        fixed (byte* first = page.Pixels)
        {
            var at = first;
            for (var (level, size) = (0, page.Size); level < levels; level++, size /= 2)
            {
                gl!.TexSubImage3D(Gl.TextureArray, level, 0, 0, index, size, size, 1, Gl.Rgba, Gl.UnsignedByte, at);
                at += size * size * 4;
            }
        }
    }
}
