/*
 * Fills in missing stars first, then opens the map under the stage, with the top menu on a canvas
 * of its own order. The gift button raises an event that carries a coin already held by the stage.
 */
using TamselFramework;

namespace Gallery;

public sealed class LevelMapScene() : GalleryScene("levelmap", "the paged map around --level, and a gift that flies into its top bar")
{
    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(static stage =>
    {
        // Levels that --level has skipped get stars too.
        var levels = VZ_UserDataManager.Instance.LevelDataSave;
        // Walks down from the cleared level and stops at the first one that has stars. The
        // remainder by 5 is halved as a whole number, so levels 5 to 9 get 3, 3, 2, 2 and 1 stars,
        // and never 0, which would count as missing.
        for (var level = VZ_UserStatusManager.Instance.GetClearedLevel(); level > 0 && levels.GetLevelStarNum(level) == 0; level--)
            levels.SetLevelStarNum(level, 3 - level % 5 / 2);

        var map = Host.Current.Templates.Instantiate(VZ_UIDefaultLoading.Path, stage.Object).Get<VZ_UIDefaultLoading>()!;
        map.OpenGameMap();
        map.AddTargetButtonCall(static () => VZ_UIStartLevelView.Open(static () => { }, null));
        stage.Object.Holding(VZ_UIResourceTopMenu.Template().With(new Canvas { Order = CanvasOrder.MapBars }));
        Host.Current.Scenes.Add(ButtonColumn.Build(("gift", () => SendGift(stage))));
    });

    private static void SendGift(GalleryStage stage)
    {
        var coin = Kit.Decor("icon-coin").Scaled(2);
        stage.Object.Holding(coin);
        MarloEventManager.Instance.Raise(new PlayMapGiftGainingEvent(coin, VZ_UserItem.diamondId, duration: 1, count: 50, jump: -500));
    }
}
