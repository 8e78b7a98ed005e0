public sealed partial class LotteryIcon
{
    public static SceneObject Template(Action click)
    {
        var tip = MapIcon.Dot().At(56, 52);
        var caption = Kit.Board("timer", 146, 46).Holding(Kit.Label(new TextId("UI_Lottery_Icon"), 28, 128).Tinted(Kit.Pale).At(0, 1));
        var button = Kit.Press(Kit.Group("Body", Kit.Picture("icon-lottery", 1.2f).Pulses(0.04f, 2.9f), caption.At(0, -88), tip), click).Hidden();
        return Kit.Group("LotteryIcon", button).With(new LotteryIcon { tip = tip, iconRoot = button });
    }
}
