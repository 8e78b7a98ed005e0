/*
 * Reports ad offers, finished or failed videos, and income. The entry, view and AdRevenue events
 * fill the typed slots, while the Af events use named keys, and both go through Track to the
 * helper. AfNewUserWatchAd goes through TrackMilestone instead, straight to the install tracker
 * under a name built from the count.
 */
using System.Globalization;
using Quarvel.Air.AppsFlyerSDK;
using Quarvel.Air.Monetization;
using static Quarvel.Air.Analytics.EField;
using static Quarvel.Air.Analytics.QZ_AnalyticsData;

namespace Quarvel.Air.Analytics;

/// <summary>Ads: their offers, their ends and what they earn.</summary>
public static partial class QZ_AnalyticsUtility
{
    private const int LastNewUserAd = 15;

    /// <summary>
    /// The ready flag takes int02 here, so the level moves to int03; in AdRewardedVideo the level
    /// is in int02. Keep each event's own layout when copying a call.
    /// </summary>
    public static void AdRewardEntryShow(string adEntrySource, bool isAdsReady, string noAdsReason, int buttonState) => Track(
        EEvent.AdRewardEntryShow, (str0, PlayerId), (str1, adEntrySource), (int02, Bit(isAdsReady)), (int03, Level), (str2, noAdsReason),
        (int4, buttonState), (dt00, Now));

    public static void AdRewardEntryClick(string adEntrySource, bool isAdsReady, int buttonState) => Track(
        EEvent.AdRewardEntryClick, (str0, PlayerId), (str1, adEntrySource), (int02, Bit(isAdsReady)), (int03, Level), (int4, buttonState), (dt00, Now));

    public static void AdInterEntryShow(string adEntrySource, bool isAdsReady, string noAdsReason) => Track(
        EEvent.AdInterEntryShow, (str0, PlayerId), (str1, adEntrySource), (int02, Bit(isAdsReady)), (int03, Level), (str2, noAdsReason), (dt00, Now));

    /// <summary>A view has granted the reward of a video.</summary>
    public static void AdRewardedVideo(EPlacement placement) =>
        Track(EEvent.AdRewardedVideo, (str0, PlayerId), (str1, placement.ToString()), (int01, LevelMode), (int02, Level), (dt00, Now));

    /// <param name="count">The videos asked for so far, on the first login day.</param>
    public static void AfNewUserWatchAd(int count)
    {
        // The limit is inclusive: count 15 sends adview_15, count 16 sends nothing.
        if (count <= LastNewUserAd)
            TrackMilestone($"adview_{count}", nameof(AfNewUserWatchAd), count);
    }

    public static void AfRewardSuccess() => Track(EEvent.video_ads_play_success, (game_id, PlayerId));

    public static void AfRewardFail(string err) => Track(EEvent.video_ads_request_fail, (game_id, PlayerId), (error_reason, err));

    public static void AfInterSuccess() => Track(EEvent.inte_ads_play_success, (game_id, PlayerId));

    public static void AfInterFail(string err) => Track(EEvent.inte_ads_request_fail, (game_id, PlayerId), (error_reason, err));

    /// <summary>What an impression has earned, which the install tracker counts as a purchase.</summary>
    public static void AfPurchase(string networkId, string adSource, string type, float price, string currency)
    {
        // Ten decimals and the invariant culture give a plain number with a point on any device:
        // 0.5 becomes 0.5000000000. The default format would write 0.00001 as 1E-05, and some
        // cultures would use a comma.
        var priceText = price.ToString("F10", CultureInfo.InvariantCulture);
        TamselFramework.GameDebug.Log("Converted ads price string is " + priceText);
        // The install tracker gets only the content id, content type, revenue and currency, which
        // QZ_AFAnalyticsWrapper.Purchase picks out. The network, ad source, ad type and price do
        // not reach it. Price and revenue carry the same text.
        Track(
            EEvent.af_purchase, (AFContentId, QZ_AppsFlyerInit.InstallId), (AFContentType, "watch_ad"), (AFNetwork, networkId), (AFAdSource, adSource),
            (AFAdType, type), (AFPrice, priceText), (AFRevenue, priceText), (AFCurrency, currency));
    }

    public static void AdRevenue(
        string? adEntrySource, string? adUnit, string? adNetwork, string? precision, string? encryptedCPM, bool isAdsReady,
        double revenue, double lifetimerevenue)
    {
        const string unknown = "unknown";
        // The texts go to str1 and then str3 to str6, with str2 left out. A null or empty text is
        // sent as "unknown", so these slots are always filled.
        Track(
            EEvent.AdRevenue, (str0, PlayerId), (str1, Or(adEntrySource, unknown)), (str3, Or(adUnit, unknown)), (str4, Or(adNetwork, unknown)),
            (str5, Or(precision, unknown)), (str6, Or(encryptedCPM, unknown)), (int02, Bit(isAdsReady)), (int03, Level),
            (double0, revenue), (double1, lifetimerevenue));
    }
}
