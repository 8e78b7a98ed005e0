/// <summary>The model of one piece on the board: a tile, an item or an obstacle.</summary>
public class QZ_NerraNodeInstance
{
    public NodeType Type;
    public NodeValue Value;
    public QZ_NodeKey GeneratedKey = null!;
    public QZ_NerraBlockInstance? StayingBlock;

    public virtual bool IsItemNode() => false;
}
