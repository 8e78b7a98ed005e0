/*
 * Registers sample tasks with the cheat manager and then builds a main and a minor panel from
 * them, so AddTasks has to run before either panel. The main panel shows one category at a time
 * and swaps its rows on a click, while the minor one lists the tasks of its window together. The
 * controls read and write the fields of this scene through delegates.
 */
namespace Gallery;

public sealed class CheatsScene()
    : GalleryScene("cheats", "both panels for developer tasks with every kind of control, the log on the screen and the log viewer")
{
    private const string SmallWindow = "Small";

    private static readonly string[] weathers = ["Sunny", "Windy", "Rainy"];

    /// <summary>
    /// Tasks on both panels share these values. They are read through lambdas, so a refreshed
    /// control shows the present value and not the one from registration.
    /// </summary>
    private int count, weather;
    private bool isOpen = true;

    private static QZ_CheatManager Manager => QZ_CheatManager.Instance;

    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(stage =>
    {
        AddTasks();
        stage.Object.Holding(MainPanel().On(540, 470), MinorPanel().On(540, 960), QZ_ScreenLogShow.Template(showsErrors: false));
    });

    private void AddTasks()
    {
        Manager.AddMainTask("Fair/Visitors").AppendLabel(() => count).AppendButton("One more", Count);
        Manager.AddMainTask("Fair/Weather").AppendDropDown(() => weathers, () => weathers[weather], index => weather = index)
            .AppendToggle("Open", () => isOpen, on => isOpen = on);
        Manager.AddMainTask("Fair/Name and size").AppendInput(() => "Meadow").AppendSlider(0, 10, () => 4);
        for (var stall = 1; stall <= 6; stall++)
            Manager.AddMainTask($"Fair/Stall {stall}").AppendLabel(() => "Takings").AppendSlider(0f, 1f, () => 0.3f);
        // Uses the same flag as the "Open" toggle of the weather task, so switching one changes
        // what the other reads.
        Manager.AddMainTask("Rides/Wheel").AppendToggle("Turns", () => isOpen, on => isOpen = on);
        Manager.AddMainTask("Without a category").AppendLabel(() => weathers[weather]);

        Manager.AddTask(SmallWindow, "Log")
            .AppendButton("Add a line", _ => QZ_ScreenLogShow.AddShowLog($"Visitors: {count}", 5))
            .AppendButton("Log viewer", static _ => VZ_ReporterPanelMain.Init(LogViewer.Template).Viewer.Show());
        Manager.AddTask(SmallWindow, "Visitors").AppendLabel(() => count).AppendButton("One more", Count);
    }

    private void Count(CheatTask task)
    {
        count++;
        // Refreshes the task whose button was pressed; the "Visitors" task of the other window
        // reads the same count but is not refreshed here.
        task.RefreshControl();
    }

    private static SceneObject MainPanel()
    {
        // Record names the window on the panel before its CheatWindowData is read below.
        var panel = Record<QZ_CheatPanelMain>(QZ_CheatManager.MainWindow, QZ_CheatPanelMain.Template());
        foreach (var category in panel.CheatWindowData.GetCategory())
        {
            // One button goes both into the dictionary, under its category, and into the local
            // variable that is set up next.
            var button = panel.CategoryButtonDict[category] = panel.ButtonCategoryTemplate().Named(category);
            button.Find("_title")!.Text.Value = category;
            button.Get<Button>()!.AddClick(() => ShowCategory(panel, category));
            panel.Categories.Children.Add(button);
        }
        // Needs at least one category, which AddTasks has provided; an empty list would throw
        // here.
        ShowCategory(panel, panel.CheatWindowData.GetCategory()[0]);
        return panel.Object;
    }

    private static void ShowCategory(QZ_CheatPanelMain panel, string category)
    {
        panel.SetCategory(category);
        // The old rows are destroyed before the list is cleared, since the list is what leads to
        // them; clearing it then keeps destroyed rows from being handled again at the next switch.
        // The content also goes back to zero, so that the scroll offset of one category does not
        // carry over to the next.
        panel.TaskObjects.ForEach(static row => row.DestroyNow());
        panel.TaskObjects.Clear();
        panel.GridCheatTaskContent.AnchoredPosition = Vector2.Zero;
        // Index() pairs each entry with its row number from 0, and the entry itself splits into
        // title and task.
        foreach (var (index, (title, task)) in panel.CheatWindowData.GetCategoryContent(category)!.Index())
        {
            var row = panel.CheatTaskTemplate();
            panel.GridCheatTaskContent.Children.Add(row);
            panel.FillTask(row, title, task, index);
        }
    }

    private static SceneObject MinorPanel()
    {
        var panel = Record<QZ_CheatPanelMinor>(SmallWindow, QZ_CheatPanelMinor.Template());
        panel.TextWindowName.Value = SmallWindow;
        // Categories are flattened here, so rows follow one another without buttons to choose
        // between them.
        foreach (var task in panel.CheatWindowData.GetCategory().SelectMany(category => panel.CheatWindowData.GetCategoryContent(category)!.Values))
        {
            var row = panel.CheatTaskTemplate();
            panel.RectTransTaskContent.Children.Add(row);
            panel.FillTask(row, task);
        }
        return panel.Object;
    }

    private static T Record<T>(string window, SceneObject made) where T : QZ_CheatPanelParent
    {
        var panel = made.Get<T>()!;
        panel.CurrentWindow = window;
        // Assigning through the indexer replaces an earlier panel of the same window.
        Manager.windowPanelDict[window] = made;
        return panel;
    }
}
