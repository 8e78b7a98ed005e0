public static class VZ_GameConstantConfig
{
    public const string ABAssetBundlePath = "assets/abbundlesource/";
    public const string GDEDataName = "xq_data_gde";

    public static string GDEFullPath => ABAssetBundlePath + GDEDataName;

    /// <summary>The page where players rate the game; empty when the build names none.</summary>
    public static string Rating_ANDROID => BuildSettings.Find("RATING_PAGE") is { } page
        ? $"{page}?id={Uri.EscapeDataString(Host.Current.Device.Identifier)}" : "";

    public static string Rating_IOS => BuildSettings.Find("RATING_PAGE_IOS") ?? "";
}
