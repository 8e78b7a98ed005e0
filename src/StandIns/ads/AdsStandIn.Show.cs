/*
 * Runs one advert from the request to its end, driven by Step. Begin covers the game at once and
 * queues Open, which sets EndsAt; from then on Step hands the time left to Advance, which counts
 * down, earns the reward, fades the view and at last calls End. The field show holds the advert in
 * progress, and no other can begin until Remove has cleared it. A reward is paid either within
 * Earn or, through rewardDue, by a later Step.
 */
using Quarvel.Air.IronSourceSDK;

namespace StandIns;

/// <summary>The course of one advert. It keeps the time, and the view only shows it.</summary>
public sealed partial class AdsStandIn
{
    private const float VideoSeconds = 5, InterstitialSeconds = 2;

    /// <summary>The last part of a video, in which the reward is earned and the guests cheer.</summary>
    private const float FinalePart = 0.14f;

    private static readonly AdReward reward = new("DefaultRewardedVideo", "Reward", 1);
    private static readonly AdError wontOpen = new(2, "The curtain is stuck");

    private Show? show;
    private double? rewardDue;

    private static double Now => Host.Current.Clock.Exact;

    public override void Step()
    {
        // With no reward due the comparison with null is false. The time is cleared before the
        // event, so one reward is reported once.
        if (rewardDue <= Now)
        {
            rewardDue = null;
            RewardedVideoRewarded?.Invoke(reward);
        }
        if (show is { EndsAt: { } endsAt })
            Advance(show, (float)(endsAt - Now));
        else if (Now - show?.AskedAt >= QZ_IronSourceWrapper.OpenTimeOut)
            Remove(show!); // The game has given up on it, and must not stay covered.
        base.Step();
    }

    private void Begin(bool isVideo)
    {
        var seconds = Seconds ?? (isVideo ? VideoSeconds : InterstitialSeconds);
        // Ending and the length are fixed here, so a later Script changes only the adverts after
        // this one.
        var begun = show = new Show(isVideo, seconds, Advert.Cover(isVideo ? seconds : null, Skip)) { Ending = Ending };
        Later(() => Open(begun));
    }

    private void Open(Show opened)
    {
        // With a long Delay, Step may have removed this advert before its answer comes.
        if (opened != show)
            return;
        opened.EndsAt = Now + opened.Seconds;
        // A failing advert has an end but no opening: the curtain stays shut until the time is up,
        // and End then reports the failure.
        if (opened.Ending == AdEnding.Fail)
            return;
        opened.View.Open();
        if (opened.IsVideo)
        {
            RewardedVideoOpened?.Invoke();
            RewardedVideoStarted?.Invoke();
        }
        else
        {
            hasInterstitial = false;
            InterstitialOpened?.Invoke();
            InterstitialShowSucceeded?.Invoke();
        }
        ImpressionSucceeded?.Invoke(Impression(opened.IsVideo ? "rewarded_video" : "interstitial"));
    }

    private void Advance(Show running, float left)
    {
        if (running is { IsVideo: true, IsEarned: false, Ending: AdEnding.Reward })
        {
            // For a video of 5 seconds the finale is 0.7, so the ring empties over the first 4.3;
            // with 2.85 seconds left it shows 0.5. A long frame that jumps past the end still
            // earns here before End runs.
            var finale = running.Seconds * FinalePart;
            if (left > finale)
                running.View.CountDown((left - finale) / (running.Seconds - finale));
            else
                Earn(running);
        }
        running.View.FadeOut(left);
        if (left <= 0)
            End(running);
    }

    private void Earn(Show watched)
    {
        watched.IsEarned = true;
        watched.View.Cheer();
        RewardedVideoEnded?.Invoke();
        if (RewardAfterClose == null)
            RewardedVideoRewarded?.Invoke(reward);
    }

    /// <summary>The cross. What was not earned by now stays unpaid.</summary>
    private void Skip()
    {
        // Before the opening there is no end to bring forward. Afterwards Close stops Advance from
        // earning, and the end only moves nearer: 3 seconds left become 0.2, while 0.1 stays.
        if (show is not { EndsAt: { } endsAt, Ending: not AdEnding.Fail })
            return;
        (show.Ending, show.EndsAt) = (AdEnding.Close, Math.Min(endsAt, Now + Advert.FadeSeconds));
    }

    private void Remove(Show removed)
    {
        show = null;
        removed.View.Object.DestroyNow();
    }

    private void End(Show ended)
    {
        // Removed before the events, so that a handler may ask for the next advert at once.
        Remove(ended);
        // Without RewardAfterClose the sum is null, as Earn has already paid.
        rewardDue = ended.IsEarned ? Now + RewardAfterClose : null;
        if (ended.Ending == AdEnding.Fail)
            (ended.IsVideo ? RewardedVideoShowFailed : InterstitialShowFailed)?.Invoke(wontOpen);
        else
            (ended.IsVideo ? RewardedVideoClosed : InterstitialClosed)?.Invoke();
    }

    private static ImpressionData Impression(string adUnit)
    {
        const string network = "stand-in", precision = "BID";
        return new ImpressionData
        {
            adUnit = adUnit,
            adNetwork = network,
            instanceId = network,
            precision = precision,
            revenue = 0,
            allData = $$"""{"adUnit":"{{adUnit}}","adNetwork":"{{network}}","instanceId":"{{network}}","precision":"{{precision}}","revenue":0}""",
        };
    }

    private sealed record Show(bool IsVideo, float Seconds, Advert View)
    {
        public readonly double AskedAt = Now;
        public AdEnding Ending;
        public bool IsEarned;

        /// <summary>None until it has opened.</summary>
        public double? EndsAt;
    }
}
