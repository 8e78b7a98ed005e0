using System.Globalization;
using static VZ_GameValueManager;
using StatusType = VZ_UserStatus.StatusType;

/// <summary>Lives and magic that come back with time, counted in UTC from a stored reference, and unlimited lives.</summary>
public sealed partial class VZ_UserStatusManager
{
    private static DateTime UtcNow => UnbiasedTime.Instance.UtcNow;

    public void CheckUpdateStamina() =>
        CheckUpdateValue(StatusType.StaminaTicksUTC, ValueID.StaminaRecover, ValueID.StaminaRecoverNum, ValueID.StaminaLimit);

    public void CheckUpdateMagic() =>
        CheckUpdateValue(StatusType.MagicTicks, ValueID.MagicRecover, ValueID.MagicRecoverNum, ValueID.Stamina);

    /// <summary>
    /// Gives what has come back since the reference and moves it on by whole steps, also when nothing was missing.
    /// Nobody calls this while the lives stand exactly at their limit; the time until one is spent counts then.
    /// </summary>
    public void CheckUpdateValue(StatusType ticksType, ValueID recoverID, ValueID recoverNumID, ValueID recoverLimitID)
    {
        if (GetStatus(ticksType) == 0)
            SetStatus(ticksType, UtcNow.Ticks);

        var interval = Value(recoverID) * TimeSpan.TicksPerMinute;
        if (interval <= 0)
            return;

        var elapsed = UtcNow.Ticks - GetStatus(ticksType);
        var steps = elapsed / interval;
        if (steps <= 0)
            return;

        var count = Math.Min(steps * Value(recoverNumID), Value(recoverLimitID));
        VZ_UserItemManager.Instance.TryToAddValue((int)count, ticksType, recoverLimitID);
        SetStatus(ticksType, UtcNow.Ticks - elapsed % interval);
        VZ_NotificationUtility.ResetAllNotification();
    }

    /// <summary>The item whose count a reference time stands for, -1 for other slots.</summary>
    public int GetItemIDByType(StatusType ticksType) => ticksType switch
    {
        StatusType.MagicTicks => VZ_UserItem.magicId,
        StatusType.StaminaTicksUTC => VZ_UserItem.staminaId,
        _ => -1,
    };

    /// <summary>Minutes and seconds until the next life.</summary>
    public string GetNextStaminaTime(int max, int recoverTime)
    {
        if (GetStaminaTicks() > UtcNow.Ticks)
            ResetTicks(StatusType.StaminaTicksUTC);

        var step = recoverTime * 60L;
        var elapsed = (UtcNow.Ticks - GetStaminaTicks()) / TimeSpan.TicksPerSecond;
        var left = step > 0 ? step - elapsed % step : 0;
        return string.Create(CultureInfo.InvariantCulture, $"{left / 60:00}:{left % 60:00}");
    }

    public void ResetTicks(StatusType ticksType)
    {
        SetStatus(ticksType, UtcNow.Ticks);
        VZ_NotificationUtility.ResetAllNotification();
    }

    public bool HaveUnlimitedStamina() => GetUnlimitedStaminaTicks() >= Now.Ticks;

    /// <summary>Lives left after the next level has taken its own.</summary>
    public int GetStaminaCount() => HaveUnlimitedStamina()
        ? int.MaxValue
        : VZ_UserItemManager.Instance.GetCount(VZ_UserItem.staminaId) - Value(ValueID.StaminaCostPerLevel);

    public void AddUnlimited() => AddUnlimited(Value(ValueID.UnlimitedStaminaDuration));

    /// <summary>Fills the lives up and makes them unlimited, or longer so.</summary>
    public void AddUnlimited(double minutes)
    {
        var missing = Value(ValueID.StaminaLimit) - VZ_UserItemManager.Instance.GetCount(VZ_UserItem.staminaId);
        if (missing > 0)
            VZ_UserItemManager.Instance.TryToAddStamina(missing);

        var from = HaveUnlimitedStamina() ? ToTime(GetUnlimitedStaminaTicks()) : Now;
        SetUnlimitedStaminaTicks(from.AddMinutes(minutes).Ticks);
    }
}
