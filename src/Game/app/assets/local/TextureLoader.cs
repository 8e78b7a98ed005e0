/// <summary>
/// Shows a picture from a file among the assets, with its transparency from a second one if there is any. Components with
/// the same files share one picture.
/// </summary>
public sealed class TextureLoader : Component
{
    private static readonly PerHost<Dictionary<string, CManagedTexture>> ms_oTextureCache = new(() => []);

    private string? key;

    public TextAsset? m_RGBBytesFile { get; init; }

    /// <summary>Its red channel is the transparency.</summary>
    public TextAsset? m_AlphaBytesFile { get; init; }

    public Picture? m_LoadedTexture { get; private set; }

    /// <summary>Reads the picture and shows it on the image of this object.</summary>
    public void CreateAndReplaceMaterial()
    {
        LoadTexture();
        if (m_LoadedTexture != null && Get<Image>() is { } image)
            image.Sprite = Host.Current.Assets.Sprite(m_LoadedTexture);
    }

    public void LoadTexture()
    {
        if (m_RGBBytesFile != null)
            m_LoadedTexture = LoadTexture(m_RGBBytesFile, m_AlphaBytesFile);
    }

    public Picture? LoadTexture(TextAsset oRGBBytes, TextAsset? oAlphaBytes)
    {
        key = oAlphaBytes == null ? oRGBBytes.Name : $"{oRGBBytes.Name}/{oAlphaBytes.Name}";
        if (ms_oTextureCache.Value.TryGetValue(key, out var known))
        {
            known.UsageCount++;
            return known.Texture;
        }
        if (Host.Current.Pictures.Read(oRGBBytes.Bytes) is not { } picture)
            return null;
        if (oAlphaBytes != null && Host.Current.Pictures.Read(oAlphaBytes.Bytes) is { } alpha)
            for (var i = 0; i < Math.Min(picture.Pixels.Length, alpha.Pixels.Length); i++)
                picture.Pixels[i] = picture.Pixels[i].WithAlpha(alpha.Pixels[i].R);
        ms_oTextureCache.Value[key] = new CManagedTexture(picture) { UsageCount = 1 };
        return picture;
    }

    /// <summary>The last user to let go takes the picture along.</summary>
    public void FreeTexture()
    {
        if (key != null && ms_oTextureCache.Value.TryGetValue(key, out var used) && --used.UsageCount == 0)
            ms_oTextureCache.Value.Remove(key);
        (key, m_LoadedTexture) = (null, null);
    }

    protected override void HandleCreated() => CreateAndReplaceMaterial();

    protected override void HandleDestroyed() => FreeTexture();

    private sealed class CManagedTexture(Picture texture)
    {
        public Picture Texture { get; } = texture;
        public int UsageCount { get; set; }
    }
}
