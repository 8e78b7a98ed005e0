/// <summary>The calendar of the level rush: rounds with a pause between them, and the rung that the player holds in the running one.</summary>
public sealed class QZ_LevelRushActivity : QZ_ActivityBase<QZ_LevelRushActivity>
{
    /// <summary>How many levels must be cleared.</summary>
    public const int UnlockLevel = 20;

    private readonly QZ_LevelRushRecord record = QZ_LevelRushRecord.Create();
    private bool isFirstUnlocked;

    public override bool IsOpen => true;

    public override bool IsLocked
    {
        get
        {
            if (CurrentState == EActivityState.None && !HasClearedEnough)
            {
                record.activityState = EActivityState.Locked;
                SaveData();
            }
            return CurrentState == EActivityState.Locked;
        }
    }

    public override EActivityState CurrentState => record.activityState;

    /// <summary>True from the refresh that unlocked the rush until it is read, or until the next refresh.</summary>
    public bool IsFirstUnlocked
    {
        get
        {
            var wasUnlocked = isFirstUnlocked;
            isFirstUnlocked = false;
            return wasUnlocked;
        }
    }

    public int RushLevel => record.roundLevel;

    private static bool HasClearedEnough => VZ_UserStatusManager.Instance.GetClearedLevel() >= UnlockLevel;

    private static long Now => Quarvel.Air.Utility.QZ_TimeUtility.TimestampNowL;

    private static long Duration => VZ_GameArrayManager.Instance.GetLevelRushDuration(debug: false);

    private static long CoolDown => VZ_GameArrayManager.Instance.GetLevelRushCD(debug: false);

    private bool IsRoundOver => CurrentState == EActivityState.EnterRound && Now >= record.roundStartTime + Duration;

    private bool IsPauseOver => CurrentState == EActivityState.WaitingCD && Now >= record.roundEndTime + CoolDown;

    public override void Init() => Refresh();

    /// <summary>Catches up with the clock. Rounds that were missed meanwhile are not counted.</summary>
    public void Refresh()
    {
        isFirstUnlocked = TryUnlock();
        if (IsLocked)
            return;
        if (IsRoundOver)
            EndRound();
        if (CurrentState == EActivityState.Preparing || IsPauseOver)
            StartNewRound();
    }

    public bool TryUnlock()
    {
        if (CurrentState is EActivityState.None or EActivityState.Locked && HasClearedEnough)
        {
            record.activityState = EActivityState.Preparing;
            return true;
        }
        SaveData();
        return false;
    }

    public void StartNewRound()
    {
        if (IsLocked)
            return;
        record.activityState = EActivityState.EnterRound;
        record.roundIndex++;
        (record.roundLevel, record.roundStartTime, record.roundEndTime, record.nextRoundTime) = (0, Now, 0, 0);
        SaveData();
    }

    /// <summary>The pause counts from the planned end, also when the game was closed then.</summary>
    public void EndRound()
    {
        if (CurrentState != EActivityState.EnterRound)
            return;
        record.activityState = EActivityState.WaitingCD;
        record.roundEndTime = record.roundStartTime + Duration;
        SaveData();
    }

    /// <summary>Refreshes only when something is due, so it may run in every frame.</summary>
    public void TickInWaitingCD()
    {
        if (IsRoundOver || IsPauseOver)
            Refresh();
    }

    /// <returns>The number of the running round, 0 without one.</returns>
    public int CheckIfInRound(out long leftTime) => CheckIfIn(EActivityState.EnterRound, record.roundStartTime, Duration, out leftTime);

    /// <returns>The number of the round whose pause runs, 0 outside a pause.</returns>
    public int CheckIfInCD(out long cd) => CheckIfIn(EActivityState.WaitingCD, record.roundEndTime, CoolDown, out cd);

    /// <summary>Seconds left in the running round, 0 outside one.</summary>
    public long GetLeftTime() => CheckIfInRound(out var leftTime) > 0 ? leftTime : 0;

    /// <summary>Does nothing outside a round.</summary>
    public void SetRushLevel(int level)
    {
        if (CheckIfInRound(out _) == 0)
            return;
        record.roundLevel = level;
        SaveData();
    }

    public void IncreaseRushLevel() => SetRushLevel(RushLevel + 1);

    public void SaveData() => record.Save();

    private int CheckIfIn(EActivityState state, long start, long length, out long left)
    {
        var now = Now;
        var isInside = CurrentState == state && start <= now && now < start + length;
        left = isInside ? start + length - now : 0;
        return isInside ? Math.Max(record.roundIndex, 1) : 0;
    }

    public sealed class QZ_LevelRushRecord : QZ_ActivityRecord<QZ_LevelRushRecord>
    {
        public long nextRoundTime;

        public override void Write(VZ_SaveWriter writer)
        {
            base.Write(writer);
            writer.Write(TagWithId("NextRoundTime"), nextRoundTime);
        }

        public override void Read(VZ_SaveReader reader)
        {
            base.Read(reader);
            nextRoundTime = reader.Read(TagWithId("NextRoundTime"), nextRoundTime);
        }
    }
}
