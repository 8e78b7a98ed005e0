using System.Text.Json;
using Quarvel.Air.Analytics;
using TamselFramework;

/// <summary>Reads the sheet of lessons, starts those whose conditions hold, steps them on tutorial events and records them as finished.</summary>
public sealed partial class TutorialManager : SimpleSingleton<TutorialManager>
{
    public const string JsonName = "Tutorial", JsonNameIOS = JsonName + "_IOS";

    private static readonly PerHost<bool> _isTutorialRunning = new();

    private readonly List<TutorialItem> _allTutorials = [], _pendingMainTutorials = [], _pendingSubTutorials = [], _runningSubTutorial = [];
    private TutorialItem? _runningMainTutorial;

    /// <summary>Play has begun in this level. It begins again after bought moves, on a board that no lesson knows.</summary>
    private bool hasEnteredLevel;

    /// <summary>Whether a main tutorial runs.</summary>
    public static bool IsTutorialRunning() => _isTutorialRunning.Value && HasInstance && Instance._runningMainTutorial != null;

    public static void AddFinishTutorial(int id) => VZ_UserStatusManager.Instance.TryToFinishTutorial(id);

    /// <summary>Reads the sheet and the player's record anew.</summary>
    public static void Reset()
    {
        if (!HasInstance)
            return;
        var manager = Instance;
        manager.Leave(isFinished: false);
        manager._runningSubTutorial.Clear();
        manager._pendingMainTutorials.Clear();
        manager._pendingSubTutorials.Clear();
        manager._allTutorials.Clear();
        manager.Init();
    }

    /// <summary>Lets the lessons of a level come again, with their gifts. Boosts and powers of earlier levels count as known.</summary>
    public static void RepeatLessonsOf(int level)
    {
        var status = VZ_UserStatusManager.Instance;
        foreach (var row in VZ_GameTutorialManager.Instance.TutorialDic.Where(row => row.StepToggle.Level == level))
            status.SetTutorial(row.Chapter, -1);
        for (var type = (int)OpenLevelType.preBooster1; type <= (int)OpenLevelType.battleItem3; type++)
        {
            var (opensAt, known) = (VZ_GameOpenLevelManager.Instance.GetOpenLevelInfo(type)?.LevelInfo.openLevel, status.GetFirstOpenLevelRecord());
            if (opensAt <= level)
                status.SetFirstOpenLevelRecord(opensAt == level ? known & ~(1L << type) : known | 1L << type);
        }
        Reset();
        Instance.Touch();
    }

    public override void Init()
    {
        _isTutorialRunning.Value = true;
        if (StartOptions.Current.RunsLessons)
            Load(VZ_GameAssetManager.Instance.GetSheetContent(QZ_AnalyticsUtility.UseReviewMode ? JsonNameIOS : JsonName));
        var bus = MarloEventManager.Instance;
        bus.AddListener<GameTutorialEvent>(OnGameEvent);
        bus.AddListener<GameStartEvent>(OnLevelStart);
        bus.AddListener<GameEndEvent>(OnLevelEnd);
        bus.AddListener<OrmunOverlayShowEvent>(OnLevelLeft);
    }

    /// <summary>Queues the lessons of a sheet that the player has not finished.</summary>
    public void Load(string sheet)
    {
        foreach (var data in ReadSheet(sheet))
        {
            if (!data.Enable)
                continue;
            var item = new TutorialItem();
            item.Init(data);
            _allTutorials.Add(item);
            if (!IsTutorialFinished(data.ID))
                (data.IsMainTutorial ? _pendingMainTutorials : _pendingSubTutorials).Add(item);
        }
    }

    public override void Destroy()
    {
        _isTutorialRunning.Value = false;
        var bus = MarloEventManager.Instance;
        bus.RemoveListener<GameTutorialEvent>(OnGameEvent);
        bus.RemoveListener<GameStartEvent>(OnLevelStart);
        bus.RemoveListener<GameEndEvent>(OnLevelEnd);
        bus.RemoveListener<OrmunOverlayShowEvent>(OnLevelLeft);
        base.Destroy();
    }

