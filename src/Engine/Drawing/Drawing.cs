namespace Engine;

/// <summary>Tells the drawing step that the tree, or what it shows, has changed its order.</summary>
internal static class Drawing
{
    public static int Version { get; private set; }

    public static void TreeChanged() => Version++;

    /// <summary>Sets a value that the order hangs on.</summary>
    public static void Reorder<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        TreeChanged();
    }
}
