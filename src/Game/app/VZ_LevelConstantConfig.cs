/// <summary>
/// Builds the prefixes of level file names, one for each kind of level; a caller appends the rest,
/// so that normal level 7 becomes XQ_Level7.
/// </summary>
public static class VZ_LevelConstantConfig
{
    public const string LevelAssetPrefix = "XQ_";
    public const string NormalLevelNamePrefix = "Level";
    public const string ChickLevelNamePrefix = "LevelC";
    public const string QuenBrelLevelNamePrefix = "LevelF";

    public static string GetNormalLevelFilePrefix() => LevelAssetPrefix + NormalLevelNamePrefix;

    public static string GetChickLevelFilePrefix() => LevelAssetPrefix + ChickLevelNamePrefix;

    public static string GetQuenBrelLevelFilePrefix() => LevelAssetPrefix + QuenBrelLevelNamePrefix;
}
