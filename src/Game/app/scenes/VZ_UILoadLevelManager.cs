/// <summary>The way from one scene of the game to the next.</summary>
public static class VZ_UILoadLevelManager
{
    public const string PuzzleScene = "PuzzleGameTransfer";

    private static readonly PerHost<SceneLoad?> running = new();

    /// <summary>
    /// Replaces the scene at the start of the next frame, never inside the call: the caller may be a view that is closing, or
    /// a routine that has just stopped its own host.
    /// </summary>
    public static void ShowLoading(string sceneName)
    {
        if (running.Value is { IsDone: false })
            return;
        QZ_GameMain.Instance?.StopStepping();
        PoolManager.DespawnAll();
        // What the rest of this frame still takes from a pool must not end with the scene.
        running.Value = Host.Current.Scenes.Load(sceneName, PoolManager.DespawnAll);
    }

    /// <summary>Into the level that follows the last one cleared.</summary>
    public static void LoadLevel()
    {
        ShowLoading(PuzzleScene);
        VZ_UserStatusManager.ClearLevelPassReward();
    }

    /// <summary>Back to the map. Without one, the next level begins.</summary>
    public static void LoadLoading() => ShowLoading(PuzzleScene);
}
