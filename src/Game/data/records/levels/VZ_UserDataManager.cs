/// <summary>Owns the record of level results.</summary>
public sealed class VZ_UserDataManager : LazyManager<VZ_UserDataManager>
{
    public VZ_UserLevelData LevelDataSave { get; private set; } = null!;

    /// <summary>
    /// The record belongs to whoever is the current user at this moment; constructing it already
    /// loads that user's values and rewrites the file.
    /// </summary>
    protected override void Init() => LevelDataSave = new VZ_UserLevelData(VZ_UserStatusManager.Instance.GetCurrentUser());

    public void SaveData() => LevelDataSave.Save();

    public void SaveProfiles() { }
}
