public sealed partial class VZ_GameShopMain
{
    /// <summary>
    /// Heights of a tab in its row, where y grows upwards: the chosen one stands 28 higher.
    /// </summary>
    private const float TabY = -8, ChosenTabY = 20;

    /// <summary>The whole page, as large as the screen.</summary>
    public static SceneObject Template(ShopViewType first)
    {
        SceneObject gifts = new("Shelves"), items = new("Shelves"), coins = new("Shelves");
        // The view comes before its goods, because the templates that make them are its
        // properties.
        var view = new VZ_GameShopMain
        {
            giftsView = Kit.Group("Gifts", gifts), itemsView = Kit.Group("Items", items), payView = Kit.Group("Coins", coins),
            giftsGrid = gifts, itemsGrid = items, payGrid = coins, collectView = new SceneObject("Collect").Hidden(), viewType = first,
        };
        Stock(view.giftsGrid, Enumerable.Range(0, AdShop.BoxCount).Select(view.giftTemplate));
        // Leaves out the first two ids of the series, so its order decides which boosters appear.
        Stock(view.itemsGrid, VZ_UserItemManager.ItemIdSeries.Skip(2).Select(view.itemTemplate));
        Stock(view.payGrid, VZ_GameDiamondManager.Instance.DiamondProductDic.Select(view.payTemplate));

        // The three actions and the three tabs below must keep the order of ShopViewType, since a
        // tab's number picks its action and first is cast to that number.
        Action[] choices = [view.OnShowGiftView, view.OnShowItemView, view.OnShowPayView];
        var tabs = new Tabs();
        var row = new SceneObject("Tabs") { Components = { tabs } };
        AddTab("icon-gift", Kit.Label(LanguageEnum.UI_Common_Gifts, 42, 250));
        AddTab("power-hammer", Kit.Label(new TextId("UI_Shop_Boosters"), 42, 250));
        AddTab("icon-coins", Kit.Label(new TextId("ItemDesc_Coins"), 42, 250));
        // Chosen is still unset, so this choice runs none of the code below. The next line lifts
        // the tab by hand, and HandleStarted shows the view.
        tabs.Choose((int)first);
        row.Child((int)first).Position += new Vector3(0, ChosenTabY - TabY, 0);
        tabs.Chosen = chosen =>
        {
            choices[chosen]();
            for (var i = 0; i < row.ChildCount; i++)
                row.Child(i).LocalMoveYTo(i == chosen ? ChosenTabY : TabY, 0.15f);
        };

        return new SceneObject("GameShop")
        {
            Size = new(1080, 1920),
            Components = { view },
            Children =
            {
                StoreKit.Wall(StoreKit.Night, 1920), ShopFront.Head(), row.On(540, 540), Kit.Board("panel", 1020, 900).On(540, 1060),
                view.giftsView, view.itemsView, view.payView, view.collectView, ShopFront.Foot(),
            },
        };

        void AddTab(string icon, SceneObject name)
        {
            // ChildCount is read before the tab is added, so the tabs get 0, 1 and 2 and stand at
            // x -320, 0 and 320.
            var (tab, index) = (Kit.Board("tab", 300, 232), row.ChildCount);
            tab.Children.Add([Kit.Decor(icon, 0.9f).At(0, 52), name.At(0, -28)]);
            row.Children.Add(Kit.Press(tab, () => tabs.Choose(index)).At((index - 1) * 320, TabY));
        }
    }

    /// <summary>Adds a shelf for every three goods.</summary>
    private static void Stock(SceneObject shelves, IEnumerable<SceneObject> goods)
    {
        foreach (var (line, onShelf) in goods.Chunk(3).Index())
        {
            var y = 830 + line * 360;
            shelves.Children.Add(Kit.Board("stall-shelf", 900, 60).On(540, y + 138));
            // Centres a shelf that is not full: three goods stand at 250, 540 and 830, two at 395
            // and 685, one at 540. The number for PoppingIn runs on from shelf to shelf.
            shelves.Children.Add(onShelf.Select((good, i) => good.PoppingIn(line * 3 + i).On(540 + (i - (onShelf.Length - 1) / 2f) * 290, y)));
        }
    }

    private static SceneObject Gift(int box) => Kit.Decor(VZ_UIWatchADShop.SmallSpriteOf(box), 1.6f);

    private static SceneObject Held(int itemId)
    {
        var slot = RewardItem.InSlot(itemId);
        slot.InitView(VZ_UserItemManager.Instance.GetCount(itemId));
        return slot.Object;
    }

    private static SceneObject Coins(VZ_GameDataDiamond row)
    {
        var product = row.diamondInformation;
        // CoinHeaps has six sprites, so the id of the row must lie between 0 and 5.
        var heap = Kit.Picture(ShopFront.CoinHeaps[row.Id]);
        heap.Children.Add(Kit.Label($"{product.Diamond}", 52, 220).At(0, -66));
        ShopFront.AddPrice(heap, () => StorePurchase.Begin(product.PurchaseId), 240, 0, -152).Value = StoreProduct.PriceText((decimal)product.Price);
        return heap;
    }
}
