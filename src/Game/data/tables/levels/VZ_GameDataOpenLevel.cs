public sealed class VZ_GameDataOpenLevel : VZ_GDEDataWrapper<GDEOpenLevelData>
{
    public override int Id => mGDEData.id;
    public OpenLevelInformation LevelInfo { get; private set; } = null!;

    public override void SetData(GDEOpenLevelData data)
    {
        base.SetData(data);
        LevelInfo = new OpenLevelInformation(data.id, data.openLevel, data.param1);
    }

    /// <param name="params_int">First entry: the number of items that the tutorial tops the player up to.</param>
    public sealed record OpenLevelInformation(int Id, int openLevel, IReadOnlyList<int> params_int);
}
