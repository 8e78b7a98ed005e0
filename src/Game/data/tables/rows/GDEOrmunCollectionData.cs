/// <summary>A row of the table "PuzzleCollection".</summary>
public sealed class GDEOrmunCollectionData
{
    public int id { get; init; }
    public string name { get; init; } = "";
}
