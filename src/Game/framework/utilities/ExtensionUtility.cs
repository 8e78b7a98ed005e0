/// <summary>
/// Looks an element up by its type's default equality; a null array throws.
/// </summary>
public static class ExtensionUtility
{
    public static bool Contains<T>(T[] array, T element) => Array.IndexOf(array, element) >= 0;
}
