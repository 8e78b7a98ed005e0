namespace Engine.Desktop;

/// <summary>
/// The pages of the atlas as layers of one texture, so that any two sprites fit into one draw call; the loose page is the last layer.
/// The first frame waits only for the pages that it shows. The others follow one a frame, so that nothing stutters later.
/// </summary>
internal sealed unsafe class PageTexture : IDisposable
{
    private readonly Gl gl;
    private readonly AssetSource assets;
    private readonly Task<AtlasPage>?[] waiting;
    private readonly uint id;
    private int looseVersion;
    private bool hasDrawn;

    /// <param name="pages">From <see cref="Unpack"/>. Each is let go once it is uploaded.</param>
    public PageTexture(Gl gl, AssetSource assets, Task<AtlasPage>[] pages)
    {
        (this.gl, this.assets, waiting) = (gl, assets, [.. pages]);
        var like = pages[0].Result;
        fixed (uint* ids = &id)
            gl.GenTextures(1, ids);
        gl.BindTexture(Gl.TextureArray, id);
        gl.TexParameter(Gl.TextureArray, Gl.MaxLevel, like.Levels - 1);
        gl.TexParameter(Gl.TextureArray, Gl.MinFilter, Gl.LinearMipmapLinear);
        gl.TexParameter(Gl.TextureArray, Gl.MagFilter, Gl.Linear);
        gl.TexParameter(Gl.TextureArray, Gl.WrapS, Gl.ClampToEdge);
        gl.TexParameter(Gl.TextureArray, Gl.WrapT, Gl.ClampToEdge);
        // In a window a little smaller than the reference screen the full sprites look crisper than the halved ones.
        gl.TexParameterFloat(Gl.TextureArray, Gl.LodBias, -0.5f);
        // Last, since drivers then reserve the right number of levels at once.
        for (var (level, size) = (0, like.Size); level < like.Levels; level++, size /= 2)
            gl.TexImage3D(Gl.TextureArray, level, Gl.Rgba8, size, size, pages.Length + 1, 0, Gl.Rgba, Gl.UnsignedByte, null);
    }

    /// <summary>Reads all pages in the background, the font's and the first before the others: the first frame shows those.</summary>
    public static Task<AtlasPage>[] Unpack(AssetSource assets)
    {
        var pages = new Task<AtlasPage>[assets.PageCount];
        foreach (var page in Enumerable.Range(0, pages.Length).OrderBy(page => (page + 1) % pages.Length))
            pages[page] = Task.Run(() => assets.Page(page));
        return pages;
    }

    /// <summary>Makes it the texture to draw with, with all pages that the quads show.</summary>
    public void Bind(ReadOnlySpan<Vertex> quads)
    {
        gl.BindTexture(Gl.TextureArray, id);
        if (assets.Loose is { } loose && loose.Version != looseVersion)
        {
            Upload(loose.Finish(), waiting.Length);
            looseVersion = loose.Version;
        }
        if (Array.TrueForAll(waiting, static page => page == null))
            return;
        for (var i = 0; i < quads.Length; i += 4)
            if (quads[i].Range >= 0 && quads[i].Page < waiting.Length)
                Fetch((int)quads[i].Page);
        if (hasDrawn && Array.FindIndex(waiting, static page => page is { IsCompleted: true }) is >= 0 and var ready)
            Fetch(ready);
        hasDrawn = true;
    }

    public void Dispose()
    {
        fixed (uint* ids = &id)
            gl.DeleteTextures(1, ids);
    }

    private void Fetch(int page)
    {
        if (waiting[page] is { } unpacking)
            Upload(unpacking.Result, page);
        waiting[page] = null;
    }

    private void Upload(AtlasPage page, int layer)
    {
        fixed (byte* first = page.Pixels.Span)
        {
            var at = first;
            for (var (level, size) = (0, page.Size); level < page.Levels; level++, size /= 2)
            {
                gl.TexSubImage3D(Gl.TextureArray, level, 0, 0, layer, size, size, 1, Gl.Rgba, Gl.UnsignedByte, at);
                at += size * size * 4;
            }
        }
    }
}
