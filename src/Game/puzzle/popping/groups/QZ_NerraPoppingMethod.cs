/// <summary>The hit that a pop group deals to each of its cells.</summary>
public sealed class QZ_NerraPoppingMethod(int damage, NodeValue value, NodeType type, EliminateType eliminateType)
{
    /// <summary>The group that deals the hit.</summary>
    public QZ_NerraPopGroup PoppingGroup = null!;

    /// <summary>For taps, the node on the cell where the group ends up.</summary>
    public QZ_NerraNodeInstance? switchFromNode;

    /// <summary>The cell from which the hit comes.</summary>
    public QZ_NerraBlockInstance? TriggerBlock;

    public QZ_NerraPatternGroup.Pattern Pat = QZ_NerraPatternGroup.Pattern.None;
    public bool HasPlayedHighlightEffect;
    public int mDamage = damage;
    public NodeValue Value = value;
    public NodeType Type = type;
    public EliminateType PoppingType = eliminateType;

    /// <summary>True while the hit is passed on to the cells around.</summary>
    public bool IsPopingNeighbour;

    private readonly PopResult[] HadPoped = new PopResult[(int)PopableElementType.Count];
    private readonly QZ_IPoppableList _puzzleStatuses = new();

    public int Damage => mDamage;

    /// <summary>What travels with the hit and acts on every cell it reaches.</summary>
    public QZ_IPoppableList PuzzleStatuses => _puzzleStatuses;

    /// <summary>Forgets the answers of the last cell.</summary>
    public void ResetPopResult() => Array.Clear(HadPoped);

    public void HadPop(PopableElementType type, PopResult result) => HadPoped[(int)type] = result;

    public PopResult GetPopResult(PopableElementType type) => HadPoped[(int)type];

    public void AddStatus(IPoppable poppable) => _puzzleStatuses.Add(poppable);

    public void AddStatuses(QZ_IPoppableList list) => _puzzleStatuses.AddRange(list);

    public bool CanPopNode(QZ_NerraNodeInstance node) => true;

    public bool CanPopNeighbour() => Type == NodeType.Normal && PoppingType == EliminateType.PlayerClick;

    public bool IsItemPoping() => PoppingType is EliminateType.Item or EliminateType.Power;
}
