public sealed partial class VZ_UIDiamondCell
{
    public static VZ_UIDiamondCell Template()
    {
        // Declared first because the lambda of the price button captures the variable; it is
        // assigned before anyone can tap.
        VZ_UIDiamondCell? cell = null;
        var card = Kit.Board("shop-card-blue", 314, 466);
        // The first heap and the empty count only hold the places until UpdateInformation fills
        // them in from the row of the cell.
        SceneObject glow = Kit.Decor("glow", 1.1f), heap = Kit.Decor(ShopFront.CoinHeaps[0]), count = Kit.Label("", 64, 270).Tinted(Kit.Pale);
        (glow.Image.Alpha, heap.Scale) = (0.6f, new Vector3(1.1f));
        card.Children.Add([glow.At(0, 90), heap.At(0, 102), count.At(0, -56)]);
        return cell = card.Add(new VZ_UIDiamondCell
        {
            BG = card.Image,
            ItemImage = heap.Image,
            ItemSprites = [.. ShopFront.CoinHeaps.Select(Kit.Art)],
            DiamondDesc = count.Text,
            Price = ShopFront.AddPrice(card, () => cell!.Purchase(), 262, 0, -166),
        });
    }
}
