/// <summary>The rules of one kind of node.</summary>
public sealed class QZ_NodeBasicProp
{
    public NodeType NodeType;

    /// <summary>The causes by which such a node can be hit at all.</summary>
    public EliminateType PopMethod;

    /// <summary>Whether its end passes the hit on to the cells around it.</summary>
    public bool CanPopNeighBour;

    /// <summary>The causes under which the pop of a neighbour hits it.</summary>
    public EliminateType PopMethodTypeByNeighBour;

    public bool CanMove;
    public bool CanDrop;
    public bool CanBlockPop;
    public bool CanShuffle;

    /// <summary>The layer in which the node sits.</summary>
    public PopableElementType PopableType;

    public bool CanDropPop;

    /// <summary>Seconds of puzzle time before a node on the same cell takes the next hit.</summary>
    public float PopInterval = 0.2f;
}
