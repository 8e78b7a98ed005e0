public sealed class VZ_GameDataValue : VZ_GDEDataWrapper<GDEvalueData>
{
    public VZ_GameDataValue() { }

    internal VZ_GameDataValue(GDEvalueData data) => SetData(data);

    public override int Id => mGDEData.id;

    /// <summary>The value for this player: the one of their group, if it has one.</summary>
    public int Value => VZ_GameValueGroupManager.Instance.TryGetIntValue(Id, VZ_UserGroup.Instance.Group(), out var value) ? value : mGDEData.value;
}
