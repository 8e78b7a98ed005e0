using TamselFramework;

/// <summary>The level rush on the map: the time left and what the next level begins with. It shows only during a round.</summary>
public sealed partial class QZ_LevelRushIcon : Component
{
    private long shownSeconds = -1;

    public required QZ_LevelRushSprites sprites { get; init; }
    public required SceneObject activeNode { get; init; }
    public required Image levelIcon { get; init; }
    public required Text countTxt { get; init; }
    public required Text countDownTxt { get; init; }

    /// <summary>The look with boosters, and that without.</summary>
    public required SceneObject cloudNode { get; init; }
    public required SceneObject startNode { get; init; }

    protected override void HandleEnabled()
    {
        ShowRewardInfo();
        MarloEventManager.Instance.AddListener<QZ_LevelRushManager.OnLeftTimeTickEvent>(OnLeftTimeTick);
    }

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<QZ_LevelRushManager.OnLeftTimeTickEvent>(OnLeftTimeTick);

    private void ShowRewardInfo()
    {
        var level = QZ_LevelRushManager.Instance.RushLevel;
        var count = VZ_GameLevelRushManager.Instance.GetDataById(level)?.ShownCount ?? 0;
        levelIcon.Sprite = sprites.GetLevelSprite(level - 1);
        countTxt.Value = RushTexts.Count(count);
        (cloudNode.Active, startNode.Active) = (count > 0, count <= 0);
    }

    private void OnLeftTimeTick(QZ_LevelRushManager.OnLeftTimeTickEvent tick)
    {
        if (activeNode.Active != tick.InRound)
        {
            activeNode.Active = tick.InRound;
            // A new round sets the rush level back to 0.
            ShowRewardInfo();
        }
        if (tick.InRound && tick.LeftTime != shownSeconds)
            countDownTxt.Value = RushTexts.Countdown(shownSeconds = tick.LeftTime);
    }
}
