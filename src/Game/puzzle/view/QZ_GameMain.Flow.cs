/*
 * Carries a level from its start to the win or the loss, and keeps the books for both. A start
 * prepares the display, tours the boards if there are several, and opens the targets once loading
 * is out of the way. A win runs through OpenLevelCompleteView, StartLastBonus and
 * OpenSuccessPanel, linked by timers and events; a loss goes through OpenRetryPanel. The flags for
 * paid moves, booked win and owed prize are shared with the handler for quitting, which makes up
 * for missing steps, so each payment must set its flag when it is made.
 */
using System.Collections;
using Quarvel.Air.Analytics;
using Quarvel.Air.Monetization;
using Quarvel.UI;
using TamselFramework;
using EngineTimer = TamselFramework.EngineTimer;

/// <summary>What the player sees when a level begins, is won or is lost, and what is written down about it.</summary>
public partial class QZ_GameMain
{
    private const int CoinId = 1, CashId = 6;
    /// <summary>
    /// Key of the highest count of cleared levels that has already been reported as a first play.
    /// </summary>
    private const string _firstPlayKey = "playLevelNum";

    /// <summary>
    /// ResetRushLevel writes this back, so a win counts up from where the rush stood at the
    /// beginning.
    /// </summary>
    private int rushLevel = -1;

    /// <summary>The level rush as it stood when the level began, -1 without one.</summary>
    public int RushLevel => rushLevel;

    // The states of the game

    public void OnGameStart()
    {
        var log = Host.Current.Log;
        try
        {
            QZ_NerraGameMain.QZ_NerraScene.LuaInitLevelInspector();
            var level = QZ_NerraGameMain.Instance.Level;
            log.Warning("[QZ_GameMain] On Game Start " + level);
            if (level.Data == null)
                log.Error("[QZ_GameMain] Level Data == null !!!!!");
            else
            {
                // A null list throws here and lands in the catch below; the level then still goes
                // on to its tour and targets.
                Array.ForEach(level.Data.ExtraNodeType, AddToUnImportantPool);
                Array.ForEach(level.Data.ExtraPopableType, AddToUnImportantPool);
            }
        }
        catch (Exception exception)
        {
            // Without the popup that follows, the level would never begin.
            log.Exception(exception, this);
        }
        ShowAllBoards();
        log.Warning("[QZ_GameMain] try start game end");
        StartRoutine(OpenLevelTarget());
    }

    /// <summary>
    /// Blocks clicks for one second, then lifts the mask before it raises the event, so listeners
    /// that open something don't find it covered.
    /// </summary>
    public void OnGameEnd()
    {
        const float pause = 1;
        ShowClickMask(true);
        LogicTimer.Instance.StartTimer(pause, () =>
        {
            ShowClickMask(false);
            MarloEventManager.Instance.Raise(QZ_NerraGameMainEvent.CreateEvent(GameEventType.GAME_END_OVER));
        });
    }

    /// <summary>Turns left over moves into coins and score, and shows the first logo of the win.</summary>
    public IEnumerator OpenLevelCompleteView()
    {
        const float perCoin = 0.1f, logoStays = 2;
        var moves = QZ_NerraGameMain.Instance.Level.GetLimitCounter();
        // Paid before the animation, so that quitting in the middle of the show loses no coins. It
        // is called with no moves left too, because it also marks the payment as made.
        PayForMoves();
        if (moves > 0)
            QZ_LastBonusHelper.PlayLastBonusCoinAnimation(moves);
        // Runs beside the wait below, which has to be long enough for it.
        StartRoutine(QZ_LastBonusHelper.ChangeStepToCoin(QZ_NerraGameMain.QZ_NerraScene.CurrentBoard));

        var config = QZ_EliminateConfiguration.Instance;
        // Waits for the slower of the two shows. With 20 coins, 5 moves and an interval of 0.3,
        // that is the larger of 2 and 1.5 seconds, so 2.
        yield return Wait.Seconds(MathF.Max(config.LastBonusCoinNumber * perCoin, config.LastBonusStepInterval * moves));

        var logo = VZ_UIManager.Instance.LoadPanel(WinLogos.LevelCompletePanel);
        if (logo != null)
        {
            logo.Active = true;
            logo.GetInChildren<Skeleton>()?.Play("idle", loop: false);
        }
        StopBGM();
        VZ_GameSoundManager.Instance?.PlaySFX("LevelFinish");
        // The routine ends here and the timer carries on. A logo that failed to load is skipped,
        // but the bonus still starts after the same two seconds.
        EngineTimer.Start(this, logoStays, () =>
        {
            StartLastBonus();
            logo?.Destroy();
        });
    }

