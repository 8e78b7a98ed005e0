/*
 * Opens either of two offers for new players. Open passes a level from the offer's shop entry to
 * the controller before the view, which takes no argument, opens.
 */
namespace Gallery;

public sealed class NewPlayerGiftScene() : GalleryScene("new-player-gift", "the timed offers for new players")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(("second", () => Open(2)), ("first", () => Open(1)));

    private static void Open(int id)
    {
        VZ_NewPlayerGiftController.Instance.GetCanOpenGift(VZ_GameShopInfoManager.Instance.GetShopInfo(id)!.ShopInfo.Level[0]);
        VZ_NewPlayerGiftView.Open();
    }
}
