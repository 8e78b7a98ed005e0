/// <summary>
/// Wraps a quest row and gathers its five type columns so that they can be picked by number.
/// </summary>
public sealed class VZ_GameDataQuest : VZ_GDEDataWrapper<GDEquestData>
{
    public override int Id => mGDEData.id;
    public int min_time => mGDEData.min_time;

    /// <summary>The columns "type1" to "type5" under 1 to 5.</summary>
    public Dictionary<int, IReadOnlyList<int>> typeDict { get; } = new(5);

    /// <summary>
    /// Assigns by key, so a repeated call replaces the lists instead of failing on duplicates.
    /// </summary>
    public override void SetData(GDEquestData data)
    {
        base.SetData(data);
        typeDict[1] = data.type1;
        typeDict[2] = data.type2;
        typeDict[3] = data.type3;
        typeDict[4] = data.type4;
        typeDict[5] = data.type5;
    }
}
