/// <summary>What the two persistent bases share.</summary>
internal static class PersistentSingleton
{
    /// <summary>
    /// For a component that has just been created: keeps its object through scene changes or, when the instance sits on
    /// another object, destroys it and returns true.
    /// </summary>
    public static bool IsDuplicate<T>(PerHost<T?> instance, Component created, Action<string> log) where T : Component
    {
        if (!instance.Value.IsAlive())
            instance.Value = Host.Current.Scenes.Find<T>();

        if (instance.Value!.Object == created.Object)
        {
            Host.Current.Scenes.Keep(created.Object);
            return false;
        }

        log($"Duplicate SingleTon : {typeof(T).FullName}");
        created.Object.Destroy();
        return true;
    }
}
