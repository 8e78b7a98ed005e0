/// <summary>A row of the table "Treasures".</summary>
public sealed class GDETreasuresData
{
    public int id { get; init; }

    /// <summary>"Paid" or "Free".</summary>
    public string lottery_type { get; init; } = "";

    public int reward_type { get; init; }
    public int reward_type_point { get; init; }
    public int reward_point { get; init; }
    public string reward_name { get; init; } = "";
    public string desc { get; init; } = "";
    /// <summary>
    /// A list, while reward_type, reward_type_point and reward_point are single numbers for the
    /// whole row. It and reward_num start empty and are set separately, so their counts can differ.
    /// </summary>
    public IReadOnlyList<int> reward_content_id { get; init; } = [];
    public IReadOnlyList<int> reward_num { get; init; } = [];
}
