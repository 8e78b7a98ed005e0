/// <summary>A row of the table "CharacterAlly".</summary>
public sealed class GDECharacterAllyData
{
    public int id { get; init; }
    public int mp_base { get; init; }
    public int mp_gain_bonus { get; init; }
    public int unlock_level { get; init; }
    public int promote { get; init; }
    public int coupon_id { get; init; }
    public int cost { get; init; }
    public int diamond_cost { get; init; }
    public int tutorial_chapter { get; init; }
    /// <summary>
    /// Surfaces as EnergyFrom in VZ_GameDataCharacterAlly, so a search for one name misses the
    /// other.
    /// </summary>
    public int Energy_Get_Cube { get; init; }
    public int link_source { get; init; }
    public string name { get; init; } = "";
    public string info { get; init; } = "";
    public string icon { get; init; } = "";
    public string warning { get; init; } = "";
    /// <summary>
    /// Lists start empty rather than null, so check Count before indexing.
    /// </summary>
    public IReadOnlyList<int> skill_id { get; init; } = [];
    public IReadOnlyList<int> piece_id { get; init; } = [];
    public IReadOnlyList<int> collect_levels { get; init; } = [];
    /// <summary>
    /// Surfaces as MPCostRate, not under a name like promote; it holds fractions, where the other
    /// lists hold integers.
    /// </summary>
    public IReadOnlyList<float> promote_Scale { get; init; } = [];
}
