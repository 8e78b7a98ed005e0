using System.Collections;

/// <summary>The map's sign for the pack on sale, with the time that is left. It is hidden while there is no sale.</summary>
public sealed partial class VZ_UIPackSale : Component
{
    public required SceneObject root { get; init; }
    public required Text timer { get; init; }
    public VZ_GameDataPackSale? currentSale { get; private set; }

    /// <summary>Tells which pack is on sale.</summary>
    public Func<VZ_GameDataPackSale?> FindSale { get; set; } = static () => VZ_GamePackSaleManager.Instance.GetCurrentPackSale();

    /// <summary>A sale whose hours end on another day than today ends at the midnight before that.</summary>
    /// <param name="startTick">Negative for a sale that was bought.</param>
    public static TimeSpan TimeLeft(long startTick, int hours, DateTime now)
    {
        var end = new DateTime(Math.Abs(startTick)).AddHours(hours);
        if (end.Day != now.Day)
            end = end.Date;
        return end > now ? end - now : TimeSpan.Zero;
    }

    public void StartToUpdate()
    {
        StopAllRoutines();
        StartRoutine(crUpdateTime());
    }

    public void HideButton()
    {
        StopAllRoutines();
        root.Active = false;
    }

    private IEnumerator crUpdateTime()
    {
        while (true)
        {
            currentSale = FindSale();
            root.Active = currentSale != null;
            if (currentSale != null)
            {
                var left = TimeLeft(VZ_UserStatusManager.Instance.GetLastPackSaleTick(), currentSale.Duration, UnbiasedTime.Instance.Now);
                timer.Value = UIUtility.GetTimeText((int)left.TotalSeconds);
            }
            yield return Wait.Seconds(1);
        }
    }
}
