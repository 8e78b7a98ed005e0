/// <summary>The panels around a level.</summary>
public static class LevelPanels
{
    /// <summary>
    /// Panels are looked up by path, so each name below is registered behind this folder.
    /// </summary>
    private const string Folder = VZ_UIManager.RESOURCE_UIPATH;

    public static void Register(Templates templates)
    {
        // Each entry is a lambda, so nothing is built at registration, and every call of it makes
        // a new tree with its own view.
        templates.Register(Folder + "XQ_WinLogo", () => Logo("Level complete!"));
        templates.Register(Folder + "XQ_GlimvaleBlast", () => Logo("Fairground Blast!"));
        templates.Register(Folder + "XQ_LevelPassPrize", () => With(Logo("Prize"), new VZ_UILevelPassView()));
        templates.Register(Folder + "XQ_PlusStepRequest", () => Popup(new VZ_UIPlusStepView(), ""));
        templates.Register(Folder + "XQ_FinishAllLevelView", () => Popup(new VZ_UIMoveAnimationView(), "All levels are done!"));
        templates.Register(Folder + "XQ_FailLevelView", () =>
        {
            var view = new VZ_UIFailView();
            var panel = Popup(view, "Out of moves");
            // Child(0) is the body that Popup adds as its only child. The button goes in there so
            // that it moves with the body's enter animation; a change to Popup's children would
            // break this index.
            panel.Child(0).Children.Add(Button("Retry", view.OnStartLevel));
            return panel;
        });
        templates.Register(Folder + "XQ_CollectCoin", () =>
        {
            var image = new Image { TakesPointer = false };
            return new SceneObject
            {
                Size = new(72, 72),
                Components = { image, new VZ_CollectintDollarCoin { image = image, coinImage = Host.Current.Assets.Sprite("icon-coin") } },
            };
        });
    }

    /// <summary>
    /// The same TweenAnimation is given to the view and attached to the body. The view can
    /// therefore start it while the body, not the root, is what it sits on.
    /// </summary>
    private static SceneObject Popup(VZ_UIMoveAnimationView view, string text)
    {
        view.enterAnimation = new TweenAnimation();
        var body = Logo(text);
        body.Components.Add(view.enterAnimation);
        return new SceneObject { Components = { view }, Children = { body } };
    }

    private static SceneObject Button(string text, Action click) => With(Logo(text), new Button { Click = click });

    private static SceneObject Logo(string text) => new()
    {
        Size = new(700, 200), Components = { new Text { Value = text, FontSize = 80 } },
    };

    /// <summary>
    /// Changes the object it is given and returns that same object, which lets calls be nested.
    /// </summary>
    private static SceneObject With(SceneObject obj, Component component)
    {
        obj.Components.Add(component);
        return obj;
    }
}
