/// <summary>
/// Links a group's name to the id of its ValueGroup row, held in Value.
/// </summary>
public sealed class VZ_GameDataGroup : VZ_GDEDataWrapper<GDEGroupData>
{
    public override int Id => mGDEData.id;
    public int Value => mGDEData.value;
    public string Name => mGDEData.name;
}
