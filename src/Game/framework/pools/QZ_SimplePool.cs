/// <summary>A few objects that are lent and handed back by their <see cref="ISimplePoolItem.isUsed"/> flag.</summary>
public sealed class QZ_SimplePool<T> where T : ISimplePoolItem, new()
{
    private const int _minCapacity = 4;

    private readonly List<T> _list;

    public QZ_SimplePool(int capacity)
    {
        capacity = Math.Max(capacity, _minCapacity);
        _list = new List<T>(capacity);
        FillItems(0, capacity);
    }

    /// <summary>The first free item; the pool doubles when there is none.</summary>
    public T Get()
    {
        var index = _list.FindIndex(static candidate => !candidate.isUsed);
        if (index < 0)
        {
            index = _list.Count;
            FillItems(index, index * 2);
            Host.Current.Log.Info($"QZ_SimplePool extend capacity to {_list.Count}");
        }

        var item = _list[index];
        item.isUsed = true;
        return item;
    }

    private void FillItems(int start, int capacity)
    {
        for (var i = start; i < capacity; i++)
            _list.Add(new T { isUsed = false });
    }
}
