/*
 * Announces unlimited lives with a balloon that rises over a panel. Template builds the scene with
 * an empty label, and Setup must then fill in the hours. The button closes the view, and PostClose
 * tells the listeners on the bus that it has gone.
 */
using TamselFramework;
using static DialogParts;

/// <summary>Tells for how many hours lives are unlimited.</summary>
public sealed class VZ_UIUnlimitedView : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_UnlimitedView";

    public required Text timeLabel { get; init; }

    public static SceneObject Template()
    {
        var hours = Kit.Label("", 130, 600);
        // Made before the panel, because the button there takes its Close.
        var view = new VZ_UIUnlimitedView { timeLabel = hours.Text };
        view.timeLabel.Color = Kit.Pale;
        return PopupFrame.Around(view, Body(
            Showcase.Shine(2.2f, "#FF9DB8", 1.5f).On(540, 520),
            Cloud(1).On(900, 590), Cloud(-1).On(170, 790),
            Showcase.Twinkle(1.1f, 0.6f).On(190, 260), Showcase.Twinkle(0.9f, 1).On(900, 240), Showcase.Twinkle(1, 1.4f).On(860, 860),
            Balloon(),
            Frame(1100, 1760, PopupFrame.Title(LanguageEnum.UI_Title_UnlimitedLive), null,
                hours.On(540, 1270),
                Kit.Words(LanguageEnum.UI_Content_UnlimitedLive, 44, 640, 120).On(540, 1420),
                Kit.WideButton(Kit.ButtonColor.Green, LanguageEnum.UI_Button_OK, view.Close, 520, MainHeight).On(540, 1610))));
    }

    public void Setup(int hours) => timeLabel.Value = new TextId("UI_Unlimited_Hours").Translate(hours);

    /// <summary>
    /// The event follows the base's own closing work and is raised however the view was closed.
    /// </summary>
    public override void PostClose()
    {
        base.PostClose();
        MarloEventManager.Instance.Raise(new CloseUnlimitedViewEvent());
    }

    /// <summary>
    /// A way of 1 or -1 makes the clouds drift in opposite directions, 24 to either side and back
    /// to the start after 8 seconds.
    /// </summary>
    private static SceneObject Cloud(int way) =>
        Kit.Decor("cloud").Plays(new Clip("drift", 8, loop: true).X("", (0, 0), (2, way * 24), (6, -way * 24), (8, 0)));

    /// <summary>It rises from behind the panel, and the basket sways below it.</summary>
    private static SceneObject Balloon()
    {
        // The swaying parts have their own object because both clips move Y: the sway loops here
        // while the rise plays once on the group around it, and the two add up.
        var hanging = new SceneObject("Hanging")
        {
            Children =
            {
                FoxPuppet.Head(0.72f, FoxMood.Laughing).At(0, -335), Kit.Decor("life-basket", 1.25f).At(0, -362),
                FoxPuppet.Paws(0.72f).At(0, -448), Kit.Decor("life-balloon", 1.25f),
            },
        }.Plays(new Clip("sway", 4, loop: true).Turn("", (0, 0), (1, 3), (3, -3), (4, 0)).Y("", (0, 0), (2, 14), (4, 0)));
        // Starts 620 below its place, overshoots by 20 at 0.7 seconds and settles at 1.
        return Kit.Group("Balloon", hanging).On(540, 290).Plays(new Clip("rise", 1).Y("", (0, -620), (0.7f, 20), (1, 0)));
    }
}
