/*
 * Turns the install tracker's conversion data into user properties and keeps a copy in the
 * preferences. UpdateConversionData is the way in: it checks the first-launch flag, sends the
 * properties, then stores the map as JSON, which GetCachedConversionData reads back. The
 * advertising id is asked for on the way and sent on its own when the answer comes.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json;
using Quarvel.Air.AppsFlyerSDK;

namespace Quarvel.Air.Analytics;

/// <summary>Where the install came from, as the install tracker tells it.</summary>
public static partial class QZ_AnalyticsUtility
{
    public const string AFConversionDataCacheKey = "AF_Conversion_DATA_Key";
    public const string AFIsFirstLaunchKey = "is_first_launch";
    public const string KEY_AF_AD_GROUP = "adgroup";
    public const string KEY_AF_AD_SET = "adset";
    public const string KEY_AF_CHANNEL = "af_channel";
    public const string KEY_AF_CAMPAIGN = "campaign";
    public const string KEY_AF_MEDIA_SOURCE = "media_source";

    /// <summary>
    /// Pairs a key of the tracker with the property that takes its value. A key without a row here
    /// still reaches the back ends inside AfOrigin.
    /// </summary>
    private static readonly (string Key, EProperty Property)[] conversionProperties =
    [
        (KEY_AF_AD_GROUP, EProperty.adgroup),
        (KEY_AF_AD_SET, EProperty.AdSet),
        (KEY_AF_CHANNEL, EProperty.AfChannel),
        (KEY_AF_CAMPAIGN, EProperty.Campaign),
        (KEY_AF_MEDIA_SOURCE, EProperty.MediaSource),
    ];

    /// <summary>The data comes at every start; only that of the first launch counts.</summary>
    public static void UpdateConversionData(Dictionary<string, object?>? data)
    {
        // Null data also ends here, since GetAFIsFirstLaunch answers false for it.
        if (!GetAFIsFirstLaunch(data))
            return;
        UpdateConversionProperties(data);
        CacheConversionData(data);
    }

    /// <summary>
    /// The flag may come as a bool or as text. "true" and "True" both count, as TryParse ignores
    /// case; a missing key, a number or other text gives false.
    /// </summary>
    public static bool GetAFIsFirstLaunch([NotNullWhen(true)] Dictionary<string, object?>? data) => data?.GetValueOrDefault(AFIsFirstLaunchKey) switch
    {
        bool isFirst => isFirst,
        string text => bool.TryParse(text, out var isFirst) && isFirst,
        _ => false,
    };

    public static void UpdateConversionProperties(Dictionary<string, object?> data)
    {
        var properties = new Dictionary<EProperty, object?>();
        // A value that is missing, empty or not a string adds no entry, so its property is left
        // out of the update instead of being sent blank.
        foreach (var (key, property) in conversionProperties)
            if (data.GetValueOrDefault(key) is string { Length: > 0 } text)
                properties[property] = text;
        properties[EProperty.AfOrigin] = JsonMap.Write(data);
        QZ_AnalyticsHelper.UpdateUserProfiles(properties);
        Log.Info("UpdateConversionProperties " + JsonMap.Write(properties));

        // Without a tracker the request is skipped and no AdvertiseID is sent. With one, an empty
        // id is sent as "Unknown".
        Host.Current.Outside<IInstallTracker>()?.RequestAdvertisingId(static (id, isTrackingEnabled, error) =>
        {
            Log.Info($"RequestAdvertisingIdentifier- adId:{id} enabledTracking:{isTrackingEnabled} errorMsg:{error}");
            QZ_AnalyticsHelper.UpdateUserProfile(EProperty.AdvertiseID, Or(id, "Unknown"));
        });
    }

    public static void CacheConversionData(Dictionary<string, object?> data) => Host.Current.Preferences.Set(AFConversionDataCacheKey, JsonMap.Write(data));

    public static void GetCachedConversionData(out Dictionary<string, object?>? data)
    {
        data = null;
        // The result is null both when nothing is cached and when the text is not valid JSON; only
        // the second case is logged.
        try
        {
            if (Host.Current.Preferences.GetText(AFConversionDataCacheKey) is not { Length: > 0 } text)
                return;
            // Only for its message: the map's reader does not say what is wrong with a text.
            JsonDocument.Parse(text).Dispose();
            data = JsonMap.Read(text);
        }
        catch (JsonException exception)
        {
            Log.Error("GetCachedConversionData Error: " + exception.Message);
        }
    }
}
