using Quarvel.Air.Analytics;

/// <summary>
/// The rules of the daily bonus: a week of seven days that begins anew after its last day or a missed one. A day pays once, and
/// one video may double it or pay it once more. Nothing here raises <see cref="ResourceUpdateEvent"/>: the reward's flight does.
/// </summary>
public sealed class VZ_LoginBonusManager : SimpleSingleton<VZ_LoginBonusManager>
{
    public const int DaysOfAWeek = 7;

    // Today's progress, which the daily reset sets back.
    private const int NothingTaken = 0, PlainTaken = 1, VideoTaken = 2;

    /// <summary>Nothing has been taken today.</summary>
    public bool CanClaim => Status.GetDailyBonusProgress() == NothingTaken;

    /// <summary>Today's reward was taken without a video, so that one may pay it once more.</summary>
    public bool CanAddLastReward => Status.GetDailyBonusProgress() == PlainTaken && (Status.GetDailyBonusAdReward() >> LastDay & 1) == 0;

    /// <summary>The row of the table that this week begins with: a player's first week has rows of its own.</summary>
    public int FirstKey => Status.GetLastDailyBonusTimes() == 0 ? DaysOfAWeek : 0;

    /// <summary>The row of today, taken or not.</summary>
    public int TodayKey => FirstKey + LastDay + (CanClaim ? 1 : 0);

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    private static int LastDay => (int)Status.GetLastDailyBonusIndex();

    public static VZ_GameDataLoginBonus? Row(int key) => VZ_GameLoginBonusManager.Instance.BonusDic.Find(key);

    /// <summary>Whether a day has begun since the last claim. Starts a new week when one is due.</summary>
    public bool TryLoginBonus()
    {
        long claimed = Status.GetLastDailyBonusDays(), today = Status.GetTotalLoginDays();
        // A cloud restore brings these two days of another device, but neither its week nor what it has taken today.
        if (!CanClaim)
        {
            if (claimed != today)
                Status.SetLastDailyBonusDays(today);
            return false;
        }
        if (claimed < today - 1 || LastDay + 1 >= DaysOfAWeek)
        {
            Status.SetLastDailyBonusTimes(Status.GetLastDailyBonusTimes() + 1);
            Status.SetLastDailyBonusIndex(-1);
            Status.SetDailyBonusAdReward(0);
        }
        return claimed != today;
    }

    /// <summary>Opens the week.</summary>
    public SceneObject? GetLoginRewrad()
    {
        var view = VZ_UIManager.Instance.LoadPanel<VZ_UILoginBonusView>(VZ_UILoginBonusView.Panel);
        view?.Init();
        view?.Show();
        return view?.Object;
    }

    /// <summary>Takes the next day of the week.</summary>
    /// <param name="bDouble">Twice, for a video.</param>
    /// <returns>False when what the day shows was not given: the cap may refuse cash.</returns>
    public bool AddLoginReward(bool bDouble)
    {
        var day = LastDay + 1;
        if (Row(FirstKey + day) is not { } row)
            return false;
        var isGranted = Grant(row, day, bDouble);
        QZ_AnalyticsUtility.DailyBonus(day);
        Status.SetLastDailyBonusDays(Status.GetTotalLoginDays());
        Status.SetLastDailyBonusIndex(day);
        Status.SetDailyBonusProgress(PlainTaken);
        if (bDouble)
            MarkVideo();
        return isGranted;
    }

    /// <summary>Pays the day that was taken last once more, for a video.</summary>
    /// <returns>False when what the day shows was not given: the cap may refuse cash.</returns>
    public bool AddExtroLoginReward()
    {
        if (Row(FirstKey + LastDay) is not { } row)
            return false;
        var isGranted = Grant(row, LastDay, bDouble: false);
        MarkVideo();
        return isGranted;
    }

    /// <summary>Counts the cash of a day against the cap.</summary>
    public void RegisterDollarDay(VZ_GameDataLoginBonus row, int currentDay, bool bDouble)
    {
        if (row.RewardIds is [VZ_UserItem.dollarId, ..])
            Status.SetLoginBonusDollar(Status.GetLoginBonusDollar() + (bDouble ? 2 : 1) * row.RewardCounts[0]);
    }

    private bool Grant(VZ_GameDataLoginBonus row, int day, bool bDouble)
    {
        var granted = row.RewardIds.Zip(row.RewardCounts, (id, count) =>
            VZ_UserItemManager.Instance.AddItem(id, (bDouble ? 2 : 1) * count, DollarSource.LoginBonus, $"{QZ_AnalyticsData.ETrigger.LoginReward}")).ToList();
        if (granted is not [true, ..])
            return false;
        RegisterDollarDay(row, day, bDouble);
        return true;
    }

    private void MarkVideo()
    {
        Status.SetDailyBonusAdReward(Status.GetDailyBonusAdReward() | 1L << LastDay);
        // A video that ends after midnight belongs to yesterday, and must not use up the new day.
        if (!CanClaim)
            Status.SetDailyBonusProgress(VideoTaken);
    }
}
