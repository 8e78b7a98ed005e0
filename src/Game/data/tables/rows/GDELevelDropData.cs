/// <summary>A row of the table "LevelDrop".</summary>
public sealed class GDELevelDropData
{
    public int id { get; init; }
    public int coin_level_max { get; init; }
    public int cash_level_max { get; init; }
    public int coin_day_max { get; init; }
    public int cash_day_max { get; init; }
}
