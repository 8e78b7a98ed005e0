/*
 * Keeps the music's level and passes each change on to WwiseAudioManager, whose SetBgmLevel has an
 * empty body. TriggerHighLevel raises the level once enough normal nodes have popped, and
 * CheckHighLevelKeep judges it after each full window of turns.
 */
using static WwiseAudioManager;

/// <summary>Raises the puzzle's music while much pops, and lowers it again.</summary>
public sealed class PuzzleAudioLogicHandler : SimpleSingleton<PuzzleAudioLogicHandler>
{
    private BgmLevel _currentLevel = BgmLevel.Common;
    /// <summary>
    /// Spares a fresh rise from the first completed check, whose counts may include turns before
    /// it.
    /// </summary>
    private bool _justBecomeHigh;

    public void Reset()
    {
        _currentLevel = BgmLevel.Common;
        _justBecomeHigh = false;
    }

    public void TriggerHighLevel()
    {
        if (_currentLevel != BgmLevel.Common
            || QZ_NerraGameMain.GameStatistics.GetNormalNodePopCount() < QZ_SwitchConfiguration.Instance.SwtichBGMTriggerCount)
            return;
        SetLevel(BgmLevel.High);
        _justBecomeHigh = true;
    }

    public void CheckHighLevelKeep()
    {
        var config = QZ_SwitchConfiguration.Instance;
        var info = QZ_NerraGameMain.GameStatistics.GamePuzzleInfo;
        if (info.CheckTurn < config.CheckTurn)
            return;
        // Both counts must be within their limits to lower the level; one count above its limit
        // keeps it high.
        if (info.EliminatedItemsInCheckTurn <= config.KeepBGMItemCount && info.EliminatedNodeAndObstacleInCheckTurn <= config.KeepBGMNodeCount
            && !_justBecomeHigh && _currentLevel == BgmLevel.High)
            SetLevel(BgmLevel.Common);
        _justBecomeHigh = false;
        info.ResetCheckTurnInfo();
    }

    private void SetLevel(BgmLevel level)
    {
        _currentLevel = level;
        WwiseAudioManager.Instance.SetBgmLevel(level);
    }
}
