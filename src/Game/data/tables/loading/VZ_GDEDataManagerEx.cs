/// <summary>Loads the game-data file, once in the life of the process.</summary>
public static class VZ_GDEDataManagerEx
{
    private static readonly PerHost<GameDataFile?> file = new();
    private static readonly PerHost<string?> lastProblem = new();

    public static bool bGetDataFromAssetBundle => file.Value is not null;

    internal static GameDataFile? File => file.Value;

    public static bool GotData() => bGetDataFromAssetBundle;

    public static void InitData(string fileName) => InitFromAssetBundle(fileName);

    /// <returns>Whether the tables are there. Until they are, each call looks again: early readers come before the download has ended.</returns>
    public static bool InitFromAssetBundle(string filePath)
    {
        if (bGetDataFromAssetBundle)
            return true;

        try
        {
            if (VZ_GameAssetManager.Instance.LoadAsset<TextAsset>(filePath) is { } asset)
                Load(asset.Text);
            else
                Report($"no asset at {filePath} yet");
        }
        catch (Exception exception) when (StartException.Within(exception) == null)
        {
            Report(exception.Message);
        }
        return bGetDataFromAssetBundle;
    }

    /// <summary>Takes the text of a game-data file as it is, without the asset lookup.</summary>
    public static void Load(string text) => file.Value = GameDataFile.Parse(text);

    /// <summary>Tables are read all the time, so each problem is logged once.</summary>
    private static void Report(string problem)
    {
        if (problem == lastProblem.Value)
            return;
        lastProblem.Value = problem;
        Host.Current.Log.Error($"[GameData] {problem}");
    }
}
