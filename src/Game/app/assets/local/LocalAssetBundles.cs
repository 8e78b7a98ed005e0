/*
 * Looks up assets in bundles that each host keeps in a dictionary by bundle type, and reads single
 * bundles, plain or encrypted, from the host's assets. The lookups ask the advance bundle first
 * and the ordinary one second, and give null or an empty list when neither has the asset. The
 * methods that read a bundle hand it to the caller without storing it, so the lookups find only
 * what someone has put into AssetBundles.
 */
using System.Text;

/// <summary>Bundles that ship with the game, plain or encrypted. There are none now, so the hooks of the start load nothing.</summary>
public static class LocalAssetBundles
{
    public const string localAssetBundleFolder = "LocalAssetBundles";
    public const string LocalEncryptedAssetBundleFolder = "GameAssets";

    private static readonly PerHost<Dictionary<EAssetBundleType, AssetBundle>> assetBundles = new(() => new(6));

    public static readonly IReadOnlyDictionary<EAssetBundleType, string> AssetBundleFileNames = new Dictionary<EAssetBundleType, string>
    {
        [EAssetBundleType.kScenesAdvance] = "local_ab_scenes_advance",
        [EAssetBundleType.kResourcesAssetAdvance] = "local_ab_resources_asset_advance",
        [EAssetBundleType.kOthersAdvance] = "local_ab_others_advance",
        [EAssetBundleType.kScenes] = "local_ab_scenes",
        [EAssetBundleType.kResourcesAsset] = "local_ab_resources_asset",
        [EAssetBundleType.kOthers] = "local_ab_others",
    };

    public static Dictionary<EAssetBundleType, AssetBundle> AssetBundles => assetBundles.Value;

    public static AssetBundle? ABResourcesAssetAdvance => AssetBundles.GetValueOrDefault(EAssetBundleType.kResourcesAssetAdvance);
    public static AssetBundle? ABResourcesAsset => AssetBundles.GetValueOrDefault(EAssetBundleType.kResourcesAsset);

    public static string LocalAssetBundlePath => GetStreamingAssetsPath(localAssetBundleFolder);
    public static string LocalEncryptedAssetBundlePath => GetStreamingAssetsPath(LocalEncryptedAssetBundleFolder);

    /// <summary>What ships with the game is found under its short path.</summary>
    public static string GetStreamingAssetsPath(string shortPath, bool useURLForAndroid = false) => shortPath;

    public static void LoadAssetBundlesAdvance(bool force) { }

    public static void LoadAssetBundles(bool force) { }

    public static AssetBundle? LoadAssetBundle(string path) => Read($"{LocalAssetBundlePath}/{path}") is { } bytes ? new AssetBundle(bytes) : null;

    /// <summary>Encrypted bundles lie under names that tell nothing.</summary>
    public static AssetBundle? LoadEncryptedAssetBundle(string path)
    {
        // Only the folder and path are lowered; the salt is joined on afterwards, as it stands.
        // The hashed text starts with the plain folder although the file lies in the encrypted
        // one: "Foo/Bar" is hashed as "localassetbundles/foo/bar" and the salt. Change any of this
        // and the name no longer matches the file.
        var salted = $"{localAssetBundleFolder}/{path}".ToLowerInvariant() + BuildSettings.Get("BUNDLE_NAME_SALT");
        var name = $"{LocalEncryptedAssetBundlePath}/{DigestUtility.MD5(Encoding.UTF8.GetBytes(salted))}";
        Host.Current.Log.Info("LocalAssetBundles: " + name);
        // A missing file and an empty one both give null, so Decrypt never gets an empty array.
        return Read(name) is { Length: > 0 } bytes ? new AssetBundle(EncryptUtility.Decrypt(bytes)) : null;
    }

    /// <summary>An asset by the last part of its path.</summary>
    public static T? Load<T>(string path) where T : class
    {
        // "Effect/Material/Glow" becomes "glow". Without a slash LastIndexOf gives -1, so the cut
        // starts at 0 and keeps the whole name. Folders don't count: two assets with the same last
        // part can't be told apart here.
        var name = path[(path.LastIndexOf('/') + 1)..].ToLowerInvariant();
        return ABResourcesAssetAdvance?.LoadAsset<T>(name) ?? ABResourcesAsset?.LoadAsset<T>(name);
    }

    public static TextAsset? Load(string path) => Load<TextAsset>(path);

    /// <summary>Each name stands for one asset.</summary>
    public static IReadOnlyList<T> LoadAll<T>(string path) where T : class => Load<T>(path) is { } found ? [found] : [];

    public static IReadOnlyList<TextAsset> LoadAll(string path) => LoadAll<TextAsset>(path);

    private static byte[]? Read(string path) => Host.Current.Assets.Bytes(path);
}
