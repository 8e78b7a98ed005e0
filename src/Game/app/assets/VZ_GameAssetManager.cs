using System.Collections;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using Quarvel.Air.Analytics;
using TamselFramework;

/// <summary>
/// Fetches the game's data when it starts: two tables and the bundles that they name, from the content server or, without
/// it, from the copies that ship with the game. Then it finds assets by path.
/// </summary>
public sealed partial class VZ_GameAssetManager : Singleton<VZ_GameAssetManager>
{
    public const string LogTag = "[GAM]";

    public const string BundleTable = "GameBundleTable.txt";
    public const string AssetTable = "GameAssetTable.txt";

    private const string ShippedFolder = "AssetBundles/";
    private const string Platform = "Android";

    /// <summary>Seconds without any progress after which a request counts as failed.</summary>
    private const float LoadBundleTimeOut = 5;

    /// <summary>Seconds of rest after each failed attempt at a bundle but the last.</summary>
    private static readonly float[] rests = [1, 2];

    private readonly List<WebRequest> mBundleLoadingThread = [];
    private readonly Dictionary<string, AssetBundle> mAssetBundleDic = [];
    private Dictionary<string, string> mAssetMap = [];
    private UserCacheData cacheData = null!;
    private bool bLocalLoad;
    private string mBundleId = "0";
    private string mBundleVertion = "0";
    private string BuildNumberCode = "0";
    private BundleLoadingState BundleState;

    /// <summary>The content server; empty to use the shipped copies at once.</summary>
    public string Url { get; set; } = BuildSettings.ContentServer;

    /// <summary>Fetches that have begun and not ended.</summary>
    public int AssetToLoad { get; private set; }

    public bool IsDownloadEnd() => BundleState == BundleLoadingState.Done;

    public BundleLoadingState GetBundleLoadingState() => BundleState;

    /// <summary>From 0 to 1 while bundles arrive.</summary>
    public float GetBundleLoadingRate() =>
        BundleState == BundleLoadingState.BundleTableLoaded && mBundleLoadingThread.Count > 0 ? mBundleLoadingThread.Average(request => request.Progress) : 0;

    public string GetBuildNumber() => BuildNumberCode;

    /// <summary>The version as the settings show it: version#build(bundles)[test group].</summary>
    public string GetBundleVersionAndId() =>
        $"{mBundleVertion}#{BuildNumberCode}({mBundleId})[{VZ_UserStatusManager.Instance.GetABTestId()}]";

    public override void Init()
    {
        cacheData = new UserCacheData();
        var version = Host.Current.Device.Version;
        if (VZ_UserStatusManager.Instance.GetVersion() != version)
        {
            VZ_UserStatusManager.Instance.SetVersion(version);
            cacheData.Reset();
            cacheData.Save();
        }
        BuildNumberCode = ResourcesAsset.Load<TextAsset>("auto_build_number")?.Text.Trim() ?? BuildNumberCode;
    }

    /// <summary>Once in a process.</summary>
    public void StartDownloading()
    {
        mBundleVertion = Host.Current.Device.Version;
        BundleState = BundleLoadingState.VersionMapLoaded;
        StartRoutine(Download());
    }

    protected override void HandleFrame()
    {
        if (BundleState != BundleLoadingState.BundleTableLoaded || AssetToLoad > 0)
            return;
        mBundleLoadingThread.Clear();
        cacheData.Save();
        BundleState = BundleLoadingState.Done;
        QZ_AnalyticsUtility.UpdateResVersionProperty();
    }

    /// <summary>Where a content server keeps the files for a version of the game.</summary>
    public static string ServerFolder(string version) => $"{version}/{Platform}";

    private string NameToNetworkPath(string name) => $"{Url.TrimEnd('/')}/{ServerFolder(mBundleVertion)}/{name}";

    private static string NameToLocalPath(string name) => ShippedFolder + name;

    private IEnumerator Download()
    {
        byte[]? bundles = null, assets = null;
        if (Url != "")
        {
            yield return StartRoutine(WWWWithTimeOut(BundleTable, "", bytes => bundles = bytes));
            if (bundles != null)
                yield return StartRoutine(WWWWithTimeOut(AssetTable, "", bytes => assets = bytes));
        }

        // The tables belong together: if one fails to arrive, both are taken from the shipped copies.
        bLocalLoad = assets == null;
        if (bLocalLoad)
            (bundles, assets) = (ReadShipped(BundleTable), ReadShipped(AssetTable));

        mAssetMap = ReadAssetTable(assets);
        OnLoadBundleVersion(Encoding.UTF8.GetString(bundles ?? []));
    }

