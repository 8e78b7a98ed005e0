/*
 * Pays out the moves left at the end of a level. UpdateCoinNumber books coins for a given number
 * of moves, and the animation methods show coins flying to their target. ChangeStepToCoin is a
 * coroutine that works on the level's own move counter, scoring in batches through
 * ChangeStepToItem and letting the board rest after each.
 */
using System.Collections;
using TamselFramework;

/// <summary>What becomes of the moves that are left.</summary>
public static partial class QZ_LastBonusHelper
{
    private const int Coin = VZ_CollectintDollarCoin.CoinId;

    private static QZ_EliminateConfiguration Config => QZ_EliminateConfiguration.Instance;

    public static void UpdateCoinNumber(int moves)
    {
        // With a value of 15 and a limit of 100, 4 moves give 60 coins and 10 moves give 100. The
        // capped sum goes to both the user's items and the level's gold, so the two agree.
        var coins = Math.Min(Config.BonusCoinLimit, moves * Config.LastBonusCoinValue);
        VZ_UserItemManager.Instance.AddItem(Coin, coins, "GameLevel");
        QZ_NerraGameMain.Instance.Level.CollectGold += coins;
    }

    /// <summary>As many coins fly for one move as for ten.</summary>
    public static void PlayLastBonusCoinAnimation(int moves)
    {
        var places = QZ_LevelInspectorManager.Instance;
        PlayLastBonusCoinCollectionAnimation(Coin, places.LastBonusCoinEndPos.WorldPosition, places.LastBonusCoinStartPos, static () =>
        {
            MarloEventManager.Instance.Raise(new CoinUpdateEvent());
            VZ_GameSoundManager.Instance?.PlaySFX("CollectingCoin");
        });
    }

    /// <summary>
    /// Target is fixed at the call, but start is read only after the delay, so it must still exist
    /// then. A current scene is required to run the routine.
    /// </summary>
    public static void PlayLastBonusCoinCollectionAnimation(int itemId, Vector3 target, SceneObject start, Callback onArrived) =>
        VZ_SceneBase.CurrentScene!.StartRoutine(CoinCollectionAnimation(itemId, target, start, onArrived));

    /// <summary>Gives the moves to the bare tiles of the board, some at a time.</summary>
    public static IEnumerator ChangeStepToCoin(QZ_NerraBoard board)
    {
        var level = QZ_NerraGameMain.Instance.Level;
        while (level.GetLimitCounter() > 0)
        {
            // Collected anew for each batch, since the board may have changed while it settled.
            // Without bare tiles the routine ends, even with moves left.
            var cells = QZ_BlockListHelper.GetBareBlocks(board.GetActiveNormalBlocks());
            if (cells.Count == 0)
                yield break;
            SortAlgorithm.Shuffle(cells);
            // One tile takes one move at least, or the last ones would never be used up.
            var share = Math.Max(1, cells.Count * QZ_PowerConfiguration.Instance.MaxTransformP / 100);
            // With 40 tiles and 10 percent a batch is 4 moves, or 3 if only 3 remain. Stepping the
            // inner routine by hand finishes its waits before the idle wait starts.
            for (var change = ChangeStepToItem(Math.Min(share, level.GetLimitCounter())); change.MoveNext();)
                yield return change.Current;
            for (var idle = WaitSceneIdle(board); idle.MoveNext();)
                yield return idle.Current;
        }
    }

    private static IEnumerator ChangeStepToItem(int count)
    {
        // The game is looked up again before each move, because it may have gone during the wait.
        for (; count > 0 && QZ_NerraGameMain.Instance is { Level: var level }; count--)
        {
            Info.AddScore(Config.LastBonusStep);
            level.AddLimitCounter(QZ_GameMain.LimitType.Move, 1, true);
            yield return Wait.Seconds(Config.LastBonusStepInterval);
        }
    }

    private static IEnumerator CoinCollectionAnimation(int itemId, Vector3 target, SceneObject start, Callback onArrived)
    {
        yield return Wait.Seconds(Config.LastBonusAnimationDelay);
        // There is no wait inside the loop, so the icons start together, and each one gets
        // onArrived.
        for (var i = 0; i < Config.LastBonusCoinNumber; i++)
        {
            var icon = VZ_GameAssetManager.LoadGameObject(VZ_UIManager.RESOURCE_UIPATH + VZ_CollectintDollarCoin.Panel);
            icon.SetParent(QZ_GameMain.Instance!.GetPopEffLayer("default"));
            icon.WorldPosition = start.WorldPosition;
            icon.Scale = Vector3.One;
            icon.Get<VZ_CollectintDollarCoin>()!.PlayLastBonusAnimation(itemId, target, icon, onArrived);
        }
    }
}
