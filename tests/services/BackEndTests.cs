using System.Text.Json.Nodes;
using Quarvel.Air.Analytics;
using Quarvel.Air.AppsFlyerSDK;
using Quarvel.Air.Facebook;
using Quarvel.Air.Firebase;
using Quarvel.Air.Monetization;
using StandIns;

namespace Tests.Services;

public sealed class BackEndTests : IDisposable
{
    private readonly ServicesRig rig = ServicesRig.Started();

    public void Dispose() => rig.Dispose();

    /// <summary>
    /// The same values differ by back end: true becomes 1 in the event log and True elsewhere, and
    /// the date becomes Unix seconds there but formatted text in the others. The Social line alone
    /// ends with the value 2.5.
    /// </summary>
    [Theory]
    [InlineData("EventLog", EEvent.LevelEnd, "LogEvent LevelEnd int01=3 bool0=1 str1='AddStep' dt00=1704067200 double0=0.5 channel='mine'")]
    [InlineData("ProfileTracker", EEvent.LevelEnd, "Track LevelEnd int01=3 bool0=True str1=AddStep dt00='2024-01-01 00:00:00.000' double0=0.5 channel='mine'")]
    [InlineData("InstallTracker", EEvent.AfTest,
        "SendEvent AfTest int01='3' bool0='True' str1='AddStep' dt00='01/01/2024 00:00:00' double0='0.5' channel='mine'")]
    [InlineData("Social", EEvent.LevelEnd, "LogAppEvent LevelEnd int01=3 bool0=True str1=AddStep dt00=01/01/2024 00:00:00 double0=0.5 channel='mine' 2.5")]
    public void Each_hands_values_over_in_its_own_form(string backEnd, EEvent eventKey, string expected)
    {
        QZ_AnalyticsHelper.RegisterAnalytics(QZ_FBAnalyticsWrapper.Instance);
        var parameters = new Dictionary<EField, object?>
        {
            [EField.int01] = 3,
            [EField.bool0] = true,
            [EField.str1] = EPlacement.AddStep,
            [EField.dt00] = new DateTime(2024, 1, 1, 0, 0, 0, DateTimeKind.Utc),
            [EField.double0] = 0.5f,
            [EField.channel] = "mine",
        };
        // The row names a property of StandInWorld, found by reflection, so renaming that property
        // breaks the case when it runs and not when it compiles.
        var standIn = (StandIn)typeof(StandInWorld).GetProperty(backEnd)!.GetValue(rig.World)!;
        Assert.Equal([expected], ServicesRig.CallsTo(standIn, () => QZ_AnalyticsHelper.TrackEvent(eventKey, parameters, 2.5f)));
    }

    [Fact]
    public void The_event_log_takes_no_value_of_an_unknown_kind()
    {
        var backEnd = QZ_GFBAnalyticsWrapper.Instance;
        // Three events give two calls. A vector in a dictionary is replaced by a placeholder text,
        // a vector as the lone field stops the event, and each of the two leaves a fault; a short
        // goes through as a number.
        Assert.Equal(["LogEvent Duration str1='Unknown Parameter'", "LogEvent Duration int01=7"], ServicesRig.CallsTo(rig.World.EventLog, () =>
        {
            backEnd.TrackEvent(EEvent.Duration, new() { [EField.str1] = Vector2.One });
            backEnd.TrackEvent(EEvent.Duration, EField.str1, Vector2.One);
            backEnd.TrackEvent(EEvent.Duration, EField.int01, (short)7);
        }));
        Assert.Equal(2, rig.Faults.Count);
    }

