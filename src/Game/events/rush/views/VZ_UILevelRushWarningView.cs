/*
 * Asks what to do with a rush level and runs one of three callbacks once the view has closed. Open
 * loads the panel, lets Setup store the callbacks and fill in the level, then shows it. The
 * buttons and a rewarded video end in Leave, which notes the exit and closes; PostClose reads that
 * note and invokes the matching callback.
 */
using Quarvel.Air.Monetization;

/// <summary>Before the player gives up a level: a video keeps the rung. With it or without, the level is given up.</summary>
public sealed partial class VZ_UILevelRushWarningView : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_LevelRushWarningView";

    private const EPlacement Placement = EPlacement.ProtectLevelRush;

    private EExitAction exitAction = EExitAction.Close;
    private Action? onResumeAction, onRetryAction, onCloseAction;
    private RewardedVideo? video;
    private bool isWatching;

    public enum EExitAction { Close, Resume, Retry }

    public required QZ_LevelRushSprites sprites { get; init; }
    public required Image levelIcon { get; init; }
    public required Text countTxt { get; init; }
    public required Text retryLabel { get; init; }

    /// <inheritdoc cref="Setup"/>
    public static void Open(Action? resumeAction, Action? retryAction, Action? closeAction, bool quit)
    {
        var view = VZ_UIManager.Instance.LoadPanel<VZ_UILevelRushWarningView>(Panel);
        view?.Setup(resumeAction, retryAction, closeAction, quit);
        view?.Show();
    }

    /// <param name="retryAction">Gives the level up.</param>
    /// <param name="quit">Whether that leads to the map; it only chooses the caption.</param>
    public void Setup(Action? resumeAction, Action? retryAction, Action? closeAction, bool quit)
    {
        (onResumeAction, onRetryAction, onCloseAction) = (resumeAction, retryAction, closeAction);
        // A running game's level goes before the manager's. Levels count from 1 and sprites from
        // 0, so level 3 takes sprite 2; a level without a row shows a count of 0.
        var level = QZ_GameMain.Instance?.RushLevel ?? QZ_LevelRushManager.Instance.RushLevel;
        levelIcon.Sprite = sprites.GetLevelSprite(level - 1);
        countTxt.Value = RushTexts.Count(VZ_GameLevelRushManager.Instance.GetDataById(level)?.ShownCount ?? 0);
        retryLabel.Value = quit ? new TextId("Quit").Translate() : new TextId("Retry").Translate();
    }

    public void OnButtonProtectClicked()
    {
        // The other buttons stay on, in case the video never ends.
        if (isWatching)
            return;
        // Set before the video starts, so that an end reported at once still clears it.
        isWatching = true;
        QZ_MonetizationUtility.ClickRewardedVideoEntry(Placement, true);
        video = RewardedVideo.Show(Placement, OnVideoEnded);
    }

    public void OnButtonRetryClicked() => Leave(EExitAction.Retry);

    public void OnButtonCloseClicked() => Leave(EExitAction.Close);

    public override void PostClose()
    {
        base.PostClose();
        var action = exitAction switch
        {
            EExitAction.Resume => onResumeAction,
            EExitAction.Retry => onRetryAction,
            _ => onCloseAction,
        };
        action?.Invoke();
    }

    protected override void HandleDestroyed() => video?.Forget();

    private void OnVideoEnded(bool isRewarded)
    {
        isWatching = false;
        // Without a reward the view stays open, and the cleared flag allows another try.
        if (!isRewarded)
            return;
        // Must precede Leave, since closing leads to onRetryAction, which gives the level up.
        QZ_GameMain.Instance?.ResetRushLevel();
        Leave(EExitAction.Retry);
    }

    private void Leave(EExitAction action)
    {
        // The player may leave while a video runs; its late end must not call Leave again. The
        // exit is set before Close because PostClose reads it.
        video?.Forget();
        exitAction = action;
        Close();
    }
}
