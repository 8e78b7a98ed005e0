/*
 * Runs the lottery scene from arrival to exit. On start it switches from the map's cameras to its
 * own and scrolls once through the content while a mask holds back taps. While enabled it listens
 * to the event bus: lock events set the mask, and reward or warning events open a popup that is
 * built from a template function and placed under rootNode. Leaving gives the screen back to the
 * map's cameras, unloads the scene and raises the events that let the map catch up.
 */
using System.Collections;
using TamselFramework;

/// <summary>The root of the lottery scene: it hides the map, locks the input, opens the popups and leads back.</summary>
public sealed partial class LotteryView : Component
{
    private const float ScrollDelay = 0.2f, DoubleClickTime = 0.5f;

    private static readonly PerHost<bool> tipDisplay = new(() => true);

    /// <summary>
    /// Set by the first tap on the exit and not reset, so further taps before the scene is gone
    /// cannot unload it or raise the events again.
    /// </summary>
    private bool isLeaving;

    /// <summary>The lottery has not been opened since the game started.</summary>
    public static bool LotteryTipDisplay
    {
        get => tipDisplay.Value;
        set => tipDisplay.Value = value;
    }

    /// <summary>The parent of all popups.</summary>
    public required SceneObject rootNode { get; init; }

    public required Camera uiCamera { get; init; }
    public required ScrollView scrollView { get; init; }

    /// <summary>Swallows all taps while it is shown, but those on popups.</summary>
    public required SceneObject mainUIClickMask { get; init; }

    public required Func<SceneObject> resultView { get; init; }
    public required Func<SceneObject> spinTipView { get; init; }
    public required Func<SceneObject> rulesView { get; init; }
    public required Func<SceneObject> noAdFilledWarningView { get; init; }
    public required Func<SceneObject> adInCDOrLimitedWarningView { get; init; }
    public required Func<SceneObject> adFailedWarningView { get; init; }
    public required Func<SceneObject> exchangeErrorView { get; init; }

    public float scrollDuration { get; init; } = 2.5f;
    public Ease scrollEaseType { get; init; } = Ease.Linear;

    private static MarloEventManager Bus => MarloEventManager.Instance;

    public void OnExitButtonClicked()
    {
        if (isLeaving)
            return;
        isLeaving = true;
        LotterySound.Play(SFXName.Button_Close);
        SwitchCameras(toLottery: false);
        Host.Current.Scenes.Unload(LotteryScene.Name);
        // Started on the UI manager and not on this view, because the view's scene is being
        // unloaded and the routine has to outlast it.
        VZ_UIManager.Instance.StartRoutine(SwallowSecondClick());
        Bus.Raise(new LotteryIconTipRefreshEvent());
        Bus.Raise(new ResourceUpdateEvent());
    }

    public void OnRulesButtonClicked()
    {
        LotterySound.Play(SFXName.Button_Effective);
        Open(rulesView);
    }

    public void OnSpinTipButtonClicked()
    {
        LotterySound.Play(SFXName.Button_Effective);
        Open(spinTipView);
    }

    public void OnIKExchangeButtonClicked() => Open(exchangeErrorView);

    /// <summary>
    /// Each listener added here has its counterpart in HandleDisabled; a new event needs a line in
    /// both, or the bus would go on calling a view that is gone.
    /// </summary>
    protected override void HandleEnabled()
    {
        Bus.AddListener<LotteryLockUIEvent>(OnLockUI);
        Bus.AddListener<LotteryDisplayRewardsEvent>(OnDisplayRewards);
        Bus.AddListener<LotteryNoAdFilledEvent>(OnNoAdFilled);
        Bus.AddListener<LotteryAdInCDOrLimitedEvent>(OnAdInCDOrLimited);
        Bus.AddListener<LotteryAdFailedEvent>(OnAdFailed);
    }

    protected override void HandleDisabled()
    {
        Bus.RemoveListener<LotteryLockUIEvent>(OnLockUI);
        Bus.RemoveListener<LotteryDisplayRewardsEvent>(OnDisplayRewards);
        Bus.RemoveListener<LotteryNoAdFilledEvent>(OnNoAdFilled);
        Bus.RemoveListener<LotteryAdInCDOrLimitedEvent>(OnAdInCDOrLimited);
        Bus.RemoveListener<LotteryAdFailedEvent>(OnAdFailed);
    }

    protected override void HandleStarted() => StartRoutine(Arrive());

    /// <summary>Shows the whole of the scene once, from the booth down to the ring.</summary>
    private IEnumerator Arrive()
    {
        // Cleared on arrival, so the dot on the map's icon already reads the new value when the
        // exit raises LotteryIconTipRefreshEvent.
        LotteryTipDisplay = false;
        SwitchCameras(toLottery: true);
        mainUIClickMask.Active = true;
        yield return Wait.Seconds(ScrollDelay);
        var content = scrollView.Content;
        // Moves the content up by the part that does not fit: with 3000 of content in a view of
        // 1920 that is 1080, from -540 to 540, which brings its lower end to the view's lower
        // edge. The mask lifts only when the move completes.
        content.LocalMoveYTo(content.Position.Y + scrollView.ContentSize.Y - scrollView.ViewSize.Y, scrollDuration)
            .Ease(scrollEaseType)
            .OnComplete(() => mainUIClickMask.Active = false);
    }

    /// <summary>The map is back at once, with its counter of lives where the exit was.</summary>
    private static IEnumerator SwallowSecondClick()
    {
        // Covers the top layer of the map for half a second, so the second tap of a double click
        // on the exit does not hit what now lies under the finger.
        var shield = Kit.Shield(showsWait: false);
        VZ_UIManager.Instance.GetTopLayer().Children.Add(shield);
        yield return Wait.Seconds(DoubleClickTime);
        shield.Destroy();
    }

    private void SwitchCameras(bool toLottery)
    {
        // Compares two truths: with toLottery true only uiCamera ends up enabled, with false every
        // camera found but uiCamera. Cameras are set whatever their state was before.
        foreach (var camera in Host.Current.Scenes.FindAll<Camera>())
            camera.Enabled = (camera == uiCamera) == toLottery;
    }

    private void OnLockUI(LotteryLockUIEvent e) => mainUIClickMask.Active = e.LockOn;

    private void OnDisplayRewards(LotteryDisplayRewardsEvent e)
    {
        // The result view gets its rewards and its closing action before Show, as it is built anew
        // for each event and knows nothing of them.
        var result = Create<LotteryResultView>(resultView);
        result.InitView(e.Rewards, e.OnClose, e.IsIK);
        result.Show();
    }

    private void OnNoAdFilled(LotteryNoAdFilledEvent e) => Open(noAdFilledWarningView);

    private void OnAdInCDOrLimited(LotteryAdInCDOrLimitedEvent e) => Open(adInCDOrLimitedWarningView);

    private void OnAdFailed(LotteryAdFailedEvent e) => Open(adFailedWarningView);

    private void Open(Func<SceneObject> template) => Create<LotteryPopup>(template).Show();

    /// <summary>
    /// Attaches the popup to rootNode, above the mask, before handing it back unshown. The template
    /// must carry a T on its top object; the null check is waived here.
    /// </summary>
    private T Create<T>(Func<SceneObject> template) where T : LotteryPopup
    {
        var popup = template();
        rootNode.Children.Add(popup);
        return popup.Get<T>()!;
    }
}
