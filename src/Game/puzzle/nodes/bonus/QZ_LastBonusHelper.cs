using System.Collections;
using TamselFramework;

/// <summary>The bonus of a won level: left over moves become coins and score, and the closing logo ends the game.</summary>
public static class QZ_LastBonusHelper
{
    private const int Coin = VZ_CollectintDollarCoin.CoinId;

    private static QZ_EliminateConfiguration Config => QZ_EliminateConfiguration.Instance;

    // Coins

    public static void UpdateCoinNumber(int moves)
    {
        var coins = Math.Min(Config.BonusCoinLimit, moves * Config.LastBonusCoinValue);
        VZ_UserItemManager.Instance.AddItem(Coin, coins, "GameLevel");
        QZ_NerraGameMain.Instance.Level.CollectGold += coins;
    }

    public static void PlayLastBonusCoinAnimation(int moves)
    {
        var places = QZ_LevelInspectorManager.Instance;
        PlayLastBonusCoinCollectionAnimation(Coin, places.LastBonusCoinEndPos.WorldPosition, places.LastBonusCoinStartPos, static () =>
        {
            MarloEventManager.Instance.Raise(new CoinUpdateEvent());
            VZ_GameSoundManager.Instance?.PlaySFX("CollectingCoin");
        });
    }

    public static void PlayLastBonusCoinCollectionAnimation(int itemId, Vector3 target, SceneObject start, Callback onArrived) =>
        VZ_SceneBase.CurrentScene!.StartRoutine(CoinCollectionAnimation(itemId, target, start, onArrived));

    // Moves into score

    /// <summary>Gives the moves to the bare tiles of the board, some at a time.</summary>
    public static IEnumerator ChangeStepToCoin(QZ_NerraBoard board)
    {
        var level = QZ_NerraGameMain.Instance.Level;
        while (level.GetLimitCounter() > 0)
        {
            var cells = QZ_BlockListHelper.GetBareBlocks(board.GetActiveNormalBlocks());
            if (cells.Count == 0)
                yield break;
            // One tile takes one move at least, or the last ones would never be used up.
            var share = Math.Max(1, cells.Count * QZ_PowerConfiguration.Instance.MaxTransformP / 100);
            var change = ChangeStepToItem(Math.Min(share, level.GetLimitCounter()));
            while (change.MoveNext())
                yield return change.Current;
            while (!QZ_NerraGameMain.QZ_NerraScene.IsSceneIdle())
                yield return null;
        }
    }

    public static IEnumerator ChangeStepToItem(int count)
    {
        for (; count > 0; count--)
        {
            QZ_NerraGameMain.GameStatistics.GamePuzzleInfo.AddScore(Config.LastBonusStep);
            QZ_NerraGameMain.Instance.Level.AddLimitCounter(QZ_GameMain.LimitType.Move, 1, true);
            yield return Wait.Seconds(Config.LastBonusStepInterval);
        }
    }

    // The end

    public static IEnumerator<DrumoWaitForSeconds?> DoLastBonus(QZ_NerraBoard board)
    {
        yield return null;
        QZ_GameMain.Instance!.StartRoutine(LastBonus(board));
    }

    public static IEnumerator LastBonus(QZ_NerraBoard board)
    {
        const float logoStays = 2.8f;
        while (!QZ_NerraGameMain.QZ_NerraScene.IsSceneIdle())
            yield return null;
        var logo = VZ_UIManager.Instance.LoadPanel("XQ_GlimvaleBlast");
        if (logo != null)
            logo.Active = true;
        VZ_GameSoundManager.Instance?.PlaySFX("Level_Win");
        yield return Wait.Seconds(logoStays);
        logo?.Destroy();
        QZ_NerraGameMain.Instance.TransitionTo(GameState.GameOver);
    }

    /// <summary>Whether an item that was merged during the bonus goes off by itself.</summary>
    public static bool CanMergedItemPop(QZ_NerraNodeInstance node) => false;

    private static IEnumerator CoinCollectionAnimation(int itemId, Vector3 target, SceneObject start, Callback onArrived)
    {
        yield return Wait.Seconds(Config.LastBonusAnimationDelay);
        for (var i = 0; i < Config.LastBonusCoinNumber; i++)
        {
            var icon = VZ_GameAssetManager.LoadGameObject(VZ_UIManager.RESOURCE_UIPATH + "XQ_CollectCoin");
            icon.SetParent(QZ_GameMain.Instance!.GetPopEffLayer("default"));
            icon.WorldPosition = start.WorldPosition;
            icon.Scale = Vector3.One;
            icon.Get<VZ_CollectintDollarCoin>()!.PlayLastBonusAnimation(itemId, target, icon, onArrived);
        }
    }
}
