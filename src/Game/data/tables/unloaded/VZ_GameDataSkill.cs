/// <summary>
/// Forwards a skill row's columns and gathers those of its start into one SkillActData, built when
/// StartAct is first read.
/// </summary>
public sealed class VZ_GameDataSkill : VZ_GDEDataWrapper<GDESkillData>
{
    /// <summary>
    /// Filled by the first read of StartAct with a start_base of 0 or more, then handed out again,
    /// so readers share one instance.
    /// </summary>
    private SkillActData? startAct;

    public override int Id => mGDEData.id;
    public string Name => mGDEData.name;
    public string Desc => mGDEData.desc;
    public int Remaining => mGDEData.remain;
    public int Starting => mGDEData.start;
    public int Probability => mGDEData.probability;
    public int MpCost => mGDEData.mp;
    public int Type => mGDEData.type;

    /// <summary>What the skill does when it starts, if anything.</summary>
    public SkillActData? StartAct => mGDEData.start_base < 0 ? null : startAct ??= new SkillActData(
        mGDEData.start_base, mGDEData.start_anim_id, mGDEData.start_range, mGDEData.start_range_prob,
        mGDEData.start_target, mGDEData.start_damage, mGDEData.start_count, mGDEData.start_count_prob);

    /// <summary>
    /// Keeps references to the row's lists rather than copies.
    /// </summary>
    public sealed record SkillActData(
        int ActId, int AnimId, IReadOnlyList<int> RangeId, IReadOnlyList<int> RangeProb,
        int TargetId, IReadOnlyList<int> Damage, IReadOnlyList<int> Count, IReadOnlyList<int> CountProb);
}
