/*
 * Puts a column of buttons over a level, each of which opens a panel or plays an effect that
 * normally comes up in the course of play. Most go straight to the panel manager, while "win",
 * "coins" and "moves" call into the game itself.
 */
namespace Gallery;

public sealed class LevelPanelsScene() : GalleryScene("panels", "a level with a button for each panel around it")
{
    private static VZ_UIManager Panels => VZ_UIManager.Instance;

    public override IEnumerable<SceneObject> Build() => OverLevel(ButtonColumn.Build(
        ("complete", () => Panels.LoadPanel(WinLogos.LevelCompletePanel)!.Active = true),
        ("win", static () => QZ_NerraGameMain.Instance.Level.EndGame(true)),
        ("prize", () => Panels.LoadPanel<VZ_UILevelPassView>(VZ_UILevelPassView.Panel)!.Show()),
        ("failed", ShowFailure),
        ("settings", () => Panels.ShowPanel(VZ_UISettingView.LevelPanel)),
        ("lives", () => Panels.PopPanel<VZ_UIRestoreLifeView>(VZ_UIRestoreLifeView.Panel)!.Setup()),
        ("coins", static () => QZ_LastBonusHelper.PlayLastBonusCoinAnimation(5)),
        ("moves", static () => QZ_LevelInspectorManager.Instance.PlayPlusStepEffect(null)),
        ("the end", () => Panels.ShowPanel(VZ_UIFinishAllLevelView.Panel))));

    private static void ShowFailure()
    {
        // Adds two more of the item on each click, before the panel opens, so that the player owns
        // some when it is shown.
        VZ_UserItemManager.Instance.AddItem(VZ_UserItem.preItem1, 2);
        Panels.ShowPanel(VZ_UIFailView.Panel);
    }
}
