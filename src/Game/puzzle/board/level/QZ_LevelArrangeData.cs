/*
 * Holds the main levels in order and the extra ones beside them, and finds entries by level name.
 * A name lookup goes through the main list first, so a name in both lists gives the main entry.
 * Each item carries the settings of one level, and its Init fetches the level itself, from the
 * bundle path first and then from the built-in path, logging an exception for a failed attempt.
 * The asset is not serialized, so an item read from JSON has none until Init has run, and it may
 * be null even then.
 */
using System.Text.Json.Serialization;
using Quarvel.Air.Firebase;

/// <summary>The list of all levels.</summary>
public sealed class QZ_LevelArrangeData
{
    public const string DATA_PATH = "Puzzle/Config/LevelArrangeData";
    public const string LEVEL_FOLDER = "PuzzleLevels";
    public const string NormalLevelPathPrefix = "assets/abbundlesource/PuzzleLevel/";
    public const string LevelBackupPath = "PuzzleLevel/";

    /// <summary>The main levels in order.</summary>
    public List<LevelArrangeItem> Datas = [];

    /// <summary>Levels outside the main sequence.</summary>
    public List<LevelArrangeItem> ExtraLevels = [];

    /// <summary>Whether the main sequence holds this asset, and where.</summary>
    public bool ContainsGameData(QZ_GameData gameData, out int index)
    {
        // Compares by the asset's name, which is not serialized but set by Init. The index is -1
        // when nothing matches.
        index = Datas.FindIndex(item => item.LevelName == gameData.name);
        return index >= 0;
    }

    public bool ContainsGameData(string levelName) => GetGameData(levelName) != null;

    public LevelArrangeItem? GetGameData(string levelName) =>
        Datas.Find(item => item.LevelName == levelName) ?? ExtraLevels.Find(item => item.LevelName == levelName);

    /// <summary>
    /// A new list with the main levels first; the items in it are the same objects as in the two
    /// lists.
    /// </summary>
    public List<LevelArrangeItem> GetGameAllDatas() => [.. Datas, .. ExtraLevels];

    public string? GetLevelNameByAliasNameInExtra(string levelAliasName) =>
        ExtraLevels.Find(item => item.LevelAliasName == levelAliasName)?.LevelName;

    /// <summary>One level: its asset and what replaces the asset's own values.</summary>
    public sealed class LevelArrangeItem
    {
        public static readonly LevelArrangeItem InvalidItem = new("ALL_FINISHED");

        public string LevelName = "";
        [JsonIgnore] public QZ_GameData? LevelAsset;

        /// <summary>Above 0 it replaces the moves of the asset.</summary>
        public int MoveStep;

        public int HardLevel;
        public int Coin;

        /// <summary>Above 0 the level always falls alike.</summary>
        public int Seed;

        public string bgPath = "";
        public int LevelVersion;
        public int BoostLimit;
        public bool UseCommonControl;
        public int Difficulty;
        public int BoostTipsItemId;
        public int StepOffset;
        public string[]? TargetType;
        public string? LevelAliasName;

        /// <summary>
        /// Skips Reset, so here UseCommonControl starts false and BoostLimit 0, while an item made
        /// from a name starts with true and 5.
        /// </summary>
        public LevelArrangeItem() { }

        public LevelArrangeItem(string levelname)
        {
            Reset();
            LevelName = levelname;
        }

        public void Reset()
        {
            LevelName = "";
            LevelAsset = null;
            // HardLevel, Coin and LevelAliasName are not reset and keep their values.
            MoveStep = Seed = StepOffset = LevelVersion = Difficulty = BoostTipsItemId = 0;
            UseCommonControl = true;
            TargetType = null;
            bgPath = "";
            BoostLimit = 5;
        }

        /// <summary>Loads the asset from its bundle, else the copy that is built in.</summary>
        public void Init()
        {
            var path = NormalLevelPathPrefix + LevelName;
            // An asset that is already set is kept, so a second Init loads nothing.
            LevelAsset ??= VZ_GameAssetManager.Instance.LoadAsset<QZ_GameData>(path, false);
            if (LevelAsset == null)
            {
                QZ_CrashlyticsUtility.LogException("LoadLevelException", "LevelPath: " + path);
                var backup = LevelBackupPath + LevelName;
                LevelAsset = ResourcesAsset.Load<QZ_GameData>(backup);
                if (LevelAsset == null)
                    QZ_CrashlyticsUtility.LogException("LoadLevelException", "BackupLevelPath: " + backup);
            }
            // Set for either source, since ContainsGameData compares this name with LevelName.
            if (LevelAsset != null)
                LevelAsset.name = LevelName;
        }
    }
}
