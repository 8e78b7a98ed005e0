public sealed partial class LotterySpinTipView
{
    private const float FirstLine = 500, LinesApart = 148;

    public static SceneObject Template()
    {
        SceneObject[] lines = [.. LotterySpinDataManager.Instance.ValueDic.Select(Line)];
        var view = new LotterySpinTipView { spinTipItems = [.. lines.Select(line => line.Get<LotterySpinTipItem>()!)] };
        var panel = PopupFrame.Panel(920, 1380, PopupFrame.Title(new TextId("UI_Title_Chances")), view.Close, lines);
        return PopupFrame.Around(view, Kit.Group("Body", panel.On(540, 990)));
    }

    private static SceneObject Line(LotterySpinData slot)
    {
        var count = Kit.Label("", 52, 240, TextAlign.Left).At(-50, 2);
        var share = (slot.isBigWin ? Kit.Label("", 52, 240, TextAlign.Right) : Kit.Words("", 52, 240, align: TextAlign.Right)).At(230, 2);
        if (slot.isBigWin)
            count.Text.Color = share.Text.Color = Kit.Pale;
        var line = Kit.Board(slot.isBigWin ? "plaque" : "card", 800, 134).At(0, FirstLine - (slot.Id - 1) * LinesApart);
        line.Components.Add(new LotterySpinTipItem { txtCount = count.Text, txtProb = share.Text });
        line.Children.Add([LotteryArt.Prize(LotteryRing.ItemOf(slot), slot.count, 0.76f).At(-290, 2), count, share]);
        return line;
    }
}
