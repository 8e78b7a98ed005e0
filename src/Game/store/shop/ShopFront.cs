/// <summary>What the coin shop and the shop with tabs share.</summary>
public static class ShopFront
{
    private static readonly string[] coinHeaps = ["shop-coins-1", "shop-coins-2", "shop-coins-3", "shop-coins-4", "shop-coins-5", "shop-coins-6"];

    /// <summary>The sprites of the coin products, by row.</summary>
    public static IReadOnlyList<string> CoinHeaps => coinHeaps;

    /// <summary>Awning and sign at the top of the screen. They cover what scrolls beneath them, for the pointer too.</summary>
    public static SceneObject Head() => Kit.Group("Head",
        StoreKit.Wall(StoreKit.Night, 40).On(540, 20), Kit.Picture("awning").On(540, 80), StoreKit.Sign(LanguageSprite.shop).On(540, 112));

    /// <summary>The counter at the foot of the screen, with the line that says that nothing is charged.</summary>
    public static SceneObject Foot() =>
        Kit.Group("Foot", Kit.Picture("puzzle-counter").On(540, 1880), StoreKit.Notice(new TextId("StandIn_Store")).On(540, 1848));

    /// <summary>Makes a whole cell a button, and adds a green price to it that presses that button.</summary>
    public static Text AddPrice(SceneObject cell, Action buy, float width, float x, float y)
    {
        var button = cell.Add(new Button { Click = buy });
        var price = Kit.Label("", 50, width - 50);
        cell.Components.Add(new VZ_ButtonSound());
        cell.Children.Add(Kit.WideButton(Kit.ButtonColor.Green, price, button.Press, width, 98).At(x, y));
        return price.Text;
    }
}
