using TamselFramework;
using static QZ_NerraBoostManager;

/// <summary>The levels as a whole, and what the start dialogs hand to the next puzzle.</summary>
public sealed class VZ_GameLevelManager : SimpleSingleton<VZ_GameLevelManager>
{
    public const string SchemaLevel = "MainLevel";
    public const string SchemaDeblocking = "deblocking";
    public const string SchemaStarReward = "StarReward";

    public Table<GDEdeblockingData, VZ_GameDataDeblocking> Deblockings { get; } = new(SchemaDeblocking);

    /// <summary>Items of the boosters chosen for the next level.</summary>
    public List<int> mGoLevelItems { get; } = [];

    public List<int> GoLevelItems => mGoLevelItems;

    /// <summary>The item that comes for free with the next level, or -1.</summary>
    public int FreeGoLevelItem { get; set; } = -1;

    /// <summary>The kind of that free item.</summary>
    public BoostItemType? FreeBoostItemType { get; set; }

    /// <summary>0 for a main level, 1 and 2 for the levels that are paid with Quenbrel and chick tickets.</summary>
    public int SpecialLevel { get; set; }

    public bool IsInEvent { get; set; }
    public bool IsInWeekEnd { get; set; }
    public int EventLeftDays { get; set; } = 1;
    public bool FirstTimeInLevel { get; set; } = true;
    public bool HaveBanner { get; set; } = true;

    public int GetLevelCount() => VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.MaxLevelCount).Value;

    public void SetGoLevelItem(int itemId) => mGoLevelItems.Add(itemId);

    public void ClearLevelItem() => mGoLevelItems.Clear();

    public VZ_GameDataDeblocking GetDeblockingData(int id) => Deblockings[id];

    public string GetNormalLevelPathPrefix() => VZ_GameConstantConfig.ABAssetBundlePath + "PuzzleLevel/" + VZ_LevelConstantConfig.GetNormalLevelFilePrefix();

    public string GetChickLevelPathPrefix() => VZ_GameConstantConfig.ABAssetBundlePath + "Chick/" + VZ_LevelConstantConfig.GetChickLevelFilePrefix();

    public string GetQuenBrelPathPrefix() => VZ_GameConstantConfig.ABAssetBundlePath + "Quenbrel/" + VZ_LevelConstantConfig.GetQuenBrelLevelFilePrefix();

    // The map is one row of levels: it has no worlds or planets, and every question about them has the same answer.
    public VZ_GameDataStarReward? GetStarRewardData(int id) => null;
    public void GenerateAccumulatedData() { }
    public int GetLevelCountOnWorld(int world) => 0;
    public int GetWorldCountOnPlanet(int planet) => 0;
    public int GetPlanetCount() => 0;
    public int GetWorldCount() => 0;
    public int GetTutorLevelCount() => 0;
    public int MaxLevelNumOnPlanet(int planet) => 0;
    public int MaxWorldOnPlanet(int planet) => 0;
    public int MaxLevelOnWorld(int world) => 0;
    public int ChangeLevelToPlanet(int level) => 0;
    public int ChangeLevelToWorld(int level) => 0;
    public int ChangeLevelToSubLevel(int level) => 0;
    public int ChangeWorldToPlanet(int world) => 0;
    public bool LevelIsTheEndOfPlanet(int level) => false;
    public bool LevelIsTheEndOfWorld(int level) => false;
    public bool WorldIsTheStartOfPlanet(int world) => false;
    public bool IsInTutorPlanet(int level) => false;
    public int ResetUnlockWorld(int currentLevel, int unlockWorld) => -2;

    public int NextUnlockWorld(int current)
    {
        GameDebug.Assert(false, "World count is out of index");
        return 4;
    }
}
