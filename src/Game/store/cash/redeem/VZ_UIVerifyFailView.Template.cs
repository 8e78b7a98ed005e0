public sealed partial class VZ_UIVerifyFailView
{
    public static SceneObject Template()
    {
        var title = PopupFrame.Title(new TextId("Notice_12").Translate());
        var text = Kit.Words(new TextId("Notice_5").Translate(), TextSize.Body, 780, 150);
        var view = new VZ_UIVerifyFailView { WarningTitle = title.Text, WarningText = text.Text };
        return PopupFrame.Around(view, StoreKit.Popup(860, 450, title, view.Close,
            text.On(540, 1040), Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_OK, view.Close, 400, 120).On(540, 1190))
            .WithTop(Kit.SadHost().Scaled(0.85f).On(540, 660)));
    }
}
