/*
 * Counts what pops, drops and is spent in a level, and keeps the chances of coins and banknotes.
 * OnInit sets the limits and chances from the level's moves, so the level must be loaded first.
 * During a turn the pop methods fill the counters, and OnNewTurn clears them and moves the chances
 * on. The popped nodes, the target-hitting groups and the check-turn counters each have a reset of
 * their own. The used items and the suggested boost are static and kept per host, so a new level
 * does not clear them.
 */
using Quarvel.UI;
using TamselFramework;
using static VZ_GameValueManager;

/// <summary>What happens during one level.</summary>
public sealed class QZ_NerraGameStatistics
{
    public readonly TurnInfo GameTurnInfo = new();
    public readonly FrameInfo GameFrameInfo = new();
    public readonly PuzzleInfo GamePuzzleInfo = new();
    public readonly GameInfo GameMainInfo = new();

    /// <summary>
    /// Shared by all levels on a host, so the flags stay set until ResetUseItemFlag replaces the
    /// object.
    /// </summary>
    private static readonly PerHost<UsedItems> used = new(() => new UsedItems());
    private static readonly PerHost<int> tipBoostId = new();

    /// <summary>
    /// One entry for each RecordLatestStepTime call; AddMoveStep makes one also when it adds moves.
    /// </summary>
    private readonly List<long> _stepDurations = [];
    private DateTime _levelStartTime;
    private DateTime _latestStepTime;

    /// <summary>True at the start of each step of the scene; whatever is busy clears it.</summary>
    public bool AllBlocksIdle
    {
        get => GameFrameInfo.AllBlocksIdle;
        set => GameFrameInfo.AllBlocksIdle = value;
    }

    public void Reset() => AllBlocksIdle = true;

    public void OnNodePoped(QZ_NerraNodeInstance node, QZ_NerraPoppingMethod popInfo)
    {
        if (node.IsItemNode())
        {
            GamePuzzleInfo.TotalItemThisTurn++;
            GamePuzzleInfo.EliminatedItemsInCheckTurn++;
        }
        else
            GamePuzzleInfo.EliminatedNodeAndObstacleInCheckTurn++;

        switch (node.Type)
        {
            case NodeType.H1 or NodeType.V1:
                GamePuzzleInfo.RocketPopGroupCount++;
                break;
            case NodeType.Area3:
                GamePuzzleInfo.AreaPopGroupCount++;
                break;
            // Only the node that was tapped counts, so a tap that pops five normal nodes adds 1.
            // The other four go to the default case.
            case NodeType.Normal when popInfo.PoppingType == EliminateType.PlayerClick && popInfo.PoppingGroup.Trigger == node:
                GamePuzzleInfo.NormalPopGroupCount++;
                break;
            default:
                CheckGeneralCollect(node, popInfo.PoppingGroup.ID);
                break;
        }
        // Kept until ResetTurnInfo; OnNewTurn does not empty this list.
        GameTurnInfo.NodePoppedLastTurn.Add(node);
    }

    /// <summary>An item was made from a group or from other items.</summary>
    public void OnNodeMerged(NodeType nodeType)
    {
        if (nodeType is NodeType.H1 or NodeType.V1)
            GameMainInfo.RocketTotalPopCount++;
    }

    /// <summary>
    /// Has to be matched by one OnNodeDropOutDone for the same node, or the count never comes back
    /// to zero.
    /// </summary>
    public void OnNodeStartDropOut(QZ_NerraNodeInstance node) => GameMainInfo.DroppingOutNodeCount++;

    public void OnNodeDropOutDone(QZ_NerraNodeInstance node) => GameMainInfo.DroppingOutNodeCount--;

    public int GetDroppingOutNodeCount() => GameMainInfo.DroppingOutNodeCount;

    public int GetNormalNodePopCount() => GamePuzzleInfo.NormalPopGroupCount;

    public int GetRocketItemPopCount() => GamePuzzleInfo.RocketPopGroupCount;

    public int GetAreaItemGroupCount() => GamePuzzleInfo.AreaPopGroupCount;

    public void SetLevelEnterGold(int goldCount) => GamePuzzleInfo.LevelEnterGoldCount = goldCount;

    public void AddBuyPlusFiveCount() => GamePuzzleInfo.BuyPlusFiveCount++;

    public void ResetBuyPlusFive() => GamePuzzleInfo.BuyPlusFiveCount = 0;

    // Levels and turns