    public void StartLastBonus()
    {
        MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnCharAnimEvent(QZ_NerraHUD.WIN_GAME, true));
        MarloEventManager.Instance.Raise(QZ_NerraGameMainEvent.CreateEvent(GameEventType.GAME_COMPLETE_VIEW_SHOW_OVER));
    }

    /// <summary>The level is won and its bonus over: books it, clears the stage and shows the prize.</summary>
    public void OpenSuccessPanel()
    {
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.StopPuzzleSFX);
        // Booked before the board slides out. Quitting during the slide then finds the prize still
        // owed and adds it; the timer clears that debt just before the panel loads.
        BookWin();
        _gamePuzzleScene.LeaveScene();
        EngineTimer.Start(this, QZ_NerraHUD.Instance.BoardOutTime, () =>
        {
            isPrizeOwed = false;
            VZ_UIManager.Instance.LoadPanel<VZ_UILevelPassView>(VZ_UILevelPassView.Panel)?.Show();
        });
    }

    /// <summary>No moves are left: offers more.</summary>
    public void OpenMoreMovePanel()
    {
        VZ_UIManager.Instance.ShowPanel(QZ_AnalyticsUtility.UseReviewMode ? VZ_UIPlusStepView.ReviewPanel : VZ_UIPlusStepView.Panel);
        MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnOpenMoreMovesPanelEvent());
    }

    /// <summary>The level is lost.</summary>
    public void OpenRetryPanel()
    {
        // Resets the data of the match first, then reports the loss, then shows the panel.
        DoWhileLevelFailed(true);
        AnalysisLevelEnd();
        VZ_UIManager.Instance.ShowPanel(VZ_UIFailView.Panel);
    }

    // Books

    public void RecordLevelBeginTime() => QZ_NerraGameMain.GameStatistics.RecordLevelBeginTime(Host.Current.DeviceClock.Now);

    /// <summary>
    /// Called through BookWin, either from the success panel or when the game quits after a win.
    /// </summary>
    public void DoWhileLevelSuccess()
    {
        var status = VZ_UserStatusManager.Instance;
        // The level just won is the one after those cleared: with 11 cleared, the stars go to 12.
        // It is read ahead of IncreaseLevel for that reason.
        var level = status.GetClearedLevel() + 1;
        QZ_UserDataInMatchManager.ModifyDataWhileSuccess();
        QZ_NerraGameStatistics.ResetUseItemFlag();
        BoostTipsManager.Instance.Reset();
        QZ_PlacementExternCondition.AddPassCount();

        var levels = VZ_UserDataManager.Instance;
        // A win is worth at least one star, even if the score earned none.
        levels.LevelDataSave.SetLevelStarNum(level, Math.Max(QZ_NerraGameMain.GameStatistics.GamePuzzleInfo.Star, 1));
        levels.SaveData();
        if (QZ_LevelRushManager.Instance.IsOpen)
        {
            // Sets the rush back to its value at the start before adding the win, so changes made
            // during the level don't count: from 3 it goes to 4.
            ResetRushLevel();
            IncreaseRushLevel();
        }
        if (nPlusFiveCount > 0)
            VZ_PlusStepLevelManager.Instance.ClearPlusStepLevel();
        if (status.FirstLoginDay())
            QZ_AnalyticsUtility.AfNewUserPassLevel(level);
        QZ_GameLevelManager.IncreaseLevel(false);
        VZ_UserItemManager.Instance.AddPerCostStamina();
        // Saved last, so that changes the steps above make to the status are included.
        status.SaveData();
    }

    /// <summary>
    /// The flag only reaches ResetHiddenParam; the other resets are the same with or without a
    /// retry.
    /// </summary>
    public void DoWhileLevelFailed(bool retry)
    {
        QZ_UserDataInMatchManager.ModifyDataWhileFail();
        QZ_NerraGameStatistics.ResetUseItemFlag();
        QZ_GameLevelManager.ResetHiddenParam(retry);
    }

    /// <summary>
    /// Used for wins and losses alike, after their own bookkeeping, so the counts it reads are
    /// those left by it.
    /// </summary>
    public void AnalysisLevelEnd()
    {
        const string source = "GameLevelEnd";
        var game = QZ_NerraGameMain.Instance;
        var (level, items, preferences) = (game.Level, VZ_UserItemManager.Instance, Host.Current.Preferences);
        var cleared = VZ_UserStatusManager.Instance.GetClearedLevel();
        // True once for each new height of progress. With 11 stored and 12 cleared it reports a
        // first play and stores 12; the next end with 12 cleared does not.
        var firstPlay = cleared > preferences.GetInt(_firstPlayKey);
        if (firstPlay)
            preferences.Set(_firstPlayKey, cleared);
        QZ_AnalyticsUtility.CurrencyChange(source, QZ_AnalyticsData.ECoinType.Diamond, level.CollectGold, items.GetCount(CoinId), false);
        QZ_AnalyticsUtility.CurrencyChange(source, QZ_AnalyticsData.ECoinType.Dollar, level.CollectDollar, items.GetCount(CashId), false);
        var result = level.TrueForWin ? QZ_AnalyticsData.EGameResult.Success : QZ_AnalyticsData.EGameResult.Fail;
        QZ_AnalyticsUtility.LevelEnd(
            game.AutoPlayCounter, level.CollectGold, level.CollectDollar, result, firstPlay, nPowerUseCount > 0,
            level.CostStep, game.GetTotalTargetLeftCount());
    }

    public void ResetRushLevel() => QZ_LevelRushManager.Instance.SetRushLevel(rushLevel);

    public void IncreaseRushLevel() => QZ_LevelRushManager.Instance.IncreaseLevel();

    public void DecreaseRushLevel() => QZ_LevelRushManager.Instance.DecreaseLevel();

    /// <summary>Opens the list of targets, as soon as the player can see it.</summary>
    private IEnumerator OpenLevelTarget()
    {
        // Holds back only while a loading display exists and hasn't finished leaving. Without one,
        // or on the first time, it goes straight on.
        while (!isFirstTime && VZ_UILoadingProgress.Instance is { OutComplete: false })
            yield return null;
        // Taken after the wait, so that loading doesn't count as time played.
        RecordLevelBeginTime();
        MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnOpenLevelTargetPanelEvent());
    }

    /// <summary>The tour of a level with several boards or areas. Its first slide goes nowhere, and passes behind curtain and goals.</summary>
    private void ShowAllBoards()
    {
        // Counts areas over all boards: two boards of one area each make 2 and start the tour, as
        // does one board with two areas. A single board with one area stays put.
        if (QZ_NerraGameMain.QZ_NerraScene.Boards.Sum(board => board.GetSubRegionCount()) > 1)
            StartRoutine(_gamePuzzleScene.NavigateBoards());
    }

    /// <summary>
    /// Does nothing when there is no inspector manager.
    /// </summary>
    private static void ShowClickMask(bool isOn) => QZ_LevelInspectorManager.Instance?.UpdateClickMask(isOn);
}
