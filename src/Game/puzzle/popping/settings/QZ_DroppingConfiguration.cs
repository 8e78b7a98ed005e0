/// <summary>How nodes fall and land, and how many coins and banknotes fall among them.</summary>
public sealed class QZ_DroppingConfiguration : RuntimeSingleton<QZ_DroppingConfiguration>
{
    public float NodeDropAcc = 500;
    public float NodeDropMaxVel = 1000;
    public float NodeStartVel = 500;
    public NodeDropDelay[] NodeDropDelays = [];

    public float DitherDistance = 10;
    public float DitherTime = 0.3f;
    public Curve DitherCurve = new();

    /// <summary>How long an emptied cell waits before it pulls.</summary>
    public float DroppingInDelay = 0.04f;

    /// <summary>The strength of the bounce at landing.</summary>
    public float WeakenKey = 0.01f;

    /// <summary>For nodes that leave a generator cell.</summary>
    public float AlphaFadeInDuration = 1;
    public Curve AlphaFadeIn = new();

    public float WindAppearDelay = 1;
    public float WindBetweenDelay = 5;
    public float WindMoveSpeedPerBlock = 0.5f;
    public float WindUnloadDelay = 2;

    /// <summary>Distances of teleports are in world units.</summary>
    public float TeleportLeaveDistance = 1;
    public float TeleportEnterDistance = 1;
    public float PlayTeleportEnteringDistance = 0.5f;
    public float PlayTeleportLeavingDistance = 0.5f;
    public Curve TeleCurve = new();

    /// <summary>What a colour's weight is multiplied by while fewer, or more, than its share lie on the board.</summary>
    public float HighRatio = 1.3f;
    public float LowRatio = 0.7f;

    /// <summary>The most on the board at once.</summary>
    public int CurrentCoinMax = 5;
    public int CurrentCashMax = 5;

    /// <summary>The most coins in a level.</summary>
    public int LevelCoinMax = 15;

    /// <summary>What one collected piece is worth.</summary>
    public int CoinValue = 10;
    public int CashValue = 10;

    public QZ_NodeKey coinNodeKey = new(NodeType.CoinNut, NodeValue.None);
    public QZ_NodeKey cashNodeKey = new(NodeType.CashNut, NodeValue.None);

    // Carried by the template; nothing reads these.
    public float DropRotate = 10;
    public Curve DroppingCurve = new();
    public int WaitToCheckFrame = 2;
    public Curve NodeMoveCurve = new();
    public Curve NodeRotateCurve = new();
    public float NodeAniTime = 0.7f;
    public NodeInWindProperty[] nodeInWindProperty = [];
    public float Coin = 10;
    public float Cash = 10;
    public float DropBaseValue = 0.667f;

    /// <summary>A turn gives at most one banknote, on its first drop, and one coin, on its first or second.</summary>
    public QZ_NodeKey? TryToDropCoinOrCash()
    {
        var info = QZ_NerraGameMain.GameStatistics.GamePuzzleInfo;
        info.DropCountThisTurn++;
        if (info.DropCountThisTurn == 1 && TryToDropCash())
            return cashNodeKey;
        if (info.DropCountThisTurn > 2 || info.HaveCoinDropThisTurn)
            return null;
        return TryToDropCoin() ? coinNodeKey : null;
    }

    public bool TryToDropCash()
    {
        var info = QZ_NerraGameMain.GameStatistics.GamePuzzleInfo;
        if (!TryToDrop(cashNodeKey, info.CashDropProp, ref info.CashReachLimitThisTurn))
            return false;
        var status = VZ_UserStatusManager.Instance;
        status.SetTotalCashToday(status.GetTotalCashToday() + 1);
        return info.HaveCashDropThisTurn = true;
    }

    public bool TryToDropCoin()
    {
        var info = QZ_NerraGameMain.GameStatistics.GamePuzzleInfo;
        if (!TryToDrop(coinNodeKey, info.CoinDropProp, ref info.CoinReachLimitThisTurn))
            return false;
        var status = VZ_UserStatusManager.Instance;
        status.SetTotalCoinToday(status.GetTotalCoinToday() + 1);
        return info.HaveCoinDropThisTurn = true;
    }

    public void GetNodeDropDelay(NodeType nodeType, out float delay)
    {
        delay = 0;
        foreach (var entry in NodeDropDelays)
            if (entry.NodeType == nodeType)
            {
                delay = entry.Delay;
                return;
            }
    }

    private static bool TryToDrop(QZ_NodeKey key, float chance, ref bool reachedLimit)
    {
        if (GeneratorHelper.ReachedLimit(key.Prop, null))
        {
            reachedLimit = true;
            return false;
        }
        return Host.Current.Random.Range(0f, 1f) < chance;
    }

    /// <summary>An extra wait before a kind leaves the board.</summary>
    public readonly record struct NodeDropDelay(NodeType NodeType, float Delay);

    public readonly record struct NodeInWindProperty(string name, float Distance, float Rotate);
}
