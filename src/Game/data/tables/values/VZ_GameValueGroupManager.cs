public sealed class VZ_GameValueGroupManager : SimpleSingleton<VZ_GameValueGroupManager>
{
    public const string SchemaValue = "ValueGroup";

    public Table<GDEValueGroupData, VZ_GameDataValueGroup> ValueDic { get; } = new(SchemaValue);

    /// <summary>The value that a group has in place of the common one.</summary>
    public bool TryGetIntValue(int id, string groupName, out int value)
    {
        value = 0;
        var key = VZ_GameGroupManager.Instance.TryGetGroupValue(groupName);
        return key != -1 && ValueDic.Find(key) is { } row && row.TryGetValue(id + 1, out value);
    }
}
