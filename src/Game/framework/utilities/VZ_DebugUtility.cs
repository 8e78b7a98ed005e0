public static class VZ_DebugUtility
{
    /// <summary>The names from the object up to its root, each followed by "/".</summary>
    public static string FullObjPath(SceneObject? t) => t == null ? "" : $"{t.Name}/{FullObjPath(t.Parent)}";
}
