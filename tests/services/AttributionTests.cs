using Quarvel.Air.AppsFlyerSDK;
using Quarvel.Air.Monetization;
using StandIns;

namespace Tests.Services;

public sealed class AttributionTests
{
    private static readonly HeadlessOptions byPost = new() { Without = typeof(IOrvikAttribution) };

    [Fact]
    public void The_signature_is_the_digest_of_the_items_and_the_secret() =>
        Assert.Equal("F46E91E25537BEF596C1C3C8F2B41542", QZ_OrvikAttributeManager.GetSignature(["af_id=1", "mcc=DE"], "secret"));

    [Fact]
    public void The_login_is_posted_once_with_the_time_less_the_zone_and_a_changed_field_is_refused()
    {
        // A fixed zone and a stopped clock make the timestamp predictable: midnight is 1704067200,
        // and seven hours, 25200 seconds, come off it, giving 1704042000.
        var zone = TimeZoneInfo.CreateCustomTimeZone("east", TimeSpan.FromHours(7), "", "");
        using var rig = ServicesRig.Started(byPost with { Clock = new SetClock(new DateTime(2024, 1, 1), zone), ClockRuns = false });
        // Three times the twenty seconds after which a refused login is repeated, so a single
        // request shows that an accepted one is not.
        rig.Pass(60);
        var login = Assert.Single(Requests(rig, "/api/login"));
        Assert.Matches(
            $"^af_id={QZ_AppsFlyerInit.InstallId}&bundle_id=fairground.blast&idfa=&nonce=&timestamp={1704067200 - 7 * 3600}"
            + "&version=\\d+&app_key=&signature=[0-9A-F]{32}$",
            login.Text);

        // Changes idfa but keeps the old signature, which no longer fits the fields, so the server
        // answers with status 0.
        var changed = rig.Host.Web.Post(WebClient.InsideAddress + "/api/login", System.Text.Encoding.UTF8.GetBytes(login.Text.Replace("idfa=", "idfa=x")));
        rig.Until(() => changed.IsDone);
        Assert.Equal("""{"status":0}""", changed.Text);
    }

    [Theory]
    [InlineData("""{"status":0}""")]
    [InlineData("""{"status":"1"}""")]
    [InlineData("rubbish")]
    public void A_login_that_was_not_accepted_comes_again_after_twenty_seconds(string reply)
    {
        using var rig = new ServicesRig(byPost);
        // Mapped before Create, so that the very first login already meets this reply. The text
        // "1" counts as a refusal, just like the number 0 and a reply that is no JSON.
        rig.World.Server.Map("/api/login", _ => ServerReply.Text(reply));
        rig.Create();
        rig.Pass(19.9f);
        Assert.Single(Requests(rig, "/api/login"));
        rig.Pass(0.5f);
        // Two different timestamps show that the second login was built afresh and not sent again
        // as it was.
        Assert.Equal(2, Requests(rig, "/api/login").Select(login => login.Form["timestamp"]).Distinct().Count());
    }

    [Fact]
    public void A_posted_impression_is_a_second_purchase_at_the_worth_that_the_service_names()
    {
        using var rig = ServicesRig.Started(byPost);
        rig.World.Server.Map("/api/ad_worth", _ => ServerReply.Text("""{"status":1,"data":{"worth":0.125}}"""));
        // The first purchase carries the video's own revenue of 0; the second follows with the
        // worth from the reply, written with ten decimals.
        Assert.Equal(["0.0000000000", "0.1250000000"], Purchases(rig));
        var form = Assert.Single(Requests(rig, "/api/ad_worth")).Form;
        // AllKeys keeps the order of the posted fields, so this also checks that the signature
        // comes last.
        Assert.Equal("af_id bundle_id impression_data mediation nonce timestamp type app_key signature", string.Join(' ', form.AllKeys));
        Assert.Equal(("ironsource", "12", QZ_OrvikAttributeManager.ImpressionData!.allData), (form["mediation"], form["type"], form["impression_data"]));
    }

    [Fact]
    public void With_its_SDK_the_service_gets_no_reports_by_post()
    {
        using var rig = ServicesRig.Started();
        Assert.Equal(2, Purchases(rig).Count);
        Assert.Equal(
            "ReportImpression AdShop "
            + """{"auctionId":null,"adUnit":"rewarded_video","adNetwork":"stand-in","instanceName":null,"instanceId":"stand-in","country":"""
            + """null,"placement":null,"revenue":0,"precision":"BID","segmentName":null,"lifetimeRevenue":null,"encryptedCPM":null,"ab":null}""",
            ServicesRig.Line(rig.World.Attribution.Calls[^1]));
        Assert.Empty(Requests(rig, "/api/login").Concat(Requests(rig, "/api/ad_worth")));
    }

    [Theory]
    [InlineData("2", 2)]
    [InlineData("two", 0)]
    public void Login_and_remote_setting_are_asked_of_the_SDK_until_they_succeed(string setting, int compete)
    {
        using var rig = new ServicesRig();
        var sdk = rig.World.Attribution;
        (sdk.Manner, sdk.Setting) = (Manner.Fails, setting);
        rig.Start();
        sdk.Manner = Manner.Answers;
        Assert.Equal(1, QZ_OrvikAdapter.Instance.GetOrvikCompeteMode());
        // Both requests failed during the start. Nothing is asked for 17 seconds; in the next 60
        // each is asked once, as success ends the repeats. The mode reads 1 until the setting
        // arrives, and a setting that is no number, such as "two", then gives 0.
        Assert.Empty(ServicesRig.CallsTo(sdk, () => rig.Pass(17)));
        Assert.Equal(["ReportLogin", "GetConfiguration orvik_compete"], ServicesRig.CallsTo(sdk, () => rig.Pass(60)));
        Assert.Equal(compete, QZ_OrvikAdapter.Instance.GetOrvikCompeteMode());
    }

    private static IEnumerable<ServerRequest> Requests(ServicesRig rig, string path) => rig.World.Server.Requests.Where(request => request.Path == path);

    /// <summary>The revenues that the install tracker is told for one video.</summary>
    private static List<string> Purchases(ServicesRig rig)
    {
        // Plays one video and gives it a second, in which the purchases must arrive, including the
        // one that waits for the server's reply.
        QZ_MonetizationUtility.TryShowRewardedVideo(EPlacement.AdShop);
        rig.Pass(1);
        return
        [
            .. rig.World.InstallTracker.Calls.Where(call => call.Arguments is ["af_purchase", _])
                .Select(call => ((IReadOnlyDictionary<string, string>)call.Arguments[1]!)["af_revenue"]),
        ];
    }
}
