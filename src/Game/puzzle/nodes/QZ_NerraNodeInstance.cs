/// <summary>The model of one piece on the board: a tile, an item or an obstacle.</summary>
public class QZ_NerraNodeInstance
{
    public NodeType Type;
    public NodeValue Value;

    public virtual bool IsItemNode() => false;
}
