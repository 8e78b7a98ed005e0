using TamselFramework;

/// <summary>
/// The prize of a won level. It is granted at once and shown; then its icons fly to their counter, and the way leads on. A tap
/// shortens the wait for each of the two.
/// </summary>
public sealed partial class VZ_UILevelPassView : Component
{
    public const string Panel = "XQ_LevelPassPrize";

    private const int Coins = 1, Cash = VZ_UserItem.dollarId;
    private const float PrizeStays = 1, IconsStay = 0.5f;

    private int itemID, itemCount;
    private bool bAnimPlay, bOpenNext, bOpenTurn;

    public required Animator Anim { get; init; }
    public required Image rewardImage { get; init; }
    public required Text rewardCount { get; init; }
    public required VZ_UIStarSound Stars { get; init; }

    /// <summary>Holds the flying icons.</summary>
    public required SceneObject Content { get; init; }

    /// <summary>The flight begins at the icon and ends at the counter of its kind.</summary>
    public required SceneObject RewardIcon { get; init; }
    public required SceneObject CoinAnchor { get; init; }
    public required SceneObject DollarAnchor { get; init; }

    /// <summary>The pill with the prize, which the flying icons replace.</summary>
    public required SceneObject RewardObj { get; init; }

    public void Show()
    {
        var cleared = VZ_UserStatusManager.Instance.GetClearedLevel();
        VZ_GameLevelPrizeManager.Instance.AddReward(cleared, out itemID, out itemCount);
        var isCash = itemID == Cash;
        rewardImage.Sprite = VZ_GameItemManager.Instance.GetItemSprite(
            !isCash ? "Collect_Coin_big" : VZ_UserDollarManager.Instance.IsInIDA ? "Collect_Dollar_big_ID" : "Collect_Dollar_big");
        rewardCount.Value = isCash ? VZ_GameUtility.TransformDollar(itemCount, 40) : $"{itemCount}";
        Object.Active = true;
        Stars.SetStarCount(VZ_UserDataManager.Instance.LevelDataSave.GetLevelStarNum(cleared));
        Anim.SetTrigger(isCash ? "dollar" : "gold");
        VZ_GameSoundManager.Instance?.PlaySFX(isCash ? "LevelPassDollar" : "LevelPassGold");
    }

    /// <summary>The prize has been shown.</summary>
    public void OnAnimOver()
    {
        bAnimPlay = true;
        EngineTimer.Start(this, PrizeStays, () =>
        {
            if (!bOpenNext)
                OnOpenNext();
        });
    }

    public void OnOpenNext()
    {
        if (!bAnimPlay)
            return;
        if (!bOpenNext)
        {
            bOpenNext = true;
            UpdateLevelPassReward();
        }
        else if (!bOpenTurn)
        {
            bOpenTurn = true;
            Close();
            LevelExit.TryShowTurntableView();
        }
    }

    public void Close()
    {
        // Icons that arrive in this very frame must not burst, or their bursts go with the view.
        Object.Active = false;
        Object.Destroy();
    }

    private void UpdateLevelPassReward()
    {
        Anim.Enabled = false;
        RewardObj.Active = false;
        VZ_UserStatusManager.ClearLevelPassReward();
        var counter = itemID == Coins ? CoinAnchor : DollarAnchor;
        QZ_GameNerraEffect.PlayCoinShower(itemID, Content, RewardIcon.WorldPosition, counter.WorldPosition, OnArrived);
    }

    private void OnArrived()
    {
        MarloEventManager.Instance.Raise(new ResourceUpdateEvent());
        EngineTimer.Instance.StartTimer(IconsStay, () =>
        {
            if (this.IsAlive() && !bOpenTurn)
                OnOpenNext();
        });
    }
}
