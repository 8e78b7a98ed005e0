public static class VZ_ArrayExtend
{
    public static bool IsNullOrEmpty<T>(IList<T>? array) => array == null || array.Count == 0;

    /// <summary>Overwrites every element, then grows the list to <paramref name="length"/>. It never shrinks.</summary>
    public static void SetAll<T>(List<T> list, T value, int length)
    {
        VZ_ListUtility.FillElements(list, value);
        while (list.Count < length)
            list.Add(value);
    }

    /// <summary>The index of the first greatest element; -1 for no list or an empty one.</summary>
    public static int FindMaxValueIndex<T>(IList<T>? array)
    {
        if (IsNullOrEmpty(array))
            return -1;

        var best = 0;
        for (var i = 1; i < array!.Count; i++)
            if (Comparer<T>.Default.Compare(array[i], array[best]) > 0)
                best = i;
        return best;
    }

    /// <summary>The index of the first equal element, or -1.</summary>
    public static int Find<T>(T[] array, T element) => Array.IndexOf(array, element);

    public static int FindIndex<T>(T[] array, Predicate<T> pred) => Array.FindIndex(array, pred);

    /// <summary>The same array when it has the length, else a copy of it, cut or filled up.</summary>
    public static T[] SetLength<T>(T[] array, int length, Func<T> constructFunc)
    {
        if (array.Length == length)
            return array;

        var result = new T[length];
        var kept = Math.Min(array.Length, length);
        Array.Copy(array, result, kept);
        for (var i = kept; i < length; i++)
            result[i] = constructFunc();
        return result;
    }

    public static T?[] SetLength<T>(T?[] array, int length) => SetLength(array, length, () => default);
}
