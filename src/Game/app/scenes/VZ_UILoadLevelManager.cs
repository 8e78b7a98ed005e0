using TamselFramework;

/// <summary>The way from one scene of the game to the next, behind the curtain.</summary>
public sealed class VZ_UILoadLevelManager
{
    public const string HomeScene = "GameLoading", PuzzleScene = "PuzzleGameTransfer";

    private static readonly PerHost<VZ_UILoadLevelManager> sSelf = new(static () => new VZ_UILoadLevelManager());

    public static VZ_UILoadLevelManager Instance => sSelf.Value;

    /// <summary>The map was last loaded because the language had changed.</summary>
    public bool bLoadByLanguage { get; set; }

    /// <summary>From the request of a switch until its target is loaded.</summary>
    public static bool IsSwitching => VZ_GameLoadMain.Instance.IsBusy;

    /// <summary>
    /// Closes the curtain and replaces the scene behind it, never inside the call: the caller may be a view that is closing, or a
    /// routine that has just stopped its own host. Ignored while another switch is on its way to its target.
    /// </summary>
    public static void ShowLoading(string sceneName)
    {
        if (IsSwitching)
            return;
        VZ_GameLoadMain.Instance.Reserve();
        QZ_GameMain.Instance?.StopStepping();
        PoolManager.DespawnAll();
        VZ_UILoadingProgress.Instance?.OpenProgress();
        EngineTimer.Start(VZ_GameUpdateMain.Instance, VZ_OsgarGlobals.Instance.LoadingAnimationDelay, () => VZ_GameLoadMain.Instance.SetLoadLevel(sceneName));
    }

    /// <summary>Into the level that follows the last one cleared.</summary>
    public static void LoadLevel()
    {
        ShowLoading(PuzzleScene);
        VZ_UserStatusManager.ClearLevelPassReward();
    }

    /// <summary>Back to the map.</summary>
    public static void LoadLoading() => ShowLoading(HomeScene);
}
