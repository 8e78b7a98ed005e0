using MarloFramework;
using Callback = TamselFramework.Callback;

/// <summary>The boosts that a player takes into a level. They are laid out on tiles before the first move.</summary>
public sealed partial class QZ_NerraBoostManager
{
    private const int NoSource = -1;

    private static readonly int[] sBoostValues = [1, 2, 4];
    private static readonly int[] BoostIds = VZ_UserItem.BoostIds;

    private static readonly Dictionary<BoostItemType, NodeType> sBoostToNodeDic = new()
    {
        [BoostItemType.Cross] = NodeType.Cross,
        [BoostItemType.H] = NodeType.H1,
        [BoostItemType.V] = NodeType.V1,
        [BoostItemType.Area] = NodeType.Area3,
        [BoostItemType.All] = NodeType.All,
    };

    private static readonly PerHost<int> boost = new();
    private static readonly PerHost<int> plusMoveStep = new();
    private static readonly PerHost<List<int>> _eventBoost = new(() => []);

    /// <summary>The boosts that found a place, by item.</summary>
    private readonly HashSet<int> _doUsedBoost = [];

    public enum BoostType { ReplaceWithItem, DoublePlane }

    /// <summary>The boosts chosen for the next level, one bit each.</summary>
    public static int sBoost { get => boost.Value; set => boost.Value = value; }

    /// <summary>Moves that the next level begins with in addition.</summary>
    public static int sPlusMoveStep { get => plusMoveStep.Value; set => plusMoveStep.Value = value; }

    /// <summary>Every plane of the level flies twice.</summary>
    public bool IsDoublePlane { get; private set; }

    public static bool HaveEventBoost => _eventBoost.Value.Exists(static count => count > 0);

    private static int RushLevel => QZ_GameMain.Instance?.RushLevel ?? -1;

    private static QZ_PowerConfiguration Config => QZ_PowerConfiguration.Instance;

    /// <summary>How often each boost of an event comes.</summary>
    public static void PrepareEventBoost(IEnumerable<int> counts) => _eventBoost.Value = [.. counts];

    /// <summary>Turns one random tile of the running level into an item, at once. Without a bare tile nothing happens.</summary>
    public static void DropOnBoard(BoostItemType type)
    {
        if (!QZ_NerraGameMain.IsGamePlaying || QZ_NerraGameMain.QZ_NerraScene.CurrentBoard.GetRandomBareBlock(1) is not [var cell])
            return;
        QZ_NerraGameMain.QZ_NerraScene.ResetIndicates();
        Place(GetNodeKeyList([type])[0], cell);
    }

    /// <summary>Lays the boosts out, and tells when play may begin. Without any it tells at once.</summary>
    public void PrepareBoost(Callback endAction)
    {
        if (sBoost != 0 || HaveEventBoost || RushLevel > 0 || VZ_GameLevelManager.Instance.FreeBoostItemType != null)
            DrumoCoroutine.Instance.StartCoroutine(StartBoost(() => AddPlusMoves(endAction)));
        else
            AddPlusMoves(endAction);
    }

    /// <summary>Turns random tiles into items, one after the other. What finds no tile is dropped.</summary>
    public IEnumerator<DrumoWaitForSeconds?> ReplaceNormalNodeWithItem(IReadOnlyList<ChangeNodeKey> placements, Callback finish)
    {
        var cells = QZ_NerraGameMain.QZ_NerraScene.CurrentBoard.GetRandomBareBlock(placements.Count);
        for (var i = 0; i < cells.Count; i++)
        {
            var (cell, (key, source)) = (cells[i], placements[i]);
            if (source != NoSource)
                _doUsedBoost.Add(source);
            VZ_GameSoundManager.Instance?.PlaySFX("ItemAllEnd");
            QZ_GameNerraEffect.PlayBoostEffect(cell.SceneBlock.Object);
            LogicTimer.Instance.StartTimer(Config.BoostEntryItemBornDelay, () => Place(key, cell));
            yield return new DrumoWaitForSeconds(Config.BoostEntryAnimationInterval);
        }
        if (cells.Count > 0)
            yield return new DrumoWaitForSeconds(Config.BoostEntryItemBornDelay + Config.BoostEntryFadeInTime - Config.BoostEntryAnimationInterval);
        finish();
    }

