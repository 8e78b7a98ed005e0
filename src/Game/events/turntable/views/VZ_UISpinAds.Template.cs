public sealed partial class VZ_UISpinAds
{
    public static SceneObject Template(Action spin, Action quit, Action showOdds)
    {
        var stage = new WheelStage(slots: 8, leaves: nameof(OnFinishQuit));
        var caption = new SceneObject("Caption")
        {
            Children = { Kit.Picture("icon-video", 1.1f).At(-150, 0), Kit.Label(LanguageEnum.UI_Button_Spin, 84, 250).At(58, 0) },
        };
        // The caller's spin, quit and odds actions are bound directly to the buttons; the view
        // only receives the finished objects.
        var button = stage.AddSpinButton(caption, spin);
        var free = Kit.FreeBadge().At(286, 62).Turned(-10);
        button.Children.Add(free);

        var refusal = Kit.Label(new TextId("UI_Spin_NoThanks"), 46, 480).Tinted("#DCE2FF");
        // The clear image spans 500 by 120, so the button's area is larger than its line of text.
        var area = new SceneObject("Quit") { Size = new(500, 120) }.With(new Image { Sprite = Sprite.Plain, Color = Color.Clear }).Holding(refusal);
        var info = Kit.Press(Kit.Picture("round-info", 0.72f), showOdds, new ButtonFace { Down = Kit.Art("round-info-down") });
        var hint = new VZ_UISpinAdToolTip();
        var bubble = Hint(hint);
        stage.Controls.Children.Add([Kit.Press(area, quit).On(540, 1850), info.On(984, 416), bubble.On(540, 1484)]);

        var view = new VZ_UISpinAds(stage) { FreeImagLan = free.Image, spinButton = button, quitButton = area, infoButton = info, ToolTip = bubble };
        // The view needs the bubble at construction and the hint needs the view, so this link is
        // closed afterwards. Without it OnToolTipOut would meet a null Parent.
        hint.Parent = view;
        stage.Animator.Events[nameof(OnPanMoveIn)] = view.OnPanMoveIn;
        stage.Root.Components.Add(view);
        // The wheel starts hidden, with its view already attached, until it is activated.
        stage.Root.Active = false;
        return stage.Root;
    }

    private static SceneObject Hint(VZ_UISpinAdToolTip hint)
    {
        var bubble = Kit.Board("speech-bubble", 560, 170).Untouchable();
        bubble.Children.Add(Kit.Words(new TextId("UI_Spin_Hint"), 44, 490, 100).At(0, 20));
        // The bubble overshoots to 1.1 at 0.16 s, rests at 1 from 0.28 to 2.72 s and is gone at 3
        // s. Only then does the event fire, through which the hint asks its Parent for the next
        // showing.
        var show = new Clip("Show", 3)
            .Scale("speech-bubble", (0, 0), (0.16f, 1.1f), (0.28f, 1), (2.72f, 1), (2.82f, 1.06f), (3, 0))
            .Y("speech-bubble", (0, -70), (0.2f, 0), (0.8f, 12), (1.4f, 0), (2, 12), (2.7f, 0), (3, -70))
            .At(3, nameof(hint.OnToolTipOut));
        return new SceneObject("ToolTip")
        {
            Components = { hint, new Animator { States = { show }, Events = { [nameof(hint.OnToolTipOut)] = hint.OnToolTipOut } } },
            Children = { bubble },
        };
    }
}
