/// <summary>Walks the layers of a cell and of the node on it as one.</summary>
public sealed class QZ_TwoSetPoppableList
{
    private static readonly PoppableComparer POPABLE_COMPARER = new();

    private readonly List<IPoppable> _list = [];
    private int index = -1;

    public QZ_TwoSetPoppableList(QZ_IPoppableList? fistList, QZ_IPoppableList? secondList)
    {
        Add(fistList);
        Add(secondList);
        _list.Sort(POPABLE_COMPARER);
    }

    /// <summary>The next layer inwards, or none.</summary>
    public IPoppable? Next() => ++index < _list.Count ? _list[index] : null;

    private void Add(QZ_IPoppableList? list)
    {
        if (list == null)
            return;
        foreach (var item in list)
            _list.Add(item);
    }
}
