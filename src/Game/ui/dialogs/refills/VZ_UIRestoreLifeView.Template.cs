/*
 * Builds the lives view and fits its panel to what it offers. Template makes the pump scene, the
 * timer row and the two buttons, hands them to a new view, and hooks the end of the closing
 * animation. After that, UpdateTime calls Arrange at each refresh, which swaps the two foxes,
 * shows or hides the friends button and sets the height of the panel.
 */
using TamselFramework;
using static DialogParts;

public sealed partial class VZ_UIRestoreLifeView
{
    private const float Top = 300;

    /// <summary>
    /// Filled by the initializer in Template and read by Arrange, so a view made any other way
    /// would fail at its first refresh.
    /// </summary>
    private SceneObject panel = null!, friendsButton = null!, pumping = null!, laughing = null!;

    public static SceneObject Template()
    {
        // Declared ahead of the buttons because their handlers capture it. It is assigned further
        // down, before anybody can press.
        VZ_UIRestoreLifeView? view = null;
        SceneObject lives = Kit.Label("", 136, 190), time = Kit.Label("", 54, 170), caption = Kit.Label(LanguageEnum.UI_Content_PlusLife, 66, 400);
        lives.Text.ShrinkTo = 0.4f;
        time.Text.Color = Kit.Pale;
        var heart = Kit.Decor("life-large", 1.35f).Named("Heart");
        heart.Children.Add(lives.At(0, 14));
        // Both foxes stand on the same spot; Arrange leaves one of them active.
        var pumping = FoxPuppet.Whole(0.68f, FoxMood.Calm, 88, 75)
            .Plays(new Clip("pump", 1, loop: true).Turn("ArmLeft", (0, -6), (0.3f, 14), (0.5f, 14), (1, -6)).Turn("Head", (0, 0), (0.3f, 4), (1, 0)));
        var laughing = FoxPuppet.Whole(0.68f, FoxMood.Laughing, 88, 55)
            .Plays(new Clip("wave", 1, loop: true).Turn("ArmRight", (0, -10), (0.5f, 14), (1, -10)).Turn("ArmLeft", (0, -6), (0.3f, 14), (0.5f, 14), (1, -6)));
        var stage = Showcase.On(710, 580,
            Kit.Decor("glow", 1.9f).Tinted(Color.Hex("#FF8FA8").WithAlpha(0.45f)).On(334, 626),
            Showcase.Twinkle(0.7f, 0.7f).On(560, 520), Showcase.Twinkle(0.6f, 1.3f).On(220, 860),
            Kit.Decor("life-pump-handle").Named("Handle").On(574, 766), Kit.Decor("life-pump").On(469, 840), heart.On(334, 626),
            pumping.On(716, 794), laughing.On(716, 794));
        // Runs for one second like the fox's own clip and shares its key times, so the handle is
        // at its far point from 0.3 to 0.5, just while the arm is, and the heart swells in
        // between.
        stage.Plays(new Clip("pump", 1, loop: true).Y("Handle", (0, 10), (0.3f, -26), (0.5f, -26), (1, 10))
            .Scale("Heart", (0, 1), (0.15f, 1), (0.4f, 1.04f), (1, 1)));

        var next = new SceneObject("NextLife")
        {
            Children =
            {
                Kit.Words(LanguageEnum.UI_Common_Nextlife, 46, 380, 0, TextAlign.Right).On(322, 1090),
                Kit.Board("timer", 270, 92, 2).On(700, 1092), Kit.Decor("icon-clock", 0.85f).On(584, 1088),
            },
        };
        var video = VideoButton(caption, () => view!.WatchAd(), out var free).On(540, 1300);
        var friends = IconButton(Kit.ButtonColor.Blue, "icon-friends", Kit.Label(new TextId("UI_Button_Connect"), 56, 420), () => view!.RequestLife());
        var panel = Frame(Top, 1660, PopupFrame.Title(LanguageEnum.UI_Title_Morelives), () => view!.Close(), stage, next, time.On(724, 1088), video, friends);

        view = new VZ_UIRestoreLifeView
        {
            FreeImagLan = free, SingleButton = video, buttonText = caption.Get<TextLocalization>()!,
            nextTime = next, nextTimeLabel = time.Text, Full = lives.Text,
            panel = panel, friendsButton = friends, pumping = pumping, laughing = laughing,
        };
        var root = PopupFrame.Around(view, Body(panel));
        // A handler on the way out takes the place of PostClose.
        view.enterAnimation.Object.Components.OfType<TweenAnimation>().Last().OnComplete = () =>
        {
            // Reads bManualClose to decide about the event, and comes before PostClose, which runs
            // either way.
            view.RestoreLifePostClose();
            view.PostClose();
        };
        return root;
    }

    /// <summary>
    /// The panel is as high as what it offers.
    /// No view asks friends yet, so their button serves only to log in, which it refuses while the lives are full.
    /// </summary>
    private void Arrange(bool isFull)
    {
        const int friendsPlace = 1505;
        var lastOffer = isFull ? 920 : 1300;
        (pumping.Active, laughing.Active) = (!isFull, isFull);
        // Set before the resize below, which reads Active to find the lowest button.
        friendsButton.On(540, friendsPlace).Active = !isFull && !VZ_FacebookUtility.IsLoggedIn;
        // With the friends button the height is 1505 + 155 - 300 = 1360, as built in Template.
        // With the video alone it is 1155, and with full lives 775.
        Resize(panel, (friendsButton.Active ? friendsPlace : lastOffer) + 155 - Top, 980);
    }
}
