using System.Diagnostics.CodeAnalysis;

/// <summary>
/// Keeps the rows of each schema by id, in the order of the game-data file: lookups that take the first match count on it.
/// Managers reach it through <see cref="Table{TData,TWrapper}"/>.
/// </summary>
public sealed class VZ_GameDataManager : SimpleSingleton<VZ_GameDataManager>
{
    public Dictionary<string, OrderedDictionary<int, IDataWrapper>> GameDataMap { get; } = [];

    /// <summary>Builds the row map of a schema, once. Does nothing while no game-data file can be loaded.</summary>
    public void AddDataMap<TData, TWrapper>(string schemaName) where TData : class where TWrapper : VZ_GDEDataWrapper<TData>, new()
    {
        if (GameDataMap.ContainsKey(schemaName) || !VZ_GDEDataManagerEx.InitFromAssetBundle(VZ_GameConstantConfig.GDEFullPath))
            return;

        var rows = new List<TWrapper>();
        GetData<TData, TWrapper>(schemaName, rows);
        var map = new OrderedDictionary<int, IDataWrapper>(rows.Count);
        foreach (var row in rows)
            if (!map.TryAdd(row.Id, row))
                Host.Current.Log.Error($"[GameData] {schemaName}: id {row.Id} occurs again, the first row stays");
        GameDataMap[schemaName] = map;
    }

    /// <summary>Appends new wrappers of the schema's rows to the caller's list and keeps none.</summary>
    public void GetData<TData, TWrapper>(string schemaName, List<TWrapper> list) where TData : class where TWrapper : VZ_GDEDataWrapper<TData>, new()
    {
        if (!VZ_GDEDataManagerEx.InitFromAssetBundle(VZ_GameConstantConfig.GDEFullPath))
            return;

        foreach (var data in VZ_GDEDataManagerEx.File!.Rows<TData>(schemaName))
        {
            var wrapper = new TWrapper();
            wrapper.SetData(data);
            list.Add(wrapper);
        }
    }

    public OrderedDictionary<int, IDataWrapper> GetDataMap(string name) => GameDataMap[name];

    public bool TryGetDataMap(string name, [NotNullWhen(true)] out OrderedDictionary<int, IDataWrapper>? map) => GameDataMap.TryGetValue(name, out map);

    public interface IDataWrapper
    {
        /// <summary>The row's key in its table.</summary>
        int Id { get; }
    }
}
