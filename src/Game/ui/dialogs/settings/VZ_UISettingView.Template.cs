/*
 * Builds the two forms of the settings popup, one for the map and one for a level, as trees of
 * scene objects around a VZ_UISettingView. Both build their switch cards and the fox first,
 * because the view takes the objects it will later show and hide when it is created. Row and
 * Listener hand those objects out as pairs, on look first, and the view relies on that order by
 * index. The finished tree goes through PopupFrame.Around together with its view.
 */
using static DialogParts;

public sealed partial class VZ_UISettingView
{
    /// <summary>On the map.</summary>
    public static SceneObject Template()
    {
        const float top = 500;
        // The rows need a click action before the view exists, so their lambdas capture this
        // variable and read it only when clicked. It must be assigned before the tree is handed
        // out. Method groups such as view.Close bind at once and can stand only after the
        // assignment.
        VZ_UISettingView? view = null;
        var music = Row("icon-music", new TextId("UI_Common_Music"), () => view!.MusicBtn(), out var musics);
        var sound = Row("icon-sound", new TextId("UI_Common_Sound"), () => view!.SoundBtn(), out var sounds);
        var notices = Row("icon-bell", new TextId("UI_Common_Notifications"), () => view!.ChangeNotification(), out var marks);
        var version = Kit.Words(LanguageEnum.UI_Version, 32, 820);
        version.Text.Alpha = 0.7f;
        var fox = Listener(out var listeners);
        // Only the on look of the notification row is kept. The off card stays active beneath it,
        // so hiding marks[0] is enough to reveal it.
        view = new VZ_UISettingView
        {
            Musics = musics, Sounds = sounds, MusicListeners = listeners, SettingMark = marks[0], VersionNumber = version.Get<TextLocalization>(),
        };
        // Frame takes the upper and the lower edge, here 500 and 1550. The cards are 136 high and
        // stand 156 apart, which leaves gaps of 20, and the four tools spread evenly around the
        // middle at 540.
        return PopupFrame.Around(view, Peeked(top, fox, Frame(top, 1550, PopupFrame.Title(LanguageEnum.UI_Title_Setting), view.Close,
            music.On(540, 690), sound.On(540, 846), notices.On(540, 1002),
            Tool("icon-globe", new TextId("UI_Title_Language"), view.OpenLanguageView).On(225, 1200),
            Tool("icon-help", new TextId("UI_Button_HowToPlay"), view.OnFreeCoin).On(435, 1200),
            Tool("icon-mail", new TextId("UI_Button_ContactUs"), view.ShowFeedbackView).On(645, 1200),
            Tool("icon-copy", new TextId("UI_Button_CopyId"), view.CopyPlayerIdToClipboard).On(855, 1200),
            version.On(540, 1454))));
    }

    /// <summary>In a level. Language and contact need the map.</summary>
    public static SceneObject LevelTemplate()
    {
        const float top = 560;
        VZ_UISettingView? view = null;
        var music = Row("icon-music", new TextId("UI_Common_Music"), () => view!.MusicBtn(), out var musics);
        var sound = Row("icon-sound", new TextId("UI_Common_Sound"), () => view!.SoundBtn(), out var sounds);
        var retry = IconButton(Kit.ButtonColor.Orange, "icon-retry", Kit.Label(LanguageEnum.UI_Button_Retry2, 58, 420), () => view!.OnBtnRetryClicked());
        var quit = IconButton(Kit.ButtonColor.Blue, "icon-quit", Kit.Label(LanguageEnum.UI_Button_Quit, 58, 420), () => view!.OnBtnQuitClicked());
        var fox = Listener(out var listeners);
        // SettingMark and VersionNumber stay null here, so the code that uses them has to allow
        // for that. LifeCosts gets the heart of each leave button, and HandleFrame hides both
        // while lives are unlimited.
        view = new VZ_UISettingView
        {
            Musics = musics, Sounds = sounds, MusicListeners = listeners, RetryGroup = retry, QuitGroup = quit,
            LifeCosts = [AddLifeCost(retry), AddLifeCost(quit)],
        };
        return PopupFrame.Around(view, Peeked(top, fox, Frame(top, 1640, PopupFrame.Title(LanguageEnum.UI_Title_Setting), view.Close,
            music.On(540, 750), sound.On(540, 906),
            IconButton(Kit.ButtonColor.Blue, "icon-help", Kit.Label(new TextId("UI_Button_HowToPlay"), 58, 420), view.OnFreeCoin).On(540, 1100),
            retry.On(540, 1290), quit.On(540, 1480))));
    }

