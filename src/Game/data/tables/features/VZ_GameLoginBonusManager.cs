/// <summary>The daily login bonus: rows 0 to 6 for a regular week, 7 to 13 for the first one.</summary>
public sealed class VZ_GameLoginBonusManager : SimpleSingleton<VZ_GameLoginBonusManager>
{
    public const string SchemaLoginBonus = "Bonus";

    public Table<GDEBonusData, VZ_GameDataLoginBonus> BonusDic { get; } = new(SchemaLoginBonus);
}
