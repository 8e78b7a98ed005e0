/*
 * Opens the reminder of a free booster through StoreStage, filled with a sample picture and no
 * callback, as no level follows.
 */
namespace Gallery;

public sealed class BoosterReminderScene() : GalleryScene("booster-reminder", "the free booster before a level")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(("open", Open));

    private static void Open() =>
        StoreStage.Show<VZ_UIFreeBoosterRemindView>(VZ_UIFreeBoosterRemindView.Panel, static view => view.Setup(Kit.Art("booster-bomb"), null));
}
