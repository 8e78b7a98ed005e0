/*
 * Opens the double coin panel. The days left are set on the level manager first, since the panel
 * is given no data itself.
 */
namespace Gallery;

public sealed class DoubleCoinScene() : GalleryScene("double-coin", "the weekend of double coins")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(("open", Open));

    private static void Open()
    {
        VZ_GameLevelManager.Instance.EventLeftDays = VZ_GameUtility.GetEventLeftDays();
        VZ_UIManager.Instance.ShowPanel(VZ_UIDoubleCoinView.Panel);
    }
}
