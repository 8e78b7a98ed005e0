public static class DebugUtility
{
    /// <summary>How many components of the class there are on the object and below it; without a class, how many objects.</summary>
    public static int CountObjectChildren(SceneObject obj, Type? type = null)
    {
        var count = type == null ? 1 : obj.Components.Count(type.IsInstanceOfType);
        return count + obj.Children.Sum(child => CountObjectChildren(child, type));
    }
}
