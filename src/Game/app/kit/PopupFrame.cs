/// <summary>Builds what every popup has around its content, so that it moves, sounds and closes like all others.</summary>
public static class PopupFrame
{
    // From the mock-ups: how the ribbon and the cross lie on the panel.
    private const float RibbonAbove = 68, RibbonHeight = 162, RibbonTitle = 62;
    private const float CrossInside = 34, CrossBelow = 18;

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
        // A way in that fades does so from the present alpha.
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

        var ribbon = Kit.Board("ribbon", MathF.Min(width - 210, 690), RibbonHeight).At(0, height / 2 + RibbonAbove - RibbonHeight / 2);
        ribbon.Children.Add(title.At(0, RibbonHeight / 2 - RibbonTitle));
        panel.Children.Add(ribbon);
        if (close != null)
            panel.Children.Add(Kit.CloseButton(close).At(width / 2 - CrossInside, height / 2 - CrossBelow));
        return panel;
    }

    /// <summary>The text of a ribbon.</summary>
    public static SceneObject Title(TextId id) => Kit.Label(id, TextSize.Title, 430);

    public static SceneObject Title(string text) => Kit.Label(text, TextSize.Title, 430);
}
