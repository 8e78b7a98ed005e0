/*
 * Drives the cheat panel, its on-screen log and the log viewer inside a headless game that loads
 * the cheats scene. Each test gets a game of its own: the constructor runs it until the main panel
 * exists, which the tests need before they look up a window or tap, and Dispose ends it.
 */
namespace Tests.Cheat;

public sealed class TaskTests : IDisposable
{
    private readonly HeadlessGame game = new(new() { Scene = "cheats" });

    public TaskTests() => game.Until<QZ_CheatPanelMain>();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Tasks_are_filed_by_category_and_title()
    {
        var window = QZ_CheatManager.Instance.GetWindow("Test");
        var first = window.AddTask("Rides/Wheel/Cabin");

        Assert.Same(first, window.AddTask("Rides/Wheel"));
        Assert.Equal("Alone", window.AddTask("Alone").Title);
        Assert.Equal(["Rides", "None"], window.GetCategory());
    }

    /// <summary>
    /// With the options a, b, b the value b gives index 2, so the last match wins, and a value that
    /// is not among them falls back to 0.
    /// </summary>
    [Theory]
    [InlineData("b", 2)]
    [InlineData("unknown", 0)]
    public void A_drop_down_starts_at_its_value_and_reports_nothing(string current, int index)
    {
        var control = Kit.DropDown(300);
        new CheatDropDown(() => ["a", "b", "b"], () => current, _ => Assert.Fail("reported")).SetControl(game.Host.Scenes.Add(control));

        Assert.Equal(index, control.Get<DropDown>()!.Index);
    }

    [Fact]
    public void A_refreshed_button_fires_once_and_a_line_leaves_the_screen_in_its_time()
    {
        var more = game.Until<QZ_CheatPanelMinor>().TaskObjects[1].Child(1);
        game.Tap(more);
        game.Tap(more);
        game.Tap(game.Until<QZ_CheatPanelMinor>().TaskObjects[0].Child(0));
        var shown = QZ_ScreenLogShow.Instance!.Object.Text;

        game.Pass(4.5f);
        Assert.Equal("Visitors: 2\n", shown.Value);
        game.Pass(1.6f);
        Assert.Equal("", shown.Value);
    }

    [Fact]
    public void The_viewer_begins_at_the_newest_line_and_has_only_the_rows_in_view()
    {
        for (var line = 0; line < 300; line++)
            game.Host.Log.Info($"<size=99>line {line}");
        var viewer = VZ_ReporterPanelMain.Init(LogViewer.Template).Viewer;
        viewer.Show();
        game.Step();

        var rows = viewer.List.Content.Children.Where(row => row.Active).ToList();
        Assert.InRange(viewer.List.Content.ChildCount, 20, 30);
        game.Tap(rows[^1]);
        Assert.StartsWith("Info: <size=99>line 299", viewer.Details.Value);
    }
}
