/// <summary>A level with a button for each panel around it, for the eye: <c>./play --scene panels</c>.</summary>
public static class LevelPanelsScene
{
    private static VZ_UIManager Panels => VZ_UIManager.Instance;

    public static IEnumerable<SceneObject> Build()
    {
        // This is an iterator, so the buttons are built only after the caller has taken all the
        // objects of the start scene.
        foreach (var root in StartScene.Build())
            yield return root;

        // Nine buttons of 80 with gaps of 10 take 800 of the 1000 in height. Eleven would take
        // 980, and a twelfth would no longer fit.
        var column = new SceneObject("Buttons") { Position = new(-440, 0, 0), Size = new(200, 1000), Components = { new ColumnLayout { Spacing = 10 } } };
        column.Children.Add(
        [
            Button("complete", () => Panels.LoadPanel("XQ_WinLogo")!.Active = true),
            Button("logo", () => Panels.LoadPanel("XQ_GlimvaleBlast")!.Active = true),
            Button("prize", () => Panels.LoadPanel<VZ_UILevelPassView>("XQ_LevelPassPrize")!.Show()),
            Button("failed", static () =>
            {
                // Two of item 501 are added before the panel opens, so that whatever the panel
                // reads on opening already includes them.
                VZ_UserItemManager.Instance.AddItem(501, 2);
                Panels.ShowPanel("XQ_FailLevelView");
            }),
            Button("settings", () => Panels.ShowPanel("XQ_SettingView1")),
            Button("lives", () => Panels.PopPanel<VZ_UIRestoreLifeView>("XQ_RestoreLifeView")!.Setup()),
            Button("coins", static () => QZ_LastBonusHelper.PlayLastBonusCoinAnimation(5)),
            Button("moves", static () => QZ_LevelInspectorManager.Instance.PlayPlusStepEffect(null)),
            Button("the end", () => Panels.ShowPanel("XQ_FinishAllLevelView")),
        ]);
        // The root has a canvas of its own, and Stays sits on this root, so the whole column is
        // kept and not just one button.
        yield return new SceneObject("Panels") { IsScreen = true, Components = { new Canvas { Order = 80 }, new Stays() }, Children = { column } };
    }

    /// <summary>Keeps the buttons while one level follows the other.</summary>
    private sealed class Stays : Component
    {
        /// <summary>
        /// Runs on creation, so the object is already marked as kept before a level change can take
        /// it away.
        /// </summary>
        protected override void HandleCreated() => Host.Current.Scenes.Keep(Object);
    }

    private static SceneObject Button(string name, Action open) => Kit.WideButton(Kit.ButtonColor.Blue, Kit.Label(name, 32, 160), open, 200, 80);
}
