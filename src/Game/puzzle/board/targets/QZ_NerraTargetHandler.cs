using Quarvel.LevelData;

/// <summary>
/// The targets of a level, a board or an area. They form a tree, and a count goes down its active branch. What flies to its
/// icon is pending until it arrives, so that a level can end while the last pieces are still on their way.
/// </summary>
public sealed class QZ_NerraTargetHandler
{
    private readonly List<LevelTarget> _targets = [];
    private readonly List<QZ_NerraTargetHandler> _subTargetHandlers = [];
    private readonly Dictionary<QZ_GameTargetType, List<object>> _pendingTargets = [];
    private readonly List<QZ_GameTargetType> _allTargetTypes = [];
    private IPuzzleTargetHandlerOwner _owner = null!;

    public int ActiveSubHandler;

    private QZ_NerraTargetHandler? _activeSubHandler =>
        ActiveSubHandler < _subTargetHandlers.Count ? _subTargetHandlers[ActiveSubHandler] : null;

    public void Init(List<LevelTarget> targets, IPuzzleTargetHandlerOwner owner)
    {
        _targets.AddRange(targets.Select(target => target.Clone()));
        _owner = owner;
    }

    public void AddSubTargetHandler(QZ_NerraTargetHandler subHandler) => _subTargetHandlers.Add(subHandler);

    /// <summary>Something that counts has begun its way.</summary>
    public void AddPendingTargetCount(QZ_GameTargetType type, object trigger)
    {
        Route(type)?.AddPendingTargetCount(type, trigger);
        if (Find(type) == null)
            return;
        if (!_pendingTargets.TryGetValue(type, out var pending))
            _pendingTargets[type] = pending = [];
        pending.Add(trigger);
    }

    /// <summary>It has arrived: one less wherever it was expected, also in an area that is no longer played.</summary>
    public void PushPendingTargetCount(QZ_GameTargetType type, object trigger)
    {
        foreach (var handler in _subTargetHandlers)
            handler.PushPendingTargetCount(type, trigger);
        if (_pendingTargets.TryGetValue(type, out var pending) && pending.Remove(trigger))
        {
            var target = Find(type)!;
            target.Count = Math.Max(0, target.Count - 1);
        }
    }

    /// <summary>Takes so many off what is left; a negative number adds to it.</summary>
    public void AddTargetCount(QZ_GameTargetType type, int count)
    {
        Route(type)?.AddTargetCount(type, count);
        if (Find(type) is { } target)
            target.Count = Math.Max(0, target.Count - count);
    }

    /// <summary>Counts at the first area that holds the cell, played or not.</summary>
    public bool ChangeBlockStatusForTarget(QZ_GameTargetType type, QZ_NerraBlockInstance block, int changeScore)
    {
        foreach (var handler in _subTargetHandlers)
            if (handler.ChangeBlockStatusForTarget(type, block, changeScore))
                return true;
        if (!ResponseFor(block))
            return false;
        AddTargetCount(type, changeScore);
        return true;
    }

    /// <summary>Every tile asks when it pops.</summary>
    public int GetTargetCounter(QZ_GameTargetType type)
    {
        var count = Find(type)?.Count ?? 0;
        foreach (var handler in _subTargetHandlers)
            count += handler.GetTargetCounter(type);
        return count;
    }

    public List<LevelTarget> GetTargets() =>
        QZ_NerraTargetHelper.Combine(_targets.Concat(_subTargetHandlers.SelectMany(handler => handler.GetTargets())));

    /// <summary>The place of a target on the display, or -1. The order is settled by the first question.</summary>
    public int GetTargetIndex(QZ_GameTargetType type)
    {
        if (_allTargetTypes.Count == 0)
            _allTargetTypes.AddRange(GetTargets().Select(target => target.Type).Where(shown => shown != QZ_GameTargetType.DropOut));
        return _allTargetTypes.IndexOf(type);
    }

    /// <summary>Whether all will be met once everything pending has arrived. Boards ask in every frame.</summary>
    public bool IsTargetsWillComplete()
    {
        foreach (var target in _targets)
            if (target.Count > 0 && target.Count > (_pendingTargets.GetValueOrDefault(target.Type)?.Count ?? 0))
                return false;
        return _subTargetHandlers.TrueForAll(static handler => handler.IsTargetsWillComplete());
    }

    public bool IsTargetsComplete() => QZ_NerraTargetHelper.Compress(GetTargets()).Count == 0;

    public bool ContainsDropOut() => GetTargets().Exists(target => target.Type == QZ_GameTargetType.DropOut);

    public bool ResponseFor(QZ_NerraBlockInstance block) => _owner.ResponseFor(block);

    private LevelTarget? Find(QZ_GameTargetType type)
    {
        foreach (var target in _targets)
            if (target.Type == type)
                return target;
        return null;
    }

    /// <summary>On a level of one board, collectables count for its last area from the start.</summary>
    private QZ_NerraTargetHandler? Route(QZ_GameTargetType type) =>
        QZ_NerraTargetHelper.IsDropCollectTarget(type) && _subTargetHandlers.Count > 0 && QZ_NerraGameMain.QZ_NerraScene.Boards.Length == 1
            ? _subTargetHandlers[^1]
            : _activeSubHandler;
}
