using Quarvel.Air.IronSourceSDK;
using Quarvel.Air.Monetization;
using StandIns;
using static Quarvel.Air.Monetization.QZ_MonetizationUtility;
using StatusType = VZ_UserStatus.StatusType;

namespace Tests.Services;

public sealed class AdFlowTests : IDisposable
{
    /// <summary>
    /// An interstitial ends with just these events, while a video that opened adds "success" or
    /// "unpaid" after them.
    /// </summary>
    private const string Shown = "music=0 open music=1 close";

    private readonly ServicesRig rig = ServicesRig.Started();

    private AdsStandIn Ads => rig.World.Ads;

    private string Heard => string.Join(' ', rig.Heard);

    public void Dispose() => rig.Dispose();

    /// <summary>
    /// A reward 0.05 seconds after the close still pays, though TodayRewardAdView stays 0; one 0.3
    /// seconds after it is too late and the video ends unpaid.
    /// </summary>
    [Theory]
    [InlineData(AdEnding.Reward, null, $"{Shown} success", 1, 1)]
    [InlineData(AdEnding.Reward, 0.05f, $"{Shown} success", 1, 0)]
    [InlineData(AdEnding.Reward, 0.3f, $"{Shown} unpaid", 1, 0)]
    [InlineData(AdEnding.Close, null, $"{Shown} unpaid", 1, 0)]
    [InlineData(AdEnding.Fail, null, "failed", 1, 0)]
    [InlineData(AdEnding.None, null, "failed", 0, 0)]
    public void A_video_ends_in_one_way(AdEnding ending, float? rewardAfterClose, string heard, int requests, int watchedToday)
    {
        Ads.Script(ending);
        Ads.RewardAfterClose = rewardAfterClose;
        TryShowRewardedVideo(EPlacement.AddStep);
        // With no ad to show, the failure is heard before any time passes; the other endings have
        // reported nothing yet.
        Assert.Equal(ending == AdEnding.None ? "failed" : "", Heard);
        rig.Pass(8);
        record.GetTimePointAndCount(EPlacement.AddStep, out _, out var triggers);
        Assert.Equal((heard, requests, requests, watchedToday), (Heard, triggers, Count(StatusType.RewardedVideoCount), Count(StatusType.TodayRewardAdView)));
        Assert.Null(rig.Host.Scenes.Find<Advert>());
        Assert.False(QZ_IronSourceWrapper.IsInPlayingMode);
    }

    [Fact]
    public void A_reward_that_came_too_late_does_not_pay_the_next_video()
    {
        // The delay holds for both videos. The first reward arrives after its video was judged
        // unpaid; if it were kept, the second video, which closes without one, would end in
        // "success".
        Ads.RewardAfterClose = 0.3f;
        foreach (var ending in (AdEnding[])[AdEnding.Reward, AdEnding.Close])
        {
            Ads.Script(ending);
            TryShowRewardedVideo(EPlacement.AddStep);
            rig.Pass(2);
        }
        Assert.Equal($"{Shown} unpaid {Shown} unpaid", Heard);
    }

    [Fact]
    public void The_cross_pays_nothing_and_the_next_video_is_ready_at_once()
    {
        TryShowRewardedVideo(EPlacement.AddStep);
        rig.Pass(1);
        rig.Tap("Advert/Close");
        rig.Pass(0.4f);
        Assert.Equal($"{Shown} unpaid", Heard);
        Assert.True(IsReadyForPlacement(EPlacement.AddStep));
    }

    [Fact]
    public void An_interstitial_lasts_two_seconds_and_the_next_is_loaded_after_it()
    {
        TryShowInterstitial(EPlacement.LevelPass);
        Assert.Null(rig.Host.Scenes.FindObject("Close"));
        // Stops just short of two seconds, where no call may have been made; the further 0.25
        // seconds take the ad past its end and bring the load.
        Assert.Empty(ServicesRig.CallsTo(Ads, () => rig.Pass(1.95f)));
        Assert.Equal("music=0 open", Heard);
        Assert.Equal(["LoadInterstitial"], ServicesRig.CallsTo(Ads, () => rig.Pass(0.25f)));
        Assert.Equal((Shown, true), (Heard, IsInterstitialReady()));
    }

    [Fact]
    public void An_interstitial_that_fails_to_load_is_asked_for_every_one_and_a_half_seconds()
    {
        TryShowInterstitial(EPlacement.LevelPass);
        rig.Step();
        // Set once the ad is open, so that the showing succeeds and only the loads after it fail.
        // Tries 1.5 seconds apart make four in 6.2 seconds: at about 1.5, 3, 4.5 and 6.
        Ads.Manner = Manner.Fails;
        rig.Until(() => !Ads.IsShowing);
        Assert.Equal(4, ServicesRig.CallsTo(Ads, () => rig.Pass(6.2f)).Count(call => call == "LoadInterstitial"));
    }

    [Theory]
    [InlineData(Manner.Silent, 0)]
    [InlineData(Manner.Answers, 7)]
    public void An_ad_that_does_not_open_fails_after_five_seconds_and_uncovers_the_game(Manner manner, float delay)
    {
        (Ads.Manner, Ads.Delay) = (manner, delay);
        ShowRewardedVideo(EPlacement.LevelGift);
        rig.Pass(4.9f);
        Assert.Equal("", Heard);
        rig.Pass(0.2f);
        Assert.Equal(("failed", null), (Heard, rig.Host.Scenes.Find<Advert>()));
        // In the second case the answer comes after 7 seconds, inside this span, and must not add
        // a second outcome to the failure already heard.
        rig.Pass(10);
        Assert.Equal("failed", Heard);
    }

    [Fact]
    public void A_video_that_was_not_tried_counts_no_view_and_earns_under_the_last_placement()
    {
        var tracked = ServicesRig.CallsTo(rig.World.ProfileTracker, () =>
        {
            // Calls ShowRewardedVideo without the Try step: the placement's trigger is still
            // recorded, but RewardedVideoCount stays 0 and the revenue event names BackToMap, not
            // LotterySpin.
            ShowRewardedVideo(EPlacement.LotterySpin);
            rig.Pass(5.2f);
        });
        record.GetTimePointAndCount(EPlacement.LotterySpin, out _, out var triggers);
        Assert.Equal(($"{Shown} success", 1, 0), (Heard, triggers, Count(StatusType.RewardedVideoCount)));
        Assert.StartsWith("Track AdRevenue str0='me' str1='BackToMap'", Assert.Single(tracked));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    public void The_tune_of_the_advert_obeys_the_sound_switch(int soundSwitch, bool sounds)
    {
        Status.SetSoundToggle(soundSwitch);
        TryShowRewardedVideo(EPlacement.AddStep);
        rig.Pass(1);
        Assert.Equal(sounds, rig.Host.Audio.Sources.Exists(source => source is { IsPlaying: true, Clip.Name: "Intermission" }));
        // Brings the total to 5.2 seconds, when the advert is over and no source may still hold
        // the clip, whether it played or not.
        rig.Pass(4.2f);
        Assert.DoesNotContain(rig.Host.Audio.Sources, source => source.Clip?.Name == "Intermission");
    }

    private static int Count(StatusType slot) => (int)Status.GetStatus(slot);
}
