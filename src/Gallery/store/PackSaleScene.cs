/*
 * Shows the pack sale popup, with a sample sale or with none, and puts the matching sign on the
 * stage. The sign is added by the first click on "sale", and later clicks find it there.
 */
namespace Gallery;

public sealed class PackSaleScene() : GalleryScene("pack-sale", "a pack on sale, and its sign for the map")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(("sale", OpenSale), ("no sale", () => Open(null)));

    private static void OpenSale()
    {
        var sale = VZ_GamePackSaleManager.Instance.PackSaleDic.Find(2);
        if (Host.Current.Scenes.Find<VZ_UIPackSale>() == null)
        {
            var sign = VZ_UIPackSale.Template().On(970, 300).Get<VZ_UIPackSale>()!;
            VZ_SceneBase.CurrentScene!.Object.Children.Add(sign.Object);
            // Makes the sign use the sample sale instead of looking for one. It must be set before
            // StartToUpdate, so that the first update already finds it.
            sign.FindSale = () =>
            {
                // Each new day takes the start of the sale back.
                if (VZ_UserStatusManager.Instance.GetLastPackSaleTick() == 0)
                    VZ_UserStatusManager.Instance.SetLastPackSaleTick(UnbiasedTime.Instance.Now.Ticks);
                return sale;
            };
            sign.StartToUpdate();
        }
        Open(sale);
    }

    private static void Open(VZ_GameDataPackSale? sale) => StoreStage.Show<VZ_UIPackSaleView>(VZ_UIPackSaleView.Panel, view => view.SetUp(sale));
}
