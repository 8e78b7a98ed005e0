/// <summary>A row of the table "deblocking".</summary>
public sealed class GDEdeblockingData
{
    public int world_id { get; init; }
    public int unlock_level_stars { get; init; }
    public string des { get; init; } = "";
}
