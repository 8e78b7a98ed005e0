/// <summary>
/// One collection row, reduced to its id and name.
/// </summary>
public sealed class VZ_GameDataTovraCollection : VZ_GDEDataWrapper<GDEOrmunCollectionData>
{
    public override int Id => mGDEData.id;
    public string Name => mGDEData.name;
}
