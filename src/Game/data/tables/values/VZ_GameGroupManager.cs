public sealed class VZ_GameGroupManager : SimpleSingleton<VZ_GameGroupManager>
{
    public const string SchemaValue = "Group";

    public Table<GDEGroupData, VZ_GameDataGroup> ValueDic { get; } = new(SchemaValue);

    /// <summary>The row of group values that the group uses, or -1.</summary>
    public int TryGetGroupValue(string groupName)
    {
        foreach (var row in ValueDic)
            if (row.Name == groupName)
                return row.Value;
        return -1;
    }
}
