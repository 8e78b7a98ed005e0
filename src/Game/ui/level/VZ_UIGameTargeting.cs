using Quarvel.Air.Analytics;
using Quarvel.Air.Monetization;
using Quarvel.LevelData;
using Quarvel.UI.Common;
using TamselFramework;

/// <summary>Opens a level: shows its targets for some seconds or until a tap, and offers three more moves for a video. Then play begins.</summary>
public sealed partial class VZ_UIGameTargeting : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_GameTargeting";

    private const float Stays = 3;
    private const int Moves = 3;
    private const EPlacement Placement = EPlacement.StartAddStep;

    private bool bClosed;

    /// <summary>The offer; only from a certain level on.</summary>
    public required SceneObject watchAd { get; init; }

    /// <summary>The title, in the player's language.</summary>
    public required Skeleton Skeleton { get; init; }

    public required QZ_LevelTargets targets { get; init; }

    public void InitTargets(List<LevelTarget> levelTargets)
    {
        Skeleton.SetSkin($"{TranslateManager.Instance.CurrentLanguage}");
        targets.InitTargets(levelTargets, withCheck: false, addToMgr: false);
        watchAd.Active = VZ_UserStatusManager.Instance.GetClearedLevel() + 1
            >= VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.AddThreeStepLevelLimit).Value;
    }

    public override void Close()
    {
        if (!bClosed && this.IsAlive())
        {
            EngineTimer.Instance.StartTimer(0, static () => MarloEventManager.Instance.Raise(QZ_NerraGameMainEvent.CreateEvent(GameEventType.GAME_START_OVER)));
            // Play begins while the view still fades, and the first tap is for the board.
            Object.Add(new CanvasGroup { TakesPointer = false });
            base.Close();
        }
        bClosed = true;
    }

    public bool CanWatchAd() => QZ_MonetizationUtility.IsReadyForPlacement(Placement);

    public void OnAddStepClick()
    {
        if (!CanWatchAd())
        {
            Message.Show(LanguageEnum.UI_Message_InternetError);
            Close();
            return;
        }
        QZ_MonetizationUtility.ClickRewardedVideoEntry(Placement, true);
        ToggleButtonActive(false);
        RewardedVideo.Show(Placement, isRewarded =>
        {
            if (isRewarded)
            {
                if (QZ_NerraGameMain.IsGamePlaying)
                    QZ_MoreMovePanelHelper.AddMoveSteps(Moves, null);
                VZ_GameSoundManager.Instance?.PlaySFX("Moves_After");
            }
            Close();
            if (isRewarded)
                QZ_AnalyticsUtility.AdRewardedVideo(Placement);
        });
    }

    // The delay goes on while a video covers the game.
    protected override void HandleStarted() => EngineTimer.Instance.StartTimer(Stays, Close);
}
