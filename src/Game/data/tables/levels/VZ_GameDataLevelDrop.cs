/// <summary>
/// Coin and cash maximums per level and per day; VZ_GameLevelDropManager looks the row up by login
/// day.
/// </summary>
public sealed class VZ_GameDataLevelDrop : VZ_GDEDataWrapper<GDELevelDropData>
{
    public override int Id => mGDEData.id;
    public int LevelCoinMax => mGDEData.coin_level_max;
    public int LevelCashMax => mGDEData.cash_level_max;
    public int DayCoinMax => mGDEData.coin_day_max;
    public int DayCashMax => mGDEData.cash_day_max;
}
