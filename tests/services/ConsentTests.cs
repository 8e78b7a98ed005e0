/*
 * Checks whether the ads wait for the player's consent. A question appears only when the reply
 * from /api/gdpr calls for it; otherwise the ads start unasked. Tests fix the country, the
 * server's manner and the screen before the rig is created, then look at the buttons, the calls to
 * the ads and QZ_IronSourceInit.IsGDPROK. The answer is stored in the preferences, and a restarted
 * rig takes it from there.
 */
using Quarvel.Air.IronSourceSDK;
using Quarvel.Air.Monetization;
using StandIns;

namespace Tests.Services;

public sealed class ConsentTests
{
    private const string Started = "Init rewardedvideo interstitial";

    [Theory]
    [InlineData("Agree", "True", 1)]
    [InlineData("Decline", "False", 0)]
    public void In_the_European_Union_the_player_is_asked_once(string button, string answer, int reported)
    {
        // Order matters: both settings must reach the SDK before Init, in the first run and again
        // after the restart.
        string[] told = [$"SetConsent {answer}", $"SetMetaData AdMob_TFUA {answer}", Started];
        using var rig = new ServicesRig(new() { Country = "DE" });
        rig.Create();
        // Twenty seconds without an answer must not start the ads, so the open question has no
        // time limit within that span.
        rig.Pass(20);
        Assert.False(QZ_IronSourceInit.IsGDPROK);
        Assert.Empty(rig.World.Ads.Calls);
        Assert.Null(rig.Host.Scenes.FindObject("Continue"));
        Assert.Null(rig.Host.Scenes.FindObject("PrivacyLink"));

        rig.Tap(button);
        // Looks into the stored file and not at the preferences in memory, as the restart below
        // depends on what was written.
        Assert.Contains($"\"GDPR_Consent_WRB\":\"{answer}\"", System.Text.Encoding.UTF8.GetString(rig.Host.Storage.Read("preferences.json") ?? []));
        Assert.Equal(told, rig.World.Ads.Calls.Select(ServicesRig.Line));
        Assert.Null(rig.Host.Scenes.Find<QZ_MonetizationPolicyControl>());
        Assert.StartsWith($"Track GDPR int01={reported}", ServicesRig.Line(rig.World.ProfileTracker.Calls[^1]));

        rig.Restart();
        rig.Create();
        // Holds directly after Create, with no time passed, since the stored answer suffices; the
        // server is not asked again either.
        Assert.True(QZ_IronSourceInit.IsGDPROK);
        Assert.Equal(told, rig.World.Ads.Calls.Select(ServicesRig.Line));
        rig.Step(3);
        Assert.DoesNotContain(rig.World.Server.Requests, request => request.Path == "/api/gdpr");
        Assert.Empty(rig.Faults);
    }

    /// <summary>
    /// A failing server lets the ads start within 0.2 seconds, a silent one only after about five.
    /// An empty reply, one that is no JSON, one of the wrong shape and a 1 in is_gdpr_dialog all
    /// count as no question.
    /// </summary>
    [Theory]
    [InlineData("US", Manner.Answers, null, 0.2f)]
    [InlineData("DE", Manner.Fails, null, 0.2f)]
    [InlineData("DE", Manner.Silent, null, 5.1f)]
    [InlineData("DE", Manner.Answers, "", 0.2f)]
    [InlineData("DE", Manner.Answers, "<html>", 0.2f)]
    [InlineData("DE", Manner.Answers, """{"data":[true]}""", 0.2f)]
    [InlineData("DE", Manner.Answers, """{"data":{"is_gdpr_dialog":1}}""", 0.2f)]
    public void Unless_the_service_asks_for_it_the_ads_start_without_the_question(string country, Manner manner, string? reply, float seconds)
    {
        using var rig = new ServicesRig(new() { Country = country });
        rig.World.Server.Manner = manner;
        if (reply != null)
            rig.World.Server.Map("/api/gdpr", _ => ServerReply.Text(reply));
        rig.Create();
        rig.Until(static () => QZ_IronSourceInit.IsGDPROK, seconds);
        // Init alone is sent: without a question, no consent value is reported to the SDK.
        Assert.Equal([Started], rig.World.Ads.Calls.Select(ServicesRig.Line));
        Assert.DoesNotContain(rig.Host.Log.Lines, line => line.Kind == LogKind.Exception);
    }

    [Fact]
    public void An_answer_that_comes_too_late_asks_nothing()
    {
        using var rig = new ServicesRig(new() { Country = "DE" });
        // Six seconds is longer than the wait of about five after which the ads start unasked.
        rig.World.Server.Delay = 6;
        rig.Start().Pass(3);
        Assert.Null(rig.Host.Scenes.Find<QZ_MonetizationPolicyControl>());
    }

    [Fact]
    public void A_landscape_screen_shows_the_answers_on_its_second_page()
    {
        using var rig = new ServicesRig(new() { Country = "FR" });
        // Set before Create, so that the view is built for the wide screen and puts its board
        // under CanvasLandscape.
        rig.Host.Screen.Size = new(1920, 1080);
        rig.Create();
        var view = rig.Until<QZ_MonetizationPolicyControl>();
        Assert.Equal((view.CanvasLandscape, false), (view.RequestBoard.Parent, view.Page2Node.Active));
        rig.Tap("Continue");
        Assert.False(view.Page1Node.Active);
        rig.Tap("Agree");
        Assert.Equal("True", rig.Host.Preferences.GetText("GDPR_Consent_WRB"));
    }

    /// <summary>
    /// With the country unknown, the currency EUR decides. GB is a valid code but lies outside the
    /// Union.
    /// </summary>
    [Theory]
    [InlineData("SE", "SEK", true, true)]
    [InlineData("Unknown", "EUR", true, false)]
    [InlineData("GB", "GBP", false, true)]
    public void The_Union_is_known_by_country_or_currency(string country, string currency, bool isInUnion, bool isValid)
    {
        using var host = new Host(new HostOptions { Device = new Device { Country = country, Currency = currency } });
        Assert.Equal((isInUnion, isValid), (QZ_MonetizationPolicyControl.IsInEuropeanUnion(), QZ_MonetizationPolicyControl.IsValidCountryCode()));
    }
}
