using TamselFramework;

namespace Quarvel.UI;

/// <summary>The heads-up display. It opens the list of targets; nothing else of it is shown yet.</summary>
public sealed partial class QZ_NerraHUD : Component
{
    public const string IDLE_1 = "match_idle", IDLE_2 = "match_perfect", BIG_ITEM = "match_comeon", WIN_GAME = "match_dance";

    private static readonly PerHost<QZ_NerraHUD?> instance = new();
    private static readonly PerHost<int> packageStep = new(() => 10);

    /// <summary>Holds the boards and slides them in and out.</summary>
    public required SceneObject PanRoot { get; init; }

    public float BoardInTime = 0.4f, BoardOutTime = 0.6f;
    public Curve BoardInCurve = Curve.Straight, BoardOutCurve = Curve.Straight;

#nullable disable
    public static QZ_NerraHUD Instance => instance.Value;
#nullable restore

    /// <summary>The moves spent after which the gift is offered.</summary>
    public static int PackageStep { get => packageStep.Value; private set => packageStep.Value = value; }

    protected override void HandleCreated()
    {
        instance.Value = this;
        PackageStep = VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.LastFiveStepGift).Value;
        MarloEventManager.Instance.AddListener<OnOpenLevelTargetPanelEvent>(OnOpenLevelTargetPanel);
        MarloEventManager.Instance.AddListener<OnGameEndEvent>(OnGameEnd);
    }

    protected override void HandleDestroyed()
    {
        MarloEventManager.Instance.RemoveListener<OnOpenLevelTargetPanelEvent>(OnOpenLevelTargetPanel);
        MarloEventManager.Instance.RemoveListener<OnGameEndEvent>(OnGameEnd);
    }

    private void OnOpenLevelTargetPanel(OnOpenLevelTargetPanelEvent e)
    {
        PanRoot.LocalMoveXTo(0, BoardInTime).Ease(BoardInCurve)
            .OnComplete(static () => MarloEventManager.Instance.Raise(QZ_NerraGameMainEvent.CreateEvent(GameEventType.GAME_START_OVER)));
    }

    private void OnGameEnd(OnGameEndEvent e) =>
        PanRoot.LocalMoveXTo(1500, BoardOutTime).Ease(BoardOutCurve).OnComplete(() => PanRoot.Active = false);
}
