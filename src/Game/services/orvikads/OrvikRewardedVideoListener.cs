/// <summary>Hears of a video on the SDK's thread, and queues all that the game has to do about it.</summary>
public sealed class OrvikRewardedVideoListener(QZ_OrvikAdsManager manager, QZ_GameAdsMessageManager queue, Log log) : IOrvikRewardedVideoListener
{
    public void onRewardedVideoLoadSuccess() => log.Info("OrvikAds onRewardedVideoLoadSuccess");

    public void onRewardedVideoStarted()
    {
        log.Info("OrvikAds onRewardedVideoStarted");
        queue.Raise(new RewardedVideoOpenGameEvent());
    }

    public void onRewardedVideoCompleted()
    {
        log.Info("OrvikAds onRewardedVideoCompleted");
        // Set directly and not through the queue, so that the delayed check after the close sees
        // it as soon as possible. ShowRewardedVideo puts it back to false for the next video.
        manager.CompleteReward = true;
        queue.Raise(new ReportImpressionGameEvent());
        queue.Raise(new RewardedVideoPlaySuccessGameEvent());
    }

    public void onRewardedVideoClosed()
    {
        log.Info("OrvikAds onRewardedVideoClosed");
        // Queued before the outcome, so the close event, which brings the music back, is raised
        // before listeners hear about the reward.
        queue.Raise(new RewardedVideoCloseGameEvent());
        queue.Raise(new EnumRewardedVideoAdClosedEvent());
    }

    public void onRewardedVideoClicked() => log.Info("OrvikAds onRewardedVideoClicked");
}
