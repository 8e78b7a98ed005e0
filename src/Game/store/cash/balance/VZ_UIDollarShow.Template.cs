public sealed partial class VZ_UIDollarShow
{
    /// <summary>
    /// The view is made before the buttons, as they take its methods as handlers. On the map a
    /// second button is added, which leaves for the cash page.
    /// </summary>
    public static SceneObject Template(bool isOnMap)
    {
        // Both heaps stand on the same spot, and Show turns on the one that fits the player's
        // region.
        SceneObject balance = Kit.Label("", 120, 700), dollars = Kit.Decor("cash-heap_EN"), rupiah = Kit.Decor("cash-heap_ID");
        SceneObject lastLevel = Kit.Words(LanguageEnum.UI_Common_LastLevel, TextSize.Body, 800), limit = Kit.Words(LanguageEnum.UI_Common_MaxCashTip, 40, 820);
        // The notes start hidden and stay so until SetDollar turns them on.
        var view = new VZ_UIDollarShow
        {
            currentDollar = balance.Text, Dollar_EN = dollars, Dollar_ID = rupiah, DollarFx = CashKit.Notes(burst: 0, rate: 3).Hidden(),
            lastLevelDes = lastLevel, lastLevelGotDollar = lastLevel.Get<TextLocalization>()!, Des = limit.Get<TextLocalization>()!,
        };
        var rules = Kit.WideButton(Kit.ButtonColor.Blue, LanguageEnum.UI_Button_Rule, view.OpenRuleView, 320, 112);
        // Alone, the rules button sits in the middle. On the map it spans 80 to 400 and its
        // neighbour -400 to 60, so the pair is 800 wide like the cash-out button above.
        var others = Kit.Group("Others", rules.At(isOnMap ? 240 : 0, 0));
        if (isOnMap)
            others.Holding(Kit.WideButton(Kit.ButtonColor.Blue, LanguageEnum.UI_Button_Exchange, view.SwitchToPay, 460, 112).At(-170, 0));
        var top = Kit.Group("Savings",
            view.DollarFx.On(540, 200), dollars.On(716, 490), rupiah.On(716, 490), CashKit.Piggy(1.15f).On(390, 428),
            StoreKit.Sparkles((-340, 110), (140, 180), (350, 20)).On(540, 400));
        return PopupFrame.Around(view, StoreKit.Popup(640, 1020, PopupFrame.Title(LanguageEnum.UI_Redeem_Balance), view.Close,
            Kit.Board("slot", 800, 220).On(540, 866), balance.On(540, 858),
            Kit.Group("Lines", lastLevel, limit).With(new ColumnLayout { Spacing = 10 }).On(540, 1062),
            Kit.WideButton(Kit.ButtonColor.Green, LanguageEnum.UI_Button_CashOut, view.OpenCash, 800, 144).On(540, 1230),
            others.On(540, 1390), CashKit.Notice().On(540, 1530))
            .WithTop(StoreKit.Shine(1200).On(540, 440), top));
    }
}
