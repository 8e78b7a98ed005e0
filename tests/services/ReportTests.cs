using Quarvel.Air.Analytics;
using Quarvel.Air.Monetization;
using StandIns;
using static Quarvel.Air.Analytics.QZ_AnalyticsData;
using static Quarvel.Air.Analytics.QZ_AnalyticsUtility;

namespace Tests.Services;

/// <summary>Each report with its slots in their order. The player has won 4 levels, the last with 3 stars, and has 70 coins.</summary>
public sealed class ReportTests : IDisposable
{
    /// <summary>
    /// ServicesRig.Line writes the device id as "me", and a player who has not logged in is
    /// reported under that id.
    /// </summary>
    private const string Me = "str0='me'";

    /// <summary>
    /// The clock stands still at noon of 1 May 2024, so every report carries the same time and
    /// Expect can replace it with a fixed word.
    /// </summary>
    private readonly ServicesRig rig = ServicesRig.Started(new() { ClockRuns = false });

    public ReportTests()
    {
        // Four cleared levels make level 5 the current one, which is the 5 in most of the int02
        // and int03 slots below.
        Status.SetClearedLevel(4);
        VZ_UserDataManager.Instance.LevelDataSave.SetLevelStarNum(4, 3);
        // Item 1 is the Gold and item 6 the Cash of the profile. Item 4 is the energy, whose count
        // of 2 comes back as int7 in EnergyChange.
        foreach (var (id, count) in new[] { (1, 70), (6, 900), (4, 2), (401, 1), (402, 2), (403, 3), (501, 4), (502, 5), (503, 6) })
            VZ_UserItemManager.Instance.Items.SetItem(id, count);
    }

    public void Dispose() => rig.Dispose();

