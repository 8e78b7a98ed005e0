using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;

/// <summary>
/// A manager's view of one schema. It takes the rows when they are first needed and there, so a manager
/// that was made before the game-data file arrived is empty until then and answers afterwards.
/// </summary>
public sealed class Table<TData, TWrapper>(string schema) : IReadOnlyCollection<TWrapper>
    where TData : class
    where TWrapper : VZ_GDEDataWrapper<TData>, new()
{
    private static readonly List<TWrapper> none = [];

    private OrderedDictionary<int, VZ_GameDataManager.IDataWrapper>? map;
    private List<TWrapper>? rows;

    public int Count => Rows.Count;

    public bool IsLoaded => Rows != none;

    private List<TWrapper> Rows
    {
        get
        {
            if (rows is null)
            {
                VZ_GameDataManager.Instance.AddDataMap<TData, TWrapper>(schema);
                if (!VZ_GameDataManager.Instance.TryGetDataMap(schema, out map))
                    return none;
                rows = [.. map.Values.Cast<TWrapper>()];
            }
            return rows;
        }
    }

    /// <summary>The row of an id that must exist.</summary>
    public TWrapper this[int id] => Find(id) ?? throw new KeyNotFoundException($"{schema} has no row {id}.");

    /// <summary>The row, or none without a word.</summary>
    public TWrapper? Find(int id) => IsLoaded && map!.TryGetValue(id, out var row) ? (TWrapper)row : null;

    /// <summary>The row, or none with an error in the log.</summary>
    /// <param name="message">A format that may name the id as {0}.</param>
    public TWrapper? FindOrLog(int id, [StringSyntax(StringSyntaxAttribute.CompositeFormat)] string message)
    {
        var row = Find(id);
        if (row is null)
            Host.Current.Log.Error(string.Format(CultureInfo.InvariantCulture, message, id));
        return row;
    }

    /// <summary>The rows in the order of the game-data file.</summary>
    public List<TWrapper>.Enumerator GetEnumerator() => Rows.GetEnumerator();

    IEnumerator<TWrapper> IEnumerable<TWrapper>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
