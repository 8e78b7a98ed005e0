/*
 * Sets the cleared level to the one that unlocks the rush and refreshes the manager before the
 * icon is made. The buttons share that icon and the manager's rush level: Climb and Warn both go
 * through StandOn, which sets the level, and then open their view.
 */
namespace Gallery;

public sealed class RushScene() : GalleryScene("rush", "the ladder of the level rush, its warning and its icon")
{
    private static QZ_LevelRushManager Rush => QZ_LevelRushManager.Instance;

    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(static stage =>
    {
        VZ_UserStatusManager.Instance.SetClearedLevel(QZ_LevelRushActivity.UnlockLevel);
        Rush.Refresh();
        var icon = QZ_LevelRushIcon.Template(static () => VZ_UILevelRushView.Open()).On(980, 300);
        stage.Object.Children.Add(icon);
        Host.Current.Scenes.Add(ButtonColumn.Build(
            ("ladder", static () => VZ_UILevelRushView.Open()),
            ("first win", () => Climb(1)),
            ("climb", () => Climb(3)),
            ("the top", () => Climb(5)),
            ("warning", () => Warn(quit: false)),
            ("warning quit", () => Warn(quit: true))));

        void Climb(int level)
        {
            StandOn(level);
            // Passes the new level and the one below it: Climb(3) gives 3 and 2, the first win 1
            // and 0.
            VZ_UILevelRushView.Open(level, level - 1, null, null);
        }

        void Warn(bool quit)
        {
            StandOn(quit ? 2 : 5);
            VZ_UILevelRushWarningView.Open(null, null, null, quit);
        }

        void StandOn(int level)
        {
            // The level must be set before the icon is switched off and on, or the icon would show
            // the old one.
            Rush.SetRushLevel(level);
            // The icon reads the rung when it is shown.
            icon.Active = false;
            icon.Active = true;
        }
    });
}
