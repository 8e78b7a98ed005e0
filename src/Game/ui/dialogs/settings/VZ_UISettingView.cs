/*
 * Keeps the switches for music, sound and notifications in step with the stored user status, and
 * opens the views that are reached from the settings. HandleStarted paints the stored state, and
 * each click then changes both the look and the stored value. While the view is enabled it also
 * listens for the closing of the life and ticket views, which lets a waiting retry go on. Members
 * that only one template fills are nullable and are skipped when absent.
 */
using TamselFramework;

/// <summary>The settings. It has two templates: one for the map, and one for a level, which can be left from it.</summary>
public sealed partial class VZ_UISettingView : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_SettingView", LevelPanel = "XQ_SettingView1";

    /// <summary>
    /// Compared with &gt;=, so a daily count of 9 still opens the feedback and a count of 10 shows
    /// the limit message.
    /// </summary>
    private const int FeedbacksADay = 10;
    private const float MusicFade = 0.5f;

    // Each of these three holds what shows while it is on, and then what shows while it is off.
    public required List<SceneObject> Musics { get; init; }
    public required List<SceneObject> Sounds { get; init; }
    public required List<SceneObject> MusicListeners { get; init; }

    /// <summary>Shows while notifications are on.</summary>
    public SceneObject? SettingMark { get; init; }
    public TextLocalization? VersionNumber { get; init; }

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    /// <summary>
    /// The text joins three parts with underscores: device version, test id, and bundle version
    /// with id. Without a version label, as in a level, nothing happens.
    /// </summary>
    public void UpdateUI() => VersionNumber?.SetParam(LocalizParam.Param0,
        $"{Host.Current.Device.Version}_{Status.GetABTestId()}_{VZ_GameAssetManager.Instance.GetBundleVersionAndId()}", refresh: true);

    /// <summary>
    /// The new state is the opposite of what is on screen, not of what is stored, so the looks must
    /// be painted before the first click.
    /// </summary>
    public void MusicBtn() => SetMusic(!Musics[0].Active);

    public void SoundBtn() => SetSound(!Sounds[0].Active);

    /// <summary>
    /// Paints, stores and then raises the volume event, so a listener that reads the stored toggle
    /// already finds the new value.
    /// </summary>
    public void SetMusic(bool isOn)
    {
        ShowMusic(isOn);
        Status.SetMusicToggle(isOn ? 1 : 0);
        MarloEventManager.Instance.Raise(new MusicVolumeEvent(isOn ? 1 : 0, MusicFade));
    }

    public void SetSound(bool isOn)
    {
        ShowSwitch(Sounds, isOn);
        Status.SetSoundToggle(isOn ? 1 : 0);
    }

    public void ChangeNotification()
    {
        // Unlike music and sound, this flips the stored value, because the mark may be missing.
        var isOn = !Status.GetNotificationToggle();
        SettingMark?.Active = isOn;
        // Stored before the notifications are reset, so that the reset can go by the new choice.
        Status.SetNotificationToggle(isOn ? 1 : 0);
        VZ_NotificationUtility.ResetAllNotification();
        VZ_CheatPanelMain.Instance?.Show();
    }

    public void ShowFeedbackView()
    {
        if (Status.GetFeedbackDaily() >= FeedbacksADay)
            Message.Show(new TextId("Feedback_limit"));
        else
            OnContactUs();
    }

    public void OnContactUs() => MarloEventManager.Instance.Raise(new ShowFeedbackEvent());

    /// <summary>Opens how to play.</summary>
    public void OnFreeCoin()
    {
        VZ_ButtonSound.PlayClick();
        VZ_UIManager.Instance.ShowPanel(VZ_UIHowToPlay.Panel);
    }

    public void OpenLanguageView() => VZ_UIManager.Instance.ShowPanel(VZ_UILanguageView.Panel);

    public void CopyPlayerIdToClipboard()
    {
        // The social id wins if there is one; otherwise the device id is copied.
        Host.Current.Device.Clipboard = Status.FBIdExsits() ? Status.GetCurrentUserFBId() : Host.Current.Device.Id;
        Message.Show(new TextId("UI_Message_IdCopied"));
    }

    protected override void HandleStarted()
    {
        SettingMark?.Active = Status.GetNotificationToggle();
        // Calls ShowMusic and not SetMusic, so that opening the settings neither writes the status
        // nor raises a volume event.
        ShowMusic(Status.GetMusicToggle());
        ShowSwitch(Sounds, Status.GetSoundToggle());
    }

    protected override void HandleEnabled()
    {
        MarloEventManager.Instance.AddListener<RestoreLifePostCloseEvent>(OnRestoreLifePostCloseEvent);
        MarloEventManager.Instance.AddListener<RestoreTicketPostCloseEvent>(OnRestoreTicketPostCloseEvent);
        UpdateUI();
    }

    /// <summary>
    /// Must mirror HandleEnabled, or a closed view would still react and could start a level.
    /// </summary>
    protected override void HandleDisabled()
    {
        MarloEventManager.Instance.RemoveListener<RestoreLifePostCloseEvent>(OnRestoreLifePostCloseEvent);
        MarloEventManager.Instance.RemoveListener<RestoreTicketPostCloseEvent>(OnRestoreTicketPostCloseEvent);
    }

    /// <summary>
    /// Expects exactly the order on, off. One of the two is active at a time.
    /// </summary>
    private static void ShowSwitch(List<SceneObject> looks, bool isOn) => (looks[0].Active, looks[1].Active) = (isOn, !isOn);

    private void ShowMusic(bool isOn)
    {
        ShowSwitch(Musics, isOn);
        ShowSwitch(MusicListeners, isOn);
    }
}