    private static SceneObject AddLifeCost(SceneObject button)
    {
        // Measured from the middle of the button, so the heart sits 20 inside the right edge
        // whatever ButtonWidth is.
        var heart = Kit.Decor("icon-life", 1.1f).Holding(Kit.Label("-1", 50, 80).At(0, 6)).Turned(-8).At(ButtonWidth / 2 - 20, 36);
        button.Children.Add(heart);
        return heart;
    }

    /// <summary>A switch that answers anywhere on its card.</summary>
    /// <param name="looks">On, then off. The first covers the second.</param>
    private static SceneObject Row(string icon, TextId name, Action click, out List<SceneObject> looks)
    {
        // Two full cards of the same size lie on one spot, so that the on card hides the off card
        // completely.
        SceneObject on = Kit.Board("card", 820, 136), off = Kit.Board("card", 820, 136);
        on.Children.Add([Kit.Decor(icon, 0.9f).At(-326, 0), Knob("switch-on")]);
        off.Children.Add([Kit.Decor(icon, 0.9f).Tinted(Color.White.WithAlpha(0.5f)).At(-326, 0), Kit.Decor("icon-off", 0.9f).At(-326, 0), Knob("switch-off")]);
        looks = [on, off];
        // Children are drawn in order, so off must come before on. The name comes last and is
        // shared by both looks.
        return Kit.Press(new SceneObject("Switch")
        {
            Components = { new VZ_ButtonAnimation { ifPlayAnimation = false } },
            Children = { off, on, Kit.Words(name, 48, 420, 0, TextAlign.Left).At(-30, 0) },
        }, click);

        static SceneObject Knob(string sprite) =>
            Kit.Decor(sprite, 1.1f).At(290, 0).Plays(new Clip("snap", 0.25f).Scale("", (0, 0.9f), (0.12f, 1.08f), (0.25f, 1)));
    }

    private static SceneObject Tool(string icon, TextId name, Action click)
    {
        // The captions are 190 wide and the tools 210 apart, so neighbours do not touch. Text
        // placed at the top keeps the first lines level when one name wraps and another does not.
        var caption = Kit.Words(name, 33, 190, 90).At(0, -146);
        caption.Text.Place = TextPlace.Top;
        return Kit.Group("Tool", Kit.RoundButton(icon, click, 1.1f), caption);
    }

    /// <summary>The fox, who nods to the music while it is on.</summary>
    private static SceneObject Listener(out List<SceneObject> looks)
    {
        // Both tracks end on the values they start with, so the loop has no jump: one swing to
        // each side and two dips a second.
        var nodding = Kit.Group("Nodding", Note(-1, 0), Note(1, 1), FoxPuppet.Head(1, FoxMood.Laughing, headphones: true))
            .Plays(new Clip("nod", 1, loop: true).Turn("Head", (0, -5), (0.5f, 5), (1, -5)).Y("Head", (0, 0), (0.25f, -8), (0.5f, 0), (0.75f, -8), (1, 0)));
        // The nodding group is the on look and the plain head the off look, the order that
        // ShowSwitch expects.
        looks = [nodding, FoxPuppet.Head()];
        return new SceneObject("Listener") { Children = { looks } };

        // A note moves for 2 seconds of a 3-second loop. With starts at 1 it rises from second 1
        // to 3, so a later start would run past the end of the clip. The sign of side mirrors the
        // path.
        static SceneObject Note(int side, float starts) => Kit.Decor("music-note", 1.3f).At(side * 230, -40).Plays(new Clip("rise", 3, loop: true)
            .Y("", (starts, 0), (starts + 2, 190)).X("", (starts, 0), (starts + 1, side * 40), (starts + 2, side * 20))
            .Turn("", (starts, 12), (starts + 1, -12), (starts + 2, 12)).Fade("", (starts, 0), (starts + 0.3f, 1), (starts + 1.5f, 1), (starts + 2, 0)));
    }
}
