public sealed partial class LotteryIcon
{
    public static SceneObject Template(Action click)
    {
        var tip = Kit.RedDot().At(52, 52).Pulses(0.18f, 1.2f);
        var button = Kit.Press(Kit.Picture("icon-lottery", 1.2f), click).Hidden();
        button.Children.Add(tip);
        return new SceneObject("LotteryIcon") { Components = { new LotteryIcon { tip = tip, iconRoot = button } }, Children = { button } };
    }
}
