public abstract partial class RedeemEmailStep
{
    private const int LongestAddress = 100;

    protected SceneObject Build(SceneObject prize, TextId question)
    {
        var input = CashKit.Field(new TextId("UI_Redeem_EmailHint"), 800, out var field).Named("Email");
        (EmailField, field.Limit, field.Text.ShrinkTo) = (field, LongestAddress, 0.3f);
        // The text stretches with its field, so a width is what it adds to the field's. This leaves room for the envelope.
        field.Text.Object.Sized(-140, 54).At(-40, -4);
        input.Holding(Kit.Decor("icon-mail", 0.62f).At(340, -2));
        prize.Bobs(7, 2.6f);
        return PopupFrame.Around(this, StoreKit.Popup(640, 780, PopupFrame.Title(LanguageEnum.UI_Title_Redeem), Close,
            Kit.Words(question, TextSize.Body, 780, 120).On(540, 820), input.On(540, 970),
            Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_Continue, OnRedeem, ButtonSize.Wide).On(540, 1130),
            CashKit.Notice().On(540, 1290))
            .WithTop(StoreKit.Shine(1200).On(540, 440), prize.On(540, 462), StoreKit.Sparkles((-240, 40), (250, -60)).On(540, 440)));
    }
}
