/*
 * Sends groups of player properties to the back ends through QZ_AnalyticsHelper. The values are
 * read from QZ_AnalyticsData when a method is called, so a later change is not sent until the
 * method is called again. WithItems adds the goods for the two methods that need them.
 */
using static Quarvel.Air.Analytics.QZ_AnalyticsData;

namespace Quarvel.Air.Analytics;

/// <summary>What the back ends keep about the player.</summary>
public static partial class QZ_AnalyticsUtility
{
    public static void UpdateAppProperties() => QZ_AnalyticsHelper.UpdateUserProfiles(new()
    {
        [EProperty.Project] = ProjectName,
        [EProperty.AppID] = AppId,
        [EProperty.Channel] = Channel,
        [EProperty.deviceid] = DeviceId,
        [EProperty.GameVersion] = GameVersion,
        [EProperty.codename] = ProjectName,
    });

    public static void UpdateUserProperties()
    {
        // WithItems returns a new dictionary, so whatever is added afterwards must go into its
        // result.
        var properties = WithItems(new() { [EProperty.GameID] = PlayerId, [EProperty.Level] = Level });
        properties[EProperty.LoginDay] = AccumulateLogin;
        QZ_AnalyticsHelper.UpdateUserProfiles(properties);
    }

    public static void UpdateUserItemProperties() => QZ_AnalyticsHelper.UpdateUserProfiles(WithItems([]));

    public static void GuestLogin()
    {
        // From here on, ItemChange and EnergyChange report zero counts too.
        IsLoginInit = true;
        UpdateUserLoginProperties();
    }

    public static void UpdateUserLoginProperties() =>
        QZ_AnalyticsHelper.UpdateUserProfiles(new() { [EProperty.FirstLoginD] = Now, [EProperty.LastLoginD] = Now });

    public static void UpdateResVersionProperty() => QZ_AnalyticsHelper.UpdateUserProfile(EProperty.ResVersion, ResVersion);

    public static void UpdateReviewModeProperty() => QZ_AnalyticsHelper.UpdateUserProfile(EProperty.ReviewMode, UseReviewMode);

    /// <summary>
    /// Copies the given entries first and then sets the goods, so the argument stays unchanged and
    /// a goods key already in it is overwritten.
    /// </summary>
    private static Dictionary<EProperty, object?> WithItems(Dictionary<EProperty, object?> properties) => new(properties)
    {
        [EProperty.Gold] = Gold,
        [EProperty.Cash] = Cash,
        [EProperty.Item_501] = PreItem1,
        [EProperty.Item_502] = PreItem2,
        [EProperty.Item_503] = PreItem3,
        [EProperty.Item_401] = BattleItem1,
        [EProperty.Item_402] = BattleItem2,
        [EProperty.Item_403] = BattleItem3,
    };
}