    [Fact]
    public void A_back_end_out_of_service_gets_nothing_but_the_milestones()
    {
        var filter = QZ_Configuration.Instance;
        filter.SourceStatusList.Add(new(EAnalyticsSource.AppsFlyer, EStatus.Deprecated));
        filter.InitDict();
        // The user id and the retention event are held back from this source, while the level
        // milestone still goes out. The profile tracker gets the login below, so the other source
        // is not silenced with it.
        Assert.Equal(["SendEvent level_3 channel='Fairground_Blast_gp'"], ServicesRig.CallsTo(rig.World.InstallTracker, static () =>
        {
            QZ_AnalyticsHelper.SetUserId("fox");
            QZ_AnalyticsUtility.AfRetention();
            QZ_AnalyticsUtility.AfNewUserPassLevel(3);
        }));
        Assert.Equal("Login fox", ServicesRig.Line(rig.World.ProfileTracker.Calls[^1]));
    }

    [Fact]
    public void The_filter_can_be_completed_listed_and_cleaned()
    {
        var filter = new QZ_Configuration { FilterSource = EAnalyticsSource.Sensors };
        // Starts from one incomplete entry that also names Count, which is no real source. After
        // Refresh and the cleaning there are 41 events, each with exactly four statuses.
        filter.EventStatusList.Add(new(EEvent.GDPR, [new(EAnalyticsSource.Count, EStatus.InService), new(EAnalyticsSource.Sensors, EStatus.Deprecated)]));
        filter.Refresh();
        filter.CleanInvalidSource();
        Assert.Equal(
            (4, 4, 41, 28), (filter.SourceStatusList.Count, filter.UserIdStatusList.Count, filter.EventStatusList.Count, filter.PropertyStatusList.Count));
        Assert.All(filter.EventStatusList, entry => Assert.Equal(4, entry.Status.Count));
        // Both lists go by FilterSource, here Sensors. GDPR is deprecated for it, and the entries
        // that Refresh added appear in neither list.
        Assert.Equal([EEvent.GDPR], filter.DeprecatedEvents);
        Assert.Empty(filter.InServiceEvents);
    }

