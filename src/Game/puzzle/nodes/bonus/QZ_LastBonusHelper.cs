using System.Collections;
using TamselFramework;

/// <summary>
/// The bonus of a won level. Left over moves become coins and score, all items on the board go off kind by kind, and the
/// fireworks end the game. The player may cut it short.
/// </summary>
public static partial class QZ_LastBonusHelper
{
    /// <summary>Names of effects for a move that turns into an item. The bonus turns moves into score, and plays none of them.</summary>
    public const string LASTBONUS_STEP = "FX_Last Bonus_star", LASTBONUS_APPEAR_LIGHT = "FX_Last Bonus_Glow_01", LASTBONUS_FLY_COIN = "FX_Last Bonus_tuowei_02";

    private static readonly PerHost<LastBonusItemPopEvent> sLastBonusItemPopEvent = new(() => new());

    /// <summary>Effects that a skip must take away. Those of the items end by themselves.</summary>
    private static readonly PerHost<List<SceneObject>> _effects = new(() => []);

    /// <summary>The kinds that have been fired by now, in their order.</summary>
    private static readonly PerHost<List<NodeType>> _popedTypes = new(() => []);

    private static readonly PerHost<bool> _forceStopped = new();

    private static QZ_NerraGameStatistics.PuzzleInfo Info => QZ_NerraGameMain.GameStatistics.GamePuzzleInfo;

    private static bool IsRunning => QZ_NerraGameMain.Instance is { State: GameState.LastBonus };

    /// <summary>The one event that serves for all items, filled in for this kind.</summary>
    public static LastBonusItemPopEvent PopEventOf(NodeType type)
    {
        sLastBonusItemPopEvent.Value.type = type;
        return sLastBonusItemPopEvent.Value;
    }

    /// <summary>The player has seen enough.</summary>
    public static void ForceSkip() => _forceStopped.Value = true;

    /// <summary>Whether an item that was merged during the bonus goes off by itself.</summary>
    public static bool CanMergedItemPop(QZ_NerraNodeInstance node) =>
        !_forceStopped.Value && _popedTypes.Value.Exists(type => NodeTypeHelper.NodeTypeEqual(type, node.Type));

    /// <param name="createAction">Would make an item of a tile. No step calls it: the moves have become score by now.</param>
    public static IEnumerator<DrumoWaitForSeconds?> DoLastBonus(QZ_NerraBoard board, Action<QZ_NerraBlockInstance> createAction)
    {
        _forceStopped.Value = false;
        _popedTypes.Value.Clear();
        MarloEventManager.Instance.AddListener<LastBonusItemPopEvent>(AddItemCoin);
        yield return null;
        var main = QZ_GameMain.Instance!;
        main.StartRoutine(LastBonus(board));
        main.StartRoutine(SkipLastBonusWatcher(board));
    }

    private static IEnumerator LastBonus(QZ_NerraBoard board)
    {
        var skip = VZ_UIManager.Instance.LoadPanel<VZ_UITapToSkip>(VZ_UITapToSkip.Panel);
        skip?.Show();
        for (var fire = FireItems(board); !_forceStopped.Value && fire.MoveNext();)
            yield return fire.Current;
        if (_forceStopped.Value)
            yield break;
        if (skip.IsAlive())
            skip.Close();
        Close();

        var logo = VZ_UIManager.Instance.LoadPanel(WinLogos.FinalePanel);
        if (logo != null)
            logo.Active = true;
        VZ_GameSoundManager.Instance?.PlaySFX("Level_Win");
        yield return Wait.Seconds(WinLogos.FinaleTime);
        // A tap in this very frame: the watcher ends the game.
        if (_forceStopped.Value)
            yield break;
        logo?.Destroy();
        QZ_NerraGameMain.Instance.TransitionTo(GameState.GameOver);
    }

