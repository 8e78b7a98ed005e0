/// <summary>The group whose values of the value table hold for the player.</summary>
public sealed class VZ_UserGroup
{
    public static VZ_UserGroup Instance { get; } = new();

    public string Group() => VZ_UserStatusManager.Instance.GetInstallsSources();
}
