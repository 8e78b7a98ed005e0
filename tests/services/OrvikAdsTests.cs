using StandIns;

namespace Tests.Services;

public sealed class OrvikAdsTests
{
    [Theory]
    [InlineData(true, "success")]
    [InlineData(false, "unpaid")]
    public void A_video_reported_on_another_thread_reaches_the_bus_in_order_on_the_main_one(bool isCompleted, string outcome)
    {
        using var rig = ServicesRig.Started();
        rig.Host.Scenes.Add(new SceneObject("Scene").With(new EmptyScene()));
        var listener = rig.World.OrvikAds.VideoListener!;
        var reports = ServicesRig.CallsTo(rig.World.InstallTracker, () =>
        {
            OnAnotherThread(() =>
            {
                listener.onRewardedVideoStarted();
                // Completion has to come before the close; a video that closes without it ends
                // unpaid and sends no success report.
                if (isCompleted)
                    listener.onRewardedVideoCompleted();
                listener.onRewardedVideoClosed();
            });
            // The other thread has finished by now, yet nothing is heard: the callbacks only take
            // effect once the rig runs.
            Assert.Empty(rig.Heard);
            rig.Pass(0.3f);
        });
        Assert.Equal($"music=0 open music=1 close {outcome}", string.Join(' ', rig.Heard));
        Assert.Equal(isCompleted, reports.Exists(report => report.StartsWith("SendEvent video_ads_play_success", StringComparison.Ordinal)));
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void An_interstitial_is_reported_when_it_closes()
    {
        using var rig = ServicesRig.Started();
        var listener = rig.World.OrvikAds.InterstitialListener!;
        OnAnotherThread(() =>
        {
            listener.onInterstitialStarted();
            listener.onInterstitialClosed();
        });
        // Recording starts after the callbacks, so this shows that the report goes out in the next
        // step and not on the SDK's thread.
        Assert.StartsWith("SendEvent inte_ads_play_success", Assert.Single(ServicesRig.CallsTo(rig.World.InstallTracker, () => rig.Step())));
        Assert.Equal("music=0 open music=1 close", string.Join(' ', rig.Heard));
    }

    [Theory]
    [InlineData(Manner.Answers, true, "Init LoadRewardedVideo LoadInterstitial ShowRewardedVideo")]
    [InlineData(Manner.Silent, false, "Init")]
    public void It_takes_requests_only_after_its_SDK_has_started(Manner manner, bool isReady, string calls)
    {
        using var rig = new ServicesRig();
        rig.World.OrvikAds.Manner = manner;
        rig.Start();
        Assert.Equal((isReady, isReady), (QZ_OrvikAdapter.Instance.IsRewardedVideoReady(), QZ_OrvikAdapter.Instance.IsInterstitialReady()));
        // Asked for in both cases; while the SDK has not answered its Init, the request is dropped
        // and no load or show is called.
        QZ_OrvikAdapter.Instance.ShowOrvikReward("AddStep", "");
        Assert.Equal(calls, string.Join(' ', rig.World.OrvikAds.Calls.Select(call => call.Name)));
    }

    private static void OnAnotherThread(Action report)
    {
        var thread = new Thread(() => report());
        thread.Start();
        // Waiting for the thread fixes the order: all callbacks have been made before the test
        // looks at the results.
        thread.Join();
    }

    private sealed class EmptyScene : VZ_SceneBase;
}
