/// <summary>Knows which level comes next and loads it.</summary>
public sealed class QZ_GameLevelManager : SimpleSingleton<QZ_GameLevelManager>
{
    public const int FixedCurrentLevel = 0;

    /// <summary>
    /// These two parts and the number make a numbered level's asset name: level 12 becomes
    /// XQ_Level12.
    /// </summary>
    private const string levelPrefix = "XQ_";
    private const string levelName = "Level";

    /// <summary>
    /// The mode flags and names live in one State behind this holder, not in static fields of their
    /// own, so a new mode value belongs in State too.
    /// </summary>
    private static readonly PerHost<State> state = new(() => new State());

    public static bool UseForceTestLevel { get => state.Value.UseForceTestLevel; set => state.Value.UseForceTestLevel = value; }
    public static int ForceTestLevel { get => state.Value.ForceTestLevel; set => state.Value.ForceTestLevel = value; }

    /// <summary>A named level from outside the main sequence is being played.</summary>
    public static bool IsHiddenLevel => state.Value.IsHiddenLevel;

    public static bool UseLevelString => state.Value.UseLevelString;
    public static string DefinedInGameMainLevelString => state.Value.DefinedInGameMainLevelString;

    /// <summary>The level cleared last, from which the next one follows; -1 while a named level is played.</summary>
    public static int CurrentLevel
    {
        get
        {
            // A forced level wins over a named one, and a named one over the progress of the user.
            if (UseForceTestLevel)
                return ForceTestLevel;
            // A negative cleared level is raised to 0 here, so stored progress can't be mistaken
            // for the -1 of a named level.
            return UseLevelString ? -1 : Math.Max(VZ_UserStatusManager.Instance.GetClearedLevel(), 0);
        }
    }

    /// <summary>
    /// Without the arrangement asset the count is 0, and SetFixedCurrentLevel then refuses all
    /// levels.
    /// </summary>
    public static int LevelCount =>
        VZ_GameAssetManager.Instance.LoadAsset<QZ_LevelArrangeData>(QZ_LevelArrangeData.DATA_PATH, true)?.Datas.Count ?? 0;

    /// <summary>
    /// These four flags follow from the strings that SetLevelFromExtern stores.
    /// LeaveLevelClearScene ends them; ResetHiddenParam doesn't touch them.
    /// </summary>
    public static bool IsUsingLevelFromExtra => state.Value.ExtraLevel != "";
    public static bool IsLevelFromActivity => state.Value.LevelFromActivity != "";
    public static bool IsUsingSpecialLevelTitle => state.Value.SpecialLevelTitle != "";
    public static bool IsLevelFromExtraScene => state.Value.ExtraLevelFromScene is not ("" or "ConstructGame");

    public QZ_LevelArrangeData.LevelArrangeItem LoadCurrentLevel()
    {
        var level = CurrentLevel;
        // CurrentLevel is the level already cleared, hence the + 1: with 7 cleared, XQ_Level8 is
        // loaded. A forced 7 also leads to level 8.
        var item = level == -1 ? LoadLevel(DefinedInGameMainLevelString) : LoadLevel(level + 1);
        // Only this path records the name for GetCurrentLevelString; a direct call of LoadLevel
        // leaves it as it was.
        state.Value.CurrentLevelString = item.LevelName;
        return item;
    }

    public QZ_LevelArrangeData.LevelArrangeItem LoadLevel(int level)
    {
        var item = LoadLevel($"{levelPrefix}{levelName}{level}");
        // The number is written into the asset itself. When neither the bundle nor the backup has
        // the level, the item still comes back, with a null LevelAsset that the caller must
        // expect.
        if (item.LevelAsset != null)
            item.LevelAsset.LevelId = level;
        return item;
    }

    /// <summary>
    /// The parameter hides the constant of the same name, so this overload takes the full asset
    /// name and adds no prefix.
    /// </summary>
    public QZ_LevelArrangeData.LevelArrangeItem LoadLevel(string levelName)
    {
        // A new item starts with the defaults of Reset, and Init then adds the asset; no entry of
        // the arranged lists is looked up.
        var item = new QZ_LevelArrangeData.LevelArrangeItem(levelName);
        Host.Current.Log.Warning("Current level name is " + levelName);
        item.Init();
        return item;
    }

