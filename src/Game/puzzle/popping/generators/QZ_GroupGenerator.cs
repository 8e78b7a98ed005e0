/// <summary>
/// What both kinds of group share: collectables come first, then the entries that are served a fixed number of times,
/// then the others.
/// </summary>
public abstract class QZ_GroupGenerator : QZ_IGenerator
{
    protected readonly List<QZ_IGenerator> _generatorList = [];
    protected float _totalProbability;

    private readonly List<QZ_IGenerator> _firstGeneratoeList = [];
    private readonly List<QZ_IGenerator> _cycleList = [];
    private readonly List<int> _cycleTime = [];
    private int _pointer;

    public float Probability => _totalProbability;
    public bool ShouldGenerateFirst => false;
    public bool ShouldHighlight => false;

    public abstract QZ_NodeKey? GenerateNodeKey();

    public virtual void Add(QZ_IGenerator child)
    {
        if (child.ShouldGenerateFirst)
            _firstGeneratoeList.Add(child);
        else if (child.Probability >= 0)
        {
            _generatorList.Add(child);
            _totalProbability += child.Probability;
        }
        else
        {
            _cycleList.Add(child);
            _cycleTime.Add(-(int)child.Probability);
        }
    }

    public QZ_NodeInitProp? GetProp() => null;

    public List<QZ_NodeInitProp> GetHighlightTypes()
    {
        var types = new List<QZ_NodeInitProp>();
        foreach (var child in _firstGeneratoeList.Concat(_generatorList).Concat(_cycleList))
            if (child.ShouldHighlight && child.GetProp() is { } prop)
                types.Add(prop);
        return types;
    }

    protected QZ_NodeKey? GetFirstKey()
    {
        foreach (var child in _firstGeneratoeList)
            if (child.GenerateNodeKey() is { } key)
                return key;
        return null;
    }

    /// <summary>Serves the entries by turns. The first one met with nothing left ends the turns for good.</summary>
    protected QZ_NodeKey? GetCycleKey()
    {
        if (_cycleTime.Count == 0 || _cycleTime[_pointer] <= 0 || _cycleList[_pointer].GenerateNodeKey() is not { } key)
            return null;
        _cycleTime[_pointer]--;
        _pointer = (_pointer + 1) % _cycleTime.Count;
        return key;
    }
}
