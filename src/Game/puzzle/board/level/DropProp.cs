namespace Quarvel.LevelData;

/// <summary>A weighted choice of a node.</summary>
public sealed class DropProp
{
    public QZ_NodeInitProp Prop = new();

    /// <summary>Above 0 a weight. Below 0 a number of times: the entry is served that often, in turn.</summary>
    public float ForceWeight;

    /// <summary>Layers that come with the node.</summary>
    public List<QZ_PopableElementConfig> ExtraConfigs = [];

    /// <summary>The marker of the generator shows this kind.</summary>
    public bool ShouldHighlight;

    private QZ_NodeKey? key;

    public DropProp() { }

    public DropProp(QZ_NodeInitProp prop, float weight, IEnumerable<QZ_PopableElementConfig>? extraConfigs = null)
    {
        Prop = prop;
        ForceWeight = weight;
        if (extraConfigs != null)
            ExtraConfigs.AddRange(extraConfigs);
    }

    /// <summary>One request for all nodes of this choice, since new ones come all the time: take a copy to change it.</summary>
    public QZ_NodeKey GenerateKey() => key ??= new QZ_NodeKey { Prop = Prop.Clone(), nodePopables = [.. ExtraConfigs] };
}