    /// <summary>One attempt at a file of the server. Calls back only when it has arrived.</summary>
    /// <param name="hash">The version of a bundle; empty for a table.</param>
    private IEnumerator WWWWithTimeOut(string name, string hash, Action<byte[]> onComplete)
    {
        var path = NameToNetworkPath(name);
        var request = Host.Current.Web.Get(path);
        if (BundleState == BundleLoadingState.BundleTableLoaded)
            mBundleLoadingThread.Add(request);
        for (float idle = 0, progress = 0; !request.IsDone; idle += Time.Delta)
        {
            if (request.Progress != progress)
                (idle, progress) = (0, request.Progress);
            if (idle > LoadBundleTimeOut)
            {
                GameDebug.LogError($"{LogTag}loading {path} at version {hash}failed with time out!");
                request.Abandon();
                mBundleLoadingThread.Remove(request);
                yield break;
            }
            yield return null;
        }
        if (request.Error != null)
            GameDebug.LogError(LogTag + request.Error);
        else if (request.Bytes.Length == 0)
            GameDebug.LogError($"{LogTag}www result is empty");
        else
            onComplete(request.Bytes);
    }

    private static byte[]? ReadShipped(string name)
    {
        var bytes = Host.Current.Assets.Bytes(NameToLocalPath(name));
        if (bytes == null)
            GameDebug.LogError($"{LogTag}The game ships no {name}");
        return bytes;
    }

    private static Dictionary<string, string> ReadAssetTable(byte[]? bytes)
    {
        try
        {
            if (bytes != null)
                return JsonSerializer.Deserialize<Dictionary<string, string>>(bytes) ?? [];
        }
        catch (JsonException exception)
        {
            GameDebug.LogError($"{LogTag}{AssetTable} can't be read: {exception.Message}");
        }
        return [];
    }

    /// <summary>Takes the bundle table: a line with the id, then lines with a name and a hash, up to the first empty one.</summary>
    private void OnLoadBundleVersion(string table)
    {
        BundleState = BundleLoadingState.BundleTableLoaded;
        var lines = table.ReplaceLineEndings("\n").Split('\n').TakeWhile(line => line != "").Select(line => line.Split(' ')).ToList();
        mBundleId = bLocalLoad && cacheData.GetBundleId() is { Length: > 0 } cached ? cached : lines.Find(line => line.Length == 1)?[0] ?? "";
        cacheData.SetBundleId(mBundleId);

        foreach (var line in lines.Where(line => line.Length > 1))
            if (!BundleName().IsMatch(line[0]) || !BundleHash().IsMatch(line[1]))
                GameDebug.LogError($"{LogTag}The bundle table names {line[0]} {line[1]}, which is no bundle");
            else if (IsForThisPlayer(line[0]))
                StartRoutine(LoadBundle(line[0], line[1].ToLowerInvariant()));
    }

    /// <summary>Of two variants, key.1 is for test group 1 and key.2 for test group 2.</summary>
    private static bool IsForThisPlayer(string name) =>
        !name.Contains('.') || (VZ_UserStatusManager.Instance.GetABTestId(), name[^1]) is not ((1, '2') or (2, '1'));

    private IEnumerator LoadBundle(string name, string hash)
    {
        AssetToLoad++;
        // Without the server, a version downloaded earlier is newer than the shipped one.
        var ready = bLocalLoad && TryCached(name, cacheData.GetMd5(name)) || TryCached(name, hash);
        for (var attempt = 0; !ready && !bLocalLoad && attempt <= rests.Length; attempt++)
        {
            if (attempt > 0)
                yield return Wait.Seconds(rests[attempt - 1]);
            yield return StartRoutine(WWWWithTimeOut(name, hash, bytes => ready = TryDownloaded(name, hash, bytes)));
        }
        if (!ready && ReadShipped(name) is { } shipped)
            BundleLoadCb(name, BundleCache.HashOf(shipped), shipped);
        AssetToLoad--;
    }

    private bool TryCached(string name, string hash) => hash != "" && BundleCache.Read(name, hash) is { } bytes && BundleLoadCb(name, hash, bytes);

    private bool TryDownloaded(string name, string hash, byte[] bytes)
    {
        if (BundleCache.HashOf(bytes) != hash)
        {
            GameDebug.LogError($"{LogTag}{name} arrived damaged: its hash is not {hash}");
            return false;
        }
        if (!BundleLoadCb(name, hash, bytes))
            return false;
        BundleCache.Write(name, hash, bytes);
        return true;
    }

    /// <summary>Takes a bundle that has arrived; its key is the name without the variant.</summary>
    private bool BundleLoadCb(string name, string hash, byte[] bytes)
    {
        try
        {
            mAssetBundleDic[name.Split('.')[0]] = new AssetBundle(bytes);
        }
        catch (InvalidDataException exception)
        {
            GameDebug.LogError($"{LogTag}{name} can't be read: {exception.Message}");
            return false;
        }
        cacheData.SetMd5(name, hash);
        return true;
    }

    // The name becomes part of a path and of an address.
    [GeneratedRegex(@"^(?!.*\.\.)[\w.-]+$")]
    private static partial Regex BundleName();

    [GeneratedRegex("^[0-9a-fA-F]{32}$")]
    private static partial Regex BundleHash();
}
