/// <summary>
/// Wraps one row of numbers; Value is the row's own list, not a copy.
/// </summary>
public sealed class VZ_GameDataArray : VZ_GDEDataWrapper<GDEArrayData>
{
    public override int Id => mGDEData.id;
    public IReadOnlyList<int> Value => mGDEData.value;
}
