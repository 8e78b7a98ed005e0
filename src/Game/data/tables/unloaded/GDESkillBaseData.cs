/// <summary>A row of the table "SkillBase".</summary>
public sealed class GDESkillBaseData
{
    public int id { get; init; }
    public string name { get; init; } = "";
    public string desc { get; init; } = "";
}
