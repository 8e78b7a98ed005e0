/// <summary>What both panels of a window share: the templates of the controls, the categories and the close button.</summary>
public abstract class QZ_CheatPanelParent : Component
{
    /// <summary>
    /// The light colour marks the chosen category, the dark one the rest.
    /// </summary>
    public static readonly Color COLOR_CATEGORY_LIGHT = "#BAFCFF", COLOR_CATEGORY_DARK = "#27C9FF";

    private const float ControlWidth = 280;

    private static readonly PerHost<Dictionary<string, string>> categorySave = new(() => []);

    /// <summary>
    /// Made at the first FillControls and not in the constructor, because the init properties can
    /// replace templates after it has run.
    /// </summary>
    private Dictionary<CheatObject.EType, Func<SceneObject>>? templates;

    /// <summary>The last category of each window.</summary>
    public static Dictionary<string, string> sCategorySave => categorySave.Value;

    public Button ButtonClose { get; set; } = null!;
    public string CurrentWindow { get; set; } = "";
    /// <summary>
    /// GetWindow makes a window it does not have, so this is not null even for a new name.
    /// </summary>
    public CheatWindow CheatWindowData => QZ_CheatManager.Instance.GetWindow(CurrentWindow);
    /// <summary>
    /// Null until the first SetCategory, which therefore gets past its check for the same category.
    /// </summary>
    public string? CurrentCategory { get; private set; }
    /// <summary>
    /// Maps a category to its button, which needs an image named _bg for the colour.
    /// </summary>
    public Dictionary<string, SceneObject> CategoryButtonDict { get; } = [];

    /// <summary>The task objects that have been filled.</summary>
    public List<SceneObject> TaskObjects { get; } = [];

    public Func<SceneObject> ButtonCategoryTemplate { get; init; } = static () => Kit.Press(Cell(340).Holding(
        Kit.Board("dropdown-row", 340, CheatPage.Height).Named("_bg"), Kit.Words("", TextSize.Small, 300).Tinted(Kit.Ink).Named("_title")), static () => { });
    /// <summary>
    /// The controls look their parts up by name: a label or a button needs _title, a toggle
    /// _bg/_title. A replaced template has to keep these names.
    /// </summary>
    public Func<SceneObject> LabelTemplate { get; init; } = static () => Cell().Holding(CheatPage.Label("").Named("_title").Inset(0));
    public Func<SceneObject> ButtonTemplate { get; init; } = static () => CheatPage.Button("Button", static () => { });
    public Func<SceneObject> InputTemplate { get; init; } = static () => CheatPage.Field("Input", "").Object;
    public Func<SceneObject> SliderTemplate { get; init; } = static () => Cell().Holding(Kit.Slider(ControlWidth - 70));
    /// <summary>
    /// Starts empty, since CheatDropDown sets the options when it binds.
    /// </summary>
    public Func<SceneObject> DropDownTemplate { get; init; } = static () => CheatPage.DropDown("DropDown", []).Object;
    public Func<SceneObject> ToggleTemplate { get; init; } = static () => Cell().Holding(
        Kit.Switch(false, static _ => { }).Scaled(0.7f).At(-80, 0), Kit.Group("_bg", CheatPage.Label("").Named("_title").Sized(150, 40).At(66, 0)));

    /// <summary>Fills nothing: whoever shows a panel lays its tasks out.</summary>
    public virtual void InitWindow(string windowName) { }

    public virtual void RefreshCurrentCategory() { }

    public void SetCategory(string category)
    {
        if (category == CurrentCategory)
            return;
        // RefreshCategoryButton reads CurrentCategory, and an override of RefreshCurrentCategory
        // may too, so it is set first.
        sCategorySave[CurrentWindow] = CurrentCategory = category;
        RefreshCurrentCategory();
        RefreshCategoryButton();
    }

    public void RefreshCategoryButton()
    {
        foreach (var (category, button) in CategoryButtonDict)
            button.Find("_bg")!.Image.Color = category == CurrentCategory ? COLOR_CATEGORY_LIGHT : COLOR_CATEGORY_DARK;
    }

    /// <summary>
    /// Destroys the panel only if it was recorded in windowPanelDict under this name.
    /// </summary>
    public void OnButtonCloseClicked() => QZ_CheatManager.Instance.CloseWindow(CurrentWindow);

    /// <summary>
    /// ButtonClose has to be set before the component starts.
    /// </summary>
    protected override void HandleStarted() => ButtonClose.AddClick(OnButtonCloseClicked);

    /// <summary>Makes and binds a control for each object of the task.</summary>
    protected void FillControls(SceneObject taskObject, SceneObject parent, CheatTask task)
    {
        templates ??= new()
        {
            [CheatObject.EType.Label] = LabelTemplate, [CheatObject.EType.Button] = ButtonTemplate, [CheatObject.EType.Input] = InputTemplate,
            [CheatObject.EType.Slider] = SliderTemplate, [CheatObject.EType.DropDown] = DropDownTemplate, [CheatObject.EType.Toggle] = ToggleTemplate,
        };
        foreach (var obj in task.CheatObjList)
        {
            // None has no template, so an object of that type throws here.
            var control = templates[obj.Type]().Sized(ControlWidth, CheatPage.Height);
            parent.Children.Add(control);
            // Binding replaces the control the object had before, so a task shown again refreshes
            // only its newest control.
            obj.SetControl(control);
        }
        TaskObjects.Add(taskObject);
    }

    /// <summary>A column that scrolls, and grows down from its top with what is put into <paramref name="content"/>.</summary>
    protected static SceneObject ScrollingColumn(float width, out SceneObject content)
    {
        // The height of 0 is only a start: FitContent is left to set it, while the width stays
        // fixed.
        content = new SceneObject("Tasks")
        {
            Anchors = new(0.5f, 1), Pivot = new(0.5f, 1), Size = new(width, 0),
            Components = { new ColumnLayout { Spacing = 8 }, new FitContent { Width = false } },
        };
        // The content is passed twice: Holding makes it a child inside the clip, and ScrollView
        // needs it to know what to move.
        return new SceneObject("View").With(new Image { Color = Color.Clear }, new ClipArea(), new ScrollView { Content = content }).Holding(content);
    }

    private static SceneObject Cell(float width = ControlWidth) => new SceneObject("Control").Sized(width, CheatPage.Height);
}