    /// <summary>
    /// Fractions of a second are cut off, not rounded: 7.9 gives 7 and 61.7 gives 61. Level 19
    /// sends one report, while level 20 also ends the protection and the new user guide. A won
    /// level is reported as 4, the last one cleared, with its 3 stars; a failed one as 5 with 0
    /// stars.
    /// </summary>
    [Fact]
    public void The_profile_tracker_gets_each_report_with_its_slots()
    {
        // Both LevelEnd cases and UpdateUserProperties send this whole list of counts, in this
        // order.
        const string items = "Gold=70 Cash=900 Item_501=4 Item_502=5 Item_503=6 Item_401=1 Item_402=2 Item_403=3";
        // Missing values differ by report: a null source is 'Unknown' in CurrencyChange but '' in
        // ItemChange, and AdRevenue turns both null and empty text into 'unknown'. DailyBonus
        // counts from 0, so 0 gives Daily_1, 6 gives Daily_7 and 7 gives nothing.
        // LotteryPrizeReward splits its map into keys and values, so 6=9 and 1=4 become {6,1} and
        // {9,4}. An empty map is written {0}, whereas an empty list in LotterySpinReward is {}.
        Expect(rig.World.ProfileTracker,
            (OpenApp, ["Track OpenApp now"]),
            (() => Duration(7.9f), [$"Track Duration {Me} int01=7 now"]),
            (UserStatus, [$"Track UserStatus {Me} int03=70 int6=900 int02=5 now"]),
            (() => CompleteLevel(19), ["Track LevelReach int00=19 now"]),
            (() => CompleteLevel(20), ["Track LevelReach int00=20 now", "Track EndProtection now", $"Track NewUserGuideFinish {Me} now"]),
            (() => LevelStart(70, ECoinType.Diamond), [$"Track LevelStart {Me} int01=0 int02=5 int4=2 int6=70 now"]),
            (() => LevelEnd(61.7f, 11, 12, EGameResult.Success, true, false, 13, 14),
                [$"Track LevelEnd {Me} int01=0 int02=4 int11=61 int4=11 int6=12 int7=14 int10=1 int8=3 int9=1 int5=0 int03=13 now", $"ProfileSet {items}"]),
            (() => LevelEnd(1, 0, 0, EGameResult.Fail, false, true, 2, 9),
                [$"Track LevelEnd {Me} int01=0 int02=5 int11=1 int4=0 int6=0 int7=9 int10=0 int8=0 int9=0 int5=1 int03=2 now", $"ProfileSet {items}"]),
            (() => NewUserGuide(3), [$"Track NewUserGuide {Me} int01=3 now"]),
            (() => CurrencyChange(null, ECoinType.Dollar, 5, 905, false),
                [$"Track CurrencyChange {Me} int01=0 int02=5 str1='Unknown' int4=3 int6=5 int7=905 int8=0 int9=0 int11=1 now"]),
            (() => ItemChange(null, 401, 1, 2, true), [$"Track ItemChange {Me} int01=0 int02=5 str1='' int5=401 int6=1 int7=2 int8=1 now"]),
            (() => EnergyChange("Step", 1, true), [$"Track EnergyChange {Me} int01=0 int02=5 str1='Step' int6=1 int7=2 int8=1 now"]),
            (() => ClickIcon(EInteractionIcon.DollarIcon), [$"Track ClickIcon {Me} int01=24 int02=5 now"]),
            (() => DailyBonus(0), ["Track Daily_1 now"]),
            (() => DailyBonus(6), ["Track Daily_7 now"]),
            (() => DailyBonus(7), []),
            (() => GDPR(true), ["Track GDPR int01=1"]),
            (() => QZ_MonetizationUtility.ShowRewardedVideoEntry(EPlacement.AdShop, true),
                [$"Track AdRewardEntryShow {Me} str1='AdShop' int02=1 int03=5 str2='' int4=1 now"]),
            (() => QZ_MonetizationUtility.ClickRewardedVideoEntry(EPlacement.AdShop, false),
                [$"Track AdRewardEntryClick {Me} str1='AdShop' int02=0 int03=5 int4=1 now"]),
            (() => QZ_MonetizationUtility.ShowInterstitialVideoEntry(EPlacement.LevelPass, true),
                [$"Track AdInterEntryShow {Me} str1='LevelPass' int02=1 int03=5 str2='' now"]),
            (() => AdRewardedVideo(EPlacement.AddStep), [$"Track AdRewardedVideo {Me} str1='AddStep' int01=0 int02=5 now"]),
            (() => AdRevenue("AddStep", "", "net", null, "x", true, 0.5, 2),
                [$"Track AdRevenue {Me} str1='AddStep' str3='unknown' str4='net' str5='unknown' str6='x' int02=1 int03=5 double0=0.5 double1=2"]),
            (() => LotterySpinReward([3, 8], [1, 6], [], 2), [$"Track LotterySpinReward {Me} str2='{{3,8}}' str3='{{1,6}}' str4='{{}}' int6=2 int7=2 now"]),
            (() => LotteryBubbleReward(7, 1, 30), [$"Track LotteryBubbleReward {Me} str1='7' int02=1 int6=30 now"]),
            (() => LotteryPrizeReward(2, new Dictionary<int, int> { [6] = 9, [1] = 4 }, 1),
                [$"Track LotteryPrizeReward {Me} str1='2' str3='{{6,1}}' str4='{{9,4}}' int9=1 now"]),
            (() => LotteryPrizeReward(2, new Dictionary<int, int>(), 0), [$"Track LotteryPrizeReward {Me} str1='2' str3='{{0}}' str4='{{0}}' int9=0 now"]),
            (UpdateUserProperties, [$"ProfileSet GameID='me' Level=5 {items} LoginDay=1"]),
            (UpdateAppProperties,
            [
                "ProfileSet Project='Fairground_Blast' AppID='fairground.blast' Channel='Fairground_Blast_gp' deviceid='me' "
                + $"GameVersion='{rig.Host.Device.Version}' codename='Fairground_Blast'",
            ]),
            (GuestLogin, ["ProfileSet LastLoginD='2024-05-01 12:00:00.000'", "ProfileSetOnce FirstLoginD='2024-05-01 12:00:00.000'"]));
    }

    /// <summary>
    /// Each of these reports goes out under its own name first and then again under a standard one
    /// with fewer slots. The last argument of CurrencyChange chooses between them: false is
    /// earning, and true is spending, which also names the item.
    /// </summary>
    [Fact]
    public void The_event_log_gets_four_reports_under_its_standard_names() => Expect(rig.World.EventLog,
        (OpenApp, ["LogEvent OpenApp now", "LogEvent app_open"]),
        (() => CompleteLevel(5), ["LogEvent LevelReach int00=5 now", "LogEvent level_up character='me' level=5"]),
        (() => CurrencyChange("LevelPrize", ECoinType.Diamond, 5, 75, false),
        [
            $"LogEvent CurrencyChange {Me} int01=0 int02=5 str1='LevelPrize' int4=2 int6=5 int7=75 int8=0 int9=0 int11=1 now",
            "LogEvent earn_virtual_currency virtual_currency_name='Diamond' value=5",
        ]),
        (() => CurrencyChange("BuyItem", ECoinType.Diamond, 5, 65, true),
        [
            $"LogEvent CurrencyChange {Me} int01=0 int02=5 str1='BuyItem' int4=2 int6=5 int7=65 int8=1 int9=0 int11=1 now",
            "LogEvent spend_virtual_currency item_name='BuyItem' virtual_currency_name='Diamond' value=5",
        ]));

