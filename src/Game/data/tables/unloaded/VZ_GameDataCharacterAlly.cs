/// <summary>
/// Gives read-only access to one ally row. Each property forwards to the mGDEData of the base
/// wrapper, so lists come back as the row's own instances, not as copies.
/// </summary>
public sealed class VZ_GameDataCharacterAlly : VZ_GDEDataWrapper<GDECharacterAllyData>
{
    public override int Id => mGDEData.id;
    public string Name => mGDEData.name;
    public string Info => mGDEData.info;
    public string Icon => mGDEData.icon;
    public IReadOnlyList<int> SkillId => mGDEData.skill_id;
    public int MpBase => mGDEData.mp_base;
    public int MpGainBonus => mGDEData.mp_gain_bonus;
    public int UnlockLevel => mGDEData.unlock_level;
    public int Promote => mGDEData.promote;
    public IReadOnlyList<int> PieceId => mGDEData.piece_id;
    public int CouponId => mGDEData.coupon_id;
    public int Cost => mGDEData.cost;
    public int DiamondCost => mGDEData.diamond_cost;
    public string Warning => mGDEData.warning;
    public int TutorialChapter => mGDEData.tutorial_chapter;
    public IReadOnlyList<int> CollectLevels => mGDEData.collect_levels;
    /// <summary>
    /// Comes from promote_Scale; the similarly named promote column is a single integer, returned
    /// by Promote.
    /// </summary>
    public IReadOnlyList<float> MPCostRate => mGDEData.promote_Scale;
    /// <summary>
    /// Comes from Energy_Get_Cube.
    /// </summary>
    public int EnergyFrom => mGDEData.Energy_Get_Cube;
    public int LinkSource => mGDEData.link_source;
}
