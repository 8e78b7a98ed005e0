/// <summary>
/// A win is paid in three steps along its show: the coins for the moves, the level itself, and the prize. When the game ends
/// in between, the steps that are missing are made at once.
/// </summary>
public partial class QZ_GameMain
{
    private bool areMovesPaid, isWinBooked, isPrizeOwed;

    /// <summary>A scene hears of the end before the objects that outlive it, so the level rush and the other singletons still answer.</summary>
    protected override void HandleAppQuit()
    {
        if (!isWinBooked && QZ_NerraGameMain.Instance is { } game && (game.Level.TrueForWin || QZ_NerraGameMain.QZ_NerraScene.AreTargetsMet))
        {
            game.Level.EndGame(true);
            PayForMoves();
            if (game.State != GameState.GameOver)
                QZ_LastBonusHelper.ScoreWhatIsLeft(QZ_NerraGameMain.QZ_NerraScene.CurrentBoard);
            BookWin();
        }
        if (isPrizeOwed)
            VZ_GameLevelPrizeManager.Instance.AddReward(VZ_UserStatusManager.Instance.GetClearedLevel(), out _, out _);
    }

    private void PayForMoves()
    {
        if (!areMovesPaid && QZ_NerraGameMain.Instance.Level.GetLimitCounter() is > 0 and var moves)
            QZ_LastBonusHelper.UpdateCoinNumber(moves);
        areMovesPaid = true;
    }

    private void BookWin()
    {
        isWinBooked = isPrizeOwed = true;
        DoWhileLevelSuccess();
        AnalysisLevelEnd();
    }
}
