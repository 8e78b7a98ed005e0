/*
 * Shows the lives and the time to the next one, and lets the player earn more with a video. Open
 * shows the panel and calls Setup for the captions, while HandleEnabled adds the listeners and
 * starts CountDown, which refreshes the view once a second until the lives are full. WatchAd
 * starts the video, and its end reaches the static OnVideoEnded, which grants the lives and raises
 * an event. The view hears that event on the bus and either closes or turns its buttons on again.
 */
using System.Collections;
using Quarvel.Air.Monetization;
using TamselFramework;
using static VZ_GameValueManager;

/// <summary>The lives held and the time to the next one, with a video and friends to ask for more.</summary>
public sealed partial class VZ_UIRestoreLifeView : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_RestoreLifeView";

    private const EPlacement Placement = EPlacement.LifeReward;

    // The countdown and the video go by these, whatever the tables say.
    private const int MostLives = 5, RecoverMinutes = 30;

    private int limit;

    /// <summary>Closes without telling anybody.</summary>
    public bool bManualClose { get; set; }

    public required Image FreeImagLan { get; init; }

    /// <summary>The video button and its caption.</summary>
    public required SceneObject SingleButton { get; init; }
    public required TextLocalization buttonText { get; init; }

    public required SceneObject nextTime { get; init; }
    public required Text nextTimeLabel { get; init; }

    /// <summary>The number of lives, or that they are full.</summary>
    public required Text Full { get; init; }

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    /// <summary>
    /// Read afresh at each use, so a life that comes in while the view is open counts at once.
    /// </summary>
    private static int Lives => VZ_UserItemManager.Instance.GetCount(VZ_UserItem.staminaId);

    /// <summary>Loads, shows and fills one.</summary>
    public static void Open() => VZ_UIManager.Instance.ShowPanel<VZ_UIRestoreLifeView>(Panel)?.Setup();

    /// <summary>The table's number of videos a day allows one more than it says.</summary>
    public static bool CanWatchAd() =>
        Lives < MostLives && QZ_MonetizationUtility.IsReadyForPlacement(Placement) && Status.GetRestoreLifeAdCount() <= Value(ValueID.RestoreLifeAdTimes);

    /// <summary>After <c>Show</c>.</summary>
    public void Setup()
    {
        TranslateManager.Instance.TranslateSprite(FreeImagLan, $"{LanguageSprite.free}", setNativeSize: false);
        // The same table value that OnVideoEnded grants, so the caption and the reward agree.
        buttonText.SetParam(LocalizParam.Param0, $"{Value(ValueID.AdRestoreLiftCount)}", refresh: true);
        // The entry is announced only if a video could start now, while WatchAd announces a click
        // before it has checked that.
        if (CanWatchAd())
            QZ_MonetizationUtility.ShowRewardedVideoEntry(Placement, true);
    }

    /// <summary>
    /// The checks run in order: full lives give a message, unlimited lives close the view without a
    /// video, and a video that isn't ready or a used-up daily number gives the error message.
    /// </summary>
    public void WatchAd()
    {
        if (Lives >= limit)
        {
            Message.Show(new TextId("UI_Message_Life_Full"));
            return;
        }
        QZ_MonetizationUtility.ClickRewardedVideoEntry(Placement, true);
        if (Status.HaveUnlimitedStamina())
            Close();
        else if (!CanWatchAd())
            Message.Show(new TextId("UI_Message_InternetError"));
        else
        {
            VZ_ButtonSound.PlayClick();
            // Keeps a second press from starting another video. OnAdEarlyFinish turns the buttons
            // on again; after a reward the view closes instead.
            ToggleButtonActive(false);
            RewardedVideo.Show(Placement, OnVideoEnded);
        }
    }

    /// <summary>
    /// Arrange hides the button once the player is logged in, so a press normally ends in the
    /// login. The event is raised if the login came after the last refresh.
    /// </summary>
    public void RequestLife()
    {
        if (Lives >= limit)
            Message.Show(new TextId("UI_Message_Life_Full"));
        else if (VZ_FacebookUtility.IsLoggedIn)
            MarloEventManager.Instance.Raise(new ShowAskForStaminaEvent());
        else
            VZ_NetworkHost.Instance.LoginWithFB(FacebookLogInPlace.AskForStamina, -1);
    }

    /// <summary>The view has left. Whoever waited for lives may try again.</summary>
    public void RestoreLifePostClose()
    {
        if (!bManualClose)
            MarloEventManager.Instance.Raise(new RestoreLifePostCloseEvent());
    }

    /// <summary>
    /// Has to be set before the first UpdateTime: with a limit of 0 any number of lives would pass
    /// for full.
    /// </summary>
    protected override void HandleCreated() => limit = Value(ValueID.StaminaLimit);

    protected override void HandleEnabled()
    {
        // A view that is shown again must forget an earlier manual close, or RestoreLifePostClose
        // would keep silent.
        bManualClose = false;
        MarloEventManager.Instance.AddListener<AdRestoreLifeFinishEvent>(OnAdFinish);
        MarloEventManager.Instance.AddListener<AdRestoreLifeEarlyFinishEvent>(OnAdEarlyFinish);
        StartRoutine(CountDown());
    }

    protected override void HandleDisabled()
    {
        MarloEventManager.Instance.RemoveListener<AdRestoreLifeFinishEvent>(OnAdFinish);
        MarloEventManager.Instance.RemoveListener<AdRestoreLifeEarlyFinishEvent>(OnAdEarlyFinish);
    }

    /// <summary>
    /// Static, so the reward does not hang on the view, which learns the outcome through the bus.
    /// Without a reward nothing is added and the video does not count towards the day's number.
    /// </summary>
    private static void OnVideoEnded(bool isRewarded)
    {
        var bus = MarloEventManager.Instance;
        if (!isRewarded)
        {
            bus.Raise(new AdRestoreLifeEarlyFinishEvent());
            return;
        }
        // Chosen before the lives are added. With a limit of 5, three lives give 4 < 5 and the
        // sound of one earned; four lives give the sound of a full set.
        if (VZ_GameSoundManager.Instance is { } sound)
            sound.PlaySFX(Lives + 1 < Value(ValueID.StaminaLimit) ? sound.earnLifeSoundName : sound.fillLifeSoundName);
        VZ_UserItemManager.Instance.TryToAddStamina(Value(ValueID.AdRestoreLiftCount));
        Status.SetRestoreLifeAdCount(Status.GetRestoreLifeAdCount() + 1);
        // Raised last, so listeners find the lives and the day's count already up to date.
        bus.Raise(new AdRestoreLifeFinishEvent());
    }

    private void OnAdFinish(AdRestoreLifeFinishEvent e) => Close();

    private void OnAdEarlyFinish(AdRestoreLifeEarlyFinishEvent e) => ToggleButtonActive(true);

    /// <summary>
    /// Ends for good once the lives are full; it starts again when the view is next enabled.
    /// </summary>
    private IEnumerator CountDown()
    {
        while (UpdateTime())
            yield return Wait.Seconds(1);
    }

    /// <summary>False when no more lives come back.</summary>
    private bool UpdateTime()
    {
        // Unlimited lives count as full whatever the number held, which takes away the video
        // button and the timer.
        var isFull = Status.HaveUnlimitedStamina() || Lives >= limit;
        Full.Value = isFull ? TranslateManager.Instance.Translate($"{LanguageEnum.UI_Common_LiveFull}") : $"{Lives}";
        SingleButton.Active = nextTime.Active = nextTimeLabel.Object.Active = !isFull;
        if (!isFull)
            nextTimeLabel.Value = Status.GetNextStaminaTime(MostLives, RecoverMinutes);
        Arrange(isFull);
        return !isFull;
    }
}
