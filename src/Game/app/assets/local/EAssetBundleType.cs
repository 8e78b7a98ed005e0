/// <summary>
/// Numbers the Advance kinds 0 to 2, their plain counterparts 3 to 5.
/// </summary>
public enum EAssetBundleType { kScenesAdvance, kResourcesAssetAdvance, kOthersAdvance, kScenes, kResourcesAsset, kOthers }
