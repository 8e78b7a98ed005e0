/// <summary>
/// Finds comics by id or by the place where they play.
/// </summary>
public sealed class VZ_GameComicManager : SimpleSingleton<VZ_GameComicManager>
{
    public const string SchemaComic = "Comic";

    public Table<GDEComicData, VZ_GameDataComic> ComicDic { get; } = new(SchemaComic);

    public VZ_GameDataComic? GetComicById(int id) => ComicDic.Find(id);

    /// <summary>
    /// Scans in table order; level and exact, case-sensitive location must both match, else null.
    /// </summary>
    public VZ_GameDataComic? GetComicByLevelAndLocation(int level, string location) =>
        ComicDic.FirstOrDefault(comic => comic.Level == level && comic.Location == location);
}
