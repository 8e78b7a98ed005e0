public sealed partial class VZ_UITransactionListView
{
    public static SceneObject Template()
    {
        var grid = new SceneObject("Orders") { Size = new(840, 0), Anchors = new(0.5f, 1), Pivot = new(0.5f, 1) }
            .With(new ColumnLayout { Spacing = 16 }, new FitContent { Width = false });
        var list = new ScrollView { Content = grid };
        var view = new VZ_UITransactionListView { TransactionGrid = grid, List = list, EmptyGroup = CashKit.Tray(LanguageEnum.UI_Common_NoRecord) };
        var window = new SceneObject("List") { Size = new(840, 830) }
            .With(new Image { Sprite = Sprite.Plain, Color = Color.Clear }, new ClipArea(), list).Holding(grid);
        return PopupFrame.Around(view, StoreKit.Popup(400, 1150, PopupFrame.Title(LanguageEnum.UI_Redeem_History), view.Close,
            window.On(540, 925), view.EmptyGroup.On(540, 925), CashKit.Notice().On(540, 1420)));
    }
}
