/// <summary>A small window that can be folded down to its title.</summary>
public sealed class QZ_CheatPanelMinor : QZ_CheatPanelParent
{
    private const float Width = 640, Folded = 80, Unfolded = 800;

    private static readonly PerHost<Dictionary<string, Vector3>> positions = new(() => []);
    private static readonly PerHost<Dictionary<string, bool>> minimized = new(() => []);

    /// <summary>Where the panel of each window was when it went.</summary>
    public static Dictionary<string, Vector3> sPanelPosSave => positions.Value;

    public static Dictionary<string, bool> sPanelMinimizeSave => minimized.Value;

    public required Text TextWindowName { get; init; }
    public required SceneObject RectTransTaskContent { get; init; }
    public required Button BtnMinimize { get; init; }
    public bool isMinimized { get; private set; }

    /// <summary>
    /// The task object is itself the row of controls, with no title or ground, so FillTask passes
    /// it as both object and parent.
    /// </summary>
    public Func<SceneObject> CheatTaskTemplate { get; init; } =
        static () => new SceneObject("Task").Sized(Width - 40, CheatPage.Height).With(new RowLayout { Spacing = 20 });

    /// <summary>It hangs from its upper edge, so that the title stays where it is.</summary>
    public static SceneObject Template()
    {
        // Heights count down from the upper edge, so -40 is the middle of the 80 units that stay
        // visible when folded.
        var title = CheatPage.Label("").Named("_title").Tinted(Kit.Pale).At(-150, -Folded / 2);
        var fold = CheatPage.Button("_", static () => { }).Sized(90, 64).At(Width / 2 - 140, -Folded / 2);
        var close = Kit.CloseButton(static () => { }).Scaled(0.55f).At(Width / 2 - 46, -Folded / 2);
        // The view is 800 - 80 - 20 = 700 high and centred at -440, so it runs from -90 to -790
        // and leaves 10 units free at either end.
        var view = ScrollingColumn(Width, out var tasks).Sized(Width, Unfolded - Folded - 20).At(0, -(Unfolded + Folded) / 2);
        var panel = new QZ_CheatPanelMinor
        {
            TextWindowName = title.Text, RectTransTaskContent = tasks, BtnMinimize = fold.Get<Button>()!, ButtonClose = close.Get<Button>()!,
        };
        // Folding changes only the height, so ClipArea is what hides the tasks then.
        return new SceneObject("CheatPanelMinor")
        {
            Pivot = new(0.5f, 1), Size = new(Width, Unfolded), Components = { new Image { Sprite = Sprite.Plain, Color = Kit.Ink }, new ClipArea(), panel },
            Children = { new SceneObject("Top") { Anchors = new(0.5f, 1), Children = { title, fold, close, view } } },
        };
    }

    public void FillTask(SceneObject taskObject, CheatTask task) => FillControls(taskObject, taskObject, task);

    public void OnBtnMinimizeClicked()
    {
        sPanelMinimizeSave[CurrentWindow] = isMinimized = !isMinimized;
        // The first click takes the height from 800 to 80, the next one back.
        Object.Size = Object.Size with { Y = isMinimized ? Folded : Unfolded };
    }

    protected override void HandleStarted()
    {
        // The base binds the close button, which would do nothing without this call.
        base.HandleStarted();
        BtnMinimize.AddClick(OnBtnMinimizeClicked);
    }

    /// <summary>
    /// CloseWindow destroys the panel, which leads here; CurrentWindow still has to name the window
    /// that the position belongs to.
    /// </summary>
    protected override void HandleDestroyed() => sPanelPosSave[CurrentWindow] = Object.Position;
}
