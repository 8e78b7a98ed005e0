/// <summary>A request to make a node.</summary>
public sealed class QZ_NodeKey
{
    public const string LocalEffName = "LocalEff";

    public QZ_NodeInitProp Prop = new();

    /// <summary>The nodes that merge into the new one, which shares this list.</summary>
    public List<QZ_NerraNodeInstance> SourceNodes = [];

    /// <summary>The cell on which a merge result is made.</summary>
    public QZ_NerraBlockInstance? ExecuteBlock;

    /// <summary>The new node replaces whatever stands on the cell.</summary>
    public bool Force;

    public string GeneratingEff = "";

    /// <summary>The layers that the new node carries from the start.</summary>
    public List<QZ_PopableElementConfig> nodePopables = [];

    public QZ_NodeKey() { }

    public QZ_NodeKey(NodeType type, NodeValue value)
    {
        Prop.Type = type;
        Prop.Value = value;
    }

    /// <summary>The same request for another kind or colour.</summary>
    public QZ_NodeKey With(NodeType type, NodeValue value) => new()
    {
        Prop = new QZ_NodeInitProp(type, value) { HitPoint = Prop.HitPoint },
        nodePopables = [.. nodePopables],
    };

    public void AddPopables(IEnumerable<QZ_PopableElementConfig> configs) => nodePopables.AddRange(configs);
}
