/// <summary>The assets that ship with the game, by path in any letter case. What is no file or picture is a data object.</summary>
public static class ResourcesAsset
{
    // Shared by all who ask, since the game writes into some of them and expects to find that again.
    private static readonly PerHost<Dictionary<string, object>> data = new(() => new(StringComparer.OrdinalIgnoreCase));

    public static T? Load<T>(string path) where T : class
    {
        var assets = Host.Current.Assets;
        if (typeof(T) == typeof(Sprite))
            return assets.Sprite(path) as T;
        if (data.Value.TryGetValue(path, out var known))
            return known as T;
        if (assets.Bytes(path.ToLowerInvariant()) is not { } bytes)
            return null;

        var file = new TextAsset(path[(path.LastIndexOf('/') + 1)..], bytes);
        if (typeof(T) == typeof(TextAsset))
            return file as T;
        var loaded = DataAsset.Read<T>(file.Text);
        data.Value[path] = loaded;
        return loaded;
    }
}
