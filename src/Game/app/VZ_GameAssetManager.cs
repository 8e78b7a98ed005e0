using TamselFramework;

/// <summary>Finds what the game loads by path.</summary>
public sealed class VZ_GameAssetManager : Singleton<VZ_GameAssetManager>
{
    /// <summary>The asset at a path in any letter case, or none.</summary>
    public T? LoadAsset<T>(string path, bool fromBundle = false) where T : class => ResourcesAsset.Load<T>(path);
}
