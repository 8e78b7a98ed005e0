using TamselFramework;
using ChangeNodeKey = QZ_NerraBoostManager.ChangeNodeKey;

/// <summary>Gives moves to a running level, and lets a level go on that had run out of them.</summary>
public static class QZ_MoreMovePanelHelper
{
    public const int ADD_MOVE_STEP = 5;

    private const int Rocket = VZ_UserItem.preItem1, Bomb = VZ_UserItem.preItem2, Ball = VZ_UserItem.preItem3, Plane = 10002;

    /// <summary>What an item of the offer puts on the board. Items without an entry put nothing there.</summary>
    private static readonly Dictionary<int, NodeType> sItemIdToFuncDic = new()
    {
        [Plane] = NodeType.Cross, [Rocket] = NodeType.HV1, [Bomb] = NodeType.Area3, [Ball] = NodeType.All,
    };

    /// <summary>What is to be laid out next.</summary>
    private static readonly PerHost<List<ChangeNodeKey>> _itemKeys = new(() => []);

    /// <summary>More moves and the items of an offer; then play goes on.</summary>
    /// <param name="bonusId">The offer's row.</param>
    public static void AddMoveAndPlayOn(int move, int bonusId)
    {
        // The first move comes before the items: without any the level would be lost again as soon as it goes on.
        AddMoveSteps(move, null);
        UseItems(bonusId, AddMoveEndSetPuzzleContinuePlayOn);
        QZ_NerraGameMain.GameStatistics.AddBuyPlusFiveCount();
    }

    public static void AddMoveSteps(int move, Callback? overAction) => DrumoCoroutine.Instance.StartCoroutine(AddMove(move, overAction));

    /// <summary>The moves come one by one.</summary>
    public static IEnumerator<DrumoWaitForSeconds?> AddMove(int move, Callback? overAction)
    {
        for (var i = 0; i < move; i++)
        {
            QZ_NerraGameMain.Instance.AddMoveStep(-1);
            yield return new DrumoWaitForSeconds(QZ_PowerConfiguration.Instance.AddMoveBetweenDelay);
        }
        MarloEventManager.Instance.Raise(new GameRestartEvent());
        overAction?.Invoke();
    }

    /// <summary>Lays out the items of an offer. The end comes inside the call when there are none.</summary>
    public static void UseItems(int bonusId, Callback UseItemEndAction)
    {
        var ids = new List<int>();
        VZ_PlusStepLevelManager.Instance.ConstuctItem(bonusId, ref ids);
        _itemKeys.Value.Clear();
        foreach (var id in ids)
            if (sItemIdToFuncDic.TryGetValue(id, out var kind))
                AddChangeNodeKeys(new QZ_NodeKey(QZ_NodeTypeUtils.GetNodeChangeType(kind, true), NodeValue.None));
        QZ_NerraGameMain.Instance.TransitionTo(GameState.ReStarting);
        DrumoCoroutine.Instance.StartCoroutine(QZ_NerraGameMain.QZ_NerraScene.PuzzleBoostMag.ReplaceNormalNodeWithItem([.. _itemKeys.Value], UseItemEndAction));
    }

    public static void AddChangeNodeKeys(QZ_NodeKey key) => _itemKeys.Value.Add(new ChangeNodeKey(key, -1));

    public static void AddMoveEndSetPuzzleContinuePlayOn()
    {
        QZ_NerraGameMain.Instance.TransitionTo(GameState.Running);
        var machine = QZ_NerraGameMain.QZ_NerraScene.FSM!;
        if (!machine.IsInState(QZ_NerraSceneFSM.StateUniqueId.Idle))
            machine.TransitionTo(QZ_NerraSceneFSM.StateUniqueId.Idle);
    }
}
