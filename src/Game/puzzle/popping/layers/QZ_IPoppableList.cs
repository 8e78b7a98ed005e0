/// <summary>
/// The layers of a cell, a node or a hit: one slot for each kind, the outermost first. Some rare kinds share the last slot.
/// </summary>
public sealed class QZ_IPoppableList
{
    public const int TOTAL_POPPABLE_TYPE_COUNT = 23;

    private readonly IPoppable?[] _mList = new IPoppable?[TOTAL_POPPABLE_TYPE_COUNT];

    /// <summary>False, and nothing changes, when there is nothing to add or its slot is taken.</summary>
    public bool Add(IPoppable? item)
    {
        if (item == null)
            return false;
        ref var slot = ref Slot(item.PopableType);
        if (slot != null)
            return false;
        slot = item;
        return true;
    }

    public IPoppable? Find(PopableElementType type) => Slot(type);

    public bool Contains(PopableElementType type) => Slot(type) != null;

    /// <summary>Empties the slot of the item's kind, whatever lies there.</summary>
    public void Remove(IPoppable? item)
    {
        if (item != null)
            Slot(item.PopableType) = null;
    }

    /// <summary>Takes over what finds a free slot.</summary>
    public void AddRange(QZ_IPoppableList toAddSet)
    {
        for (var i = 0; i < _mList.Length; i++)
            _mList[i] ??= toAddSet._mList[i];
    }

    public void Clear() => Array.Clear(_mList);

    public Enumerator GetEnumerator() => new(this);

    public bool IsAllElementsSatisfied(Func<IPoppable, bool> pred)
    {
        foreach (var item in _mList)
            if (item != null && !pred(item))
                return false;
        return true;
    }

    /// <summary>The same with a value for the question, so that asking makes no garbage.</summary>
    public bool IsAllElementsSatisfied<T>(Func<IPoppable, T, bool> pred, T value)
    {
        foreach (var item in _mList)
            if (item != null && !pred(item, value))
                return false;
        return true;
    }

    private ref IPoppable? Slot(PopableElementType type) => ref _mList[QZ_PopingHelper.GetTypePriorityListIndex(type)];

    /// <summary>Goes over the taken slots, outermost first.</summary>
    public struct Enumerator(QZ_IPoppableList parentList)
    {
        private readonly QZ_IPoppableList _parentList = parentList;
        private int _index = -1;

        public readonly IPoppable Current => _parentList._mList[_index]!;

        public bool MoveNext()
        {
            while (++_index < TOTAL_POPPABLE_TYPE_COUNT)
                if (_parentList._mList[_index] != null)
                    return true;
            return false;
        }

        public void Reset() => _index = -1;
    }
}
