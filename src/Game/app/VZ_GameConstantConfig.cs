public static class VZ_GameConstantConfig
{
    public const string ABAssetBundlePath = "assets/abbundlesource/";
    public const string GDEDataName = "xq_data_gde";

    public static string GDEFullPath => ABAssetBundlePath + GDEDataName;
}