    /// <summary>Settles how many coins and banknotes may fall in the level, and how likely they are.</summary>
    public void OnInit()
    {
        // The drops are meant to fit into this share of the moves: with 25 moves and 5 coins the
        // chance is 5 / (25 * 0.8) = 0.25 a turn.
        const float spread = 0.8f;
        const int mostCash = 2;
        ResetTurnInfo();
        Reset();

        var config = QZ_DroppingConfiguration.Instance;
        var status = VZ_UserStatusManager.Instance;
        // How many banknotes still fit under the dollar limit, in whole notes: with 30 left and a
        // value of 20 it is 1. A value of zero would divide by zero, so it gives none. The result
        // is negative when the limit is passed, which the Max below turns into 0.
        var today = config.CashValue == 0 ? 0
            : (VZ_UserDollarManager.Instance.GetLimitDollar() - status.GetDollarCount(DollarLimit.Total)) / config.CashValue;
        // Ten times the standard number, cut to a whole number and held to mostCash: 0.15 gives 1,
        // and 0.5 gives 2 instead of 5.
        var standard = Math.Min(mostCash, (int)(VZ_GameStandardManager.Instance.GetStandardNumber() * 10));
        GamePuzzleInfo.CoinTotalMax = config.LevelCoinMax;
        GamePuzzleInfo.CashTotalMax = status.GetClearedLevel() >= VZ_GameValueManager.Instance.GetValue(ValueID.NoCashDropLevelLimit).Value
            ? 0 : Math.Min(standard, Math.Max(0, today));

        var moves = QZ_NerraGameMain.Instance.Level.LeftStep * spread;
        GamePuzzleInfo.CoinDropProp = GamePuzzleInfo.CoinDropBase = Chance(GamePuzzleInfo.CoinTotalMax);
        GamePuzzleInfo.CashDropProp = GamePuzzleInfo.CashDropBase = Chance(GamePuzzleInfo.CashTotalMax);

        // The test for zero comes first because 0 / 0 is not a number and Clamp would hand it on.
        // A total above zero with no moves gives infinity, which Clamp turns into 1.
        float Chance(int total) => total == 0 ? 0 : Math.Clamp(total / moves, 0, 1);
    }

    public void ResetTurnInfo() => GameTurnInfo.NodePoppedLastTurn.Clear();

    public void OnNewTurn() => GamePuzzleInfo.ResetTurn();

    /// <summary>
    /// OnNewTurn leaves this list alone. Once it is empty, the count in the event starts at 1
    /// again.
    /// </summary>
    public void ResetGeneralCollectPopGroup() => GamePuzzleInfo.GeneralCollectPopGroup.Clear();

    // Times

    public void RecordLevelBeginTime(DateTime timeNow) => _levelStartTime = _latestStepTime = timeNow;

    /// <summary>
    /// Needs RecordLevelBeginTime first, or the first entry is measured from the default date. Each
    /// entry is cut to whole seconds, so 2.9 becomes 2 and the sum can fall short of
    /// GetLevelDuration.
    /// </summary>
    public void RecordLatestStepTime()
    {
        var now = Host.Current.DeviceClock.Now;
        _stepDurations.Add((long)(now - _latestStepTime).TotalSeconds);
        _latestStepTime = now;
    }

    /// <summary>The seconds between the moves, as in "2,4,10".</summary>
    public string GetStepDurationSeries() => string.Join(',', _stepDurations);

    public long GetLevelDuration() => (long)(Host.Current.DeviceClock.Now - _levelStartTime).TotalSeconds;

    // What the player has used; it outlives the level

    public static void SetUseNormalHammer() => used.Value.NormalHammer = true;

    public static void SetUseSuperHammer() => used.Value.SuperHammer = true;

    public static void SetUseExchangeGlove() => used.Value.ExchangeGlove = true;

    public static void ResetUseItemFlag() => used.Value = new UsedItems();

    /// <summary>The boost that a tip has suggested; 0 for none.</summary>
    public static int GetTipBoostId() => tipBoostId.Value;

    public static void SetTipBoostId(int boostId) => tipBoostId.Value = boostId;

    public static void ClearTipBoostId() => tipBoostId.Value = 0;

    public static bool IsUseLevelItem => used.Value is { NormalHammer: true } or { SuperHammer: true } or { ExchangeGlove: true };

    /// <summary>Each pop that hits a target counts once in a turn.</summary>
    private void CheckGeneralCollect(QZ_NerraNodeInstance node, int groupId)
    {
        var groups = GamePuzzleInfo.GeneralCollectPopGroup;
        // A negative index means that the node is no target of this level. The scene is null
        // between levels, so this may run only during one.
        if (groups.Contains(groupId) || QZ_NerraGameMain.QZ_NerraScene.GetTargetIndex(QZ_TargetToNodeTypeConfiguration.GetTargetType(node)) < 0)
            return;
        // Added before the event is raised, so that its count includes this pop: the first group
        // reports 1, the second 2.
        groups.Add(groupId);
        MarloEventManager.Instance.Raise(new GeneralCollectCountIncreaseEvent(node, groups.Count));
    }

