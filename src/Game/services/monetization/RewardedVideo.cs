using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>One request for a video that pays something.</summary>
public sealed class RewardedVideo
{
    private readonly Action<bool> ended;

    private RewardedVideo(Action<bool> ended) => this.ended = ended;

    /// <param name="ended">Told whether the reward was earned. That can happen inside this call.</param>
    /// <param name="asksFirst">False for a caller that has asked by itself whether the placement is ready.</param>
    public static RewardedVideo Show(EPlacement placement, Action<bool> ended, bool asksFirst = true)
    {
        var video = new RewardedVideo(ended);
        MarloEventManager.Instance.AddListener<GRewardedVideoSuccessEvent>(video.OnSuccess);
        MarloEventManager.Instance.AddListener<GRewardedVideoFailedEvent>(video.OnFailed);
        MarloEventManager.Instance.AddListener<GRewardedVideoCloseWithoutRewardedEvent>(video.OnClosed);
        if (asksFirst)
            QZ_MonetizationUtility.TryShowRewardedVideo(placement);
        else
            QZ_MonetizationUtility.ShowRewardedVideo(placement);
        return video;
    }

    /// <summary>Nobody waits for its end any more.</summary>
    public void Forget()
    {
        MarloEventManager.Instance.RemoveListener<GRewardedVideoSuccessEvent>(OnSuccess);
        MarloEventManager.Instance.RemoveListener<GRewardedVideoFailedEvent>(OnFailed);
        MarloEventManager.Instance.RemoveListener<GRewardedVideoCloseWithoutRewardedEvent>(OnClosed);
    }

    private void OnSuccess(GRewardedVideoSuccessEvent e) => End(true);

    private void OnFailed(GRewardedVideoFailedEvent e) => End(false);

    private void OnClosed(GRewardedVideoCloseWithoutRewardedEvent e) => End(false);

    private void End(bool isRewarded)
    {
        Forget();
        ended(isRewarded);
    }
}