    /// <summary>
    /// Only certain counts are milestones: level 40 is sent and 41 is not, advert 15 is sent and 16
    /// is not. The order of the cases matters, because the second login day set near the end
    /// changes those below it. From then on 15 spins send nothing, while 20 spins send spin_all_20.
    /// Revenue is written with ten decimals.
    /// </summary>
    [Fact]
    public void The_install_tracker_gets_purchases_and_the_milestones_of_new_players() => Expect(rig.World.InstallTracker,
        (() => AfPurchase("net", "source", "AddStep", 0.25f, "USD"),
            ["SendEvent af_purchase af_content_id='install' af_content_type='watch_ad' af_revenue='0.2500000000' af_currency='USD'"]),
        (() => AfRewardFail("empty"), ["SendEvent video_ads_request_fail game_id='me' error_reason='empty'"]),
        (AfRetention, ["SendEvent user_retention game_id='me'"]),
        (() => AfNewUserPassLevel(40), ["SendEvent level_40"]),
        (() => AfNewUserPassLevel(41), []),
        (() => AfNewUserWatchAd(15), ["SendEvent adview_15"]),
        (() => AfNewUserWatchAd(16), []),
        (() => AfNewUserPlayTime(5), ["SendEvent Play_5min"]),
        (() => AfNewUserTurnable(15), ["SendEvent spin_15"]),
        (() => AfNewUserTurnable(13), []),
        (() => Status.SetAccumulateLogin(2), []),
        (() => AfNewUserTurnable(15), []),
        (() => AfNewUserTurnable(20), ["SendEvent spin_all_20"]));

    [Fact]
    public void Counts_of_nothing_are_reported_only_after_the_login()
    {
        // The flag is static and the rig has already set the services up, so the test puts it back
        // to the state before a login.
        IsLoginInit = false;
        // EnergyChange takes no remaining count and reads it from the items, so the item itself
        // must be 0. ItemChange gets its 0 as an argument.
        VZ_UserItemManager.Instance.Items.SetItem(VZ_UserItem.staminaId, 0);
        Assert.Empty(ServicesRig.CallsTo(rig.World.ProfileTracker, UseUp));
        GuestLogin();
        // CallsTo counts only what is sent during UseUp, so the reports of GuestLogin itself are
        // not among these two.
        Assert.Equal(2, ServicesRig.CallsTo(rig.World.ProfileTracker, UseUp).Count);

        static void UseUp()
        {
            ItemChange("UseItem", 401, 1, 0, true);
            EnergyChange("GameLevel", 1, true);
        }
    }

    [Fact]
    public void A_player_who_has_logged_in_is_reported_under_that_id()
    {
        // The login id takes the place of the device id in str0. Line renames only the device id,
        // so this one shows up as it is.
        Status.SetCurrentUserFBId("fox");
        Expect(rig.World.ProfileTracker, (() => NewUserGuide(1), ["Track NewUserGuide str0='fox' int01=1 now"]));
    }

    /// <summary>
    /// Runs each report once and compares only the calls made during it; an empty list means that
    /// nothing may be sent. Assert.All goes on after a failure, so one run names all the wrong
    /// cases. The time comes in two forms, as text and as Unix seconds, where 1714564800 is noon of
    /// 1 May 2024 in UTC. Both become "now", and the channel is dropped.
    /// </summary>
    private static void Expect(StandIn backEnd, params (Action Report, string[] Calls)[] cases) => Assert.All(cases, one => Assert.Equal(
        one.Calls,
        ServicesRig.CallsTo(backEnd, one.Report).Select(static line => line
            .Replace(" channel='Fairground_Blast_gp'", "")
            .Replace("dt00='2024-05-01 12:00:00.000'", "now")
            .Replace("dt00=1714564800", "now"))));
}
