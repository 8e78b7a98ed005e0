/// <summary>Reminders while the game is in the background.</summary>
public static class VZ_NotificationUtility
{
    /// <summary>Called whenever lives come back; reminders are set only when the game goes to the background.</summary>
    public static void ResetAllNotification() { }
}
