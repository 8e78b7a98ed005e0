namespace Engine.Desktop;

/// <summary>
/// The pages of the atlas as layers of one texture, so that any two pictures fit into one draw call. It has room for all
/// from the start, and each page is uploaded when it first shows.
/// </summary>
internal sealed unsafe class PageTexture : IDisposable
{
    /// <summary>As many as the shader knows.</summary>
    private const int MostPages = 64;

    private const float None = -1;

    private readonly Gl gl;
    private readonly AssetSource assets;
    private readonly float[] layers;
    private uint id;
    private int levels, room, used, looseVersion;

    public PageTexture(Gl gl, AssetSource assets)
    {
        if (assets.PageCount >= MostPages)
            throw new InvalidOperationException($"The atlas has {assets.PageCount} pages, but the shader knows only {MostPages}.");
        (this.gl, this.assets) = (gl, assets);
        layers = new float[assets.PageCount + 1];
        Array.Fill(layers, None);
    }

    /// <summary>The layer of each page.</summary>
    public ReadOnlySpan<float> Layers => layers;

    /// <summary>Makes it the texture to draw with, with all pages that the quads show.</summary>
    public void Bind(ReadOnlySpan<Vertex> quads)
    {
        var missing = used < layers.Length ? CountMissing(quads) : 0;
        if (used + missing > room)
            Create(assets.PageCount + (assets.Loose == null ? 0 : 1));
        gl.BindTexture(Gl.TextureArray, id);
        if (assets.Loose is { } loose && loose.Version != looseVersion && layers[^1] != None)
            Upload(loose.Finish(), (int)layers[^1]);
        looseVersion = assets.Loose?.Version ?? 0;
        if (missing == 0)
            return;
        for (var i = 0; i < quads.Length; i += 4)
            if (IsMissing(quads[i]))
            {
                var page = (int)quads[i].Page;
                Upload(page < assets.PageCount ? assets.Page(page) : assets.Loose!.Finish(), used);
                layers[page] = used++;
            }
    }

    public void Dispose()
    {
        fixed (uint* ids = &id)
            gl.DeleteTextures(1, ids);
    }

    private bool IsMissing(in Vertex corner) => corner.Range >= 0 && layers[(int)corner.Page] == None;

    private int CountMissing(ReadOnlySpan<Vertex> quads)
    {
        var seen = 0ul;
        for (var i = 0; i < quads.Length; i += 4)
            if (IsMissing(quads[i]))
                seen |= 1ul << (int)quads[i].Page;
        return BitOperations.PopCount(seen);
    }

    private void Create(int count)
    {
        var like = assets.Page(0);
        if (room > 0)
            Dispose();
        (room, used, levels) = (count, 0, like.Levels);
        Array.Fill(layers, None);
        fixed (uint* ids = &id)
            gl.GenTextures(1, ids);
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
            gl.TexImage3D(Gl.TextureArray, level, Gl.Rgba8, size, size, room, 0, Gl.Rgba, Gl.UnsignedByte, null);
    }

    private void Upload(AtlasPage page, int layer)
    {
        fixed (byte* first = page.Pixels.Span)
        {
            var at = first;
            for (var (level, size) = (0, page.Size); level < levels; level++, size /= 2)
            {
                gl.TexSubImage3D(Gl.TextureArray, level, 0, 0, layer, size, size, 1, Gl.Rgba, Gl.UnsignedByte, at);
                at += size * size * 4;
            }
        }
        GC.KeepAlive(page);
    }
}
