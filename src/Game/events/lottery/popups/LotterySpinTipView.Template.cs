public sealed partial class LotterySpinTipView
{
    /// <summary>
    /// Row 1 stands at 500 and each later id 148 lower, so slot 8 comes to 500 - 7 * 148 = -536.
    /// </summary>
    private const float FirstLine = 500, LinesApart = 148;

    public static SceneObject Template()
    {
        // Built into an array at once, because the lines are walked twice: a lazy query would give
        // the view other objects than those in the panel.
        SceneObject[] lines = [.. LotterySpinDataManager.Instance.ValueDic.Select(Line)];
        // The entries follow the order of the table, and HandleStarted takes entry n - 1 for slot
        // n, so the rows must run by id from 1.
        var view = new LotterySpinTipView { spinTipItems = [.. lines.Select(line => line.Get<LotterySpinTipItem>()!)] };
        var panel = PopupFrame.Panel(940, 1380, PopupFrame.Title(new TextId("UI_Title_Chances")), view.Close, lines);
        return PopupFrame.Around(view, Kit.Group("Body", panel.On(540, 990)));
    }

    private static SceneObject Line(LotterySpinData slot)
    {
        var count = slot.isBigWin ? Kit.Label("", 54, 240, TextAlign.Left).Tinted(Kit.Pale) : Kit.Words("", 54, 240, align: TextAlign.Left);
        var share = Kit.Label("", 50, 150).Tinted(Kit.Pale);
        var line = Kit.Board(slot.isBigWin ? "plaque" : "card", 820, 134).At(0, FirstLine - (slot.Id - 1) * LinesApart);
        line.Components.Add(new LotterySpinTipItem { txtCount = count.Text, txtProb = share.Text });
        if (!slot.isBigWin)
            line.Holding(Kit.Dots(10).At(-53, 0), Kit.Board("plaque", 180, 92).At(304, 0));
        return line.Holding(LotteryArt.Prize(LotteryRing.ItemOf(slot), slot.count, 0.76f).At(-324, 2), count.At(-114, 2), share.At(304, 3));
    }
}
