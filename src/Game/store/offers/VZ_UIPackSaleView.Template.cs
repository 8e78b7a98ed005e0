public sealed partial class VZ_UIPackSaleView
{
    /// <summary>
    /// Builds one layout for all cases. Both titles, both extras and the plus are created here, and
    /// SetUp then switches them on or off to suit the sale.
    /// </summary>
    public static SceneObject Template()
    {
        SceneObject onSale = PopupFrame.Title(new TextId("UI_Title_PackSale")), special = PopupFrame.Title(new TextId("UI_Title_SpecialOffer"));
        var coins = Kit.Label("", 64, 300).Tinted(Kit.Pale);
        // Aligned left so that the numbers start at the same place beside their icons, whatever
        // their length.
        SceneObject hours = Kit.Label("", 60, 130, TextAlign.Left), hammers = Kit.Label("", 60, 130, TextAlign.Left);
        SceneObject time = Extra("icon-life-endless", hours), tools = Extra("power-hammer", hammers), plus = Kit.Label("+", 100, 80).At(40, 4);
        // Starts at the place for two extras; SetUp moves it when there are fewer.
        var grid = new SceneObject("Grid") { Position = gridOfTwo, Components = { new ColumnLayout() }, Children = { time, tools } };
        SceneObject before = Kit.Words("", 50, 200), discount = Kit.Label("", 44, 110), price = Kit.Label("", 60, 300);
        // A plain bar of 176 by 6 crosses out the old price. Its width is fixed and doesn't follow
        // the text.
        before.Children.Add(new SceneObject("Strike").Sized(176, 6).With(new Image { Sprite = Sprite.Plain, Color = Kit.Raspberry }));

        // The view gets the parts it changes later; price also carries the VZ_UITextGrid that
        // writes the sale price.
        var view = new VZ_UIPackSaleView
        {
            title1 = onSale, title2 = special, originalPrice = before.Text, discountPrice = discount.Text,
            coinCount = coins.Text, hammerCount = hammers.Text, unlimitCount = hours.Text,
            hammerGroup = tools, unlimitGroup = time, plus = plus, grid = grid,
            price = price.Add(new VZ_UITextGrid { CurPrice = price.Text }),
        };
        var prices = Kit.Group("Prices",
            before.At(-290, 0), Kit.WideButton(Kit.ButtonColor.Green, price, view.OnPurchase, 480).At(100, 0), StoreKit.Burst(0.8f, discount).At(350, 48));
        var picture = Kit.Group("Pack", Kit.Decor("shop-pack-3", 0.92f).Swings(2, 3).At(0, 34), coins.At(0, -126));
        return PopupFrame.Around(view, OfferPanel.Priced(
            Kit.Group("Titles", onSale, special), view.Close, prices, picture,
            plus, Kit.Group("Goods", grid).At(-10, -156)));
    }

    /// <summary>
    /// Puts the icon left of the centre and its count right of it, within 260 by 140, so both
    /// extras line up in the column.
    /// </summary>
    private static SceneObject Extra(string icon, SceneObject count) =>
        new("Extra") { Size = new(260, 140), Children = { Kit.Decor(icon).At(-76, 0), count.At(62, 0) } };
}
