public sealed partial class VZ_UIIDARedeemView
{
    public static SceneObject Template()
    {
        var account = CashKit.NumberField(new TextId("UI_Redeem_Account"), 800, out var mainInput).Named("Account");
        var again = CashKit.NumberField(new TextId("UI_Redeem_AccountAgain"), 800, out var repeatInput).Named("Again");
        var view = new VZ_UIIDARedeemView { _SelectDAAA = Mark(), _SelectOVO = Mark().Hidden(), _MainInput = mainInput, _RepeatInput = repeatInput };
        return PopupFrame.Around(view, StoreKit.Popup(440, 1040, PopupFrame.Title(LanguageEnum.UI_Title_Redeem), view.Close,
            Wallet("DANA", Kit.Decor("payout-wallet", 0.86f), view._SelectDAAA, view.OnButtonDAAA).On(330, 690),
            Wallet("OVO", Kit.Decor("payout-purse", 0.86f), view._SelectOVO, view.OnButtonOVO).On(750, 690),
            account.On(540, 906), again.On(540, 1030),
            Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_Verify, view.OnRedeem, ButtonSize.Wide).On(540, 1190),
            CashKit.Notice().On(540, 1350)));
    }

    private static SceneObject Wallet(string name, SceneObject picture, SceneObject mark, Action choose) =>
        Kit.Press(Kit.Board("slot", 380, 260).Named(name).Holding(mark, picture.At(0, 26), Kit.Label(name, TextSize.Small, 240).At(0, -70)), choose);

    private static SceneObject Mark() => Kit.Board("slot-picked", 380, 260).Holding(Kit.Decor("check", 1.15f).At(166, -106))
        .Plays(new Clip("pick", 0.25f).Scale("check", (0, 0), (0.15f, 1.25f), (0.25f, 1)));
}
