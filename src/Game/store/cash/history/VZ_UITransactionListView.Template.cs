public sealed partial class VZ_UITransactionListView
{
    public static SceneObject Template()
    {
        // The grid hangs from the top and starts with no height. FitContent sets only the height,
        // so it grows downwards with its rows and stays 840 wide.
        var grid = new SceneObject("Orders") { Size = new(840, 0), Anchors = new(0.5f, 1), Pivot = new(0.5f, 1) }
            .With(new ColumnLayout { Spacing = 16 }, new FitContent { Width = false });
        var list = new ScrollView { Content = grid };
        var empty = Kit.Group("Empty", CashKit.Tray(1.3f).At(0, 70), Kit.Words(LanguageEnum.UI_Common_NoRecord, TextSize.Large, 760).At(0, -130));
        var view = new VZ_UITransactionListView { TransactionGrid = grid, List = list, EmptyGroup = empty };
        var window = new SceneObject("List") { Size = new(840, 880) }
            .With(new Image { Sprite = Sprite.Plain, Color = Color.Clear }, new ClipArea(), list).Holding(grid);
        // The window and the empty group share one centre. Refresh shows the empty group when
        // there are no orders.
        return PopupFrame.Around(view, StoreKit.Popup(370, 1210, PopupFrame.Title(LanguageEnum.UI_Redeem_History), view.Close,
            window.On(540, 930), empty.On(540, 930), CashKit.Notice().On(540, 1450)));
    }
}
