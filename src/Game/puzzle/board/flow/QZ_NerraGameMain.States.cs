/*
 * Drives a level through its states. TransitionTo stores the new state and starts its work in the
 * view, the scene or the bonus helper; the end of such work comes back as a callback or a
 * QZ_NerraGameMainEvent, which leads on to the next state. After Ending, a won level shows its
 * complete view and then enters LastBonus, while a lost one goes straight to GameOver. Entering
 * GameOver opens one panel, after a won level sometimes only once an ad is over.
 */
using Quarvel.Air.Monetization;
using Quarvel.UI;
using TamselFramework;

/// <summary>How a level goes from one state to the next.</summary>
public sealed partial class QZ_NerraGameMain
{
    /// <summary>Nothing may follow a call: entering a state can lead on to the next one.</summary>
    public void TransitionTo(GameState state)
    {
        // Stored before the work starts, since that work can call TransitionTo again and the inner
        // state has to be the one that stays.
        _state = state;
        switch (state)
        {
            case GameState.Starting:
                _view.OnGameStart();
                break;
            case GameState.Prepare:
                QZ_NerraHUD.Instance.PutBoardInPlace();
                _SceneInstance.PuzzleBoostMag.PrepareBoost(() => TransitionTo(GameState.Running));
                break;
            case GameState.Running:
                MarloEventManager.Instance.Raise(new GameTutorialEvent(TutorialEventEnum.EnterPuzzleGame));
                _view.FetchTargetPosition();
                break;
            case GameState.Ending:
                _view.OnGameEnd();
                break;
            case GameState.LastBonus:
                // Copied before the routine starts, because the bonus spends from Level.LeftStep.
                QZ_GameMain.LeftMoves = Level.LeftStep;
                DrumoCoroutine.Instance.StartCoroutine(QZ_LastBonusHelper.DoLastBonus(_SceneInstance.CurrentBoard, QZ_NodeFactory.CreateItemFromNormal));
                break;
            case GameState.GameOver:
                OnGameOver();
                break;
        }
    }

    /// <summary>The level's result is known.</summary>
    public void EndGame()
    {
        // Only a running level can end, so a second call finds Ending and raises no second event.
        if (_state != GameState.Running)
            return;
        TransitionTo(GameState.Ending);
        MarloEventManager.Instance.Raise(Level.TrueForWin ? GameEndEvent.WinEvent : GameEndEvent.FailEvent);
    }

    /// <summary>Ends the level as lost, with the offer to try it again.</summary>
    public void ForceEndGame()
    {
        // Set first, because OnGameOver reads it inside the call below.
        _isForceEndGame = true;
        TransitionTo(GameState.GameOver);
    }

    public bool CanWatchLevelPassAd() =>
        QZ_PlacementExternCondition.Instance.CanShowInterstitial() && QZ_MonetizationUtility.IsReadyForPlacement(EPlacement.LevelPass);

    /// <summary>
    /// The order of the tests matters: a forced end opens the retry panel whatever the result, and
    /// only a won level gets as far as the ad.
    /// </summary>
    private void OnGameOver()
    {
        if (_isForceEndGame)
            _view.OpenRetryPanel();
        else if (!Level.TrueForWin)
            _view.OpenMoreMovePanel();
        else if (!CanWatchLevelPassAd())
            _view.OpenSuccessPanel();
        else
        {
            // An ad that fails answers inside the call.
            RegisterInterstitialEventCallbacks();
            QZ_MonetizationUtility.TryShowInterstitial(EPlacement.LevelPass);
            VZ_UserStatusManager.bCacInterstitialBackToMap = false;
            QZ_PlacementExternCondition.ClearPassCount();
        }
    }

    private void OnInterstitialCloseEvent(GInterstitialCloseEvent e) => OnInterstitialOver();

    private void OnInterstitialFailedEvent(GInterstitialFailedEvent e) => OnInterstitialOver();

    private void OnInterstitialOver()
    {
        // Both listeners go before the panel opens, so one ad opens it once even if a second
        // answer follows.
        UnregisterInterstitialEventCallbacks();
        _view.OpenSuccessPanel();
    }

    private void RegisterInterstitialEventCallbacks()
    {
        MarloEventManager.Instance.AddListener<GInterstitialCloseEvent>(OnInterstitialCloseEvent);
        MarloEventManager.Instance.AddListener<GInterstitialFailedEvent>(OnInterstitialFailedEvent);
    }

    /// <summary>
    /// Destroy calls this too, whether or not an ad is pending.
    /// </summary>
    private void UnregisterInterstitialEventCallbacks()
    {
        MarloEventManager.Instance.RemoveListener<GInterstitialCloseEvent>(OnInterstitialCloseEvent);
        MarloEventManager.Instance.RemoveListener<GInterstitialFailedEvent>(OnInterstitialFailedEvent);
    }

    private void OnGameEvent(QZ_NerraGameMainEvent e)
    {
        switch (e.EventType)
        {
            case GameEventType.GAME_START_OVER:
                // Only noted here; Update enters Prepare once the scene view has also stopped
                // navigating.
                _isGameStartOver = true;
                break;
            // Has to stand above the plain case, which takes the lost levels.
            case GameEventType.GAME_END_OVER when Level.TrueForWin:
                _view.StartRoutine(_view.OpenLevelCompleteView());
                break;
            case GameEventType.GAME_END_OVER:
                TransitionTo(GameState.GameOver);
                break;
            case GameEventType.GAME_COMPLETE_VIEW_SHOW_OVER:
                TransitionTo(GameState.LastBonus);
                break;
            case GameEventType.GAME_DESTORY:
                Destroy();
                break;
        }
    }
}
