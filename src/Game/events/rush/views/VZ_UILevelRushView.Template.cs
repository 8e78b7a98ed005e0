/*
 * Builds the popup of the level rush: a ladder of rungs beside a track with a marker, a countdown,
 * the buttons, and a fairground scene in which a fox swings a mallet. Template makes the parts
 * first, then the view that holds references to them, and last the frame around everything. The
 * rungs and the marker share RungX and TrackX with QZ_LevelRushReward, so both sides stay aligned
 * if these change. The clips from Scenery find their targets by name among the objects that
 * Template, Tower and Fox create, so a renamed object needs the same change in its clips.
 */
using static QZ_LevelRushReward;

public sealed partial class VZ_UILevelRushView
{
    /// <summary>
    /// Sets the fill steps too: rung 0 is reached at 0.2 and lies at 1174, rung 4 at 1 and 534.
    /// QZ_LevelRushSprites has five medals, so a sixth rung would have none.
    /// </summary>
    private const int Rungs = 5;

    public static SceneObject Template()
    {
        // Declared ahead of the buttons because their click handlers capture it. It is null until
        // the view is made below, so nothing may invoke them while the popup is being built.
        VZ_UILevelRushView? view = null;
        var sprites = new QZ_LevelRushSprites();
        // Placed by hand: Setup reads where they are before any layout has run.
        var rungs = Enumerable.Range(0, Rungs).Select(i => QZ_LevelRushReward.Template(sprites, (i + 1f) / Rungs).On(RungX, 1174 - i * 160)).ToList();
        var fill = new Image { Sprite = Kit.Art("rush-track-fill"), Kind = ImageKind.Filled, FillWay = FillWay.Up, FillAmount = 0 };
        // The offset is 678 - 236 = 442, the distance from the track to the rungs, so the frame
        // lies over the rungs while it rides with the marker. Its size here becomes the view's
        // minimum, and FrameSize the maximum.
        var frame = Kit.Board("rush-frame", 120, 120).At(RungX - TrackX, 0);
        var marker = Kit.Picture("rush-marker", 1.1f).On(TrackX, 1340);
        // Notes the marker's parent when it is created, and returns the marker there on Unlock, so
        // the marker must already belong to the ladder by then.
        marker.Components.Add(new QZ_LevelRushIndicator());
        marker.Children.Add(frame);
        var ladder = new SceneObject("Ladder")
        {
            Children = { new SceneObject("Track") { Size = new(28, 880), Components = { fill } }.On(TrackX, 942), rungs, marker },
        };

        var digits = Kit.Label("", 46, 220).At(14, 0).Tinted(Kit.Pale);
        var timer = Kit.Board("timer", 330, 74, 1.6f).On(694, 352);
        timer.Children.Add([Kit.Picture("icon-clock", 0.8f).At(-146, 0), digits]);

        var play = Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Common_Play, () => view!.OnPlayButtonClicked(), 520);
        // Shares its place and its handler with the play button, so only one of the two should be
        // visible; this one starts hidden.
        var ok = Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_OK, () => view!.OnPlayButtonClicked(), 520).Hidden();
        // The cross is in this group as well, so it fades in together with play and OK.
        var buttons = new SceneObject("Buttons")
        {
            Components = { new CanvasGroup(), new ClipPlayer { Clips = { new Clip("in", 0.15f).Fade("", (0, 0), (0.15f, 1)) } } },
            Children = { play.On(540, 1744), ok.On(540, 1744), Kit.CloseButton(() => view!.Close()).On(996, 138) },
        };

        // The same animator goes to the view, which can then start its states, and onto the body,
        // under which the animated parts lie.
        var scenery = Scenery();
        view = new VZ_UILevelRushView
        {
            transRoot = ladder, rewardItems = [.. rungs.Select(static rung => rung.Get<QZ_LevelRushReward>()!)],
            indicator = marker.Image, indicatorHighlight = frame, indicatorHighlightMinSize = frame.Size, indicatorHighlightMaxSize = FrameSize,
            progressBar = fill, buttonNode = buttons, playButton = play, okButton = ok, countDownTxt = digits.Text, scenery = scenery,
        };
        var root = PopupFrame.Around(view, new SceneObject("Body")
        {
            Components = { scenery },
            Children =
            {
                PopupFrame.Panel(980, 1740, PopupFrame.Title(LanguageEnum.UI_Title_LevelRush), null).On(540, 990),
                Meadow().On(540, 890), Tower(), ladder, Fox().On(536, 1388), timer,
                Kit.Words(LanguageEnum.UI_Common_LevelRushTip, 38, 860, 110).On(540, 1604), buttons,
                Celebration.Sparkles(10, 70).Named("Spark").Hidden().On(322, 1412), Celebration.Confetti().Hidden(),
            },
        });
        // Unlike other popups: its creation must note the marker's start before Setup moves it.
        root.Active = true;
        return root;
    }

    /// <summary>
    /// StrikeTime joins the mallet's blow, the fox's lunge and the spark. It must stay between 0.2
    /// and 0.45 to keep the arm's keys in order, and the pad's squash from 0.32 to 0.38 has times
    /// of its own that must be moved with it. Ring lasts 10 seconds although its last key is at
    /// 1.5.
    /// </summary>
    private static Animator Scenery() => new()
    {
        States =
        {
            new Clip("Wait", 2.4f, loop: true).Turn("Arm", (0, 0), (1.2f, 5), (2.4f, 0)),
            new Clip("Strike", 1)
                .Turn("Arm", (0, 0), (0.2f, -26), (StrikeTime, 33), (0.45f, 26), (0.6f, 29), (1, 0))
                .Turn("Fox", (0, 0), (0.2f, -6), (StrikeTime, 8), (0.6f, 6), (1, 0))
                .X("Fox", (0, 0), (0.2f, 6), (StrikeTime, -22), (0.6f, -22), (1, 0))
                .ScaleY("rush-pad", (0, 1), (0.32f, 1), (0.38f, 0.86f), (0.55f, 1))
                .Show("Spark", (0, false), (StrikeTime, true)),
            new Clip("Ring", 10)
                .Turn("Bell", (0, 0), (0.1f, 28), (0.3f, -26), (0.5f, 21), (0.7f, -16), (0.9f, 11), (1.1f, -6), (1.3f, 3), (1.5f, 0))
                .Scale("rush-crown", (0, 1), (0.1f, 1.12f), (0.35f, 1))
                .Y("Fox", (0, 0), (0.18f, 34), (0.36f, 0), (0.54f, 34), (0.72f, 0))
                .Turn("Arm", (0, 24), (0.2f, -14), (0.9f, 0))
                .X("Fox", (0, -16), (0.3f, 0))
                .Show("Confetti", (0, true)),
        },
        Transitions = { new Transition("Strike", "Wait"), new Transition("Ring", "Wait") },
    };

    private static SceneObject Meadow()
    {
        var meadow = Kit.Picture("rush-meadow").Sized(900, 140).At(0, -580);
        // The window's board lies outside the clipped view and is 4 larger on each side, so it
        // isn't cut and covers the edge. The meadow reaches down to -650, just past the view's end
        // at -648, which leaves no gap.
        var view = new SceneObject("View") { Size = new(896, 1296) }.With(new ClipArea()).Holding(Fairground.Skyline().Scaled(1.06f).At(0, -360), meadow);
        return new SceneObject("Meadow") { Children = { view, Kit.Board("rush-window", 904, 1304) } };
    }

    /// <summary>
    /// The bell's picture hangs 44 below the object that the clip turns, so it swings from its top
    /// and not about its middle.
    /// </summary>
    private static SceneObject Tower() => new("Tower")
    {
        Children =
        {
            Kit.Picture("rush-tower").On(TrackX, 950), Kit.Picture("rush-crown", 0.88f).On(TrackX, 376),
            new SceneObject("Bell") { Children = { Kit.Picture("icon-bell").At(0, -44) } }.On(TrackX, 332),
            Kit.Picture("rush-pad").On(252, 1456),
        },
    };

    private static SceneObject Fox()
    {
        var tail = Kit.Picture("stage-fox-tail").Turned(-40).Swings(5, 1.2f).At(30, -139);
        var mallet = Kit.Picture("rush-mallet", 1.2f).At(-163, 118).Turned(30);
        // Mallet and arm share one group, so a single turn of Arm moves both.
        var arm = Kit.Group("Arm", mallet, Kit.Picture("stage-fox-arm").Mirrored()).At(-46, -55);
        return new SceneObject("Fox") { Scale = new(0.56f), Children = { tail, Kit.Picture("stage-fox-arm").At(46, -55), arm, Kit.Picture("stage-fox") } };
    }
}
