/// <summary>The texts of the lessons, by chapter and step. A chapter is the id of its lesson.</summary>
public sealed class VZ_GameTutorialManager : SimpleSingleton<VZ_GameTutorialManager>
{
    public const string SchemaTutorial = "Tutorial";

    private readonly Dictionary<int, Dictionary<int, int>> TutorialIdDict = [];
    private int MaxChapterCount;

    public Table<GDETutorialData, VZ_GameDataTutorial> TutorialDic { get; } = new(SchemaTutorial);

    // These follow only the first lesson of a run, since nothing resets them. The texts don't depend on them.

    public List<int> WaitQueue { get; } = [];
    public int CurrentChapter { get; private set; }
    public int CurrentStep { get; private set; }
    public bool RunTutorial { get; private set; }

    public override void Init() => Index();

    public VZ_GameDataTutorial? GetTutorial(int id) => TutorialDic.Find(id);

    public VZ_GameDataTutorial? GetTutorial(int chapter, int step)
    {
        Index();
        return TutorialIdDict.TryGetValue(chapter, out var steps) && steps.TryGetValue(step, out var id) ? GetTutorial(id) : null;
    }

    /// <summary>The highest chapter: it sizes the player's list of finished lessons.</summary>
    public int GetChapterMax()
    {
        Index();
        return MaxChapterCount;
    }

    /// <summary>Takes the next chapter from the queue; -1 when there is none, or while one is current.</summary>
    public int StartNewTutorial()
    {
        if (WaitQueue.Count == 0 || CurrentChapter != 0)
            return -1;
        (CurrentChapter, CurrentStep, RunTutorial) = (WaitQueue[0], 1, true);
        WaitQueue.RemoveAt(0);
        return CurrentChapter;
    }

    /// <summary>Whether the current chapter has that step.</summary>
    public bool StartNextStep() => GetTutorial(CurrentChapter, ++CurrentStep) != null;

    public VZ_GameDataTutorial? GetNowTutorial() => GetTutorial(CurrentChapter, CurrentStep);

    public void ResetTutorial() => (CurrentChapter, CurrentStep, RunTutorial) = (0, 0, false);

    // The player's record may ask before the tables have arrived, so an empty index is built again.
    private void Index()
    {
        if (TutorialIdDict.Count > 0)
            return;
        foreach (var row in TutorialDic)
        {
            TutorialIdDict.TryAdd(row.Chapter, []);
            if (!TutorialIdDict[row.Chapter].TryAdd(row.Step, row.Id))
                Host.Current.Log.Error($"Tutorial Id:{row.Id} step error! ");
            MaxChapterCount = Math.Max(MaxChapterCount, row.Chapter);
        }
    }
}
