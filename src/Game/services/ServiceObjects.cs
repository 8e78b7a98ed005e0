using Quarvel.Air.Analytics;
using Quarvel.Air.AppsFlyerSDK;
using Quarvel.Air.Facebook;
using Quarvel.Air.Firebase;
using Quarvel.Air.IronSourceSDK;
using Quarvel.Air.Monetization;
using Quarvel.Air.Sensors;

/// <summary>The objects that talk to the world outside and live as long as the game.</summary>
public static class ServiceObjects
{
    private static readonly PerHost<bool> isStarted = new();

    /// <summary>In the order in which they are made.</summary>
    public static IReadOnlyList<Func<SceneObject>> Templates { get; } =
    [
        Carrying<QZ_AnalyticsHost>,
        Carrying<QZ_AnalyticsInit>,
        Carrying<QZ_FirebaseInit>,
        Carrying<QZ_AppsFlyerInit>,
        Carrying<QZ_SensorsInit>,
        Carrying<QZ_FacebookInit>,
        Carrying<QZ_OneSignalInit>,
        Carrying<QZ_MonetizationUtility>,
        Carrying<QZ_IronSourceInit>,
        Carrying<QZ_OrvikAttributeManager>,
        Carrying<QZ_OrvikAdsManager>,
        Carrying<VZ_AdsMessageHandler>,
        Carrying<QZ_OrvikCouponManager>,
        Carrying<QZ_OrvikCouponCallback>,
    ];

    /// <summary>
    /// Makes and starts them once, for scenes that are opened without the game's start-up. The tables must be there. Ads come
    /// when <see cref="QZ_IronSourceInit.IsGDPROK"/> holds.
    /// </summary>
    public static void Create()
    {
        StartupObjects.Create(Templates);
        InitSDKManager();
    }

    /// <summary>Starts the kits that need the tables, once in a run.</summary>
    public static void InitSDKManager()
    {
        if (isStarted.Value)
            return;
        isStarted.Value = true;
        QZ_IronSourceInit.inst!.Init();
        QZ_OrvikAttributeManager.Instance!.Init();
        QZ_OrvikCouponManager.Instance!.Init();
    }

    private static SceneObject Carrying<T>() where T : Component, new() => new(typeof(T).Name) { Components = { new T() } };
}
