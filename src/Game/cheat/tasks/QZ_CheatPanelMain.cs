/// <summary>A window across the screen: its categories on the left, the tasks of one of them on the right.</summary>
public sealed class QZ_CheatPanelMain : QZ_CheatPanelParent
{
    public const float CATEGORY_WIDTH = 380;

    private const float Height = 900, TaskWidth = 1060 - CATEGORY_WIDTH;

    public required Image ImageBackGround { get; init; }

    /// <summary>The room beside the categories.</summary>
    public required SceneObject TransAnchorRight { get; init; }
    public required SceneObject GridCheatTaskContent { get; init; }
    public required SceneObject Categories { get; init; }

    /// <summary>
    /// FillTask finds _bg, _title and CheatObjects by name, so a template put in its place needs
    /// all three.
    /// </summary>
    public Func<SceneObject> CheatTaskTemplate { get; init; } = static () => new SceneObject("Task").Sized(TaskWidth, 164).Holding(
        new SceneObject("_bg")
        {
            Stretch = 0, Components = { new Image { Sprite = Sprite.Plain, Color = Color.White.WithAlpha(0.08f), TakesPointer = false } },
        },
        CheatPage.Label("").Named("_title").Sized(TaskWidth - 40, 40).Tinted(Kit.Pale).At(0, 52),
        new SceneObject("CheatObjects").Sized(TaskWidth - 40, CheatPage.Height).With(new RowLayout { Spacing = 20 }).At(0, -24));

    /// <summary>
    /// Leaves CurrentWindow unset. The panel needs the window's name before a category is chosen or
    /// the panel is closed, as both look things up by it.
    /// </summary>
    public static SceneObject Template()
    {
        var ground = new Image { Sprite = Sprite.Plain, Color = Kit.Ink };
        // Centred at 190 and 680 wide, the column runs from -150 to 530. Rows go into tasks, the
        // inner object that scrolls, not into right.
        var right = ScrollingColumn(TaskWidth, out var tasks).Sized(TaskWidth, Height - 120).At(CATEGORY_WIDTH / 2, -50);
        // The centre is 190 - 540 = -350, so the categories run from -540, the panel's left edge,
        // to -160.
        var categories = new SceneObject("Categories").Sized(CATEGORY_WIDTH, 300).With(new ColumnLayout { Spacing = 12 }).At(CATEGORY_WIDTH / 2 - 540, 190);
        // The click is empty here because HandleStarted adds the real one.
        var close = Kit.CloseButton(static () => { }).Scaled(0.7f).At(480, Height / 2 - 56);
        var panel = new QZ_CheatPanelMain
        {
            ImageBackGround = ground, TransAnchorRight = right, GridCheatTaskContent = tasks, Categories = categories, ButtonClose = close.Get<Button>()!,
        };
        return new SceneObject("CheatPanelMain").Sized(1080, Height).With(ground, panel).Holding(categories, right, close);
    }

    /// <param name="index">Of the row: every second one has a ground.</param>
    public void FillTask(SceneObject taskObject, string title, CheatTask task, int index)
    {
        taskObject.Find("_bg")!.Image.Enabled = index % 2 == 0;
        taskObject.Find("_title")!.Text.Value = title;
        // The controls go into the inner row, but the whole task object is recorded in
        // TaskObjects.
        FillControls(taskObject, taskObject.Find("CheatObjects")!, task);
    }
}
