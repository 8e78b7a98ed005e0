/// <summary>Sets the controls of a tool tightly: rows from the top down, whose parts share the width. Captions are plain English.</summary>
public sealed class CheatPage(string name)
{
    public const float Width = 1000, Height = 88;

    private const float Top = 270, Gap = 12, HeadingHeight = 66, CaptionSize = 32;

    /// <summary>
    /// The top edge of the next row. Heading and Row move it down as they add, so the order of
    /// calls is the order on the page.
    /// </summary>
    private float y = Top;

    public SceneObject Object { get; } = new(name);

    /// <summary>
    /// Whatever was added last, which may be a heading; the page must already have a child, or the
    /// index is -1.
    /// </summary>
    public SceneObject LastRow => Object.Child(Object.ChildCount - 1);

    /// <summary>Covers the screen, with a title and a cross.</summary>
    public static SceneObject Window(string name, string title, Action close) => Kit.Backdrop().Named(name).Tinted(Kit.Ink).Holding(
        Kit.Label(title, TextSize.Body, 860, TextAlign.Left).Named("Title").On(470, 84),
        Kit.CloseButton(close).Named("Close").Scaled(0.8f).On(990, 84));

    public static SceneObject Button(string caption, Action click, string art = "dev-button")
    {
        // SecondTap changes the caption through the button's first child, so this label has to
        // stay there.
        var label = Kit.Label(caption, CaptionSize).Named("_title").Inset(20).At(0, 4);
        return Kit.Press(Kit.Board(art, 300, Height).Named(caption).Holding(label), click, new ButtonFace
        {
            Down = Kit.Art(art + "-down"), Off = Kit.Art("dev-button-off"), Content = label, Sinks = 3,
        });
    }

    /// <summary>Shows its text as it is, whatever tags are in it.</summary>
    public static SceneObject Label(string text)
    {
        var label = Kit.Label(text, CaptionSize, 300, TextAlign.Left);
        (label.Text.Look, label.Text.ReadsTags) = (TextLook.Plain, false);
        return label;
    }

    public static TextField Field(string name, string hint, string value = "", Action<string>? changed = null)
    {
        // The tuple below assigns from left to right, so the start value is in place before the
        // handler is attached.
        var field = Kit.Field(hint, 300, Height).Named(name).Get<TextField>()!;
        (field.Value, field.Changed, field.Limit) = (value, changed, 24);
        return field;
    }

    public static DropDown DropDown(string name, IEnumerable<string> options, Action<int>? changed = null)
    {
        var list = Kit.DropDown(300, Height).Named(name).Get<DropDown>()!;
        // The options are set before the handler is attached, as the start value is in Field.
        list.SetOptions(options);
        list.Changed = changed;
        return list;
    }

    /// <summary>
    /// Starts off and does not pass on its new state, so the flag that flip turns over has to start
    /// as false to stay in step.
    /// </summary>
    public static SceneObject Switch(string caption, Action flip) =>
        Kit.Group(caption, Kit.Switch(false, _ => flip()).Scaled(0.8f).At(-160, 0), Label(caption).At(80, 0));

    public CheatPage Heading(string text)
    {
        Object.Children.Add(Label(text).Sized(Width, HeadingHeight).Tinted(Kit.Pale).On(540, y + HeadingHeight / 2 + 6));
        y += HeadingHeight;
        return this;
    }

    public CheatPage Row(params ReadOnlySpan<SceneObject> parts)
    {
        var row = new SceneObject("Row").On(540, y + Height / 2);
        // Counts one gap for each part, then takes it off the width. Three parts give (1000 + 12)
        // / 3 = 337.33, so each is 325.33 wide and the centres lie at -337.33, 0 and 337.33.
        // ChildCount is read before the part is added and so serves as its index.
        var step = (Width + Gap) / parts.Length;
        foreach (var part in parts)
            row.Children.Add(part.Sized(step - Gap, Height).At((row.ChildCount + 0.5f) * step - (Width + Gap) / 2, 0));
        Object.Children.Add(row);
        y += Height + Gap;
        return this;
    }

    public CheatPage Buttons(params (string Caption, Action Click)[] buttons) =>
        Row([.. buttons.Select(static button => Button(button.Caption, button.Click))]);
}
