using Quarvel.LevelData;

/// <summary>A single kind of node. A coin or a banknote may come in its place.</summary>
public sealed class QZ_ConcreteGenerator(DropProp dropProp) : QZ_IGenerator
{
    private readonly DropProp _dropProp = dropProp;

    public float Probability => _dropProp.ForceWeight;
    public bool ShouldGenerateFirst => false;
    public bool ShouldHighlight => _dropProp.ShouldHighlight;

    public QZ_NodeKey? GenerateNodeKey()
    {
        if (QZ_DroppingConfiguration.Instance?.TryToDropCoinOrCash() is { } treasure)
            return treasure;
        return GeneratorHelper.ReachedLimit(_dropProp.Prop, null) ? null : _dropProp.GenerateKey();
    }

    public void Add(QZ_IGenerator child) { }

    /// <summary>What the marker shows: a bagged tile is shown as its bag.</summary>
    public QZ_NodeInitProp GetProp()
    {
        var bag = _dropProp.ExtraConfigs.Find(config => config.Type == PopableElementType.FoodBag);
        if (bag == null)
            return _dropProp.Prop;
        return new(bag.Param == 1 ? NodeType.FoodBag1 : NodeType.FoodBag2, NodeValue.None);
    }

    public List<QZ_NodeInitProp>? GetHighlightTypes() => null;
}
