/// <summary>Coins for a visit to the game's page on the social network. It only notes the reward: the map pays it.</summary>
public sealed partial class VZ_UIFBLikeView : StorePopup
{
    public const string Panel = "XQ_FBLikeView";

    private const int RewardCoins = 100;

    private bool bLiked;

    public void ShowFBPage()
    {
        var status = VZ_UserStatusManager.Instance;
        status.SetFBLikeTime(1);
        ToggleButtonActive(false);
        bLiked = true;
        status.SetFBLikeReward(RewardCoins);
        OutsidePage.Open(BuildSettings.Find("SOCIAL_PAGE"));
    }

    public override void Close()
    {
        base.Close();
        bLiked = false;
    }

    protected override void HandleAppPaused(bool paused)
    {
        if (!paused && bLiked)
            Close();
    }
}