    /// <summary>At a skip, scores at once what is still there. It watches until the game is over, so the fireworks can be skipped too.</summary>
    private static IEnumerator SkipLastBonusWatcher(QZ_NerraBoard board)
    {
        while (IsRunning && !_forceStopped.Value)
            yield return null;
        if (!IsRunning)
            yield break;
        var main = QZ_GameMain.Instance!;
        _effects.Value.ForEach(QZ_GameMain.UnloadObject);
        _effects.Value.Clear();
        main.SwitchNodeManager.ResetSelectBox();
        ScoreItems(board);
        var level = QZ_NerraGameMain.Instance.Level;
        for (var moves = level.GetLimitCounter(); moves > 0; moves--)
            AddGuessCoin();
        level.SetLimitCounter(0);
        board.SGManager.Stop();
        Close();
        // A bonus that slept on would end the game a second time, and win the next level with it.
        main.StopAllRoutines();
        QZ_NerraGameMain.Instance.TransitionTo(GameState.GameOver);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.StopPuzzleSFX);
    }

    /// <summary>Nothing of the bonus goes on: it has ended, was skipped, or its level was left.</summary>
    public static void Close()
    {
        _popedTypes.Value.Clear();
        MarloEventManager.Instance.RemoveListener<LastBonusItemPopEvent>(AddItemCoin);
    }

    // The items

    /// <summary>First kind by kind, then whatever these have left or made.</summary>
    private static IEnumerator FireItems(QZ_NerraBoard board)
    {
        for (var pass = PopItemOnBoard(board); pass.MoveNext();)
            yield return pass.Current;
        for (var idle = WaitSceneIdle(board); idle.MoveNext();)
            yield return idle.Current;
        _popedTypes.Value.Clear();

        const float longest = 1;
        var (last, since) = (new List<QZ_NerraNodeInstance>(), Time.Now);
        while (PopAllItemOnBoard(board) is { Count: > 0 } fired)
        {
            if (!fired.SequenceEqual(last))
                (last, since) = (fired, Time.Now);
            else if (Time.Now - since > longest)
            {
                Host.Current.Log.Warning($"The bonus can't fire {string.Join(", ", fired)}.");
                break;
            }
            for (var idle = WaitSceneIdle(board); idle.MoveNext();)
                yield return idle.Current;
        }
    }

    private static IEnumerator PopItemOnBoard(QZ_NerraBoard board)
    {
        foreach (var entry in QZ_PowerConfiguration.Instance.PopDelayConfig)
        {
            if (GetItemCells(board, entry.Type).Count == 0)
                continue;
            for (var wait = HandlePopTypeDelay(board, entry.StartDelay); wait.MoveNext();)
                yield return wait.Current;
            _popedTypes.Value.Add(entry.Type);
            yield return Wait.Seconds(PopSpecifiedTypeItem(board, entry));
        }
    }

    /// <param name="delay">Seconds; below 0 until the board rests.</param>
    private static IEnumerator HandlePopTypeDelay(QZ_NerraBoard board, float delay)
    {
        if (delay >= 0)
            yield return Wait.Seconds(delay);
        else
            for (var idle = WaitSceneIdle(board); idle.MoveNext();)
                yield return idle.Current;
    }

    /// <summary>Fires the items of a kind one after the other, and returns how long that takes.</summary>
    private static float PopSpecifiedTypeItem(QZ_NerraBoard board, LastBonusDelayConfig entry)
    {
        var cells = GetItemCells(board, entry.Type);
        SortAlgorithm.Shuffle(cells);
        for (var i = 0; i < cells.Count; i++)
            QZ_NerraPopGroupSelf.CreateAndPop(cells[i].StayingNode!, true, null, i * entry.PopItemDelay);
        return cells.Count * entry.PopItemDelay;
    }

    private static List<QZ_NerraNodeInstance> PopAllItemOnBoard(QZ_NerraBoard board)
    {
        var items = GetItemCells(board, NodeType.None).ConvertAll(static cell => cell.StayingNode!);
        foreach (var item in items)
            QZ_NerraPopGroupSelf.CreateAndPop(item, true, null, 0);
        return items;
    }

    /// <summary>What was fired last starts at the next update, so the board still looks idle in this frame.</summary>
    private static IEnumerator WaitSceneIdle(QZ_NerraBoard board)
    {
        do
            yield return null;
        while (!QZ_NerraGameMain.GameStatistics.AllBlocksIdle || board.SGManager.HavePendingGun);
    }

    private static List<QZ_NerraBlockInstance> GetItemCells(QZ_NerraBoard board, NodeType type) =>
        QZ_BlockListHelper.GetBareBlocks(board.GetActiveItemBlocks(type));

    // Their score

    /// <summary>For a bonus that will never run to its end: the moves that are left and the items on the board count at once.</summary>
    public static void ScoreWhatIsLeft(QZ_NerraBoard board)
    {
        for (var moves = QZ_NerraGameMain.Instance.Level.GetLimitCounter(); moves > 0; moves--)
            Info.AddScore(Config.LastBonusStep);
        ScoreItems(board);
    }

    private static void ScoreItems(QZ_NerraBoard board)
    {
        foreach (var cell in GetItemCells(board, NodeType.None))
            AddItemCoin(PopEventOf(cell.StayingNode!.Type));
    }

    private static void AddItemCoin(LastBonusItemPopEvent e)
    {
        if (Config.NodeScoreForType.Find(row => row.nodeType == e.type) is { score: > 0 } row)
            Info.AddScore(row.score);
    }

    /// <summary>A move counts as if an item had come of it.</summary>
    private static void AddGuessCoin()
    {
        Info.AddScore(Config.LastBonusStepGuess);
        if (QZ_NodeFactory.GetRandomProp(QZ_PowerConfiguration.Instance.TransformItems, null, null, false) is not { } item)
            return;
        AddItemCoin(PopEventOf(item.Prop.Type));
        QZ_NerraGameMain.GameStatistics.OnNodeMerged(item.Prop.Type);
    }
}
