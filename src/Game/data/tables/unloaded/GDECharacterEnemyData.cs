/// <summary>A row of the table "CharacterEnemy".</summary>
public sealed class GDECharacterEnemyData
{
    public int id { get; init; }
    /// <summary>
    /// Not passed on by VZ_GameDataCharacterEnemy, unlike the other columns; Id there comes from
    /// id.
    /// </summary>
    public int base_id { get; init; }
    public int skill_id { get; init; }
    public int start_cd { get; init; }
    public int cd { get; init; }
    public string name { get; init; } = "";
    public string info { get; init; } = "";
    public string icon { get; init; } = "";
}