    /// <summary>Counts the level as cleared. A forced or named level only ends its own mode.</summary>
    public static void IncreaseLevel(bool save)
    {
        var status = VZ_UserStatusManager.Instance;
        // Each of these cases leaves the cleared level alone. A forced level of 0 or below doesn't
        // count as forced here, so progress goes on as usual.
        if ((UseForceTestLevel && ForceTestLevel > 0) || UseLevelString || status.GetClearedLevel() < 0)
        {
            // This does something only while IsHiddenLevel is set, so UseForceTestLevel stays on.
            ResetHiddenParam(false);
            return;
        }
        status.SetClearedLevel(status.GetClearedLevel() + 1);
        if (save)
            status.SaveData();
    }

    /// <summary>Leaves the named level, unless it is tried again.</summary>
    public static void ResetHiddenParam(bool retry)
    {
        // On a retry the flags stay, so CurrentLevel keeps giving -1 and the same named level is
        // loaded again.
        if (!IsHiddenLevel || retry)
            return;
        state.Value.IsHiddenLevel = state.Value.UseLevelString = false;
        state.Value.DefinedInGameMainLevelString = "";
    }

    public static bool SetFixedCurrentLevel(int level, bool save)
    {
        // Accepts 1 up to and including LevelCount. The number is stored as cleared, so after 5
        // the next level loaded is 6.
        if (level <= 0 || level > LevelCount)
            return false;
        VZ_UserStatusManager.Instance.SetClearedLevel(level);
        if (save)
            VZ_UserStatusManager.Instance.SaveData();
        return true;
    }

    public int GetLevelHard(int level) => LoadLevel(level).HardLevel;

    public int GetLevelBoostTipsItemId(int level) => LoadLevel(level).BoostTipsItemId;

    /// <summary>The name of the level loaded last.</summary>
    public static string GetCurrentLevelString(bool reset)
    {
        // Read before the reset, so the caller still gets the old name.
        var name = state.Value.CurrentLevelString;
        if (reset)
            state.Value.CurrentLevelString = "";
        return name;
    }

    /// <summary>The next level played is the named one, whatever has been cleared. It counts as no progress.</summary>
    public void SetLevelFromExtern(string name, string levelTitle, string levelFromActivity, string levelFromScene)
    {
        var current = state.Value;
        current.UseLevelString = current.IsHiddenLevel = true;
        // The name is kept twice because the two copies end separately: ResetHiddenParam drops the
        // first, LeaveLevelClearScene the second.
        current.DefinedInGameMainLevelString = current.ExtraLevel = name;
        current.ExtraLevelFromScene = levelFromScene;
        current.SpecialLevelTitle = levelTitle;
        current.LevelFromActivity = levelFromActivity;
    }

    public static string GetLevelFromScene(bool isLeave)
    {
        // Taken first, because leaving clears the field.
        var scene = state.Value.ExtraLevelFromScene;
        if (isLeave)
            LeaveLevelClearScene();
        return scene;
    }

    public static void LeaveLevelClearScene()
    {
        var current = state.Value;
        // Forgets only where the level came from; UseLevelString and the level's name stay until
        // ResetHiddenParam.
        current.ExtraLevelFromScene = current.ExtraLevel = current.LevelFromActivity = current.SpecialLevelTitle = "";
    }

    public static string GetLevelFromActivity() => state.Value.LevelFromActivity;

    public static string GetSpecialLevelTitle() => state.Value.SpecialLevelTitle;

    public static string GetSpecialLevelTitle(out string specialTitle) => specialTitle = GetSpecialLevelTitle();

    private sealed class State
    {
        public int ForceTestLevel = -1;
        public bool UseForceTestLevel;
        public bool IsHiddenLevel;
        public bool UseLevelString;
        public string DefinedInGameMainLevelString = "";
        public string ExtraLevel = "";
        public string ExtraLevelFromScene = "";
        public string LevelFromActivity = "";
        public string SpecialLevelTitle = "";
        public string CurrentLevelString = "";
    }
}
