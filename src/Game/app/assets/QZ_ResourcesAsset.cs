/// <summary>The name by which some views know <see cref="ResourcesAsset"/>.</summary>
public static class QZ_ResourcesAsset
{
    public static T? Load<T>(string path) where T : class => ResourcesAsset.Load<T>(path);
}
