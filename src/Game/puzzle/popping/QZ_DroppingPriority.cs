using System.Text.Json.Serialization;
using static QZ_NerraScene;

/// <summary>One direction from which a cell takes nodes, or into which it gives its own.</summary>
public sealed class QZ_DroppingPriority : IComparable<QZ_DroppingPriority>
{
    [JsonInclude] private PuzzleDir _dir;
    [JsonInclude] private DropPriorityType _priority;
    [JsonInclude] private Vector2 _overrideOffset;

    public QZ_DroppingPriority() { }

    public QZ_DroppingPriority(PuzzleDir dir, DropPriorityType priority)
    {
        _dir = dir;
        _priority = priority;
    }

    public PuzzleDir Dir => _dir;
    public DropPriorityType Priority => _priority;
    public Vector2 OverrideOffset => _overrideOffset;

    /// <summary>Lower priorities first; among equals the higher direction number first. Sort with a stable sort.</summary>
    public int CompareTo(QZ_DroppingPriority? other)
    {
        if (other is null)
            return 1;
        return _priority != other._priority ? _priority.CompareTo(other._priority) : other._dir.CompareTo(_dir);
    }

    public QZ_DroppingPriority Clone() => new(_dir, _priority) { _overrideOffset = _overrideOffset };

    public override string ToString() => $"{_dir} {_priority}";
}
