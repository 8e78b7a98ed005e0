public sealed partial class VZ_UITurnableRatio
{
    /// <summary>
    /// SetUp fills the lines from the top and gives the other prizes the next one, so they appear
    /// only if cash and coins take six lines or fewer.
    /// </summary>
    private const int Lines = 7;

    public static SceneObject Template()
    {
        VZ_UITurnableRatio? view = null;
        // The centres run from 478 down to 478 + 6 * 138 = 1306. ToList matters: the lines are
        // read twice below, and a lazy query would build a second set, so that SetUp would fill
        // lines that are not in the panel.
        var lines = Enumerable.Range(0, Lines).Select(static line => Line().On(540, 478 + line * 138)).ToList();
        var fox = new SceneObject("Fox") { Children = { Kit.Picture("wheel-hub", 0.84f), Kit.Picture("wheel-hub-smile", 0.84f) } };
        var panel = PopupFrame.Panel(940, 1500, PopupFrame.Title(new TextId("UI_Title_Chances")), () => view!.Close());
        var note = Kit.Words(new TextId("UI_Spin_OddsNote"), 36, 590, 230, TextAlign.Left);

        view = new VZ_UITurnableRatio { RatioItems = [.. lines.Select(static line => line.Get<VZ_UITurnableRatioItem>()!)] };
        return PopupFrame.Around(view, new SceneObject("Body")
        {
            Children = { panel.On(540, 1040), lines, fox.On(236, 1516), note.On(657, 1516), CashKit.PrizeNotice().On(540, 1684) },
        });
    }

    private static SceneObject Line()
    {
        var icon = new Image();
        var count = Kit.Words("", 54, 270, 70, TextAlign.Left).At(-119, 0);
        count.Text.Wrap = false;
        var ratio = Kit.Label("", 50, 150).At(304, 3).Tinted(Kit.Pale);
        // Shares the stretch left of the plaque with the count; the item's SetUp shows one or the
        // other.
        var moreDots = Kit.Dots(10).At(-242, 0);

        var card = Kit.Board("card", 820, 124);
        card.Children.Add(new SceneObject("Icon") { Size = new(100), Components = { icon } }.At(-334, 0));
        card.Children.Add([count, moreDots, Kit.Dots(7).At(28, 0), Kit.Board("plaque", 180, 92).At(304, 0), ratio]);
        card.Components.Add(new VZ_UITurnableRatioItem { icon = icon, count = count.Text, ratio = ratio.Text, moreDots = moreDots });
        // SetUp of the item turns it on, so a line without a prize stays hidden.
        card.Active = false;
        return card;
    }
}
