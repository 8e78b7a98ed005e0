/// <summary>
/// One deblocking row, identified by its world_id column instead of an id.
/// </summary>
public sealed class VZ_GameDataDeblocking : VZ_GDEDataWrapper<GDEdeblockingData>
{
    public override int Id => mGDEData.world_id;
    public int UnlockLevelStars => mGDEData.unlock_level_stars;
    public string LevelDesc => mGDEData.des;
}
