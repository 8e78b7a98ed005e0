/// <summary>Serves its entries one after the other.</summary>
public sealed class QZ_SequenceGenerator : QZ_GroupGenerator
{
    /// <summary>Weights below this are served first, each for its whole count.</summary>
    private const int PriorityBase = -10000;

    private readonly List<QZ_IGenerator> _pCycleList = [];
    /// <summary>
    /// Runs parallel to _pCycleList: the same index holds how many keys that entry still has to
    /// give.
    /// </summary>
    private readonly List<int> _pCycleTime = [];
    private int _priorityPointer;
    private int now;

    public override QZ_NodeKey? GenerateNodeKey() => GetFirstKey() ?? GetPriorityKey() ?? GetCycleKey() ?? GetNextKey();

    public override void Add(QZ_IGenerator child)
    {
        if (child.ShouldGenerateFirst || child.Probability >= PriorityBase)
        {
            base.Add(child);
            return;
        }
        _pCycleList.Add(child);
        // A weight of -10003 gives a count of 3, from -10000 - (-10003).
        _pCycleTime.Add(PriorityBase - (int)child.Probability);
    }

    private QZ_NodeKey? GetPriorityKey()
    {
        if (_priorityPointer >= _pCycleTime.Count || _pCycleTime[_priorityPointer] <= 0)
            return null;
        // An entry without a key keeps its count and its turn, so the next call asks it again
        // before any later priority entry.
        if (_pCycleList[_priorityPointer].GenerateNodeKey() is not { } key)
            return null;
        if (--_pCycleTime[_priorityPointer] <= 0)
            _priorityPointer++;
        return key;
    }

    private QZ_NodeKey? GetNextKey()
    {
        for (var i = 0; i < _generatorList.Count; i++)
        {
            // After the last entry has served, now equals the count and the remainder leads back
            // to 0. An empty list never gets here.
            var index = (now + i) % _generatorList.Count;
            if (_generatorList[index].GenerateNodeKey() is not { } key)
                continue;
            now = index + 1;
            return key;
        }
        return null;
    }
}
