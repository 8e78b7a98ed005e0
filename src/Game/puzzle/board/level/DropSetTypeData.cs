namespace Quarvel.LevelData;

/// <summary>One entry of a drop set: another set, a node or a collectable, as its type says.</summary>
public sealed class DropSetTypeData
{
    public DropSetSubType Type;
    public DropProp ProbilityData = new();
    public int GroupID;
    public DropCollectProp DropCollectConfig = new();
}

public enum DropSetSubType { Group = 0, Node = 1, DropCollect = 2 }
