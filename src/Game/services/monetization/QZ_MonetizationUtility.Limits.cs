using Dates = Quarvel.Air.Utility.QZ_TimeUtility;

namespace Quarvel.Air.Monetization;

/// <summary>
/// Whether a placement may show an ad now. A cool-down or limit of its unit holds for all placements of that unit together
/// and replaces the placement's own. Both end at midnight UTC.
/// </summary>
public sealed partial class QZ_MonetizationUtility
{
    private static readonly PerHost<Dictionary<int, QZ_PlacementRecord>> records = new(static () => []);

    /// <summary>None before the download has ended; until then nothing is ready and nothing is recorded.</summary>
    public static QZ_PlacementConfig? config => VZ_GameAssetManager.Instance.LoadAsset<QZ_PlacementConfig>(QZ_PlacementConfig.AssetPath);

    public static QZ_PlacementRecord record
    {
        get
        {
            var user = VZ_UserStatusManager.Instance.GetCurrentUser();
            if (records.Value.TryGetValue(user, out var known))
                return known;
            records.Value.Clear();
            return records.Value[user] = new QZ_PlacementRecord(user);
        }
    }

    /// <summary>Each call writes to the log: ask when a view opens or at most once a second.</summary>
    public static bool IsReadyForPlacement(EPlacement id) => IsReadyForPlacement(id, out _);

    /// <param name="isAdFilled">An ad is loaded, even if the cool-down or the limit holds it back.</param>
    public static bool IsReadyForPlacement(EPlacement id, out bool isAdFilled)
    {
        isAdFilled = false;
        if (Find(id) is not ({ Enabled: true } placement, { Enabled: true } unit))
            return false;
        var status = VZ_UserStatusManager.Instance;
        if (placement.ProtectLevel != 0 && status.GetClearedLevel() < placement.ProtectLevel)
            return false;

        if (unit.Id == EAdUnit.RewardedVideo)
            isAdFilled = IsRewardedVideoReady();
        else if (unit.Id == EAdUnit.Interstitial)
            isAdFilled = status.GetTotalPayAmount() <= 0 && IsInterstitialReady();
        else
            Host.Current.Log.Error($"{LogTag} IsReadyForPlacement: Unsupported AdUnit {unit.Id}");
        return isAdFilled && !IsInCDOrLimited(placement, unit);
    }

    /// <summary>A trigger on a later day than the clock shows blocks until that day has come.</summary>
    public static bool IsInCDOrLimited(Placement placement, AdUnit unit)
    {
        var (time, count) = LastTrigger(placement, unit);
        if (!IsInSameDay(time, Dates.UtcNow, out var isEarlierDay, out var seconds))
            return !isEarlierDay;
        var coolDown = unit.CD != 0 ? unit.CD : placement.CD;
        var limit = unit.DailyLimit != 0 ? unit.DailyLimit : placement.DailyLimit;
        return seconds <= coolDown || limit != 0 && count >= limit;
    }

    /// <summary>Counts a request for an ad and starts the cool-down, whether or not the ad then comes.</summary>
    public static void RecordForPlacement(EPlacement id)
    {
        if (Find(id) is not var (placement, unit))
            return;
        var now = Dates.UtcNow;
        var (time, count) = LastTrigger(placement, unit);
        if (IsInSameDay(time, now, out var isEarlierDay, out _))
            count++;
        else if (isEarlierDay)
            count = 1;

        if (unit.CD != 0)
            record.SetTimePoint(unit.Id, Dates.GetTimestampL(now));
        else
            record.SetTimePoint(placement.Id, Dates.GetTimestampL(now));
        if (unit.DailyLimit != 0)
            record.SetCount(unit.Id, count);
        else
            record.SetCount(placement.Id, count);
        record.Save();
    }

    /// <param name="stored">Unix seconds.</param>
    /// <param name="earlierDay">The stored time lies on an earlier day of UTC than now.</param>
    /// <param name="seconds">From the stored time until now.</param>
    public static bool IsInSameDay(long stored, DateTime now, out bool earlierDay, out double seconds)
    {
        var order = Dates.DayCompareUtc(Dates.FromTimestampUtc(stored), now);
        earlierDay = order < 0;
        seconds = Dates.GetTimestamp(now) - stored;
        return order == 0;
    }

    public static int GetUnitRecordCount(EAdUnit unit)
    {
        record.GetTimePointAndCount(unit, out _, out var count);
        return count;
    }

    private static (Placement Placement, AdUnit Unit)? Find(EPlacement id) =>
        config is { } placements && placements.GetPlacementById(id, out var unit) is { } placement ? (placement, unit!) : null;

    private static (long Time, int Count) LastTrigger(Placement placement, AdUnit unit)
    {
        record.GetTimePointAndCount(unit.Id, out var unitTime, out var unitCount);
        record.GetTimePointAndCount(placement.Id, out var ownTime, out var ownCount);
        return (unit.CD != 0 ? unitTime : ownTime, unit.DailyLimit != 0 ? unitCount : ownCount);
    }
}
