using TamselFramework;

/// <summary>The numbers that tune the economy, the lives and the ads. Every read applies the values of the player's group.</summary>
public sealed partial class VZ_GameValueManager : SimpleSingleton<VZ_GameValueManager>
{
    public const string SchemaValue = "value";

    private static readonly VZ_GameDataValue zero = new(new GDEvalueData());

    public Table<GDEvalueData, VZ_GameDataValue> ValueDic { get; } = new(SchemaValue);

    /// <summary>The number in the id's row, in short: for a file that reads many, with <c>using static</c>.</summary>
    public static int Value(ValueID id) => Instance.GetValue(id).Value;

    public VZ_GameDataValue GetValue(ValueID id) => GetValue((int)id);

    /// <summary>The row of the id, and row 0 for an id without one.</summary>
    public VZ_GameDataValue GetValue(int id)
    {
        if (ValueDic.Find(id) is { } row)
            return row;
        if (!ValueDic.IsLoaded)
        {
            GameDebug.LogError("value manager valuedic is null");
            return zero;
        }
        GameDebug.Log("Please Update Your Value Table");
        return ValueDic.FindOrLog(0, "The value table lacks its row {0}") ?? zero;
    }

    public int GetIntValue(ValueID id) => GetIntValue((int)id);

    /// <summary>The value of the id, and -9999 for an id without a row.</summary>
    public int GetIntValue(int id)
    {
        if (ValueDic.Find(id) is { } row)
            return row.Value;
        GameDebug.Log("Please Update Your Value Table");
        return -9999;
    }
}
