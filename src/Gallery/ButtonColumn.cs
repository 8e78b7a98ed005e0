namespace Gallery;

/// <summary>The buttons of a scene that opens panels, down the left edge. Each is named like its caption: <c>--tap prize@1</c>.</summary>
public static class ButtonColumn
{
    public const string Name = "ButtonColumn";

    private const float Width = 220, Height = 80, Step = 90;
    private const int Rows = 16;

    /// <summary>A screen of its own, above the scene and below its panels.</summary>
    public static SceneObject Build(params IEnumerable<(string Caption, Action Open)> buttons)
    {
        var column = new SceneObject(Name) { IsScreen = true, Components = { new Canvas { Layer = SortingLayer.Top, Order = CanvasOrder.Gallery } } };
        foreach (var (index, (caption, open)) in buttons.Index())
            column.Children.Add(Kit.WideButton(Kit.ButtonColor.Blue, Kit.Label(caption, 32, Width - 40), open, Width, Height)
                .Named(caption).On(Width / 2 + 10 + index / Rows * (Width + 10), 460 + index % Rows * Step));
        return column;
    }
}
