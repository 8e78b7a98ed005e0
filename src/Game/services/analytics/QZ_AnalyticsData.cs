namespace Quarvel.Air.Analytics;

/// <summary>The values that reports carry. They are also read by hosts without scenes and from inside a manager's start.</summary>
public static partial class QZ_AnalyticsData
{
    public const int reviewModeKey = (int)VZ_GameValueManager.ValueID.ProtectIOS;

    private static readonly PerHost<string> deviceId = new(static () => Host.Current.Device.Id);
    private static readonly PerHost<string> projectName = new(static () => Host.Current.Device.ProductName.Replace(' ', '_'));
    private static readonly PerHost<bool> isLoginInit = new();
    private static readonly PerHost<Dictionary<string, object?>?> conversionData = new(), attributionData = new();

    // Read together and kept: a download that ends later does not change the label.
    private static readonly PerHost<(string AppId, string GameVersion, string ResVersion)> build =
        new(static () => (Host.Current.Device.Identifier, Host.Current.Device.Version, VZ_GameAssetManager.Instance.GetBundleVersionAndId()));

    /// <summary>The id at the social network once the player has logged in there, until then the device's.</summary>
    public static string PlayerId => Status.FBIdExsits() ? Status.GetCurrentUserFBId() : DeviceId;

    public static bool IsInLevel => VZ_SceneBase.CurrentScene is { SceneType: ESceneType.GameOrmunMain } scene && scene.IsAlive();

    /// <summary>The level that the player has to win next.</summary>
    public static int Level => Status.GetClearedLevel() + 1;

    public static int Gold => Count(VZ_UserItem.diamondId);
    public static int Diamond => Gold;
    public static int Cash => Count(VZ_UserItem.dollarId);
    public static int PreItem1 => Count(VZ_UserItem.preItem1);
    public static int PreItem2 => Count(VZ_UserItem.preItem2);
    public static int PreItem3 => Count(VZ_UserItem.preItem3);
    public static int BattleItem1 => Count(VZ_UserItem.hammerId);
    public static int BattleItem2 => Count(VZ_UserItem.battleItem2);
    public static int BattleItem3 => Count(VZ_UserItem.battleItem3);
    public static int LifeCount => Count(VZ_UserItem.staminaId);

    public static int LevelMode => (int)(QZ_GameMain.Instance is { RushLevel: >= 0 } ? ELevelMode.Rush : ELevelMode.Normal);

    public static int FailedTime => (int)Status.GetTotalFailTime();
    public static int AccumulateLogin => Status.GetAccumulateLogin();
    public static int ConsecutiveLogin => Status.GetConsecutiveLogin();
    public static string DiamondSource => VZ_UserStatusManager.currentDiamondStatus.ToString();

    /// <summary>Where the install came from. Setting the data of a first launch reports it.</summary>
    public static Dictionary<string, object?>? ConversionDataDict
    {
        get => conversionData.Value;
        set => QZ_AnalyticsUtility.UpdateConversionData(conversionData.Value = value);
    }

    public static Dictionary<string, object?>? AttributionDataDict { get => attributionData.Value; set => attributionData.Value = value; }

    public static string DeviceId => deviceId.Value;
    public static string ProjectName => projectName.Value;
    public static string Channel => ProjectName + "_gp";
    public static string AppId => build.Value.AppId;
    public static string GameVersion => build.Value.GameVersion;
    public static string ResVersion => build.Value.ResVersion;

    /// <summary>The guest login has been reported.</summary>
    public static bool IsLoginInit { get => isLoginInit.Value; set => isLoginInit.Value = value; }

    /// <summary>While the value table says so, nothing is posted to the attribution service.</summary>
    public static bool ReviewModeValue => VZ_GameValueManager.Instance.GetValue(reviewModeKey).Value > 0;

    /// <summary>The views have variants for a store's review, which this game does not use.</summary>
    public static bool UseReviewMode => false;

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    public static int Star(int level) => VZ_UserDataManager.Instance.LevelDataSave.GetLevelStarNum(level);

    private static int Count(int itemId) => VZ_UserItemManager.Instance.GetCount(itemId);
}
