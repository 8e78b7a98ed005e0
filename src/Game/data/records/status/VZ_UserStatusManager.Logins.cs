using System.Globalization;
using Quarvel.Air.Analytics;

/// <summary>Logins by calendar day.</summary>
public sealed partial class VZ_UserStatusManager
{
    /// <summary>Counts today's login, the first time it is called on a day.</summary>
    public void CheckLogin()
    {
        var now = Now;
        var preferences = Host.Current.Preferences;
        if (CheckFirstLogin())
        {
            preferences.Set(FirstLoginRecordKey, now.Ticks.ToString(CultureInfo.InvariantCulture));
            preferences.Save();
        }
        else if (long.TryParse(preferences.GetText(FirstLoginRecordKey), CultureInfo.InvariantCulture, out var ticks) && IsDayOfMonthAfter(ToTime(ticks), now))
            QZ_AnalyticsUtility.AfRetention();

        var isConsecutiveChanged = CheckConsecutiveLogin(now);
        var isAccumulateChanged = CheckAccumulateLogin(now);
        if (isConsecutiveChanged || isAccumulateChanged)
            SetLastLoginTime(now.Ticks);
    }

    public bool CheckConsecutiveLogin(DateTime now)
    {
        var days = DaysSinceLastLogin(now);
        if (days <= 0)
            return false;
        SetConsecutiveLogin(days == 1 ? GetConsecutiveLogin() + 1 : 1);
        return true;
    }

    public bool CheckAccumulateLogin(DateTime now)
    {
        var days = DaysSinceLastLogin(now);
        if (days <= 0)
            return false;
        SetAccumulateLogin(GetAccumulateLogin() + 1);
        SetTotalLoginDays(CheckFirstLogin() ? 1 : GetTotalLoginDays() + days);
        return true;
    }

    /// <summary>Calendar days, below 0 while the clock stands before the last login.</summary>
    private int DaysSinceLastLogin(DateTime now) => (now.Date - ToTime(GetLastLoginTime()).Date).Days;

    /// <summary>The retention event looks no further than the month of the first login.</summary>
    private static bool IsDayOfMonthAfter(DateTime first, DateTime now) =>
        now.Year == first.Year && now.Month == first.Month && now.Day == first.Day + 1;

    /// <summary>A slot from a damaged file may hold no time at all.</summary>
    private static DateTime ToTime(long ticks) => new(Math.Clamp(ticks, 0, DateTime.MaxValue.Ticks));
}
