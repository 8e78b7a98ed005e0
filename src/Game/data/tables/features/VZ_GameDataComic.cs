/// <summary>
/// One comic row, matched by Level and Location in VZ_GameComicManager.
/// </summary>
public sealed class VZ_GameDataComic : VZ_GDEDataWrapper<GDEComicData>
{
    public override int Id => mGDEData.id;
    public string Path => mGDEData.path;
    public int Level => mGDEData.level;
    public string Location => mGDEData.location;
    /// <summary>
    /// The column is a number: 1 gives true, 0 or below false.
    /// </summary>
    public bool CanSkip => mGDEData.can_skip > 0;
}
