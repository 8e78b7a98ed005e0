using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>
/// The level rush as the puzzle and the views see it. A level that starts lets the rung fall at once and a win restores it and adds
/// one, so ending the program in a level that is not won yet counts as a loss.
/// </summary>
public sealed class QZ_LevelRushManager : Singleton<QZ_LevelRushManager>
{
    private readonly OnLeftTimeTickEvent onLeftTimeTickEvent = new();

    public bool IsOpen => Activity.IsOpen;

    public bool IsLocked => Activity.IsLocked;

    /// <inheritdoc cref="QZ_LevelRushActivity.IsFirstUnlocked"/>
    public bool IsFirstUnlocked => Activity.IsFirstUnlocked;

    /// <summary>The rung that the player holds. Only inside a round is it sure to have a row in the table.</summary>
    public int RushLevel
    {
        get
        {
            var allowed = Math.Max(0, Math.Min(Activity.RushLevel, Rows.GetMaxLevel()));
            if (allowed != Activity.RushLevel)
                Activity.SetRushLevel(allowed);
            return Activity.RushLevel;
        }
    }

    private static QZ_LevelRushActivity Activity => QZ_LevelRushActivity.Instance;

    private static VZ_GameLevelRushManager Rows => VZ_GameLevelRushManager.Instance;

    /// <inheritdoc cref="QZ_LevelRushActivity.GetLeftTime"/>
    public long GetLeftTime() => Activity.GetLeftTime();

    public void Refresh() => Activity.Refresh();

    /// <summary>The way to a level's start view: refreshes the rush, and shows its ladder first if it is new.</summary>
    /// <param name="showLadder">Is given what follows the ladder's button and its cross.</param>
    public void LeadToStartView(Action<Action, Action> showLadder, Action showStartView)
    {
        if (IsOpen)
            Refresh();
        if (IsFirstUnlocked)
            showLadder(showStartView, showStartView);
        else
            showStartView();
    }

    public void SetRushLevel(int level) => Activity.SetRushLevel(level);

    public void IncreaseLevel()
    {
        if (Rows.GetDataById(RushLevel + 1) != null)
            Activity.IncreaseRushLevel();
    }

    public void DecreaseLevel()
    {
        if (Rows.GetDataById(RushLevel) is { } row)
            Activity.SetRushLevel(row.LevelDown);
    }

    /// <summary>A round runs, so a won level moves the marker.</summary>
    public bool NeedShowRushChange() => IsOpen && GetLeftTime() > 0;

    /// <summary>Giving up the running level would cost a rung, and a video that keeps it is ready.</summary>
    public bool NeedShowWarning() =>
        NeedShowRushChange() && QZ_GameMain.Instance is { RushLevel: > 0 } && QZ_MonetizationUtility.IsReadyForPlacement(EPlacement.ProtectLevelRush);

    protected override void HandleFrame()
    {
        var left = IsLocked ? 0 : GetLeftTime();
        (onLeftTimeTickEvent.LeftTime, onLeftTimeTickEvent.InRound) = (left, left > 0);
        MarloEventManager.Instance.Raise(onLeftTimeTickEvent);
        // A new round must not begin under a running level.
        if (left <= 0 && VZ_SceneBase.CurrentScene is { SceneType: ESceneType.GameLoading })
            Activity.TickInWaitingCD();
    }

    /// <summary>Raised in every frame, always as the same object.</summary>
    public sealed record OnLeftTimeTickEvent : MarloGameEvent
    {
        /// <summary>Seconds left in the round.</summary>
        public long LeftTime;
        public bool InRound;
    }
}
