/// <summary>How cash is earned and paid out.</summary>
public sealed class VZ_UIDollarRuleView : StorePopup
{
    public const string Panel = "XQ_DollarRuleView";

    public required TextLocalization _Rule { get; init; }

    public static SceneObject Template()
    {
        // Made before the view, which keeps the text of this card; the other two cards have
        // nothing to fill in.
        var earning = Card(Kit.Decor("icon-wheel", 1.15f), LanguageEnum.UI_Redeem_Rule1);
        var view = new VZ_UIDollarRuleView { _Rule = earning.GetInChildren<TextLocalization>(inactiveToo: true)! };
        return PopupFrame.Around(view, StoreKit.Popup(490, 940, PopupFrame.Title(LanguageEnum.UI_Title_RULE), view.Close,
            earning.On(540, 700),
            Card(Kit.Decor("icon-ticket", 1.15f), LanguageEnum.UI_Redeem_Rule2).On(540, 910),
            Card(Kit.Decor("icon-clock", 1.15f), LanguageEnum.UI_Redeem_Rule3).On(540, 1120),
            CashKit.Notice().On(540, 1300)));
    }

    /// <summary>
    /// Fills parameter 0 of the first rule when the view starts, so the text takes its limit from
    /// VZ_UIDollarShow and the translations need not repeat it.
    /// </summary>
    protected override void HandleStarted() => _Rule.SetParam("0", VZ_UIDollarShow.Limit, refresh: true);

    /// <summary>
    /// The words are 590 wide around x 90, so they begin at -205, to the right of the icon's centre
    /// at -304.
    /// </summary>
    private static SceneObject Card(SceneObject icon, TextId rule) =>
        Kit.Board("card", 820, 190).Holding(icon.At(-304, 0), Kit.Words(rule, 40, 590, 160, TextAlign.Left).At(90, 0));
}
