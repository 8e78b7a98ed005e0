namespace Quarvel.LevelData;

/// <summary>The weighted tiles of a board's start fill.</summary>
public sealed class InitSet
{
    public static readonly QZ_NodeInitProp INIT_BLUE_PROP = new(NodeType.Normal, NodeValue.Blue);
    public static readonly QZ_NodeInitProp INIT_CYAN_PROP = new(NodeType.Normal, NodeValue.Cyan);
    public static readonly QZ_NodeInitProp INIT_GREEN_PROP = new(NodeType.Normal, NodeValue.Green);
    public static readonly QZ_NodeInitProp INIT_PURPLE_PROP = new(NodeType.Normal, NodeValue.Purple);
    public static readonly QZ_NodeInitProp INIT_RED_PROP = new(NodeType.Normal, NodeValue.Red);
    public static readonly QZ_NodeInitProp INIT_YELLOW_PROP = new(NodeType.Normal, NodeValue.Yellow);

    /// <summary>All colours alike.</summary>
    public static readonly IReadOnlyList<DropProp> sAllNormalNodeList = Colours().Select(colour => new DropProp(colour, 1)).ToList();

    public List<DropProp> List = [];

    /// <summary>Adds every colour at weight 100; what was there stays.</summary>
    public void Reset() => List.AddRange(Colours().Select(colour => new DropProp(colour.Clone(), 100)));

    /// <summary>Adds each missing colour at weight 0.</summary>
    public void Refresh()
    {
        foreach (var colour in Colours())
            if (!List.Exists(entry => entry.Prop.Equals(colour)))
                List.Add(new DropProp(colour.Clone(), 0));
    }

    /// <summary>New entries with the same props and weights. Layers and marks are left behind.</summary>
    public InitSet DeepColone() => new() { List = List.ConvertAll(entry => new DropProp(entry.Prop, entry.ForceWeight)) };

    private static QZ_NodeInitProp[] Colours() =>
        [INIT_BLUE_PROP, INIT_CYAN_PROP, INIT_GREEN_PROP, INIT_PURPLE_PROP, INIT_RED_PROP, INIT_YELLOW_PROP];
}
