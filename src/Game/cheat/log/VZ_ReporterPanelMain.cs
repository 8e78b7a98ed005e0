/// <summary>Holds the log viewer, which lies on the same object.</summary>
public sealed class VZ_ReporterPanelMain : Component
{
    private const float WideScreen = 1100;

    private static readonly PerHost<VZ_ReporterPanelMain?> sSelf = new();

    /// <summary>
    /// When the stored holder is gone, the scenes are searched and the result is stored, even if
    /// null, so the search repeats until a holder exists.
    /// </summary>
    public static VZ_ReporterPanelMain? Instance => sSelf.Value.IsAlive() ? sSelf.Value : sSelf.Value = Host.Current.Scenes.Find<VZ_ReporterPanelMain>();

    public LogViewer Viewer => Get<LogViewer>()!;

    public static VZ_ReporterPanelMain Init(Func<SceneObject> template)
    {
        // The template is built only when no live holder is found, so repeated calls share one
        // viewer.
        var holder = Instance ?? (sSelf.Value = Host.Current.Scenes.Add(template()).Get<VZ_ReporterPanelMain>()!);
        Host.Current.Scenes.Keep(holder.Object);
        holder.Object.Active = true;
        return holder;
    }

    /// <summary>The viewer calls this before it lays itself out.</summary>
    public void OnPreStart()
    {
        Viewer.Size = new Vector2(Host.Current.Screen.Width >= WideScreen ? 20 : 16);
        Viewer.UserData = VZ_UserStatusManager.Instance.GetCurrentUserId();
    }

    /// <summary>
    /// The viewer starts out of sight, so Show has to be called after Init.
    /// </summary>
    protected override void HandleCreated() => Viewer.Hide();
}
