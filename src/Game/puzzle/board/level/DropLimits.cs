namespace Quarvel.LevelData;

/// <summary>How many nodes of a kind generators may bring.</summary>
public sealed class DropLimits
{
    /// <summary>On the board at once.</summary>
    public List<DropLimit> limits = [];

    /// <summary>Over the whole level, start tiles included.</summary>
    public List<DropLimit> totalLimits = [];
}

public sealed class DropLimit
{
    /// <summary>Only the kind counts.</summary>
    public QZ_NodeInitProp Prop = new();

    public int limit;
}
