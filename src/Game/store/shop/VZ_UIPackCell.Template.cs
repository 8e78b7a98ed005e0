public sealed partial class VZ_UIPackCell
{
    public static VZ_UIPackCell Template()
    {
        VZ_UIPackCell? cell = null;
        // Setup shows the card whose place equals the number of the pack and hides the others, so
        // the four lie on one spot and their order is that of the packs.
        List<SceneObject> cards =
        [
            Card("shop-card-green", "shop-pack-1"), Card("shop-card-blue", "shop-pack-2"),
            Card("shop-card-violet", "shop-pack-3"), Card("shop-card-gold", "shop-pack-4"),
        ];
        SceneObject coins = Kit.Label("", 88, 270, TextAlign.Left).Tinted(Kit.Pale), hours = Kit.Label("", 44, 104), hammers = Kit.Label("", 44, 104);
        SceneObject time = Extra("icon-life-endless", hours).At(46, -8), tools = Extra("power-hammer", hammers).At(254, -8);
        // The rosettes share one place, as Setup shows at most one: pack 0 is on sale, 2 is
        // popular, 3 is the best value, and 1 has none.
        SceneObject onSale = Rosette("shop-rosette-sale", Kit.Label(new TextId("UI_Shop_Sale"), 36, 108));
        SceneObject popular = Rosette("shop-rosette-popular", Kit.Label(new TextId("UI_Shop_Popular"), 32, 108));
        SceneObject best = Rosette("shop-rosette-best", Kit.Label(new TextId("UI_Shop_BestValue"), 30, 108));
        var name = Kit.Words("", 52, 560, 80, TextAlign.Left);
        // Four rows of this height fill PacksHeight in VZ_UIDiamondView, so change both together.
        var row = new SceneObject("Pack")
        {
            Size = new(982, 440),
            Children = { cards, Kit.Decor("icon-coin", 0.8f).At(-41, 128), coins.At(155, 128), time, tools, name.At(-159, -142), onSale, popular, best },
        };
        // rewardLabels and infiniteGroups go by position: ShowGoods writes coins, hours and
        // hammers in that order, and hides the plaque of hours or hammers when there are none.
        return cell = row.Add(new VZ_UIPackCell
        {
            bannerSprites = StoreProduct.PackNames, bannerImage = name.Text, packBG = cards,
            SaleLabel = onSale, PopularLabel = popular, BestValueLabel = best,
            rewardLabels = [coins.Text, hours.Text, hammers.Text], infiniteGroups = [time, tools],
            priceLabel = ShopFront.AddPrice(row, () => cell!.OnPurchase(), 292, 309, -141),
        });
    }

    private static SceneObject Card(string ground, string goods)
    {
        var card = Kit.Board(ground, 970, 416);
        // Shine, goods and sparkles share x -281, so the goods stay in the middle of their light.
        var light = new SceneObject("Light").Sized(950, 272).With(new ClipArea()).Holding(StoreKit.Shine(620, Color.White, 0.7f).At(-281, -10));
        card.Children.Add([light.At(0, 62), Kit.Decor(goods).Swings(2, 3.2f).At(-281, 62), StoreKit.Sparkles((-130, 50), (140, 20)).At(-281, 62)]);
        return card;
    }

    /// <summary>An icon over the left end of a plaque with its count.</summary>
    private static SceneObject Extra(string icon, SceneObject count)
    {
        var plaque = Kit.Board("plaque", 164, 74, 0.8f);
        // Half the plaque is 82 wide, so the middle of the icon lies 6 inside its left end; the
        // count moves 22 to the right to make room.
        plaque.Children.Add([Kit.Decor(icon, 0.8f).At(-76, 0), count.At(22, 2)]);
        return plaque;
    }

    private static SceneObject Rosette(string sprite, SceneObject word)
    {
        var rosette = Kit.Decor(sprite);
        word.Angle = -8;
        rosette.Children.Add(word.At(0, 16));
        return rosette.Swings(5, 2.6f).At(395, 112);
    }
}
