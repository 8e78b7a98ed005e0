using TamselFramework;

/// <summary>Tells which features the player has reached; the rows are in <see cref="VZ_GameOpenLevelManager"/>.</summary>
public sealed class VZ_OpenLevelManager : SimpleSingleton<VZ_OpenLevelManager>
{
    /// <summary>True from the moment that the opening level can be played.</summary>
    public bool IsOpen(int levelType) =>
        VZ_GameOpenLevelManager.Instance.GetOpenLevelInfo(levelType) is { } row
        && VZ_UserStatusManager.Instance.GetClearedLevel() + 1 >= row.LevelInfo.openLevel;

    /// <summary>True once in the life of the player: on the first call after the feature has opened.</summary>
    public bool IsFirstOpen(int levelType, Callback? OnFirstOpen = null)
    {
        if (!IsOpen(levelType))
            return false;

        var record = VZ_UserStatusManager.Instance.GetFirstOpenLevelRecord();
        long bit = 1 << (levelType % 32);
        if ((record & bit) != 0)
            return false;

        VZ_UserStatusManager.Instance.SetFirstOpenLevelRecord(record | bit);
        OnFirstOpen?.Invoke();
        return true;
    }
}
