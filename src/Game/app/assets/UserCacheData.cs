/// <summary>Remembers which version of each bundle was used last.</summary>
public sealed class UserCacheData() : VZ_UserData(0)
{
    public const string BundleIdKey = "BundleIdKey";

    private const string SaveName = "UserCache";
    private const string CacheMd5Name = "CacheMd5Name";

    private readonly Dictionary<string, int> versionNumbers = [];
    private Dictionary<string, string> md5Dic = [];

    /// <summary>Empty for a bundle that was never used.</summary>
    public string GetMd5(string name) => md5Dic.GetValueOrDefault(name, "");

    /// <summary>Not saved by itself.</summary>
    public void SetMd5(string name, string hash) => md5Dic[name] = hash;

    public string GetBundleId() => GetMd5(BundleIdKey);

    public void SetBundleId(string id) => SetMd5(BundleIdKey, id);

    /// <summary>-1 for an unknown bundle. These numbers are never saved.</summary>
    public int GetMaxVersionNumber(string name) => versionNumbers.GetValueOrDefault(name, -1);

    public void SetMaxVersionNumber(string name, int version) => versionNumbers[name] = version;

    public override string GetFileName() => SaveName;

    public override void Read(VZ_SaveReader reader)
    {
        if (reader.TagExists(TagWithId(CacheMd5Name)))
            md5Dic = reader.ReadDictionary<string, string>(TagWithId(CacheMd5Name)) ?? [];
    }

    public override void Write(VZ_SaveWriter writer) => writer.WriteDictionary(TagWithId(CacheMd5Name), md5Dic);

    public override void Reset() => md5Dic.Clear();
}
