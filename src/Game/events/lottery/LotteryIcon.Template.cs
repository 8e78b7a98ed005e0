public sealed partial class LotteryIcon
{
    /// <summary>
    /// The pressable part, not the root, becomes iconRoot and starts hidden. The root stays active,
    /// so its component keeps listening while the button is hidden.
    /// </summary>
    public static SceneObject Template(Action click)
    {
        var tip = MapIcon.Dot().At(56, 52);
        var caption = MapIcon.Plate(Kit.Label(new TextId("UI_Lottery_Icon"), 28, 128));
        var button = Kit.Press(Kit.Group("Body", Kit.Picture("icon-lottery", 1.2f).Pulses(0.04f, 2.9f), caption, tip), click).Hidden();
        return Kit.Group("LotteryIcon", button).With(new LotteryIcon { tip = tip, iconRoot = button });
    }
}
