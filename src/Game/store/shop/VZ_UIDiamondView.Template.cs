public sealed partial class VZ_UIDiamondView
{
    public static SceneObject Template()
    {
        // Screen heights between which the list scrolls: it is 1570 high and its middle lies at
        // 1015.
        const float listTop = 230, listFoot = 1800;
        Vector2 top = new(0.5f, 1);
        var packs = new SceneObject("Packs") { Anchors = top, Pivot = top, Size = new(contentSize.X, PacksHeight), Components = { new ColumnLayout() } };
        // Shares the content with the packs; HandleCreated pads its top so that the cells start
        // below them. Three columns take 3 * 314 + 2 * 14 = 970 of the 982 units of width.
        var coins = new SceneObject("Coins") { Stretch = 0 }
            .With(new GridLayout { CellSize = new(314, 466), Spacing = new(14, 24), Columns = 3, Align = top });
        SceneObject count = Kit.Label("", 44), restore = new("RestoreGroup");
        var ads = Kit.Group("AdGroup", count);
        var noAds = VZ_UIDiamondCell.Template();
        var content = new SceneObject("Content") { Anchors = top, Pivot = top, Children = { packs, coins, ads, restore } };
        var list = new SceneObject("List")
        {
            Size = new(1080, listFoot - listTop),
            Components = { new Image { Sprite = Sprite.Plain, Color = Color.Clear }, new ScrollView { Content = content } },
            Children = { content },
        };

        // Made before the body, whose cross needs its CommonPopupClose.
        var view = new VZ_UIDiamondView
        {
            moveInType = MoveInType.Line, moveOutType = MoveInType.Line,
            grid = coins, cellTemplate = VZ_UIDiamondCell.Template, packGrid = packs, packTemplate = VZ_UIPackCell.Template, content = content,
            adGroup = ads, adCount = count.Text, NoAdsCell = noAds, restoreGroup = restore,
        };
        var body = new SceneObject("Body")
        {
            Size = new(1080, 1920),
            Components = { new ClipArea() },
            Children =
            {
                StoreKit.Wall(StoreKit.Night, 1920), list.On(540, (listTop + listFoot) / 2),
                ShopFront.Head(), ShopFront.Foot(), Kit.CloseButton(view.CommonPopupClose).On(984, 100),
            },
        };
        var root = PopupFrame.Around(view, body);
        content.Children.Add(noAds.Object);
        // The body gets no tween above, so this must come after PopupFrame.Around; Last throws if
        // there is none. When that tween ends, the popup runs PostClose and then tells the
        // listeners of DiamondViewPostCloseEvent.
        body.Components.OfType<TweenAnimation>().Last().OnComplete = () =>
        {
            view.PostClose();
            DiamondViewPostClose();
        };
        return root;
    }
}
