/// <summary>Holds the rows; <see cref="VZ_OpenLevelManager"/> knows the rules.</summary>
public sealed class VZ_GameOpenLevelManager : SimpleSingleton<VZ_GameOpenLevelManager>
{
    public const string SchemaItem = "OpenLevel";

    public Table<GDEOpenLevelData, VZ_GameDataOpenLevel> ItemDir { get; } = new(SchemaItem);

    /// <summary>
    /// Counts rows, the same number as GetOpenLevelCount.
    /// </summary>
    public int giftCount => ItemDir.Count;

    /// <summary>
    /// The level type is the row id. A missing row gives null, which VZ_OpenLevelManager.IsOpen
    /// takes as not open.
    /// </summary>
    public VZ_GameDataOpenLevel? GetOpenLevelInfo(int levelType) => ItemDir.FindOrLog(levelType, "error OpenLevel Sheet null , key = {0} ");

    public int GetOpenLevelCount() => ItemDir.Count;
}
