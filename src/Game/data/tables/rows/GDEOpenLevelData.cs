/// <summary>A row of the table "OpenLevel".</summary>
public sealed class GDEOpenLevelData
{
    public int id { get; init; }
    public int openLevel { get; init; }

    /// <summary>First entry: the number of items that the tutorial tops the player up to.</summary>
    public IReadOnlyList<int> param1 { get; init; } = [];
}
