/// <summary>The frame and the buttons of the dialogs. All places are those of the screen, as <c>On</c> takes them.</summary>
public static class DialogParts
{
    public const float ButtonWidth = 640, MainHeight = ButtonSize.MainHeight, LesserHeight = 152;

    private const float PanelWidth = 940, CornerX = PanelWidth / 2 - PopupFrame.CornerInside;

    /// <summary>A cream panel between two heights, with its ribbon and its cross.</summary>
    /// <param name="close">None for a panel that only its own buttons close.</param>
    public static SceneObject Frame(float top, float bottom, SceneObject title, Action? close, params ReadOnlySpan<SceneObject> content)
    {
        var ground = Kit.Board("panel", PanelWidth, bottom - top);
        ground.Pivot = new(0.5f, 1);
        var ribbon = PopupFrame.Ribbon(PanelWidth, title).On(540, top + PopupFrame.RibbonBelow);
        var panel = new SceneObject("Panel") { Children = { ground.On(540, top), content.ToArray(), ribbon } };
        if (close != null)
            panel.Children.Add(Kit.CloseButton(close).On(540 + CornerX, top + PopupFrame.CornerBelow));
        return panel;
    }

    /// <summary>Opens the ladder of the level rush, from the corner opposite the cross.</summary>
    public static SceneObject RushButton(float top, Action click) =>
        Kit.RoundButton("icon-rush", click, 0.84f, iconScale: 0.86f).Named("LevelRush").On(540 - CornerX, top + PopupFrame.CornerBelow);

    /// <summary>Gives a panel another height from its top down, and moves all of it until its middle lies at that height of the screen.</summary>
    public static void Resize(SceneObject panel, float height, float middle)
    {
        var ground = panel.Find("panel")!;
        ground.Size = ground.Size with { Y = height };
        panel.Position = new(0, 960 - middle - (ground.Position.Y - height / 2), 0);
    }

    /// <summary>The body of a popup: what lies behind its panel, the panel, what lies before it.</summary>
    public static SceneObject Body(params ReadOnlySpan<SceneObject> parts) => Kit.Group("Body", parts);

    /// <summary>A body whose panel has the fox's head peeking over its ribbon.</summary>
    public static SceneObject Peeked(float top, SceneObject head, SceneObject panel) =>
        Body(head.On(540, top - 215), panel, FoxPuppet.Paws().On(540, top - 66));

    /// <summary>A wide button with an icon at its left.</summary>
    public static SceneObject IconButton(Kit.ButtonColor color, string icon, SceneObject caption, Action click, float height = LesserHeight,
        float width = ButtonWidth) => Kit.WideButton(color, Kit.IconAndCaption(icon, caption, width, height / 165), click, width, height);

    /// <summary>The green button that plays a video.</summary>
    /// <param name="free">The badge on its corner.</param>
    public static SceneObject VideoButton(SceneObject caption, Action click, out Image free, float height = MainHeight, float width = ButtonWidth)
    {
        var badge = Kit.FreeBadge().Turned(-8).At(width / 2 - 46, height / 2 - 6);
        free = badge.Image;
        var button = IconButton(Kit.ButtonColor.Green, "icon-video", caption, click, height, width);
        button.Children.Add(badge);
        return button;
    }
}
