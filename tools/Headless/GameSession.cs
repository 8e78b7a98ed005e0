namespace Headless;

/// <summary>
/// The game without its scenes, on a save folder and a clock that are handed in: it starts the records as the game does, and its
/// periodic checks run as time passes.
/// </summary>
public sealed class GameSession : HeadlessGame
{
    private const float LongFrame = 0.25f;

    /// <param name="tables">The text of the game-data file.</param>
    public GameSession(string folder, SetClock clock, string tables)
        : base(new HeadlessOptions { Assets = new AssetSource(), Folder = folder, Clock = clock, Frame = LongFrame, HasOutside = false, Scene = "" })
    {
        VZ_GDEDataManagerEx.Load(tables);
        Items.ForceRefresh();
        Status.RefreshStatus();
        Status.CheckLogin();
        _ = VZ_GameUpdateMain.Instance;
    }

    public static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    public static VZ_UserItemManager Items => VZ_UserItemManager.Instance;

    public Log Log => Host.Log;

    /// <summary>Lets the player wait.</summary>
    public void Pass(TimeSpan span) => Pass((float)span.TotalSeconds);
}
