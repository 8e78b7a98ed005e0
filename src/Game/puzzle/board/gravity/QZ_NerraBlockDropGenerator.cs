using Quarvel.LevelData;

/// <summary>
/// Paces the collectables of an area: no more than a few at once, one in a move, and the kinds in turn.
/// </summary>
public sealed class QZ_NerraBlockDropGenerator
{
    private readonly Queue<int> _dropCollectQueue = new();
    private int LastGeneratorDropStep = int.MaxValue;
    private int _needDropCollectCount = -1;
    private int _preDropCollect;
    private int _canDropCollectSetCount = -1;
    private int _canDropCount = 3;

    /// <summary>Dropping has resumed since the board was last full.</summary>
    private bool _startDrop;

    public void Init(List<QZ_NerraBlockInstance> blockList, QZ_NerraTargetHandler targetHandler, List<DropSetConfig> dropSetConfigs)
    {
        _canDropCount = QZ_NerraGameMain.Instance.Level.Data?.ComplementDropCollectCount ?? _canDropCount;
        _preDropCollect = blockList.Count(block => block.StayingNode?.IsDropCollectNode() ?? false);
        var wanted = targetHandler.GetTargets().Find(target => QZ_NerraTargetHelper.IsDropCollectTarget(target.Type));
        _needDropCollectCount = (wanted?.Count ?? 0) - _preDropCollect;
        _canDropCollectSetCount = dropSetConfigs.SelectMany(config => config.DropList)
            .Where(entry => entry.Type == DropSetSubType.DropCollect)
            .Select(entry => entry.DropCollectConfig.ID).Distinct().Count();
    }

    /// <param name="step">The moves left, by which it tells one move from the next.</param>
    public bool CanDropCollect(int id, int step)
    {
        if (_preDropCollect >= _canDropCount || _needDropCollectCount <= 0 || step == LastGeneratorDropStep)
            return false;
        return _dropCollectQueue.Count < _canDropCollectSetCount ? !_dropCollectQueue.Contains(id) : _dropCollectQueue.Peek() == id;
    }

    public void UseDrop(int id, int step)
    {
        if (_dropCollectQueue.Count >= _canDropCollectSetCount)
            _dropCollectQueue.Dequeue();
        _dropCollectQueue.Enqueue(id);
        LastGeneratorDropStep = step;
        _needDropCollectCount--;
        _preDropCollect++;
        if (_preDropCollect >= _canDropCount)
            _startDrop = false;
    }

    /// <summary>One has left the board.</summary>
    public void DropCollectDropOut(int step)
    {
        if (_preDropCollect <= 0)
            return;
        _preDropCollect--;
        if (_preDropCollect >= _canDropCount || _startDrop)
            return;
        LastGeneratorDropStep = step;
        _startDrop = true;
    }
}
