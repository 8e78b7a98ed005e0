/// <summary>The assets that ship with the game, by path in any letter case. What is no template, file, picture or sound is a data object.</summary>
public static class ResourcesAsset
{
    // Shared by all who ask, since the game writes into some of them and expects to find that again.
    private static readonly PerHost<Dictionary<string, object>> data = new(() => new(StringComparer.OrdinalIgnoreCase));

    /// <summary>The asset, or none. A template comes as the function that makes an instance of it.</summary>
    public static T? Load<T>(string path) where T : class
    {
        var assets = Host.Current.Assets;
        if (typeof(T) == typeof(Func<SceneObject>))
            return Template(path) as T;
        if (typeof(T) == typeof(Sprite))
            return assets.Sprite(path) as T;
        if (typeof(T) == typeof(Font))
            return assets.Font(path) as T;
        if (typeof(T) == typeof(AudioClip))
            return assets.Clip(path) as T;
        if (data.Value.TryGetValue(path, out var known) && known is T)
            return known as T;
        if (assets.Bytes(path.ToLowerInvariant()) is not { } bytes)
            return null;

        var loaded = Read<T>(path[(path.LastIndexOf('/') + 1)..], bytes);
        if (loaded is not TextAsset)
            data.Value[path] = loaded;
        return loaded;
    }

    /// <summary>All pictures of an atlas.</summary>
    public static IReadOnlyList<Sprite> LoadAll(string path) => Host.Current.Assets.Sprites(path);

    /// <summary>The next one who asks gets a fresh object.</summary>
    public static void UnloadAsset(object asset)
    {
        foreach (var (path, known) in data.Value)
            if (known == asset)
                data.Value.Remove(path);
    }

    /// <summary>Turns a file into what it stands for.</summary>
    internal static T Read<T>(string name, byte[] bytes) where T : class
    {
        var file = new TextAsset(name, bytes);
        return file as T ?? DataAsset.Read<T>(file.Text);
    }

    private static Func<SceneObject>? Template(string path)
    {
        var templates = Host.Current.Templates;
        return !templates.Has(path) ? null : () =>
        {
            var made = templates.Build(path);
            made.Name += "(Clone)";
            return made;
        };
    }
}
