namespace Quarvel.LevelData;

/// <summary>One drop set: entries to draw from by weight, or to serve in turn.</summary>
public sealed class DropSetConfig
{
    public int Id;
    public DropSetBaseType DropType;
    public List<DropSetTypeData> DropList = [];

    public void SetDropList(IEnumerable<DropSetTypeData> entries)
    {
        DropList.Clear();
        DropList.AddRange(entries);
    }
}

public enum DropSetBaseType { Probability = 0, Sequence = 1 }
