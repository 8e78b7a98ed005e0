using TamselFramework;

/// <summary>
/// Lets whoever works on the game reach any state in a few taps. This file has the panel's own life; each page has a file for what its
/// controls do.
/// </summary>
public sealed partial class VZ_CheatPanelMain : Component
{
    public const string Panel = "XQ_CheatPanel";

    private const int FirstCount = 5000;

    private static readonly PerHost<VZ_CheatPanelMain?> sSelf = new();

    private VZ_NetworkCmdUnitTest sender = null!;

    /// <summary>None unless the game was started with <c>--developer</c>.</summary>
    public static VZ_CheatPanelMain? Instance => sSelf.Value.IsAlive() ? sSelf.Value : sSelf.Value = Host.Current.Scenes.Find<VZ_CheatPanelMain>();

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    private static VZ_UserItemManager Items => VZ_UserItemManager.Instance;

    private SceneObject Content => Object.Child(0);

    /// <summary>Brings the panel with its tab, the handlers of the server's replies and the log on the screen, if they were asked for.</summary>
    /// <remarks>Only once the tables are loaded and the network host has started.</remarks>
    public static void StartIfAsked()
    {
        if (!StartOptions.Current.Developer || Instance != null)
            return;
        NetworkHandlers.RegisterAll();
        ShowPanel(static () => Host.Current.Templates.Build(VZ_UIManager.RESOURCE_UIPATH + Panel));
        Instance!.Object.Children.Add(QZ_ScreenLogShow.Template(showsErrors: true));
    }

    public static void ShowPanel(Func<SceneObject> template)
    {
        if (Instance is { } shown)
        {
            shown.Object.Active = true;
            return;
        }
        var panel = Host.Current.Scenes.Add(template());
        Host.Current.Scenes.Keep(panel);
        (sSelf.Value = panel.Get<VZ_CheatPanelMain>()!).Init();
    }

    public static void ClosePanel()
    {
        if (sSelf.Value.IsAlive())
            sSelf.Value.Object.Active = false;
    }

    public void Toggle() => Object.Active = !Object.Active;

    public void Init()
    {
        sender = Get<VZ_NetworkCmdUnitTest>()!;
        var rows = VZ_GameItemManager.Instance.ItemDic.ToList();
        itemIds = rows.ConvertAll(static row => row.Id);
        itemDropdown.SetOptions(rows.Select(static row => $"{row.Id}  {TranslateManager.Instance.Translate(row.Desc).ReplaceLineEndings(" ")}"));
        // A drop-down reports only a change.
        DropDownChangeItemID(0);
        itemData.count = FirstCount;
        ShowLevelSource();
    }

    public void Show()
    {
        Content.Active = true;
        foreach (var button in playingGroup.GetAllInChildren<Button>(inactiveToo: true))
            button.Interactable = QZ_GameMain.Instance.IsAlive();
        AccDaysText.Value = $"{Status.GetAccumulateLogin()}";
    }

    /// <summary>Hides the content alone: the tab stays, and the panel's routines go on.</summary>
    public void Hidden() => Content.Active = false;

    /// <summary>Many controls refresh nothing, so the scene hears of their changes here.</summary>
    private void Close()
    {
        Hidden();
        Refresh();
        MarloEventManager.Instance.Raise(new UpdateLevelEvent());
    }

    private static void Refresh() => MarloEventManager.Instance.Raise(new ResourceUpdateEvent());

    private static int? Number(string text) => int.TryParse(text, out var number) ? number : null;

    /// <summary>Parses like <see cref="Number"/>, and logs a warning for a text that is no number.</summary>
    private static int? Demand(string text)
    {
        var number = Number(text);
        if (number == null)
            Host.Current.Log.Warning($"[CheatPanel] \"{text}\" is no whole number.");
        return number;
    }
}
