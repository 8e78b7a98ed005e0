public sealed partial class VZ_GameCash
{
    /// <summary>
    /// Group gives these names to its parts and Fill finds them by name, so both must use the same
    /// ones.
    /// </summary>
    private const string HeadingName = "Heading", EmptyLineName = "EmptyLine";

    // The list runs from below the stall down to the tabs.
    private const float ListTop = 704, ListFoot = 1740, ListMargin = 20, GroupGap = 24;

    /// <summary>
    /// Used as anchor and pivot. Positions below the top are therefore negative.
    /// </summary>
    private static readonly Vector2 topMiddle = new(0.5f, 1);
    private static readonly Color wall = "#2F9C8C", night = "#2A3168";

    /// <summary>
    /// Builds the page as it is without prizes. RefreshGrid later sets the heights and moves the
    /// lower group.
    /// </summary>
    public static SceneObject Template()
    {
        SceneObject cash = Group(new TextId("ItemDesc_Cash"), out var cashGrid), gifts = Group(LanguageEnum.UI_Common_Gifts, out var giftGrid);
        cash.AnchoredPosition = new(0, -ListMargin);
        // Cancels AMZ_BASE, which RefreshGrid puts into the parent's position. Without money rows
        // the two add up to -195.1: the margin of 20, the cash panel's 151.1 and the gap of 24.
        // Each money row then moves the parent and the cash panel's foot by the same 330, so the
        // gap stays.
        gifts.AnchoredPosition = new(0, -AMZ_BASE - ListMargin - BG_BASE - GroupGap);
        var lower = new SceneObject("ForCoins") { Anchors = topMiddle }.Holding(gifts);
        // Its height of 345.4 and the margin above fill the content's 365.4, which is the height
        // without rows.
        var empty = Hanging(Kit.Board("panel", 1000, CONTENT_BASE - ListMargin))
            .Holding(CashKit.Tray(1).At(-220, 16), Kit.Words(new TextId("UI_Redeem_NoPrizes"), TextSize.Body, 380, 170).At(190, 8));
        empty.AnchoredPosition = new(0, -ListMargin);
        var content = Hanging(new SceneObject("Content") { Size = new(1080, CONTENT_BASE) }).Holding(cash, lower, empty);
        // The list is 1036 high and is placed by its centre, at 1222, so it covers 704 to 1740.
        var list = new SceneObject("List") { Size = new(1080, ListFoot - ListTop) }
            .With(new Image { Sprite = Sprite.Plain, Color = Color.Clear }, new ClipArea(), new VZ_CashScrollView { Content = content }).Holding(content);

        SceneObject stall = new("Stall"), ground = StoreKit.Wall(wall, 1920);
        var page = new VZ_GameCash
        {
            TopAnchor = stall, MiddleBG = ground, MiddleRect = list, Content = content, EmptyGroup = empty,
            PayPalBG = cash, PayPalGrid = cashGrid, AmzGroup = lower, AmzBG = gifts, AmzGrid = giftGrid,
        };
        // Comes after the page is made, since the history button calls a method of it.
        FillStall(stall, page.OnShowTransactionList);
        return new SceneObject("CashPage") { Size = new(1080, 1920) }.With(page).Holding(ground, list.On(540, (ListTop + ListFoot) / 2), stall);
    }

    /// <summary>
    /// All parts go into the stall, so moving the stall for a notch moves them together.
    /// </summary>
    private static void FillStall(SceneObject stall, Action showHistory)
    {
        SceneObject heap = Kit.Decor("cash-heap_EN", 0.8f), amount = Kit.Label("", 76, 380), frame = Kit.Board("slot", 440, 190);
        // The counter gets the amount's text and the heap as its number and icon for the dollar
        // item.
        frame.Holding(Kit.Label(LanguageEnum.UI_Redeem_Balance, 34, 360).Tinted(Kit.Pale).At(0, 46), amount.At(0, -18))
            .With(new ItemCounter { ItemId = VZ_UserItem.dollarId, Number = amount.Text, Icon = heap, SignSize = 44 });
        heap.With(new RegionSprite { InIndonesia = Kit.Art("cash-heap_ID") });

        var light = new SceneObject("Light") { Size = new(1080, 640) }.With(new ClipArea()).Holding(StoreKit.Shine(900, Kit.Cream).At(-260, -110));
        var notice = new SceneObject("Notice") { Size = new(1080, 64) }.With(new Image { Sprite = Sprite.Plain, Color = night });
        // The dark strip is there in any case, its words only when there is a notice.
        if (CashKit.NoticeId is { } id)
            notice.Holding(Kit.Words(id, TextSize.Note, 1030, 40).Tinted(Kit.Pale));
        stall.Holding(
            light.On(540, 320), StoreKit.Lights().On(540, 200), heap.On(456, 532), CashKit.Piggy(1).On(186, 472), frame.On(820, 384),
            Kit.WideButton(Kit.ButtonColor.Blue, LanguageEnum.UI_Redeem_History, showHistory, 300, 92).On(820, 542),
            notice.On(540, 674), Kit.Board("stall-shelf", 1160, 60).On(540, 626));
    }

    /// <summary>A panel that grows downwards with its cells.</summary>
    private static SceneObject Group(TextId heading, out SceneObject grid)
    {
        // Cards are 310 high, so the spacing is 20 and each further row takes the CELL_SIZE of 330
        // that the page's heights are worked out with.
        grid = Hanging(new SceneObject("Grid") { Size = new(920, 0) }).With(new ColumnLayout { Spacing = CELL_SIZE - 310 }, new FitContent { Width = false });
        // Leaves 112 for the heading. With one row the panel is 481.1 high and the grid ends at
        // 422, which leaves 59.1 below it.
        grid.AnchoredPosition = new(0, -112);
        // Heading and empty line take the same place, as Fill shows just one of them.
        return Hanging(Kit.Board("panel", 1000, BG_BASE)).Holding(
            grid, Head(Kit.Heading(heading, 800), HeadingName), Head(Kit.Words(new TextId("UI_Redeem_NoPrizes"), 40, 860), EmptyLineName));

        static SceneObject Head(SceneObject part, string name)
        {
            (part.AnchorMin, part.AnchorMax, part.AnchoredPosition) = (topMiddle, topMiddle, new(0, -70));
            return part.Named(name);
        }
    }

    private static SceneObject Hanging(SceneObject part)
    {
        // With the pivot at the top, a new height moves only the foot and leaves the position
        // valid.
        part.AnchorMin = part.AnchorMax = part.Pivot = topMiddle;
        return part;
    }
}