    public bool IsTutorialFinished(int tutorialID) => VZ_UserStatusManager.Instance.GetTutorials().ElementAtOrDefault(tutorialID) > 0;

    /// <summary>Starts a lesson whatever its conditions say; false when the sheet has none of that id.</summary>
    public bool CheatStartTutorial(int tutorialID)
    {
        if (_allTutorials.Find(item => item.Data.ID == tutorialID) is not { } item)
            return false;
        Leave(isFinished: false);
        item.Reset();
        Run(item);
        return true;
    }

    /// <summary>An action that is complete at once raises its event inside this call, so the lists may change at any step.</summary>
    public void OnGameEvent(GameTutorialEvent e)
    {
        var isEntry = e.TutorialEventType == TutorialEventEnum.EnterPuzzleGame;
        var mayStart = !(isEntry && hasEnteredLevel);
        hasEnteredLevel |= isEntry;

        if (_runningMainTutorial is { } running)
        {
            if (running.OnGameEvent(e) && running == _runningMainTutorial)
                OnMainTutorialFinish(running);
        }
        else if (mayStart && FirstDue(e) is { } due)
            OnMainTutorialStart(due);

        foreach (var sub in _runningSubTutorial.ToArray())
            if (_runningSubTutorial.Contains(sub) && sub.OnGameEvent(e))
                OnSubTutorialFinish(sub);
        foreach (var sub in _pendingSubTutorials.ToArray())
            if (mayStart && _pendingSubTutorials.Contains(sub) && IsDue(sub, e))
                OnSubTutorialStart(sub);
    }

    private static TutorialConfigData[] ReadSheet(string sheet)
    {
        try
        {
            return TutorialConfigData.ReadSheet(sheet);
        }
        catch (JsonException exception)
        {
            Host.Current.Log.Error($"[Tutorial] The sheet is missing or broken, so there are no lessons: {exception.Message}");
            return [];
        }
    }

    /// <summary>In the next frame, when the present event has reached everybody.</summary>
    private static void Announce(GameTutorialEvent e) => EngineTimer.Instance.StartTimer(0, () => MarloEventManager.Instance.Raise(e));

    private TutorialItem? FirstDue(GameTutorialEvent e)
    {
        foreach (var item in _pendingMainTutorials)
            if (IsDue(item, e))
                return item;
        return null;
    }

    // A cloud save may have finished it since it was queued.
    private bool IsDue(TutorialItem item, GameTutorialEvent e) => !IsTutorialFinished(item.Data.ID) && item.CheckCondition(e);

    private void Run(TutorialItem item)
    {
        _runningMainTutorial = item;
        _pendingMainTutorials.Remove(item);
        WatchScene();
        Announce(new GameTutorialStartEvent(item.Data.ID, isMainTutorial: true));
        item.Start();
    }

    private void OnMainTutorialStart(TutorialItem item)
    {
        Run(item);
        VZ_GameTutorialManager.Instance.WaitQueue.Add(item.Data.ID);
        VZ_GameTutorialManager.Instance.StartNewTutorial();
        QZ_AnalyticsUtility.NewUserGuide(item.Data.ID);
    }

    private void OnMainTutorialFinish(TutorialItem item)
    {
        _runningMainTutorial = null;
        Finish(item);
    }

    private void OnSubTutorialStart(TutorialItem item)
    {
        _pendingSubTutorials.Remove(item);
        _runningSubTutorial.Add(item);
        Announce(new GameTutorialStartEvent(item.Data.ID, isMainTutorial: false));
        item.Start();
    }

    private void OnSubTutorialFinish(TutorialItem item)
    {
        _runningSubTutorial.Remove(item);
        Finish(item);
    }

    private static void Finish(TutorialItem item)
    {
        AddFinishTutorial(item.Data.ID);
        Announce(new GameTutorialFinishEvent(item.Data.ID));
        item.Exit();
    }
}
