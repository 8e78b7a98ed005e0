using System.Reflection;

public sealed class VZ_GameDataValueGroup : VZ_GDEDataWrapper<GDEValueGroupData>
{
    private const int FirstColumn = 78;

    private static readonly PropertyInfo[] columns =
        [.. Enumerable.Range(FirstColumn, 32).Select(n => typeof(GDEValueGroupData).GetProperty($"value_{n}")!)];

    private int[] values = [];

    public override int Id => mGDEData.id;

    public override void SetData(GDEValueGroupData data)
    {
        base.SetData(data);
        values = [.. columns.Select(column => (int)column.GetValue(data)!)];
    }

    /// <param name="n">The number in the column's name: one more than the id of the value that it replaces.</param>
    public bool TryGetValue(int n, out int value)
    {
        var index = n - FirstColumn;
        var found = index >= 0 && index < values.Length;
        value = found ? values[index] : 0;
        return found;
    }
}
