namespace Engine.Desktop;

/// <summary>
/// The pages of the atlas as layers of one texture, so that any two sprites fit into one draw call; the loose page is the last layer.
/// The first frames wait only for the pages that they show, and at half their size: a software driver needs half a second to reserve room
/// for the whole. The others follow one a frame, so that nothing stutters later.
/// </summary>
internal sealed unsafe class PageTexture : IDisposable
{
    /// <summary>A start-up does its work in these, and then waits for a moment: the long reservation falls into that wait.</summary>
    private const int HalfSizeFrames = 4;

    private readonly Gl gl;
    private readonly AssetSource assets;
    private readonly Task<AtlasPage>?[] waiting;
    private readonly bool[] isUploaded;
    private readonly int size, levels;
    private uint id;
    private int looseVersion, frames;

    /// <summary>The largest mip level that the texture holds.</summary>
    private int firstLevel;

    /// <param name="pages">From <see cref="Unpack"/>. Each is let go once it is uploaded at its full size.</param>
    public PageTexture(Gl gl, AssetSource assets, Task<AtlasPage>[] pages)
    {
        (this.gl, this.assets, waiting, isUploaded) = (gl, assets, [.. pages], new bool[pages.Length]);
        (size, levels) = (pages[0].Result.Size, pages[0].Result.Levels);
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
    /// <param name="isScreenshot">Gets the full size even among the first frames.</param>
    public void Bind(ReadOnlySpan<Vertex> quads, bool isScreenshot)
    {
        var wantsFullSize = isScreenshot || frames++ >= HalfSizeFrames;
        if (id == 0 || firstLevel > 0 && wantsFullSize)
            Reserve(wantsFullSize ? 0 : 1);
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
        if (firstLevel == 0 && Array.FindIndex(waiting, static page => page is { IsCompleted: true }) is >= 0 and var ready)
            Fetch(ready);
    }

    public void Dispose()
    {
        fixed (uint* ids = &id)
            gl.DeleteTextures(1, ids);
    }

    private void Reserve(int level)
    {
        Dispose();
        (firstLevel, looseVersion) = (level, 0);
        Array.Clear(isUploaded);
        fixed (uint* ids = &id)
            gl.GenTextures(1, ids);
        gl.BindTexture(Gl.TextureArray, id);
        gl.TexParameter(Gl.TextureArray, Gl.MaxLevel, levels - 1 - firstLevel);
        gl.TexParameter(Gl.TextureArray, Gl.MinFilter, Gl.LinearMipmapLinear);
        gl.TexParameter(Gl.TextureArray, Gl.MagFilter, Gl.Linear);
        gl.TexParameter(Gl.TextureArray, Gl.WrapS, Gl.ClampToEdge);
        gl.TexParameter(Gl.TextureArray, Gl.WrapT, Gl.ClampToEdge);
        // In a window a little smaller than the reference screen the full sprites look crisper than the halved ones.
        gl.TexParameterFloat(Gl.TextureArray, Gl.LodBias, -0.5f);
        // Last, since drivers then reserve the right number of levels at once.
        for (; level < levels; level++)
            gl.TexImage3D(Gl.TextureArray, level - firstLevel, Gl.Rgba8, size >> level, size >> level, waiting.Length + 1, 0, Gl.Rgba, Gl.UnsignedByte, null);
    }

    private void Fetch(int page)
    {
        if (isUploaded[page])
            return;
        Upload(waiting[page]!.Result, page);
        isUploaded[page] = true;
        if (firstLevel == 0)
            waiting[page] = null;
    }

    private void Upload(AtlasPage page, int layer)
    {
        fixed (byte* first = page.Pixels.Span)
        {
            var at = first;
            for (var (level, width) = (0, size); level < levels; level++, width /= 2)
            {
                if (level >= firstLevel)
                    gl.TexSubImage3D(Gl.TextureArray, level - firstLevel, 0, 0, layer, width, width, 1, Gl.Rgba, Gl.UnsignedByte, at);
                at += width * width * 4;
            }
        }
    }
}
