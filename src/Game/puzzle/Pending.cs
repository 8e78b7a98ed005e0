// Signatures on which the generators and the level already lean. Each class leaves this file when it lands in its own.
#pragma warning disable CS0649

using TamselFramework;

public sealed class QZ_NerraBoard
{
    public Quarvel.LevelData.DropLimits Limits = new();
    public Quarvel.LevelData.DropSet DropProp = new();
    public int DefaultColorCount;

    public int GetCurrentNodeTypeCount(NodeType type) => throw new NotImplementedException();
    public int GetNodeTypeCount(NodeType type) => throw new NotImplementedException();
    public bool CanDropCollect(int id) => throw new NotImplementedException();
    public void UesDrop(int id) => throw new NotImplementedException();
    public QZ_NerraBoardActiveBlockEnumerator GetActiveBlockEnumerator() => throw new NotImplementedException();
}

public sealed class QZ_NerraBoardActiveBlockEnumerator
{
    public List<QZ_NerraBlockInstance> GetAllBlocks() => throw new NotImplementedException();
}

public sealed class QZ_NerraSceneInstance : QZ_NerraScene
{
    public QZ_NerraBoard CurrentBoard = new();
}

public enum GameState { None = -1, Starting, Prepare, Running, Ending, LastBonus, GameOver, ReStarting }

public sealed class QZ_NerraGameMain : SimpleSingleton<QZ_NerraGameMain>
{
    public static bool IsGamePlaying => false;
    public static QZ_NerraGameStatistics GameStatistics => throw new NotImplementedException();
    public static QZ_NerraSceneInstance QZ_NerraScene => throw new NotImplementedException();

    public GameState State;
    public QZ_NerraGameLevel Level = new();
    public bool HasCostMove { get; set; }

    public void EndGame() => throw new NotImplementedException();
}

public sealed class QZ_NerraGameStatistics
{
    public PuzzleInfo GamePuzzleInfo = new();

    public sealed class PuzzleInfo
    {
        public int CoinTotalMax, CashTotalMax, DropCountThisTurn;
        public float CoinDropProp, CashDropProp;
        public bool HaveCoinDropThisTurn, HaveCashDropThisTurn, CoinReachLimitThisTurn, CashReachLimitThisTurn;
    }
}

public static class QZ_NodeFactory
{
    public static Quarvel.LevelData.DropProp? GetRandomProp(List<Quarvel.LevelData.DropProp> propList,
        List<QZ_NodeInitProp>? notAcceptablePropList, Dictionary<NodeValue, int>? placedNodeDic, bool bUseDynamic) => throw new NotImplementedException();
    public static string LoadDropNode(QZ_NodeInitProp prop) => throw new NotImplementedException();
}
