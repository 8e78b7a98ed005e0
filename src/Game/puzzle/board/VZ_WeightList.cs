/// <summary>A list for draws without repeats, by weight or with equal chances.</summary>
public sealed class VZ_WeightList<T> where T : notnull
{
    private readonly List<T> mList = [];

    /// <summary>Each entry as often as it weighs.</summary>
    private readonly List<T> mWeightList = [];

    public T this[int idx] => mList[idx];

    public int Count => mList.Count;

    /// <summary>
    /// An entry with weight 0 goes into the plain list alone, so GetWeightRandomList can't draw it
    /// but GetRandomList can.
    /// </summary>
    public void Add(T obj, int weight)
    {
        mList.Add(obj);
        for (var i = 0; i < weight; i++)
            mWeightList.Add(obj);
    }

    public void Remove(T obj)
    {
        mList.RemoveAll(entry => entry.Equals(obj));
        mWeightList.RemoveAll(entry => entry.Equals(obj));
    }

    public List<T> GetWeightRandomList(int count) => RandomList(mWeightList, count);

    public List<T> GetRandomList(int count) => RandomList(mList, count);

    public void Clear()
    {
        mList.Clear();
        mWeightList.Clear();
    }

    private static List<T> RandomList(List<T> list, int count)
    {
        // Drawing uses up the pool, so it works on a copy. The pool must hold at least count
        // different entries.
        var pool = new List<T>(list);
        var drawn = new List<T>(count);
        while (drawn.Count < count)
        {
            var entry = pool[Host.Current.Random.Range(0, pool.Count)];
            drawn.Add(entry);
            // All copies go at once, so nothing is drawn twice. With A of weight 3 and B of weight
            // 1 the pool is A, A, A, B; once A is drawn, just B is left.
            pool.RemoveAll(other => other.Equals(entry));
        }
        return drawn;
    }
}
