using Quarvel.UI;
using TamselFramework;

/// <summary>What happens during one level.</summary>
public sealed class QZ_NerraGameStatistics
{
    public readonly TurnInfo GameTurnInfo = new();
    public readonly FrameInfo GameFrameInfo = new();
    public readonly PuzzleInfo GamePuzzleInfo = new();
    public readonly GameInfo GameMainInfo = new();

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
            case NodeType.Normal when popInfo.PoppingType == EliminateType.PlayerClick && popInfo.PoppingGroup.Trigger == node:
                GamePuzzleInfo.NormalPopGroupCount++;
                break;
            default:
                CheckGeneralCollect(node, popInfo.PoppingGroup.ID);
                break;
        }
        GameTurnInfo.NodePoppedLastTurn.Add(node);
    }

    public void OnNodeStartDropOut(QZ_NerraNodeInstance node) => GameMainInfo.DroppingOutNodeCount++;

    public void OnNodeDropOutDone(QZ_NerraNodeInstance node) => GameMainInfo.DroppingOutNodeCount--;

    /// <summary>Each pop that hits a target counts once in a turn.</summary>
    private void CheckGeneralCollect(QZ_NerraNodeInstance node, int groupId)
    {
        var groups = GamePuzzleInfo.GeneralCollectPopGroup;
        if (groups.Contains(groupId) || QZ_NerraGameMain.QZ_NerraScene.GetTargetIndex(QZ_TargetToNodeTypeConfiguration.GetTargetType(node)) < 0)
            return;
        groups.Add(groupId);
        MarloEventManager.Instance.Raise(new GeneralCollectCountIncreaseEvent(node, groups.Count));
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
        public int RocketTotalPopCount;
        public uint StartSeed;
    }

    public sealed class PuzzleInfo
    {
        public int NormalPopGroupCount;
        public int RocketPopGroupCount;
        public int AreaPopGroupCount;
        public int EliminatedNodeAndObstacleInCheckTurn;
        public int EliminatedItemsInCheckTurn;

        /// <summary>The pops of this turn that hit a target.</summary>
        public readonly List<int> GeneralCollectPopGroup = [];
        public int Score;
        public int TotalItemThisTurn;

        /// <summary>How many coins and banknotes may fall in the level.</summary>
        public int CoinTotalMax, CashTotalMax;
        public float CoinDropProp, CashDropProp;
        public int DropCountThisTurn;
        public bool HaveCoinDropThisTurn, HaveCashDropThisTurn;
        public bool CoinReachLimitThisTurn, CashReachLimitThisTurn;

        public void AddScore(int s)
        {
            Score += s + TotalItemThisTurn * QZ_EliminateConfiguration.Instance.NodeScoreAcc;
            MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnScoreChangedEvent(Score));
        }
    }
}
