using Quarvel.Air.Analytics;
using StatusType = VZ_UserStatus.StatusType;

/// <summary>Adds up the play time over all runs of the game, by the device's clock, and reports when it passes a milestone.</summary>
public sealed class VZ_PlayingTimer : Component
{
    /// <summary>In minutes.</summary>
    private static readonly int[] targetList = [8, 10, 12, 15, 20, 30, 40, 50];

    private static readonly PerHost<VZ_PlayingTimer?> instance = new();

    private DateTime? StartTimer;

    /// <summary>Seconds of the earlier runs.</summary>
    private long playingTime;
    private int targetIndex = -1;
    private bool start, finish, pause;

    public static VZ_PlayingTimer? Instance => instance.Value;

    /// <summary>Never less than was read, since the clock may have been set back.</summary>
    private long TotalSeconds => playingTime + Math.Max(0, (long)(Host.Current.DeviceClock.Now - StartTimer!.Value).TotalSeconds);

    public void Init()
    {
        playingTime = VZ_UserStatusManager.Instance.GetStatus(StatusType.UserPlayingTime);
        StartTimer = Host.Current.DeviceClock.Now;
        targetIndex = Array.FindIndex(targetList, minutes => minutes > playingTime / 60);
        finish = targetIndex < 0;
        start = !finish;
    }

    protected override void HandleCreated()
    {
        Host.Current.Scenes.Keep(Object);
        instance.Value = this;
    }

    protected override void HandleFrame()
    {
        if (!start || finish || pause || TotalSeconds / 60 <= targetList[targetIndex])
            return;
        QZ_AnalyticsUtility.AfNewUserPlayTime(targetList[targetIndex]);
        finish = ++targetIndex == targetList.Length;
    }

    protected override void HandleAppPaused(bool paused) => pause = paused;

    protected override void HandleAppQuit()
    {
        // Closed while loading, nothing was read that could be added to.
        if (StartTimer == null)
            return;
        var total = TotalSeconds;
        VZ_UserStatusManager.Instance.SetStatus(StatusType.UserPlayingTime, total);
        Host.Current.Log.Info($"[VZ_PlayingTimer] PlayingTime is {total}");
    }
}
