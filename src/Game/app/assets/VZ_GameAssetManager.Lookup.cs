using TamselFramework;

public sealed partial class VZ_GameAssetManager
{
    public const string SheetFolder = "Assets/DrumoCore/Resources/Json/";

    private const string BuiltInPrefix = "assets/resources/";
    private const string BundlePrefix = "assets/";

    private readonly Dictionary<string, object> _recycleCache = [];
    private readonly Dictionary<string, object> _unRecycleCache = [];

    /// <summary>
    /// The asset at a path in any letter case, or none. Once the download has ended, the asset table says what lies in a
    /// bundle; all else ships with the game. Paths that begin with "assets/" are found in bundles only.
    /// </summary>
    /// <param name="fromBundle">Changes nothing.</param>
    public T? LoadAsset<T>(string path, bool fromBundle = false) where T : class
    {
        path = path.ToLowerInvariant();
        if (IsDownloadEnd() && mAssetMap.TryGetValue(path, out var key) && mAssetBundleDic.TryGetValue(key, out var bundle))
            return bundle.LoadAsset<T>(path[(path.LastIndexOf('/') + 1)..]);
        if (path.StartsWith(BuiltInPrefix, StringComparison.Ordinal))
            return ResourcesAsset.Load<T>(path.Replace(BuiltInPrefix, ""));
        return path.StartsWith(BundlePrefix, StringComparison.Ordinal) ? null : ResourcesAsset.Load<T>(path);
    }

    /// <summary>The function that makes an instance, not yet in the tree; or none.</summary>
    public static Func<SceneObject>? LoadPrefab(string path, bool fromBundle = false) => Instance.LoadAsset<Func<SceneObject>>(path, fromBundle);

    public static Func<SceneObject>? LoadUIPrefab(string name, bool fromBundle = false) => LoadPrefab("UI/" + name, fromBundle);

    /// <summary>A new instance in the running scene.</summary>
    /// <exception cref="KeyNotFoundException">There is no such template.</exception>
    public static SceneObject LoadGameObject(string path, bool fromBundle = false) => Host.Current.Templates.Instantiate(path);

    public static SceneObject LoadUIGameObject(string name, bool fromBundle = false) => LoadGameObject("UI/" + name, fromBundle);

    /// <summary>A component of the template itself, to read its values; none of its handlers ever run.</summary>
    public static T? LoadComponent<T>(string path) where T : Component => Host.Current.Templates.Sample(path)?.Get<T>();

    public static Sprite? LoadSprite(string path, bool fromBundle = false) => Instance.LoadAsset<Sprite>(path, fromBundle);

    /// <summary>The picture on the template.</summary>
    public static Sprite? LoadSpriteFromPrefab(string path, bool fromBundle = false) => LoadComponent<Image>(path)?.Sprite;

    public static SceneObject? LoadGameObjectFromPool(string picName) => PoolManager.Spawn(picName);

    public static Sprite? LoadSpriteFromPool(string picName)
    {
        if (LoadGameObjectFromPool(picName) is not { } lent)
            return null;
        var sprite = lent.Get<Image>()?.Sprite;
        PoolManager.Despawn(lent);
        return sprite;
    }

    public static Font? LoadFontAsset(string path, bool unRecycle = false) => Instance.LoadAsset<Font>(path);

    /// <summary>A picture out of an atlas that ships with the game.</summary>
    public Sprite? LoadAtlasSprite(string atlasPath, string spriteName)
    {
        var atlas = TrimPathStringStatic(atlasPath);
        var key = $"{atlas}_{spriteName}";
        if (GetCache<Sprite>(key) is { } known)
            return known;

        var sprites = ResourcesAsset.LoadAll(atlas);
        if (sprites.Count == 0)
            GameDebug.LogError("[XQ_GameAssetManager] Resources.LoadAtlas null : " + atlas);
        foreach (var sprite in sprites)
            AddCache($"{atlas}_{sprite.Name}", sprite, unRecycle: false);
        return GetCache<Sprite>(key);
    }

    /// <summary>Drops everything up to "Resources/", and the ending.</summary>
    public static string TrimPathStringStatic(string path)
    {
        path = path.Replace('\\', '/');
        var root = path.IndexOf("Resources/", StringComparison.Ordinal);
        if (root >= 0)
            path = path[(root + "Resources/".Length)..];
        var ending = path.LastIndexOf('.');
        return ending < 0 ? path : path[..ending];
    }

    public T? GetCache<T>(string path) where T : class =>
        (_unRecycleCache.GetValueOrDefault(path) ?? _recycleCache.GetValueOrDefault(path)) as T;

    public void AddCache(string path, object? obj, bool unRecycle)
    {
        if (obj != null)
            (unRecycle ? _unRecycleCache : _recycleCache)[path] = obj;
    }

    /// <summary>The text of a tutorial sheet; empty when there is none, as before the download has ended.</summary>
    public string GetSheetContent(string path) => LoadAsset<TextAsset>(SheetFolder + path)?.Text ?? "";

    public bool HaveBundle(string bundleName) => mAssetBundleDic.ContainsKey(bundleName);

    /// <summary>Unloads bundles. They stay listed and give nothing more; what was taken from them stays good.</summary>
    public void UnloadAsset(List<string> bundleKeys)
    {
        foreach (var key in bundleKeys)
            mAssetBundleDic.GetValueOrDefault(key)?.Unload();
    }

    public void SwitchBundleByNewScene(int sceneKind)
    {
        if (sceneKind == 0)
            UnloadAsset(["GameMainMenu", "Friend"]);
    }
}
