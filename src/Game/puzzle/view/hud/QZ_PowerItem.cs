namespace Quarvel.UI.Puzzle;

/// <summary>The button of a power. All are locked: none can be armed yet.</summary>
public sealed class QZ_PowerItem : Component
{
    public required OpenLevelType powerType { get; init; }

    /// <summary>Tells from which level on the power can be had.</summary>
    public required Text LockLevel { get; init; }

    public void SetPowerCount(int itemId) => LockLevel.Value =
        VZ_OpenLevelManager.Instance.IsOpen((int)powerType) || VZ_GameOpenLevelManager.Instance.GetOpenLevelInfo((int)powerType) is not { } row
            ? "" : TranslateManager.Instance.Translate($"{LanguageEnum.UI_Common_Level}", row.LevelInfo.openLevel);
}
