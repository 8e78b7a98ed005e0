/// <summary>The texts of the tutorials, by chapter and step.</summary>
public sealed class VZ_GameTutorialManager : SimpleSingleton<VZ_GameTutorialManager>
{
    public const string SchemaTutorial = "Tutorial";

    public Table<GDETutorialData, VZ_GameDataTutorial> TutorialDic { get; } = new(SchemaTutorial);

    /// <summary>The highest chapter: it sizes the player's list of finished tutorials.</summary>
    public int GetChapterMax() => TutorialDic.Select(row => row.Chapter).DefaultIfEmpty().Max();
}
