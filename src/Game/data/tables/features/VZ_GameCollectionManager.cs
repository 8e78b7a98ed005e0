/// <summary>
/// Serves collection rows by id; the schema is called PuzzleCollection, which matches neither row
/// type.
/// </summary>
public sealed class VZ_GameCollectionManager : SimpleSingleton<VZ_GameCollectionManager>
{
    public const string SchemaCollection = "PuzzleCollection";

    public Table<GDEOrmunCollectionData, VZ_GameDataTovraCollection> Collections { get; } = new(SchemaCollection);

    public VZ_GameDataTovraCollection GetCollection(int id) => Collections[id];
}