    /// <summary>
    /// The flag goes into the JSON as it stands. A boolean or a quoted "true" counts, whatever its
    /// case or outer blanks; the number 1 does not, and "tr" makes the whole text invalid, which
    /// must pass without a fault.
    /// </summary>
    [Theory]
    [InlineData("true", true)]
    [InlineData("\" True \"", true)]
    [InlineData("\"yes\"", false)]
    [InlineData("1", false)]
    [InlineData("tr", false)]
    public void Only_the_conversion_data_of_a_first_launch_becomes_properties(string flag, bool isFirst)
    {
        // Empties the cache first, so that what is read back below can only come from this call.
        rig.Host.Preferences.Delete(QZ_AnalyticsUtility.AFConversionDataCacheKey);
        var data = $$"""{"is_first_launch":{{flag}},"media_source":"poster","campaign":"","adset":7}""";
        var calls = ServicesRig.CallsTo(rig.World.ProfileTracker, () =>
        {
            QZ_AppsFlyerInit.inst!.onConversionDataSuccess(data);
            rig.Step();
        });
        QZ_AnalyticsUtility.GetCachedConversionData(out var cached);
        Assert.Equal(isFirst ? "poster" : null, cached?["media_source"]);
        // The empty campaign yields no property, while AfOrigin carries the whole text unchanged.
        if (isFirst)
            Assert.Collection(
                calls,
                first => Assert.Equal($"ProfileSet MediaSource='poster' AfOrigin='{data}'", first),
                next => Assert.StartsWith("ProfileSet AdvertiseID=", next));
        else
            Assert.Empty(calls);
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void An_install_keeps_its_id_and_is_a_first_launch_once()
    {
        // Read before the restart, because the second launch is no longer a first one and the id
        // has to be compared across both.
        var (id, wasFirst) = (QZ_AppsFlyerInit.InstallId, QZ_AppsFlyerInit.GetConversionData("is_first_launch"));
        rig.Restart();
        rig.Start();
        Assert.Equal((id, true, false), (QZ_AppsFlyerInit.InstallId, wasFirst, QZ_AppsFlyerInit.GetConversionData("is_first_launch")));
        // The log file outlives the restart, so a single Start among its lines means that the
        // second launch logged none.
        Assert.Single(LogLines(), line => (string?)line["call"] == "Start");
    }

    [Fact]
    public void The_log_of_the_stand_ins_stops_at_its_limit()
    {
        // Each text is cut to 16,000 characters, so 80 calls offer at least 1,280,000 bytes to a
        // file that must end between 1,000,000 and MostBytes. Reading it back parses each line, so
        // a line broken off at the limit would fail the test.
        for (var i = 0; i < 80; i++)
            QZ_CrashlyticsHelper.Log(new string('x', 20_000));
        Assert.InRange(rig.Host.Storage.Read(AnalyticsLog.File)!.Length, 1_000_000, AnalyticsLog.MostBytes);
        Assert.Equal(16_000, ((string)LogLines()[^1]["with"]![0]!).Length);
    }

    [Fact]
    public void Crash_reports_are_cut_to_size_and_empty_ones_refused()
    {
        // The key's value is cut to 1000 characters. The Lua text is split at "stack traceback:":
        // what stands before it becomes the exception, the lines after it up to the blank one
        // become the log, and "beyond" is lost. The two reports without a stack send nothing and
        // leave one fault between them.
        Assert.Equal(
            [$"SetCustomKey UDID {new string('x', 1000)}", "Log . . .|| at a\n. . .|| at b", "LogException [LuaException!!!] one\ntwo"],
            ServicesRig.CallsTo(rig.World.CrashReports, static () =>
            {
                QZ_CrashlyticsHelper.SetCustomKey(ECrCustomKey.UDID, new string('x', 1500));
                QZ_CrashlyticsHelper.LogException("no stack", "");
                QZ_CrashlyticsUtility.LogLuaException("one\ntwo\nstack traceback:\nat a\nat b\n\nbeyond");
                QZ_CrashlyticsUtility.LogLuaException("no separator");
            }));
        Assert.StartsWith("[QZ_CrashlyticsHelper] StackTrace should NOT", Assert.Single(rig.Faults));
    }

    [Fact]
    public void A_second_set_of_services_starts_nothing_again()
    {
        StandIn[] started = [rig.World.EventLog, rig.World.InstallTracker, rig.World.ProfileTracker, rig.World.Push, rig.World.OrvikAds, rig.World.Ads];
        // ToList takes the counts now; a lazy query would count only at the comparison and match
        // itself.
        var before = started.Select(standIn => standIn.Calls.Count).ToList();
        foreach (var template in ServiceObjects.Templates)
            rig.Host.Scenes.Add(template());
        rig.Step(5);
        Assert.Equal(before, started.Select(standIn => standIn.Calls.Count));
    }

    /// <summary>
    /// The pressed button wins over the discount, and the discount over the message's own text.
    /// </summary>
    [Theory]
    [InlineData(false, null, "Hello")]
    [InlineData(true, null, "half")]
    [InlineData(true, "buy", "Pressed ButtonId : buy")]
    public void An_opened_push_message_is_logged_with_its_extra(bool hasDiscount, string? button, string extra)
    {
        Assert.Equal("SendTags PublishMode='Release' PlayerID='me'", ServicesRig.Line(rig.World.Push.Calls[^1]));
        rig.World.Push.Open!(new("Hello", PushDisplay.Notification, hasDiscount ? new Dictionary<string, object> { ["discount"] = "half" } : null), button);
        Assert.Equal($"[QZ_OneSignalInit]  GameExample extraMessage :{extra}", rig.Host.Log.Lines.Last().Text);
    }

    /// <summary>
    /// Expects one JSON value on each line and throws on a damaged one.
    /// </summary>
    private List<JsonNode> LogLines() => [.. File.ReadLines(rig.Host.Storage.PathOf(AnalyticsLog.File)).Select(line => JsonNode.Parse(line)!)];
}
