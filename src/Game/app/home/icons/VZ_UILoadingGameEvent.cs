using Quarvel.Air.Analytics;

/// <summary>The icons of the map whose features open with the levels.</summary>
public sealed class VZ_UILoadingGameEvent : Component
{
    /// <summary>The cash counter.</summary>
    public required SceneObject Dollar { get; init; }
    public required SceneObject levelGiftIcon { get; init; }
    public required SceneObject levelRushIcon { get; init; }
    public required SceneObject lotteryIcon { get; init; }

    public void Init()
    {
        if (QZ_AnalyticsUtility.UseReviewMode)
            Dollar.Active = false;
        QZ_LevelRushManager.Instance.Refresh();
        levelRushIcon.Active = QZ_LevelRushManager.Instance.IsOpen;
        levelGiftIcon.Active = LevelGiftManager.Instance.IsOpen();
    }

    /// <summary>After the player's level has changed under the open map.</summary>
    public void Refresh()
    {
        // The rush icon reads its rung whenever it is shown.
        levelRushIcon.Active = false;
        Init();
        if (levelGiftIcon.Active)
            levelGiftIcon.Get<LevelGiftIcon>()!.InitView();
        lotteryIcon.Get<LotteryIcon>()!.Refresh();
    }

    public void OnLotteryIconClick() => VZ_UIManager.Instance.LoadLotteryPanel<VZ_UILotteryChoose>(VZ_UILotteryChoose.Panel)?.Show();
}
