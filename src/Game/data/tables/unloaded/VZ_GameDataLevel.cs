/// <summary>
/// Gives read-only access to part of a main level row: the star numbers, the rewards with their
/// counts, and a few limits. Properties forward to mGDEData, and the lists are the row's own
/// instances.
/// </summary>
public sealed class VZ_GameDataLevel : VZ_GDEDataWrapper<GDEMainLevelData>
{
    public override int Id => mGDEData.id;
    public int WorldId => mGDEData.world_id;
    public int star1 => mGDEData.star1;
    public int star2 => mGDEData.star2;
    public int star3 => mGDEData.star3;
    public IReadOnlyList<int> star1_reward => mGDEData.star1_reward;
    public IReadOnlyList<int> star1_count => mGDEData.star1_count;
    public IReadOnlyList<int> star2_reward => mGDEData.star2_reward;
    public IReadOnlyList<int> star2_count => mGDEData.star2_count;
    public IReadOnlyList<int> star3_reward => mGDEData.star3_reward;
    public IReadOnlyList<int> star3_count => mGDEData.star3_count;
    /// <summary>
    /// Comes from the coefficient column, the only one read as a fraction.
    /// </summary>
    public float MpGain => mGDEData.coefficient;
    /// <summary>
    /// Comes from the magic column.
    /// </summary>
    public int MagicLimit => mGDEData.magic;
    public int HardLevel => mGDEData.hardLv;
    public IReadOnlyList<int> repeat_count => mGDEData.repeat_count;
    public IReadOnlyList<int> repeat_reward => mGDEData.repeat_reward;
}
