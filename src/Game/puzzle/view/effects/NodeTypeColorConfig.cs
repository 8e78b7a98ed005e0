/// <summary>The colours of an effect for one colour of tile.</summary>
public sealed class NodeTypeColorConfig
{
    public NodeValue value;
    public ColorConfig[] configs = [];
}
