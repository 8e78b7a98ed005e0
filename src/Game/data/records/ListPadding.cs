/// <summary>
/// Appends one value until a list reaches a count; longer lists stay unchanged.
/// </summary>
internal static class ListPadding
{
    public static void PadTo<T>(this List<T> list, int count, T value)
    {
        while (list.Count < count)
            list.Add(value);
    }
}
