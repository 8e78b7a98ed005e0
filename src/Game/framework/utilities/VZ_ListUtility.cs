/// <summary>
/// Operations on lists. Walks by index read the count before every step, so what a handler appends is visited as well.
/// </summary>
public static class VZ_ListUtility
{
    public static List<int> CreateIntList(int start, int end)
    {
        var list = new List<int>(end - start);
        for (var i = start; i < end; i++)
            list.Add(i);
        return list;
    }

    /// <summary>A list of <paramref name="end"/> - <paramref name="start"/> copies of <paramref name="value"/>.</summary>
    public static List<int> CreateIntList(int value, int start, int end) => [.. Enumerable.Repeat(value, end - start)];

    public static List<T> ToListCustom<T>(IEnumerable<T> list) => [.. list];

    public static Dictionary<int, int> SwitchDictionary(IReadOnlyDictionary<int, int> Dic)
    {
        var copy = new Dictionary<int, int>(Dic.Count);
        foreach (var (key, value) in Dic)
            copy.Add(key, value);
        return copy;
    }

    public static void ForEach<T>(IList<T> list, Action<T> handler)
    {
        for (var i = 0; i < list.Count; i++)
            handler(list[i]);
    }

    public static void MapList<T>(IList<T> list, Action<T> handler) => ForEach(list, handler);

    public static List<TResult> MapList<T, TResult>(IList<T> list, Func<T, TResult> handler)
    {
        var result = new List<TResult>(list.Count);
        for (var i = 0; i < list.Count; i++)
            result.Add(handler(list[i]));
        return result;
    }

    public static void ForEachCustom<T>(IEnumerable<T> list, Action<T> handler)
    {
        foreach (var element in list)
            handler(element);
    }

    public static T? FoldList<T>(IList<T> list, Func<T, T, T> func)
    {
        if (list.Count == 0)
            return default;

        var acc = list[0];
        for (var i = 1; i < list.Count; i++)
            acc = func(acc, list[i]);
        return acc;
    }

    public static TAcc FoldList<T, TAcc>(IList<T> list, TAcc acc, Func<TAcc, T, TAcc> func)
    {
        for (var i = 0; i < list.Count; i++)
            acc = func(acc, list[i]);
        return acc;
    }

    public static void FillElements<T>(IList<T> list, T element)
    {
        for (var i = 0; i < list.Count; i++)
            list[i] = element;
    }

    public static void AddElementsToList<T>(List<T> listDst, IEnumerable<T>? listSrc)
    {
        if (listSrc != null)
            listDst.AddRange(listSrc);
    }

    public static List<T> FilterList<T>(IList<T> list, Predicate<T> pred)
    {
        var result = new List<T>();
        for (var i = 0; i < list.Count; i++)
            if (pred(list[i]))
                result.Add(list[i]);
        return result;
    }

    /// <summary>The elements of the first list that the second contains, duplicates kept.</summary>
    public static List<T> IntersectList<T>(IList<T> l1, ICollection<T> l2) => FilterList(l1, l2.Contains);

    /// <summary>The elements of the first list that the second does not contain, duplicates kept.</summary>
    public static List<T> SubtractList<T>(IList<T> l1, ICollection<T> l2) => FilterList(l1, x => !l2.Contains(x));

    public static List<int> FindAllIndexes<T>(IList<T> list, Predicate<T> pred)
    {
        var result = new List<int>();
        for (var i = 0; i < list.Count; i++)
            if (pred(list[i]))
                result.Add(i);
        return result;
    }

    public static List<int> FindAllIndexes<T>(IList<T> list, T element) => FindAllIndexes(list, IsOrderEqualTo(element));

    public static void RemoveAllNull<T>(List<T?> list) where T : class => list.RemoveAll(x => x == null);

    /// <summary>Removes from the first list what the second does not contain.</summary>
    public static void RemoveDifferenceSet<T>(List<T> superList, IList<T> subList) =>
        superList.RemoveAll(x => !IsContainElement(subList, x));

    /// <summary>The index of the first element that satisfies the test, or -1.</summary>
    public static int Find<T>(IList<T> list, Predicate<T> pred)
    {
        for (var i = 0; i < list.Count; i++)
            if (pred(list[i]))
                return i;
        return -1;
    }

    public static T? FindFirstOrDefault<T>(IList<T> list, Predicate<T> pred)
    {
        var index = Find(list, pred);
        return index < 0 ? default : list[index];
    }

