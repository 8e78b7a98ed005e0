using TamselFramework;

/// <summary>
/// The game's clock. <see cref="Now"/> and <see cref="UtcNow"/> are the device's date and time as they are. Beside them runs
/// a clock that no change of the device's date moves: the date at the start, plus the time passed since, plus an offset.
/// </summary>
public sealed class UnbiasedTime : SimpleSingleton<UnbiasedTime>
{
    private const string OffsetKey = "USER_OffsetNetTimeWithSysTime";

    private long _startSysTime;
    private long _startSysClockTime;
    private bool _isPause = true;
    private long _systemElapsedTimeOnResume;
    private long _gameElapsedTimeOnResume;

    public DateTime Now => Host.Current.DeviceClock.Now;

    public DateTime UtcNow => Host.Current.DeviceClock.UtcNow;

    /// <summary>Seconds added to the undisturbed clock; kept with the preferences.</summary>
    public long OffsetNetTimeWithSysTime
    {
        get => VeskarUtils.VeskarPlayerPref.GetLong("", OffsetKey, 0);
        set => VeskarUtils.VeskarPlayerPref.SaveLong("", OffsetKey, value);
    }

    private static long GameElapsedTime => (long)Math.Round(Host.Current.DeviceClock.Uptime);

    public override void Init()
    {
        GameDebug.Log("UnbiasedTime.Init called");
        _startSysTime = UtcNow.Ticks;
        _startSysClockTime = GetSystemClockUpTimeAndroid();
    }

    /// <summary>The uptime in whole seconds, asked of the device.</summary>
    public long GetSystemClockUpTimeAndroidDirect() => (long)Host.Current.DeviceClock.Uptime;

    /// <summary>The same, counted on from the last <see cref="OnResume"/> while the game runs.</summary>
    public long GetSystemClockUpTimeAndroid() => _isPause
        ? GetSystemClockUpTimeAndroidDirect()
        : _systemElapsedTimeOnResume + GameElapsedTime - _gameElapsedTimeOnResume;

    public long GetSystemClockUpTime() => GetSystemClockUpTimeAndroid();

    /// <summary>Seconds since this clock was made.</summary>
    public long GetSystemClockPassTime() => GetSystemClockUpTimeAndroid() - _startSysClockTime;

    /// <summary>Unix seconds at that many seconds after this clock was made.</summary>
    public long GetCurrentSystemTime(long systemClockPassTime) =>
        systemClockPassTime + OffsetNetTimeWithSysTime + _startSysTime / QZ_TimeUtility.TICK_TO_SECOND - QZ_TimeUtility.STAMP_1970_1_1;

    /// <summary>Unix seconds of the undisturbed clock.</summary>
    public long GetUnbiasedTimeNow() => GetCurrentSystemTime(GetSystemClockPassTime());

    public long GetUnbiasedTimeNow(long systemClockPassTime) => GetCurrentSystemTime(systemClockPassTime);

    public void OnPause()
    {
        _isPause = true;
        GameDebug.Log("UnbiasedTime : Pause");
    }

    public void OnResume()
    {
        _systemElapsedTimeOnResume = GetSystemClockUpTimeAndroidDirect();
        _gameElapsedTimeOnResume = GameElapsedTime;
        _isPause = false;
        GameDebug.Log("UnbiasedTime : Resume");
    }
}
