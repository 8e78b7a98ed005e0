using StatusType = VZ_UserStatus.StatusType;

/// <summary>
/// The one way into the status record. Every change saves the whole record at once, unless an operation says otherwise.
/// </summary>
public sealed partial class VZ_UserStatusManager : LazyManager<VZ_UserStatusManager>
{
    public const string FirstLoginRecordKey = "FirstLoginTicks";

    /// <summary>Missing only after <see cref="Clear"/>.</summary>
    public VZ_UserStatus UserSave { get; private set; } = null!;

    private static DateTime Now => UnbiasedTime.Instance.Now;

    protected override void Init()
    {
        UserSave = new VZ_UserStatus(0);
        var sessions = GetSessionCount();
        if (GetABTestId() == 0)
        {
            SetABTestId(1);
            SetLevelModification(1);
        }
        if (GetRegisterDate() == 0)
            SetRegisterDate(Now.Ticks);
        SetSessionCount(sessions + 1);
        AddStatus(StatusType.TotalSessionToday, 1);
        VZ_GameUtility.UpdateWeeklyCardType();
    }

    public long GetStatus(StatusType type) => UserSave.mStatus[(int)type];

    /// <summary>The change time is raised after the save, so the file holds the one of the change before.</summary>
    public void SetStatus(StatusType type, long value)
    {
        if (UserSave is null)
            return;

        UserSave.mStatus[(int)type] = value;
        SaveData();
        TryToSetUpdateTicks();
    }

    public void AddStatus(StatusType type, long delta) => SetStatus(type, GetStatus(type) + delta);

    public long GetUpdateTicks() => GetStatus(StatusType.UpdateTicks);

    public bool TryToSetUpdateTicks() => TryToSetUpdateTicks(Now.Ticks);

    /// <summary>Changes memory only; the next save takes it along.</summary>
    public bool TryToSetUpdateTicks(long ticks)
    {
        if (GetUpdateTicks() >= ticks)
            return false;
        UserSave.mStatus[(int)StatusType.UpdateTicks] = ticks;
        return true;
    }

    public void SaveData() => UserSave.Save();

    /// <summary>Drops the record before its file is deleted and the game quits.</summary>
    public void Clear() => UserSave = null!;

    public void InitFromFirstSession() { }

    public bool IsNewPlayer() => GetSessionCount() == 1;

    public int GetCurrentUser() => 0;

    public VZ_UserStatus GetCurrentUserSave() => UserSave;

    public static void ClearLevelPassReward() => LevelPassDiamond = LevelPassDollar = 0;

    /// <summary>Brings the lists to the length of their tables.</summary>
    public void RefreshStatus()
    {
        UserSave.mAchievement.PadTo(VZ_GameAchievementManager.Instance.AchievementDic.Count, -1);
        UserSave.mComic.PadTo(VZ_GameComicManager.Instance.ComicDic.Count, -1);
        PadTutors();
        SaveData();
    }

    /// <summary>
    /// Whether a 24-hour period, counted from the first start, has ended since the last rewarded ad.
    /// The calendar day is <see cref="IsANewDay"/>.
    /// </summary>
    public bool CheckNewDay() => DaysSinceFirstStart(Now) > DaysSinceFirstStart(UserSave.mLastWatchRewardAdTime);

    public void AddActiveDays() => AddStatus(StatusType.ActiveDays, 1);

    public bool CheckFirstDay() => DaysSinceFirstStart(Now) <= 0;

    private long DaysSinceFirstStart(DateTime time) => (time.Ticks - UserSave.mActiveTime) / TimeSpan.TicksPerDay;
}
