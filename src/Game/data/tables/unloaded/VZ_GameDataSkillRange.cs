/// <summary>
/// Gives read-only access to one skill range row, reducing its range list to a single number.
/// </summary>
public sealed class VZ_GameDataSkillRange : VZ_GDEDataWrapper<GDESkillRangeData>
{
    public override int Id => mGDEData.id;
    public int Type => mGDEData.type;
    /// <summary>
    /// Needs at least one entry: [7, 9] gives 7, and the rest is not returned.
    /// </summary>
    public int Range => mGDEData.range[0];

    public enum RangeType { None = -1, Area, Hor, Ver, Cross, Neighbour, Count }
}
