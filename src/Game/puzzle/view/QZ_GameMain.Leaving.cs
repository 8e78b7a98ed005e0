using System.Collections;
using TamselFramework;
using EngineTimer = TamselFramework.EngineTimer;

/// <summary>The ways out of a level.</summary>
public partial class QZ_GameMain
{
    private const float LeavePause = 0.4f;

    /// <summary>Plays the lost level once more.</summary>
    /// <param name="showStart">With the choice of boosts before it.</param>
    public IEnumerator crRetryLevel(bool showStart)
    {
        yield return Wait.Seconds(LeavePause);
        var status = VZ_UserStatusManager.Instance;
        status.SetLastVisitedLevel(status.GetClearedLevel() + 1);
        ClearPlusStepLevel();
        if (showStart)
            ShowStartLevelView();
        else
            VZ_UILoadLevelManager.LoadLevel();
    }

    public IEnumerator crReturnToLoading()
    {
        ClearPlusStepLevel();
        yield return Wait.Seconds(LeavePause);
        VZ_UILoadLevelManager.LoadLoading();
    }

    /// <summary>Asks for a rating before the way out, and thanks for it.</summary>
    public IEnumerator crRating()
    {
        var status = VZ_UserStatusManager.Instance;
        status.SetRatingMaxLevel(status.GetClearedLevel());
        var view = VZ_UIManager.Instance.ShowPanel(VZ_UIRating.Panel);
        // The prompt may leave a message behind, which the reward would cover.
        while (view.IsAlive() && view.Active || VZ_UIManager.Instance.Find<VZ_UICommonPopup>() != null)
            yield return null;
        yield return Wait.Seconds(0.5f);

        var reward = (int)status.GetRatingReward();
        if (reward > 0)
        {
            status.SetRatingReward(0);
            VZ_GameSoundManager.Instance?.PlaySFX(VZ_GameSoundManager.Instance.earnGoldSoundName);
            VZ_UserItemManager.Instance.AddItem(CoinId, reward, "RatingReward");
            MarloEventManager.Instance.Raise(new ResourceUpdateEvent());
            var popup = ShowReward(new ShowRewardEvent(CoinId, reward));
            while (popup.IsAlive() && popup.Active)
                yield return null;
        }
        LeaveScenePre();
    }

    /// <summary>
    /// Leaves a finished level. It stops all routines of the controller, also the one that calls it: that one runs to the end
    /// of its step and no further.
    /// </summary>
    public void LeaveScenePre()
    {
        EngineTimer.Instance.ClearALL();
        StopAllRoutines();
        if (QZ_NerraGameMain.Instance?.State == GameState.ReStarting)
        {
            if (CanPlayLevel())
                VZ_UILoadLevelManager.LoadLevel();
            else
                MarloEventManager.Instance.Raise(new ShowNoStaminaEvent());
            return;
        }
        var levels = VZ_GameLevelManager.Instance;
        if (levels.SpecialLevel > 0)
            return;
        if (VZ_UserStatusManager.Instance.GetClearedLevel() < levels.GetLevelCount())
            LeaveToLoading();
        else
            VZ_UIManager.Instance.ShowPanel(VZ_UIFinishAllLevelView.Panel);
    }

    public void LeaveToLoading() => VZ_UILoadLevelManager.LoadLoading();

    /// <summary>Ends the level on the spot and leaves its scene standing. A change of scenes does all this by itself.</summary>
    public void LeaveScene()
    {
        VZ_UserStatusManager.Instance.SaveData();
        EngineTimer.Instance.ClearALL();
        Host.Current.Tweens.StopAll();
        StopAllRoutines();
        PoolManager.DespawnAll();
        if (QZ_NerraGameMain.Instance is { } game)
        {
            game.TransitionTo(GameState.None);
            game.Destroy();
        }
        QZ_NerraMemoryProtector.Instance.StopCheckLog();
    }

    /// <summary>When the level rush has just been unlocked, its ladder comes first.</summary>
    public void ShowStartLevelView() => QZ_LevelRushManager.Instance.LeadToStartView(ShowLevelRushView, OpenStartLevelView);

    public void ShowLevelRushView(Action? playAction, Action? closeAction) => VZ_UILevelRushView.Open(playAction, closeAction);

    public void ShowRestoreLifeView() => VZ_UIRestoreLifeView.Open();

    private static void OpenStartLevelView() => VZ_UIStartLevelView.Open(VZ_UILoadLevelManager.LoadLevel, VZ_UILoadLevelManager.LoadLoading);

    private static bool CanPlayLevel()
    {
        var status = VZ_UserStatusManager.Instance;
        return VZ_GameLevelManager.Instance.SpecialLevel switch
        {
            1 => status.GetQuenbrelTicket() > 0,
            2 => status.GetChickTicket() > 0,
            _ => status.GetStaminaCount() >= 0,
        };
    }

    private static void ClearPlusStepLevel()
    {
        if (nPlusFiveCount > 0)
            VZ_PlusStepLevelManager.Instance.ClearPlusStepLevel();
    }
}
