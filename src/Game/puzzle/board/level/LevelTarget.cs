/*
 * Pairs a kind of target with its count; the clone lets totals be summed without changing the
 * authored target.
 */
namespace Quarvel.LevelData;

public sealed class LevelTarget
{
    public QZ_GameTargetType Type = QZ_GameTargetType.None;
    public int Count;

    public LevelTarget() { }

    public LevelTarget(QZ_GameTargetType type, int count)
    {
        Type = type;
        Count = count;
    }

    public LevelTarget Clone() => new(Type, Count);
}
