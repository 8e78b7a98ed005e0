/// <summary>Pictures as files in the game's own folder.</summary>
public static class TextureUtility
{
    /// <summary>Writes it as PNG.</summary>
    public static void SaveTexture(string path, Picture tex)
    {
        if (Host.Current.Pictures.WritePng(tex) is { } file)
            Host.Current.Storage.Write(path, file);
        else
            Host.Current.Log.Error($"The picture {path} could not be written.");
    }

    /// <summary>Reads a PNG or JPEG; none when there is no such file.</summary>
    public static Picture? LoadTexture(string path) =>
        Host.Current.Storage.Read(path) is { } file ? Host.Current.Pictures.Read(file) : null;
}
