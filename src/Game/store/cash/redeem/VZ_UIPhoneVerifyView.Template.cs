public sealed partial class VZ_UIPhoneVerifyView
{
    private const int LongestAreaCode = 4;

    public static SceneObject Template()
    {
        var area = CashKit.NumberField(new TextId("UI_Redeem_AreaHint"), 180, out var areaCode, LongestAreaCode).Named("Area");
        var phone = CashKit.NumberField(LanguageEnum.UI_Redeem_Verify_Phone, 600, out var phoneNumber).Named("Phone");
        var code = CashKit.NumberField(LanguageEnum.UI_Redeem_Verify_Enter, 460, out var receivedCode).Named("Code");
        var buzz = new ClipPlayer
        {
            PlaysOnShow = false,
            Clips = { new Clip("buzz", 0.6f).Turn("", (0, 0), (0.07f, 12), (0.17f, -12), (0.27f, 10), (0.37f, -10), (0.47f, 5), (0.6f, 0)) },
        };
        var view = new VZ_UIPhoneVerifyView { AreaCode = areaCode, PhoneNumber = phoneNumber, ReceivedCode = receivedCode, Buzz = buzz };
        return PopupFrame.Around(view, StoreKit.Popup(440, 1040, PopupFrame.Title(LanguageEnum.UI_Title_Redeem), view.Close,
            Kit.Decor("icon-phone", 1.4f).With(buzz).On(220, 640),
            Kit.Words(LanguageEnum.UI_Redeem_Verify_Des, 42, 600, 160, TextAlign.Left).On(630, 640),
            Kit.Words(LanguageEnum.UI_Redeem_Verify_Phone, 34, 790, 0, TextAlign.Left).On(540, 772),
            area.On(230, 856), phone.On(640, 856), code.On(370, 1000),
            Kit.WideButton(Kit.ButtonColor.Blue, LanguageEnum.UI_Redeem_Verify_Send, view.OnSendCode, 320, 106).On(780, 1002),
            Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_Verify, view.OnVerify, ButtonSize.Wide).On(540, 1180),
            CashKit.Notice().On(540, 1350)));
    }
}
