/// <summary>
/// Forwards one skill target row, and holds the enums for target types and special target values.
/// </summary>
public sealed class VZ_GameDataSkillTarget : VZ_GDEDataWrapper<GDESkillTargetData>
{
    public override int Id => mGDEData.id;
    public int Type => mGDEData.type;
    public bool IncludeSelf => mGDEData.include_self;
    public IReadOnlyList<int> Values => mGDEData.value;
    public IReadOnlyList<int> DisableRows => mGDEData.disable_row;

    /// <summary>
    /// Self is 0 and Drops 5, so Count is 6; a new type belongs before Count.
    /// </summary>
    public enum SkillTargetType { None = -1, Self, Other, Pick, Upper, Scene, Drops, Count }

    /// <summary>
    /// Numbering starts at 6, so GainSkill is 10 and Max 11.
    /// </summary>
    public enum SpeciallyTargerValue { AllNormalButSelfColor = 6, Specially, XQ_LevelTarget, Debuff, GainSkill, Max }
}
