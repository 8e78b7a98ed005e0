using Engine;

namespace Content;

/// <summary>
/// The game without its scenes, on a save folder and a clock that are handed in: it starts the records as the game does,
/// and as time passes it runs the same checks.
/// </summary>
public sealed class GameSession : IDisposable
{
    private static readonly TimeSpan dayCheckInterval = TimeSpan.FromSeconds(5);

    private readonly Host host;
    private readonly SetClock clock;
    private DateTime nextDayCheck;

    /// <param name="tables">The text of the game-data file.</param>
    public GameSession(string folder, SetClock clock, string tables)
    {
        this.clock = clock;
        host = new Host(new HostOptions { DeviceClock = clock, Storage = new Storage(folder) });
        VZ_GDEDataManagerEx.Load(tables);
        VZ_UserItemManager.Instance.ForceRefresh();
        Status.RefreshStatus();
        Status.CheckLogin();
    }

    public static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    public static VZ_UserItemManager Items => VZ_UserItemManager.Instance;

    public Log Log => host.Log;

    /// <summary>Lets the player wait: lives are checked every second, the day every five.</summary>
    public void Pass(TimeSpan span)
    {
        for (var end = clock.UtcNow + span; clock.UtcNow < end; clock.Advance(TimeSpan.FromSeconds(1)))
        {
            if (Items.GetCount(VZ_UserItem.staminaId) != VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.StaminaLimit).Value)
                Status.CheckUpdateStamina();
            if (clock.UtcNow >= nextDayCheck)
                CheckDay();
        }
    }

    public void Dispose() => host.Dispose();

    private void CheckDay()
    {
        nextDayCheck = clock.UtcNow + dayCheckInterval;
        if (Status.IsANewDay())
        {
            VZ_UserSocialManager.Instance.UpdatePerDay();
            Status.UpdateCurrentDay();
            Status.UpdateStatusHistory();
        }
        Status.CheckChickTicketRefresh();
    }
}
