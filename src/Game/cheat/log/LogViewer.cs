/// <summary>The lines of the log as a list, the newest at the bottom; a tap on one shows its trace. Only the rows in view exist as objects.</summary>
public sealed class LogViewer : Component
{
    private const float ListHeight = 1240, RowToLetter = 3.25f, LetterToFont = 1.75f;

    /// <summary>By <see cref="LogKind"/>.</summary>
    private static readonly Color[] colors = [Color.White, Kit.Pale, "#FF8F74", "#FF6FD8"];

    /// <summary>
    /// A copy taken by Show. Lines logged later do not appear until the next Show, so the indexes
    /// behind the rows stay valid meanwhile.
    /// </summary>
    private LogLine[] lines = [];

    /// <summary>The unit of its layout, in points.</summary>
    public Vector2 Size { get; set; }

    /// <summary>Stands above the list.</summary>
    public string UserData { get; set; } = "";

    public required SceneObject Window { get; init; }
    public required ScrollView List { get; init; }
    public required Text Details { get; init; }

    /// <summary>
    /// Size must be set before Show, which divides by this height to find how many rows it needs. A
    /// Size.Y of 16 gives rows of 52 points.
    /// </summary>
    private float RowHeight => Size.Y * RowToLetter;

    private SceneObject Rows => List.Content;

    public static SceneObject Template()
    {
        LogViewer? viewer = null;
        // Anchored and pivoted at the top, so lines lie at negative heights below it and scrolling
        // down raises its position.
        var rows = new SceneObject("Rows") { Anchors = new(0.5f, 1), Pivot = new(0.5f, 1) };
        var list = new ScrollView { Content = rows };
        var details = CheatPage.Label("").Named("Details").Sized(CheatPage.Width, 460).On(540, 1660);
        (details.Text.Wrap, details.Text.Place, details.Text.FontSize) = (true, TextPlace.Top, 26);
        var window = CheatPage.Window("Window", "", () => viewer!.Hide()).Holding(
            new SceneObject("List").Sized(1080, ListHeight).On(540, 160 + ListHeight / 2)
                .With(new Image { Sprite = Sprite.Plain, Color = "#2A3168" }, new ClipArea(), list).Holding(rows),
            details);
        viewer = new LogViewer { Window = window, List = list, Details = details.Text };
        return new SceneObject("LogViewer")
        {
            IsScreen = true,
            Components = { new Canvas { Layer = SortingLayer.Overlay, Order = CanvasOrder.DeveloperPanel + 3 }, viewer, new VZ_ReporterPanelMain() },
            Children = { window },
        };
    }

    /// <summary>Shows the log as it is now.</summary>
    public void Show()
    {
        Get<VZ_ReporterPanelMain>()!.OnPreStart();
        lines = [.. Host.Current.Log.Lines];
        Window.Active = true;
        Window.Find("Title")!.Text.Value = $"Log of user \"{UserData}\"";
        Details.Value = "";
        // Rows are kept from one Show to the next and only added when too few. The extra one
        // covers the gap when the top row is partly scrolled out: at 52 points a row, 1240 / 52 +
        // 1 is about 24.8, so 25 are made.
        while (Rows.ChildCount < ListHeight / RowHeight + 1)
            Rows.Children.Add(Row());
        // As tall as all lines together, so that the list scrolls as if each had a row.
        Rows.Size = new(CheatPage.Width, lines.Length * RowHeight);
        List.Position = Vector2.Zero;
    }

    /// <summary>
    /// Switches off only the window, not the object of this component, which is why HandleLateFrame
    /// checks the window itself.
    /// </summary>
    public void Hide() => Window.Active = false;

    protected override void HandleLateFrame()
    {
        if (!Window.Active)
            return;
        // The number of whole rows scrolled past: 130 points at 52 a row gives 2. The lower bound
        // covers a list pulled beyond its top.
        var first = Math.Max(0, (int)(Rows.AnchoredPosition.Y / RowHeight));
        foreach (var row in Rows.Children)
        {
            // A row has no line of its own; each frame it takes the one at its place after the
            // first in view.
            var index = first + row.SiblingIndex;
            row.Active = index < lines.Length;
            if (!row.Active)
                continue;
            // The middle of the line's slot: index 2 at 52 points lies at -130.
            row.At(0, -(index + 0.5f) * RowHeight);
            (row.Text.Value, row.Text.Color) = (lines[index].Text.ReplaceLineEndings(" "), colors[(int)lines[index].Kind]);
        }
    }

    private SceneObject Row()
    {
        var row = CheatPage.Label("").Named("Line").Sized(CheatPage.Width, RowHeight);
        row.AnchorMin = row.AnchorMax = new(0.5f, 1);
        (row.Text.FontSize, row.Text.ShrinkTo, row.Text.TakesPointer) = (Size.Y * LetterToFont, 1, true);
        // Works the line out from where the row lies at the moment of the click, because rows are
        // reused while scrolling. The half in the position keeps the division off a boundary: 130
        // / 52 is 2.5, cut to 2.
        return row.With(new Button { Click = () => ShowTrace(lines[(int)(-row.Position.Y / RowHeight)]) });
    }

    private void ShowTrace(LogLine line) => Details.Value = $"{line.Kind}: {line.Text}\n{line.Trace}";
}
