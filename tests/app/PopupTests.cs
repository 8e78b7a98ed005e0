/*
 * Drives the game's panels on a bare host and checks how they move, stack, count themselves and
 * report their end. The constructor creates the startup objects, registers the templates and
 * listens for two events. From then on open adds up the popup count and log collects what was
 * shown, closed or answered. Nothing moves by itself: a test calls Run to let time pass. xUnit
 * makes a new instance for each case, so both start empty.
 */
using Engine;
using TamselFramework;

namespace Tests.App;

public sealed class PopupTests : IDisposable
{
    private readonly Host host = new(new HostOptions { Assets = new ShippedFiles() });
    private readonly List<string> log = [];
    private int open;

    /// <summary>
    /// The host is made by its field initializer, before this body runs, and has to be: the event
    /// manager and the templates used here belong to it.
    /// </summary>
    public PopupTests()
    {
        StartupObjects.Create();
        PopupTemplates.Register(host.Templates);
        MarloEventManager.Instance.AddListener<UpdatePopupLayerCount>(Count);
        MarloEventManager.Instance.AddListener<CommonPopupCloseEvent>(Closed);
    }

    public void Dispose() => host.Dispose();

    private static VZ_UIManager Panels => VZ_UIManager.Instance;

    /// <summary>
    /// Events carry a change and not a total, so a popup that has come and gone must bring this
    /// back to 0.
    /// </summary>
    private void Count(UpdatePopupLayerCount e) => open += e.changeValue;

    private void Closed(CommonPopupCloseEvent e) => log.Add("closed");

    private void Run(float seconds)
    {
        // Steps are whole frames: 0.35 seconds would be 10.5 of them, and MathF.Round takes a half
        // to the even number, so 10 are run.
        for (var i = 0; i < MathF.Round(seconds * 30); i++)
            host.Step(1 / 30f);
    }

    /// <summary>
    /// The factory builds a new view for each load. The body gets a button so that a test can see
    /// it switched off on closing.
    /// </summary>
    private void Register(string name, MoveInType type) => host.Templates.Register("UI/Menu/" + name, () =>
    {
        var view = new Probe { moveInType = type, moveOutType = type, Log = log };
        return PopupFrame.Around(view, new SceneObject("Body") { Components = { new Image(), new Button() } });
    });

    [Fact]
    public void A_panel_without_a_template_is_one_line_in_the_log()
    {
        Assert.Null(Panels.LoadPanel(""));
        Assert.Null(Panels.ShowPanel("XQ_Nothing"));
        // Only the unknown name may leave an error. The empty one gives null without a line, or
        // there would be two.
        var line = Assert.Single(host.Log.Lines, line => line.Kind == LogKind.Error);
        Assert.Equal("UIManager LoadPanel is null , panelName is XQ_Nothing", line.Text);
    }

    [Theory]
    [InlineData(MoveInType.Scale)]
    [InlineData(MoveInType.Fade)]
    [InlineData(MoveInType.Line)]
    [InlineData(MoveInType.Y_Line)]
    public void A_popup_arrives_and_leaves_and_is_counted(MoveInType type)
    {
        Register("XQ_Probe", type);
        var view = Panels.ShowPanel<Probe>("XQ_Probe")!;
        var (panel, body) = (view.Object, view.enterAnimation.Object);
        Assert.Equal((1, true), (open, panel.Active));
        // No frame has passed yet, so this is the pose in which the animation starts.
        if (type == MoveInType.Scale)
            Assert.Equal(new Vector3(0.7f, 0.7f, 0), body.Scale);
        Run(0.35f);
        // Whatever the way in, the body must end fully visible, at full size and in the middle.
        Assert.Equal((1, Vector3.One, Vector3.Zero), (body.Get<CanvasGroup>()!.Alpha, body.Scale, body.Position));
        Assert.Equal(["shown"], log);

        view.Close();
        // The buttons go dead at once, while the panel lives on until it has moved out. A second
        // tap can't start another closing in between.
        Assert.False(view.buttons![0]!.Enabled);
        Assert.True(panel.IsAlive());
        Run(0.35f);
        Assert.False(panel.IsAlive());
        Assert.Equal(0, open);
    }

    [Fact]
    public void The_newest_panel_lies_on_top_and_all_can_be_cleared()
    {
        Register("XQ_A", MoveInType.Scale);
        Register("XQ_B", MoveInType.Scale);
        var first = Panels.LoadPanel("XQ_A")!;
        var second = Panels.LoadPanel("XQ_B")!;
        // Later children lie on top. Show moves its panel to the end, which turns the order round
        // below.
        Assert.Equal([first, second], Panels.GetHightLightLayer().Children);
        first.Get<Probe>()!.Show();
        Assert.Equal([second, first], Panels.GetHightLightLayer().Children);
        Panels.ClearPanel();
        Run(0.1f);
        Assert.Empty(Panels.GetHightLightLayer().Children);
    }

    [Fact]
    public void A_line_of_text_closes_once_by_hand_or_by_itself()
    {
        var popup = Panels.LoadPanel<VZ_UICommonPopup>("XQ_CommonPopUpView")!;
        popup.ShowText("Hello");
        Run(2);
        host.Input.Tap(new(540, 100));
        Run(0.4f);
        Assert.False(popup.IsAlive());
        Run(0.5f);
        Assert.Equal(["closed"], log);
        // With the time before, this is 6.9 seconds, past the 5.5 in which the second popup must
        // close by itself. A timer left over from the closing by hand would show as a second entry
        // or a wrong count.
        Run(4);
        Assert.Equal((0, 1), (open, log.Count));

        popup = Panels.LoadPanel<VZ_UICommonPopup>("XQ_CommonPopUpView")!;
        popup.ShowText("");
        Run(5.5f);
        Assert.False(popup.IsAlive());
    }

    [Fact]
    public void Rewards_show_their_pictures_and_counts()
    {
        var popup = Panels.LoadPanel<VZ_UICommonPopup>("XQ_CommonPopUpView")!;
        // Items and counts pair up by position: item 1 with 50 gives "x50" and the first picture,
        // item 1001 with 2 gives "2h" and the fourth.
        popup.ShowReward([1, 1001], [50, 2]);
        var cells = popup.grid.Children.Select(cell => cell.Get<VZ_UIReward>()!).ToList();
        Assert.Equal(["x50", "2h"], cells.Select(cell => cell.number.Value));
        Assert.Equal([0, 3], cells.Select(cell => cell.images.FindIndex(image => image.Active)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_message_box_tells_once_how_it_was_left_when_it_is_gone(bool ok)
    {
        var box = Panels.LoadPanel<MessageBoxView>("XQ_MessageBoxView")!;
        var panel = box.Object;
        // Each callback logs whether the panel is still active, so "False" shows that the box had
        // gone before it was called. Without an OK callback, the OK button must end in the close
        // one.
        box.InitInfoView("Really?", () => log.Add($"close {panel.Active}"), ok ? () => log.Add($"ok {panel.Active}") : null, showClose: true);
        box.Show();
        Run(0.4f);
        box.OnOKButtonClicked();
        Run(0.4f);
        Assert.Equal([ok ? "ok False" : "close False"], log);
    }

    private sealed class Probe : VZ_UIMoveAnimationView
    {
        public required List<string> Log { get; init; }

        public override void PostShow() => Log.Add("shown");
    }
}
