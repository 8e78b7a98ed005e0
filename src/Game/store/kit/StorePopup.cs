using Quarvel.Air.Monetization;

/// <summary>
/// A popup that both a button and an event may close: it closes once, however often it is told to. When it is destroyed it stops
/// listening for its video, so that another view's video can't pay it.
/// </summary>
public abstract class StorePopup : VZ_UIMoveAnimationView
{
    private RewardedVideo? video;

    /// <summary>From <see cref="Show"/> until it begins to leave.</summary>
    public bool IsOpen { get; private set; }

    public override void Show()
    {
        IsOpen = true;
        base.Show();
    }

    public override void Close()
    {
        if (!IsOpen)
            return;
        IsOpen = false;
        base.Close();
    }

    /// <summary>Reports the click, switches the buttons off and asks for the video.</summary>
    /// <param name="ended">Told whether the reward was earned. That can happen inside this call.</param>
    protected void WatchVideo(EPlacement placement, Action<bool> ended)
    {
        QZ_MonetizationUtility.ClickRewardedVideoEntry(placement, true);
        ShowVideo(placement, ended, asksFirst: true);
    }

    /// <summary>As <see cref="WatchVideo"/>, without the report.</summary>
    protected void ShowVideo(EPlacement placement, Action<bool> ended, bool asksFirst)
    {
        ToggleButtonActive(false);
        video = RewardedVideo.Show(placement, ended, asksFirst);
    }

    protected override void HandleDestroyed() => video?.Forget();
}