    private sealed class UsedItems
    {
        public bool NormalHammer, SuperHammer, ExchangeGlove;
    }

    public sealed class TurnInfo
    {
        public readonly List<QZ_NerraNodeInstance> NodePoppedLastTurn = [];
    }

    public sealed class FrameInfo
    {
        public bool AllBlocksIdle = true;
    }

    public sealed class GameInfo
    {
        public int DroppingOutNodeCount;
        /// <summary>
        /// Raised by OnNodeMerged when such an item is made; pops go to RocketPopGroupCount.
        /// </summary>
        public int RocketTotalPopCount;
        public uint StartSeed;
    }

    public sealed class PuzzleInfo
    {
        /// <summary>
        /// One object is raised again and again, so a listener that keeps it sees its score change
        /// later.
        /// </summary>
        private readonly QZ_NerraHUD.OnScoreChangedEvent scoreChanged = new(0);

        public int NormalPopGroupCount;
        public int RocketPopGroupCount;
        public int AreaPopGroupCount;
        /// <summary>
        /// This and the next counter run over several turns: ResetTurn leaves them, and
        /// ResetCheckTurnInfo clears them together with CheckTurn.
        /// </summary>
        public int EliminatedNodeAndObstacleInCheckTurn;
        public int EliminatedItemsInCheckTurn;

        /// <summary>Turns since the music was looked at.</summary>
        public int CheckTurn;

        public int LevelEnterGoldCount;
        public int BuyPlusFiveCount;

        /// <summary>The pops of this turn that hit a target.</summary>
        public readonly List<int> GeneralCollectPopGroup = [];

        /// <summary>The moves left when each board or area was finished.</summary>
        public readonly List<int> StepsPerSubBoard = [];

        public int TotalHammerThisTurn, TotalSuperHammerThisTurn, TotalGloveThisTurn;

        /// <summary>Planes of this turn that fly to another plane.</summary>
        public int TotalCrossTargetThisTurn;

        public int Score;

        /// <summary>The display decides it by the score.</summary>
        public int Star;

        public int TotalItemThisTurn;

        /// <summary>How many coins and banknotes may fall in the level.</summary>
        public int CoinTotalMax, CashTotalMax;
        /// <summary>
        /// The chance at the start of the level, and also what a turn without a drop adds.
        /// </summary>
        public float CoinDropBase, CashDropBase;
        /// <summary>
        /// The chance for the current turn, moved on by ResetTurn.
        /// </summary>
        public float CoinDropProp, CashDropProp;
        public int DropCountThisTurn;
        public bool HaveCoinDropThisTurn, HaveCashDropThisTurn;
        public bool CoinReachLimitThisTurn, CashReachLimitThisTurn;

        public void AddScore(int s)
        {
            // Items popped earlier in the turn raise each later score: with 3 items and a
            // NodeScoreAcc of 10, adding 100 gives 130.
            Score += s + TotalItemThisTurn * QZ_EliminateConfiguration.Instance.NodeScoreAcc;
            scoreChanged.Score = Score;
            MarloEventManager.Instance.Raise(scoreChanged);
        }

        public int GetScore() => Score;

        public bool HaveUseBattleItemThisTurn() => TotalHammerThisTurn > 0 || TotalSuperHammerThisTurn > 0 || TotalGloveThisTurn > 0;

        public void ResetCheckTurnInfo() => EliminatedNodeAndObstacleInCheckTurn = EliminatedItemsInCheckTurn = CheckTurn = 0;

        /// <summary>A turn without a coin makes the next one more likely to bring one.</summary>
        public void ResetTurn()
        {
            NormalPopGroupCount = RocketPopGroupCount = AreaPopGroupCount = TotalItemThisTurn = DropCountThisTurn = 0;
            TotalHammerThisTurn = TotalSuperHammerThisTurn = TotalGloveThisTurn = TotalCrossTargetThisTurn = 0;
            // Reads the flags of the turn that has just ended, so they may be cleared only after
            // both chances are set.
            CoinDropProp = Next(CoinDropProp, CoinDropBase, CoinReachLimitThisTurn, HaveCoinDropThisTurn);
            CashDropProp = Next(CashDropProp, CashDropBase, CashReachLimitThisTurn, HaveCashDropThisTurn);
            HaveCoinDropThisTurn = HaveCashDropThisTurn = CoinReachLimitThisTurn = CashReachLimitThisTurn = false;
            CheckTurn++;

            // With a step of 0.25 the chance goes 0.25, 0.5, 0.75 over turns without a drop, stops
            // at 1, and falls back to 0.25 after a drop. A turn that reached the limit leaves it
            // as it was.
            static float Next(float chance, float step, bool isAtLimit, bool hasDropped) =>
                isAtLimit ? chance : hasDropped ? step : Math.Clamp(chance + step, 0, 1);
        }
    }
}
