using System.Collections;

/// <summary>What goes on in every scene: lives come back, and a new day begins.</summary>
public sealed class VZ_GameUpdateMain : Component
{
    private const float LivesInterval = 1, DayInterval = 5;

    private static readonly PerHost<VZ_GameUpdateMain?> sSelf = new();

    /// <summary>Made on first use; it survives all scene changes.</summary>
    public static VZ_GameUpdateMain Instance =>
        sSelf.Value ?? Host.Current.Scenes.Add(new SceneObject("[GameUpdateMain]") { Components = { new VZ_GameUpdateMain() } }).Get<VZ_GameUpdateMain>()!;

    protected override void HandleCreated()
    {
        sSelf.Value = this;
        Host.Current.Scenes.Keep(Object);
    }

    protected override void HandleStarted()
    {
        StartRoutine(CheckUpdateStamina());
        StartRoutine(CheckUpdateData());
    }

    private static IEnumerator CheckUpdateStamina()
    {
        while (true)
        {
            if (VZ_UserItemManager.Instance.GetCount(VZ_UserItem.staminaId) != VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.StaminaLimit).Value)
                VZ_UserStatusManager.Instance.CheckUpdateStamina();
            yield return Wait.Seconds(LivesInterval);
        }
    }

    private static IEnumerator CheckUpdateData()
    {
        var status = VZ_UserStatusManager.Instance;
        while (true)
        {
            if (status.IsANewDay())
            {
                VZ_UserSocialManager.Instance.UpdatePerDay();
                status.UpdateCurrentDay();
                status.UpdateStatusHistory();
            }
            status.CheckChickTicketRefresh();
            yield return Wait.Seconds(DayInterval);
        }
    }
}
