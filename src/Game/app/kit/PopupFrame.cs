/// <summary>Builds what every popup has around its content, so that it moves, sounds and closes like all others.</summary>
public static class PopupFrame
{
    /// <summary>From the panel's upper edge down to the middle of the ribbon.</summary>
    public const float RibbonBelow = 12;

    /// <summary>From the panel's upper edge, and from its side, to the middle of a button on its corner.</summary>
    public const float CornerBelow = 20, CornerInside = 34;

    /// <summary>
    /// The whole popup: the view on a root that fills the screen, a backdrop and the body. It is stored inactive, so that
    /// showing it enables it once, after it has been filled.
    /// </summary>
    /// <param name="mask">False for a view that brings a backdrop of its own.</param>
    public static SceneObject Around(VZ_UIMoveAnimationView view, SceneObject body, bool mask = true)
    {
        var enter = new TweenAnimation { Id = "1" };
        body.Position = Vector3.Zero;
        body.Components.Add(enter);
        body.Components.Add(new TweenAnimation { Id = "2" });
        // An opening animation that fades in starts from the current alpha, so that must be 0.
        body.Components.Add(new CanvasGroup { Alpha = view.moveInType is MoveInType.Scale or MoveInType.Fade ? 0 : 1 });

        var root = new SceneObject(view.GetType().Name) { Active = false, Stretch = 0, Components = { view } };
        if (mask)
            root.Children.Add(view.Mask = Kit.Backdrop());
        root.Children.Add(body);

        view.enterAnimation = enter;
        var buttons = root.GetAllInChildren<Button>(inactiveToo: true);
        buttons.ForEach(Kit.AddFeedback);
        view.buttons = [.. buttons];
        return root;
    }

    /// <summary>A cream panel with its title on a ribbon and a cross to close it.</summary>
    /// <param name="close">None for a panel that only its own buttons close.</param>
    public static SceneObject Panel(float width, float height, SceneObject title, Action? close, params ReadOnlySpan<SceneObject> content)
    {
        var panel = Kit.Board("panel", width, height);
        foreach (var part in content)
            panel.Children.Add(part);

        panel.Children.Add(Ribbon(width, title).At(0, height / 2 - RibbonBelow));
        if (close != null)
            panel.Children.Add(Kit.CloseButton(close).At(width / 2 - CornerInside, height / 2 - CornerBelow));
        return panel;
    }

    /// <summary>The ribbon with the title. It is narrower than the panel, and a long title shrinks to fit it.</summary>
    public static SceneObject Ribbon(float panelWidth, SceneObject title)
    {
        var width = MathF.Min(panelWidth - 196, 744);
        return Kit.Board("ribbon", width, 162).Holding(title.Sized(width - 224, title.Size.Y).At(0, 19));
    }

    /// <summary>The text of a ribbon.</summary>
    public static SceneObject Title(TextId id) => Kit.Label(id, TextSize.Title);

    public static SceneObject Title(string text) => Kit.Label(text, TextSize.Title);
}