    private static void AddPlusMoves(Callback endAction)
    {
        if (sPlusMoveStep == 0)
        {
            endAction();
            return;
        }
        QZ_LevelInspectorManager.Instance.PlayPlusStepEffect(() =>
        {
            QZ_MoreMovePanelHelper.AddMoveSteps(sPlusMoveStep, null);
            sPlusMoveStep = 0;
            endAction();
        });
    }

    private IEnumerator<DrumoWaitForSeconds?> StartBoost(Callback endAction)
    {
        yield return new DrumoWaitForSeconds(Config.BoostEntryAnimationTime);
        _doUsedBoost.Clear();
        var placements = new List<ChangeNodeKey>();
        GenerateBoostNode(placements);
        GenerateFreeBoostNode(placements);
        GenerateLevelRushBoostNode(placements);
        var placing = ReplaceNormalNodeWithItem(placements, () =>
        {
            endAction();
            foreach (var id in _doUsedBoost)
                VZ_UserItemManager.Instance.TryRemoveItem(id, 1);
            QZ_NerraGameMain.Instance.UsedBoost = _doUsedBoost.Count > 0 ? 1 : 0;
        });
        while (placing.MoveNext())
            yield return placing.Current;
    }

    private void GenerateBoostNode(List<ChangeNodeKey> placements)
    {
        for (var i = 0; i < _eventBoost.Value.Count; i++)
            for (var count = _eventBoost.Value[i]; count > 0; count--)
                GenerateBoostNode(Config.eventPowerProperty[i], NoSource, placements);
        for (var i = 0; i < sBoostValues.Length; i++)
            if ((sBoost & sBoostValues[i]) != 0)
                GenerateBoostNode(Config.powerProperty[i], BoostIds[i], placements);
        sBoost = 0;
    }

    private void GenerateBoostNode(QZ_PowerConfiguration.PowerProperty property, int source, List<ChangeNodeKey> placements)
    {
        if (property.BoostType == BoostType.ReplaceWithItem)
        {
            placements.AddRange(GetNodeKeyList(property.BoostItemTypeList).Select(key => new ChangeNodeKey(key, source)));
            return;
        }
        IsDoublePlane = true;
        QZ_GameNerraEffect.PlayDoublePlaneBoostEffect();
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.StartBonusFlight);
    }

    /// <summary>A gift for one level: two items, but only one colour ball.</summary>
    private static void GenerateFreeBoostNode(List<ChangeNodeKey> placements)
    {
        if (VZ_GameLevelManager.Instance.FreeBoostItemType is not { } type)
            return;
        VZ_GameLevelManager.Instance.FreeBoostItemType = null;
        placements.AddRange(GetNodeKeyList(type == BoostItemType.All ? [type] : [type, type]).Select(static key => new ChangeNodeKey(key, NoSource)));
    }

    /// <summary>What the rung of the level rush gives, for free.</summary>
    private static void GenerateLevelRushBoostNode(List<ChangeNodeKey> placements)
    {
        if (RushLevel > 0 && VZ_GameLevelRushManager.Instance.GetDataById(RushLevel) is { } rung)
            placements.AddRange(GetNodeKeyList(rung.Boosters).Select(static key => new ChangeNodeKey(key, NoSource)));
    }

    private static List<QZ_NodeKey> GetNodeKeyList(IEnumerable<BoostItemType> types) => [.. types.Select(static type => type switch
    {
        BoostItemType.All => new QZ_NodeKey(NodeType.All, (NodeValue)DrumoRandom.Range(0, 6)),
        BoostItemType.HORV => new QZ_NodeKey(QZ_NodeTypeUtils.GetNodeChangeType(NodeType.HV1, true), NodeValue.None),
        _ => new QZ_NodeKey(sBoostToNodeDic[type], NodeValue.None),
    })];

    private static void Place(QZ_NodeKey key, QZ_NerraBlockInstance cell)
    {
        if (key.Prop.Type == NodeType.All && cell.StayingNode is { Value: not NodeValue.None } tile)
            key.Prop.Value = tile.Value;
        if (cell.ExecuteKey(key, false) is not { SceneNode: { } view } item)
            return;
        QZ_GameNerraEffect.PlayItemGeneratedEffect(item);
        view.FadeIn(Config.BoostEntryFadeInTime);
    }

    /// <summary>An item that waits for a tile.</summary>
    /// <param name="source">The boost that is paid for it, or -1.</param>
    public readonly record struct ChangeNodeKey(QZ_NodeKey key, int source);
}
