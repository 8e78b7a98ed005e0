/// <summary>Keeps the windows of developer tools by name. A window holds tasks by category, and a task holds controls.</summary>
public sealed class QZ_CheatManager : SimpleSingleton<QZ_CheatManager>
{
    public const string MainWindow = "Main";

    private readonly Dictionary<string, CheatWindow> windowDict = [];
    private readonly QZ_ICheatHandler handler = new QZ_NeoCheatHandle();

    /// <summary>The panel that shows each window; whoever makes one records it here.</summary>
    public Dictionary<string, SceneObject> windowPanelDict { get; } = [];

    public override void Init() => handler.Init(this);

    public CheatTask AddMainTask(string title) => AddTask(MainWindow, title);

    public CheatTask AddTask(string windowName, string title) => GetWindow(windowName).AddTask(title);

    public CheatWindow GetWindow(string windowName) => windowDict.GetValueOrDefault(windowName) ?? (windowDict[windowName] = new CheatWindow(windowName));

    public void CloseWindow(string windowName)
    {
        if (windowPanelDict.Remove(windowName, out var panel) && panel.IsAlive())
            panel.Destroy();
    }
}