    public static T? FindLastOrDefault<T>(IList<T> list, Predicate<T> pred)
    {
        for (var i = list.Count - 1; i >= 0; i--)
            if (pred(list[i]))
                return list[i];
        return default;
    }

    public static T? FirstOneOrDef<T>(IList<T> list) => list.Count == 0 ? default : list[0];

    public static T? LastOneOrDef<T>(IList<T> list) => list.Count == 0 ? default : list[^1];

    public static void DoWhenFirstExist<T>(IList<T> list, Action<T> handler)
    {
        if (list.Count > 0)
            handler(list[0]);
    }

    /// <summary>The greatest element, the first of several; default for no list or an empty one.</summary>
    public static T? FindMaxItem<T>(IList<T>? list, Comparison<T> comparison)
    {
        if (list == null || list.Count == 0)
            return default;

        var best = list[0];
        for (var i = 1; i < list.Count; i++)
            if (comparison(best, list[i]) < 0)
                best = list[i];
        return best;
    }

    /// <summary>The smallest element, the first of several; default for no list or an empty one.</summary>
    public static T? FindMinItem<T>(IList<T>? list, Comparison<T> comparison) =>
        FindMaxItem(list, (a, b) => comparison(b, a));

    public static bool IsContainElement<T>(IList<T> list, T element) =>
        Find(list, x => EqualityComparer<T>.Default.Equals(x, element)) >= 0;

    public static bool IsAllElementsSatisfied<T>(IList<T> list, Predicate<T> pred) => Find(list, x => !pred(x)) < 0;

    public static bool IsAnyElementSatisfied<T>(IEnumerable<T> list, Func<T, bool> pred) => list.Any(pred);

    /// <summary>False for an empty list.</summary>
    public static bool IsAllElementsSame<T>(IList<T> list) =>
        list.Count > 0 && IsAllElementsSatisfied(list, IsOrderEqualTo(list[0]));

    public static bool IsContainAllElements<T>(ICollection<T> superList, IList<T> subList) =>
        IsAllElementsSatisfied(subList, superList.Contains);

    public static bool IsEqualLists<T>(IList<T> l1, IList<T> l2)
    {
        if (l1.Count != l2.Count)
            return false;

        for (var i = 0; i < l1.Count; i++)
            if (Comparer<T>.Default.Compare(l1[i], l2[i]) != 0)
                return false;
        return true;
    }

    public static int CountElements<T>(IList<T> list, Predicate<T> pred)
    {
        var count = 0;
        for (var i = 0; i < list.Count; i++)
            if (pred(list[i]))
                count++;
        return count;
    }

    public static int GetElementCount<T>(IList<T> list, Predicate<T> pred) => CountElements(list, pred);

    public static int GetElementCount<T>(IList<T> list, T element) => CountElements(list, IsOrderEqualTo(element));

    /// <summary>Two calls within one millisecond pick the same place.</summary>
    public static T RandomOne<T>(IList<T> list) => list[RandomIndex(list.Count)];

    /// <summary>Like <see cref="RandomOne"/>, but steps on by one when it meets <paramref name="avoid"/>.</summary>
    public static T RandomOneAvoid<T>(IList<T>? list, T avoid, T fallback)
    {
        if (list == null || list.Count == 0)
            return fallback;

        var index = RandomIndex(list.Count);
        return EqualityComparer<T>.Default.Equals(list[index], avoid) ? list[(index + 1) % list.Count] : list[index];
    }

    // The sequences below run nothing until they are enumerated, and run anew each time.

    public static IEnumerable<TResult> MapDelay<T, TResult>(IEnumerable<T> list, Func<T, TResult> handler) =>
        list.Select(handler);

    public static IEnumerable<T> FilterDelay<T>(IEnumerable<T> list, Func<T, bool> pred) => list.Where(pred);

    public static IEnumerable<TResult> SelectManyCustom<T, TResult>(
        IEnumerable<T> list, Func<T, IEnumerable<TResult>> selector) => list.SelectMany(selector);

    public static IEnumerable<T> ToSingleIEnumerable<T>(T o)
    {
        yield return o;
    }

    private static Predicate<T> IsOrderEqualTo<T>(T element) => x => Comparer<T>.Default.Compare(x, element) == 0;

    private static int RandomIndex(int count) => new Random((int)(Host.Current.DeviceClock.Uptime * 1000)).Next(count);
}
