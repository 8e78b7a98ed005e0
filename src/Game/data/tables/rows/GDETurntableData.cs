/// <summary>A row of the table "Turntable".</summary>
public sealed class GDETurntableData
{
    public int id { get; init; }
    public int spin_type { get; init; }
    public int reward_content_id { get; init; }
    public int position { get; init; }
    public int reward_num { get; init; }
    public int table_weight { get; init; }

    /// <summary>Percent, only shown.</summary>
    public float probability { get; init; }
}
