using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>The videos of one placement of the lottery. Whatever goes wrong is raised as an event, to which the scene shows a warning.</summary>
/// <param name="watched">Runs after each video that was watched to its end.</param>
public sealed class LotteryVideo(EPlacement placement, Action watched)
{
    private RewardedVideo? request;

    /// <summary>Tells analytics that the player is offered the video.</summary>
    public void ReportEntry() => QZ_MonetizationUtility.ShowRewardedVideoEntry(placement, QZ_MonetizationUtility.IsReadyForPlacement(placement));

    public void TryShow()
    {
        if (QZ_MonetizationUtility.IsLastVideoUndecided)
            return;
        var isReady = QZ_MonetizationUtility.IsReadyForPlacement(placement, out var isAdFilled);
        QZ_MonetizationUtility.ClickRewardedVideoEntry(placement, isReady);
        if (isReady)
        {
            Forget();
            request = RewardedVideo.Show(placement, OnEnded, asksFirst: false);
        }
        else if (isAdFilled)
            MarloEventManager.Instance.Raise(new LotteryAdInCDOrLimitedEvent(placement));
        else
            MarloEventManager.Instance.Raise(new LotteryNoAdFilledEvent(placement));
    }

    /// <summary>A video that still runs pays nothing.</summary>
    public void Forget() => request?.Forget();

    private void OnEnded(bool isRewarded)
    {
        if (isRewarded)
            watched();
        else
            MarloEventManager.Instance.Raise(new LotteryAdFailedEvent(placement));
    }
}
